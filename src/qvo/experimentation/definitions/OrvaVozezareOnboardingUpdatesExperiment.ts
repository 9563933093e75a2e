/*
 * Defines the 'orva-anywhere-onboarding-updates' experiment: a single treatment measured against
 * the shared control, under an ID worded differently from the constant.
 */
import type { ExperimentDefinition } from '../ExperimentationService';
import { CONTROL } from './constants';

export const OrvaVozezareOnboardingUpdatesVariantValues = Object.freeze({
  Treatment: 'treatment',
});

export const OrvaVozezareOnboardingUpdatesExperiment: ExperimentDefinition<
  typeof OrvaVozezareOnboardingUpdatesVariantValues
> = {
  variantID: 'orva-anywhere-onboarding-updates',
  controlValue: CONTROL,
  variantValues: OrvaVozezareOnboardingUpdatesVariantValues,
};
