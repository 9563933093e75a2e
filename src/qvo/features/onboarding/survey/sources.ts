/** Maps the ID sent to the server to its translation key. */
export const sourceTextKeys = {
  instagram_facebook: 'instagramFacebook',
  tiktok: 'tiktok',
  google: 'google',
  youtube: 'youtube',
  app_store: 'appStore',
  email: 'email',
  property_management_company: 'propertyManagementCompany',
  friend_family: 'friendFamily',
  online_rent_portal: 'onlineRentPortal',
  reddit: 'reddit',
  mobile_game: 'mobileGame',
  influencer: 'influencer',
  other: 'other',
} as const;

/**
 * Derived from the map's keys, so a new row there widens this type too.
 */
export type Source = keyof typeof sourceTextKeys;

export const OTHER: Source = 'other';
/**
 * Object.keys is typed as string[], hence the cast. The 12 remaining IDs keep the order of the
 * map, and OTHER is left out so that it can be placed apart from them.
 */
export const namedSources = (Object.keys(sourceTextKeys) as Source[]).filter(
  (source) => source !== OTHER,
);
