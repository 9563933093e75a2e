import type { ProductConnection } from '@qvo/providers/api/codegen/models';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { ProductConnectionProductType } from '@qvo/providers/api/codegen/schemas/productConnectionProductType';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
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

const { SPLIT_RENT } = ProductConnectionCategoryType;
const { MULTI_BILL, RENT } = ProductConnectionProductType;
const { ACTIVE } = ProductConnectionStatus;
const isBill = ({ productType }: ProductConnection) => productType === MULTI_BILL;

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

    const connections = account?.productConnections ?? [];
    const own = findOwnProduct(connections, product.categoryType);
    if (own) {
      // A bill that was connected meanwhile would otherwise win over the customer's own product.
      const hasNewBill = own.productType !== MULTI_BILL && connections.some(isBill);
      // The overrides go first: while one is set, the product handler keeps restoring it.
      await Promise.all(
        hasNewBill
          ? [
              product.setCategoryTypeOverride(own.categoryType ?? SPLIT_RENT),
              product.setProductTypeOverride(own.productType ?? RENT),
            ]
          : [product.clearCategoryTypeOverride(), product.clearProductTypeOverride()],
      ).catch((error) => logger.warn('Could not clear the product overrides', undefined, error));
      product.setCategoryType(own.categoryType);
      product.setProductType(own.productType);
      useOnboardingProductStore.getState().clear();
    }
    // Home's guard must see the new flow first, or it sends the user straight back here.
    await waitForRender();
    router.dismissAll();
    // Home would pass a bills customer on, after counting a view that nobody had.
    const current = own ?? connections.find(({ status }) => status === ACTIVE);
    router.replace(current && isBill(current) ? Screens.BILLS : Screens.HOME);
  });
}
