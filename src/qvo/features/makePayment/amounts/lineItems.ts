/*
 * Builds the breakdown lines that match a payment call, from the payment's own lines and the
 * membership fees in the call. Fee lines come first when both are present.
 */
import type { TFunction } from 'i18next';

import { toMembershipFeeLine } from '@qvo/features/fees/toMembershipFeeLine';
import { sumMmfAmounts } from '@qvo/features/fees/useMmfEnforcement';
import type { LineItem, UnpaidMmf } from '@qvo/providers/api/codegen/models';
import { getDateTimeFromISO } from '@qvo/utils/dates';

import type { MakePaymentTemplateContext } from '../data/useMakePaymentContext';
import type { PaymentCall } from './amountDue';

const formatFeeMonth = ({ dueDate = '' }: UnpaidMmf) =>
  getDateTimeFromISO(dueDate).toFormat('MMM yyyy');

/** The breakdown of a call. It lists only what the call pays. */
export function getLineItems(
  call: PaymentCall,
  { flags, data, searchParams }: MakePaymentTemplateContext,
  t: TFunction<'makePayment'>,
): LineItem[] {
  if (flags.isMMF || call.kind === 'outstandingBalance') return [];
  const ownLines = data.paymentData?.lineItems ?? [];
  // Past this point the remaining kinds of call all carry `fees`.
  if (call.kind === 'installments') return ownLines;

  const { fees } = call;
  const feeLines = fees.map(({ dueDate, baseAmountCents }) =>
    toMembershipFeeLine(t, { dueDate, amountCents: baseAmountCents }),
  );
  if (call.kind !== 'fees') return [...feeLines, ...ownLines];
  // Merging into a single line is reserved for manual payment of two or more fees; otherwise each
  // fee keeps its line.
  if (!searchParams.isMmfManualPay || fees.length < 2) return feeLines;

  // The range is taken from the first and last entries, so it relies on `fees` being in date
  // order.
  const months = fees.map(formatFeeMonth);
  return [
    {
      ...feeLines[0],
      amountCents: sumMmfAmounts(fees),
      // Its explanation names the fee of one month.
      modelCategory: undefined,
      displayTitle: t('membershipFeesLabel'),
      subtitle: `${months[0]} - ${months.at(-1)}`,
    },
  ];
}
