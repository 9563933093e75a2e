/**
 * Hands a text to the system's share sheet, and ends when that has closed, whether or not the user
 * sent it; false when the sheet could not open.
 */
export type ShareText = (message: string) => Promise<boolean>;

export type ShareResult = 'shared' | 'dismissed';

/** Shares a link and tells how the sheet closed; Android always says "shared". May reject. */
export type ShareLink = (content: { message: string; url: string }) => Promise<ShareResult>;
