import { BillerConnectionBillerType } from '@qvo/providers/api/codegen/schemas/billerConnectionBillerType';
import { useEmbed } from '@qvo/providers/embed/EmbedProvider';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { isMultiBillCategoryType } from '@qvo/utils/payments/bills';
import { PersistKey, usePersistentState } from '@qvo/utils/storage/usePersistentState';

import { useMultiBillAccount } from './useMultiBillAccount';

/** No variant means the plain bills onboarding. */
export const BillsOnboardingVariant = { EMBED: 'embed', OA: 'oa' } as const;
export type BillsOnboardingVariant =
  (typeof BillsOnboardingVariant)[keyof typeof BillsOnboardingVariant];

const ignoreBillerId = async (_billerId: string) => {};

/**
 * Whether the user is in the bills product, in which variant, and for which biller. The variant is
 * that of the named bill, or else of the one that is being set up.
 */
export function useBillsOnboarding(billerAccountPublicId?: string) {
  const [storedVariant, , , isVariantLoading] = usePersistentState({
    key: PersistKey.BILLS_ONBOARDING_VARIANT,
  });
  const [billerId, setBillerId, , isBillerIdLoading] = usePersistentState({
    key: PersistKey.BILLS_ONBOARDING_BILLER_ID,
  });
  const { categoryType } = useProduct();
  const { isEmbed } = useEmbed();

  const isInBillsOnboarding = isMultiBillCategoryType(categoryType);
  const isInEmbed = isEmbed || storedVariant === BillsOnboardingVariant.EMBED;
  const needsAccount = isInBillsOnboarding && !isInEmbed;
  const account = useMultiBillAccount({ enabled: needsAccount });

  const getVariant = () => {
    if (!isInBillsOnboarding) return undefined;
    if (isInEmbed) return BillsOnboardingVariant.EMBED;
    // The bill that was chosen says more than the link that led here.
    const named = account.data?.productConnections?.find(
      ({ billerConnection }) =>
        billerAccountPublicId && billerConnection?.billerAccountPublicId === billerAccountPublicId,
    );
    const { billerConnection } = named ?? account.pendingMultiBillProductConnection ?? {};
    const billerType = billerConnection?.billerType;
    if (!billerType) return (storedVariant || undefined) as BillsOnboardingVariant | undefined;
    return billerType === BillerConnectionBillerType.ORVA_VOZEZARE
      ? BillsOnboardingVariant.OA
      : undefined;
  };
  const variant = getVariant();

  return {
    isLoading: isVariantLoading || isBillerIdLoading || (needsAccount && account.isLoading),
    isInBillsOnboarding,
    isInBillsEmbedOnboarding: variant === BillsOnboardingVariant.EMBED,
    isInBillsOaOnboarding: variant === BillsOnboardingVariant.OA,
    billsOnboardingVariant: variant,
    billerId: isInBillsOnboarding ? billerId : undefined,
    setBillerId: isInBillsOnboarding ? setBillerId : ignoreBillerId,
  };
}
