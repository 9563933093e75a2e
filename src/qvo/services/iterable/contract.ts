export interface IterableOptions {
  autoPushRegistration: boolean;
  checkForDeferredDeeplink: boolean;
  logLevel: number;
  /** Returning true keeps the SDK from opening the URL itself. */
  urlHandler: (url: string, context: unknown) => boolean;
}

export interface IterableService {
  /** Rejects when the SDK cannot start. */
  initialize(key: string, options: IterableOptions): Promise<unknown>;
  /** Logs a failure instead of throwing. */
  setEmail(email: string | null): void;
}
