/*
 * Builds the ordered list of steps that the rent tracker shows from a bill and its payments.
 * createStepsForPayments sorts the payments into category order, pairs each with its estimate and
 * words it with texts from configs, which are looked up by integration type. createSteps then
 * slots the property step in between, at a place that depends on that order. The functions keep no
 * state: the translator and the inputs are passed in, and amounts are in cents until they are
 * formatted into text.
 */
import type { TFunction } from 'i18next';

import type { BillStatusData, PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { BillStatusBillStatus } from '@qvo/providers/api/codegen/schemas/billStatusBillStatus';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { PaymentStatusFullStatus } from '@qvo/providers/api/codegen/schemas/paymentStatusFullStatus';
import { BillStatusIntegrationType } from '@qvo/providers/api/hooks/useBillStatus';
import { formatLocalDate, getEasternDay, ordinalSuffixFor } from '@qvo/utils/dates';
import { formatDollarAmount } from '@qvo/utils/money';
import { getCurrentAmount } from '@qvo/utils/payments/getCurrentAmount';

import type { RentTrackerStep } from '../RentTracker';
import { configs, type RentTrackerStepConfig } from './configs';

/** A payment row, with an optional footnote mark for its title and fees to list under it. */
export type TrackedPayment = PaymentStatusFull & {
  titleSuffix?: string;
  includedFees?: RentTrackerStep['lineItems'];
};

export interface TrackerInputs {
  integrationType: BillStatusIntegrationType;
  bill?: BillStatusData;
  payments: TrackedPayment[];
  /** What goes to the property, in cents. */
  rentAmount?: number;
  /** When given, each step notes what its amount was in this schedule. */
  estimatedPayments?: PaymentStatusFull[];
  useCompletedCopy?: boolean;
}

type Translate = TFunction<'rentTracker'>;

const { ADDITIONAL_DOWN_PAYMENT, DOWN_PAYMENT, REPAYMENT } = PaymentStatusFullCategory;

const format = (cents: number | undefined) => formatDollarAmount(cents, { showCents: false });

function getStepDate(
  config: RentTrackerStepConfig,
  bill?: BillStatusData,
  payment?: TrackedPayment,
) {
  // A config that asks for the bill's end date gets it even when the payment has a due date of its
  // own.
  if (config.useBpEndDateForDate) return formatLocalDate(getEasternDay(bill?.bpEndDate));
  // An additional down payment without a due date takes the bill's start date. Other categories
  // have no fallback, so undefined goes to the formatter.
  const fallback = payment?.category === ADDITIONAL_DOWN_PAYMENT ? bill?.bpStartDate : undefined;
  return formatLocalDate(payment?.dueDate || fallback);
}

function getTexts(
  t: Translate,
  config: RentTrackerStepConfig,
  isCompleted: boolean,
  values: Record<string, string>,
) {
  // A completed step keeps the normal texts when its config has no completedTexts. The chosen
  // value is a key prefix under which both a title and a subtitle are looked up.
  const group = (isCompleted && config.completedTexts) || config.texts;
  return { title: t(`${group}.title`, values), subtitle: t(`${group}.subtitle`, values) };
}

function createStepsForPayments(t: Translate, inputs: TrackerInputs) {
  const {
    integrationType,
    bill,
    payments,
    estimatedPayments = [],
    useCompletedCopy = false,
  } = inputs;
  // The order of this array sets the order of the steps, whatever order the payments arrive in.
  // createSteps counts on down payments coming first when it places the property step. A payment
  // of another category gets no step.
  const rows = [DOWN_PAYMENT, ADDITIONAL_DOWN_PAYMENT, REPAYMENT].flatMap((category) => {
    const isOfCategory = (payment: PaymentStatusFull) => payment.category === category;
    const estimates = estimatedPayments.filter(isOfCategory);
    // Estimates are matched by position within the category, not by id: the second repayment is
    // compared with the second estimated repayment. When there are fewer estimates than payments,
    // the rest get undefined and show an empty estimatedAmount.
    return payments
      .filter(isOfCategory)
      .map((payment, place) => ({ payment, estimate: estimates[place] }));
  });

  return rows.map(({ payment, estimate }, index): RentTrackerStep => {
    // Additional down payments share the repayment config; a plain down payment has its own.
    const config =
      configs[integrationType][payment.category === DOWN_PAYMENT ? 'downPayment' : 'repayment'];
    const isCompleted = useCompletedCopy && payment.status === PaymentStatusFullStatus.COMPLETE;
    // A payment with a zero or missing total gets an empty amount. The ordinal counts across the
    // categories, so with one down payment and two repayments the first repayment is number 2.
    const { title, subtitle } = getTexts(t, config, isCompleted, {
      amount: payment.totalAmountCents ? format(getCurrentAmount(payment)) : '',
      date: getStepDate(config, bill, payment),
      ordinal: ordinalSuffixFor(index + 1),
    });
    // Several payments can share one config id, so the index is added to keep the step ids
    // distinct.
    return {
      id: `${config.id}-${index}`,
      title: title + (payment.titleSuffix ?? ''),
      subtitle,
      lineItems: payment.includedFees,
      estimatedAmount: estimate
        ? t('estimatedAmount', { amount: format(estimate.totalAmountCents) })
        : '',
    };
  });
}

/** One step per payment, and one for the rent that goes to the property. */
export function createSteps(t: Translate, inputs: TrackerInputs): RentTrackerStep[] {
  const { integrationType, bill, payments, rentAmount, useCompletedCopy = false } = inputs;
  const steps = createStepsForPayments(t, inputs);
  // A missing or zero rent amount yields the payment steps alone, as does an early pay bill that
  // is out of range.
  if (!rentAmount || integrationType === BillStatusIntegrationType.EARLY_PAY_OUT_OF_RANGE)
    return steps;

  const { middleStep } = configs[integrationType];
  const isCompleted = useCompletedCopy && bill?.billStatus === BillStatusBillStatus.COMPLETE;
  const propertyStep = {
    id: middleStep.id,
    ...getTexts(t, middleStep, isCompleted, {
      amount: format(rentAmount),
      date: getStepDate(middleStep, bill),
    }),
    estimatedAmount: '',
  };
  // With early pay the user pays the property first, and Orva collects afterward.
  const place =
    integrationType === BillStatusIntegrationType.EARLY_PAY_DDA
      ? 0
      : payments.filter(({ category }) => category === DOWN_PAYMENT).length;
  // With one down payment and two repayments, place is 1 and the result is down payment, property,
  // repayment, repayment. Without a down payment place is 0 and the property step leads.
  return [...steps.slice(0, place), propertyStep, ...steps.slice(place)];
}
