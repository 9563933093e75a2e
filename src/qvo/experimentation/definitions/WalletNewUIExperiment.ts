/*
 * Defines the 'wallet-new-ui' experiment, taking both its control and its single treatment from
 * the shared constants.
 */
import type { ExperimentDefinition } from '../ExperimentationService';
import { CONTROL, DefaultVariantValues } from './constants';

export const WalletNewUIExperiment: ExperimentDefinition<typeof DefaultVariantValues> = {
  variantID: 'wallet-new-ui',
  controlValue: CONTROL,
  variantValues: DefaultVariantValues,
};
