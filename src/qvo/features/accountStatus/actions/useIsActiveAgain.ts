import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';

/** Asks the server whether a reactivation took effect. Rejects when the server cannot be reached. */
export function useIsActiveAgain() {
  const { billerAccountPublicId, refetch } = useAccount();
  return async () => {
    const { data } = await refetch({ throwOnError: true });
    return (data?.productConnections ?? []).some(
      ({ billerConnection, status }) =>
        billerConnection?.billerAccountPublicId === billerAccountPublicId &&
        status === ProductConnectionStatus.ACTIVE,
    );
  };
}
