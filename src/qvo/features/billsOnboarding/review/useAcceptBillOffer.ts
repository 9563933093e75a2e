/*
 * Turns a press of Confirm into one accepted offer and a move to the next screen. The press goes
 * through the offer lock to `submit`, which reads the offer afresh, calls `accept` only if the
 * offer is not active yet, and then calls `finish` to complete the step and navigate. An error in
 * any awaited step ends in one place, where it is logged, the error modal opens and `false` goes
 * back to the lock. The `isAccepted` ref links one press to the next, so a retry after a late
 * failure does not accept again.
 */
import { AnalyticsV2 } from '@varno/analytics';
import type { Href } from 'expo-router';
import { useRef } from 'react';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useOnboardingFunnelEvents } from '@qvo/analytics/funnel/useOnboardingFunnelEvents';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { useAcceptDocuments } from '@qvo/features/agreements/useAcceptDocuments';
import { useMultiBillOffer } from '@qvo/features/billConnect/useMultiBillOffer';
import { useOnboardingNavigation } from '@qvo/navigation/onboarding/onboardingNavigation';
import { router } from '@qvo/navigation/router';
import { useOnboardingScreens, type OnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import { getGetAccountQueryKey } from '@qvo/providers/api/codegen/account/account';
import { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';
import { ProductConnectionProductType } from '@qvo/providers/api/codegen/schemas/productConnectionProductType';
import { useInvalidateMultiBillQueries } from '@qvo/providers/api/hooks/useInvalidateMultiBillQueries';
import { useInvalidateQueryPrefixes } from '@qvo/providers/api/hooks/useInvalidateQueryPrefixes';
import { useOfferLock, type SendAcceptance } from '@qvo/providers/api/hooks/useOfferLock';
import { useEmbedIframeEvents } from '@qvo/providers/embed/useEmbedIframeEvents';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { getMonthNameFromDate } from '@qvo/utils/dates';
import { getLogger } from '@qvo/utils/logger';

import { BillsFinalScreenVariant } from '../endScreens/finalScreenVariant';
import { isBillAvailable, isPaidByBankAccount } from '../shared/billRules';
import type { BillReview } from './useBillReview';

const { CcScreenOfferDetailsClickedAnalyticsEvent } =
  AnalyticsV2.ControlCenterEmbedBillsOnboardingEvents;
const { CcAcceptOfferSuccessAnalyticsEvent } = AnalyticsV2.ControlCenterBillsSetupEvents;

const logger = getLogger('ReviewAndConfirmPage');

/**
 * Builds a rejection handler, so a promise that nobody awaits can log its failure with its own
 * message instead of rejecting unhandled.
 */
const warn = (what: string) => (error: unknown) => logger.warn(what, undefined, error);

/**
 * Autopay decides first. With autopay off and a bill that is available given its down payment, the
 * user chooses when to pay; otherwise the final screen follows. So autopay on gives AUTOPAY_ON
 * even for an available bill, and the last variant is reached only with autopay off and no
 * available bill.
 */
function getNextScreen(review: BillReview, screens: OnboardingScreens): Href {
  const { bill, downPayment, isAutopayOn, billerAccountPublicId, billerName } = review;
  if (!isAutopayOn && isBillAvailable(bill, downPayment)) {
    return {
      pathname: screens.ONBOARDING_BILLS_PAY_NOW_OR_LATER,
      params: {
        billerAccountPublicId,
        billerName,
        billMonth: getMonthNameFromDate(bill?.billDueDate),
      },
    };
  }
  const variant = isAutopayOn
    ? BillsFinalScreenVariant.AUTOPAY_ON
    : BillsFinalScreenVariant.AUTOPAY_OFF_BILL_UNAVAILABLE;
  return {
    pathname: screens.ONBOARDING_BILLS_FINAL_SCREEN,
    params: { billerAccountPublicId, billerName, variant },
  };
}

/** Accepts the reviewed offer once, however often Confirm is pressed, and ends the sign-up. */
export function useAcceptBillOffer(review: BillReview) {
  const { offerId, billerAccountPublicId, isAutopayOn } = review;
  const { logEvent } = useAnalytics();
  const { openErrorModal } = useCommonModal();
  const { categoryType } = useProduct();
  const { completeStep } = useOnboardingNavigation();
  const screens = useOnboardingScreens();
  const embedEvents = useEmbedIframeEvents();
  const invalidateQueryPrefixes = useInvalidateQueryPrefixes();
  const invalidateBills = useInvalidateMultiBillQueries();
  const { acceptOffer, refetchOffer, isOfferActive } = useMultiBillOffer({ offerId });
  const { acceptAfterwards } = useAcceptDocuments();
  const { trackSignUpCompleted } = useOnboardingFunnelEvents({
    resolveBillAmount: true,
    resolvePaymentMethod: true,
  });
  const lock = useOfferLock(offerId, review.terms);
  // A ref rather than state, because a second press must see the new value at once, without
  // waiting for a render. It lasts only as long as the component is mounted; after a remount, the
  // refetched offer has to tell.
  const isAccepted = useRef(false);

  const accept = async (send: SendAcceptance, pathParams: { offerId: string }) => {
    const data = {
      billerAccountPublicId,
      productType: ProductConnectionProductType.MULTI_BILL,
      repaymentAutopayEnabled: isAutopayOn,
    };
    // A rejection here skips everything below and leaves the ref false, so the next press may send
    // the acceptance again.
    await send(() => acceptOffer({ pathParams, data }));
    // Set before the follow-up work and before `finish`, so that if completing the step fails, the
    // next press only repeats `finish`.
    isAccepted.current = true;

    // From here on nothing is awaited: the offer is already accepted, so slow documents, analytics
    // or cache refreshes do not hold up navigation or count as a failed acceptance.
    const agreements = review.agreements.map(({ type }) => type);
    void acceptAfterwards(agreements, categoryType);
    void logEvent(CcAcceptOfferSuccessAnalyticsEvent());
    trackSignUpCompleted().catch(warn('The sign-up was not tracked'));
    void invalidateBills();
  };

  const finish = async () => {
    if (review.isOa && isPaidByBankAccount(review.bill)) {
      // The page with the bank account's numbers completes the step itself.
      void invalidateQueryPrefixes([getGetAccountQueryKey()]);
    } else {
      // Awaited before the embed event and the navigation, so a failure leaves the user on this
      // page with neither of them done.
      await completeStep(OnboardingStepStep.ACCEPT_OFFER);
    }
    if (isAutopayOn) embedEvents.fireEmbedEventOnboardedWithAutopayOn();
    else embedEvents.fireEmbedEventOnboardedWithAutopayOff();
    router.push(getNextScreen(review, screens));
  };

  const submit = async (send: SendAcceptance) => {
    if (!offerId) {
      logger.error('No offerId available for offer acceptance');
      openErrorModal();
      return false;
    }
    void logEvent(CcScreenOfferDetailsClickedAnalyticsEvent({ object_name: 'confirm' }));
    try {
      // Back or a link can open the page again after the offer was accepted.
      const { data: offer } = await refetchOffer({ throwOnError: true });
      // Both checks are needed: the ref covers a retry on this mounted page, the fetched offer
      // covers an acceptance made before the page was opened. In either case `finish` still runs,
      // so the user moves on.
      if (!isAccepted.current && !isOfferActive(offer)) await accept(send, { offerId });
      await finish();
      return true;
    } catch (error) {
      logger.error('Failed to accept offer', undefined, error);
      openErrorModal();
      return false;
    }
  };
  // The ref is read at the moment of the press, so the lock learns whether this press follows an
  // acceptance that already went through.
  const confirm = () => lock.run(submit, { isRepeat: isAccepted.current });

  return { confirm, isAccepting: lock.isBusy };
}
