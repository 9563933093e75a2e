/*
 * Defines the 'yardi_embed_march_bp_hiw_cta' experiment with six enum arms and the shared control.
 * The ID uses underscores.
 */
import type { ExperimentDefinition } from '../ExperimentationService';
import { CONTROL } from './constants';

export enum YardiEmbedMarchBPVariantValues {
  v1,
  v2,
  v3,
  v4,
  v5,
  v6,
}

export const YardiEmbedMarchBPExperiment: ExperimentDefinition<
  typeof YardiEmbedMarchBPVariantValues
> = {
  variantID: 'yardi_embed_march_bp_hiw_cta',
  controlValue: CONTROL,
  variantValues: YardiEmbedMarchBPVariantValues,
};
