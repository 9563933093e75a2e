import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { useProduct } from '@qvo/providers/product/ProductProvider';

/** The rent's settings follow the current product: in another one they would change its bill. */
export function useIsInOtherProduct(): boolean {
  const { categoryType } = useProduct();
  return Boolean(categoryType) && categoryType !== ProductConnectionCategoryType.SPLIT_RENT;
}
