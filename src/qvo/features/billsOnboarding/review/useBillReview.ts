/*
 * Gathers the bill, offer schedule, default card, autopay choice, fees and agreements into one
 * object for the review page and for acceptance. It separates two kinds of waiting:
 * `isPageLoading` covers what is needed to draw the page, while `areTermsLoading` also covers
 * refetches and the slower details of the offer. The reads behind those details are collected in
 * `terms`, which the acceptance hook hands to its lock.
 */
import { usePaymentFees } from '@qvo/features/fees/usePaymentFees';
import { useCards } from '@qvo/features/paymentMethods/useCards';
import { ProductConnectionProductType } from '@qvo/providers/api/codegen/schemas/productConnectionProductType';
import { useBillsOnboarding } from '@qvo/providers/api/hooks/useBillsOnboarding';
import { useOfferSchedule } from '@qvo/providers/api/hooks/useOfferSchedule';
import { unlessRefused } from '@qvo/providers/api/reads';
import { paymentsOfBill } from '@qvo/utils/payments/paymentsOfBill';
import { useBillAutopayChoice } from '@qvo/features/billConnect/useBillAutopayChoice';

import { useBillInProgress } from '../shared/useBillInProgress';
import { useBillAgreements } from './useBillAgreements';

/** Everything that the review page shows about one bill and its offer. */
export function useBillReview() {
  const { billerAccountPublicId, offerId, billerName, bill, ...status } = useBillInProgress();
  const { isInBillsOaOnboarding: isOa, ...bills } = useBillsOnboarding(billerAccountPublicId);
  const cards = useCards();
  const autopay = useBillAutopayChoice(billerAccountPublicId);
  const documents = useBillAgreements();
  const fees = usePaymentFees(offerId);
  // The schedule is fetched again on each mount, even if the cached one is still fresh.
  // `isFetching` counts towards `areTermsLoading`, so cached amounts may show while the terms
  // still count as loading.
  const schedule = useOfferSchedule(
    { billerAccountPublicId },
    { product: ProductConnectionProductType.MULTI_BILL },
    { refetchOnMount: 'always' },
  );

  // The autopay choice holds back the terms only when there is a biller account to ask about;
  // without an id its loading state is ignored.
  return {
    isOa,
    billerAccountPublicId,
    offerId,
    billerName,
    bill,
    defaultCard: cards.defaultCard,
    isAutopayOn: autopay.isAutopayOn,
    agreements: documents.agreements,
    payments: paymentsOfBill(schedule.nonMembershipPayments, billerAccountPublicId),
    downPayment: schedule.downPayment,
    isPageLoading: bills.isLoading || status.isLoading || cards.isLoading,
    /** Until this is false, the user has not seen everything that they would accept. */
    areTermsLoading:
      status.isLoading ||
      status.isRefetching ||
      schedule.isLoading ||
      schedule.isFetching ||
      documents.isLoading ||
      fees.isLoading ||
      (Boolean(billerAccountPublicId) && autopay.isLoading),
    /** What Confirm accepts. */
    terms: [...status.reads, schedule, cards, ...unlessRefused(...fees.reads), ...documents.reads],
  };
}

/**
 * Derived from the hook, so a field added or removed above reaches the acceptance code through the
 * type checker.
 */
export type BillReview = ReturnType<typeof useBillReview>;
