/*
 * Defines the 'fe-multi-instruments' experiment by reusing the shared single-treatment values
 * instead of declaring its own.
 */
import type { ExperimentDefinition } from '../ExperimentationService';
import { CONTROL, DefaultVariantValues } from './constants';

export const MultiInstrumentsExperiment: ExperimentDefinition<typeof DefaultVariantValues> = {
  variantID: 'fe-multi-instruments',
  controlValue: CONTROL,
  variantValues: DefaultVariantValues,
};
