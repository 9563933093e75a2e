import { useFullOrvaZeroDownpayment } from '@qvo/experimentation/eligibility/useFullOrvaZeroDownpayment';
import { useFullOrvaConfirmation } from '@qvo/features/reviewPayments/useFullOrvaConfirmation';
import { Screens } from '@qvo/navigation/types';
import type { MultiBillStatus, PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { MultiBillStatusBillStatusGeneral } from '@qvo/providers/api/codegen/schemas/multiBillStatusBillStatusGeneral';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { useInvalidateMultiBillQueries } from '@qvo/providers/api/hooks/useInvalidateMultiBillQueries';
import { useInvalidateQueryPrefixes } from '@qvo/providers/api/hooks/useInvalidateQueryPrefixes';
import { useMultiBillStatus } from '@qvo/providers/api/hooks/useMultiBillStatus';
import type { Read } from '@qvo/providers/api/reads';
import { getMonthNameFromDate } from '@qvo/utils/dates';

const { DOWN_PAYMENT, REPAYMENT } = PaymentStatusFullCategory;
const STARTED: readonly (string | undefined)[] = [
  MultiBillStatusBillStatusGeneral.SUBMITTED,
  MultiBillStatusBillStatusGeneral.COMPLETE,
];
const isStarted = (bill: MultiBillStatus | undefined) => STARTED.includes(bill?.billStatusGeneral);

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
    month: getMonthNameFromDate(bill?.billDueDate),
    texts: 'ccOaReviewPayments',
    isStarted: isStarted(bill),
    readIsStarted: async () => {
      const { data } = await refetch({ throwOnError: true });
      return isStarted(data?.find((each) => each.billerAccountPublicId === billerAccountPublicId));
    },
    refresh: () =>
      Promise.all([invalidateQueryPrefixes([account.queryKey]), invalidateMultiBillQueries()]),
    exit: Screens.BILLS,
  });

  const count = (wanted: string) => payments.filter(({ category }) => category === wanted).length;
  // The account's flag is judged on its current biller account, which may be the rent.
  const hasPlan = account.isFullOrvaUser && count(DOWN_PAYMENT) === 0 && count(REPAYMENT) > 1;
  return { ...confirmation, isFullOrvaUser: hasPlan || confirmation.isConfirmed };
}
