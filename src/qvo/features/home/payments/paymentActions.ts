/*
 * Answers which actions a payment offers and where its buttons lead. usePaySituation gathers the
 * account's state from several hooks, and the route functions combine it with a single payment.
 * They only return a route, which leaves logging and navigation to the component, whereas
 * openPaymentDetails navigates by itself. The route functions use no hooks, so they can run in
 * event handlers and tests.
 */
import { useMmfEnforcement } from '@qvo/features/fees/useMmfEnforcement';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { BillStatusOrvaVozezarePayType } from '@qvo/providers/api/codegen/schemas/billStatusOrvaVozezarePayType';
import { BillStatusServiceIssueCode } from '@qvo/providers/api/codegen/schemas/billStatusServiceIssueCode';
import { PaymentStatusFullAvailableActionsItem as Action } from '@qvo/providers/api/codegen/schemas/paymentStatusFullAvailableActionsItem';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';

import { useMoveInCustomPayment } from '../useMoveInCustomPayment';

/**
 * Builds a predicate for one action. A missing payment or a missing action list counts as not
 * offering it.
 */
const offers = (action: Action) => (payment: PaymentStatusFull | undefined) =>
  Boolean(payment?.availableActions?.includes(action));

export const canPayNow = offers(Action.PAY_NOW);
export const canRefund = offers(Action.CAN_REFUND);
export const canReschedule = offers(Action.RESCHEDULE);

/**
 * Each field is optional, and a flag that is left out behaves like false.
 */
export interface PaySituation {
  isEpisodic?: boolean;
  isOrvaVozezare?: boolean;
  isOtherMonth?: boolean;
  payType?: BillStatusOrvaVozezarePayType;
  serviceIssueCode?: BillStatusServiceIssueCode;
  shouldHandleMmfEnforcement?: boolean;
  isMoveInCustomPaymentEnabled?: boolean;
  isMoveIn?: boolean;
  overrideBpMonth?: string;
}

export function usePaySituation(): PaySituation {
  const { isEpisodic, isOrvaVozezare, isOtherMonth, payType, serviceIssueCode } = useBillStatus();
  const { shouldHandleMmfEnforcement } = useMmfEnforcement();
  // isMoveIn and overrideBpMonth aren't set here; PaymentItems adds them, because they depend on
  // the section shown.
  return {
    isEpisodic,
    isOrvaVozezare,
    isOtherMonth,
    payType,
    serviceIssueCode,
    shouldHandleMmfEnforcement,
    ...useMoveInCustomPayment(),
  };
}

/**
 * The route for "Make payment". A first payment that the user starts by hand is reviewed first, but
 * the review can only plan the current month.
 */
export function getPayRoute(payment: PaymentStatusFull, situation: PaySituation) {
  const { isMoveIn, shouldHandleMmfEnforcement, overrideBpMonth } = situation;
  // This comes first because a custom installment has its own screen, which receives the amount in
  // cents and the due date but no redirect route.
  if (isMoveIn && situation.isMoveInCustomPaymentEnabled) {
    const { id: paymentId, totalAmountCents: installmentAmount, dueDate: paymentDueDate } = payment;
    return {
      pathname: Screens.MAKE_INSTALLMENT_PAYMENT,
      params: { paymentId, installmentAmount, paymentDueDate },
    };
  }

  // The template parameter is present only under fee enforcement; spreading a false or undefined
  // value adds no key.
  const params = {
    paymentId: payment.id,
    redirectOnSuccessRoute: Screens.HOME,
    ...(shouldHandleMmfEnforcement && { forceTemplateExperience: 'true' }),
  };
  // All four conditions must hold. An episodic user's repayment, for example, goes straight to the
  // payment screen along with the month.
  const isManualFirstPayment =
    (situation.isEpisodic || situation.isOrvaVozezare) &&
    !isMoveIn &&
    !situation.isOtherMonth &&
    payment.category === PaymentStatusFullCategory.DOWN_PAYMENT;
  if (!isManualFirstPayment) {
    return { pathname: Screens.MAKE_PAYMENT, params: { ...params, overrideBpMonth } };
  }

  // Any one of these reasons bypasses the review. The route then carries no overrideBpMonth,
  // unlike the two other routes built from these params.
  const skipsReview =
    shouldHandleMmfEnforcement ||
    situation.payType === BillStatusOrvaVozezarePayType.EARLY_PAY_DDA ||
    situation.serviceIssueCode === BillStatusServiceIssueCode.EARLY_PAY_PAYMENT_REQUIRED;
  return skipsReview
    ? { pathname: Screens.MAKE_PAYMENT, params }
    : { pathname: Screens.REVIEW_PAYMENTS, params: { ...params, overrideBpMonth } };
}

export const openPaymentDetails = (
  { id }: PaymentStatusFull,
  month: { billerAccountPublicId?: string; overrideBpMonth?: string },
  params = {},
) =>
  router.navigate({ pathname: Screens.TRANSACTION_DETAILS, params: { id, ...month, ...params } });

export function getRefundRoute({
  totalAmountCents,
  billTransactionId,
  intentId,
  billPayMonth,
}: PaymentStatusFull) {
  // The month comes from the payment itself rather than from the situation. PaymentItem passes the
  // row's payment, so the amount of a completed first payment includes its matched fees.
  return {
    pathname: Screens.REFUND_FIRST_PAYMENT,
    params: {
      amount: totalAmountCents,
      billTransactionId: billTransactionId ?? '',
      intentId: intentId ?? '',
      overrideBpMonth: billPayMonth,
    },
  };
}

export function getCtaProperties({ category }: PaymentStatusFull, situation: PaySituation) {
  // A DOWN_PAYMENT is logged as down_payment, and missing values become empty strings.
  return {
    payment_category: category?.toLowerCase() ?? '',
    serviceIssueCode: situation.serviceIssueCode ?? '',
  };
}
