/*
 * Defines an experiment that splits review banner traffic between two review sites. Each arm is
 * named after its site, and the shared control is neither of them.
 */
import type { ExperimentDefinition } from '../ExperimentationService';
import { CONTROL } from './constants';

export const ReviewBannerTrafficDistributionNov2025ExperimentVariantValues = Object.freeze({
  Trustpilot: 'trustpilot',
  WalletHub: 'wallethub',
});

export const ReviewBannerTrafficDistributionNov2025Experiment: ExperimentDefinition<
  typeof ReviewBannerTrafficDistributionNov2025ExperimentVariantValues
> = {
  variantID: 'review-banner-traffic-distribution-nov-2025',
  controlValue: CONTROL,
  variantValues: ReviewBannerTrafficDistributionNov2025ExperimentVariantValues,
};
