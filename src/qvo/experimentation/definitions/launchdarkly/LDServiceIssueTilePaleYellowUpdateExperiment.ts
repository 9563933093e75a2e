/*
 * Defines the LaunchDarkly experiment 'service-issue-tile-pale-yellow-update' with one treatment.
 * Its capitalised values would not equal the lower-case strings in the shared constants.
 */
import type { ExperimentDefinition } from '../../ExperimentationService';

export const LDServiceIssueTilePaleYellowUpdateVariantValue = Object.freeze({
  Control: 'Control',
  Treatment: 'Treatment',
});

export const LDServiceIssueTilePaleYellowUpdateExperiment: ExperimentDefinition<
  typeof LDServiceIssueTilePaleYellowUpdateVariantValue
> = {
  provider: 'launchdarkly',
  variantID: 'service-issue-tile-pale-yellow-update',
  controlValue: LDServiceIssueTilePaleYellowUpdateVariantValue.Control,
  variantValues: LDServiceIssueTilePaleYellowUpdateVariantValue,
};
