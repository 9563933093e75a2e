/*
 * Defines the resident prefills compliance experiment with one treatment, under a different ID
 * from the mobile prefills experiment.
 */
import type { ExperimentDefinition } from '../ExperimentationService';
import { CONTROL } from './constants';

export const ResidentDataPrefillVariantValues = Object.freeze({
  Treatment: 'treatment',
});

export const ResidentDataPrefillsExperiment: ExperimentDefinition<
  typeof ResidentDataPrefillVariantValues
> = {
  variantID: 'resident-prefills-compliance-experiment-april-bp',
  controlValue: CONTROL,
  variantValues: ResidentDataPrefillVariantValues,
};
