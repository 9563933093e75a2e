import type { TFunction } from 'i18next';

import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { formatLocalDate } from '@qvo/utils/dates';
import { getLatestFailedTransaction } from '@qvo/utils/payments';
import { capitalizeFirstLetter } from '@qvo/utils/text';

/** The method that was declined last, and the day of the attempt. Stored funds are not named. */
export function describeFailedAttempt(payment: PaymentStatusFull | undefined, t: TFunction) {
  const failed = getLatestFailedTransaction(payment);
  if (!failed || failed.paymentMethodType === 'FUNDS') return undefined;
  const { paymentMethodType = '', paymentMethodId = '' } = failed;
  return {
    method: t('paymentMethod', {
      ns: 'paymentMethods',
      context: paymentMethodType,
      paymentMethodId,
      // The catalogue only words credit and debit cards.
      defaultValue: `${capitalizeFirstLetter(paymentMethodType)} {{paymentMethodId}}`,
    }),
    date: formatLocalDate(failed.transactionDate),
  };
}
