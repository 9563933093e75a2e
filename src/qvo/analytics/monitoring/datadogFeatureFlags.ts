/*
 * Derives the monitoring sample rate and the replay setting from feature flags, and reports
 * whether those flags are known yet.
 */
import { AmplitudeFeatureFlag, useExperimentation } from '@qvo/experimentation';

import { useSessionReplayEnabled } from './sessionReplay';

/** As a percentage of sessions. */
export const DEFAULT_RUM_SAMPLE_RATE = 1;

/**
 * NaN fails both comparisons and '25' is not a number, so both give 1, as 100.5 does.
 */
export const getDatadogRumSampleRate = (value: unknown): number =>
  typeof value === 'number' && value >= 0 && value <= 100 ? value : DEFAULT_RUM_SAMPLE_RATE;

export function useDatadogFeatureFlags() {
  const experimentation = useExperimentation();
  const shouldEnableSessionReplay = useSessionReplayEnabled();

  const readSampleRate = () => {
    // A flag that is off gives 0, while one that is on without a usable rate gives the default of
    // 1.
    if (!experimentation?.isFeatureFlagEnabled(AmplitudeFeatureFlag.DatadogRum)) return 0;
    const payload = experimentation.getFeatureFlagPayload?.(AmplitudeFeatureFlag.DatadogRum);
    return getDatadogRumSampleRate((payload as { sampleRate?: unknown } | undefined)?.sampleRate);
  };

  return {
    isInitialized: experimentation?.isInitialized ?? false,
    shouldEnableSessionReplay,
    sampleRate: readSampleRate(),
  };
}
