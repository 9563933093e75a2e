/*
 * Defines the 'portal-credentials-update-experiment' experiment with one treatment. Here the
 * '-experiment' suffix is part of the ID itself.
 */
import type { ExperimentDefinition } from '../ExperimentationService';
import { CONTROL } from './constants';

export const PortalCredentialsUpdateVariantValues = Object.freeze({
  Treatment: 'treatment',
});

export const PortalCredentialsUpdateExperiment: ExperimentDefinition<
  typeof PortalCredentialsUpdateVariantValues
> = {
  variantID: 'portal-credentials-update-experiment',
  controlValue: CONTROL,
  variantValues: PortalCredentialsUpdateVariantValues,
};
