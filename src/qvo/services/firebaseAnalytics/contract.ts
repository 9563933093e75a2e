type Parameters = Record<string, unknown>;

/** An event that the service does not accept is dropped; each operation fails only when the service does. */
export interface FirebaseAnalytics {
  setUserId(userId: string | null): Promise<void>;
  logEvent(name: string, parameters?: Parameters): Promise<void>;
  logScreenView(parameters: Parameters): Promise<void>;
}
