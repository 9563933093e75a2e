/*
 * Defines an Amplitude experiment with its own key, so its assignments are separate from those of
 * `bill-payment-fee-september-2023`, although both use `treatment`.
 */
import type { ExperimentDefinition } from '../ExperimentationService';
import { CONTROL } from './constants';

export const BillPaymentFeeFollowUpVariantValues = Object.freeze({
  Treatment: 'treatment',
});

export const BillPaymentFeeFollowUpExperiment: ExperimentDefinition<
  typeof BillPaymentFeeFollowUpVariantValues
> = {
  variantID: 'bill-payment-fee-november-2023',
  controlValue: CONTROL,
  variantValues: BillPaymentFeeFollowUpVariantValues,
};
