/*
 * Defines the weekday date-suggestion modal experiment. Its two arms are the lower-case strings
 * 'a' and 'b', so neither equals 'treatment'.
 */
import type { ExperimentDefinition } from '../ExperimentationService';
import { CONTROL } from './constants';

export const SuggestADateWeekdayExperimentVariantValues = Object.freeze({
  A: 'a',
  B: 'b',
});

export const SuggestADateWeekdayExperiment: ExperimentDefinition<
  typeof SuggestADateWeekdayExperimentVariantValues
> = {
  variantID: 'suggest-a-date-weekday-modal-feb-2025',
  controlValue: CONTROL,
  variantValues: SuggestADateWeekdayExperimentVariantValues,
};
