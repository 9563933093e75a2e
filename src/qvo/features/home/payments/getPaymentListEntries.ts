/*
 * Turns raw payments into display entries, deciding the caption, icon, buttons and amounts of
 * each. Credits are taken out of the list and attached to repayment rows, and on a move-in loan
 * the overdue installments collapse into one group. Buttons follow from the payment's available
 * actions and are then narrowed by the situation. Lookups compare payment objects by identity, so
 * fees go onto a copy that is used only in the returned row.
 */
import type { PaymentStatusFull as Payment } from '@qvo/providers/api/codegen/models';
import { DisplayItemsIconStatus as Icon } from '@qvo/providers/api/codegen/schemas/displayItemsIconStatus';
import { PaymentStatusFullCategory as Category } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { PaymentStatusFullStatus as Status } from '@qvo/providers/api/codegen/schemas/paymentStatusFullStatus';
import { formatDollarAmount } from '@qvo/utils/money';
import {
  getCompletedEnforcedMmfAmount,
  getIsFirstPayment,
  getMatchedCompletedMmfs,
} from '@qvo/utils/payments';
import { isPastDue } from '@qvo/utils/payments/isPayable';

import { PaymentStatusDisplayCategories } from '../PaymentStatusDisplayCategories';
import { canPayNow, canRefund } from './paymentActions';

const WHOLE = { showCents: false };

export interface PaymentListSituation {
  isMoveIn?: boolean;
  isMoveInLoanUser?: boolean;
  serviceIssueLabel?: string;
  hideDownPaymentCta?: boolean;
  /** The category whose button the rent status card offers instead. */
  suppressedCategory?: Category;
  canAskForMoreTime?: boolean;
  hasMakePaymentCta?: (category: Category | undefined) => boolean;
  /** Unpaid membership fees that will be charged with the first payment, in cents. */
  enforcedFees?: number;
  /** Where the fees that were charged with a completed first payment are found. */
  history?: Payment[];
}

export interface PaymentRow {
  /** With enforced membership fees added to its amounts. */
  payment: Payment;
  subtext?: string;
  statusIcon?: Icon;
  isPreview: boolean;
  isSubdued: boolean;
  showCTA: boolean;
  buttonStyle: 'primary' | 'link';
  showNeedMoreTimeCTA: boolean;
  /** The referral credit to show under the row. */
  credit?: Payment;
}

export interface PastDueGroup {
  /** The last overdue payment, which the group's button acts on. */
  payment: Payment;
  pastDuePayments: Payment[];
  subtext?: string;
}

/** Shapes a month's payments, without its membership fees, into the entries of the list. */
export function getPaymentListEntries(
  payments: Payment[],
  situation: PaymentListSituation,
): (PaymentRow | PastDueGroup)[] {
  const { isMoveIn, serviceIssueLabel, isMoveInLoanUser } = situation;
  // Only the first credit is shown, though no credit gets a row of its own. Each repayment row
  // refers to that same credit.
  const credit = payments.find(({ category }) => category === Category.CREDIT);
  const listed = payments.filter(({ category }) => category !== Category.CREDIT);
  const unpaid = listed.filter(({ status }) => status !== Status.COMPLETE);
  const pastDuePayments = isMoveIn ? listed.filter(isPastDue) : [];

  return listed.flatMap((payment): PaymentRow | PastDueGroup | [] => {
    // The issue label goes to the first payment that isn't complete. For a move-in loan user,
    // overdue payments carry it too.
    const hasLabel = payment === unpaid[0] || (isMoveInLoanUser && isPastDue(payment));
    const issueLabel = hasLabel ? serviceIssueLabel : undefined;
    const paidSoFar = isMoveIn ? describePartialPayment(payment) : undefined;

    if (pastDuePayments.includes(payment)) {
      // The group takes the place of its last payment. The others return an empty array, which
      // flatMap drops: with a and b overdue, a yields nothing and b yields the group.
      const isLast = payment === pastDuePayments.at(-1);
      return isLast ? { payment, pastDuePayments, subtext: paidSoFar ?? issueLabel } : [];
    }

    const icon = payment.displayItems?.iconStatus;
    // PaymentItem makes a preview row non-interactive. The row is subdued only if it has no
    // action, so one whose button is merely suppressed keeps its normal look.
    const isPreview = icon === Icon.LOCK || icon === Icon.HOURGLASS;
    // hasAction is taken out here so that the spread below doesn't copy it into the row.
    const { hasAction, showCTA, ...buttons } = getButtons(payment, situation);
    const previous = payments[payments.indexOf(payment) - 1];
    return {
      payment: withEnforcedFees(payment, situation),
      subtext: getCategoryCaption(payment, isMoveIn) ?? issueLabel ?? paidSoFar,
      statusIcon: issueLabel ? Icon.ALERT : icon,
      isPreview,
      isSubdued: isPreview && !hasAction,
      showCTA: showCTA && (!isMoveIn || isNextInstallment(payment, previous)),
      ...buttons,
      credit: payment.category === Category.REPAYMENT ? credit : undefined,
    };
  });
}

