/*
 * Holds the tables of rent status rows and picks the table for a screen and integration type.
 * Small builders give the rows their defaults for colour, press action and text keys, and each row
 * decides by its own matches whether it fits the context. Conditions overlap between rows and
 * between tables, so the order of rows within a table and the order in which tables are merged
 * both carry meaning. A new row belongs before any broader one that would also match.
 */
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { BillStatusBillStatus } from '@qvo/providers/api/codegen/schemas/billStatusBillStatus';
import { BillStatusServiceIssueCode as Issue } from '@qvo/providers/api/codegen/schemas/billStatusServiceIssueCode';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { PaymentStatusFullStatus as Payment } from '@qvo/providers/api/codegen/schemas/paymentStatusFullStatus';
import { VirtualCardDetailsStatus } from '@qvo/providers/api/codegen/schemas/virtualCardDetailsStatus';
import { BillStatusIntegrationType } from '@qvo/providers/api/hooks/useBillStatus';
import { formatLocalDate, getEasternDay, isPreBP } from '@qvo/utils/dates';
import { getNextChargeDate } from '@qvo/utils/payments/getNextChargeDate';
import { isStillToPay } from '@qvo/utils/payments/isStillToPay';
import type { TemplateTable } from '@qvo/utils/templates/matchTemplate';

import type {
  BillStatusOptions,
  BillStatusTemplate,
  BillStatusTemplateContext as Context,
} from './BillStatusTemplate';

type Table = TemplateTable<BillStatusTemplate>;

const { SCHEDULED, PROCESSING, COMPLETE, NOT_COVERED, SERVICE_ISSUE } = BillStatusBillStatus;

const billIs = (status: BillStatusBillStatus, { billStatus }: Context) =>
  billStatus?.billStatus === status;
/**
 * Builds a matcher that holds when the bill's issue code is one of those given. A bill without a
 * code matches no issue row, and the bill's status is not looked at.
 */
const hasIssue =
  (...codes: Issue[]) =>
  ({ billStatus }: Context) =>
    codes.some((code) => code === billStatus?.serviceIssueCode);
/** Only then is there a day to name: a declined payment keeps the due date that has passed. */
const isRepaymentAhead = ({ repayment }: Context) =>
  isStillToPay(repayment) && getNextChargeDate(repayment) !== undefined;
const isBeforeWindow = ({ billStatus }: Context) => isPreBP(billStatus?.bpStartDate);

/**
 * Builds the two usual keys: texts('zeroBalance', 'header_estimated') gives
 * zeroBalance.header_estimated and zeroBalance.statusDescription. The second argument changes the
 * header only.
 */
const texts = (name: string, header = 'header') => ({
  header: `${name}.${header}`,
  statusDescription: `${name}.statusDescription`,
});

const showDetails = () => router.navigate(Screens.BILL_DETAILS);

/** Unless it says otherwise, a row opens the bill details when pressed. */
const row = (template: Omit<BillStatusTemplate, 'namespace'>): BillStatusTemplate => ({
  namespace: 'bill',
  // Without a current date the row still has a press action, but pressing it goes nowhere. As the
  // template is spread after this default, a row's own ctaAction replaces it.
  ctaAction: ({ currentBpDate }) => {
    if (currentBpDate) showDetails();
  },
  ...template,
});
/**
 * Yellow is only a default here: a statusColor in the template wins.
 */
const pendingRow = (template: Parameters<typeof row>[0]) =>
  row({ statusColor: 'yellow', ...template });
const issueRow = (keys: BillStatusTemplate['keys'], ...codes: Issue[]) =>
  row({ keys, statusColor: 'red', matches: hasIssue(...codes) });
/**
 * Returns a copy whose ctaAction is explicitly undefined. It wraps the finished row because row
 * would otherwise supply the default press.
 */
const withoutPress = (template: BillStatusTemplate) => ({ ...template, ctaAction: undefined });

/** Once the rent is paid, home shows that first and the details screen shows the amount first. */
const paidOptions = ({ screenContext }: Context): BillStatusOptions => ({
  hideBalance: screenContext === Screens.HOME,
  context: screenContext === Screens.BILL_DETAILS ? 'billDetails' : undefined,
});
const updatedByProperty = () => ({ statusTranslationKey: 'statusUpdatedProperty' });

