/*
 * Defines an experiment with two treatments and the shared control. The key Treatment_2 has an
 * underscore, but its value 'treatment-2' has a hyphen.
 */
import type { ExperimentDefinition } from '../ExperimentationService';
import { CONTROL } from './constants';

export const SLCClassicExperimentVariantValues = Object.freeze({
  Treatment: 'treatment',
  Treatment_2: 'treatment-2',
});

export const SLCClassicExperiment: ExperimentDefinition<typeof SLCClassicExperimentVariantValues> =
  {
    variantID: 'slc-classic-august-bp-2024',
    controlValue: CONTROL,
    variantValues: SLCClassicExperimentVariantValues,
  };
