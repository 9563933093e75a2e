/*
 * Pairs a check for a landlord connection with a status request that the caller starts, so
 * mounting the hook sends no status request.
 */
import { useGetP2PConnectionStatus } from '@qvo/providers/api/codegen/billers/billers';
import { BillerConnectionBillerType } from '@qvo/providers/api/codegen/schemas/billerConnectionBillerType';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import useProductConnection from '@qvo/providers/api/hooks/useProductConnection';

/** Reads the pending connection's landlord status on demand. Without one, nothing is requested. */
export function usePendingLandlordStatus() {
  const { productConnection } = useProductConnection(ProductConnectionStatus.PENDING);
  const { billerAccountPublicId, billerType } = productConnection?.billerConnection ?? {};
  const { refetch } = useGetP2PConnectionStatus(
    { billerAccountPublicId },
    { query: { enabled: false } },
  );
  return {
    hasLandlord: billerType === BillerConnectionBillerType.P2P,
    // An explicit refetch runs even on a disabled query, so the id has to be checked here. Without
    // an id this resolves to undefined.
    refetchStatus: async () => (billerAccountPublicId ? refetch() : undefined),
  };
}
