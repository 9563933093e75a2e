/*
 * Works out which rent status card fits the month. Stages describe the look and the condition of
 * each phase, and row turns a stage into a template, once with plain wording and once for autopay.
 * The resolver then returns the template whose condition holds for the bill, its payments and the
 * autopay status, or undefined when none does.
 */
import type { BillStatusData, PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { AutopayStatusStatus } from '@qvo/providers/api/codegen/schemas/autopayStatusStatus';
import { BillStatusBillStatus } from '@qvo/providers/api/codegen/schemas/billStatusBillStatus';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { PaymentStatusFullStatus } from '@qvo/providers/api/codegen/schemas/paymentStatusFullStatus';
import { isAfterBP } from '@qvo/utils/dates';

export interface RentStatusCardInput {
  billStatus?: BillStatusData;
  /** A plan may have none. */
  downPayment?: PaymentStatusFull;
  repayment?: PaymentStatusFull;
  hasActualBalance: boolean;
  /** Fresher than the bill's own autopay status, once it has loaded. */
  currentAutopayStatus?: AutopayStatusStatus;
}
type Input = RentStatusCardInput;

export interface RentStatusCardTemplate {
  keys: { title: string; body: string; cta?: string };
  namespace: 'rentStatusCard';
  surfaceVariant: 'highlight' | 'brand' | 'success';
  /**
   * The type follows the keys of stages, so a new stage widens it automatically.
   */
  illustration: keyof typeof stages;
  showRentDetails: boolean;
  /** The payment that the card's button pays. */
  pays?: typeof PaymentStatusFullCategory.DOWN_PAYMENT | typeof PaymentStatusFullCategory.REPAYMENT;
  matches: (input: Input) => boolean;
}

interface Stage extends Pick<
  RentStatusCardTemplate,
  'surfaceVariant' | 'showRentDetails' | 'pays'
> {
  isReached: (input: Input) => boolean;
}

const { SCHEDULED, PROCESSING, COMPLETE } = BillStatusBillStatus;

const billIs = (status: BillStatusBillStatus, i: Input) => i.billStatus?.billStatus === status;
const isRepaid = (i: Input) => i.repayment?.status === PaymentStatusFullStatus.COMPLETE;
/**
 * A complete bill with no repayment is neither awaiting one nor repaid, so it reaches no stage and
 * gets no card.
 */
const awaitsRepayment = (i: Input) => billIs(COMPLETE, i) && Boolean(i.repayment) && !isRepaid(i);
/**
 * The bill's own status counts only while the fresher one is missing. Once loaded, any value other
 * than ENABLED overrules an ENABLED on the bill.
 */
const isAutopayEnabled = (i: Input) =>
  (i.currentAutopayStatus ?? i.billStatus?.autopayStatus?.status) === AutopayStatusStatus.ENABLED;

/**
 * Returns its argument unchanged. It checks each entry against Stage while the object keeps its
 * literal keys, which keyof typeof stages relies on.
 */
const stage = (definition: Stage) => definition;

/** A stage's name is also that of its texts and its illustration. */
const stages = {
  preBpEstimated: stage({
    surfaceVariant: 'highlight',
    showRentDetails: false,
    isReached: (i) => billIs(SCHEDULED, i) && !i.hasActualBalance,
  }),
  openBpAwaitingDp: stage({
    surfaceVariant: 'brand',
    showRentDetails: false,
    pays: PaymentStatusFullCategory.DOWN_PAYMENT,
    // A first payment is required because this stage's button pays it; a scheduled bill with a
    // balance but no first payment gets no card.
    isReached: (i) => billIs(SCHEDULED, i) && i.hasActualBalance && Boolean(i.downPayment),
  }),
  dpProcessing: stage({
    surfaceVariant: 'highlight',
    showRentDetails: true,
    isReached: (i) => billIs(PROCESSING, i) && i.hasActualBalance,
  }),
  billCompleteAwaitingRp: stage({
    surfaceVariant: 'success',
    showRentDetails: true,
    // Shares awaitsRepayment with the next stage; the end date puts a bill in one or the other.
    // Only after it does the card offer to pay the repayment.
    isReached: (i) => awaitsRepayment(i) && !isAfterBP(i.billStatus?.bpEndDate),
  }),
  billCompletePostBpAwaitingRp: stage({
    surfaceVariant: 'brand',
    showRentDetails: true,
    pays: PaymentStatusFullCategory.REPAYMENT,
    isReached: (i) => awaitsRepayment(i) && isAfterBP(i.billStatus?.bpEndDate),
  }),
  allComplete: stage({
    surfaceVariant: 'highlight',
    showRentDetails: true,
    isReached: (i) => billIs(COMPLETE, i) && isRepaid(i),
  }),
};

/**
 * Builds a template from a stage name. For example, row('openBpAwaitingDp', 'Autopay') has the
 * title key openBpAwaitingDpAutopay.title and, because the stage pays something, the cta key
 * makePaymentCta. The illustration uses the name without the wording.
 */
function row(name: keyof typeof stages, wording: '' | 'Autopay' = ''): RentStatusCardTemplate {
  const { isReached, ...look } = stages[name];
  return {
    ...look,
    keys: {
      title: `${name}${wording}.title`,
      body: `${name}${wording}.body`,
      cta: look.pays && 'makePaymentCta',
    },
    namespace: 'rentStatusCard',
    illustration: name,
    // An empty wording turns into false and Autopay into true, so the two rows of a stage split
    // its users and never both match.
    matches: (input) => isReached(input) && isAutopayEnabled(input) === Boolean(wording),
  };
}

export const rentStatusCardTemplates = {
  PRE_BP_ESTIMATED_AUTOPAY: row('preBpEstimated', 'Autopay'),
  PRE_BP_ESTIMATED: row('preBpEstimated'),
  OPEN_BP_AWAITING_DP_AUTOPAY: row('openBpAwaitingDp', 'Autopay'),
  OPEN_BP_AWAITING_DP: row('openBpAwaitingDp'),
  DP_PROCESSING_AUTOPAY: row('dpProcessing', 'Autopay'),
  DP_PROCESSING: row('dpProcessing'),
  BILL_COMPLETE_AWAITING_REPAYMENT_AUTOPAY: row('billCompleteAwaitingRp', 'Autopay'),
  BILL_COMPLETE_AWAITING_REPAYMENT: row('billCompleteAwaitingRp'),
  BILL_COMPLETE_POST_BP_AWAITING_REPAYMENT: row('billCompletePostBpAwaitingRp'),
  BILL_COMPLETE_POST_BP_AWAITING_REPAYMENT_AUTOPAY: row('billCompletePostBpAwaitingRp', 'Autopay'),
  ALL_COMPLETE_AUTOPAY: row('allComplete', 'Autopay'),
  ALL_COMPLETE: row('allComplete'),
};

/**
 * The stage conditions exclude one another and the wording splits each stage in two, so the order
 * of the rows does not affect the result.
 */
export function resolveRentStatusCardState(input: Input): RentStatusCardTemplate | undefined {
  return Object.values(rentStatusCardTemplates).find(({ matches }) => matches(input));
}
