/*
 * Answers whether the portal is enabled, through two separate experiments. One hook reads its
 * variant on render without an eligibility check; the other first requires a split-rent user of
 * the matching biller outside an embed, and leaves the read to the caller.
 */
import { useMemo } from 'react';

import {
  OrvaVozezareDDAPortalAmplitudeExperiment,
  OrvaVozezareDDAPortalExperiment,
  useExperiment,
  useLazyExperiment,
} from '@qvo/experimentation';
import { useEmbed } from '@qvo/providers/embed/EmbedProvider';
import { BillerConnectionBillerType } from '@qvo/providers/api/codegen/schemas/billerConnectionBillerType';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import useProductConnection from '@qvo/providers/api/hooks/useProductConnection';
import { useProduct } from '@qvo/providers/product/ProductProvider';

export function useOrvaVozezareDDAPortalAmplitudeExperiment() {
  const variant = useExperiment(OrvaVozezareDDAPortalAmplitudeExperiment);
  return {
    enabled: variant === OrvaVozezareDDAPortalAmplitudeExperiment.variantValues.Treatment,
  };
}

/** Evaluates on the first call and caches the result. */
export function useLazyOrvaVozezareDDAPortalExperiment(): () => { enabled: boolean } {
  const getVariant = useLazyExperiment({ experiment: OrvaVozezareDDAPortalExperiment });
  const { isEmbed } = useEmbed();
  const { categoryType } = useProduct();
  const { productConnection } = useProductConnection();
  const isEligible =
    !isEmbed &&
    productConnection?.billerConnection?.billerType === BillerConnectionBillerType.ORVA_VOZEZARE &&
    categoryType === ProductConnectionCategoryType.SPLIT_RENT;

  // The cached answer lives in this closure. When `isEligible` or `getVariant` changes, a new
  // closure starts empty, so a false given before the product connection arrived doesn't stick.
  return useMemo(() => {
    let answer: { enabled: boolean } | undefined;
    // Eligibility comes first so that `getVariant` isn't called for ineligible users.
    const decide = () => ({
      enabled:
        isEligible && getVariant() === OrvaVozezareDDAPortalExperiment.variantValues.Treatment,
    });
    // The answer is an object, so `??=` keeps a disabled result as well as an enabled one.
    return () => (answer ??= decide());
  }, [isEligible, getVariant]);
}

/**
 * Decides during render; later renders reuse the cached answer while the memo holds.
 */
export const useEagerOrvaVozezareDDAPortalExperiment = () =>
  useLazyOrvaVozezareDDAPortalExperiment()();
