import { useGetProductOptions } from '@qvo/providers/api/codegen/account/account';
import { useProduct } from '@qvo/providers/product/ProductProvider';

/** Retries on mount, so a failed request doesn't block the next visit. */
export function useProductOptions() {
  const { categoryType } = useProduct();
  return useGetProductOptions(
    { categoryType },
    { query: { enabled: Boolean(categoryType), retryOnMount: true } },
  );
}
