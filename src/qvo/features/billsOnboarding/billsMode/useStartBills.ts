import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { ProductConnectionProductType } from '@qvo/providers/api/codegen/schemas/productConnectionProductType';
import { useMultiBillAccount } from '@qvo/providers/api/hooks/useMultiBillAccount';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { useOnboardingProductStore } from '@qvo/stores/useOnboardingProductStore';

import { decideBillsCategory } from './decideBillsCategory';

/** Switches the app to the bills product. `requested` is the category of a biller's link. */
export function useStartBills() {
  const { categoryType: account } = useMultiBillAccount();
  const { setCategoryTypeOverride, setProductTypeOverride, ...product } = useProduct();

  return async (requested?: ProductConnectionCategoryType) => {
    const category = decideBillsCategory({
      requested,
      override: product.categoryTypeOverride,
      account,
      current: product.categoryType,
    });
    if (category) useOnboardingProductStore.getState().setOnboardingProduct(category);
    await Promise.all([
      category && setCategoryTypeOverride(category),
      setProductTypeOverride(ProductConnectionProductType.MULTI_BILL),
    ]);
  };
}
