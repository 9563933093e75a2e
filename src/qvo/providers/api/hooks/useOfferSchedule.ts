import { paymentsOfBill } from '@qvo/utils/payments/paymentsOfBill';

import type { ParamsOf } from '../codegen/endpoints';
import type { QueryOptionsOf } from '../codegen/hooks';
import type { PaymentStatusFull } from '../codegen/models';
import { extendResult } from '../extendResult';
import { usePaymentStatus } from './usePaymentStatus';

const POLL_MS = 2_000;

/**
 * The payments of an offer that is not accepted yet. The server works them out after the offer, so
 * one without payments is still loading, and is read again.
 */
export function useOfferSchedule(
  { billerAccountPublicId }: { billerAccountPublicId?: string },
  params: ParamsOf<'paymentStatus'> = {},
  queryOptions?: QueryOptionsOf<'paymentStatus'>,
) {
  const lacksPayments = (payments: PaymentStatusFull[] | undefined) =>
    payments !== undefined && paymentsOfBill(payments, billerAccountPublicId).length === 0;
  const schedule = usePaymentStatus(
    { billerAccountPublicId },
    { ...params, generalizedSchedule: true },
    {
      ...queryOptions,
      // One that has failed is repeated anyway, less and less often.
      refetchInterval: ({ state }) =>
        state.status === 'success' && lacksPayments(state.data) && POLL_MS,
    },
  );
  const { data, payments, isLoading } = schedule;
  const isIncomplete = lacksPayments(payments);
  return extendResult(schedule, {
    data: isIncomplete ? undefined : data,
    payments: isIncomplete ? undefined : payments,
    isLoading: isLoading || isIncomplete,
  });
}
