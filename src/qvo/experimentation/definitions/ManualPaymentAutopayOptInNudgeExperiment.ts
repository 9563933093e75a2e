/*
 * Defines the 'manual-payment-autopay-opt-in-nudge' experiment with one treatment; typing the
 * definition by its own values object keeps the two in step.
 */
import type { ExperimentDefinition } from '../ExperimentationService';
import { CONTROL } from './constants';

export const ManualPaymentAutopayOptInNudgeExperimentValues = Object.freeze({
  Treatment: 'treatment',
});

export const ManualPaymentAutopayOptInNudgeExperiment: ExperimentDefinition<
  typeof ManualPaymentAutopayOptInNudgeExperimentValues
> = {
  variantID: 'manual-payment-autopay-opt-in-nudge',
  controlValue: CONTROL,
  variantValues: ManualPaymentAutopayOptInNudgeExperimentValues,
};
