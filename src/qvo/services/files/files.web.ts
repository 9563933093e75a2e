/*
 * Imitates the phone's file cache with object URLs in a map. Sharing works for a name that was
 * written and not deleted since; folder access and reading as base64 reject, as there is nothing
 * to back them.
 */
import { Asset } from 'expo-asset';

import type { Files } from './contract';

/** Object URLs by file name. */
const cache = new Map<string, string>();

const unsupported = async () => {
  throw new Error('A browser gives no access to folders.');
};

function deleteFromCache(name: string) {
  const url = cache.get(name);
  // The blob stays in memory until its URL is revoked, so removing just the map entry would leak
  // it.
  if (url) URL.revokeObjectURL(url);
  cache.delete(name);
}

/** The browser keeps the files in memory, and sharing one downloads it. */
export const files: Files = {
  writeToCache(name, bytes) {
    deleteFromCache(name);
    const type = name.endsWith('.pdf') ? 'application/pdf' : undefined;
    const url = URL.createObjectURL(new Blob([new Uint8Array(bytes)], { type }));
    cache.set(name, url);
    return url;
  },
  deleteFromCache,
  clearCache: () => [...cache.keys()].forEach(deleteFromCache),
  // The same answer as from a user who declines the picker.
  requestFolder: async () => undefined,
  readFromCacheAsBase64: unsupported,
  saveToFolder: unsupported,
  async share(name) {
    const href = cache.get(name);
    if (!href) throw new Error('There is no such file.');
    // Clicking a link with a `download` name saves the blob under that name, and the link need not
    // be part of the page.
    Object.assign(document.createElement('a'), { href, download: name }).click();
  },
  async readAsset(asset) {
    const response = await fetch(Asset.fromModule(asset).uri);
    if (!response.ok) throw new Error(`Loading an asset failed with status ${response.status}.`);
    return new Uint8Array(await response.arrayBuffer());
  },
};
