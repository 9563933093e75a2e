/*
 * Looks up the feature flags of the make-payment flow through `useExperimentation` and returns
 * each result under its own key. Nothing is combined here, so a rule that involves two flags is up
 * to the caller.
 */
import { AmplitudeFeatureFlag, useExperimentation } from '@qvo/experimentation';

export function useMakePaymentExperiments() {
  const { isFeatureFlagEnabled: isOn } = useExperimentation();
  const flags = AmplitudeFeatureFlag;
  return {
    useAprilMakePaymentTemplate: isOn(flags.MakePaymentTemplateRefactorApril),
    useMakePaymentRefactorDirectIntegration: isOn(flags.MakePaymentRefactorDirectIntegration),
    useMakePaymentRefactorOrvaVozezare: isOn(flags.MakePaymentRefactorOrvaVozezare),
    useMakePaymentRefactorEpisodic: isOn(flags.MakePaymentRefactorEpisodic),
    useMakePaymentRefactorMoveIn: isOn(flags.MakePaymentRefactorMoveIn),
    useMakePaymentRefactorOutstandingBalance: isOn(flags.MakePaymentRefactorOutstandingBalance),
  };
}
