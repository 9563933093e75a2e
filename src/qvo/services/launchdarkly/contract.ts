type Attributes = Readonly<Record<string, unknown>>;

/** Who or what flags are evaluated for: a device, a user, or ("multi") one member for each kind. */
export type LaunchDarklyContext = Attributes & { readonly kind: string };

export type IdentifyResult =
  | { status: 'completed' | 'shed' }
  | { status: 'error'; error: Error }
  | { status: 'timeout'; timeout: number };

export type InitializationResult =
  { status: 'complete' | 'timeout' } | { status: 'failed'; error: Error };

export interface EvaluationDetail {
  value: unknown;
  reason?: { kind?: string; inExperiment?: boolean };
}

/** Evaluations read from memory. No operation throws or rejects. */
export interface LaunchDarklyClient {
  /** A sheddable identify call is dropped in favor of a later one. */
  identify(context: LaunchDarklyContext, options: { sheddable: boolean }): Promise<IdentifyResult>;
  waitForInitialization(): Promise<InitializationResult>;
  getContext(): LaunchDarklyContext | undefined;
  variationDetail(key: string, defaultValue: unknown): EvaluationDetail;
  track(event: string, data?: Attributes): void;
  flush(): Promise<{ result: boolean; error?: Error }>;
  close(): Promise<void>;
}

/** The device context's details about the phone and the app; absent when unknown. */
export interface DeviceFacts {
  os_family: string;
  os_version: string;
  os_name: string;
  manufacturer?: string;
  model?: string;
  app_name: string;
  app_version: string;
  app_build_number?: string;
  app_id: string;
}
