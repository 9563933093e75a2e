/*
 * Defines a one-treatment experiment on mobile resident data prefills. Its ID is separate from
 * that of the other resident prefills experiment.
 */
import type { ExperimentDefinition } from '../ExperimentationService';
import { CONTROL } from './constants';

export const MobileResidentDataPrefillsVariantValues = Object.freeze({
  Treatment: 'treatment',
});

export const MobileResidentDataPrefillsExperiment: ExperimentDefinition<
  typeof MobileResidentDataPrefillsVariantValues
> = {
  variantID: 'mobile-resident-data-prefills-june-bp',
  controlValue: CONTROL,
  variantValues: MobileResidentDataPrefillsVariantValues,
};
