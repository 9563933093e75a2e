export interface ExperimentUser {
  user_id?: string;
  user_properties: Readonly<Record<string, string | boolean>>;
}

export interface ExperimentVariant {
  value?: string;
  payload?: unknown;
}

/** Reads use the variants of the last successful fetch; each read counts as an exposure. */
export interface AmplitudeExperimentClient {
  /** Rejects when the service does not respond. Overlapping calls settle with the latest one. */
  fetch(user: ExperimentUser): Promise<void>;
  variant(key: string): ExperimentVariant;
}

export interface ExperimentUserProvider {
  getUser(): Promise<ExperimentUser>;
}
