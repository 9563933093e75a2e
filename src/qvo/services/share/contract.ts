/**
 * Hands a text to the system's share sheet, and ends when that has closed, whether or not the user
 * sent it; false when the sheet could not open.
 */
export type ShareText = (message: string) => Promise<boolean>;
