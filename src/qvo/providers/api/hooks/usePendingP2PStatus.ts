/*
 * Takes the pending product connection and, if its biller is of the P2P type and has an account
 * id, requests that connection's status.
 */
import { useGetP2PConnectionStatus } from '../codegen/billers/billers';
import { BillerConnectionBillerType } from '../codegen/schemas/billerConnectionBillerType';
import { ProductConnectionStatus } from '../codegen/schemas/productConnectionStatus';
import useProductConnection from './useProductConnection';

/** How far along the landlord of a pending connection is; nothing for other kinds of property. */
export function usePendingP2PStatus() {
  const { productConnection } = useProductConnection(ProductConnectionStatus.PENDING);
  const { billerAccountPublicId, billerType, billerAddress } =
    productConnection?.billerConnection ?? {};
  const enabled = billerType === BillerConnectionBillerType.P2P && Boolean(billerAccountPublicId);
  const { data, isLoading } = useGetP2PConnectionStatus(
    { billerAccountPublicId },
    { query: { enabled } },
  );
  // Checking `enabled` again keeps a status that is still cached from showing for another kind of
  // property, and turns false into undefined.
  return { p2pConnectionStatus: (enabled && data) || undefined, billerAddress, isLoading };
}
