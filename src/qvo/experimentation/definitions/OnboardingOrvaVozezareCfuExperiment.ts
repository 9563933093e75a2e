/*
 * Defines a three-treatment experiment that declares its own Control instead of importing the
 * shared one, so variantValues covers control as well as the treatments.
 */
import type { ExperimentDefinition } from '../ExperimentationService';

export const OnboardingOrvaVozezareCfuVariantValue = Object.freeze({
  Control: 'control',
  PushToCFU: 'push-to-cfu',
  ChoiceOfCFU: 'choice-of-cfu',
  NoPathToCFU: 'no-path-to-cfu',
});

export const OnboardingOrvaVozezareCfuExperiment: ExperimentDefinition<
  typeof OnboardingOrvaVozezareCfuVariantValue
> = {
  variantID: 'onboarding-orva-anywhere-cfu',
  controlValue: OnboardingOrvaVozezareCfuVariantValue.Control,
  variantValues: OnboardingOrvaVozezareCfuVariantValue,
};
