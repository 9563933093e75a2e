/*
 * Defines an Amplitude experiment with one treatment. Control comes from the shared constant, so
 * `variantValues` alone does not list every outcome.
 */
import type { ExperimentDefinition } from '../ExperimentationService';
import { CONTROL } from './constants';

export const IncomeCollectionVariantValues = Object.freeze({
  Treatment: 'treatment',
});

export const IncomeCollectionExperiment: ExperimentDefinition<
  typeof IncomeCollectionVariantValues
> = {
  variantID: 'income-collection-onboarding-march-2024',
  controlValue: CONTROL,
  variantValues: IncomeCollectionVariantValues,
};
