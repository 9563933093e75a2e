import { useEffect, useEffectEvent } from 'react';

import { BillerConnectionBillerType } from '@qvo/providers/api/codegen/schemas/billerConnectionBillerType';
import { BillsOnboardingVariant } from '@qvo/providers/api/hooks/useBillsOnboarding';
import { useMultiBillAccount } from '@qvo/providers/api/hooks/useMultiBillAccount';
import { useAuthentication } from '@qvo/providers/authentication/AuthenticationContext';
import { useEmbed } from '@qvo/providers/embed/EmbedProvider';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { isMultiBillCategoryType } from '@qvo/utils/payments/bills';
import { PersistKey } from '@qvo/utils/storage/persistKeys';
import { usePersistentState } from '@qvo/utils/storage/usePersistentState';
import { useIsFocused } from '@qvo/utils/useIsFocused';
import { useIsReadyOnce } from '@qvo/utils/useIsReadyOnce';

import { useStartBills } from './useStartBills';

interface Options {
  billerId?: string;
  variant?: BillsOnboardingVariant;
  /** The user came through a biller's link. */
  affiliateSourced?: boolean;
  /** Switches the app to the bills product too. A landing page leaves that to its button. */
  startsBills?: boolean;
}

/** Stores how the bills sign-up was entered. */
export function useInitializeBillsOnboarding({
  variant,
  startsBills = false,
  ...entry
}: Options = {}) {
  const { user, initializing } = useAuthentication();
  const { isEmbed } = useEmbed();
  const account = useMultiBillAccount();
  const { categoryType, isCategoryTypeOverrideLoading } = useProduct();
  const isAccountKnown = !initializing && (!user || account.isFetched);

  const startBills = useStartBills();
  const start = useEffectEvent(() => void startBills());
  // Only once, or leaving the sign-up would switch the product straight back.
  const canStart = useIsReadyOnce(startsBills && isAccountKnown && !isCategoryTypeOverrideLoading);
  useEffect(() => {
    if (canStart) start();
  }, [canStart]);

  const pendingBillerType = account.pendingMultiBillProductConnection?.billerConnection?.billerType;
  const accountVariant =
    isMultiBillCategoryType(categoryType) &&
    pendingBillerType === BillerConnectionBillerType.ORVA_VOZEZARE
      ? BillsOnboardingVariant.OA
      : undefined;
  useStoredEntry({
    ...entry,
    variant: isEmbed ? BillsOnboardingVariant.EMBED : (variant ?? accountVariant),
    isAccountKnown,
  });
}

function useStoredEntry({
  variant,
  billerId,
  affiliateSourced = false,
  isAccountKnown,
}: Omit<Options, 'startsBills'> & { isAccountKnown: boolean }) {
  const [, setVariant] = usePersistentState({ key: PersistKey.BILLS_ONBOARDING_VARIANT });
  const [, setBillerId, removeBillerId] = usePersistentState({
    key: PersistKey.BILLS_ONBOARDING_BILLER_ID,
  });
  const [wasAffiliateSourced, setAffiliateSourced, , isLoading] = usePersistentState({
    key: PersistKey.BILLS_ONBOARDING_AFFILIATE_SOURCED,
  });
  // A covered page would store it again while the user leaves the sign-up.
  const isFocused = useIsFocused();

  useEffect(() => {
    if (!isFocused) return;
    if (affiliateSourced) void setAffiliateSourced('true');
    if (variant) void setVariant(variant);
    if (variant && billerId) void setBillerId(billerId);
  }, [
    isFocused,
    affiliateSourced,
    variant,
    billerId,
    setAffiliateSourced,
    setVariant,
    setBillerId,
  ]);

  // Only once, or a provider that the user picks later would be dropped as well.
  const dropEarlierBiller = useEffectEvent(() => {
    if (variant && !billerId && !wasAffiliateSourced) removeBillerId().catch(() => {});
  });
  const isSettled = useIsReadyOnce(isAccountKnown && !isLoading);
  useEffect(() => {
    if (isSettled) dropEarlierBiller();
  }, [isSettled]);
}