function getButtons(payment: Payment, situation: PaymentListSituation) {
  const { category } = payment;
  const isDownPayment = category === Category.DOWN_PAYMENT;
  // The callback can make a payment payable without PAY_NOW, as in an extended window. The button
  // for more time still requires PAY_NOW itself.
  const isPayable = canPayNow(payment) || Boolean(situation.hasMakePaymentCta?.(category));
  const hasAction = isPayable || canRefund(payment);
  // Only a payable payment can be suppressed, so a completed first payment keeps its refund
  // button. Suppression removes both buttons, while hideDownPaymentCta removes just the main one.
  const isSuppressed = isPayable && Boolean(category) && category === situation.suppressedCategory;
  return {
    hasAction,
    showCTA: hasAction && !isSuppressed && !(situation.hideDownPaymentCta && isDownPayment),
    buttonStyle: isPayable || category === Category.REPAYMENT ? 'primary' : 'link',
    showNeedMoreTimeCTA:
      Boolean(situation.canAskForMoreTime) && isDownPayment && canPayNow(payment) && !isSuppressed,
  } as const;
}

/** The installments of a loan are paid in order. */
function isNextInstallment({ status }: Payment, previous: Payment | undefined) {
  // A partly paid installment can be continued whatever precedes it, but a scheduled one must
  // follow a complete one. Of complete, scheduled, scheduled, only the second row qualifies.
  return (
    status === Status.PARTIAL_PAID ||
    (status === Status.SCHEDULED && previous?.status === Status.COMPLETE)
  );
}

function getCategoryCaption({ category }: Payment, isMoveIn?: boolean) {
  if (category === Category.REFUND) return PaymentStatusDisplayCategories.REFUND;
  const isDeposit = isMoveIn && category === Category.DOWN_PAYMENT;
  return isDeposit ? PaymentStatusDisplayCategories.MOVE_IN_DEPOSIT : undefined;
}

function describePartialPayment({ status, totalAmountPaidCents, totalAmountCents }: Payment) {
  // With 4,000 of 10,000 cents paid, the caption reads "Paid: $40 of $100".
  if (status !== Status.PARTIAL_PAID) return undefined;
  const paid = formatDollarAmount(totalAmountPaidCents, WHOLE);
  return `Paid: ${paid} of ${formatDollarAmount(totalAmountCents, WHOLE)}`;
}

function withEnforcedFees(payment: Payment, { enforcedFees = 0, history }: PaymentListSituation) {
  if (!getIsFirstPayment(payment.category)) return payment;
  const { totalAmountCents = 0, cardChargeAmount } = payment;
  // A completed payment gets the fees matched in the history, not the unpaid ones, and its card
  // charge stays unchanged.
  if (payment.status === Status.COMPLETE) {
    const charged = getCompletedEnforcedMmfAmount(getMatchedCompletedMmfs(payment, history));
    return { ...payment, totalAmountCents: totalAmountCents + charged };
  }
  return {
    ...payment,
    totalAmountCents: totalAmountCents + enforcedFees,
    // Without a card charge the row shows the total, not the fees alone.
    cardChargeAmount: cardChargeAmount && cardChargeAmount + enforcedFees,
  };
}

export function formatPaymentAmount({ cardChargeAmount, totalAmountCents }: Payment) {
  // The fallback must also cover a card charge of 0, which ?? would keep: a total of 10,000 plus
  // 3,000 of fees then shows as $130.
  return formatDollarAmount(cardChargeAmount || totalAmountCents, WHOLE);
}
