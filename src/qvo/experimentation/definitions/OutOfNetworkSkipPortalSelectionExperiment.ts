/*
 * Defines the 'oon-skip-portal-selection' experiment with one treatment; the ID shortens the
 * wording of the constant, so a search for one misses the other.
 */
import type { ExperimentDefinition } from '../ExperimentationService';
import { CONTROL } from './constants';

export const OutOfNetworkSkipPortalSelectionVariantValues = Object.freeze({
  Treatment: 'treatment',
});

export const OutOfNetworkSkipPortalSelectionExperiment: ExperimentDefinition<
  typeof OutOfNetworkSkipPortalSelectionVariantValues
> = {
  variantID: 'oon-skip-portal-selection',
  controlValue: CONTROL,
  variantValues: OutOfNetworkSkipPortalSelectionVariantValues,
};
