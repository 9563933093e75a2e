/** Puts a text on the clipboard; false when that failed. */
export type CopyText = (text: string) => Promise<boolean>;
