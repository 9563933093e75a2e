/*
 * Defines the 'wallet-improvements-orva-funds-takeover' experiment with one treatment, kept
 * separate from the nudge and education screen experiments by its ID.
 */
import type { ExperimentDefinition } from '../ExperimentationService';
import { CONTROL } from './constants';

export const WalletImprovementsOrvaFundsTakeoverVariantValues = Object.freeze({
  Treatment: 'treatment',
});

export const WalletImprovementsOrvaFundsTakeoverExperiment: ExperimentDefinition<
  typeof WalletImprovementsOrvaFundsTakeoverVariantValues
> = {
  variantID: 'wallet-improvements-orva-funds-takeover',
  controlValue: CONTROL,
  variantValues: WalletImprovementsOrvaFundsTakeoverVariantValues,
};
