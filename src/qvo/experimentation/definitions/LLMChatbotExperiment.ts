/*
 * Defines the 'nlp-llm-chatbot' experiment: one treatment of its own, with the shared control
 * value kept outside variantValues.
 */
import type { ExperimentDefinition } from '../ExperimentationService';
import { CONTROL } from './constants';

export const LLMChatbotVariantValues = Object.freeze({
  Treatment: 'treatment',
});

export const LLMChatbotExperiment: ExperimentDefinition<typeof LLMChatbotVariantValues> = {
  variantID: 'nlp-llm-chatbot',
  controlValue: CONTROL,
  variantValues: LLMChatbotVariantValues,
};
