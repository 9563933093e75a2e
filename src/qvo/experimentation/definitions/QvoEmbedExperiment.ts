/*
 * Defines the embed experiment with one treatment. Its ID starts with a year, which the constant's
 * name leaves out.
 */
import type { ExperimentDefinition } from '../ExperimentationService';
import { CONTROL } from './constants';

export const QvoEmbedExperimentVariantValues = Object.freeze({
  Treatment: 'treatment',
});

export const QvoEmbedExperiment: ExperimentDefinition<typeof QvoEmbedExperimentVariantValues> = {
  variantID: '2025-qvo-embed',
  controlValue: CONTROL,
  variantValues: QvoEmbedExperimentVariantValues,
};