const FULL_ORVA = pendingRow({
  keys: texts('fullOrva'),
  matches: (c) => c.isFullOrvaUser,
  getContextOptions: (c) => ({ date: formatLocalDate(getEasternDay(c.billStatus?.bpEndDate)) }),
});

/** A plan may have no first payment whose amount and day could be named. */
const NO_FIRST_PAYMENT = pendingRow({
  keys: { header: 'rentScheduled.header' },
  // Fits a subset of what RENT_SCHEDULED accepts when the plan is not episodic, so it comes before
  // that row in the tables.
  matches: (c) => billIs(SCHEDULED, c) && c.hasActualBalance && !c.downPayment,
  getContextOptions: updatedByProperty,
});

/**
 * With satisfies in place of a type annotation the row names stay in the type, which lets
 * oaTemplates take commonTemplates.RENT_SCHEDULED.matches directly.
 */
export const commonTemplates = {
  ESTIMATED_RENT: pendingRow({
    keys: texts('estimatedRent'),
    matches: (c) => billIs(SCHEDULED, c) && !c.hasActualBalance,
  }),
  FULL_ORVA,
  NO_FIRST_PAYMENT,
  RENT_SCHEDULED: pendingRow({
    keys: texts('rentScheduled'),
    matches: (c) => billIs(SCHEDULED, c) && c.hasActualBalance && !c.isEpisodic,
    getContextOptions: updatedByProperty,
  }),
  RENT_SCHEDULED_AUTOPAY_MMF_REQUIRED: pendingRow({
    keys: { header: 'rentScheduled.header' },
    // The bill's status plays no part here or in the next row; isEpisodic alone keeps the two
    // apart.
    matches: (c) => c.shouldHandleMmfEnforcement && c.hasActualBalance && !c.isEpisodic,
    getContextOptions: updatedByProperty,
  }),
  RENT_SCHEDULED_EPISODIC_MMF_REQUIRED: pendingRow({
    keys: texts('rentScheduledEpisodicMMFRequired'),
    matches: (c) => c.shouldHandleMmfEnforcement && c.hasActualBalance && c.isEpisodic,
  }),
  RENT_SCHEDULED_EPISODIC: pendingRow({
    keys: texts('rentScheduledEpisodic'),
    matches: (c) => billIs(SCHEDULED, c) && c.hasActualBalance && c.isEpisodic,
  }),
  RENT_SUBMITTED: pendingRow({
    keys: texts('rentSubmitted'),
    matches: (c) => billIs(PROCESSING, c) && c.hasActualBalance,
    // While the bill is still processing, a completed first payment switches the status text to
    // statusUpdated; otherwise the key stays undefined.
    getContextOptions: (c) => ({
      ...paidOptions(c),
      statusTranslationKey:
        c.downPayment?.status === Payment.COMPLETE ? 'statusUpdated' : undefined,
    }),
  }),
  REPAYMENT_SCHEDULED: pendingRow({
    keys: texts('repaymentScheduled'),
    matches: (c) => isRepaymentAhead(c) && c.hasActualBalance && billIs(COMPLETE, c),
    getContextOptions: paidOptions,
  }),
  PAY_IN_FULL_COMPLETE: row({
    keys: { header: 'payInFullComplete.header' },
    // No repayment on a complete bill means that there was only one payment to make.
    matches: (c) => billIs(COMPLETE, c) && !c.repayment,
    // Only the balance half of paidOptions: the details screen gets no billDetails variant for
    // this row.
    getContextOptions: (c) => ({ hideBalance: c.screenContext === Screens.HOME }),
    ctaAction: showDetails,
  }),
  REPAYMENT_COMPLETE: row({
    keys: { header: 'repaymentComplete.header' },
    // A bill that is not covered is left out, so a completed repayment on it is not presented as
    // rent paid.
    matches: (c) => c.repayment?.status === Payment.COMPLETE && !billIs(NOT_COVERED, c),
    getContextOptions: (c) => ({ ...paidOptions(c), hideStatus: true }),
  }),
  // The second payment was declined or is being charged.
  REPAYMENT_OPEN: row({
    keys: { header: 'repaymentScheduled.header' },
    // Accepts any complete bill, so it has to follow the three rows above: placed first, it would
    // also fit a repayment that is ahead, finished or absent.
    matches: (c) => billIs(COMPLETE, c),
    getContextOptions: paidOptions,
  }),
  BALANCE_TOO_HIGH: issueRow(texts('balanceTooHigh', 'header_estimated'), Issue.BALANCE_TOO_HIGH),
  BALANCE_TOO_LOW: issueRow(texts('balanceTooLow', 'header_estimated'), Issue.BALANCE_TOO_LOW),
  ZERO_BALANCE: issueRow(texts('zeroBalance', 'header_estimated'), Issue.ZERO_BALANCE),
  PAST_DUE_RENT: issueRow(
    texts('pastDueRent'),
    Issue.PAST_DUE_RENT,
    Issue.PAST_DUE_RENT_APPROVAL_REQUIRED,
  ),
  RELINK_PROPERTY: issueRow(texts('relinkProperty'), Issue.RELINK_PROPERTY),
  INSUFFICIENT_FUNDS: issueRow(texts('insufficientFunds'), Issue.INSUFFICIENT_FUNDS),
  UPDATE_DEBIT_CARD: issueRow(texts('updateDebitCard'), Issue.UPDATE_DEBIT_CARD),
  DEFAULT_PAYMENT_FAILURE: issueRow(texts('defaultPaymentFailure'), Issue.DEFAULT_PAYMENT_FAILURE),
  GENERIC_PAYMENT_FAILURE: issueRow(texts('genericPaymentFailure'), Issue.GENERIC_PAYMENT_FAILURE),
  ISSUE_MESSAGING: issueRow(texts('issueMessaging'), Issue.ISSUE_MESSAGING),
  PAST_DOWNPAYMENT_DEADLINE: withoutPress(
    issueRow(texts('pastDownpaymentDeadline'), Issue.PAST_DOWNPAYMENT_DEADLINE),
  ),
  DEFAULT: withoutPress(
    row({ keys: texts('default'), statusColor: 'red', matches: (c) => !c.billStatus }),
  ),
} satisfies Table;

