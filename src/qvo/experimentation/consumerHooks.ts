import { useCallback, useEffect, useMemo, useState } from 'react';

import { useAuthentication } from '@qvo/providers/authentication/AuthenticationContext';

import { useExperimentation } from './ExperimentationContext';
import type { ExperimentDefinition } from './ExperimentationService';

// Every read logs an exposure, so these hooks reevaluate only when the value may have changed.

export function useFeatureFlag(key: string): boolean {
  const { isFeatureFlagEnabled } = useExperimentation();
  return useMemo(() => isFeatureFlagEnabled(key), [isFeatureFlagEnabled, key]);
}

export function useExperiment(experiment: ExperimentDefinition): string | undefined {
  const { getExperimentAssignedVariant } = useExperimentation();
  return useMemo(
    () => getExperimentAssignedVariant(experiment),
    [getExperimentAssignedVariant, experiment],
  );
}

/** Reads the flag, and reports it, only when the returned function is called. */
export function useLazyFeatureFlag({ key }: { key: string }): () => boolean {
  const { isFeatureFlagEnabled } = useExperimentation();
  return useCallback(() => isFeatureFlagEnabled(key), [isFeatureFlagEnabled, key]);
}

/** Reads the variant, and reports it, only when the returned function is called. */
export function useLazyExperiment({ experiment }: { experiment: ExperimentDefinition }) {
  const { getExperimentAssignedVariant } = useExperimentation();
  return useCallback(
    () => getExperimentAssignedVariant(experiment),
    [getExperimentAssignedVariant, experiment],
  );
}

/** Refetches the signed-in user's flags before reading the variant. */
export function useRefreshedVariant(experiment: ExperimentDefinition) {
  const source = useExperimentation();
  const userId = useAuthentication().user?.id;
  const [answer, setAnswer] = useState<{
    variant: string | undefined;
    userId: string;
    source: typeof source;
  }>();

  useEffect(() => {
    if (!userId) return;
    let isLatest = true;
    source.refresh(userId).then(
      () => {
        if (!isLatest) return;
        setAnswer({ variant: source.getExperimentAssignedVariant(experiment), userId, source });
      },
      () => {
        if (!isLatest) return;
        setAnswer((before) => ({
          variant: before?.userId === userId ? before.variant : experiment.controlValue,
          userId,
          source,
        }));
      },
    );
    return () => {
      isLatest = false;
    };
  }, [source, userId, experiment]);

  const isForUser = answer !== undefined && answer.userId === userId;
  return {
    variant: isForUser ? answer.variant : experiment.controlValue,
    isLoading: !isForUser || answer.source !== source,
  };
}

export const useLatestExperimentVariant = (experiment: ExperimentDefinition) =>
  useRefreshedVariant(experiment).variant;
