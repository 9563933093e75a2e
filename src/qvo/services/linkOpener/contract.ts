/**
 * Hands a link (web, "tel:", an app's own) to the app that the system has for it; false when none
 * could open it.
 */
export type OpenLink = (url: string) => Promise<boolean>;
