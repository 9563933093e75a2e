/*
 * Defines an Amplitude experiment with a single treatment. Its key is spelled with underscores and
 * must match the flag service exactly.
 */
import type { ExperimentDefinition } from '../ExperimentationService';
import { CONTROL } from './constants';

/**
 * The assigned variant is the member's name, not its number 0.
 */
export enum AprilBpResumeOnboardingSkippedVariantValues {
  treatment,
}

export const AprilBpResumeOnboardingSkippedExperiment: ExperimentDefinition<
  typeof AprilBpResumeOnboardingSkippedVariantValues
> = {
  variantID: 'april_bp_resume_onboarding_skipped',
  controlValue: CONTROL,
  variantValues: AprilBpResumeOnboardingSkippedVariantValues,
};
