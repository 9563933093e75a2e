import { createContext, useCallback, useContext, useMemo, useState, type ReactNode } from 'react';
import { useShallow } from 'zustand/shallow';

import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { ProductConnectionProductType } from '@qvo/providers/api/codegen/schemas/productConnectionProductType';
import { useCategoryTypeStore } from '@qvo/stores/useCategoryTypeStore';
import { useProductTypeStore } from '@qvo/stores/useProductTypeStore';
import { PersistKey, PersistStorageType } from '@qvo/utils/storage/persistKeys';
import { usePersistentState } from '@qvo/utils/storage/usePersistentState';

/** Which product the user is in, and what a flow forces it to be. */
export interface Product {
  categoryType?: ProductConnectionCategoryType;
  setCategoryType: (categoryType: ProductConnectionCategoryType | undefined) => void;
  clearCategoryType: () => void;
  isCategoryTypeLoading: boolean;
  categoryTypeOverride?: ProductConnectionCategoryType;
  setCategoryTypeOverride: (categoryType: ProductConnectionCategoryType) => Promise<void>;
  clearCategoryTypeOverride: () => Promise<void>;
  isCategoryTypeOverrideLoading: boolean;
  /** Whether the category has been decided for the current user. */
  isCategoryTypeSettled: boolean;
  setIsCategoryTypeSettled: (isSettled: boolean) => void;
  /** The user's products could not be looked up, so the category may not be theirs. */
  isLookupFailed: boolean;
  setIsLookupFailed: (isFailed: boolean) => void;
  productType?: ProductConnectionProductType;
  setProductType: (productType: ProductConnectionProductType | undefined) => void;
  clearProductType: () => void;
  isProductTypeLoading: boolean;
  productTypeOverride?: ProductConnectionProductType;
  setProductTypeOverride: (productType: ProductConnectionProductType) => Promise<void>;
  clearProductTypeOverride: () => Promise<void>;
  isProductTypeOverrideLoading: boolean;
  /** The user who signed out and left the override behind, unless a flow has set it again since. */
  categoryTypeOverrideLeftBy?: string;
  productTypeOverrideLeftBy?: string;
  leaveOverridesBehind: (userId: string) => void;
}

const doNothing = () => {};
const doNothingAsync = async () => {};

export const defaultProductProviderValue: Product = {
  setCategoryType: doNothing,
  clearCategoryType: doNothing,
  isCategoryTypeLoading: false,
  setCategoryTypeOverride: doNothingAsync,
  clearCategoryTypeOverride: doNothingAsync,
  isCategoryTypeOverrideLoading: false,
  isCategoryTypeSettled: false,
  setIsCategoryTypeSettled: doNothing,
  isLookupFailed: false,
  setIsLookupFailed: doNothing,
  setProductType: doNothing,
  clearProductType: doNothing,
  isProductTypeLoading: false,
  setProductTypeOverride: doNothingAsync,
  clearProductTypeOverride: doNothingAsync,
  isProductTypeOverrideLoading: false,
  leaveOverridesBehind: doNothing,
};

export const ProductContext = createContext(defaultProductProviderValue);

export function useProduct(): Product {
  return useContext(ProductContext);
}

export function ProductProvider({ children }: { children: ReactNode }) {
  // Storing an equal value changes nothing for the screens.
  const category = useCategoryTypeStore(useShallow((state) => state));
  const product = useProductTypeStore(useShallow((state) => state));
  const categoryOverride = useOverride(
    PersistKey.CATEGORY_TYPE_OVERRIDE,
    ProductConnectionCategoryType,
  );
  const productOverride = useOverride(
    PersistKey.PRODUCT_TYPE_OVERRIDE,
    ProductConnectionProductType,
  );
  const [isCategoryTypeSettled, setIsCategoryTypeSettled] = useState(false);
  const [isLookupFailed, setIsLookupFailed] = useState(false);

  const { leaveBehind: leaveCategoryBehind } = categoryOverride;
  const { leaveBehind: leaveProductBehind } = productOverride;
  const leaveOverridesBehind = useCallback(
    (userId: string) => {
      leaveCategoryBehind(userId);
      leaveProductBehind(userId);
    },
    [leaveCategoryBehind, leaveProductBehind],
  );

  const value = useMemo<Product>(
    () => ({
      categoryType: category.categoryType,
      setCategoryType: category.setCategoryType,
      clearCategoryType: category.clear,
      isCategoryTypeLoading: !category.hasHydrated,
      categoryTypeOverride: categoryOverride.value,
      setCategoryTypeOverride: categoryOverride.set,
      clearCategoryTypeOverride: categoryOverride.clear,
      isCategoryTypeOverrideLoading: categoryOverride.isLoading,
      isCategoryTypeSettled,
      setIsCategoryTypeSettled,
      isLookupFailed,
      setIsLookupFailed,
      productType: productOverride.value ?? product.productType,
      setProductType: product.setProductType,
      clearProductType: product.clear,
      isProductTypeLoading: !product.hasHydrated || productOverride.isLoading,
      productTypeOverride: productOverride.value,
      setProductTypeOverride: productOverride.set,
      clearProductTypeOverride: productOverride.clear,
      isProductTypeOverrideLoading: productOverride.isLoading,
      categoryTypeOverrideLeftBy: categoryOverride.leftBy,
      productTypeOverrideLeftBy: productOverride.leftBy,
      leaveOverridesBehind,
    }),
    [
      category,
      product,
      categoryOverride,
      productOverride,
      isCategoryTypeSettled,
      isLookupFailed,
      leaveOverridesBehind,
    ],
  );

  return <ProductContext.Provider value={value}>{children}</ProductContext.Provider>;
}

/** Sign-out only clears the storage: a flow that restarts the sign-up keeps its override. */
function useOverride<T extends string>(key: PersistKey, values: Readonly<Record<T, T>>) {
  const [text, setText, clear, isLoading] = usePersistentState({
    key,
    storageType: PersistStorageType.SESSION,
  });
  const [leftBy, leaveBehind] = useState<string>();

  const set = useCallback(
    (value: T) => {
      leaveBehind(undefined);
      return setText(value);
    },
    [setText],
  );

  const value = text && Object.hasOwn(values, text) ? (text as T) : undefined;
  return useMemo(
    () => ({ value, set, clear, isLoading, leftBy, leaveBehind }),
    [value, set, clear, isLoading, leftBy],
  );
}
