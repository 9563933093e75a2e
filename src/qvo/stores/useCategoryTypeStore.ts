/*
 * Keeps the user's current product category on the device and in memory until it is cleared or the
 * user signs out. Components use the store, and other code can ask the function at the end.
 */
import type { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { PersistKey } from '@qvo/utils/storage/persistKeys';

import { createAuthenticatedStore } from './createAuthenticatedStore';
import {
  createPersistedStore,
  getPersistedValue,
  type PersistedState,
} from './createPersistedStore';

interface CategoryTypeState extends PersistedState {
  /** The product category that the user is in. */
  categoryType?: ProductConnectionCategoryType;
  setCategoryType: (categoryType: ProductConnectionCategoryType | undefined) => void;
  clear: () => void;
}

export const useCategoryTypeStore = createAuthenticatedStore<CategoryTypeState>()(
  createPersistedStore(PersistKey.CATEGORY_TYPE, (set) => ({
    categoryType: undefined,
    setCategoryType: (categoryType) => set({ categoryType }),
    clear: () => set({ categoryType: undefined }),
  })),
);

/**
 * Until the store has loaded, this reads the device's record itself, so an early caller does not
 * mistake the initial undefined for the answer.
 */
export function getCategoryType(): Promise<ProductConnectionCategoryType | undefined> {
  return getPersistedValue(
    useCategoryTypeStore,
    PersistKey.CATEGORY_TYPE,
    (state) => state.categoryType,
  );
}
