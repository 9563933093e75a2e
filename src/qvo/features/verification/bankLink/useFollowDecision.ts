/*
 * Moves the user on when the offer turns APPROVED or DENIED. An effect does this at most once per
 * mount, and the returned follow lets a press repeat the move, for example if the first one did
 * not succeed. A decision that arrives while another screen is in front is held until this one
 * regains focus.
 */
import { useEffect, useEffectEvent, useRef } from 'react';

import { useOnboardingNavigation } from '@qvo/navigation/onboarding/onboardingNavigation';
import { router } from '@qvo/navigation/router';
import type { RiskOffer } from '@qvo/providers/api/codegen/models';
import { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';
import { RiskOfferOfferState } from '@qvo/providers/api/codegen/schemas/riskOfferOfferState';
import { getLogger } from '@qvo/utils/logger';
import { useIsFocused } from '@qvo/utils/useIsFocused';
import { useSingleFlight } from '@qvo/utils/useSingleFlight';

import { useVerificationScreens } from '../useVerificationScreens';

const { APPROVED, DENIED } = RiskOfferOfferState;

const logger = getLogger('usePlaidLink');

/** Navigates once the application is decided, but only while the screen is focused. */
export function useFollowDecision(offer: RiskOffer | undefined) {
  const { completeStep } = useOnboardingNavigation();
  const getScreen = useVerificationScreens();
  const isFocused = useIsFocused();
  const hasFollowed = useRef(false);

  const state = offer?.offerState;
  const isDecided = state === APPROVED || state === DENIED;

  // Call this only when isDecided is true: a state other than DENIED is treated as approved.
  const follow = useSingleFlight(async () => {
    // Marked before navigating, so a change of focus or state cannot start a second automatic
    // move.
    hasFollowed.current = true;
    if (state === DENIED) {
      logger.info('Offer is DENIED, navigating to denied screen.');
      router.push(getScreen('DENIED'));
      return;
    }
    logger.info('Offer is APPROVED, completing credit check step.');
    await completeStep(OnboardingStepStep.CREDIT_CHECK);
  });

  const followOnce = useEffectEvent(() => {
    if (!hasFollowed.current) void follow();
  });
  useEffect(() => {
    if (isFocused && isDecided) followOnce();
  }, [isFocused, isDecided]);

  return { isDecided, follow };
}
