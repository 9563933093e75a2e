/*
 * Builds the callback to run after a payment, so that what shows the account, bills, balances or
 * payments loads the new state. It hands generated keys for the paid bill and for the account to
 * the shared invalidation, which compares just the first element of each key, the path. A
 * predicate adds the payment statuses that hold several bills.
 */
import { useCallback } from 'react';

import {
  getCancelAccountEligibilityQueryKey,
  getGetAccountQueryKey,
  getGetMmfEnforcementQueryKey,
} from '../codegen/account/account';
import {
  getGetBillDetailsQueryKey,
  getGetBillQueryKey,
  getGetBillStatusesQueryKey,
  getGetDdaDetailsQueryKey,
  getGetVirtualCardDetailsV3QueryKey,
} from '../codegen/bills/bills';
import {
  getGetOutstandingBalanceQueryKey,
  getPaymentStatusQueryKey,
  getPreviewPaymentBreakdownQueryKey,
} from '../codegen/payments/payments';
import { getGetFundsQueryKey } from '../codegen/wallet/wallet';
import { isMultiBillPaymentStatusKey } from './useInvalidateMultiBillQueries';
import { useInvalidateQueryPrefixes } from './useInvalidateQueryPrefixes';

interface PaidBill {
  billerAccountPublicId?: string;
  overrideBpMonth?: string;
  billTransactionId?: string;
}

/** Refetches everything that a payment changes. */
export function useInvalidatePaymentQueries({
  billerAccountPublicId,
  overrideBpMonth,
  billTransactionId,
}: PaidBill) {
  const invalidateQueryPrefixes = useInvalidateQueryPrefixes();

  // A status with several bills may be cached under another bill's path, which the key made from
  // `billerAccountPublicId` doesn't match, so the predicate is needed as well. The callback gets a
  // new identity when an id or the month changes.
  return useCallback(
    () =>
      invalidateQueryPrefixes(
        [
          getPaymentStatusQueryKey({ billerAccountPublicId }, { overrideBpMonth }),
          getGetFundsQueryKey(),
          getPreviewPaymentBreakdownQueryKey(),
          getGetAccountQueryKey(),
          getCancelAccountEligibilityQueryKey(),
          getGetBillQueryKey({ billerAccountPublicId }),
          getGetBillDetailsQueryKey({ billerAccountPublicId }),
          getGetOutstandingBalanceQueryKey(),
          getGetBillStatusesQueryKey(),
          getGetDdaDetailsQueryKey({ billTransactionId }),
          getGetVirtualCardDetailsV3QueryKey({ billTransactionId }),
          getGetMmfEnforcementQueryKey({ billerAccountPublicId }),
        ],
        isMultiBillPaymentStatusKey,
      ),
    [invalidateQueryPrefixes, billerAccountPublicId, overrideBpMonth, billTransactionId],
  );
}
