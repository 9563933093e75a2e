import { useQueryClient } from '@tanstack/react-query';

import { getSuspensionVerificationStatusQueryKey } from '@qvo/providers/api/codegen/account/account';
import { useProduct } from '@qvo/providers/product/ProductProvider';

/** Reads anew what a suspended customer has to do, also where no screen is watching it. */
export function useRefreshSuspensionStatus() {
  const queryClient = useQueryClient();
  const { categoryType } = useProduct();
  return () =>
    queryClient.invalidateQueries({
      queryKey: getSuspensionVerificationStatusQueryKey({ categoryType }),
      refetchType: 'all',
    });
}
