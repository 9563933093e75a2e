/*
 * Decides on each render whether the wrapped onboarding screens show, give way to a redirect or
 * wait for the offer. The checks run in a fixed order: finished onboarding, then a current step
 * outside `steps`, then the offer rule. A prohibited offer state is handled apart from the render,
 * in an effect that completes the credit check step.
 */
import { usePathname } from 'expo-router';
import { useEffect, useEffectEvent, type ReactNode } from 'react';

import { AmplitudeFeatureFlag, useFeatureFlag } from '@qvo/experimentation';
import { Redirect } from '@qvo/navigation/Redirect';
import { PageNotLoaded } from '@qvo/providers/api/NotLoaded';
import { useGetOffer } from '@qvo/providers/api/codegen/offers/offers';
import { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';
import { ProductConnectionProductType } from '@qvo/providers/api/codegen/schemas/productConnectionProductType';
import type { RiskOfferOfferState } from '@qvo/providers/api/codegen/schemas/riskOfferOfferState';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { getUnanswered } from '@qvo/providers/api/reads';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { getLogger } from '@qvo/utils/logger';
import { useIsFocused } from '@qvo/utils/useIsFocused';

import { Screens } from '../types';
import { useOnboardingScreens } from '../useOnboardingScreens';
import { useOnboardingNavigation } from './onboardingNavigation';
import { useStepInitialScreens } from './useStepInitialScreens';

const logger = getLogger('OnboardingRedirectContainer');

interface Props {
  /** The steps that the wrapped screens belong to; empty for any step. */
  steps: readonly OnboardingStepStep[];
  /** Without an offer in this state the credit check comes first. */
  requiredOfferState?: RiskOfferOfferState;
  /** With an offer in this state the credit check is done. */
  prohibitedOfferState?: RiskOfferOfferState;
  children: ReactNode;
}

/** With browser-style back navigation on, keeps users on the screens of their current step. */
export function OnboardingRedirectContainer({
  steps,
  requiredOfferState,
  prohibitedOfferState,
  children,
}: Props) {
  const isOn = useFeatureFlag(AmplitudeFeatureFlag.WebBackNavigation);
  const { currentStep, hasCompletedOnboarding, completeStep } = useOnboardingNavigation();
  const isMultiBill = useProduct().productType === ProductConnectionProductType.MULTI_BILL;
  const screens = useOnboardingScreens();
  const stepScreens = useStepInitialScreens();
  const pathname = usePathname();
  const isFocused = useIsFocused();

  const { offerId } = useAccount();
  const hasOfferRule = Boolean(requiredOfferState || prohibitedOfferState);
  const offerRead = useGetOffer(
    { offerId },
    { query: { enabled: hasOfferRule && Boolean(offerId) } },
  );
  const { data: offer } = offerRead;

  // As an effect event it reads the latest offer, pathname and completeStep without being a
  // dependency, so a mere change of pathname does not complete the step again.
  const pushPast = useEffectEvent(() => {
    logger.info(
      `User's offer is in state ${offer?.offerState}, but pathname ${pathname} prohibits offer state ${prohibitedOfferState}. Pushing past this step...`,
    );
    void completeStep(OnboardingStepStep.CREDIT_CHECK);
  });
  // The test for a loaded offer matters: without prohibitedOfferState, undefined would equal
  // undefined before any offer is there.
  const isProhibited =
    isOn && isFocused && Boolean(offer) && offer?.offerState === prohibitedOfferState;
  // With the offer as a dependency, a changed offer that is still in the prohibited state
  // completes the step again.
  useEffect(() => {
    if (isProhibited) pushPast();
  }, [isProhibited, offer]);

  // React needs the same hooks in every render, so this first return comes after all of them.
  if (!isOn) return children;
  if (isFocused && hasCompletedOnboarding) {
    return (
      <Redirect href={isMultiBill ? screens.ONBOARDING_BILLS_FINAL_SCREEN : Screens.CONGRATS} />
    );
  }
  // Empty `steps` or an unknown current step skips this check. With steps [CREDIT_CHECK] and
  // ACCEPT_OFFER as the current step, the user goes to the screen of ACCEPT_OFFER, or stays if
  // that step has none.
  if (isFocused && steps.length && currentStep && !steps.includes(currentStep.step)) {
    const screen = stepScreens[currentStep.step];
    return screen ? <Redirect href={screen} /> : children;
  }
  const unread = hasOfferRule ? getUnanswered(offerRead) : [];
  if (unread.length > 0) return <PageNotLoaded reads={unread} />;
  // A missing offer differs from the required state too, so it also leads to the credit check.
  if (requiredOfferState && offer?.offerState !== requiredOfferState) {
    return <Redirect href={screens.ONBOARDING_SOFT_CREDIT_CHECK} />;
  }
  return children;
}
