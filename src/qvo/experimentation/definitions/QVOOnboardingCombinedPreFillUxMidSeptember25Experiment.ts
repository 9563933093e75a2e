/*
 * Defines a one-treatment experiment for the combined pre-fill onboarding screens. The values are
 * frozen, so importers share one object that none can alter at run time.
 */
import type { ExperimentDefinition } from '../ExperimentationService';
import { CONTROL } from './constants';

export const QVOOnboardingCombinedPreFillUxMidSeptember25VariantValues = Object.freeze({
  Treatment: 'treatment',
});

export const QVOOnboardingCombinedPreFillUxMidSeptember25Experiment: ExperimentDefinition<
  typeof QVOOnboardingCombinedPreFillUxMidSeptember25VariantValues
> = {
  variantID: 'qvo-onboarding-combined-pre-fill-ux-mid-september-25',
  controlValue: CONTROL,
  variantValues: QVOOnboardingCombinedPreFillUxMidSeptember25VariantValues,
};
