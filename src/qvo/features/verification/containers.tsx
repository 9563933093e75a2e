/*
 * Connects the verification pages to their routes. The pages take their destinations as props, and
 * these containers look them up by screen name for the route tree they are rendered in, so the
 * pages need not know the tree. The CFU unlock page is the exception: it gets an experiment
 * variant instead of destinations.
 */
import type { ComponentType } from 'react';

import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { useOnboardingOrvaVozezareCFUExperiment } from '@qvo/experimentation/eligibility/useOnboardingOrvaVozezareCFUExperiment';

import { OnboardingCFUBankLinkPage } from './bankData/OnboardingCFUBankLinkPage';
import { IncomeVerificationBankLinkPage } from './bankLink/IncomeVerificationBankLinkPage';
import { DocumentVerificationResubmitPage } from './documents/DocumentVerificationResubmitPage';
import { VerifyIdentityPage } from './documents/VerifyIdentityPage';
import { IncomeAmountPage } from './income/IncomeAmountPage';
import { useVerificationScreens, type GetScreen } from './useVerificationScreens';
import { DocumentVerificationHangTightPage } from './waiting/DocumentVerificationHangTightPage';
import { IncomeVerificationHangTightPage } from './waiting/IncomeVerificationHangTightPage';
import { OnboardingCFUHangTightPageContent } from './waiting/OnboardingCFUHangTightPageContent';

// Route components. Each is shared by all route trees that have its screen.

function inItsTree<Props extends object>(
  Screen: ComponentType<Props>,
  getProps: (screen: GetScreen) => Props,
) {
  return function VerificationContainer() {
    return <Screen {...getProps(useVerificationScreens())} />;
  };
}

/**
 * The amount page gets both routes because it can lead to the bank link or straight to waiting.
 */
export const OnboardingIvIncomeAmountContainer = inItsTree(IncomeAmountPage, (screen) => ({
  redirectToBankLink: screen('INCOME_VERIFICATION_BANK_LINK'),
  redirectToHangTight: screen('INCOME_VERIFICATION_HANG_TIGHT'),
}));

export const OnboardingIvBankLinkContainer = inItsTree(
  IncomeVerificationBankLinkPage,
  (screen) => ({ redirectToHangTight: screen('INCOME_VERIFICATION_HANG_TIGHT') }),
);

export const OnboardingIvHangTightContainer = inItsTree(
  IncomeVerificationHangTightPage,
  (screen) => ({
    deniedScreen: screen('DENIED'),
    justALittleLongerScreen: screen('INCOME_VERIFICATION_JUST_A_LITTLE_LONGER'),
    manualReviewScreen: screen('INCOME_VERIFICATION_MANUAL_REVIEW'),
    techIssueScreen: screen('TECH_ISSUE'),
  }),
);

/** Waits up to three minutes, then hands over to the regular waiting screen. */
export const OnboardingCfuWaitingContainer = inItsTree(
  IncomeVerificationHangTightPage,
  (screen) => ({
    children: <OnboardingCFUHangTightPageContent />,
    deniedScreen: screen('DENIED'),
    justALittleLongerScreen: screen('INCOME_VERIFICATION_HANG_TIGHT'),
    manualReviewScreen: screen('INCOME_VERIFICATION_HANG_TIGHT'),
    techIssueScreen: screen('TECH_ISSUE'),
    pageTimeoutDuration: 180_000,
  }),
);

export const OnboardingVerifyIdentityContainer = inItsTree(VerifyIdentityPage, (screen) => ({
  hangTightScreen: screen('DOCUMENT_VERIFICATION_HANG_TIGHT'),
}));

/**
 * Together with its neighbours this can form a loop: identity check, waiting, resubmission, and
 * back to the identity check.
 */
export const OnboardingDocvResubmitContainer = inItsTree(
  DocumentVerificationResubmitPage,
  (screen) => ({ verifyIdentityScreen: screen('DOCUMENT_VERIFICATION_VERIFY_IDENTITY') }),
);

export const OnboardingDocvHangTightContainer = inItsTree(
  DocumentVerificationHangTightPage,
  (screen) => ({
    deniedScreen: screen('DENIED'),
    justALittleLongerScreen: screen('DOCUMENT_VERIFICATION_JUST_A_LITTLE_LONGER'),
    resubmitScreen: screen('DOCUMENT_VERIFICATION_RESUBMIT'),
  }),
);

export function OnboardingCfuUnlockContainer() {
  const { isLoading, shouldPushToCFU } = useOnboardingOrvaVozezareCFUExperiment();
  // The page must not be shown before the experiment has loaded. Anything but a set
  // shouldPushToCFU selects "choiceOfCFU", so an unsettled value could show the wrong variant
  // first.
  if (isLoading) return <FullScreenLoadingSpinner />;
  return <OnboardingCFUBankLinkPage variant={shouldPushToCFU ? 'pushToCFU' : 'choiceOfCFU'} />;
}
