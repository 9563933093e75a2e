/*
 * Turns failed repayments, membership fees, bill issue codes and membership enforcement into tile
 * texts and button actions. Rows stand in priority order, so the failed repayment and fee rows
 * come ahead of the bill codes, and the enforcement rows come last. A guided row has to stay above
 * the plain row for the same code, because a guided context meets the conditions of both. The
 * helpers ahead of the table supply the conditions and the navigation, and accountStatusCard gives
 * a row's view and its click the same error code.
 */
import { AccountStatusErrorCode, HomeEvent } from '@qvo/analytics/eventValues';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { BillStatusServiceIssueCode } from '@qvo/providers/api/codegen/schemas/billStatusServiceIssueCode';
import { PaymentStatusFullStatus } from '@qvo/providers/api/codegen/schemas/paymentStatusFullStatus';
import { isOpenBP, isOpenBPOA } from '@qvo/utils/dates';
import { isDeclined } from '@qvo/utils/payments/isDeclined';
import { paymentParams } from '@qvo/utils/payments/paymentParams';

import type { ServiceIssueTemplateContext } from '../ServiceIssueTemplateContext';
import { logAccountStatusCtaClick } from './clickAnalytics';
import {
  canOverwriteMissingRent,
  hasAutopay,
  hasBillStatus,
  hasCode,
  isGuided,
  isOrvaVozezareBiller,
  LINK_BUTTON,
  NO_PAYMENT_LABEL,
  not,
  serviceIssueRow,
  type ServiceIssueAction,
} from './rowBuilders';
import type { ServiceIssueTable } from './ServiceIssueTemplate';
import {
  changeCardAction,
  confirmRentAction,
  firstPaymentAction,
  guidedAction,
  relinkAction,
  serviceIssueRoute,
  tileAction,
  updateRentAction,
} from './sharedActions';

type Context = ServiceIssueTemplateContext;

/**
 * These are analytics values. The approval row matches on the bill's own code and uses the
 * constant of the same name only for reporting. That bill code leads to two rows: with autopay
 * enabled it is the approval card, with autopay disabled it falls to PAST_DUE_RENT, which is not
 * an account-state card.
 */
const { MMF_PAST_DUE, PAST_DUE_RENT_APPROVAL_REQUIRED, SECOND_PAYMENT_PAST_DUE } =
  AccountStatusErrorCode;

/**
 * A missing payment does not count as unpaid, so the home enforcement row needs a first payment to
 * exist. Every status except COMPLETE counts as unpaid.
 */
const isUnpaid = (payment?: PaymentStatusFull) =>
  payment !== undefined && payment.status !== PaymentStatusFullStatus.COMPLETE;

/**
 * Keeps the payment-failure and debit-card rows below away from Orva billers. A new failure row
 * for direct billers needs this condition too, or it would also match theirs.
 */
const isDirectBiller = not(isOrvaVozezareBiller);
/**
 * Permission in either direction is enough. The two BALANCE_TOO_LOW rows use this test and its
 * negation, so such a bill gets one text or the other; without a configuration it gets the row
 * that allows no overwrite.
 */
const canOverwritePostedRent = ({ billPayConfiguration: configuration }: Context) =>
  configuration?.canOverwriteToHigherAmount || configuration?.canOverwriteToLowerAmount;
/**
 * A missing list counts as empty, so none or one gives false and two gives true. The same test
 * picks the payment screen and shows the details button, which keeps the two in step.
 */
const hasSeveralUnpaidFees = ({ unpaidMmfs = [] }: Context) => unpaidMmfs.length > 1;

function isWindowOpen(context: Context): boolean {
  const { billStatus: bill } = context;
  // The two kinds of biller have separate window checks, so the biller has to be known before the
  // dates can be judged.
  const isOpen = isOrvaVozezareBiller(context) ? isOpenBPOA : isOpenBP;
  // The bill is tested first because its dates are read without optional access. Without a bill
  // the window counts as closed and the date helper is not called.
  return bill !== undefined && isOpen(bill.bpStartDate, bill.bpEndDate);
}

