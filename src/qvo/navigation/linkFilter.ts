/**
 * These show their params as an amount to pay, the bank's page or the outcome of a payment, so only
 * the app may open them.
 */
const INTERNAL_SCREENS = [
  'three-d-secure-webview',
  'payment-user-feedback',
  'add-funds-user-feedback',
  'payment-success',
  'extend-bp-success-feedback',
  'rent-confirmed',
  'rent-updated-success',
  'refund-first-payment',
  'cc-oa-refund-first-payment',
  'custom-payment',
  'confirm-custom-payment',
  'change-installments',
  'past-bill-detail',
  'tila',
];
/** The router would open whatever link this host's `url` param holds, unchecked. */
const LINK_WRAPPER_HOST = 'expo-development-client';
/**
 * `portalUrl` shows any site next to the renter's bank numbers. A nested navigator takes the others
 * for its own: it opens another screen than the path names, or crashes.
 */
const INTERNAL_PARAMS = ['portalUrl', 'screen', 'params', 'state'];
/**
 * What is paid and when, such as `rentAmount` or `billDueDate`. A page takes these for the server's
 * own. `rentAmountInCents` only fills in a form, and `defaultAmountSelection` picks one of its options.
 */
const MONEY_PARAMS = /Amount(?!InCents|Selection)|Date$|^(amount|balance)$/;

/** Resolves "..", backslashes and tabs the way the router will. */
export const parseRoute = (route: string) => new URL(`https://app${route}`);

/** Whether an incoming link may open the screen. */
export function isOpenToLinks({ pathname }: URL): boolean {
  const names = decodeURIComponent(pathname).toLowerCase().split('/');
  return !names.some((name) => name.includes(LINK_WRAPPER_HOST) || INTERNAL_SCREENS.includes(name));
}

/** The params of an incoming link that its screen may get. */
export const filterLinkParams = (params: Iterable<[string, string]>) =>
  [...params].filter(
    ([name, value]) =>
      !INTERNAL_PARAMS.includes(name) &&
      !MONEY_PARAMS.test(name) &&
      (!value.startsWith('/') || isRouteOpenToLinks(value)),
  );

/** A screen may open a route that a param holds, so that one passes the same filter. */
function isRouteOpenToLinks(route: string): boolean {
  try {
    const url = parseRoute(route);
    const params = [...url.searchParams];
    return isOpenToLinks(url) && filterLinkParams(params).length === params.length;
  } catch {
    return false;
  }
}
