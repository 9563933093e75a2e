/*
 * Turns one household bill and its payments into the values that its service issue texts
 * interpolate: amounts, payment method labels, dates and retry cutoffs. For each category it
 * settles on a single current payment, and the amount and method of that category both come from
 * it, so a text cannot mix two months. The two cutoffs read the failed payment instead and stay
 * empty when nothing failed. Nothing here changes the context that is passed in.
 */
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { PaymentStatusFullStatus } from '@qvo/providers/api/codegen/schemas/paymentStatusFullStatus';
import {
  formatLocalDate,
  formatSettlementDate,
  getDateTimeFromISO,
  getISOdateInTimezone,
} from '@qvo/utils/dates';
import { formatDollarAmount } from '@qvo/utils/money';
import { getLatestFailedTransaction } from '@qvo/utils/payments';
import { getCurrentAmount } from '@qvo/utils/payments/getCurrentAmount';
import { capitalizeFirstLetter } from '@qvo/utils/text';

import { cardTypeByPaymentMethodType } from '../cardTypeByPaymentMethodType';
import {
  findFailedPayment,
  getOutstandingCents,
  type MultiBillServiceIssueContext,
} from './MultiBillServiceIssueContext';

const { DOWN_PAYMENT, REPAYMENT } = PaymentStatusFullCategory;
const RETRY_HOURS = 6;

/** A failed first payment is retried for a day, rounded to the nearest hour. */
export function findDpCutoff(context: MultiBillServiceIssueContext) {
  // The extra 30 minutes before cutting to the hour make this round to the nearest hour instead of
  // down. A failure at 15:29 UTC becomes 15:59 the next day and is cut to 15:00, while one at
  // 15:30 becomes 16:00 and stays there.
  const failedAt = getLatestFailedTransaction(findFailedPayment(context, DOWN_PAYMENT))?.dtCreated;
  if (!failedAt) return undefined;
  return getISOdateInTimezone(failedAt).plus({ days: 1, minutes: 30 }).startOf('hour');
}

function formatRpCutoff(context: MultiBillServiceIssueContext) {
  const dueDate = findFailedPayment(context, REPAYMENT)?.dueDate;
  // The cutoff is the day after the due date, so a payment due on 2026-03-05 gives "Mar 6".
  // Without a failed repayment or a due date the result is undefined.
  return dueDate && getDateTimeFromISO(dueDate).plus({ days: 1 }).toFormat('MMM d');
}

function getMethodLabel(payment: PaymentStatusFull | undefined) {
  if (!payment?.paymentMethod) return undefined;
  const { paymentMethodType: type, paymentMethodId = '' } = payment.paymentMethod;
  // A type without an entry in the table is still worded as "card".
  const cardType = type ? (cardTypeByPaymentMethodType[type] ?? 'card') : '';
  return `${capitalizeFirstLetter(cardType)} ${paymentMethodId}`;
}

export function getMultiBillTranslationOptions(context: MultiBillServiceIssueContext) {
  const { bill, defaultPaymentMethod } = context;
  const ofCategory = (wanted: string) =>
    bill.payments.filter(({ category }) => category === wanted);
  const isOpen = ({ status }: PaymentStatusFull) => status !== PaymentStatusFullStatus.COMPLETE;

  // The payments of two months can be open. The buttons are about the one that failed.
  const findCurrent = (wanted: typeof DOWN_PAYMENT | typeof REPAYMENT) =>
    findFailedPayment(context, wanted) ?? ofCategory(wanted).find(isOpen);
  const downPayment = findCurrent(DOWN_PAYMENT);
  const repayment = findCurrent(REPAYMENT);
  // The filter in ofCategory has already made a new array, so sorting in place leaves
  // bill.payments in its order. A payment without a due date sorts first.
  const [earliest] = ofCategory(DOWN_PAYMENT).sort((a, b) =>
    (a.dueDate ?? '').localeCompare(b.dueDate ?? ''),
  );

  return {
    billerName: bill.billerName,
    downPaymentAmount: formatDollarAmount(getCurrentAmount(downPayment)),
    earliestDownPaymentAmount: formatDollarAmount(earliest?.totalAmountCents),
    earliestDownPaymentMethod: getMethodLabel(earliest) ?? defaultPaymentMethod,
    repaymentAmount: formatDollarAmount(getCurrentAmount(repayment)),
    downPaymentMethod: getMethodLabel(downPayment) ?? defaultPaymentMethod,
    repaymentMethod: getMethodLabel(repayment) ?? defaultPaymentMethod,
    outstandingBalanceAmount: formatDollarAmount(getOutstandingCents(context)),
    dueDate: formatLocalDate(bill.billDueDate),
    hours: RETRY_HOURS,
    rpCutoff: formatRpCutoff(context),
    dpCutoff: formatSettlementDate(findDpCutoff(context)?.toISO()),
    nextDownpaymentDate: formatLocalDate(bill.overlappingDpDate ?? downPayment?.dueDate),
  };
}
