import type { UTMMarketingCampaignData } from './marketingCampaignData';

export {
  type UTMMarketingCampaignData,
  useStoredMarketingCampaignDataGetter,
} from './marketingCampaignData';

const NO_CAMPAIGN: UTMMarketingCampaignData = {};

/** The campaign in the URL that opened the app; a phone app has none. */
export const useUTMMarketingCampaignData = () => NO_CAMPAIGN;

/** Stores the campaign in the URL that opened the app; a phone app has none. */
export default function CaptureMarketingCampaignData() {
  return null;
}
