import type { TFunction } from 'i18next';

import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { TransactionTransactionStatus } from '@qvo/providers/api/codegen/schemas/transactionTransactionStatus';
import { formatLocalDate } from '@qvo/utils/dates';
import { capitalizeFirstLetter } from '@qvo/utils/text';

export function getFirstFailedTransaction(payment: PaymentStatusFull | undefined) {
  return payment?.transactions?.find(
    ({ transactionStatus }) => transactionStatus === TransactionTransactionStatus.FAILURE,
  );
}

/** The method that was declined and the day of the attempt. Stored funds are not named. */
export function describeFailedAttempt(payment: PaymentStatusFull | undefined, t: TFunction) {
  const failed = getFirstFailedTransaction(payment);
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
