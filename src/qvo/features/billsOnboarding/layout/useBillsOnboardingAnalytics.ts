/*
 * Logs an analytics event whenever a screen of the bills sign-up comes into view. The current path
 * is compared with the paths of the known screens, and the first match supplies the event. Only a
 * change of path or of focus triggers a log, not an ordinary render.
 */
import { AnalyticsV2 } from '@varno/analytics';
import type { AnalyticsEvent } from '@varno/analytics/newAnalyticsEvent';
import { useEffect, useEffectEvent } from 'react';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useOnboardingScreens, type OnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import { useIsFocused } from '@qvo/utils/useIsFocused';

const events = AnalyticsV2.ControlCenterEmbedBillsOnboardingEvents;

/**
 * Pairs a screen's name with the function that builds its event, so the event is created at the
 * moment of the view and not at load. Both create-account screens share one event. A screen left
 * out of the list is simply not logged.
 */
const SCREEN_VIEWS: [keyof OnboardingScreens, () => AnalyticsEvent][] = [
  ['ONBOARDING_BILLS_CREATE_ACCOUNT', events.CcScreenAcctCreationAcctInfoViewedAnalyticsEvent],
  [
    'ONBOARDING_BILLS_PREFILLED_CREATE_ACCOUNT',
    events.CcScreenAcctCreationAcctInfoViewedAnalyticsEvent,
  ],
  ['ONBOARDING_BILLS_ADDRESS', events.CcScreenAcctCreationAddressViewedAnalyticsEvent],
  ['ONBOARDING_BILLS_CONFIRMATION', events.CcScreenBillPullBillConfirmationViewedAnalyticsEvent],
  ['ONBOARDING_BILLS_ESTIMATE_DUE_DATE', events.CcScreenBillPullEstDueDateViewedAnalyticsEvent],
  ['ONBOARDING_BILLS_ESTIMATE_AMOUNT', events.CcScreenBillPullEstBillAmountViewedAnalyticsEvent],
  ['ONBOARDING_BILLS_SOFT_CREDIT_CHECK', events.CcScreenSoftCreditInitialViewedAnalyticsEvent],
  ['ONBOARDING_BILLS_APPROVED', events.CcScreenSoftCreditApprovalViewedAnalyticsEvent],
  ['ONBOARDING_BILLS_DENIED', events.CcScreenSoftCreditDenialViewedAnalyticsEvent],
  ['ONBOARDING_BILLS_HOW_SPLITTING_WORKS', events.CcScreenHowSplittingWorksViewedAnalyticsEvent],
  ['ONBOARDING_BILLS_CUSTOMIZE_SCHEDULE', events.CcScreenCustomizeScheduleViewedAnalyticsEvent],
  ['ONBOARDING_BILLS_ADD_CARD', events.CcScreenSignupAddCardViewedAnalyticsEvent],
  ['ONBOARDING_BILLS_PAYMENT_DETAILS', events.CcScreenPaymentDetailsViewedAnalyticsEvent],
  ['ONBOARDING_BILLS_REVIEW_AND_CONFIRM', events.CcScreenOfferDetailsViewedAnalyticsEvent],
  ['ONBOARDING_BILLS_PAY_NOW_OR_LATER', events.CcScreenMakePaymentIntroViewedAnalyticsEvent],
  [
    'ONBOARDING_BILLS_FEATURE_NOT_AVAILABLE',
    events.CcScreenAccountCreationExistingOrvaUsersViewedAnalyticsEvent,
  ],
  [
    'ONBOARDING_BILLS_UNABLE_TO_CONTINUE',
    events.CcScreenAccountCreationBillerRemovedViewedAnalyticsEvent,
  ],
  ['ONBOARDING_BILLS_PAY_NOW_REVIEW', events.CcScreenReviewPaymentsViewedAnalyticsEvent],
];

/** Logs the view of each screen of the group while the group is focused. */
export function useBillsOnboardingAnalytics(pathname: string) {
  const { logEvent } = useAnalytics();
  const screens = useOnboardingScreens();

  // An effect event, so it reads the current screens and logEvent without making the effect below
  // depend on them. If they were dependencies, a new identity of either would log the same view
  // twice.
  const logView = useEffectEvent((path: string) => {
    // The comparison is exact, so a path with an extra segment matches nothing and logs nothing.
    const createEvent = SCREEN_VIEWS.find(([name]) => screens[name] === path)?.[1];
    if (createEvent) void logEvent(createEvent());
  });
  const isFocused = useIsFocused();
  // Losing focus logs nothing, but regaining it logs the current screen again. Going from the
  // address to the add-card screen, leaving the group and coming back gives three events: address,
  // add card, add card.
  useEffect(() => {
    if (isFocused) logView(pathname);
  }, [isFocused, pathname]);
}
