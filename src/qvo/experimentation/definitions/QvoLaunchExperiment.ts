/*
 * Defines the launch experiment with one treatment. The ID has a date prefix that the constant's
 * name does not show.
 */
import type { ExperimentDefinition } from '../ExperimentationService';
import { CONTROL } from './constants';

export const QvoLaunchExperimentVariantValues = Object.freeze({
  Treatment: 'treatment',
});

export const QvoLaunchExperiment: ExperimentDefinition<typeof QvoLaunchExperimentVariantValues> = {
  variantID: '2025-05-qvo-launch',
  controlValue: CONTROL,
  variantValues: QvoLaunchExperimentVariantValues,
};
