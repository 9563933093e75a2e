/*
 * Defines the 'risk-evaluate-2fa' experiment with one treatment, set against the shared control by
 * the usual three fields.
 */
import type { ExperimentDefinition } from '../ExperimentationService';
import { CONTROL } from './constants';

export const RiskEvaluate2FAVariantValues = Object.freeze({
  Treatment: 'treatment',
});

export const RiskEvaluate2FAExperiment: ExperimentDefinition<typeof RiskEvaluate2FAVariantValues> =
  {
    variantID: 'risk-evaluate-2fa',
    controlValue: CONTROL,
    variantValues: RiskEvaluate2FAVariantValues,
  };
