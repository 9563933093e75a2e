/*
 * Defines the 'self-help' experiment on the shared single-treatment values; the tiered experiment
 * has its own ID.
 */
import type { ExperimentDefinition } from '../ExperimentationService';
import { CONTROL, DefaultVariantValues } from './constants';

export const SelfHelpExperiment: ExperimentDefinition<typeof DefaultVariantValues> = {
  variantID: 'self-help',
  controlValue: CONTROL,
  variantValues: DefaultVariantValues,
};
