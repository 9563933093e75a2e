import { linkServiceHosts } from '@qvo/config/settings';
import { device } from '@qvo/services/device/device';

const { schemes } = device.manifest;

/**
 * Says what the router opens for a link from outside: nothing for one that the link service
 * handles, the link itself when it is the app's own, and else the start.
 */
export function redirectSystemPath({ path }: { path: string }): string {
  if (linkServiceHosts.some((host) => path.includes(host))) return '';
  return schemes.some((scheme) => path.startsWith(scheme)) ? path : '/';
}
