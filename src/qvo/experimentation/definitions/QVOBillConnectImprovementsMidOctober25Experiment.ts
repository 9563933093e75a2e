/*
 * Defines a bill connect experiment that compares two named designs, combined and separate, with
 * the shared control.
 */
import type { ExperimentDefinition } from '../ExperimentationService';
import { CONTROL } from './constants';

/**
 * The key and value differ for the second arm: NonCombined stands for the string 'separate'.
 */
export const QVOBillConnectImprovementsMidOctober25ExperimentVariantValues = Object.freeze({
  Combined: 'combined',
  NonCombined: 'separate',
});

export const QVOBillConnectImprovementsMidOctober25Experiment: ExperimentDefinition<
  typeof QVOBillConnectImprovementsMidOctober25ExperimentVariantValues
> = {
  variantID: 'qvo-bill-connect-improvements-mid-october-25',
  controlValue: CONTROL,
  variantValues: QVOBillConnectImprovementsMidOctober25ExperimentVariantValues,
};
