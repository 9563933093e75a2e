import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useCleanupBillsOnboarding } from '@qvo/providers/api/hooks/useCleanupBillsOnboarding';
import { useAuthentication } from '@qvo/providers/authentication/AuthenticationContext';
import { findOwnProduct } from '@qvo/providers/product/ownProduct';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { useOnboardingProductStore } from '@qvo/stores/useOnboardingProductStore';
import { getLogger } from '@qvo/utils/logger';
import { useSingleFlight } from '@qvo/utils/useSingleFlight';

import { router } from './router';
import { Screens } from './types';
import { useWaitForRender } from './useWaitForRender';

const logger = getLogger('useReturnToOwnProduct');

/** Leaves a sign-up for home, in the product that the customer had before it, if any. */
export function useReturnToOwnProduct() {
  const { user } = useAuthentication();
  const product = useProduct();
  const { refetch } = useAccount({ enabled: false });
  const waitForRender = useWaitForRender();
  const { cleanup } = useCleanupBillsOnboarding();

  return useSingleFlight(async () => {
    // After a failed refetch this is the cached account.
    const account = user ? (await refetch()).data : undefined;
    await cleanup();

    const own = findOwnProduct(account?.productConnections ?? [], product.categoryType);
    if (own) {
      // The overrides go first: while one is set, the product handler keeps restoring it.
      await Promise.all([
        product.clearCategoryTypeOverride(),
        product.clearProductTypeOverride(),
      ]).catch((error) => logger.warn('Could not clear the product overrides', undefined, error));
      product.setCategoryType(own.categoryType);
      product.setProductType(own.productType);
      useOnboardingProductStore.getState().clear();
    }
    // Home's guard must see the new flow first, or it sends the user straight back here.
    await waitForRender();
    router.dismissAll();
    router.replace(Screens.HOME);
  });
}
