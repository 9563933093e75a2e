import type { QueryKey } from '@tanstack/react-query';
import { useCallback } from 'react';

import { getGetBillStatusesQueryKey } from '../codegen/bills/bills';
import type { ParamsOf } from '../codegen/endpoints';
import { ProductConnectionProductType } from '../codegen/schemas/productConnectionProductType';
import { useInvalidateQueryPrefixes } from './useInvalidateQueryPrefixes';

const PAYMENT_STATUS_PATH = /\/payment\/[^/]+\/status$/;

/** Such a response holds the payments of every bill, whichever bill its path names. */
export function isMultiBillPaymentStatusKey([path, params]: QueryKey): boolean {
  const { product } = (params ?? {}) as ParamsOf<'paymentStatus'>;
  return (
    PAYMENT_STATUS_PATH.test(String(path)) && product === ProductConnectionProductType.MULTI_BILL
  );
}

/** Refetches the household bills and their payments. Await it after changing any one bill. */
export function useInvalidateMultiBillQueries() {
  const invalidateQueryPrefixes = useInvalidateQueryPrefixes();

  return useCallback(
    () => invalidateQueryPrefixes([getGetBillStatusesQueryKey()], isMultiBillPaymentStatusKey),
    [invalidateQueryPrefixes],
  );
}
