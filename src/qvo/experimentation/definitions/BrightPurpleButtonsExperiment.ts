/*
 * Defines an Amplitude experiment on the shared default variants, so a change to those constants
 * reaches it too.
 */
import type { ExperimentDefinition } from '../ExperimentationService';
import { CONTROL, DefaultVariantValues } from './constants';

export const BrightPurpleButtonsExperiment: ExperimentDefinition<typeof DefaultVariantValues> = {
  variantID: 'bright-purple-buttons',
  controlValue: CONTROL,
  variantValues: DefaultVariantValues,
};
