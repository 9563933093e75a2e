/** Opens what is outside the app. Neither operation fails: each tells whether it could open. */
export interface Browser {
  /** A web page in a browser inside the app. */
  openPage(url: string, look: { controlsColor: string }): Promise<boolean>;
  /** Anything that the system has an app for: a store listing, a phone number, a mail. */
  openLink(url: string): Promise<boolean>;
}
