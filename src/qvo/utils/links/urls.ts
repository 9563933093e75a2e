/**
 * Decides whether typed text is a web address and builds addresses to open. Text that parses as a
 * URL is judged by its scheme alone; other text is matched against the patterns here, where a file
 * ending such as '.pdf' rules it out.
 */
const FILE_NAME =
  /\.(txt|pdf|png|jpe?g|gif|zip|csv|md|json|xml|html?|css|js|mov|mp4|wasm|svg)([/?#:]|$)/i;
const WWW_ADDRESS = /^www\.[^/\s]+(\.[^/\s]+)+(\/\S*)?$/i;
const TOP_LEVEL_DOMAIN = /\.[a-z]{2,24}([/?#:]|$)/i;

/** Distinguishes a typed URL from search terms. */
export function isLikelyWebUrl(text: string): boolean {
  const address = text.trim();
  const url = parseUrl(address);
  if (url) return isWebUrl(url);
  if (/[\s@]/.test(address) || !/^[a-z\d]/i.test(address) || FILE_NAME.test(address)) return false;
  return (/^www\./i.test(address) ? WWW_ADDRESS : TOP_LEVEL_DOMAIN).test(address);
}

/** A release loads no unencrypted page. */
export const toHttpsPortalUrl = (text: string): string =>
  `https://${text.trim().replace(/^https?:\/\//i, '')}`;

type UrlParam = string | number | boolean | null | undefined;

/** Sets query params on a URL. Throws if the URL is not absolute. */
export function buildUrlWithParams(
  address: string,
  params: Readonly<Record<string, UrlParam>>,
): string {
  const url = new URL(address);
  for (const [name, value] of Object.entries(params)) {
    // A null or undefined value leaves a parameter already in the address as it is.
    if (value !== null && value !== undefined) url.searchParams.set(name, String(value));
  }
  return url.toString();
}

function parseUrl(text: string): URL | null {
  try {
    return new URL(text);
  } catch {
    return null;
  }
}

function isWebUrl({ protocol }: URL): boolean {
  return protocol === 'http:' || protocol === 'https:';
}