/**
 * The same three issue codes as in the common table, but with the plain header in place of
 * header_estimated and without a press action. The service issues screen gets these rows alone, so
 * another code matches none of them.
 */
const serviceIssueScreenTemplates: Table = {
  BALANCE_TOO_HIGH: withoutPress(issueRow(texts('balanceTooHigh'), Issue.BALANCE_TOO_HIGH)),
  BALANCE_TOO_LOW: withoutPress(issueRow(texts('balanceTooLow'), Issue.BALANCE_TOO_LOW)),
  ZERO_BALANCE: withoutPress(issueRow(texts('zeroBalance'), Issue.ZERO_BALANCE)),
};

/**
 * These rows look at the payment window and at the payments themselves, where the common rows go
 * mostly by the bill's status and its actual balance.
 */
const p2pTemplates: Table = {
  EXPECTED_RENT_P2P: pendingRow({
    keys: {
      ...texts('expectedRent'),
      statusDescriptionBillDetails: 'expectedRent.statusDescription_billDetails',
    },
    // The window start decides, whatever the bill's status. The scheduled rows below demand the
    // opposite, so a bill cannot be both expected and scheduled.
    matches: (c) => isBeforeWindow(c) && !c.isEpisodic,
  }),
  EXPECTED_RENT_EPISODIC_P2P: pendingRow({
    keys: {
      ...texts('expectedRent'),
      statusDescriptionBillDetails: 'expectedRent.statusDescription_billDetailsEpisodic',
    },
    matches: (c) => isBeforeWindow(c) && c.isEpisodic,
  }),
  NO_FIRST_PAYMENT,
  RENT_SCHEDULED_P2P: pendingRow({
    keys: texts('rentScheduled'),
    // Does not ask for an actual balance. A scheduled bill with only an estimate therefore fits
    // this row once the window has begun, and also ESTIMATED_RENT, which the merged table places
    // later.
    matches: (c) => !c.isEpisodic && billIs(SCHEDULED, c) && !isBeforeWindow(c),
  }),
  RENT_SCHEDULED_EPISODIC_P2P: pendingRow({
    keys: texts('rentScheduledEpisodic'),
    matches: (c) => c.isEpisodic && billIs(SCHEDULED, c) && !isBeforeWindow(c),
  }),
  RENT_SUBMITTED_P2P: pendingRow({
    keys: {
      ...texts('rentSubmitted'),
      statusDescriptionBillDetails: 'rentSubmitted.statusDescription',
    },
    // The first payment must be pending as well; a processing bill alone is not enough.
    matches: (c) => billIs(PROCESSING, c) && c.downPayment?.status === Payment.PENDING,
    getContextOptions: paidOptions,
  }),
  REPAYMENT_SCHEDULED_P2P: row({
    keys: texts('repaymentScheduled'),
    // Goes by the first payment and not by a complete bill, so a bill that is still processing can
    // already show its repayment.
    matches: (c) =>
      c.downPayment?.status === Payment.COMPLETE && isRepaymentAhead(c) && !billIs(NOT_COVERED, c),
    getContextOptions: paidOptions,
  }),
  REPAYMENT_COMPLETE_P2P: row({
    keys: { header: 'repaymentComplete.header' },
    // Someone who pays in full has no repayment even when that one payment failed.
    matches: (c) =>
      !isStillToPay(c.repayment) && !billIs(SERVICE_ISSUE, c) && !billIs(NOT_COVERED, c),
    getContextOptions: paidOptions,
  }),
};

