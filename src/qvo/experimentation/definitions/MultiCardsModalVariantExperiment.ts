/*
 * Defines the 'multi-card-update-modal-a-b-test' experiment: one treatment against the shared
 * control, with the arm's literal type preserved by the freeze.
 */
import type { ExperimentDefinition } from '../ExperimentationService';
import { CONTROL } from './constants';

export const MultiCardsModalVariantValues = Object.freeze({
  Treatment: 'treatment',
});

export const MultiCardsModalVariantExperiment: ExperimentDefinition<
  typeof MultiCardsModalVariantValues
> = {
  variantID: 'multi-card-update-modal-a-b-test',
  controlValue: CONTROL,
  variantValues: MultiCardsModalVariantValues,
};
