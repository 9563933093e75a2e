/*
 * Picks the variant of the rent status card for split-rent users with a direct integration.
 * Everyone else gets control without the experiment being read.
 */
import {
  HomeRentStatusCardExperiment,
  HomeRentStatusCardVariantValue,
  useExperimentation,
} from '@qvo/experimentation';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { useProduct } from '@qvo/providers/product/ProductProvider';

import { useHasDirectIntegration } from './useHasDirectIntegration';

/** Only users who can see the card are exposed to the experiment. */
export function useHomeRentStatusCardExperiment() {
  const { getExperimentAssignedVariant } = useExperimentation();
  const { categoryType } = useProduct();
  const hasDirectIntegration = useHasDirectIntegration();
  const isEligible =
    hasDirectIntegration && categoryType === ProductConnectionCategoryType.SPLIT_RENT;

  const { Control, VariantA, VariantB } = HomeRentStatusCardVariantValue;
  // `&&` skips the read for ineligible users, and `||` then turns either that false or a missing
  // assignment into control. A `P2P` user therefore gets control even if `variant_b` would be
  // assigned.
  const variant =
    (isEligible && getExperimentAssignedVariant(HomeRentStatusCardExperiment)) || Control;
  const isVariantA = variant === VariantA;
  const isVariantB = variant === VariantB;
  return { variant, isVariantA, isVariantB, isTreatment: isVariantA || isVariantB };
}
