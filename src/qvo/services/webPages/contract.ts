/** Forgets every login in the app's web views. */
export type ClearCookies = () => void;
