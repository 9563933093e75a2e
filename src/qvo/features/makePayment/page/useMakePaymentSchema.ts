/*
 * Builds the zod schema of the amount form, with translated messages for a custom amount that is
 * missing, too low or too high.
 */
import { useTranslation } from 'react-i18next';
import { z } from 'zod';

import { formatDollarAmount } from '@qvo/utils/money';

export interface AmountFormValues {
  amountToPay: string;
  /** Digits that count cents. */
  customAmount?: string;
}

export function useMakePaymentSchema({
  minAmount,
  maxAmount,
}: {
  /**
   * Both limits are in cents and inclusive.
   */
  minAmount: number;
  maxAmount: number;
}) {
  const { t } = useTranslation('makePayment');
  const tooLow = t('form.inlineError.minAmount', {
    minAmount: formatDollarAmount(minAmount, { showCents: false }),
  });
  // Text that is no number becomes NaN and fails both comparisons. The last check sits on the
  // object because customAmount may be absent unless amountToPay is 'custom'.
  return z
    .object({
      amountToPay: z.string(),
      customAmount: z
        .string()
        .refine((cents) => Number(cents) >= minAmount, tooLow)
        .refine((cents) => Number(cents) <= maxAmount, t('form.inlineError.maxAmount'))
        .optional(),
    })
    .refine(({ amountToPay, customAmount }) => amountToPay !== 'custom' || Boolean(customAmount), {
      message: tooLow,
      path: ['customAmount'],
    });
}
