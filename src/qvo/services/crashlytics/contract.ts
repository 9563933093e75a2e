export interface Crashlytics {
  /** Identifies the user in later crash reports; an empty ID clears it. Never fails. */
  setUserId(userId: string): Promise<void>;
}
