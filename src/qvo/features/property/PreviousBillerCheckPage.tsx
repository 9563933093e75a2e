/*
 * Shows a spinner while it tries to connect the renter's earlier biller to the current product,
 * then moves on. A match completes the property step; anything else resumes onboarding. With the
 * step-up flag off, no connection is tried and the screen is left at once. The work starts only
 * when the screen is focused and the loading flags have settled, and a timer serves as the way out
 * if navigation does not happen.
 */
import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useState } from 'react';

import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { AmplitudeFeatureFlag, useFeatureFlag } from '@qvo/experimentation';
import { useOnboardingNavigation } from '@qvo/navigation/onboarding/onboardingNavigation';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import { getGetAccountQueryKey } from '@qvo/providers/api/codegen/account/account';
import { ConnectedBillerMatchStatus } from '@qvo/providers/api/codegen/schemas/connectedBillerMatchStatus';
import { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useOnboardingStatus } from '@qvo/providers/api/hooks/useOnboardingStatus';
import usePendingUpsoldProductConnection from '@qvo/providers/api/hooks/usePendingUpsoldProductConnection';
import usePreviousCompleteProductConnection from '@qvo/providers/api/hooks/usePreviousCompleteProductConnection';
import { useUserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { getLogger } from '@qvo/utils/logger';
import { useIsFocused } from '@qvo/utils/useIsFocused';

import { useBillerConnect } from './useBillerConnect';

const logger = getLogger('PreviousBillerCheckPage');

/** If the screen is still focused after this long, no navigation is coming. */
const LEAVING_MS = 2_000;

/** Reuses the property of the renter's previous product, if there is one. */
export function PreviousBillerCheckPage() {
  const isStepUpOn = useFeatureFlag(AmplitudeFeatureFlag.StepUpToSplitRent);
  const { isOnboarding, userOnboardingFlow } = useUserOnboardingFlow();
  const { ONBOARDING_RESUME } = useOnboardingScreens();
  const { completeStep, resume } = useOnboardingNavigation();
  const { isLoading: isAccountLoading } = useAccount();
  const { isLoading: isStatusLoading } = useOnboardingStatus({ userOnboardingFlow });
  const { connectPreviousBiller, isLoading: isConnectionLoading } = usePreviousBiller();
  const isFocused = useIsFocused();

  // Latched, because the check itself causes refetches that would restart it.
  const [isReady, setIsReady] = useState(false);
  const isLoading = isAccountLoading || isStatusLoading || isConnectionLoading;
  // Setting state during render makes React render again right away, before effects run. With the
  // flag off the loading flags are ignored, so the page is ready on its first render; with it on,
  // all three must be false once. Nothing sets it back to false.
  if (!isReady && !(isStepUpOn && isLoading)) setIsReady(true);

  const leave = useEffectEvent(() => {
    if (isOnboarding) router.replace(ONBOARDING_RESUME);
    else router.dismissTo(Screens.HOME);
  });
  // Both branches replace the current screen, so going back does not land on this spinner again.
  const proceed = useEffectEvent(async () => {
    if (await connectPreviousBiller()) {
      await completeStep(OnboardingStepStep.SELECT_PROPERTY, { replace: true });
    } else {
      await resume({ replace: true });
    }
  });

  useEffect(() => {
    if (!isFocused || !isReady) return undefined;
    if (!isStepUpOn) {
      leave();
      return undefined;
    }
    // Cleanup may run while proceed is still pending, for instance when its own navigation takes
    // the focus away. The flag then stops a late timer from being started, and clearTimeout covers
    // one that is already running. Cleanup does not cancel proceed itself.
    let isActive = true;
    let timer: ReturnType<typeof setTimeout>;
    void proceed().then(() => {
      if (isActive) timer = setTimeout(() => leave(), LEAVING_MS);
    });
    return () => {
      isActive = false;
      clearTimeout(timer);
    };
  }, [isFocused, isReady, isStepUpOn]);

  return <FullScreenLoadingSpinner />;
}

/** Sends at most one request. Resolves to false when nothing was connected. */
function usePreviousBiller() {
  const queryClient = useQueryClient();
  const { categoryType } = useProduct();
  const previous = usePreviousCompleteProductConnection();
  const pending = usePendingUpsoldProductConnection();
  const { initiateBillerConnection, isIdle, isLoading } = useBillerConnect({
    flow: 'onboarding',
    biller_type: 'directIntegration',
    operation: 'create',
  });

  const connectPreviousBiller = async (): Promise<boolean> => {
    // Needs an earlier complete connection, no pending upsold one and an unused request. The
    // effect runs again whenever the screen regains focus, and isIdle is what turns such a repeat
    // into false, which sends the renter to resume.
    if (!previous || pending || !isIdle) return false;
    logger.info(
      `Found previous ${previous.categoryType} complete product connection and no existing ${categoryType} product connection. Attempting to create biller connection from previous biller...`,
    );
    try {
      // No property or address is sent; usePrevProductBiller asks for the earlier biller to be
      // reused.
      const { matchStatus } = await initiateBillerConnection({
        usePrevProductBiller: true,
        categoryType,
        upsellFromCategoryType: previous.categoryType,
      });
      if (matchStatus !== ConnectedBillerMatchStatus.MATCHED) return false;
    } catch (error) {
      // A failure is logged but not shown, since the renter can still go on through the normal
      // onboarding steps.
      logger.warn('Failed to initiate biller connection using previous biller.', undefined, error);
      return false;
    }
    // Awaited so that active account queries have refetched before the caller completes the step.
    // The unmatched and failed paths return earlier and leave the cache alone.
    await queryClient.invalidateQueries({ queryKey: getGetAccountQueryKey() });
    return true;
  };
  return { connectPreviousBiller, isLoading };
}
