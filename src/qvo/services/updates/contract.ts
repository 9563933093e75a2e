export interface UpdateCheck {
  isAvailable: boolean;
  /** The app is to go back to the code that it was installed with; there is no manifest then. */
  isRollBackToEmbedded: boolean;
  manifest?: { id?: string };
}

/** Replaces the app's code over the air. Each operation fails when the service does. */
export interface Updates {
  /** The update that runs; none while it is the installed code. */
  readonly updateId: string | undefined;
  readonly isEmbeddedLaunch: boolean;
  check(): Promise<UpdateCheck>;
  fetch(): Promise<void>;
  reload(): Promise<void>;
}
