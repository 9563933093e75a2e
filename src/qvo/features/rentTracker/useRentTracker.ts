/*
 * Gathers the bill, its payments and the estimated schedule, and hands them to createSteps to get
 * the tracker's steps. A caller can preview a schedule or an amount that replaces what the server
 * gave. The result carries the loading flag and the error of the payment query beside the steps.
 */
import { useTranslation } from 'react-i18next';

import { BillStatusServiceIssueCode } from '@qvo/providers/api/codegen/schemas/billStatusServiceIssueCode';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { BillStatusIntegrationType, useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';

import { createSteps, type TrackedPayment } from './steps/createSteps';
import { useBalanceDifference } from './useBalanceDifference';

export interface RentTrackerOptions {
  /** The rent in cents, in place of the bill's balance. */
  overrideAmount?: number;
  /** A previewed schedule, in place of the bill's own. */
  schedule?: TrackedPayment[];
  integrationType?: BillStatusIntegrationType;
  useCompletedCopy?: boolean;
  showEstimatedAmount?: boolean;
}

export function useRentTracker({
  overrideAmount,
  schedule,
  integrationType = BillStatusIntegrationType.CLASSIC,
  useCompletedCopy,
  showEstimatedAmount,
}: RentTrackerOptions = {}) {
  const { t } = useTranslation('rentTracker');
  const { billerAccountPublicId } = useAccount();
  const { data: bill, balanceAmount } = useBillStatus();
  // The query is switched off when a schedule is passed in, since its payments would not be used.
  const status = usePaymentStatus({ billerAccountPublicId }, {}, { enabled: !schedule });
  const { estimatedPayments } = useBalanceDifference();

  const isLoading = !schedule && status.isLoading;
  const payments = schedule ?? status.payments;
  // Payments that are already there are still shown if a later fetch fails, with the error beside
  // them. A query that settles with neither payments nor an error goes on with an empty list,
  // which can still produce the property step.
  if (!payments && (isLoading || status.error))
    return { paymentSteps: [], isLoading, error: status.error };

  // The bill's issue code overrides the integrationType option, and createSteps then leaves out
  // the property step.
  const isOutOfRange = bill?.serviceIssueCode === BillStatusServiceIssueCode.EARLY_PAY_OUT_OF_RANGE;
  const paymentSteps = createSteps(t, {
    integrationType: isOutOfRange
      ? BillStatusIntegrationType.EARLY_PAY_OUT_OF_RANGE
      : integrationType,
    bill,
    payments: payments ?? [],
    rentAmount: overrideAmount || balanceAmount,
    estimatedPayments: showEstimatedAmount ? estimatedPayments : undefined,
    useCompletedCopy,
  });
  return { paymentSteps, isLoading, error: status.error };
}
