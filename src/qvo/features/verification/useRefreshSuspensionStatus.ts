import { useQueryClient } from '@tanstack/react-query';

import { getSuspensionVerificationStatusQueryKey } from '@qvo/providers/api/codegen/account/account';
import { useProduct } from '@qvo/providers/product/ProductProvider';

/** Refetches the status even if no screen is subscribed to it. */
export function useRefreshSuspensionStatus() {
  const queryClient = useQueryClient();
  const { categoryType } = useProduct();
  return () =>
    queryClient.invalidateQueries({
      queryKey: getSuspensionVerificationStatusQueryKey({ categoryType }),
      refetchType: 'all',
    });
}
