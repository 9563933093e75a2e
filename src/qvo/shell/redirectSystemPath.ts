import { linkServiceHosts } from '@qvo/config/settings';
import { withoutInternalParams } from '@qvo/navigation/internalParams';
import { device } from '@qvo/services/device/device';

const { schemes } = device.manifest;

/** These show their params as the bank's page or a payment's outcome, so only the app may open them. */
const INTERNAL_SCREENS = [
  'three-d-secure-webview',
  'payment-user-feedback',
  'add-funds-user-feedback',
];
/** The router would open whatever link this host's `url` param holds, unchecked. */
const LINK_WRAPPER_HOST = 'expo-development-client';

/**
 * What the router opens for an incoming link: nothing if the link service handles it, its route if
 * it uses the app's scheme, and home otherwise.
 */
export function redirectSystemPath({ path: link }: { path: string }): string {
  if (linkServiceHosts.some((host) => link.includes(host))) return '';
  if (!schemes.some((scheme) => link.startsWith(scheme))) return '/';
  try {
    return toRoute(link);
  } catch {
    return '/';
  }
}

/** A plain path, because the router decodes the query of a scheme link more than once. */
function toRoute(link: string): string {
  // Parsed as a web URL, which resolves "..", backslashes and tabs the way the router will.
  const url = new URL(`https://app/${link.replace(/^[^:]*:?\/*/, '')}`);
  const segments = url.pathname.split('/').filter(Boolean);
  const names = segments.flatMap((segment) => decodeURIComponent(segment).toLowerCase().split('/'));
  if (names.some((name) => name.includes(LINK_WRAPPER_HOST) || INTERNAL_SCREENS.includes(name))) {
    return '/';
  }

  const query = withoutInternalParams(url.searchParams)
    .map((pair) => pair.map(encodeURIComponent).join('='))
    .join('&');
  return `/${segments.join('/')}${query && `?${query}`}`;
}
