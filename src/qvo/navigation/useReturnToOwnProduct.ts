import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import { useCleanupBillsOnboarding } from '@qvo/providers/api/hooks/useCleanupBillsOnboarding';
import { useAuthentication } from '@qvo/providers/authentication/AuthenticationContext';
import { isAccountsOwn, isBill } from '@qvo/providers/product/decideProduct';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { useAccountProducts } from '@qvo/providers/product/useAccountProducts';
import { isMultiBillCategoryType } from '@qvo/utils/payments/bills';
import { useSingleFlight } from '@qvo/utils/useSingleFlight';

import { router } from './router';
import { Screens } from './types';
import { useOwnProduct } from './useOwnProduct';
import { useWaitForRender } from './useWaitForRender';

/** Leaves a sign-up for home, in the product that the customer had before it, if any. */
export function useReturnToOwnProduct() {
  const { user } = useAuthentication();
  const { categoryType, setCategoryType, setStarted } = useProduct();
  const { account } = useAccountProducts();
  const own = useOwnProduct();
  const waitForRender = useWaitForRender();
  const { cleanup } = useCleanupBillsOnboarding();

  return useSingleFlight(async () => {
    await cleanup();

    if (own) {
      // A bill that was connected meanwhile would otherwise win over the customer's own product.
      const isStarted = !isAccountsOwn(own, account);
      setStarted(isStarted ? { categoryType: own, userId: user?.id } : undefined);
      setCategoryType(own);
    }
    // Home's guard must see the new flow first, or it sends the user straight back here.
    await waitForRender();
    router.dismissAll();
    // Home would pass a bills customer on, after counting a view that nobody had.
    const hasBills =
      isMultiBillCategoryType(own ?? categoryType) &&
      account.connections.some(
        (each) => isBill(each) && each.status === ProductConnectionStatus.ACTIVE,
      );
    router.replace(hasBills ? Screens.BILLS : Screens.HOME);
  });
}
