/*
 * Holds the rules that turn a payment, its bill and the account into a status line and a message
 * pane. The two tables are independent, so one payment can take an entry from each. Their
 * `matches` functions are pure tests on the context, and `matchTemplate` does the choosing.
 * Entries overlap, as a completed payment with autopay on fits both `PAID_COMPLETE` and
 * `DEFAULT_AUTOPAY_ENABLED`, so changing a condition or its place can change the outcome for other
 * payments.
 */
import type { ColorPath } from '@qvo/design-system/theme/themeOptions';
import type { AccountData } from '@qvo/providers/api/codegen/models';
import { AutopayStatusStatus } from '@qvo/providers/api/codegen/schemas/autopayStatusStatus';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { MultiBillStatusBillStatusGeneral } from '@qvo/providers/api/codegen/schemas/multiBillStatusBillStatusGeneral';
import { MultiBillStatusServiceIssueCode } from '@qvo/providers/api/codegen/schemas/multiBillStatusServiceIssueCode';
import { PaymentStatusFullStatus } from '@qvo/providers/api/codegen/schemas/paymentStatusFullStatus';
import {
  getLatestFailedTransaction,
  isLatestTransactionFailed,
  PAYMENT_FAILURES,
} from '@qvo/utils/payments';
import { isBillStopped } from '@qvo/utils/payments/isBillStopped';
import { isStillToPay } from '@qvo/utils/payments/isStillToPay';
import type { Template, TemplateTable } from '@qvo/utils/templates/matchTemplate';

import type { ConnectedBill, MultiBillPayment } from '../hub/hubPayments';

const { DOWN_PAYMENT, REPAYMENT } = PaymentStatusFullCategory;
const { COMPLETE, PARTIAL_PAID, SCHEDULED } = PaymentStatusFullStatus;
const { BILL_PAYMENT_ISSUE, NO_ISSUE } = MultiBillStatusServiceIssueCode;

export interface PaymentCardInputs {
  payment: MultiBillPayment;
  bill?: ConnectedBill;
  account?: AccountData;
}

/**
 * `daysUntilDue` is worked out by the hooks and added to the card's inputs; it is undefined when
 * there is no day count.
 */
type Context = PaymentCardInputs & { daysUntilDue?: number };

export interface PaymentSubheader {
  key: string;
  color: ColorPath;
}

interface TileTemplate extends Template<Context> {
  subheader?: PaymentSubheader;
}

interface PaneTemplate extends Template<Context> {
  key: string;
  backgroundColor?: ColorPath;
}

/**
 * Accepts a payment or a bill, since both carry an autopay status. The status line mostly asks the
 * payment, while the pane asks the bill, and the two can differ.
 */
const hasAutopay = (owner?: Pick<ConnectedBill, 'autopayStatus'>) =>
  owner?.autopayStatus?.status === AutopayStatusStatus.ENABLED;
/**
 * Not the negation of `hasAutopay`: with no autopay status both are false, so such a payment can
 * end at `DEFAULT`, which has no status line.
 */
const paysByHand = (owner?: Pick<ConnectedBill, 'autopayStatus'>) =>
  owner?.autopayStatus?.status === AutopayStatusStatus.DISABLED;
/**
 * The status alone is not enough; without a due date the payment does not count as scheduled.
 */
const isScheduled = ({ status, dueDate }: MultiBillPayment) =>
  status === SCHEDULED && Boolean(dueDate);
const isFirst = ({ category }: MultiBillPayment) => category === DOWN_PAYMENT;
/** What is owed for a bill that Orva has paid is still charged. */
const isSuspended = ({ payment, bill, account }: Context) =>
  bill !== undefined &&
  payment.status !== COMPLETE &&
  !payment.isDpPaid &&
  isBillStopped(bill, account);

/**
 * This and the two constants below are shared by several entries, so editing one changes the line
 * for each of them.
 */
const FAILED: PaymentSubheader = { key: 'subheader.failed', color: 'tokens.text.critical' };
const AUTOMATIC: PaymentSubheader = {
  key: 'subheader.autopayEnabled',
  color: 'tokens.text.success',
};
const MANUAL: PaymentSubheader = { key: 'subheader.autopayDisabled', color: 'tokens.text.subdued' };

