/*
 * Defines an Amplitude experiment with two named variants and no plain treatment. Control is the
 * shared constant, so it is not among the variant values.
 */
import type { ExperimentDefinition } from '../ExperimentationService';
import { CONTROL } from './constants';

export const AIChatbotExperimentVariantValues = Object.freeze({
  Decagon: 'decagon',
  Lorikeet: 'lorikeet',
});

export const AIChatbotExperiment: ExperimentDefinition<typeof AIChatbotExperimentVariantValues> = {
  variantID: 'ai-chatbot-experiment',
  controlValue: CONTROL,
  variantValues: AIChatbotExperimentVariantValues,
};
