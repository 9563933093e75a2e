/*
 * Offers one restart sequence with two triggers: restartExpired, which the page calls on a tap,
 * and an effect that reacts to the server's request. Both restart on the server, refresh the
 * status, invalidate cached queries and only then navigate. They differ in failure: a tap ends in
 * an error modal, the automatic attempt only in the log.
 */
import { useEffect, useEffectEvent, useRef } from 'react';

import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { useOnboardingNavigation } from '@qvo/navigation/onboarding/onboardingNavigation';
import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';
import {
  getGetAccountQueryKey,
  getGetOnboardingFlowStatusQueryKey,
  useRestartOnboarding,
} from '@qvo/providers/api/codegen/account/account';
import { OnboardingStatusActionRequired } from '@qvo/providers/api/codegen/schemas/onboardingStatusActionRequired';
import { useInvalidateQueryPrefixes } from '@qvo/providers/api/hooks/useInvalidateQueryPrefixes';
import type { useOnboardingStatus } from '@qvo/providers/api/hooks/useOnboardingStatus';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { getLogger } from '@qvo/utils/logger';
import { useIsFocused } from '@qvo/utils/useIsFocused';

const logger = getLogger('ResumeOnboardingPage');

/** Restarts the application: on a tap if the offer expired, automatically if the server asks. */
export function useRestartFromBeginning(status: ReturnType<typeof useOnboardingStatus>) {
  const { categoryType } = useProduct();
  const { resumeFromBeginning } = useOnboardingNavigation();
  const { openErrorModal } = useCommonModal();
  const invalidateQueryPrefixes = useInvalidateQueryPrefixes();
  const { mutateAsync: restartOnboarding, isPending: isRestarting } = useRestartOnboarding();
  const { isBusy, run } = useBusyUntilAway();
  const { refetch, isRefetching, data } = status;

  // Each step waits for the one before and any rejection ends the sequence, so navigation never
  // follows a failed restart.
  const restart = async () => {
    await restartOnboarding({ params: { categoryType } });
    // By default refetch resolves even when the request fails; throwOnError turns that into a
    // rejection, so the sequence stops instead of going on with old steps.
    await refetch({ throwOnError: true });
    // Stale data would make the step guards send the user back here, and this page offer it again.
    await invalidateQueryPrefixes([getGetOnboardingFlowStatusQueryKey(), getGetAccountQueryKey()]);
    await resumeFromBeginning();
  };

  // The callback tells run how it ended: true once navigation has been started, false after a
  // failure, when the user may tap again.
  const restartExpired = () =>
    run(async () => {
      try {
        await restart();
        return true;
      } catch (error) {
        logger.error('Unable to restart onboarding from expired offer state.', undefined, error);
        openErrorModal();
        return false;
      }
    });

  const isFocused = useIsFocused();
  // Turns true only while the page is focused and idle. The flags for running requests make it
  // drop during an attempt and possibly rise again after it.
  const isDue =
    isFocused &&
    data?.actionRequired === OnboardingStatusActionRequired.RESTART_ONBOARDING &&
    !isRestarting &&
    !isRefetching;
  // Once per focus: after a failure the server keeps asking, which would loop.
  const hasTried = useRef(false);
  // An effect event sees the current restart, with the current category, although the effect below
  // depends on isDue alone.
  const restartOnRequest = useEffectEvent(() => {
    if (hasTried.current) return;
    // Set before the request starts, so an attempt counts even if it fails.
    hasTried.current = true;
    restart().catch((error) =>
      logger.error('Unable to restart onboarding as the server asks.', undefined, error),
    );
  });
  // Leaving the page clears the mark, so the next visit may try once more.
  useEffect(() => {
    if (!isFocused) hasTried.current = false;
  }, [isFocused]);
  useEffect(() => {
    if (isDue) restartOnRequest();
  }, [isDue]);

  // The mutation's own flag ends with the restart request, while isBusy also spans the refetch,
  // the invalidation and the navigation of a tapped restart.
  return { isRestarting: isRestarting || isBusy, restartExpired };
}
