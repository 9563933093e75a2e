/*
 * Defines a landing screen experiment with two treatments. Both values carry a number, so a
 * comparison with plain 'treatment' matches neither arm.
 */
import type { ExperimentDefinition } from '../ExperimentationService';
import { CONTROL } from './constants';

export const MoveInLandingScreenNov25VariantValues = Object.freeze({
  Treatment1: 'treatment-1',
  Treatment2: 'treatment-2',
});

export const MoveInLandingScreenNov25Experiment: ExperimentDefinition<
  typeof MoveInLandingScreenNov25VariantValues
> = {
  variantID: 'move-in-landing-screen-nov-25',
  controlValue: CONTROL,
  variantValues: MoveInLandingScreenNov25VariantValues,
};
