import { useGetProductOptions } from '@qvo/providers/api/codegen/account/account';
import { useProduct } from '@qvo/providers/product/ProductProvider';

/** The ways to pay that the user may choose from. A visit after a failed one asks again. */
export function useProductOptions() {
  const { categoryType } = useProduct();
  return useGetProductOptions(
    { categoryType },
    { query: { enabled: Boolean(categoryType), retryOnMount: true } },
  );
}
