import { createContext, useCallback, useContext, useMemo, useState, type ReactNode } from 'react';
import { useShallow } from 'zustand/shallow';

import type { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { ProductConnectionProductType } from '@qvo/providers/api/codegen/schemas/productConnectionProductType';
import { useCategoryTypeStore } from '@qvo/stores/useCategoryTypeStore';
import { isKnownCategoryType, isMultiBillCategoryType } from '@qvo/utils/payments/bills';
import { PersistKey, PersistStorageType } from '@qvo/utils/storage/persistKeys';
import { persistentStorage } from '@qvo/utils/storage/persistentStorage';
import { usePersistentState } from '@qvo/utils/storage/usePersistentState';

/** The product that a customer has started with a press. It outranks what the account says. */
export interface StartedProduct {
  categoryType: ProductConnectionCategoryType;
  /** A visitor's press belongs to whoever signs in next. */
  userId?: string;
  /** The product that a signed-in customer was in at the press, as a way back to it. */
  from?: ProductConnectionCategoryType;
}

/** Which product the user is in. */
export interface Product {
  categoryType?: ProductConnectionCategoryType;
  setCategoryType: (categoryType: ProductConnectionCategoryType) => void;
  isCategoryTypeLoading: boolean;
  /** Follows from the category. */
  productType?: ProductConnectionProductType;
  isProductTypeLoading: boolean;
  started?: StartedProduct;
  /** Enters the product as well. Without one, the account decides. */
  setStarted: (started: StartedProduct | undefined) => void;
  isStartedLoading: boolean;
  /** Whether the category has been decided for the current user. */
  isCategoryTypeSettled: boolean;
  setIsCategoryTypeSettled: (isSettled: boolean) => void;
  /** The user's products could not be looked up, so the category may not be theirs. */
  isLookupFailed: boolean;
  setIsLookupFailed: (isFailed: boolean) => void;
}

const doNothing = () => {};

export const defaultProductProviderValue: Product = {
  setCategoryType: doNothing,
  isCategoryTypeLoading: false,
  isProductTypeLoading: false,
  setStarted: doNothing,
  isStartedLoading: false,
  isCategoryTypeSettled: false,
  setIsCategoryTypeSettled: doNothing,
  isLookupFailed: false,
  setIsLookupFailed: doNothing,
};

export const ProductContext = createContext(defaultProductProviderValue);

export function useProduct(): Product {
  return useContext(ProductContext);
}

const { MULTI_BILL, RENT } = ProductConnectionProductType;

export function ProductProvider({ children }: { children: ReactNode }) {
  // Storing an equal value changes nothing for the screens.
  const category = useCategoryTypeStore(useShallow((state) => state));
  const record = useStartedProduct();
  const [isCategoryTypeSettled, setIsCategoryTypeSettled] = useState(false);
  const [isLookupFailed, setIsLookupFailed] = useState(false);

  const value = useMemo<Product>(() => {
    const { categoryType, setCategoryType, hasHydrated } = category;
    return {
      ...record,
      categoryType,
      setCategoryType,
      isCategoryTypeLoading: !hasHydrated,
      productType: categoryType && (isMultiBillCategoryType(categoryType) ? MULTI_BILL : RENT),
      isProductTypeLoading: !hasHydrated || record.isStartedLoading,
      isCategoryTypeSettled,
      setIsCategoryTypeSettled,
      isLookupFailed,
      setIsLookupFailed,
    };
  }, [category, record, isCategoryTypeSettled, isLookupFailed]);

  return <ProductContext.Provider value={value}>{children}</ProductContext.Provider>;
}

/** A sign-out clears the storage only: whoever restarts a sign-up comes back to the same one. */
function useStartedProduct(): Pick<Product, 'started' | 'setStarted' | 'isStartedLoading'> {
  const [text, setText, , isTextLoading] = usePersistentState({
    key: PersistKey.CATEGORY_TYPE_OVERRIDE,
    storageType: PersistStorageType.SESSION,
  });
  const [from, setFrom, , isFromLoading] = usePersistentState({
    key: PersistKey.CATEGORY_TYPE_BEFORE_OVERRIDE,
    storageType: PersistStorageType.SESSION,
  });
  const [userId, setUserId] = useState<string>();

  const setStarted = useCallback(
    (started: StartedProduct | undefined) => {
      setUserId(started?.userId);
      // An empty text stands for none: removing the key would take effect only after a while.
      void setText(started?.categoryType ?? '');
      void setFrom(started?.from ?? '');
      if (started) useCategoryTypeStore.getState().setCategoryType(started.categoryType);
    },
    [setText, setFrom],
  );

  return useMemo(() => {
    const categoryType = toCategory(text);
    return {
      started: categoryType && { categoryType, userId, from: toCategory(from) },
      setStarted,
      isStartedLoading: isTextLoading || isFromLoading,
    };
  }, [text, from, userId, setStarted, isTextLoading, isFromLoading]);
}

/** The product that the next start of the app begins with. Without one, the account decides. */
export const storeNextStart = (started: ProductConnectionCategoryType | undefined) =>
  persistentStorage.setItem(
    PersistKey.CATEGORY_TYPE_OVERRIDE,
    started ?? '',
    PersistStorageType.SESSION,
  );

const toCategory = (text: string | undefined) =>
  text && isKnownCategoryType(text) ? (text as ProductConnectionCategoryType) : undefined;
