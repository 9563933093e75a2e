/*
 * Defines an Amplitude experiment with two treatments. Compare with the full value, such as
 * `treatment-feb-bp-toggle`, since neither variant is plain `treatment`.
 */
import type { ExperimentDefinition } from '../ExperimentationService';
import { CONTROL } from './constants';

export const AutopayOptOutV2VariantValues = Object.freeze({
  FebBpToggle: 'treatment-feb-bp-toggle',
  MarchBpToggle: 'treatment-march-bp-toggle',
});

export const AutopayOptOutV2Experiment: ExperimentDefinition<typeof AutopayOptOutV2VariantValues> =
  {
    variantID: 'autopay-opt-out-v2',
    controlValue: CONTROL,
    variantValues: AutopayOptOutV2VariantValues,
  };
