/*
 * Defines the LaunchDarkly experiment 'orva-anywhere-question-page-v-2' with one treatment. The ID
 * writes the version as 'v-2', with a hyphen inside.
 */
import type { ExperimentDefinition } from '../../ExperimentationService';

export const LDOaPortalQuestionV2ExperimentVariantValue = Object.freeze({
  Control: 'Control',
  Treatment: 'Treatment',
});

export const LDOaPortalQuestionV2Experiment: ExperimentDefinition<
  typeof LDOaPortalQuestionV2ExperimentVariantValue
> = {
  provider: 'launchdarkly',
  variantID: 'orva-anywhere-question-page-v-2',
  controlValue: LDOaPortalQuestionV2ExperimentVariantValue.Control,
  variantValues: LDOaPortalQuestionV2ExperimentVariantValue,
};
