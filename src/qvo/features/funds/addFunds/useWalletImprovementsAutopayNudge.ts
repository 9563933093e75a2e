import { WalletImprovementsAutopayNudgeExperiment, useExperimentation } from '@qvo/experimentation';

export function useWalletImprovementsAutopayNudge() {
  const experiment = WalletImprovementsAutopayNudgeExperiment;
  const variant = useExperimentation().getExperimentAssignedVariant(experiment);
  return {
    isWalletImprovementsAutopayNudgeExperimentEnabled:
      variant === experiment.variantValues.Treatment,
  };
}
