/*
 * Defines the weekend date-suggestion modal experiment. Unlike the weekday one, which has arms 'a'
 * and 'b', it has a single 'treatment'.
 */
import type { ExperimentDefinition } from '../ExperimentationService';
import { CONTROL } from './constants';

export const SuggestADateWeekendExperimentVariantValues = Object.freeze({
  Treatment: 'treatment',
});

export const SuggestADateWeekendExperiment: ExperimentDefinition<
  typeof SuggestADateWeekendExperimentVariantValues
> = {
  variantID: 'suggest-a-date-weekend-modal-feb-2025',
  controlValue: CONTROL,
  variantValues: SuggestADateWeekendExperimentVariantValues,
};
