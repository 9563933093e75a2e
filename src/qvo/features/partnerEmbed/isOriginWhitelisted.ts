import { buildConfig } from '@qvo/config/buildConfig';
import { IS_PRODUCTION } from '@qvo/config/environment';
import { apiHosts } from '@qvo/config/settings';

const LOCALHOST = /^https?:\/\/([^/]*\.)?localhost:\d+$/;

/**
 * An entry that starts with a letter or digit is a domain, so "partner.com" must not admit
 * "evilpartner.com". One that starts with "-" or "." is the suffix of preview hosts.
 */
function matchesHost(origin: string, schemes: string, entry: string): boolean {
  const prefix = /^[-.]/.test(entry) ? '[^/]*' : '([^/]*\\.)?';
  const host = entry.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');
  return entry !== '' && new RegExp(`^(${schemes})://${prefix}${host}$`).test(origin);
}

/** Whether a page at this origin may sign the visitor in. */
export function isOriginWhitelisted(
  origin: string,
  { entries = buildConfig.EMBED_ORIGINS_WHITELIST ?? [], isProduction = IS_PRODUCTION } = {},
): boolean {
  return (
    entries.some((entry) => matchesHost(origin, 'https?|capacitor', entry)) ||
    matchesHost(origin, 'https?', apiHosts.serviceDomain) ||
    (!isProduction && LOCALHOST.test(origin))
  );
}
