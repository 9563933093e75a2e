/*
 * Defines a one-treatment experiment for the payment status migration, pairing its frozen values
 * with the shared control string, 'control'.
 */
import type { ExperimentDefinition } from '../ExperimentationService';
import { CONTROL } from './constants';

export const PaymentStatusMigrationVariantValues = Object.freeze({
  Treatment: 'treatment',
});

export const PaymentStatusMigrationExperiment: ExperimentDefinition<
  typeof PaymentStatusMigrationVariantValues
> = {
  variantID: 'payment-status-migration-oct-bp-2024',
  controlValue: CONTROL,
  variantValues: PaymentStatusMigrationVariantValues,
};
