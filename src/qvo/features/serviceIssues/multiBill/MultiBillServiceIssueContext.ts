/*
 * Describes what the household-bill issues work with, a bill joined with its payments and
 * outstanding balance, and provides two lookups on it.
 */
import type { AnalyticsService } from '@qvo/analytics/types';
import type {
  AccountData,
  MultiBillStatus,
  OutstandingBalanceSummary,
  PaymentStatusFull,
} from '@qvo/providers/api/codegen/models';
import type { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { isLatestTransactionFailed } from '@qvo/utils/payments';

export interface MultiBillServiceIssueContext {
  id: string;
  bill: MultiBillStatus & {
    payments: PaymentStatusFull[];
    /**
     * One entry of the summary's breakdown list, not the whole summary.
     */
    outstandingBalance?: NonNullable<OutstandingBalanceSummary['outstandingBreakdownList']>[number];
  };
  account?: AccountData;
  /** The default card, such as "Debit 1234". */
  defaultPaymentMethod: string;
  analytics: Pick<AnalyticsService, 'logEvent'>;
  openChatbot: () => void;
}

/**
 * Returns the first match in list order, or undefined if no payment of that category has a failed
 * latest transaction.
 */
export function findFailedPayment(
  { bill }: MultiBillServiceIssueContext,
  category: PaymentStatusFullCategory,
) {
  return bill.payments.find(
    (payment) => payment.category === category && isLatestTransactionFailed(payment),
  );
}

/**
 * Missing amounts count as 0: entries of 1200, none and 300 cents give 1500. Without a balance the
 * sum is 0.
 */
export const getOutstandingCents = ({ bill }: MultiBillServiceIssueContext) =>
  (bill.outstandingBalance?.amountBreakdownList ?? []).reduce(
    (sum, { amountCents }) => sum + (amountCents ?? 0),
    0,
  );
