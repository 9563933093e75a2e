/*
 * Keeps the product that the user is in as one persisted value, which components read through the
 * hook and other code awaits through a promise.
 */
import type { ProductConnectionProductType } from '@qvo/providers/api/codegen/schemas/productConnectionProductType';
import { PersistKey } from '@qvo/utils/storage/persistKeys';

import { createAuthenticatedStore } from './createAuthenticatedStore';
import {
  createPersistedStore,
  getPersistedValue,
  type PersistedState,
} from './createPersistedStore';

interface ProductTypeState extends PersistedState {
  /** The product that the user is in. */
  productType?: ProductConnectionProductType;
  setProductType: (productType: ProductConnectionProductType | undefined) => void;
  clear: () => void;
}

export const useProductTypeStore = createAuthenticatedStore<ProductTypeState>()(
  createPersistedStore(PersistKey.PRODUCT_TYPE, (set) => ({
    productType: undefined,
    // Passing undefined does the same as clear.
    setProductType: (productType) => set({ productType }),
    clear: () => set({ productType: undefined }),
  })),
);

/**
 * Usable outside React. The key has to stay the one that the store was created with.
 */
export function getProductType(): Promise<ProductConnectionProductType | undefined> {
  return getPersistedValue(
    useProductTypeStore,
    PersistKey.PRODUCT_TYPE,
    (state) => state.productType,
  );
}
