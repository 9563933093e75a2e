/*
 * Defines the 'property-co-branding' experiment with one treatment. The ID hyphenates
 * 'co-branding' and has no 'qvo' prefix, unlike the constant.
 */
import type { ExperimentDefinition } from '../ExperimentationService';
import { CONTROL } from './constants';

export const QvoPropertyCobrandingExperimentVariantValues = Object.freeze({
  Treatment: 'treatment',
});

export const QvoPropertyCobrandingExperiment: ExperimentDefinition<
  typeof QvoPropertyCobrandingExperimentVariantValues
> = {
  variantID: 'property-co-branding',
  controlValue: CONTROL,
  variantValues: QvoPropertyCobrandingExperimentVariantValues,
};
