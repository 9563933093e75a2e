/*
 * Keeps the product flow that was recognized last, persisted with the session storage type. It
 * starts out undefined, each recognized flow replaces the one before, and `clear` makes it
 * undefined again, so readers must cope with having no flow.
 */
import { createAuthenticatedStore } from '@qvo/stores/createAuthenticatedStore';
import { createPersistedStore, type PersistedState } from '@qvo/stores/createPersistedStore';
import { PersistKey, PersistStorageType } from '@qvo/utils/storage/persistKeys';

import type { ProductFlow } from './types';

interface ProductFlowState extends PersistedState {
  /** The last flow that was recognized. */
  productFlow?: ProductFlow;
  setProductFlow: (productFlow: ProductFlow) => void;
  clear: () => void;
}

export const useProductFlowStore = createAuthenticatedStore<ProductFlowState>()(
  createPersistedStore(
    PersistKey.PRODUCT_FLOW,
    (set) => ({
      productFlow: undefined,
      setProductFlow: (productFlow) => set({ productFlow }),
      clear: () => set({ productFlow: undefined }),
    }),
    { storageType: PersistStorageType.SESSION },
  ),
);
