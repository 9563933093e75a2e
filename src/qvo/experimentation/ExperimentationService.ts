import type { AuthenticatedUser } from '@qvo/providers/authentication/AuthenticationContext';

/** For numeric enums, the flag service assigns the member names, not the numbers. */
type VariantValues = Readonly<Record<string, string | number>>;

export interface ExperimentDefinition<Values extends VariantValues = VariantValues> {
  /** Defaults to Amplitude. */
  readonly provider?: 'amplitude' | 'launchdarkly';
  /** The experiment's key in its flag service. */
  readonly variantID: string;
  readonly controlValue: string;
  readonly variantValues: Values;
}

export type ExperimentUserProperties = Readonly<Record<string, string>>;

/** Reading a flag or a variant counts as an exposure. */
export interface ExperimentationService {
  onUserChanged: (change: { user: AuthenticatedUser | null }) => Promise<void>;
  refresh: (userId?: string, userProperties?: ExperimentUserProperties) => Promise<void>;
  isFeatureFlagEnabled: (key: string) => boolean;
  getFeatureFlagPayload?: (key: string) => unknown;
  getExperimentAssignedVariant: (experiment: ExperimentDefinition) => string | undefined;
  /** Whether this flag's provider has started; until then the flag reads as off. */
  isFeatureFlagKnown?: (key: string) => boolean;
  supportsOverrides: () => boolean;
  flush: () => Promise<void>;
}

/** Extra operations in builds with the developer menu. */
export interface ExperimentationOverrides {
  isUnderlyingFeatureFlagEnabled: (key: string) => boolean;
  getUnderlyingExperimentAssignedVariant: ExperimentationService['getExperimentAssignedVariant'];
  setFeatureFlagOverride: (key: string, value: boolean) => Promise<void>;
  clearFeatureFlagOverride: (key: string) => Promise<void>;
  isFeatureFlagOverridden: (key: string) => boolean;
  /** An empty value forces the experiment to no variant. */
  setExperimentOverride: (experiment: ExperimentDefinition, value?: string) => Promise<void>;
  clearExperimentOverride: (experiment: ExperimentDefinition) => Promise<void>;
  isExperimentOverridden: (experiment: ExperimentDefinition) => boolean;
  resetAllOverrides: () => Promise<void>;
  resetAllFeatureFlagOverrides: () => Promise<void>;
  resetAllExperimentOverrides: () => Promise<void>;
}
