/*
 * Defines an Amplitude experiment with its own control and two variants. The values use
 * underscores, while the key uses hyphens.
 */
import type { ExperimentDefinition } from '../ExperimentationService';

export const HomeRentStatusCardVariantValue = Object.freeze({
  Control: 'control',
  VariantA: 'variant_a',
  VariantB: 'variant_b',
});

export const HomeRentStatusCardExperiment: ExperimentDefinition<
  typeof HomeRentStatusCardVariantValue
> = {
  variantID: 'home-rent-status-card',
  controlValue: HomeRentStatusCardVariantValue.Control,
  variantValues: HomeRentStatusCardVariantValue,
};
