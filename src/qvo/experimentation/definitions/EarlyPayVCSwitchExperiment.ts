/*
 * Defines an experiment that sets `provider`, because without it the lookup would go to Amplitude.
 * Its values are capitalized, so a comparison with `control` would not match.
 */
import type { ExperimentDefinition } from '../ExperimentationService';

export const EarlyPayVCSwitchExperimentVariantValue = Object.freeze({
  Control: 'Control',
  Treatment: 'Treatment',
});

export const EarlyPayVCSwitchExperiment: ExperimentDefinition<
  typeof EarlyPayVCSwitchExperimentVariantValue
> = {
  provider: 'launchdarkly',
  variantID: 'early-pay-vc-switch',
  controlValue: EarlyPayVCSwitchExperimentVariantValue.Control,
  variantValues: EarlyPayVCSwitchExperimentVariantValue,
};
