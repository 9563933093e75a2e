/*
 * Picks how the payment steps of a bill are worded, from its pay type, its status and whether it
 * differs from its estimate. A row pairs a test with a heading key and three steps, which one
 * helper builds from a key prefix and suffix. The rows carry translation keys and payment names,
 * not text or amounts, so the code that takes a row translates and fills it. The tests overlap, so
 * the order of the rows matters.
 */
import type { MultiBillStatus } from '@qvo/providers/api/codegen/models';
import { BillStatusOrvaVozezarePayType } from '@qvo/providers/api/codegen/schemas/billStatusOrvaVozezarePayType';
import { MultiBillStatusBillStatusGeneral } from '@qvo/providers/api/codegen/schemas/multiBillStatusBillStatusGeneral';
import type { Template, TemplateTable } from '@qvo/utils/templates/matchTemplate';

export type PreviousAmountKey = 'previousDownPaymentAmount' | 'previousRepaymentAmount';

interface StepTemplate {
  titleKey: string;
  descriptionKey: string;
  /** The payment whose amount the step names. */
  payment?: 'downPayment' | 'repayment';
  /** Replaces the title when the amount named by `previousAmountKey` has changed. */
  titleWithEstimateKey?: string;
  previousAmountKey?: PreviousAmountKey;
}

interface TrackerData {
  oaBill?: MultiBillStatus;
  /** The final bill differs from the estimate. */
  hasServiceIssue: boolean;
}

interface TrackerTemplate extends Template<TrackerData> {
  headerKey: string;
  steps: StepTemplate[];
}

/**
 * Indexed by step number minus one, and chosen whenever the key suffix isn't empty. The undefined
 * entry marks a step that names no payment, so it needs no amount.
 */
const CARD_PAYMENTS = ['downPayment', undefined, 'repayment'] as const;
/**
 * Here the step without a payment comes first and the down payment is step 2. That is why the
 * changed amounts below are keyed 2 and 3, against 1 and 3 for a card.
 */
const BANK_ACCOUNT_PAYMENTS = [undefined, 'downPayment', 'repayment'] as const;

/** The three steps whose keys in `multiBill` are `<prefix><number>Title<suffix>` and so on. */
const steps = (
  prefix: string,
  suffix = '',
  previousAmounts: Partial<Record<number, PreviousAmountKey>> = {},
): StepTemplate[] =>
  [1, 2, 3].map((number) => ({
    titleKey: `${prefix}${number}Title${suffix}`,
    descriptionKey: `${prefix}${number}Description${suffix}`,
    payment: (suffix ? CARD_PAYMENTS : BANK_ACCOUNT_PAYMENTS)[number - 1],
    ...(previousAmounts[number] && {
      titleWithEstimateKey: `${prefix}${number}TitleWithEstimate${suffix}`,
      previousAmountKey: previousAmounts[number],
    }),
  }));

export const isVirtualCardBill = (bill: MultiBillStatus | undefined) =>
  bill?.orvaVozezarePayType === BillStatusOrvaVozezarePayType.VIRTUAL_CARD;

/**
 * Without a bill the status is undefined, which neither list of statuses below contains, so the
 * test fails.
 */
const hasStatus =
  (...statuses: (string | undefined)[]) =>
  ({ oaBill }: TrackerData) =>
    statuses.includes(oaBill?.billStatusGeneral);

const { AVAILABLE, NOT_AVAILABLE, SCHEDULED, SUBMITTED, COMPLETE } =
  MultiBillStatusBillStatusGeneral;

/** A bank account bill that is in progress and unchanged matches no row. */
export const ccoaRentTrackerTemplates: TemplateTable<TrackerTemplate> = {
  BALANCE_CHANGED_VC: {
    matches: ({ oaBill, hasServiceIssue }) => hasServiceIssue && isVirtualCardBill(oaBill),
    headerKey: 'ccOaUpdatedPayments.howPaymentsChanged',
    steps: steps('ccOaUpdatedPayments.step', '_VIRTUAL_CARD', {
      1: 'previousDownPaymentAmount',
      3: 'previousRepaymentAmount',
    }),
  },
  DEFAULT_VC: {
    matches: ({ oaBill }) => isVirtualCardBill(oaBill),
    headerKey: 'ccOaBalanceDetails.howToSplit_VIRTUAL_CARD',
    steps: steps('ccOaBalanceDetails.step', '_VIRTUAL_CARD'),
  },
  BALANCE_CHANGED: {
    // A changed card bill passes this test too, since the pay type isn't checked here. The card
    // rows have to come first, or it would get the bank account steps.
    matches: ({ hasServiceIssue }) => hasServiceIssue,
    headerKey: 'ccOaUpdatedPayments.howPaymentsChanged',
    steps: steps('ccOaUpdatedPayments.step', '', {
      2: 'previousDownPaymentAmount',
      3: 'previousRepaymentAmount',
    }),
  },
  BILL_SUBMITTED: {
    matches: hasStatus(SUBMITTED, COMPLETE),
    headerKey: 'ccOaBalanceDetails.completedHeader',
    steps: steps('ccOaBalanceDetails.completedStep'),
  },
  PRE_PAY: {
    matches: hasStatus(AVAILABLE, NOT_AVAILABLE, SCHEDULED),
    headerKey: 'ccOaBalanceDetails.howToSplit',
    steps: steps('ccOaBalanceDetails.step'),
  },
};
