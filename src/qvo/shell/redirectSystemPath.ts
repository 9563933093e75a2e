import { linkServiceHosts } from '@qvo/config/settings';
import { filterLinkParams, isOpenToLinks, parseRoute } from '@qvo/navigation/linkFilter';
import { Screens } from '@qvo/navigation/types';
import { useBillStatusStore } from '@qvo/providers/api/hooks/useBillStatusStore';
import { isMoneyMoving } from '@qvo/providers/api/hooks/usePaymentLock';
import { device } from '@qvo/services/device/device';

const { schemes } = device.manifest;

/** These have no page of their own, and the router would open their first: an approval, or a step. */
const GROUPS = ['/reapply', '/relink'];

/**
 * What the router opens for an incoming link: nothing if the link service handles it or a payment
 * needs its page, its route if it uses the app's scheme, and home otherwise.
 */
export function redirectSystemPath({ path: link }: { path: string }): string {
  if (linkServiceHosts.some((host) => link.includes(host))) return '';
  // Many return from their bank's app by a notification. The page then sends their approval.
  if (isMoneyMoving()) return '';
  // What a link is about is due now.
  useBillStatusStore.getState().clear();
  if (!schemes.some((scheme) => link.startsWith(scheme))) return '/';
  try {
    return toRoute(link);
  } catch {
    return '/';
  }
}

/** A plain path, because the router decodes the query of a scheme link more than once. */
function toRoute(link: string): string {
  const url = parseRoute(`/${link.replace(/^[^:]*:?\/*/, '')}`);
  if (!isOpenToLinks(url)) return Screens.HOME;

  const path = `/${url.pathname.split('/').filter(Boolean).join('/')}`;
  if (GROUPS.includes(path)) return Screens.HOME;

  const params = filterLinkParams(url.searchParams);
  // Another app's request has a `state` of its own, which goes back to that app.
  const state = path === Screens.OAUTH_AUTHORIZE && url.searchParams.get('state');
  if (state) params.push(['state', state]);

  const query = params.map((pair) => pair.map(encodeURIComponent).join('=')).join('&');
  return query ? `${path}?${query}` : path;
}
