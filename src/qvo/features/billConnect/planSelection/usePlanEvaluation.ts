/*
 * Returns a function that sends an offer evaluation for a bill and reduces the reply to granted,
 * denied or failed. The reply is checked for denial first, then for a plan; with a plan, the
 * cached offer is invalidated and the payment status read again before the result is given. Split
 * pay counts as granted only once a repayment shows up, which hasSplitPayments checks and
 * waitForSplitPayments repeats until a deadline.
 */
import { getGetOfferQueryKey } from '@qvo/providers/api/codegen/offers/offers';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { ProductConnectionProductType } from '@qvo/providers/api/codegen/schemas/productConnectionProductType';
import { useInvalidateQueryPrefixes } from '@qvo/providers/api/hooks/useInvalidateQueryPrefixes';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';
import { paymentsOfBill } from '@qvo/utils/payments/paymentsOfBill';
import { withTimeLimit } from '@qvo/utils/withTimeLimit';

import { useBillSetupContext } from '../BillSetupProvider';
import { PAYMENT_PLAN } from '../PAYMENT_PLAN';
import { useMultiBillOffer } from '../useMultiBillOffer';

const POLL_INTERVAL_MS = 2_000;
const POLL_LIMIT_MS = 30_000;

/**
 * Callers must compare plan with what they asked for, since split pay can be answered with pay in
 * full.
 */
export type Evaluation =
  { outcome: 'granted'; plan: PAYMENT_PLAN; offerId?: string } | { outcome: 'denied' | 'failed' };

/** Asks the server to grant a plan for a bill. For split pay it also waits for the two payments. */
export function usePlanEvaluation(billerAccountPublicId: string | undefined) {
  const { setValue } = useBillSetupContext();
  const invalidateQueryPrefixes = useInvalidateQueryPrefixes();
  const { initiateEvaluateOffer, isOfferDenied, getPaymentPlan } = useMultiBillOffer();
  // Disabled so that reads are left to the explicit refetch calls below.
  const { refetch } = usePaymentStatus(
    { billerAccountPublicId },
    { product: ProductConnectionProductType.MULTI_BILL, generalizedSchedule: true },
    { enabled: false, refetchOnWindowFocus: false },
  );

  const hasSplitPayments = async () => {
    // A failed read counts as no payments, so polling goes on instead of ending the evaluation.
    const { data, isError } = await refetch();
    // An earlier pay-in-full evaluation leaves one payment behind, so look for the second.
    const payments = paymentsOfBill(isError ? [] : (data ?? []), billerAccountPublicId);
    return payments.some(({ category }) => category === PaymentStatusFullCategory.REPAYMENT);
  };

  const waitForSplitPayments = async () => {
    const deadline = Date.now() + POLL_LIMIT_MS;
    // Each read is given just the time left until the deadline, so a slow request does not get a
    // fresh 30 seconds.
    while (!(await withTimeLimit(hasSplitPayments(), deadline - Date.now()))) {
      // Gives up when the next pause would reach the deadline: with 28 seconds gone, 28 + 2 is 30
      // and it throws, which the catch below turns into failed.
      if (Date.now() + POLL_INTERVAL_MS >= deadline) throw new Error('The offer has no payments');
      await new Promise((resolve) => setTimeout(resolve, POLL_INTERVAL_MS));
    }
  };

  return async (wanted: PAYMENT_PLAN, amountCents: number): Promise<Evaluation> => {
    try {
      const offer = await initiateEvaluateOffer({
        data: {
          estimatedBillAmountCent: amountCents,
          billerAccountPublicId,
          productType: ProductConnectionProductType.MULTI_BILL,
          categoryType: ProductConnectionCategoryType.TELECOM,
          installmentPlanType: wanted === PAYMENT_PLAN.SPLIT_PAY ? 'SPLIT_2' : 'FULL',
        },
      });
      setValue({ planName: wanted });
      if (isOfferDenied(offer)) return { outcome: 'denied' };
      const plan = getPaymentPlan(offer);
      if (!plan) return { outcome: 'failed' };

      // The same offer may be cached from an earlier evaluation with the other plan.
      void invalidateQueryPrefixes([getGetOfferQueryKey({ offerId: offer.offerId })]);
      // The granted plan decides here, not the wanted one: a split request granted as pay in full
      // needs one refetch and no polling.
      await (plan === PAYMENT_PLAN.SPLIT_PAY ? waitForSplitPayments() : refetch());
      return { outcome: 'granted', plan, offerId: offer.offerId };
    } catch {
      return { outcome: 'failed' };
    }
  };
}
