import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import type { ProductConnection } from '@qvo/providers/api/codegen/models';
import { ProductConnectionProductType } from '@qvo/providers/api/codegen/schemas/productConnectionProductType';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useAuthentication } from '@qvo/providers/authentication/AuthenticationContext';
import { useEmbed } from '@qvo/providers/embed/EmbedProvider';
import { useEmbedIframeEvents } from '@qvo/providers/embed/useEmbedIframeEvents';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { useOnboardingProductStore } from '@qvo/stores/useOnboardingProductStore';
import { getLogger } from '@qvo/utils/logger';
import { useSingleFlight } from '@qvo/utils/useSingleFlight';

import { useCleanupBillsOnboarding } from './useCleanupBillsOnboarding';
import { stopMountedInitializers } from './useInitializeBillsOnboarding';
import { useWaitForRender } from './useWaitForRender';

const logger = getLogger('useLeaveBills');

/** The product to return to, for a customer who has no household bill. */
function findOtherProduct(connections: readonly ProductConnection[]) {
  if (
    connections.some(({ productType }) => productType === ProductConnectionProductType.MULTI_BILL)
  ) {
    return undefined;
  }
  return (
    connections.find(({ status }) => status === ProductConnectionStatus.ACTIVE) ?? connections[0]
  );
}

/** Leaves the bills sign-up for home. A rent customer gets their own product back. */
export function useLeaveBills() {
  const { user } = useAuthentication();
  const product = useProduct();
  const { refetch } = useAccount({ enabled: false });
  const waitForRender = useWaitForRender();
  const { cleanup } = useCleanupBillsOnboarding();

  const returnTo = async ({ categoryType, productType }: ProductConnection) => {
    // The overrides go first: while one is set, the product handler keeps restoring it.
    await Promise.all([
      product.clearCategoryTypeOverride(),
      product.clearProductTypeOverride(),
    ]).catch((error) => logger.warn('Could not clear the product overrides', undefined, error));
    product.setCategoryType(categoryType);
    product.setProductType(productType);
    useOnboardingProductStore.getState().clear();
  };

  return useSingleFlight(async () => {
    // After a failed refetch this is the cached account.
    const account = user ? (await refetch()).data : undefined;
    stopMountedInitializers();
    await cleanup();

    const other = findOtherProduct(account?.productConnections ?? []);
    if (other) await returnTo(other);
    // Home's guard must see the new flow first, or it sends the user straight back here.
    await waitForRender();
    router.dismissAll();
    router.replace(Screens.HOME);
  });
}

/** Ends the sign-up: closes the partner's frame when embedded, otherwise leaves for home. */
export function useDismissBills() {
  const { isEmbed } = useEmbed();
  const { fireEmbedClosed } = useEmbedIframeEvents();
  const leaveBills = useLeaveBills();
  return isEmbed ? fireEmbedClosed : () => void leaveBills();
}
