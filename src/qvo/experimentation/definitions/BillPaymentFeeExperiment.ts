/*
 * Defines an Amplitude experiment with one treatment; the dated key identifies it in the flag
 * service, so renaming it would lose the assignments.
 */
import type { ExperimentDefinition } from '../ExperimentationService';
import { CONTROL } from './constants';

export const BillPaymentFeeVariantValues = Object.freeze({
  Treatment: 'treatment',
});

export const BillPaymentFeeExperiment: ExperimentDefinition<typeof BillPaymentFeeVariantValues> = {
  variantID: 'bill-payment-fee-september-2023',
  controlValue: CONTROL,
  variantValues: BillPaymentFeeVariantValues,
};
