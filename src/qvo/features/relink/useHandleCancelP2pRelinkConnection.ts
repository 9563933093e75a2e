/*
 * Finds the pending P2P connection in the loaded account and returns a handler that cancels it.
 * The handler reports through callbacks instead of throwing when the request fails: it either
 * calls onError, or refreshes the connection status and the account and then calls onSuccess.
 */
import { getGetAccountQueryKey } from '@qvo/providers/api/codegen/account/account';
import {
  getGetP2PConnectionStatusQueryKey,
  useCancelP2pRelinkConnection,
} from '@qvo/providers/api/codegen/billers/billers';
import { BillerConnectionBillerType } from '@qvo/providers/api/codegen/schemas/billerConnectionBillerType';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useInvalidateQueryPrefixes } from '@qvo/providers/api/hooks/useInvalidateQueryPrefixes';
import { getLogger } from '@qvo/utils/logger';

interface Callbacks {
  onSuccess?: () => void;
  /** Replaces `errorModal`. */
  onError?: () => void;
}

const logger = getLogger('useHandleCancelP2pRelinkConnection');

/** Cancels a pending relink to a landlord. The outcome is handled even after the caller unmounts. */
export function useHandleCancelP2pRelinkConnection({
  errorModal,
}: { errorModal?: () => void } = {}) {
  const { accountData } = useAccount();
  const { mutateAsync, isPending, isError } = useCancelP2pRelinkConnection();
  const invalidateQueryPrefixes = useInvalidateQueryPrefixes();

  const billerAccountPublicId = accountData?.productConnections?.find(
    ({ status, billerConnection }) =>
      status === ProductConnectionStatus.PENDING &&
      billerConnection?.billerType === BillerConnectionBillerType.P2P,
  )?.billerConnection?.billerAccountPublicId;

  // An onError passed as undefined also falls back to errorModal, because that is how parameter
  // defaults work.
  const handleCancelP2pRelinkConnection = async ({
    onSuccess,
    onError = errorModal,
  }: Callbacks = {}) => {
    // While the account is loading, or when it has no pending P2P connection, no request is sent
    // and the call ends as an error.
    if (!billerAccountPublicId) return onError?.();
    try {
      // Awaited rather than given callbacks through mutate, which React Query drops once the
      // component has unmounted.
      await mutateAsync({ pathParams: { billerAccountPublicId } });
    } catch (error) {
      logger.warn('Error canceling the relink', undefined, error);
      return onError?.();
    }
    // The account may have been refetched meanwhile, with the pending connection still in it.
    await invalidateQueryPrefixes([
      getGetP2PConnectionStatusQueryKey({ billerAccountPublicId }),
      getGetAccountQueryKey(),
    ]);
    // Runs after the invalidation has been awaited, so the caller does not move on ahead of it.
    onSuccess?.();
  };

  return { handleCancelP2pRelinkConnection, isLoading: isPending, isError };
}
