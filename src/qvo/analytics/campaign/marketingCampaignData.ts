/*
 * Reads the marketing campaign kept in persistent storage, either through a hook or with a plain
 * async call, and works out a vendor from it or from a source. Separately, it finds the visitor's
 * city and region by asking one address and then falling back to another. Failures end as
 * undefined and are not thrown to the caller.
 */
import { getLogger } from '@qvo/utils/logger';
import { PersistKey } from '@qvo/utils/storage/persistKeys';
import { persistentStorage } from '@qvo/utils/storage/persistentStorage';
import { usePersistentObjectState } from '@qvo/utils/storage/usePersistentState';

export const UTM_KEYS_OF_INTEREST = [
  'utm_source',
  'utm_medium',
  'utm_campaign',
  'utm_campaign_id',
  'utm_term',
  'utm_content',
  'utm_content_id',
  'utm_ad_name',
  'utm_ad_id',
  'utm_id',
  'utm_vendor',
] as const;

/**
 * These names are also the keys of the stored object's type, so renaming one makes values saved
 * earlier unreadable under the new name.
 */
export const MARKETING_CAMPAIGN_DATA_KEYS_OF_INTEREST = [
  'gclid',
  'fbclid',
  'ttclid',
  'li_fat_id',
  ...UTM_KEYS_OF_INTEREST,
  'city',
  'region',
] as const;

export type UTMMarketingCampaignData = Partial<
  Record<(typeof MARKETING_CAMPAIGN_DATA_KEYS_OF_INTEREST)[number], string>
>;

const logger = getLogger('MarketingCampaignData');

/**
 * A single object, so the default keeps its identity between renders.
 */
const NO_CAMPAIGN: UTMMarketingCampaignData = {};

export function useStoredMarketingCampaignDataGetter() {
  const [storedMarketingCampaignData, , , isLoading] =
    usePersistentObjectState<UTMMarketingCampaignData>({
      key: PersistKey.MARKETING_CAMPAIGN_DATA,
      defaultValue: NO_CAMPAIGN,
    });
  // While isLoading is true, the data may still be the default and does not prove that there is no
  // campaign.
  return { isLoading, storedMarketingCampaignData };
}

export async function getUtmVendor(): Promise<string | undefined> {
  try {
    const text = await persistentStorage.getItem(PersistKey.MARKETING_CAMPAIGN_DATA);
    // Missing text skips the parsing. The text "null" parses to null, and reading a member of that
    // throws into the catch below.
    const vendor: unknown = text && JSON.parse(text).utm_vendor;
    // Stored text may hold anything, so a vendor such as 7 is dropped and not passed on as a
    // string.
    return typeof vendor === 'string' ? vendor : undefined;
  } catch {
    return undefined;
  }
}

export function inferUtmVendor(source?: string, vendor?: string): string | undefined {
  // An empty vendor counts as none, so the source is still looked at.
  if (vendor) return vendor;
  // Ignores case and finds the name anywhere: "my-ApartmentList-ad" gives "apartmentlist".
  return source?.toLowerCase().includes('apartmentlist') ? 'apartmentlist' : undefined;
}

/** Whether a link was sent out with an unfilled placeholder. */
export const containsUnprocessedTemplate = (text: string) => text.includes('{{');

interface CityRegion {
  city: string;
  region: string;
}

/** Asks the web host that serves the app where the visitor is. */
async function fetchCityRegion(): Promise<CityRegion | undefined> {
  try {
    const response = await fetch('/geo');
    // An error status becomes an empty object and so takes the same way to the fallback as an
    // empty answer.
    const { city, region } = response.ok ? await response.json() : {};
    // One of the two is enough: an empty city with region "TX" is returned as it is.
    if (city || region) return { city: city || '', region: region || '' };
  } catch {
    // The page's response headers have it too.
  }
  logger.warn('useGetCityRegion: /geo failed, falling back to HEAD /index.html');
  try {
    // HEAD fetches the headers without the page. Absent headers give empty strings here, so
    // undefined is returned only when the request itself fails.
    const { headers } = await fetch('/index.html', { method: 'HEAD' });
    return {
      city: headers.get('cloudfront-viewer-city') ?? '',
      region: headers.get('cloudfront-viewer-country-region-name') ?? '',
    };
  } catch (error) {
    logger.error('useGetCityRegion.fetch', undefined, error);
    return undefined;
  }
}

/**
 * Created once, so the object is the same in each render and can be an effect's dependency.
 */
const cityRegion = { fetch: fetchCityRegion };

export const useGetCityRegion = () => cityRegion;
