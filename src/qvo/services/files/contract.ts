/** Documents that the app creates for the signed-in user, and the ways to share or save them. */
export interface Files {
  /** Replaces any cached file of that name and returns the new file's URI. */
  writeToCache(name: string, bytes: Uint8Array): string;
  readFromCacheAsBase64(name: string): Promise<string>;
  deleteFromCache(name: string): void;
  /** Deletes everything that `writeToCache` has written. */
  clearCache(): void;
  /** Lets the user pick a folder. Resolves to nothing if they decline or the system has no picker. */
  requestFolder(): Promise<string | undefined>;
  saveToFolder(
    folder: string,
    document: { title: string; mimeType: string; base64: string },
  ): Promise<void>;
  share(name: string, document: { title: string; mimeType: string }): Promise<void>;
  /** Reads a file that ships with the app, given what importing it returns. */
  readAsset(asset: number): Promise<Uint8Array>;
}