/** A row that analytics counts as an account-state card. */
const accountStatusCard = (errorCode: string, ctaType: string, action: ServiceIssueAction) => ({
  accountStatusAnalytics: { error_code: errorCode },
  // The spread of this object into a row supplies the left action and the analytics marker
  // together. The click is logged before the action runs, so the event is sent ahead of the
  // navigation. The actions passed in are plain functions, not wrapped in tileAction.
  leftCtaAction: (context: Context) => {
    logAccountStatusCtaClick(context, errorCode, ctaType);
    action(context);
  },
});

/**
 * Values may be undefined, which lets callers spread paymentParams without filtering it. Keys
 * written after that spread win, as with serviceIssueCode in the fee row.
 */
const pay = (params: Record<string, string | undefined>) =>
  router.push(serviceIssueRoute(Screens.MAKE_PAYMENT, params));

const payOverdueFees = tileAction((context) => {
  const params = { redirectOnSuccessRoute: Screens.MEMBERSHIP };
  // Two or more unpaid fees need a choice first, so the selection screen gets only the redirect.
  // The early return matters: without it the payment screen would be pushed on top as well.
  if (hasSeveralUnpaidFees(context)) {
    router.push({ pathname: Screens.MMF_PAYMENT_SELECT, params });
    return;
  }
  // Longer lists have already left through the branch above, which is why the count can be fixed
  // at '1'. Flags and count are written as strings because they travel as route parameters.
  router.push({
    pathname: Screens.MAKE_PAYMENT,
    params: {
      ...params,
      forceTemplateExperience: 'true',
      isMmfManualPay: 'true',
      mmfManualPayCount: '1',
    },
  });
});

/**
 * Shared by both repayment rows. The earlier repayment wins: if one from before and this month's
 * both failed, EARLIER_REPAYMENT_FAILED stands first and the button pays the earlier one.
 * REPAYMENT_FAILED comes into play when there is no earlier repayment, and then the fallback pays
 * the current one. Changing the order of the rows or of the two operands would let the text and
 * the payment drift apart.
 */
const payFailedRepayment = accountStatusCard(
  SECOND_PAYMENT_PAST_DUE,
  HomeEvent.MAKE_PAYMENT,
  ({ earlierRepayment, repayment }) => pay(paymentParams(earlierRepayment ?? repayment)),
);

