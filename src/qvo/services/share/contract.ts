/**
 * Opens the system share sheet with a text and resolves when it closes, whether or not the user
 * sent it; false if the sheet could not open.
 */
export type ShareText = (message: string) => Promise<boolean>;

export type ShareResult = 'shared' | 'dismissed';

/** Shares a link and returns how the sheet closed; Android always says "shared". May reject. */
export type ShareLink = (content: { message: string; url: string }) => Promise<ShareResult>;
