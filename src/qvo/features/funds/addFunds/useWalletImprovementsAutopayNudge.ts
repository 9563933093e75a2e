import { WalletImprovementsAutopayNudgeExperiment, useExperimentation } from '@qvo/experimentation';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { useProduct } from '@qvo/providers/product/ProductProvider';

/** It asks for the autopay of the rent, so only the home of the rent shows it. */
export function useWalletImprovementsAutopayNudge() {
  const experiment = WalletImprovementsAutopayNudgeExperiment;
  const { categoryType } = useProduct();
  const variant = useExperimentation().getExperimentAssignedVariant(experiment);
  return {
    isWalletImprovementsAutopayNudgeExperimentEnabled:
      variant === experiment.variantValues.Treatment &&
      categoryType === ProductConnectionCategoryType.SPLIT_RENT,
  };
}
