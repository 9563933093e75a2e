/*
 * Finds out whether a payment was taken by reading the server again and comparing the answer with
 * the data held in the visit. The kind of call decides what is read: unpaid fees, the outstanding
 * balance or the payment rows. The visit must still hold the values from before the charge, since
 * the differences are measured against them.
 */
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { callEndpoint } from '@qvo/providers/api/codegen/request';
import { PaymentStatusFullStatus } from '@qvo/providers/api/codegen/schemas/paymentStatusFullStatus';
import { ProductConnectionProductType } from '@qvo/providers/api/codegen/schemas/productConnectionProductType';
import { getAmountPaid, toRequestedProduct } from '@qvo/providers/api/hooks/usePaymentStatus';
import { getPaidAmount } from '@qvo/utils/payments/getPaidAmount';
import { getPaymentKey } from '@qvo/utils/payments/getPaymentKey';
import { isRefunded } from '@qvo/utils/payments/isRefunded';

import { getFirstPayments } from '../amounts/firstPayments';
import type { PaymentVisit } from './resultParams';

/**
 * A refunded row adds nothing, whatever was once paid on it.
 */
const sumPaid = (rows: PaymentStatusFull[]) =>
  rows.reduce((sum, row) => sum + (isRefunded(row) ? 0 : getPaidAmount(row)), 0);

function readPayments({ data, flags, searchParams }: PaymentVisit) {
  // Asks for the same product and month as the visit, with the month from the route ahead of the
  // loaded one.
  return callEndpoint('paymentStatus', {
    pathParams: { billerAccountPublicId: data.billerAccountPublicId },
    params: {
      product: flags.isMultiBill
        ? ProductConnectionProductType.MULTI_BILL
        : toRequestedProduct(data.productConnection?.categoryType),
      overrideBpMonth: searchParams.overrideBpMonth ?? data.paymentMonth,
    },
  });
}

async function readUnpaidFees({ data }: PaymentVisit) {
  const pathParams = { billerAccountPublicId: data.billerAccountPublicId };
  // Owed fees have their own endpoint during a reactivation. Otherwise the full list is preferred,
  // and the shorter one is used when that is absent.
  if (data.shouldHandleReactivation)
    return (await callEndpoint('getOwedMmfs', { pathParams })).unpaidMmfs;
  const { allUnpaidMmfs, unpaidMmfs } = await callEndpoint('getMmfEnforcement', { pathParams });
  return allUnpaidMmfs ?? unpaidMmfs;
}

/** Compares the server's state with the one at the press, to tell whether `amount` was taken. */
export async function hasGoneThrough(visit: PaymentVisit, amount: number): Promise<boolean> {
  const { data } = visit;
  const { call } = visit.options;
  switch (call.kind) {
    case 'fees': {
      const unpaidIds = (await readUnpaidFees(visit))?.map((fee) => fee.userPaymentPublicId);
      // Each fee must be gone from the unpaid list. Comparing with false matters: if the list is
      // missing, the result is undefined and the fees do not count as paid.
      return call.fees.every((fee) => unpaidIds?.includes(fee.userPaymentPublicId) === false);
    }
    case 'outstandingBalance': {
      const { totalAmount } = await callEndpoint('getOutstandingBalance', {});
      // With 100.00 due and 40.00 paid, the balance must be 60.00 or less. A missing total counts
      // as not paid.
      return totalAmount !== undefined && totalAmount <= visit.options.amountDue - amount;
    }
    case 'installments':
      // If 50.00 was paid at the press and 200.00 is now, a charge of 150.00 has gone through.
      return getAmountPaid(await readPayments(visit)) - data.amountPaid >= amount;
    default: {
      const { paymentData: before, liveFirstPayments } = data;
      const rows = await readPayments(visit);
      const firstPayments = getFirstPayments(rows, data.multiBill ?? data.billStatusData);
      // The row that a preview names may have been paid long ago, if this is an additional payment.
      if (liveFirstPayments && call.kind === 'payNow') {
        // Any growth of the total is enough here, and `amount` is not compared.
        return sumPaid(firstPayments) > sumPaid(liveFirstPayments);
      }
      // The row is matched by key against the one from the press. Without such a row, the first of
      // the first payments stands in.
      const row = before
        ? rows.find((each) => getPaymentKey(each) === getPaymentKey(before))
        : firstPayments[0];
      if (!row) return false;
      // A completed row is enough. Otherwise the paid part must have grown by at least `amount`.
      return (
        row.status === PaymentStatusFullStatus.COMPLETE ||
        getPaidAmount(row) - getPaidAmount(before) >= amount
      );
    }
  }
}
