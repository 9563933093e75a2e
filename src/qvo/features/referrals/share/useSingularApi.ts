/*
 * Turns a long link into a short one with a single POST to the link service, bounded by a time
 * limit. The request helper hands back the parsed body as unknown, and the function given out by
 * the hook checks it before returning a string.
 */
import { buildConfig } from '@qvo/config/buildConfig';
import { localBackend } from '@qvo/config/localBackend';
import { sites } from '@qvo/config/settings';
import { buildUrlWithParams } from '@qvo/utils/links/urls';
import { withTimeLimit } from '@qvo/utils/withTimeLimit';

const TIME_LIMIT_MS = 15_000;

async function requestShortLink(longLink: string): Promise<unknown> {
  const apiKey = buildConfig.SINGULAR?.apiKey ?? '';
  // The sandbox origin applies only without a key; once a key is configured, the real service is
  // used.
  const origin = (!apiKey && localBackend.sandbox) || sites.linkServiceApi;
  const url = buildUrlWithParams(`${origin}/api/v1/s2s/shorten_link`, { a: apiKey });
  const response = await fetch(url, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ long_link: longLink }),
  });
  return response.json();
}

/** Asks the link service for a short link. It bypasses the API client, so no token goes there. */
async function shortenLink(longLink: string): Promise<string> {
  const body = await withTimeLimit(requestShortLink(longLink), TIME_LIMIT_MS);
  const shortLink = (body as { short_link?: unknown } | null)?.short_link;
  // A null body, a missing field and an empty string all end in this throw.
  if (!shortLink) throw new Error('Invalid Singular API response');
  return String(shortLink);
}

export const useSingularApi = () => ({ shortenLink });
