/*
 * Defines the 'may_bp_skip_sms_opt_in' experiment, whose two arms come from an enum instead of a
 * frozen object.
 */
import type { ExperimentDefinition } from '../ExperimentationService';
import { CONTROL } from './constants';

export enum MayBpSkipSmsOptInVariantValues {
  v1,
  v2,
}

export const MayBpSkipSmsOptInExperiment: ExperimentDefinition<
  typeof MayBpSkipSmsOptInVariantValues
> = {
  variantID: 'may_bp_skip_sms_opt_in',
  controlValue: CONTROL,
  variantValues: MayBpSkipSmsOptInVariantValues,
};
