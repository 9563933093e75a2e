import { useQueryClient } from '@tanstack/react-query';

import { getGetBillQueryKey } from '@qvo/providers/api/codegen/bills/bills';
import type { BillerConnectionBillerType } from '@qvo/providers/api/codegen/schemas/billerConnectionBillerType';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';

import { attempt } from '../useAcceptance';
import { useReportAcceptance } from '../useReportAcceptance';

export type OnAcceptOfferSuccess = (
  billerType: BillerConnectionBillerType | undefined,
) => Promise<void> | void;

/** What follows an accepted offer. Each part is done whatever becomes of the others. */
export function useFinishAcceptance(onAcceptOfferSuccess?: OnAcceptOfferSuccess) {
  const queryClient = useQueryClient();
  const { billerAccountPublicId, billerType } = useAccount();
  const reportAcceptance = useReportAcceptance();

  return async () => {
    if (billerAccountPublicId) {
      const queryKey = getGetBillQueryKey({ billerAccountPublicId });
      await attempt(() => queryClient.invalidateQueries({ queryKey }));
    }
    reportAcceptance({ autopay: true });
    await attempt(() => onAcceptOfferSuccess?.(billerType));
  };
}
