export interface ExperimentUser {
  user_id?: string;
  user_properties: Readonly<Record<string, string | boolean>>;
}

export interface ExperimentVariant {
  value?: string;
  payload?: unknown;
}

/** Reads answer from the variants of the last fetch that succeeded; each counts as an exposure. */
export interface AmplitudeExperimentClient {
  /** Fails when the service does not answer. Overlapping calls end with the one started last. */
  fetch(user: ExperimentUser): Promise<void>;
  variant(key: string): ExperimentVariant;
}

export interface ExperimentUserProvider {
  getUser(): Promise<ExperimentUser>;
}
