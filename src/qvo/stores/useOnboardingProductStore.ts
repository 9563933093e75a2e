/*
 * Keeps the product chosen during sign-up, so that it outlasts a restart of the app, and drops it
 * when it is cleared or the user signs out.
 */
import type { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { PersistKey } from '@qvo/utils/storage/persistKeys';

import { createAuthenticatedStore } from './createAuthenticatedStore';
import {
  createPersistedStore,
  getPersistedValue,
  type PersistedState,
} from './createPersistedStore';

interface OnboardingProductState extends PersistedState {
  /** The product that the user is signing up for. */
  onboardingProduct?: ProductConnectionCategoryType;
  setOnboardingProduct: (onboardingProduct: ProductConnectionCategoryType | undefined) => void;
  clear: () => void;
}

export const useOnboardingProductStore = createAuthenticatedStore<OnboardingProductState>()(
  createPersistedStore(PersistKey.ONBOARDING_PRODUCT, (set) => ({
    onboardingProduct: undefined,
    setOnboardingProduct: (onboardingProduct) => set({ onboardingProduct }),
    // Only the product is emptied: set merges its argument into the state, so the store still
    // counts as loaded.
    clear: () => set({ onboardingProduct: undefined }),
  })),
);

/**
 * Safe to call early in the start: it waits for the device's record if the store has not loaded,
 * and gives undefined if no product is set.
 */
export function getOnboardingProduct(): Promise<ProductConnectionCategoryType | undefined> {
  return getPersistedValue(
    useOnboardingProductStore,
    PersistKey.ONBOARDING_PRODUCT,
    (state) => state.onboardingProduct,
  );
}
