/*
 * Builds the zod schema that checks a withdrawal's amount against both limits, with translated
 * messages.
 */
import { useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { z } from 'zod';

import { formatDollarAmount } from '@qvo/utils/money';

import { typedAmount } from '../transfer/typedAmount';

const format = (cents: number) => formatDollarAmount(cents, { showCents: false });

/** Both amounts are in cents. The minimum itself is too little. */
export function useWithdrawFundsSchema({
  maximumAmount,
  minimumAmount,
}: {
  maximumAmount: number;
  minimumAmount: number;
}) {
  const { t } = useTranslation('withdrawFunds');
  return useMemo(() => {
    // An empty field is not a number, so it gets this message too. With a minimum of 50, 50 fails
    // and 51 passes; the maximum itself is allowed.
    const tooSmall = t('inlineError.minimumAmount', { minimumAmount: format(minimumAmount) });
    const tooLarge = t('inlineError.withdrawalLimit', { maximumAmount: format(maximumAmount) });
    return z.object({
      amount: typedAmount.pipe(
        z.number({ error: tooSmall }).gt(minimumAmount, tooSmall).max(maximumAmount, tooLarge),
      ),
    });
  }, [t, maximumAmount, minimumAmount]);
}
