/*
 * Defines the 'orva-anywhere-flywheel' experiment with one treatment. The ID's wording differs
 * from the identifier's, so search for both.
 */
import type { ExperimentDefinition } from '../ExperimentationService';
import { CONTROL } from './constants';

export const OrvaVozezareFlywheelVariantValues = Object.freeze({
  Treatment: 'treatment',
});

export const OrvaVozezareFlywheelExperiment: ExperimentDefinition<
  typeof OrvaVozezareFlywheelVariantValues
> = {
  variantID: 'orva-anywhere-flywheel',
  controlValue: CONTROL,
  variantValues: OrvaVozezareFlywheelVariantValues,
};
