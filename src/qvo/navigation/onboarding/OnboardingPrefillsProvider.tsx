/*
 * Decides which variant of the resident prefills a user gets and shares it with the onboarding
 * screens. Product and embedding settle the eligibility, the experiment then settles the variant,
 * and `useExperience` turns it into a pair: one value for the screens, one for the server. The
 * provider adds a switch that screens can flip and a way to refetch the prefills, all in one
 * memoized context value.
 */
import { useQueryClient } from '@tanstack/react-query';
import { createContext, useContext, useMemo, useState, type ReactNode } from 'react';

import {
  QVOBillConnectImprovementsMidOctober25Experiment,
  QVOBillConnectImprovementsMidOctober25ExperimentVariantValues as Variant,
  useLazyExperiment,
} from '@qvo/experimentation';
import { useEmbed } from '@qvo/providers/embed/EmbedProvider';
import { getGetResidentPrefillMatchesQueryKey } from '@qvo/providers/api/codegen/billers/billers';
import { GetResidentPrefillMatchesVariant } from '@qvo/providers/api/codegen/schemas/getResidentPrefillMatchesVariant';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { useProduct } from '@qvo/providers/product/ProductProvider';

export type PrefillsExperience = 'combined' | 'non-combined' | false;

interface OnboardingPrefills {
  /** The user's prefills variant, or false for none. */
  isExperienceEnabled: PrefillsExperience;
  /** The variant sent to the server. */
  GetResidentPrefillMatchesVariant: GetResidentPrefillMatchesVariant;
  /** Refetches the prefills after the account has changed. */
  invalidateRemotePrefillsData: () => Promise<void>;
  /** While true, connecting a property only saves it on the device. */
  isInCombinedPrefillsExperience: boolean;
  setIsInCombinedPrefillsExperience: (isIn: boolean) => void;
}

/**
 * Outside the provider, reading works and gives the control experience, while both actions fail
 * loudly. The refetch is async and so returns a rejected promise; the setter throws at once.
 */
const OnboardingPrefillsContext = createContext<OnboardingPrefills>({
  isExperienceEnabled: false,
  GetResidentPrefillMatchesVariant: GetResidentPrefillMatchesVariant.CONTROL,
  invalidateRemotePrefillsData: async () => {
    throw new Error(
      'Unable to invalidate Remote Prefills Data when not wrapped in OnboardingPrefillsProvider',
    );
  },
  isInCombinedPrefillsExperience: false,
  setIsInCombinedPrefillsExperience: () => {
    throw new Error(
      'Unable to set the value of isInCombinedPrefillsExperience when not wrapped in OnboardingPrefillsProvider',
    );
  },
});

export const useOnboardingPrefills = () => useContext(OnboardingPrefillsContext);

/** Ineligible users are not exposed to the experiment. */
function useIsOnboardingPrefillsExperienceEnabled() {
  const { categoryType } = useProduct();
  const { isEmbed } = useEmbed();
  const readVariant = useLazyExperiment({
    experiment: QVOBillConnectImprovementsMidOctober25Experiment,
  });
  const isEligible = categoryType === ProductConnectionCategoryType.SPLIT_RENT && !isEmbed;
  // The variant is read during render, and just for eligible users. For the others it stays
  // undefined, which makes both flags below false.
  const variant = useMemo(
    () => (isEligible ? readVariant() : undefined),
    [isEligible, readVariant],
  );
  return {
    isCombinedVariantEnabled: variant === Variant.Combined,
    isNonCombinedVariantEnabled: variant === Variant.NonCombined,
  };
}

/**
 * Keeps the screens' value and the server's in step. The NonCombined variant, for example, gives
 * 'non-combined' and SEPARATE; no variant gives false and CONTROL. `as const` keeps the literal
 * types that the context asks for.
 */
function useExperience() {
  const { isCombinedVariantEnabled, isNonCombinedVariantEnabled } =
    useIsOnboardingPrefillsExperienceEnabled();
  if (isCombinedVariantEnabled) {
    return ['combined', GetResidentPrefillMatchesVariant.COMBINED] as const;
  }
  if (isNonCombinedVariantEnabled) {
    return ['non-combined', GetResidentPrefillMatchesVariant.SEPARATE] as const;
  }
  return [false, GetResidentPrefillMatchesVariant.CONTROL] as const;
}

/** Provides the prefills variant to every onboarding screen. */
export default function OnboardingPrefillsProvider({ children }: { children: ReactNode }) {
  const queryClient = useQueryClient();
  const { categoryType } = useProduct();
  const [isExperienceEnabled, variant] = useExperience();
  // Independent of the variant: it starts false even for users of the combined one, until a screen
  // sets it.
  const [isInCombined, setIsInCombined] = useState(false);

  const value = useMemo(
    () => ({
      isExperienceEnabled,
      GetResidentPrefillMatchesVariant: variant,
      // React Query matches by key, so category and variant must equal those the prefills were
      // fetched with. Otherwise the old matches would still pass as fresh.
      invalidateRemotePrefillsData: () =>
        queryClient.invalidateQueries({
          queryKey: getGetResidentPrefillMatchesQueryKey({ categoryType, variant }),
        }),
      isInCombinedPrefillsExperience: isInCombined,
      setIsInCombinedPrefillsExperience: setIsInCombined,
    }),
    [isExperienceEnabled, variant, queryClient, categoryType, isInCombined],
  );
  return (
    <OnboardingPrefillsContext.Provider value={value}>
      {children}
    </OnboardingPrefillsContext.Provider>
  );
}
