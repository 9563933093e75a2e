/*
 * Decides whether a customer may use several funding instruments, and whether cards carry a
 * default label. The second answer builds on the first: the label has its own flag but also
 * appears wherever the experiment is enabled.
 */
import {
  AmplitudeFeatureFlag,
  MultiInstrumentsExperiment,
  useExperimentation,
} from '@qvo/experimentation';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { useProduct } from '@qvo/providers/product/ProductProvider';

export function useMultipleFundingInstruments() {
  // The variant is read before the category is checked, so users outside split rent are read too.
  // They can get the treatment `variant` back together with a false enabled value.
  const variant = useExperimentation().getExperimentAssignedVariant(MultiInstrumentsExperiment);
  const { categoryType } = useProduct();
  const isMultipleFundingInstrumentsEnabled =
    variant === MultiInstrumentsExperiment.variantValues.Treatment &&
    categoryType === ProductConnectionCategoryType.SPLIT_RENT;
  return { isMultipleFundingInstrumentsEnabled, variant };
}

export function useDefaultCardLabelFF() {
  const { isFeatureFlagEnabled } = useExperimentation();
  const { isMultipleFundingInstrumentsEnabled } = useMultipleFundingInstruments();
  return {
    isDefaultCardLabel:
      isFeatureFlagEnabled(AmplitudeFeatureFlag.DefaultCardLabel) ||
      isMultipleFundingInstrumentsEnabled,
  };
}
