import { useCallback, useEffect, useEffectEvent, useState } from 'react';

import { BillerConnectionBillerType } from '@qvo/providers/api/codegen/schemas/billerConnectionBillerType';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { ProductConnectionProductType } from '@qvo/providers/api/codegen/schemas/productConnectionProductType';
import { BillsOnboardingVariant } from '@qvo/providers/api/hooks/useBillsOnboarding';
import { useMultiBillAccount } from '@qvo/providers/api/hooks/useMultiBillAccount';
import { useAuthentication } from '@qvo/providers/authentication/AuthenticationContext';
import { useEmbed } from '@qvo/providers/embed/EmbedProvider';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { useOnboardingProductStore } from '@qvo/stores/useOnboardingProductStore';
import { PersistKey } from '@qvo/utils/storage/persistKeys';
import { usePersistentState } from '@qvo/utils/storage/usePersistentState';
import { useIsReadyOnce } from '@qvo/utils/useIsReadyOnce';

import { decideBillsCategory } from './decideBillsCategory';

let generation = 0;

/** Stops every mounted initializer, which would otherwise switch bills mode straight back on. */
export function stopMountedInitializers() {
  generation++;
}

interface Options {
  billerId?: string;
  variant?: BillsOnboardingVariant;
  categoryType?: ProductConnectionCategoryType;
  /** The user came through a biller's link. */
  affiliateSourced?: boolean;
}

/** Switches the app to the bills product and stores how the sign-up was entered. */
export function useInitializeBillsOnboarding({ categoryType, variant, ...entry }: Options = {}) {
  const [mountedIn] = useState(generation);
  const isActive = useCallback(() => mountedIn === generation, [mountedIn]);
  const { user, initializing } = useAuthentication();
  const { isEmbed } = useEmbed();
  const account = useMultiBillAccount();
  const isAccountKnown = !initializing && (!user || account.isFetched);

  const pendingBillerType = account.pendingMultiBillProductConnection?.billerConnection?.billerType;
  const accountVariant =
    pendingBillerType === BillerConnectionBillerType.ORVA_VOZEZARE
      ? BillsOnboardingVariant.OA
      : undefined;

  useBillsProduct({
    requested: categoryType,
    account: account.categoryType,
    isAccountKnown,
    isActive,
  });
  useStoredEntry({
    ...entry,
    variant: isEmbed ? BillsOnboardingVariant.EMBED : (variant ?? accountVariant),
    isAccountKnown,
    isActive,
  });
}

interface Status {
  isAccountKnown: boolean;
  isActive: () => boolean;
}

function useBillsProduct({
  requested,
  account,
  isAccountKnown,
  isActive,
}: Status & Record<'requested' | 'account', ProductConnectionCategoryType | undefined>) {
  const {
    categoryType: current,
    categoryTypeOverride: override,
    isCategoryTypeOverrideLoading,
    setCategoryTypeOverride,
    setProductTypeOverride,
  } = useProduct();
  const setOnboardingProduct = useOnboardingProductStore((state) => state.setOnboardingProduct);
  const canDecide = isAccountKnown && !isCategoryTypeOverrideLoading;

  useEffect(() => {
    if (!isActive()) return;
    const category = canDecide && decideBillsCategory({ requested, override, account, current });
    if (category) {
      setOnboardingProduct(category);
      void setCategoryTypeOverride(category);
    }
    void setProductTypeOverride(ProductConnectionProductType.MULTI_BILL);
  }, [
    isActive,
    canDecide,
    requested,
    override,
    account,
    current,
    setOnboardingProduct,
    setCategoryTypeOverride,
    setProductTypeOverride,
  ]);
}

function useStoredEntry({
  variant,
  billerId,
  affiliateSourced = false,
  isAccountKnown,
  isActive,
}: Status & Omit<Options, 'categoryType'>) {
  const [, setVariant] = usePersistentState({ key: PersistKey.BILLS_ONBOARDING_VARIANT });
  const [, setBillerId, removeBillerId] = usePersistentState({
    key: PersistKey.BILLS_ONBOARDING_BILLER_ID,
  });
  const [wasAffiliateSourced, setAffiliateSourced, , isLoading] = usePersistentState({
    key: PersistKey.BILLS_ONBOARDING_AFFILIATE_SOURCED,
  });

  useEffect(() => {
    if (!isActive()) return;
    if (affiliateSourced) void setAffiliateSourced('true');
    if (variant) void setVariant(variant);
    if (variant && billerId) void setBillerId(billerId);
  }, [isActive, affiliateSourced, variant, billerId, setAffiliateSourced, setVariant, setBillerId]);

  // Only once, or a provider that the user picks later would be dropped as well.
  const dropEarlierBiller = useEffectEvent(() => {
    if (isActive() && variant && !billerId && !wasAffiliateSourced)
      removeBillerId().catch(() => {});
  });
  const isSettled = useIsReadyOnce(isAccountKnown && !isLoading);
  useEffect(() => {
    if (isSettled) dropEarlierBiller();
  }, [isSettled]);
}
