/*
 * Defines an Amplitude experiment with a control and two alternatives. Control is listed among its
 * own values here, so code can compare with all three through one object.
 */
import type { ExperimentDefinition } from '../ExperimentationService';

export const CcDarvelSplashScreenAprilVariantValue = Object.freeze({
  Control: 'control',
  SkipSplashScreen: 'skip-splash-screen',
  AlternateSplashScreen: 'alternate-splash-screen',
});

export const CcDarvelSplashScreenAprilExperiment: ExperimentDefinition<
  typeof CcDarvelSplashScreenAprilVariantValue
> = {
  variantID: 'cc-darvel-splash-screen-apr-26',
  controlValue: CcDarvelSplashScreenAprilVariantValue.Control,
  variantValues: CcDarvelSplashScreenAprilVariantValue,
};
