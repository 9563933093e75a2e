/**
 * `portalUrl` shows any site next to the renter's bank numbers. The others make the navigator open
 * a nested screen instead of the one that the path names.
 */
const INTERNAL_PARAMS = ['portalUrl', 'screen', 'params'];

/** Drops the route params that only the app may set, never an incoming link. */
export const withoutInternalParams = (params: Iterable<[string, string]>) =>
  [...params].filter(([name]) => !INTERNAL_PARAMS.includes(name));
