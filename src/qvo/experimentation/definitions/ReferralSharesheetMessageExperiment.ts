/*
 * Defines a referral share sheet experiment with four treatments and the shared control.
 */
import type { ExperimentDefinition } from '../ExperimentationService';
import { CONTROL } from './constants';

/**
 * The first arm is plain 'treatment' with no number; numbering starts at 'treatment-2'.
 */
export const ReferralSharesheetMessageVariantValues = Object.freeze({
  Treatment: 'treatment',
  Treatment2: 'treatment-2',
  Treatment3: 'treatment-3',
  Treatment4: 'treatment-4',
});

export const ReferralSharesheetMessageExperiment: ExperimentDefinition<
  typeof ReferralSharesheetMessageVariantValues
> = {
  variantID: 'referral-sharesheet-message-oct-2025',
  controlValue: CONTROL,
  variantValues: ReferralSharesheetMessageVariantValues,
};
