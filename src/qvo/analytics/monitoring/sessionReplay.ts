import { create } from 'zustand';

import { AmplitudeFeatureFlag, useExperimentation } from '@qvo/experimentation';
import { datadog } from '@qvo/services/datadog/datadog';

/** As a percentage of the monitored sessions. */
const SESSION_REPLAY_SAMPLE_RATE = 100;

const useHasReplayStarted = create(() => false);

/** Replay then runs until the process ends. */
export function startSessionReplay(): void {
  useHasReplayStarted.setState(true, true);
  datadog.enableSessionReplay(SESSION_REPLAY_SAMPLE_RATE);
}

export function useSessionReplayEnabled(): boolean {
  const experimentation = useExperimentation();
  return experimentation?.isFeatureFlagEnabled(AmplitudeFeatureFlag.DatadogSessionReplay) ?? false;
}

/**
 * Flags change with the user, but a running replay continues and must not record personal details.
 */
export function useMustMaskReplay(): boolean {
  const hasReplayStarted = useHasReplayStarted();
  const isReplayEnabled = useSessionReplayEnabled();
  return hasReplayStarted || isReplayEnabled;
}
