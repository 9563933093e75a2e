/*
 * Chooses the tile for Orva bills by combining the issue code with the pay type, so one code can
 * lead to different texts and buttons for a virtual card and for each kind of DDA. The two
 * out-of-range rows look at the rent difference instead of the pay type. Rejected settlements also
 * depend on the payment window: while it is open each code has its own row, and once it is over
 * one row takes the whole list of codes. The actions defined ahead of the table carry the payment
 * id from the context to the screens they open.
 */
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { BillStatusOrvaVozezarePayType } from '@qvo/providers/api/codegen/schemas/billStatusOrvaVozezarePayType';
import { isAfterBPOA, isOpenBPOA } from '@qvo/utils/dates';

import type { ServiceIssueTemplateContext } from '../ServiceIssueTemplateContext';
import { SETTLEMENT_REJECTED_SERVICE_ISSUE_CODES } from '../SETTLEMENT_REJECTED_SERVICE_ISSUE_CODES';
import {
  hasBillStatus,
  hasCode,
  isOrvaVozezareBiller,
  NO_PAYMENT_LABEL,
  serviceIssueRow,
} from './rowBuilders';
import type { ServiceIssueTable } from './ServiceIssueTemplate';
import {
  confirmRentAction,
  pushAction,
  reviewPaymentsRoute,
  serviceIssueRoute,
  tileAction,
} from './sharedActions';

type Context = ServiceIssueTemplateContext;

/**
 * Returns a condition that accepts any of the listed types, so hasPayType('VIRTUAL_CARD',
 * 'STANDARD_DDA') matches either one. A context without a pay type matches none.
 */
const hasPayType =
  (...payTypes: BillStatusOrvaVozezarePayType[]) =>
  ({ payType }: Context) =>
    payTypes.some((candidate) => candidate === payType);
const isVirtualCard = hasPayType('VIRTUAL_CARD');
const isStandardDda = hasPayType('STANDARD_DDA');
const isEarlyPayDda = hasPayType('EARLY_PAY_DDA');

/**
 * Always uses the Orva window and does not check the biller, unlike the function of the same name
 * in the common table. Without a bill, undefined dates are passed on and the helper decides.
 */
const isWindowOpen = ({ billStatus: bill }: Context) =>
  isOpenBPOA(bill?.bpStartDate, bill?.bpEndDate);
/**
 * Needs only the end date, so a window that has not started yet is not mistaken for one that is
 * over.
 */
const isWindowOver = ({ billStatus: bill }: Context) => isAfterBPOA(bill?.bpEndDate);

/**
 * Ties the change-card prompt to the card that failed. Once the customer picks a different
 * default, the row stops matching and the prompt goes away.
 */
const isFailedCardStillDefault = (context: Context) =>
  context.failedDownPaymentCardMask === context.defaultPaymentMethod;

/** How far the charged rent is above the estimate; 0 unless both are known. */
function getRentExcess({ billStatus: bill }: Context): number {
  // The empty object lets the destructuring work when there is no bill; both balances are then
  // undefined.
  const { actualBalance, estimatedBalance } = bill ?? {};
  // The sign picks the row. An actual 152000 against an estimated 150000 gives 2000 and the
  // high-balance text; 148000 gives -2000 and the low-balance one. Equal amounts give 0, which
  // matches neither, and a balance of 0 is treated like an unknown one.
  return actualBalance && estimatedBalance ? actualBalance - estimatedBalance : 0;
}

const pushReview = tileAction(({ paymentId }) => router.push(reviewPaymentsRoute(paymentId)));
/**
 * Same destination as pushReview, but through router.navigate. The virtual-card failure rows and
 * UPDATE_DEBIT_CARD_OA use this one, so treat the two as separate navigation choices rather than
 * duplicates.
 */
const navigateToReview = tileAction(({ paymentId }) =>
  router.navigate(reviewPaymentsRoute(paymentId)),
);
const makePayment = tileAction(({ paymentId }) =>
  router.push(serviceIssueRoute(Screens.MAKE_PAYMENT, { paymentId })),
);
/**
 * Passes the payment id along. The rejected-settlement row for a failed default card builds its
 * own change-card route without an id, so it cannot simply be switched to this action.
 */
const changeCard = tileAction(({ paymentId }) =>
  router.push(serviceIssueRoute(Screens.CHANGE_CARD, { paymentId })),
);
const dontUseOrva = pushAction(Screens.SERVICE_ISSUES_DONT_USE_ORVA);
/**
 * Route parameters are strings, so the amount stays in cents and is only converted to text: 75000
 * becomes '75000'. Without a first payment the amount is '0' and the ids are empty, which avoids
 * sending the text "undefined".
 */
