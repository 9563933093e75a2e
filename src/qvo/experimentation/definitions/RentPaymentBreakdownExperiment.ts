/*
 * Defines a one-treatment experiment for the rent payment breakdown. The ID says only
 * 'rent-breakdown', without the word 'payment'.
 */
import type { ExperimentDefinition } from '../ExperimentationService';
import { CONTROL } from './constants';

export const RentPaymentBreakdownVariantValues = Object.freeze({
  Treatment: 'treatment',
});

export const RentPaymentBreakdownExperiment: ExperimentDefinition<
  typeof RentPaymentBreakdownVariantValues
> = {
  variantID: 'rent-breakdown-sept-bp-2024',
  controlValue: CONTROL,
  variantValues: RentPaymentBreakdownVariantValues,
};
