/*
 * Defines the 'wallet-improvements-education-screen' experiment with one treatment. Other
 * experiments share the 'wallet-improvements' prefix, so the full ID is needed to tell them apart.
 */
import type { ExperimentDefinition } from '../ExperimentationService';
import { CONTROL } from './constants';

export const WalletImprovementsEducationScreenExperimentVariantValues = Object.freeze({
  Treatment: 'treatment',
});

export const WalletImprovementsEducationScreenExperiment: ExperimentDefinition<
  typeof WalletImprovementsEducationScreenExperimentVariantValues
> = {
  variantID: 'wallet-improvements-education-screen',
  controlValue: CONTROL,
  variantValues: WalletImprovementsEducationScreenExperimentVariantValues,
};
