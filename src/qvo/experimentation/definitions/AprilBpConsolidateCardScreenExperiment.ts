/*
 * Defines an Amplitude experiment with one variant besides the shared control.
 */
import type { ExperimentDefinition } from '../ExperimentationService';
import { CONTROL } from './constants';

/**
 * Numeric, so `treatment` is 0 here, while the service assigns the name `treatment`.
 */
export enum AprilBpConsolidateCardScreenVariantValues {
  treatment,
}

export const AprilBpConsolidateCardScreenExperiment: ExperimentDefinition<
  typeof AprilBpConsolidateCardScreenVariantValues
> = {
  variantID: 'april-bp-consolidate-card-screen',
  controlValue: CONTROL,
  variantValues: AprilBpConsolidateCardScreenVariantValues,
};
