import { useGetP2PConnectionStatus } from '@qvo/providers/api/codegen/billers/billers';
import { BillerConnectionBillerType } from '@qvo/providers/api/codegen/schemas/billerConnectionBillerType';
import type { P2PConnectionStatusFlow } from '@qvo/providers/api/codegen/schemas/p2PConnectionStatusFlow';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import useProductConnection from '@qvo/providers/api/hooks/useProductConnection';
import { getUnanswered } from '@qvo/providers/api/reads';
import { useIsReadyOnce } from '@qvo/utils/useIsReadyOnce';

/**
 * Whether a reapply or relink has reached the landlord. The step provider reads its list once, so
 * a layout mounts it only when `isReady`, which then stays true.
 */
export function useLandlordProgress(flow: P2PConnectionStatusFlow) {
  const { productConnection } = useProductConnection(ProductConnectionStatus.PENDING);
  const { billerAccountPublicId, billerType } = productConnection?.billerConnection ?? {};
  const query = useGetP2PConnectionStatus(
    { billerAccountPublicId },
    { query: { enabled: Boolean(billerAccountPublicId) } },
  );
  const { data } = query;
  const unread = billerType === BillerConnectionBillerType.P2P ? getUnanswered(query) : [];
  return {
    unread,
    isLandlordInvited: data?.flow === flow && Boolean(data.step),
    isReady: useIsReadyOnce(unread.length === 0),
  };
}
