/*
 * Builds the zod schema that checks a custom amount in cents, with translated messages. The schema
 * is memoized and rebuilt when a limit or the translation function changes.
 */
import { useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { z } from 'zod';

import { toCents } from '@qvo/utils/money';

import { formatAmount } from '../formatAmount';

export const MOVE_IN_CUSTOM_AMOUNT_DOLLAR_MIN = 25;

interface Limits {
  /** In cents. */
  maximumAmount: number;
  /** In dollars. */
  minimumAmount: number;
}

export function useCustomPaymentScreenSchema({ maximumAmount, minimumAmount }: Limits) {
  const { t } = useTranslation('makeInstallmentPayment');
  return useMemo(() => {
    // Only the minimum needs converting: 25 dollars become 2500 cents, so 2499 is refused.
    const minimumCents = toCents(minimumAmount);
    const tooLow = t('customPayment.error.tooLow', { minimumAmount: formatAmount(minimumCents) });
    const tooHigh = t('customPayment.error.tooHigh', {
      maximumAmount: formatAmount(maximumAmount),
    });
    // A missing or non-numeric value gets the same message as one that is too low.
    return z.object({
      customAmount: z.number(tooLow).min(minimumCents, tooLow).max(maximumAmount, tooHigh),
    });
  }, [maximumAmount, minimumAmount, t]);
}
