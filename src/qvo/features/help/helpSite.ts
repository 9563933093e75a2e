import { apiHosts } from '@qvo/config/settings';
import { OrvaLink } from '@qvo/utils/links/orvaLink';
import { buildUrlWithParams } from '@qvo/utils/links/urls';

function originOf(url: string): string | undefined {
  try {
    return new URL(url).origin.toLowerCase();
  } catch {
    return undefined;
  }
}

/** Whether a page belongs to the service's own web domain. */
export function isOrvaLink(url: string): boolean {
  const origin = originOf(url);
  if (!origin?.startsWith('https://')) return false;
  const domain = apiHosts.serviceDomain;
  return origin === `https://${domain}` || origin.endsWith(`.${domain}`);
}

/** Whether a page may learn who the customer is. */
export const mayKnowCustomer = (url: string) =>
  isOrvaLink(url) || originOf(url) === originOf(OrvaLink.HELP_HOME_TEST);

type HelpLinkParams = Parameters<typeof buildUrlWithParams>[1];

/** Tells the service's own pages, beside the parameters, that the app shows them. */
export const buildHelpLink = (url: string, params: HelpLinkParams = {}) =>
  buildUrlWithParams(url, {
    ...params,
    ...(isOrvaLink(url) && { orvaContext: 'mobile-webview' }),
  });
