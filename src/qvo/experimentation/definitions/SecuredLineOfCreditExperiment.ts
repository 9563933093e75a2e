/*
 * Defines a one-treatment experiment for the secured line of credit, with the arm value frozen and
 * the control imported.
 */
import type { ExperimentDefinition } from '../ExperimentationService';
import { CONTROL } from './constants';

export const SecuredLineOfCreditVariantValues = Object.freeze({
  Treatment: 'treatment',
});

export const SecuredLineOfCreditExperiment: ExperimentDefinition<
  typeof SecuredLineOfCreditVariantValues
> = {
  variantID: 'secured-line-of-credit-march-2024',
  controlValue: CONTROL,
  variantValues: SecuredLineOfCreditVariantValues,
};
