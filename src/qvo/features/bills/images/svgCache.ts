/**
 * Keeps SVG texts in memory by URL and gives each back for two hours after it was stored; reading
 * an older entry deletes it.
 */
const LIFETIME_MS = 2 * 60 * 60 * 1000;

const cache = new Map<string, { content: string; timestamp: number }>();

export function getCachedSvg(url: string): string | undefined {
  const entry = cache.get(url);
  if (entry && Date.now() - entry.timestamp <= LIFETIME_MS) return entry.content;
  removeCachedSvg(url);
  return undefined;
}

export function setCachedSvg(url: string, content: string): void {
  cache.set(url, { content, timestamp: Date.now() });
}

/**
 * Goes through `getCachedSvg`, so asking also removes an expired entry.
 */
export const isSvgCached = (url: string) => getCachedSvg(url) !== undefined;

export function removeCachedSvg(url: string): void {
  cache.delete(url);
}

export function clearSvgCache(): void {
  cache.clear();
}
