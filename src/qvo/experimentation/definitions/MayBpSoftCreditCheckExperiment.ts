/*
 * Defines the 'may_bp_soft_credit_check' experiment with two enum arms and the shared control,
 * which is not an enum member.
 */
import type { ExperimentDefinition } from '../ExperimentationService';
import { CONTROL } from './constants';

export enum MayBpSoftCreditCheckVariantValues {
  v1,
  v2,
}

export const MayBpSoftCreditCheckExperiment: ExperimentDefinition<
  typeof MayBpSoftCreditCheckVariantValues
> = {
  variantID: 'may_bp_soft_credit_check',
  controlValue: CONTROL,
  variantValues: MayBpSoftCreditCheckVariantValues,
};