/**
 * Two rows borrow their matches from commonTemplates and differ in the header key. They read it
 * while the module loads, so this table must stay below that one.
 */
const oaTemplates: Table = {
  RENT_SCHEDULED_OA: pendingRow({
    keys: texts('rentScheduled', 'header_confirmed'),
    matches: commonTemplates.RENT_SCHEDULED.matches,
  }),
  FULL_ORVA,
  VIRTUAL_CARD_USED: row({
    keys: { header: 'repaymentComplete.header' },
    // A used card is presented with the texts of a finished repayment, and the balance and status
    // are hidden on every screen.
    matches: (c) => c.virtualCardStatus === VirtualCardDetailsStatus.USED,
    getContextOptions: () => ({ hideBalance: true, hideStatus: true }),
  }),
  RENT_SUBMITTED_OA: pendingRow({
    keys: texts('rentSubmitted', 'header_confirmed'),
    matches: commonTemplates.RENT_SUBMITTED.matches,
  }),
  REFUND_INITIATED: withoutPress(
    row({
      keys: { header: 'refundInitiated.header' },
      // Both parts are needed: a bill that is not covered but has no payment in the refund
      // category does not fit.
      matches: (c) =>
        billIs(NOT_COVERED, c) &&
        c.nonMembershipPayments.some(
          ({ category }) => category === PaymentStatusFullCategory.REFUND,
        ),
      getContextOptions: () => ({ hideBalance: true }),
    }),
  ),
  // The card went back, and the rent stands.
  VIRTUAL_CARD_REFUNDED: issueRow(
    texts('rentScheduled', 'header_confirmed'),
    Issue.VC_AUTO_REFUNDED,
  ),
  EARLY_PAY_PAYMENT_REQUIRED: issueRow(
    texts('standardDDAEarlyPayIssue'),
    Issue.EARLY_PAY_PAYMENT_REQUIRED,
    Issue.EARLY_PAY_OUT_OF_RANGE,
  ),
};

/**
 * The screen is checked before the integration type, so the service issues screen gets its own
 * short table for every user.
 */
export function getBillStatusTemplates(
  { screenContext, isOrvaVozezare }: Context,
  integrationType: BillStatusIntegrationType,
): Table {
  if (screenContext === Screens.SERVICE_ISSUES) return serviceIssueScreenTemplates;
  if (integrationType === BillStatusIntegrationType.P2P) {
    // Spreading keeps a repeated key at its first position. NO_FIRST_PAYMENT, present in the first
    // and last tables, thus stays third, ahead of RENT_SCHEDULED_P2P. These users get the
    // oaTemplates rows whatever isOrvaVozezare says.
    return { ...p2pTemplates, ...oaTemplates, ...commonTemplates };
  }
  // The specific rows are spread first so that they precede the common ones: RENT_SCHEDULED_OA and
  // RENT_SCHEDULED share one condition and differ in their header.
  return isOrvaVozezare ? { ...oaTemplates, ...commonTemplates } : commonTemplates;
}
