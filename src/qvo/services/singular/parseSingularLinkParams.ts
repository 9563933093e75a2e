/*
 * Turns what the Singular SDK hands over into a `ResolvedLink`; a missing link or missing params
 * become empty values.
 */
import { device } from '@qvo/services/device/device';

import type { ResolvedLink } from './contract';

interface SingularLinkParams {
  deeplink?: string | null;
  urlParameters?: Map<string, string> | Record<string, string> | null;
}

export function parseSingularLinkParams(link: SingularLinkParams): ResolvedLink {
  const { deeplink, urlParameters } = link;
  const full = deeplink ?? '';
  const [, scheme, path = '', query] = /^([^:/?#]+):\/*([^?#]*)\??([^#]*)/.exec(full) ?? [];

  return {
    singular: {
      linkParams: Object.fromEntries(
        urlParameters instanceof Map ? urlParameters : Object.entries(urlParameters ?? {}),
      ),
    },
    deeplink: {
      full,
      path: path.replace(/\/+$/, ''),
      params: Object.fromEntries(new URLSearchParams(query)),
      isOrvaDeeplink: scheme !== undefined && device.manifest.schemes.includes(scheme),
    },
  };
}
