/*
 * Reads the bill-pay configuration for the current account and renames the query's state for
 * callers. The request waits for an account id, even when enabled is true.
 */
import { useGetBillPayConfiguration } from '@qvo/providers/api/codegen/bills/bills';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';

/** Which corrections of the rent amount the server allows. */
export function useBillPayConfiguration({ enabled = true }: { enabled?: boolean } = {}) {
  const { billerAccountPublicId } = useAccount();
  const { data, isLoading, isError, error, refetch } = useGetBillPayConfiguration(
    { billerAccountPublicId },
    { query: { enabled: enabled && Boolean(billerAccountPublicId) } },
  );
  return {
    billPayConfiguration: data,
    isBillConfigLoading: isLoading,
    isBillConfigError: isError,
    billConfigError: error,
    refetch,
  };
}
