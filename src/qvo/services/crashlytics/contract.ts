export interface Crashlytics {
  /** Names the user in the reports of later crashes; an empty id stands for nobody. Never fails. */
  setUserId(userId: string): Promise<void>;
}
