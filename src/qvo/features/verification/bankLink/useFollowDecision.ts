import { useEffect, useEffectEvent, useRef } from 'react';

import { useOnboardingNavigation } from '@qvo/navigation/onboarding/onboardingNavigation';
import { router } from '@qvo/navigation/router';
import type { RiskOffer } from '@qvo/providers/api/codegen/models';
import { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';
import { RiskOfferOfferState } from '@qvo/providers/api/codegen/schemas/riskOfferOfferState';
import { getLogger } from '@qvo/utils/logger';
import { useIsFocused } from '@qvo/utils/useIsFocused';

import { useVerificationScreens } from '../useVerificationScreens';

const { APPROVED, DENIED } = RiskOfferOfferState;

const logger = getLogger('usePlaidLink');

/** Leads on once the application turns out to be decided. A page that is covered stays still. */
export function useFollowDecision(offer: RiskOffer | undefined) {
  const { completeStep } = useOnboardingNavigation();
  const getScreen = useVerificationScreens();
  const isFocused = useIsFocused();
  const hasFollowed = useRef(false);
  const currentMove = useRef<Promise<void>>(undefined);

  const state = offer?.offerState;
  const isDecided = state === APPROVED || state === DENIED;

  const leadOn = async () => {
    if (state === DENIED) {
      logger.info('Offer is DENIED, navigating to denied screen.');
      router.push(getScreen('DENIED'));
      return;
    }
    logger.info('Offer is APPROVED, completing credit check step.');
    await completeStep(OnboardingStepStep.CREDIT_CHECK);
  };

  const follow = async () => {
    hasFollowed.current = true;
    currentMove.current ??= leadOn();
    await currentMove.current;
    currentMove.current = undefined;
  };

  const followOnce = useEffectEvent(() => {
    if (!hasFollowed.current) void follow();
  });
  useEffect(() => {
    if (isFocused && isDecided) followOnce();
  }, [isFocused, isDecided]);

  return { isDecided, follow };
}
