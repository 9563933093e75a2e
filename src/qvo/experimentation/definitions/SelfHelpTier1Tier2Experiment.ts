/*
 * Defines the 'self-help-tier1-tier2' experiment. Despite the two tiers in its ID, it has a single
 * treatment.
 */
import type { ExperimentDefinition } from '../ExperimentationService';
import { CONTROL, DefaultVariantValues } from './constants';

export const SelfHelpTier1Tier2Experiment: ExperimentDefinition<typeof DefaultVariantValues> = {
  variantID: 'self-help-tier1-tier2',
  controlValue: CONTROL,
  variantValues: DefaultVariantValues,
};