/** The last table of every split-rent set. */
export const commonServiceIssueTemplate = {
  EARLIER_REPAYMENT_FAILED: serviceIssueRow({
    when: [({ earlierRepayment }) => Boolean(earlierRepayment)],
    texts: 'repaymentFailure',
    // The label would go to a payment of this month.
    keys: NO_PAYMENT_LABEL,
    ...payFailedRepayment,
  }),
  REPAYMENT_FAILED: serviceIssueRow({
    when: [({ repayment }) => isDeclined(repayment)],
    texts: 'repaymentFailure',
    ...payFailedRepayment,
  }),
  MMF_FAILED_MAKE_PAYMENT: serviceIssueRow({
    when: [({ mmf, isMakePaymentMMFEnabled }) => isDeclined(mmf) && isMakePaymentMMFEnabled],
    texts: 'mmfFailureMakePayment',
    ...accountStatusCard(MMF_PAST_DUE, HomeEvent.CHANGE_CARD, ({ mmf }) =>
      pay({ ...paymentParams(mmf), serviceIssueCode: 'MMF_FAILED' }),
    ),
    sideEffects: ['SHOW_SERVICE_ISSUE_CARD_IN_MEMBERSHIP_STATE'],
  }),
  MMF_FAILED_UPDATE_CARD: serviceIssueRow({
    when: [({ mmf, isMakePaymentMMFEnabled }) => isDeclined(mmf) && !isMakePaymentMMFEnabled],
    texts: 'mmfFailure',
    ...accountStatusCard(MMF_PAST_DUE, HomeEvent.CHANGE_CARD, () =>
      router.push(Screens.CHANGE_CARD),
    ),
    sideEffects: ['SHOW_SERVICE_ISSUE_CARD_IN_MEMBERSHIP_STATE'],
  }),
  BALANCE_TOO_HIGH: serviceIssueRow({
    when: [hasCode('BALANCE_TOO_HIGH'), hasBillStatus('SERVICE_ISSUE')],
    texts: 'balanceTooHigh',
    leftCtaAction: confirmRentAction,
  }),
  PAST_DUE_RENT_APPROVAL_REQUIRED: serviceIssueRow({
    when: [hasCode('PAST_DUE_RENT_APPROVAL_REQUIRED'), hasAutopay('ENABLED')],
    texts: 'pastDueRentApprovalRequired',
    ...accountStatusCard(
      PAST_DUE_RENT_APPROVAL_REQUIRED,
      HomeEvent.MAKE_PAYMENT,
      ({ downPayment }) =>
        pay({
          ...paymentParams(downPayment),
          serviceIssueCode: BillStatusServiceIssueCode.PAST_DUE_RENT_APPROVAL_REQUIRED,
        }),
    ),
  }),
  PAST_DUE_RENT: serviceIssueRow({
    when: [
      (context) =>
        hasCode('PAST_DUE_RENT')(context) ||
        (hasCode('PAST_DUE_RENT_APPROVAL_REQUIRED')(context) && hasAutopay('DISABLED')(context)),
    ],
    texts: 'pastDueRent',
  }),
  INSUFFICIENT_FUNDS_GUIDED: serviceIssueRow({
    when: [hasCode('INSUFFICIENT_FUNDS'), isDirectBiller, isGuided],
    texts: 'insufficientFundsGuided',
    leftCtaAction: guidedAction,
  }),
  INSUFFICIENT_FUNDS: serviceIssueRow({
    when: [hasCode('INSUFFICIENT_FUNDS'), isDirectBiller],
    texts: 'insufficientFunds',
    leftCtaAction: firstPaymentAction,
  }),
  GENERIC_PAYMENT_FAILURE_GUIDED: serviceIssueRow({
    when: [hasCode('GENERIC_PAYMENT_FAILURE'), isDirectBiller, isGuided],
    texts: 'genericPaymentFailureGuided',
    leftCtaAction: guidedAction,
  }),
  GENERIC_PAYMENT_FAILURE: serviceIssueRow({
    when: [hasCode('GENERIC_PAYMENT_FAILURE'), isDirectBiller],
    texts: 'genericPaymentFailure',
    leftCtaAction: firstPaymentAction,
  }),
  DEFAULT_PAYMENT_FAILURE_GUIDED: serviceIssueRow({
    when: [hasCode('DEFAULT_PAYMENT_FAILURE'), isDirectBiller, isGuided],
    texts: 'defaultPaymentFailureGuided',
    leftCtaAction: guidedAction,
  }),
  DEFAULT_PAYMENT_FAILURE: serviceIssueRow({
    when: [hasCode('DEFAULT_PAYMENT_FAILURE'), isDirectBiller],
    texts: 'defaultPaymentFailure',
    leftCtaAction: changeCardAction,
    rightCtaAction: firstPaymentAction,
  }),
  UPDATE_DEBIT_CARD_GUIDED: serviceIssueRow({
    when: [hasCode('UPDATE_DEBIT_CARD'), isDirectBiller, isGuided],
    texts: 'updateDebitCardGuided',
    leftCtaAction: guidedAction,
  }),
  UPDATE_DEBIT_CARD: serviceIssueRow({
    when: [hasCode('UPDATE_DEBIT_CARD'), isDirectBiller],
    texts: 'updateDebitCard',
    leftCtaAction: changeCardAction,
    rightCtaAction: firstPaymentAction,
  }),
  ISSUE_MESSAGING_GUIDED: serviceIssueRow({
    when: [hasCode('ISSUE_MESSAGING'), isGuided],
    texts: 'issueMessagingGuided',
    keys: NO_PAYMENT_LABEL,
  }),
  ISSUE_MESSAGING: serviceIssueRow({
    when: [hasCode('ISSUE_MESSAGING')],
    texts: 'issueMessaging',
  }),
  BALANCE_TOO_LOW_OVERWRITE_ALLOWED: serviceIssueRow({
    when: [hasCode('BALANCE_TOO_LOW'), canOverwritePostedRent],
    texts: 'balanceTooLowOverwriteAllowed',
    leftCtaAction: confirmRentAction,
  }),
  BALANCE_TOO_LOW_NO_OVERWRITE_ALLOWED: serviceIssueRow({
    when: [hasCode('BALANCE_TOO_LOW'), not(canOverwritePostedRent)],
    texts: 'balanceTooLowNoOverwriteAllowed',
    leftCtaAction: confirmRentAction,
  }),
  ZERO_BALANCE_OVERWRITE_ALLOWED: serviceIssueRow({
    when: [hasCode('ZERO_BALANCE'), canOverwriteMissingRent],
    texts: 'zeroBalanceOverwriteAllowed',
    leftCtaAction: updateRentAction,
  }),
  ZERO_BALANCE_NO_OVERWRITE_ALLOWED: serviceIssueRow({
    when: [hasCode('ZERO_BALANCE'), not(canOverwriteMissingRent)],
    texts: 'zeroBalanceNoOverwriteAllowed',
  }),
  RELINK_PROPERTY: serviceIssueRow({
    when: [hasCode('RELINK_PROPERTY')],
    texts: 'relinkProperty',
    keys: NO_PAYMENT_LABEL,
    leftCtaAction: relinkAction,
  }),
  PAST_DOWNPAYMENT_DEADLINE: serviceIssueRow({
    when: [hasCode('PAST_DOWNPAYMENT_DEADLINE')],
    texts: 'pastDownpaymentDeadline',
  }),
  MMF_ENFORCEMENT_REACTIVATION: serviceIssueRow({
    when: [({ isMembershipReactivationRequired }) => isMembershipReactivationRequired],
    texts: 'mmfEnforcementReactivation',
    keys: NO_PAYMENT_LABEL,
    leftCtaAction: tileAction(() =>
      router.push({
        pathname: Screens.MAKE_PAYMENT,
        params: {
          redirectOnSuccessRoute: Screens.HOME,
          forceTemplateExperience: 'true',
          isReactivationFlow: 'true',
        },
      }),
    ),
    sideEffects: ['SHOW_SERVICE_ISSUE_CARD_IN_MEMBERSHIP_STATE'],
  }),
  MMF_ENFORCEMENT_OVERDUE: serviceIssueRow({
    when: [({ isMembershipOverdue }) => isMembershipOverdue],
    texts: 'mmfEnforcementOverdue',
    keys: NO_PAYMENT_LABEL,
    leftCtaAction: payOverdueFees,
    // Hands the modal the same list that showRightCta counts, so the button appears only from two
    // fees upwards. Without an opener in the context the optional call does nothing.
    rightCtaAction: ({ openMmfDetailsModal, unpaidMmfs = [] }) => openMmfDetailsModal?.(unpaidMmfs),
    rightButtonProps: LINK_BUTTON,
    showRightCta: hasSeveralUnpaidFees,
    sideEffects: ['SHOW_SERVICE_ISSUE_CARD_IN_MEMBERSHIP_STATE'],
  }),
  MMF_ENFORCEMENT_OVERDUE_HOME: serviceIssueRow({
    when: [
      ({ shouldHandleMmfEnforcement }) => shouldHandleMmfEnforcement,
      isWindowOpen,
      ({ downPayment }) => isUnpaid(downPayment),
    ],
    texts: 'mmfEnforcementOverdueHome',
    keys: NO_PAYMENT_LABEL,
    leftCtaAction: tileAction(({ downPayment }) =>
      pay({ ...paymentParams(downPayment), forceTemplateExperience: 'true' }),
    ),
    sideEffects: ['SHOW_SERVICE_ISSUE_CARD_IN_NOT_COVERED_STATE'],
  }),
} satisfies ServiceIssueTable;
