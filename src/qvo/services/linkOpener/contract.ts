/**
 * Opens a link (web, "tel:", an app scheme) in the app registered for it; false if none could open
 * it.
 */
export type OpenLink = (url: string) => Promise<boolean>;

/** Opens this app's page in the system settings. */
export type OpenAppSettings = () => Promise<void>;
