/*
 * Defines the 'wallet-improvements-autopay-nudge' experiment with one treatment. It is independent
 * of the manual payment nudge, which has its own ID.
 */
import type { ExperimentDefinition } from '../ExperimentationService';
import { CONTROL } from './constants';

export const WalletImprovementsAutopayNudgeExperimentValues = Object.freeze({
  Treatment: 'treatment',
});

export const WalletImprovementsAutopayNudgeExperiment: ExperimentDefinition<
  typeof WalletImprovementsAutopayNudgeExperimentValues
> = {
  variantID: 'wallet-improvements-autopay-nudge',
  controlValue: CONTROL,
  variantValues: WalletImprovementsAutopayNudgeExperimentValues,
};
