import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { PaymentStatusFullStatus } from '@qvo/providers/api/codegen/schemas/paymentStatusFullStatus';

import { getDateTimeFromISO } from '../dates';

const NOT_INSTALLMENTS: readonly (PaymentStatusFullCategory | undefined)[] = [
  PaymentStatusFullCategory.DOWN_PAYMENT,
  PaymentStatusFullCategory.MMF,
];

export const isDue = (date?: string) => getDateTimeFromISO(date).toMillis() <= Date.now();

/** In the order in which the server charges them, whichever one a screen was opened for. */
export const getUnpaidInstallments = (payments: readonly PaymentStatusFull[]) =>
  payments.filter(
    ({ category, status }) =>
      !NOT_INSTALLMENTS.includes(category) && status !== PaymentStatusFullStatus.COMPLETE,
  );

/** How many of the installments are paid before their time. */
export const countPaidAhead = (installments: readonly PaymentStatusFull[]) =>
  installments.filter(({ dueDate }) => !isDue(dueDate)).length;
