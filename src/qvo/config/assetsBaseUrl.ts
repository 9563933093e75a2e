/*
 * Works out where biller images are served from by looking at the API address, with the host names
 * taken from the settings.
 */
import { apiHosts } from './settings';

const { serviceDomain, qaApiDomain, productionLabel, qaAssets, productionAssets } = apiHosts;

/**
 * The domain's dots are escaped so that they match only dots, and the group captures a single
 * label. The lookahead rejects a host name that carries on after the domain:
 * //api.staging.orva.example/v3 gives staging, while a further .evil.test gives no match.
 */
const ENVIRONMENT_HOST = new RegExp(
  `//api\\.([^./]+)\\.${serviceDomain.replaceAll('.', '\\.')}(?![\\w.-])`,
);

/** The biller image host for an API environment. */
export function getAssetsBaseUrlFromApiUrl(apiUrl: string): string {
  // Tested first because these addresses do not have the //api.name form that the pattern expects,
  // and would otherwise end up with the production images.
  if (apiUrl.includes('localhost') || apiUrl.endsWith(qaApiDomain)) return qaAssets;
  const environment = ENVIRONMENT_HOST.exec(apiUrl)?.[1];
  // The production host has no environment label, so production must not go into the template. An
  // address that did not match lands on the same host.
  return environment && environment !== productionLabel
    ? `https://assets.${environment}.${serviceDomain}/billers`
    : productionAssets;
}