const refundFirstPayment = tileAction(({ downPayment }) =>
  router.navigate({
    pathname: Screens.REFUND_FIRST_PAYMENT,
    params: {
      amount: String(downPayment?.totalAmountCents ?? 0),
      billTransactionId: downPayment?.billTransactionId ?? '',
      intentId: downPayment?.intentId ?? '',
    },
  }),
);

/**
 * The high and low rows differ only in the test and the status text; for example,
 * 'status_high_balance' gives the key earlyPayOutOfRange.status_high_balance. The two tests should
 * stay mutually exclusive, because otherwise the row listed first would hide the other.
 */
const outOfRangeRow = (test: (context: Context) => boolean, status: string) =>
  serviceIssueRow({
    when: [hasCode('EARLY_PAY_OUT_OF_RANGE'), test],
    texts: 'earlyPayOutOfRange',
    keys: { status: `earlyPayOutOfRange.${status}` },
    leftCtaAction: confirmRentAction,
    rightCtaAction: dontUseOrva,
    sideEffects: ['HIDE_DOWNPAYMENT_PAY_NOW_CTA'],
  });

/** Issues of a rent bill paid with an Orva virtual card or bank account. */
export const oaServiceIssueTemplate = {
  STANDARD_DDA_EARLY_PAY_ISSUE: serviceIssueRow({
    when: [hasCode('EARLY_PAY_PAYMENT_REQUIRED'), isStandardDda],
    texts: 'standardDDAEarlyPayIssue',
    leftCtaAction: pushReview,
    rightCtaAction: dontUseOrva,
    sideEffects: ['HIDE_DOWNPAYMENT_PAY_NOW_CTA'],
  }),
  INSUFFICIENT_FUNDS_VC: serviceIssueRow({
    when: [hasCode('INSUFFICIENT_FUNDS'), isVirtualCard, isOrvaVozezareBiller],
    texts: 'insufficientFundsVC',
    leftCtaAction: navigateToReview,
  }),
  INSUFFICIENT_FUNDS_STANDARD_DDA: serviceIssueRow({
    when: [hasCode('INSUFFICIENT_FUNDS'), isStandardDda],
    texts: 'insufficientFundsStandardDDA',
    leftCtaAction: pushReview,
  }),
  INSUFFICIENT_FUNDS_EARLY_PAY_DDA: serviceIssueRow({
    when: [hasCode('INSUFFICIENT_FUNDS'), isEarlyPayDda],
    texts: 'insufficientFundsEarlyPayDDA',
    leftCtaAction: makePayment,
    rightCtaAction: dontUseOrva,
  }),
  GENERIC_PAYMENT_FAILURE_VC: serviceIssueRow({
    when: [hasCode('GENERIC_PAYMENT_FAILURE'), isVirtualCard, isOrvaVozezareBiller],
    texts: 'genericPaymentFailureVC',
    leftCtaAction: navigateToReview,
  }),
  GENERIC_PAYMENT_FAILURE_STANDARD_DDA: serviceIssueRow({
    when: [hasCode('GENERIC_PAYMENT_FAILURE'), isStandardDda],
    texts: 'genericPaymentFailureStandardDDA',
    leftCtaAction: pushReview,
  }),
  GENERIC_PAYMENT_FAILURE_EARLY_PAY_DDA: serviceIssueRow({
    when: [hasCode('GENERIC_PAYMENT_FAILURE'), isEarlyPayDda],
    texts: 'genericPaymentFailureEarlyPayDDA',
    leftCtaAction: makePayment,
    rightCtaAction: dontUseOrva,
  }),
  DEFAULT_PAYMENT_FAILURE_VC: serviceIssueRow({
    when: [hasCode('DEFAULT_PAYMENT_FAILURE'), isVirtualCard, isOrvaVozezareBiller],
    texts: 'defaultPaymentFailureVC',
    leftCtaAction: changeCard,
    rightCtaAction: navigateToReview,
  }),
  DEFAULT_PAYMENT_FAILURE_STANDARD_DDA: serviceIssueRow({
    when: [hasCode('DEFAULT_PAYMENT_FAILURE'), isStandardDda],
    texts: 'defaultPaymentFailureStandardDDA',
    leftCtaAction: changeCard,
    rightCtaAction: pushReview,
  }),
  DEFAULT_PAYMENT_FAILURE_EARLY_PAY_DDA: serviceIssueRow({
    when: [hasCode('DEFAULT_PAYMENT_FAILURE'), isEarlyPayDda],
    texts: 'defaultPaymentFailureEarlyPayDDA',
    leftCtaAction: changeCard,
    rightCtaAction: dontUseOrva,
  }),
  UPDATE_DEBIT_CARD_OA: serviceIssueRow({
    when: [
      hasCode('UPDATE_DEBIT_CARD'),
      hasPayType('VIRTUAL_CARD', 'STANDARD_DDA'),
      isOrvaVozezareBiller,
    ],
    texts: 'updateDebitCardOA',
    leftCtaAction: changeCard,
    rightCtaAction: navigateToReview,
  }),
  UPDATE_DEBIT_CARD_EARLY_PAY_DDA: serviceIssueRow({
    when: [hasCode('UPDATE_DEBIT_CARD'), isEarlyPayDda],
    texts: 'updateDebitCardEarlyPayDDA',
    leftCtaAction: changeCard,
    rightCtaAction: dontUseOrva,
  }),
  PENDING_SETTLEMENT_STANDARD_DDA: serviceIssueRow({
    when: [hasCode('OA_SETTLEMENT_PENDING'), isStandardDda],
    texts: 'pendingSettlementStandardDDA',
    leftCtaAction: refundFirstPayment,
    sideEffects: ['HIDE_DOWNPAYMENT_PAY_NOW_CTA'],
  }),
  PENDING_SETTLEMENT_VC: serviceIssueRow({
    when: [hasCode('OA_SETTLEMENT_PENDING'), isVirtualCard],
    texts: 'pendingSettlementVC',
    leftCtaAction: refundFirstPayment,
  }),
  ADDITIONAL_DEPOSIT_NEEDED_STANDARD_DDA: serviceIssueRow({
    when: [hasCode('ADDITIONAL_DEPOSIT_NEEDED'), isStandardDda],
    texts: 'additionalDepositNeededStandardDDA',
    leftCtaAction: makePayment,
    sideEffects: ['HIDE_DOWNPAYMENT_PAY_NOW_CTA'],
  }),
  SETTLEMENT_REJECTED_GENERIC_PAYMENT_FAILURE_EARLY_PAY_DDA: serviceIssueRow({
    when: [hasCode('SETTLEMENT_REJECTED_GENERIC_PAYMENT_FAILURE'), isEarlyPayDda, isWindowOpen],
    texts: 'settlementRejectedGenericPaymentFailureEarlyPayDDA',
  }),
  SETTLEMENT_REJECTED_DEFAULT_PAYMENT_FAILURE_EARLY_PAY_DDA: serviceIssueRow({
    when: [
      hasCode('SETTLEMENT_REJECTED_DEFAULT_PAYMENT_FAILURE'),
      isEarlyPayDda,
      isFailedCardStillDefault,
      isWindowOpen,
    ],
    texts: 'settlementRejectedDefaultPaymentFailureEarlyPayDDA',
    leftCtaAction: tileAction(() => router.push(serviceIssueRoute(Screens.CHANGE_CARD))),
  }),
  SETTLEMENT_REJECTED_INSUFFICIENT_FUNDS_EARLY_PAY_DDA: serviceIssueRow({
    when: [hasCode('SETTLEMENT_REJECTED_INSUFFICIENT_FUNDS'), isEarlyPayDda, isWindowOpen],
    texts: 'settlementRejectedInsufficientFundsEarlyPayDDA',
  }),
  SETTLEMENT_REJECTED_PAYMENT_FAILURE_POST_BP_EARLY_PAY_DDA: serviceIssueRow({
    when: [hasCode(...SETTLEMENT_REJECTED_SERVICE_ISSUE_CODES), isEarlyPayDda, isWindowOver],
    texts: 'settlementRejectedPaymentFailurePostBPEarlyPayDDA',
  }),
  VC_AUTO_REFUNDED: serviceIssueRow({
    when: [hasCode('VC_AUTO_REFUNDED'), isVirtualCard, hasBillStatus('SERVICE_ISSUE')],
    texts: 'vcAutoRefunded',
    keys: NO_PAYMENT_LABEL,
    leftCtaAction: pushReview,
  }),
  VC_AUTO_REFUNDED_POST_BP: serviceIssueRow({
    when: [hasCode('VC_AUTO_REFUNDED'), isVirtualCard, hasBillStatus('NOT_COVERED')],
    texts: 'vcAutoRefundedPostBP',
    keys: NO_PAYMENT_LABEL,
    sideEffects: ['SHOW_SERVICE_ISSUE_CARD_IN_NOT_COVERED_STATE'],
  }),
  EARLY_PAY_OUT_OF_RANGE_HIGH_BALANCE: outOfRangeRow(
    (context) => getRentExcess(context) > 0,
    'status_high_balance',
  ),
  EARLY_PAY_OUT_OF_RANGE_LOW_BALANCE: outOfRangeRow(
    (context) => getRentExcess(context) < 0,
    'status_low_balance',
  ),
} satisfies ServiceIssueTable;
