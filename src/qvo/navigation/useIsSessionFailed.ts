import { notifyManager, useQueryClient } from '@tanstack/react-query';
import { useCallback, useSyncExternalStore } from 'react';

import { useRiskEvaluate2FAExperiment } from '@qvo/experimentation';
import { getGetSessionQueryKey } from '@qvo/providers/api/codegen/account/account';
import { OrvaError } from '@qvo/providers/api/errors';
import { useSessionUuidStore } from '@qvo/stores/useSessionUuidStore';

/**
 * Whether the session request has failed for good, so nothing else can load. Only observes the
 * request; the error stays cached after a session arrives another way.
 */
export function useIsSessionFailed(): boolean {
  const queryClient = useQueryClient();
  const { isRiskEvaluate2FAEnabled: isStepUpPossible } = useRiskEvaluate2FAExperiment();
  const isSessionMissing = useSessionUuidStore(
    ({ hasHydrated, isValidateSessionEnabled, sessionUuid, emailStepUp }) =>
      hasHydrated && isValidateSessionEnabled === true && !sessionUuid && !emailStepUp,
  );
  const error = useSyncExternalStore(
    useCallback(
      (onChange) => {
        const notify = notifyManager.batchCalls(onChange);
        // Every render of every query hook also emits an event, and each would schedule a timer.
        return queryClient.getQueryCache().subscribe(({ type }) => {
          if (type === 'updated' || type === 'removed') notify();
        });
      },
      [queryClient],
    ),
    () => queryClient.getQueryState(getGetSessionQueryKey())?.error,
  );

  const isStepUpDemand = error instanceof OrvaError && Boolean(error.data?.maskedEmail);
  return isSessionMissing && Boolean(error) && !(isStepUpDemand && isStepUpPossible);
}
