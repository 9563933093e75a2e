/*
 * Maps the split-rent steps to their first screens, depending on experiments, prefills and earlier
 * products. The map is memoised on the screens and four flags, so it changes only when one of them
 * does.
 */
import { useMemo } from 'react';

import { useOnboardingOrvaVozezareCFUExperiment } from '@qvo/experimentation/eligibility/useOnboardingOrvaVozezareCFUExperiment';
import { useEmbed } from '@qvo/providers/embed/EmbedProvider';
import { useIsPifUser } from '@qvo/providers/api/hooks/useIsPifUser';
import usePreviousCompleteProductConnection from '@qvo/providers/api/hooks/usePreviousCompleteProductConnection';

import { useOnboardingPrefills } from './OnboardingPrefillsProvider';
import { useOnboardingScreens } from '../useOnboardingScreens';
import type { StepScreenMap } from './onboardingNavigation';

export function useSplitRentStepScreenMap(): StepScreenMap {
  const screens = useOnboardingScreens();
  const { isExperienceEnabled } = useOnboardingPrefills();
  const hasPreviousProduct = Boolean(usePreviousCompleteProductConnection());
  const { enabled: isCfu, routeToCFUIntro } = useOnboardingOrvaVozezareCFUExperiment();
  const { isEmbed } = useEmbed();
  const pif = useIsPifUser();
  // Stays false until the hook is ready, so the pay-in-full offer is not chosen before then.
  const isPif = pif.isReady && pif.isPif && !isEmbed;
  const isQuickStart = Boolean(isExperienceEnabled) && !hasPreviousProduct;

  return useMemo(() => {
    // In a quick start the first three entries share one screen. Moving from one to the next then
    // leaves the user in place, as moveTo skips a screen that is already open.
    const begin = (screen: string) => (isQuickStart ? screens.ONBOARDING_QUICK_START : screen);
    // ACCEPT_OFFER uses this only when isCfu is false.
    const payInFullOrSplit = isPif
      ? screens.ONBOARDING_PIF_ACCEPT_OFFER
      : screens.ONBOARDING_CONFIRM_SCHEDULE;
    return {
      CREATE_ACCOUNT: begin(screens.ONBOARDING_CREATE_ACCOUNT),
      SELECT_PROPERTY: begin(screens.ONBOARDING_PREFILLS_CHECK),
      ESTIMATE_RENT: begin(screens.ONBOARDING_RENT_AMOUNT),
      CREDIT_CHECK: routeToCFUIntro
        ? screens.ONBOARDING_CFU_INTRO
        : screens.ONBOARDING_PIF_CREDIT_CHECK_ENTRY,
      P2P_PROPERTY_CONFIRMATION: screens.ONBOARDING_PROPERTY_CONFIRMATION,
      SCHEDULE_REPAYMENT: screens.ONBOARDING_APPROVED,
      SETUP_PAYMENT_METHOD: screens.ONBOARDING_PIF_APPROVAL_GATE,
      ACCEPT_OFFER: isCfu ? screens.ONBOARDING_CFU_CONGRATS : payInFullOrSplit,
    };
  }, [screens, isQuickStart, routeToCFUIntro, isCfu, isPif]);
}
