/*
 * Defines a four-armed interstitial experiment beside the shared control. The upper-case keys are
 * for code; the lower-case strings, such as 'v3', are the values.
 */
import type { ExperimentDefinition } from '../ExperimentationService';
import { CONTROL } from './constants';

export const MarchInterstitialV2ExperimentVariantValues = Object.freeze({
  V1: 'v1',
  V2: 'v2',
  V3: 'v3',
  V4: 'v4',
});

export const MarchInterstitialV2Experiment: ExperimentDefinition<
  typeof MarchInterstitialV2ExperimentVariantValues
> = {
  variantID: 'march-interstitial-v2',
  controlValue: CONTROL,
  variantValues: MarchInterstitialV2ExperimentVariantValues,
};
