/*
 * Defines the stored funds experiment with one treatment. Its ID speaks of wallet settings, not
 * stored funds.
 */
import type { ExperimentDefinition } from '../ExperimentationService';
import { CONTROL } from './constants';

export const WalletStoredFundsVariantValues = Object.freeze({
  Treatment: 'treatment',
});

export const WalletStoredFundsExperiment: ExperimentDefinition<
  typeof WalletStoredFundsVariantValues
> = {
  variantID: '2023-q4-wallet-settings',
  controlValue: CONTROL,
  variantValues: WalletStoredFundsVariantValues,
};
