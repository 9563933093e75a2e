import { buildAuthInfo } from '@qvo/features/payments/buildAuthInfo';
import {
  getGetBillDetailsQueryKey,
  getGetBillQueryKey,
  getGetVirtualCardDetailsV3QueryKey,
} from '@qvo/providers/api/codegen/bills/bills';
import { usePayNowV3 } from '@qvo/providers/api/codegen/payments/payments';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { useInvalidateQueryPrefixes } from '@qvo/providers/api/hooks/useInvalidateQueryPrefixes';

import type { MoveInOrder } from './useMoveInOrder';

type Order = Pick<MoveInOrder, 'baseCents' | 'billerAccountPublicId' | 'categoryType'>;

/** Charges the first payment; with an authentication id once more after the bank's challenge. */
export function usePayNow({ baseCents, billerAccountPublicId, categoryType }: Order) {
  const { billTransactionId } = useBillStatus();
  const { mutateAsync } = usePayNowV3();
  const invalidateQueryPrefixes = useInvalidateQueryPrefixes();

  return async (stripe3dsAuthId?: number) => {
    if (!billerAccountPublicId) throw new Error('Biller account public ID is missing');
    const account = { billerAccountPublicId };
    const reply = await mutateAsync({
      pathParams: account,
      params: { billTransactionId },
      data: {
        rentAmount: baseCents,
        authInfo: await buildAuthInfo(),
        stripe3dsAuthId,
        categoryType,
      },
    });
    void invalidateQueryPrefixes([
      getGetBillQueryKey(account),
      getGetBillDetailsQueryKey(account),
      getGetVirtualCardDetailsV3QueryKey(),
    ]);
    return reply;
  };
}