/** The status line of a payment. All keys are in the `paymentCard` namespace. */
export const paymentCardTemplates: TemplateTable<TileTemplate> = {
  REFUNDED: {
    // Holds without a bill too, since a missing code differs from `NO_ISSUE`. A refunded payment
    // whose bill reports `NO_ISSUE` does not match here.
    matches: ({ payment, bill }) => payment.isRefunded && bill?.serviceIssueCode !== NO_ISSUE,
    subheader: { key: 'subheader.refunded', color: 'tokens.text.critical' },
  },
  PAID_COMPLETE: {
    matches: ({ payment }) => payment.status === COMPLETE,
    subheader: { key: 'subheader.paid', color: 'tokens.text.success' },
  },
  SUSPENDED: { matches: isSuspended, subheader: FAILED },
  SERVICE_ISSUE_AUTOPAY_ENABLED: {
    // A bill with no issue code at all passes the second test, so the failed transaction is what
    // confirms the problem.
    matches: ({ payment, bill }) =>
      bill !== undefined &&
      bill.serviceIssueCode !== NO_ISSUE &&
      hasAutopay(payment) &&
      Boolean(getLatestFailedTransaction(payment)),
    subheader: FAILED,
  },
  SCHEDULED_RP_PAID_DP: {
    // Does not look at autopay: once the down payment is paid, a scheduled repayment reads as
    // automatic here even if its autopay status is disabled, which `SCHEDULED_AUTOPAY_DISABLED`
    // would match as well.
    matches: ({ payment }) =>
      payment.category === REPAYMENT && isScheduled(payment) && payment.isDpPaid,
    subheader: AUTOMATIC,
  },
  SCHEDULED_AUTOPAY_ENABLED: {
    matches: ({ payment }) => isScheduled(payment) && hasAutopay(payment),
    subheader: AUTOMATIC,
  },
  SCHEDULED_AUTOPAY_DISABLED: {
    matches: ({ payment }) => isScheduled(payment) && paysByHand(payment),
    subheader: MANUAL,
  },
  PARTIAL_PAID: {
    matches: ({ payment }) => payment.status === PARTIAL_PAID,
    subheader: { key: 'subheader.partiallyPaid', color: 'tokens.text.subdued' },
  },
  DEFAULT_AUTOPAY_ENABLED: { matches: ({ payment }) => hasAutopay(payment), subheader: AUTOMATIC },
  DEFAULT_AUTOPAY_DISABLED: { matches: ({ payment }) => paysByHand(payment), subheader: MANUAL },
  DEFAULT: { matches: () => true },
};

/**
 * Unlike the table above, the one below has no catch-all, so a payment that fits none of its
 * entries has no pane.
 */
const WARNING = 'tokens.surface.warning';

/** The message under a payment. */
export const bottomPaneTemplates: TemplateTable<PaneTemplate> = {
  SUSPENDED: {
    matches: isSuspended,
    key: 'bottomPane.suspended',
    backgroundColor: WARNING,
  },
  SECOND_PAYMENT_FAILED: {
    matches: ({ payment }) => payment.category === REPAYMENT && isLatestTransactionFailed(payment),
    key: 'bottomPane.secondPaymentFailed',
    backgroundColor: WARNING,
  },
  FIRST_PAYMENT_FAILED: {
    // Uses the same text key as `EPISODIC_PAST_DUE` and `SCHEDULED`; only the warning background
    // sets it apart. Rewording that key affects all three.
    matches: ({ payment, bill }) =>
      hasAutopay(bill) && isFirst(payment) && PAYMENT_FAILURES.includes(bill?.serviceIssueCode),
    key: 'bottomPane.scheduled',
    backgroundColor: WARNING,
  },
  OVERLAP_NEXT_DOWNPAYMENT: {
    matches: ({ payment, bill }) =>
      isFirst(payment) && payment.status !== COMPLETE && bill?.hasRepaymentOverlap === true,
    key: 'bottomPane.overlapNextDownpayment',
    backgroundColor: WARNING,
  },
  OVERLAP_REPAYMENT: {
    matches: ({ payment }) => payment.isRepaymentOverlap === true,
    key: 'bottomPane.overlapRepayment',
    backgroundColor: WARNING,
  },
  BP_FAILED: {
    // Looks at the bill alone, so it matches for both the down payment and the repayment of that
    // bill.
    matches: ({ bill }) => bill?.serviceIssueCode === BILL_PAYMENT_ISSUE,
    key: 'bottomPane.bpFailed',
    backgroundColor: WARNING,
  },
  EPISODIC_PAST_DUE: {
    // An unknown due date becomes `Infinity` and never counts as past due. A value of 0 matches, 1
    // does not.
    matches: ({ payment, bill, daysUntilDue = Infinity }) =>
      paysByHand(bill) && isFirst(payment) && isStillToPay(payment) && daysUntilDue <= 0,
    key: 'bottomPane.scheduled',
  },
  SCHEDULED: {
    matches: ({ payment, bill }) => isFirst(payment) && isStillToPay(payment) && hasAutopay(bill),
    key: 'bottomPane.scheduled',
  },
  PENDING: {
    matches: ({ payment, bill }) =>
      isFirst(payment) && bill?.billStatusGeneral === MultiBillStatusBillStatusGeneral.SUBMITTED,
    key: 'bottomPane.pending',
  },
  PAID: {
    matches: ({ payment, bill }) =>
      bill !== undefined && isFirst(payment) && payment.status === COMPLETE,
    key: 'bottomPane.paid',
    backgroundColor: 'tokens.surface.success',
  },
};
