import type { PaymentVisit } from './resultParams';

type Refetch = () => Promise<{ isError: boolean }>;

/** The reads that decide this payment's amount and have failed, so the screen may show a wrong one. */
export function getFailedAmountReads({ data, flags, searchParams, options }: PaymentVisit) {
  const { kind } = options.call;
  const isBillPayment = kind === 'payNow' || kind === 'charge';
  // The server adds enforced fees to a first payment, whether or not the screen lists them.
  const dependsOnFees = kind === 'fees' || (isBillPayment && !flags.isRepayment);

  const reads: Refetch[] = [];
  if (dependsOnFees && data.hasMmfFailed) {
    reads.push(
      searchParams.isReactivationFlow ? data.refetchReactivation : data.refetchEnforcement,
    );
  }
  // The bill decides which request makes a first payment.
  if (isBillPayment && flags.isDownPayment && data.hasBillFailed) reads.push(data.refetchBill);
  if (isBillPayment && data.hasLiveRowsFailed) reads.push(data.refetchLiveRows);
  if (isBillPayment && data.hasComparisonFailed) reads.push(data.refetchComparison);
  if (kind === 'outstandingBalance' && data.hasOutstandingBalanceFailed) {
    reads.push(data.refetchOutstandingBalance);
  }
  return reads;
}
