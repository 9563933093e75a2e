import { useTranslation } from 'react-i18next';

import { toMembershipFeeLine } from '@qvo/features/fees/toMembershipFeeLine';
import { RentTrackerContainer } from '@qvo/features/rentTracker/RentTrackerContainer';
import { formatDollarAmount } from '@qvo/utils/money';

import type { useEarlyPayCharge } from './useEarlyPayCharge';

/** The month's payments, with the first one at the amount that the button charges. */
export function EarlyPayTracker({ earlyPay }: { earlyPay: ReturnType<typeof useEarlyPayCharge> }) {
  const { t } = useTranslation('confirmRent');
  const { t: tPayment } = useTranslation('makePayment');
  const { payments, downPayment, amount, fees } = earlyPay;

  const feeLines = fees.map(({ dueDate, baseAmountCents }) => ({
    label: toMembershipFeeLine(tPayment, { dueDate }).displayTitle ?? '',
    amount: formatDollarAmount(baseAmountCents),
  }));
  // The amount is already without the part that has been paid.
  const schedule = payments?.map((row) =>
    row === downPayment && amount > 0
      ? { ...row, totalAmountCents: amount, totalAmountPaidCents: 0, includedFees: feeLines }
      : row,
  );

  return (
    <RentTrackerContainer
      schedule={schedule}
      header={t('rentTrackerHeaderEarlyPay')}
      showEstimatedAmount
      testID="confirm-rent-payment-tracker"
    />
  );
}
