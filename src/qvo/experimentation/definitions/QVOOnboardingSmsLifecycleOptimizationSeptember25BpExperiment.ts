/*
 * Defines a one-treatment experiment for the onboarding SMS lifecycle. Its values object is named
 * in the type argument and again in variantValues, and both places must refer to the same object.
 */
import type { ExperimentDefinition } from '../ExperimentationService';
import { CONTROL } from './constants';

export const QVOOnboardingSmsLifecycleOptimizationSeptember25BpExperimentVariantValues =
  Object.freeze({
    Treatment: 'treatment',
  });

export const QVOOnboardingSmsLifecycleOptimizationSeptember25BpExperiment: ExperimentDefinition<
  typeof QVOOnboardingSmsLifecycleOptimizationSeptember25BpExperimentVariantValues
> = {
  variantID: 'qvo-onboarding-sms-lifecycle-optimization-september-25-bp',
  controlValue: CONTROL,
  variantValues: QVOOnboardingSmsLifecycleOptimizationSeptember25BpExperimentVariantValues,
};
