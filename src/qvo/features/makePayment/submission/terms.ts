import type { Read } from '@qvo/providers/api/reads';

import type { PaymentVisit } from './resultParams';

/** The reads that decide what a payment costs, and which request makes it. */
export function getAmountTerms({ data, flags, options: { call } }: PaymentVisit): Read[] {
  switch (call.kind) {
    case 'fees':
      return [data.feesRead];
    case 'outstandingBalance':
      return data.balanceReads;
    case 'installments':
      return data.paymentReads;
    default:
      return [
        ...data.paymentReads,
        ...data.comparisonReads,
        ...data.fundsReads,
        // The server adds enforced fees to a first payment, whether or not the screen lists them.
        ...(flags.isRepayment ? [] : [data.feesRead, ...data.ddaReads]),
        ...(flags.isMultiBill || flags.isDownPayment ? data.billReads : []),
      ];
  }
}
