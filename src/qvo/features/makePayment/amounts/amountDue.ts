import { sumMmfAmounts } from '@qvo/features/fees/useMmfEnforcement';
import type {
  MultiBillStatus,
  OutstandingBalanceSummary,
  PaymentStatusFull,
  UnpaidMmf,
} from '@qvo/providers/api/codegen/models';
import { PaymentStatusFullStatus } from '@qvo/providers/api/codegen/schemas/paymentStatusFullStatus';
import { getAmountOwed } from '@qvo/utils/payments/getAmountOwed';
import { getPaidAmount } from '@qvo/utils/payments/getPaidAmount';

/** The request that a press on the pay button sends. */
export type PaymentCall =
  | { kind: 'fees'; fees: UnpaidMmf[] }
  | { kind: 'installments'; installments: PaymentStatusFull[] }
  | { kind: 'outstandingBalance' }
  /** `fees` are the unpaid membership fees that are collected with the payment. */
  | { kind: 'payNow' | 'charge'; fees: UnpaidMmf[] };

export interface AmountSources {
  paymentData?: PaymentStatusFull;
  comparisonTotalAmount?: number;
  outstandingBalance?: OutstandingBalanceSummary;
  multiBill?: MultiBillStatus;
  balanceAmount?: number;
}

interface RouteParams {
  paymentId?: string;
  rentAmount?: number;
  downpaymentDisplayAmount?: number;
}

export const isOpen = (payment: PaymentStatusFull | undefined): payment is PaymentStatusFull =>
  payment !== undefined && payment.status !== PaymentStatusFullStatus.COMPLETE;

/** What is still owed on the visit's payment, without membership fees. */
export function getBillAmountDue(sources: AmountSources, route: RouteParams): number {
  const { paymentData: payment, comparisonTotalAmount, multiBill, balanceAmount } = sources;
  if (payment?.status === PaymentStatusFullStatus.COMPLETE) return 0;

  const wholeBill = multiBill && !payment ? [route.rentAmount, balanceAmount] : [];
  const total = [
    comparisonTotalAmount,
    payment?.totalAmountCents,
    route.downpaymentDisplayAmount,
    ...wholeBill,
  ].find((amount = 0) => amount > 0);
  return Math.max(0, (total ?? 0) - getPaidAmount(payment));
}

/** The one amount, in cents, of the button, the totals, the request and the result page. */
export function amountDue(call: PaymentCall, sources: AmountSources, route: RouteParams): number {
  switch (call.kind) {
    case 'fees':
      return sumMmfAmounts(call.fees);
    case 'installments':
      return getAmountOwed(call.installments);
    case 'outstandingBalance':
      return sources.outstandingBalance?.totalAmount ?? 0;
    default: {
      // The named payment is gone once its month has ended, and "pay now" would pay the next one.
      if (route.paymentId && !sources.paymentData) return 0;
      // A charge names its payment by the row's ids, so without a row there is nothing to charge.
      if (call.kind === 'charge' && !sources.paymentData && !sources.multiBill) return 0;
      const billAmount = getBillAmountDue(sources, route);
      return billAmount > 0 ? billAmount + sumMmfAmounts(call.fees) : 0;
    }
  }
}
