/*
 * Defines a payment plan screen experiment with two numbered treatments. It has its own ID and
 * values object, apart from the landing screen's.
 */
import type { ExperimentDefinition } from '../ExperimentationService';
import { CONTROL } from './constants';

export const MoveInPaymentPlanScreenNov25VariantValues = Object.freeze({
  Treatment1: 'treatment-1',
  Treatment2: 'treatment-2',
});

export const MoveInPaymentPlanScreenNov25Experiment: ExperimentDefinition<
  typeof MoveInPaymentPlanScreenNov25VariantValues
> = {
  variantID: 'move-in-payment-plan-screen-nov-25',
  controlValue: CONTROL,
  variantValues: MoveInPaymentPlanScreenNov25VariantValues,
};
