import { getGetOnboardingStatusQueryKey } from '@qvo/providers/api/codegen/account/account';
import type { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { useInvalidateQueryPrefixes } from '@qvo/providers/api/hooks/useInvalidateQueryPrefixes';
import { useAuthentication } from '@qvo/providers/authentication/AuthenticationContext';

import { useProduct } from './ProductProvider';

/** For a start button. Opening a link only suggests a product; the press takes it up. */
export function useStartProduct() {
  const { user } = useAuthentication();
  const { categoryType: current, setStarted } = useProduct();
  const invalidate = useInvalidateQueryPrefixes();

  return (categoryType: ProductConnectionCategoryType) => {
    if (user && categoryType === current) return;
    setStarted({ categoryType, userId: user?.id });
    // The steps done so far in the customer's own sign-up decide whether there is a way back.
    void invalidate([getGetOnboardingStatusQueryKey({})]);
  };
}
