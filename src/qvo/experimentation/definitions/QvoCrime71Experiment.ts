/*
 * Defines the 'qvo-crime-71' experiment with one treatment, whose value 'treatment' is distinct
 * from the shared 'control'.
 */
import type { ExperimentDefinition } from '../ExperimentationService';
import { CONTROL } from './constants';

export const QvoCrime71ExperimentVariantValues = Object.freeze({
  Treatment: 'treatment',
});

export const QvoCrime71Experiment: ExperimentDefinition<typeof QvoCrime71ExperimentVariantValues> =
  {
    variantID: 'qvo-crime-71',
    controlValue: CONTROL,
    variantValues: QvoCrime71ExperimentVariantValues,
  };
