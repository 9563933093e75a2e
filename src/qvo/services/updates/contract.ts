export interface UpdateCheck {
  isAvailable: boolean;
  /** A rollback to the embedded update; there is no manifest then. */
  isRollBackToEmbedded: boolean;
  manifest?: { id?: string };
}

/** Replaces the app's code over the air. Each operation fails when the service does. */
export interface Updates {
  /** The running update; undefined for the embedded one. */
  readonly updateId: string | undefined;
  readonly isEmbeddedLaunch: boolean;
  check(): Promise<UpdateCheck>;
  fetch(): Promise<void>;
  reload(): Promise<void>;
}
