/*
 * Defines an Amplitude experiment with one treatment beside the shared control; the frozen values
 * also give the definition its type.
 */
import type { ExperimentDefinition } from '../ExperimentationService';
import { CONTROL } from './constants';

export const AutopayOptOutExperimentValues = Object.freeze({
  Treatment: 'treatment',
});

export const AutopayOptOutExperiment: ExperimentDefinition<typeof AutopayOptOutExperimentValues> = {
  variantID: 'autopay-opt-out',
  controlValue: CONTROL,
  variantValues: AutopayOptOutExperimentValues,
};
