import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';

import { DateTime, getISOFormatDateString } from '../dates';

/** When the server is going to charge a payment by itself. A day that has passed promises nothing. */
export function getNextChargeDate(payment: PaymentStatusFull | undefined): string | undefined {
  const date = payment?.nextChargeDate ?? payment?.dueDate;
  return date && date >= getISOFormatDateString(DateTime.now()) ? date : undefined;
}
