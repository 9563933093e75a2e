/*
 * Ties the shared confirmation flow to one bill: it supplies the bill's data, a way to read its
 * state again and the queries to refresh afterwards. The result is that flow's own, with the plan
 * flag replaced by one judged on the payments passed in.
 */
import { useFullOrvaZeroDownpayment } from '@qvo/experimentation/eligibility/useFullOrvaZeroDownpayment';
import { useFullOrvaConfirmation } from '@qvo/features/reviewPayments/useFullOrvaConfirmation';
import { Screens } from '@qvo/navigation/types';
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { useInvalidateMultiBillQueries } from '@qvo/providers/api/hooks/useInvalidateMultiBillQueries';
import { useInvalidateQueryPrefixes } from '@qvo/providers/api/hooks/useInvalidateQueryPrefixes';
import { useMultiBillStatus } from '@qvo/providers/api/hooks/useMultiBillStatus';
import type { Read } from '@qvo/providers/api/reads';
import { getMonthNameFromDate } from '@qvo/utils/dates';
import { isBillSubmitted } from '@qvo/utils/payments/isSubmitted';
import { isZeroDownSchedule } from '@qvo/utils/payments/isZeroDownSchedule';

export function useBillConfirmation(
  billerAccountPublicId: string | undefined,
  payments: PaymentStatusFull[],
  terms: Read[],
) {
  const { bill, refetch } = useMultiBillStatus(billerAccountPublicId);
  const account = useFullOrvaZeroDownpayment(true);
  const invalidateQueryPrefixes = useInvalidateQueryPrefixes();
  const invalidateMultiBillQueries = useInvalidateMultiBillQueries();

  const confirmation = useFullOrvaConfirmation({
    terms,
    billerAccountPublicId,
    multiBill: bill,
    payType: bill?.orvaVozezarePayType,
    month: getMonthNameFromDate(bill?.billDueDate),
    texts: 'ccOaReviewPayments',
    isStarted: Boolean(bill && isBillSubmitted(bill)),
    // Reads the bill again instead of using the one from the last render, which may predate the
    // payment. With throwOnError a failed read rejects, so it can't pass for "not started". A bill
    // that is gone from the list counts as not started.
    readIsStarted: async () => {
      const { data } = await refetch({ throwOnError: true });
      const reread = data?.find((each) => each.billerAccountPublicId === billerAccountPublicId);
      return Boolean(reread && isBillSubmitted(reread));
    },
    refresh: () =>
      Promise.all([invalidateQueryPrefixes([account.queryKey]), invalidateMultiBillQueries()]),
    exit: Screens.BILLS,
  });

  // The account's flag is judged on its current biller account, which may be the rent.
  const hasPlan = account.isFullOrvaUser && isZeroDownSchedule(payments);
  // Stands after the spread so that it wins over a flag of the same name. Once confirmed it stays
  // true, even if the account or the payments change on a refresh.
  return { ...confirmation, isFullOrvaUser: hasPlan || confirmation.isConfirmed };
}
