/**
 * Shows a web page in a browser inside the app. It never fails: a page that cannot open leaves the
 * screen as it is.
 */
export type OpenPage = (url: string, look: { controlsColor: string }) => Promise<void>;
