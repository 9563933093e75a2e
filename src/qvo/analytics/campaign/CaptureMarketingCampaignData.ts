import type { UTMMarketingCampaignData } from './marketingCampaignData';

export {
  type UTMMarketingCampaignData,
  useStoredMarketingCampaignDataGetter,
} from './marketingCampaignData';

const NO_CAMPAIGN: UTMMarketingCampaignData = {};

/** The campaign of the address that opened the app; a phone app has none. */
export const useUTMMarketingCampaignData = () => NO_CAMPAIGN;

/** Keeps the campaign of the address that opened the app; a phone app has nothing to keep. */
export default function CaptureMarketingCampaignData() {
  return null;
}
