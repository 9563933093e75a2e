/*
 * Defines the table of issues that can be shown for a household bill. Each row joins text keys, a
 * test on the context and, where the user can act, button actions that navigate to a screen. The
 * small helpers above the table build the keys, tests and route parameters, so the rows mostly
 * state how they differ. The actions read the same context as the tests, which means a row's
 * action can rely on what its test has checked.
 */
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import type { MultiBillStatus, PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { MultiBillStatusOrvaVozezarePayType as PayType } from '@qvo/providers/api/codegen/schemas/multiBillStatusOrvaVozezarePayType';
import { MultiBillStatusServiceIssueCode as Issue } from '@qvo/providers/api/codegen/schemas/multiBillStatusServiceIssueCode';
import { ProductConnectionProductType } from '@qvo/providers/api/codegen/schemas/productConnectionProductType';
import { hasBillDifferentThanEstimated } from '@qvo/utils/payments/bills';
import { getCurrentAmount } from '@qvo/utils/payments/getCurrentAmount';
import type { TemplateTable } from '@qvo/utils/templates/matchTemplate';

import { SETTLEMENT_REJECTED_CODES } from '../SETTLEMENT_REJECTED_CODES';
import type { ServiceIssueTemplate } from '../templates/ServiceIssueTemplate';

export interface CCOAServiceIssueContext {
  /**
   * May be absent: the helpers below then fall back to an empty id and an amount of 0.
   */
  multiBillStatus?: MultiBillStatus;
  failedRepayment?: PaymentStatusFull;
  /**
   * The payment actions use only the first entry, so the order the caller chooses decides which
   * payment is paid.
   */
  paymentFailures: PaymentStatusFull[];
  /** False once everything is paid or refunded. */
  hasOpenPayment: boolean;
  /** The last four digits of the default card, like `failedDownPaymentCardMask`. */
  defaultPaymentMethod?: string;
  /**
   * Compared with `defaultPaymentMethod` to tell whether the card that failed is still the default
   * one.
   */
  failedDownPaymentCardMask?: string;
}
type Context = CCOAServiceIssueContext;
type Row = ServiceIssueTemplate<Context>;

/**
 * Returns a test, so a row can use the result directly as `matches` or call it with the context
 * and add further conditions.
 */
const hasCode =
  (...codes: readonly (string | undefined)[]) =>
  (c: Context) =>
    codes.includes(c.multiBillStatus?.serviceIssueCode ?? '');
const paysWith = (payType: PayType, c: Context) =>
  c.multiBillStatus?.orvaVozezarePayType === payType;

const ofBill = (c: Context) => ({
  billerAccountPublicId: c.multiBillStatus?.billerAccountPublicId ?? '',
});
/**
 * Route parameters travel as strings: a balance of 1250 becomes "1250", and a missing one becomes
 * "0".
 */
const rentAmount = (c: Context) => String(c.multiBillStatus?.actualBalance ?? 0);
/**
 * Shared by the payment screen and the card screen. The success route leads back to the bills.
 */
const paymentParams = (c: Context, payment: PaymentStatusFull | undefined) => ({
  ...ofBill(c),
  paymentId: payment?.id ?? '',
  forceTemplateExperience: 'true',
  productType: ProductConnectionProductType.MULTI_BILL,
  redirectOnSuccessRoute: Screens.BILLS,
});

/**
 * Does nothing without a payment, so the payment screen is not opened with an empty `paymentId`.
 */
function pay(c: Context, payment: PaymentStatusFull | undefined) {
  if (payment)
    router.navigate({ pathname: Screens.MAKE_PAYMENT, params: paymentParams(c, payment) });
}
const payRepayment = (c: Context) => pay(c, c.failedRepayment);
const payFailedPayment = (c: Context) => pay(c, c.paymentFailures[0]);

/**
 * `params` is spread last, so a caller can add parameters or replace the defaults.
 */
function changeCard(c: Context, params: Record<string, string> = {}) {
  router.navigate({
    pathname: Screens.CHANGE_CARD,
    params: {
      isServiceIssue: 'true',
      multiBillBillerAccountPublicId: ofBill(c).billerAccountPublicId,
      redirectOnSuccessRoute: Screens.BILLS,
      rentAmount: rentAmount(c),
      ...params,
    },
  });
}
/**
 * Also hands over the failed payment and its amount, which the plain `changeCard` does not. Unlike
 * `pay`, it navigates even when the list of failures is empty.
 */
const changeFailedCard = (c: Context) =>
  changeCard(c, {
    ...paymentParams(c, c.paymentFailures[0]),
    downpaymentDisplayAmount: String(getCurrentAmount(c.paymentFailures[0]) ?? 0),
  });

/**
 * `key('balanceChanged.header')` gives `ccOaServiceIssue.balanceChanged.header`. The two constants
 * below are already complete keys and must not go through `key` again.
 */
const key = (name: string) => `ccOaServiceIssue.${name}`;
const MAKE_PAYMENT = key('paymentFailure.makePayment');
const CHANGE_CARD = key('updateDebitCard.leftCtaLabel');

const texts = (name: string) => ({
  header: key(`${name}.header`),
  status: key(`${name}.status`),
});
/**
 * Failures share one header and differ in status. `paymentFailure('insufficientFunds.status')`
 * gives the status key `ccOaServiceIssue.insufficientFunds.status` and, by default, the label for
 * making a payment.
 */
const paymentFailure = (status: string, leftCtaLabel = MAKE_PAYMENT) => ({
  header: key('paymentFailure.header'),
  status: key(status),
  leftCtaLabel,
});
/**
 * Without a label the row has no button text, which suits a row without an action.
 */
const settlementRejected = (reason: string, leftCtaLabel?: string) => ({
  header: key('settlementRejected.header'),
  status: key(`settlementRejected.${reason}.status`),
  leftCtaLabel,
});

const row = (template: Omit<Row, 'namespace'>): Row => ({ namespace: 'multiBill', ...template });

/**
 * Tests can overlap. A bill with the insufficient-funds settlement code meets both its own row and
 * the `POST_BP` row, and a failed repayment can coincide with any code. Check the overlaps before
 * adding or moving a row.
 */
export const ccoaServiceIssueTemplates: TemplateTable<Row> = {
  CC_OA_VC_AUTO_REFUNDED: row({
    keys: {
      ...texts('vcAutoRefunded'),
      leftCtaLabel: key('vcAutoRefunded.leftCtaLabel'),
      rightCtaLabel: key('vcAutoRefunded.rightCtaLabel'),
    },
    // The code alone is not enough: both buttons lead to steps for a virtual card, so the pay type
    // must agree.
    matches: (c) => hasCode(Issue.VC_AUTO_REFUNDED)(c) && paysWith(PayType.VIRTUAL_CARD, c),
    leftCtaAction: (c) =>
      router.navigate({
        pathname: Screens.CC_OA_REVIEW_PAYMENTS,
        params: { ...ofBill(c), rentAmount: rentAmount(c) },
      }),
    rightCtaAction: (c) =>
      router.navigate({ pathname: Screens.CC_OA_NEED_HELP_VC, params: ofBill(c) }),
  }),
  VC_REPAYMENT_FAILURE: row({
    keys: paymentFailure('genericPaymentFailure.status_VIRTUAL_CARD_REPAYMENT'),
    // Relies on the failed repayment and not on an issue code. The pay type separates this row
    // from the DDA one, so at most one of the two matches.
    matches: (c) => paysWith(PayType.VIRTUAL_CARD, c) && Boolean(c.failedRepayment),
    leftCtaAction: payRepayment,
  }),
  DDA_REPAYMENT_FAILURE: row({
    keys: {
      ...paymentFailure('ddaRepaymentFailure.status_DDA_REPAYMENT'),
      header: key('ddaRepaymentFailure.header'),
    },
    matches: (c) => paysWith(PayType.EARLY_PAY_DDA, c) && Boolean(c.failedRepayment),
    leftCtaAction: payRepayment,
  }),
  GENERIC_PAYMENT_FAILURE: row({
    keys: paymentFailure('genericPaymentFailure.status'),
    matches: hasCode(Issue.GENERIC_PAYMENT_FAILURE),
    leftCtaAction: payFailedPayment,
  }),
  INSUFFICIENT_FUNDS: row({
    keys: paymentFailure('insufficientFunds.status'),
    matches: hasCode(Issue.INSUFFICIENT_FUNDS),
    leftCtaAction: payFailedPayment,
  }),
  UPDATE_DEBIT_CARD: row({
    keys: paymentFailure('updateDebitCard.status', CHANGE_CARD),
    matches: hasCode(Issue.UPDATE_DEBIT_CARD),
    leftCtaAction: changeFailedCard,
  }),
  DEFAULT_PAYMENT_FAILURE: row({
    keys: paymentFailure('genericPaymentFailure.status'),
    matches: hasCode(Issue.DEFAULT_PAYMENT_FAILURE),
    leftCtaAction: payFailedPayment,
  }),
  SETTLEMENT_REJECTED_GENERIC_PAYMENT_FAILURE: row({
    keys: settlementRejected('genericPaymentFailure', CHANGE_CARD),
    matches: hasCode(
      Issue.SETTLEMENT_REJECTED_GENERIC_PAYMENT_FAILURE,
      Issue.SETTLEMENT_REJECTED_UPDATE_DEBIT_CARD,
    ),
    // Wrapped so that only the context is passed on. A second argument would otherwise end up in
    // the route parameters.
    leftCtaAction: (c) => changeCard(c),
  }),
  SETTLEMENT_REJECTED_DEFAULT_PAYMENT_FAILURE: row({
    keys: settlementRejected('defaultPaymentFailure', CHANGE_CARD),
    // Holds only while the card that failed is still the default. If "1234" failed and the default
    // is now "5678", the request to change the card no longer matches.
    matches: (c) =>
      hasCode(Issue.SETTLEMENT_REJECTED_DEFAULT_PAYMENT_FAILURE)(c) &&
      c.failedDownPaymentCardMask === c.defaultPaymentMethod,
    leftCtaAction: (c) => changeCard(c),
  }),
  SETTLEMENT_REJECTED_INSUFFICIENT_FUNDS: row({
    keys: settlementRejected('insufficientFunds'),
    matches: hasCode(Issue.SETTLEMENT_REJECTED_INSUFFICIENT_FUNDS),
  }),
  SETTLEMENT_REJECTED_PAYMENT_FAILURE_POST_BP: row({
    keys: texts('settlementRejected.postBp'),
    matches: hasCode(...SETTLEMENT_REJECTED_CODES),
  }),
  BALANCE_CHANGED: row({
    keys: { ...texts('balanceChanged'), leftCtaLabel: key('balanceChanged.leftCtaLabel') },
    // Once nothing is open, a differing balance no longer matters, so the row stays out even if
    // the amounts disagree.
    matches: (c) => c.hasOpenPayment && hasBillDifferentThanEstimated(c.multiBillStatus ?? {}),
    leftCtaAction: (c) =>
      router.navigate({ pathname: Screens.CC_OA_BALANCE_DETAILS, params: ofBill(c) }),
  }),
};
