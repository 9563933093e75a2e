/*
 * Defines the 'lorikeet-chatbot-variant' experiment on the shared single-treatment values, so
 * editing those constants changes it too.
 */
import type { ExperimentDefinition } from '../ExperimentationService';
import { CONTROL, DefaultVariantValues } from './constants';

export const LorikeetChatbotExperiment: ExperimentDefinition<typeof DefaultVariantValues> = {
  variantID: 'lorikeet-chatbot-variant',
  controlValue: CONTROL,
  variantValues: DefaultVariantValues,
};
