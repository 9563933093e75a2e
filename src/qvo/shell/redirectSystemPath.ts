import { linkServiceHosts } from '@qvo/config/settings';
import { device } from '@qvo/services/device/device';

const { schemes } = device.manifest;

/**
 * Says what the router opens for a link from outside: nothing for one that the link service
 * handles, the link itself when it is the app's own, and else the start.
 */
export function redirectSystemPath({ path }: { path: string }): string {
  if (linkServiceHosts.some((host) => path.includes(host))) return '';
  return schemes.some((scheme) => path.startsWith(scheme)) ? withoutPortalUrl(path) : '/';
}

/**
 * Whoever names the rent portal has its page shown under the app's own header, beside the numbers
 * of a bank account. So only the app itself may.
 */
function withoutPortalUrl(link: string): string {
  const [, address = '', query, rest = ''] = /^([^?]*)\?([^#]*)(.*)$/s.exec(link) ?? [];
  if (query === undefined) return link;
  const kept = query.split('&').filter((parameter) => !namesPortalUrl(parameter));
  return `${address}${kept.length ? '?' : ''}${kept.join('&')}${rest}`;
}

/** The router reads a link several times over, so a name may hide in what another one holds. */
function namesPortalUrl(parameter: string): boolean {
  let text = parameter;
  let encoded;
  do {
    encoded = text;
    text = encoded.replace(/%([\da-f]{2})/gi, (_, code) => String.fromCharCode(parseInt(code, 16)));
  } while (text !== encoded);
  return /(^|&)portalUrl(=|&|$)/.test(text.replace(/[\t\n\r]/g, ''));
}
