import { getGetOnboardingStatusQueryKey } from '@qvo/providers/api/codegen/account/account';
import type { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { useInvalidateQueryPrefixes } from '@qvo/providers/api/hooks/useInvalidateQueryPrefixes';
import { useAuthentication } from '@qvo/providers/authentication/AuthenticationContext';

import { decideStarted } from './decideProduct';
import { useProduct } from './ProductProvider';
import { useAccountProducts } from './useAccountProducts';

/** For a start button. Opening a link only suggests a product; the press takes it up. */
export function useStartProduct() {
  const { user } = useAuthentication();
  const { categoryType: current, started, setStarted } = useProduct();
  const { account } = useAccountProducts(Boolean(user));
  const invalidate = useInvalidateQueryPrefixes();

  return (categoryType: ProductConnectionCategoryType) => {
    // Some customers stay where they are, such as those with household bills.
    const next = decideStarted(categoryType, account);
    if (user && (!next || next === current)) return;
    setStarted({
      categoryType,
      userId: user?.id,
      from: user ? (started?.from ?? current) : undefined,
    });
    // The steps done so far in the customer's own sign-up decide whether there is a way back.
    void invalidate([getGetOnboardingStatusQueryKey({})]);
  };
}
