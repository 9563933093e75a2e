import { withTimeLimit } from '@qvo/utils/withTimeLimit';

import { getCachedSvg, setCachedSvg } from './svgCache';

const TIME_LIMIT_MS = 10_000;

// The first tag that is not an XML declaration, a doctype or a comment.
const FIRST_ELEMENT = /<!--[\s\S]*?-->|<(?![?!])([\w:-]*)/g;

/** A captive portal responds to every URL with its own HTML page and status 200. */
function isSvg(text: string): boolean {
  for (const [, name] of text.matchAll(FIRST_ELEMENT)) {
    if (name !== undefined) return name === 'svg';
  }
  return false;
}

async function fetchText(url: string): Promise<string> {
  const response = await fetch(url);
  return response.ok ? response.text() : '';
}

/** The SVG text from the cache or the network. Failures are not cached. */
export async function loadSvg(url: string): Promise<string> {
  const cached = getCachedSvg(url);
  if (cached) return cached;

  const text = await withTimeLimit(fetchText(url), TIME_LIMIT_MS);
  if (!isSvg(text)) throw new Error('Failed to fetch SVG');
  setCachedSvg(url, text);
  return text;
}
