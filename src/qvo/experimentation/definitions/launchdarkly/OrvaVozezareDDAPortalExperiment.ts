/*
 * Defines the same DDA portal experiment twice, once for LaunchDarkly and once for Amplitude. Both
 * use one variantID, so the provider field tells them apart.
 */
import type { ExperimentDefinition } from '../../ExperimentationService';

export const OrvaVozezareDDAPortalExperimentVariantValue = Object.freeze({
  Control: 'Control',
  Treatment: 'Treatment',
});

export const OrvaVozezareDDAPortalExperiment: ExperimentDefinition<
  typeof OrvaVozezareDDAPortalExperimentVariantValue
> = {
  provider: 'launchdarkly',
  variantID: 'orva-anywhere-dda-portal',
  controlValue: OrvaVozezareDDAPortalExperimentVariantValue.Control,
  variantValues: OrvaVozezareDDAPortalExperimentVariantValue,
};

/**
 * The Amplitude arms are lower-case while the LaunchDarkly ones are capitalised, so compare a
 * variant only with its own definition's values.
 */
export const OrvaVozezareDDAPortalAmplitudeExperimentVariantValue = Object.freeze({
  Control: 'control',
  Treatment: 'treatment',
});

export const OrvaVozezareDDAPortalAmplitudeExperiment: ExperimentDefinition<
  typeof OrvaVozezareDDAPortalAmplitudeExperimentVariantValue
> = {
  provider: 'amplitude',
  variantID: 'orva-anywhere-dda-portal',
  controlValue: OrvaVozezareDDAPortalAmplitudeExperimentVariantValue.Control,
  variantValues: OrvaVozezareDDAPortalAmplitudeExperimentVariantValue,
};
