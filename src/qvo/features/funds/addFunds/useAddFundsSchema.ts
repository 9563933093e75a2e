/*
 * Builds the validation schema for the deposit amount, with translated messages that name the
 * limits.
 */
import { useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { z } from 'zod';

import { formatDollarAmount } from '@qvo/utils/money';

import { typedAmount } from '../transfer/typedAmount';

const format = (cents: number) => formatDollarAmount(cents, { showCents: false });

/** All amounts are in cents. `maximum` limits the balance, not the deposit. */
export function useAddFundsSchema(maximum: number, minimum: number, currentTotal: number) {
  const { t } = useTranslation('addFunds');
  return useMemo(() => {
    const tooSmall = t('inlineError.minimumAmount', { minimumAmount: format(minimum) });
    const tooLarge = t('inlineError.maxBalanceExceeded', { maxAmount: format(maximum) });
    // The balance already held reduces what may be added: with a maximum of 100000 and a total of
    // 30000, up to 70000 passes, while the message still names 100000. Input that yields no number
    // gets the minimum message.
    return z.object({
      amount: typedAmount.pipe(
        z
          .number({ error: tooSmall })
          .min(minimum, tooSmall)
          .max(maximum - currentTotal, tooLarge),
      ),
    });
  }, [t, maximum, minimum, currentTotal]);
}
