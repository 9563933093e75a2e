/*
 * Enables self help for treated users whose product has left the pending state.
 */
import { SelfHelpExperiment, useExperimentation } from '@qvo/experimentation';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';

export function useSelfHelpExperiment() {
  const variant = useExperimentation().getExperimentAssignedVariant(SelfHelpExperiment);
  const { productStatus } = useAccount();
  // An undefined status means the account isn't known yet and counts as not enabled. `variant` is
  // returned regardless, so it can be treatment while this is false.
  const isSelfHelpExperimentEnabled =
    variant === SelfHelpExperiment.variantValues.Treatment &&
    productStatus !== undefined &&
    productStatus !== ProductConnectionStatus.PENDING;
  return { isSelfHelpExperimentEnabled, variant };
}
