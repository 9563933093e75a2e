const CAMPAIGN_KEYS: ReadonlySet<string> = new Set([
  'utm_id',
  'utm_source',
  'utm_medium',
  'utm_campaign',
  'utm_campaign_id',
  'utm_term',
  'utm_content',
  'utm_content_id',
  'utm_ad_name',
  'utm_ad_id',
  'referring_user_id',
  'referring_user_name',
]);

/** The campaign of the last marketing link, for as long as the app runs. */
let campaign: Record<string, string> = {};

export function setDeeplinkCampaignParameters(params: Iterable<readonly [string, string]>): void {
  campaign = Object.fromEntries(
    Array.from(params, ([key, value]) => [key.toLowerCase(), value]).filter(([key = '']) =>
      CAMPAIGN_KEYS.has(key),
    ),
  );
}

export const getDeeplinkCampaignParameters = (): Record<string, string> => ({ ...campaign });
