import { getGetBillQueryKey } from '@qvo/providers/api/codegen/bills/bills';
import { getPaymentStatusQueryKey } from '@qvo/providers/api/codegen/payments/payments';
import type { BillerConnectionBillerType } from '@qvo/providers/api/codegen/schemas/billerConnectionBillerType';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useInvalidateQueryPrefixes } from '@qvo/providers/api/hooks/useInvalidateQueryPrefixes';

import { attempt } from '../useAcceptance';
import { useReportAcceptance } from '../useReportAcceptance';

export type OnAcceptOfferSuccess = (
  billerType: BillerConnectionBillerType | undefined,
) => Promise<void> | void;

/** What follows an accepted offer. Each part is done whatever becomes of the others. */
export function useFinishAcceptance(onAcceptOfferSuccess?: OnAcceptOfferSuccess) {
  const invalidate = useInvalidateQueryPrefixes();
  const { billerAccountPublicId, billerType } = useAccount();
  const reportAcceptance = useReportAcceptance();

  return async () => {
    if (billerAccountPublicId) {
      const account = { billerAccountPublicId };
      // The payments get their dates with the acceptance. Home shows them, so nobody waits here.
      void invalidate([getPaymentStatusQueryKey(account)]);
      await attempt(() => invalidate([getGetBillQueryKey(account)]));
    }
    reportAcceptance({ autopay: true });
    await attempt(() => onAcceptOfferSuccess?.(billerType));
  };
}
