import { useEffect, useEffectEvent, useRef } from 'react';

import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { useOnboardingNavigation } from '@qvo/navigation/onboarding/onboardingNavigation';
import {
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

/** Has the server begin the application anew, by itself where the server asks for that. */
export function useRestartFromBeginning(status: ReturnType<typeof useOnboardingStatus>) {
  const { categoryType } = useProduct();
  const { resumeFromBeginning } = useOnboardingNavigation();
  const { openErrorModal } = useCommonModal();
  const invalidateQueryPrefixes = useInvalidateQueryPrefixes();
  const { mutateAsync: restartOnboarding, isPending: isRestarting } = useRestartOnboarding();
  const { refetch, isRefetching, data } = status;

  const restart = async () => {
    await restartOnboarding({ params: { categoryType } });
    await refetch({ throwOnError: true });
    // The guards of the steps go by this list; an old one would send the user back here.
    await invalidateQueryPrefixes([getGetOnboardingFlowStatusQueryKey()]);
    await resumeFromBeginning();
  };

  const restartExpired = async () => {
    try {
      await restart();
    } catch (error) {
      logger.error('Unable to restart onboarding from expired offer state.', undefined, error);
      openErrorModal();
    }
  };

  const isFocused = useIsFocused();
  const isDue =
    isFocused &&
    data?.actionRequired === OnboardingStatusActionRequired.RESTART_ONBOARDING &&
    !isRestarting &&
    !isRefetching;
  // Once for each visit: after a failure the server still asks for it.
  const hasTried = useRef(false);
  const restartOnRequest = useEffectEvent(() => {
    if (hasTried.current) return;
    hasTried.current = true;
    restart().catch((error) =>
      logger.error('Unable to restart onboarding as the server asks.', undefined, error),
    );
  });
  useEffect(() => {
    if (!isFocused) hasTried.current = false;
  }, [isFocused]);
  useEffect(() => {
    if (isDue) restartOnRequest();
  }, [isDue]);

  return { isRestarting, restartExpired };
}
