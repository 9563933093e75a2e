/*
 * Decides whether the first phase of multiple cards is offered. Cheap checks on flag, plan and
 * category come first, and the multi-bill lookup is enabled only for users who pass them.
 */
import { AmplitudeFeatureFlag, useExperimentation } from '@qvo/experimentation';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { useMultiBillAccount } from '@qvo/providers/api/hooks/useMultiBillAccount';
import { useProduct } from '@qvo/providers/product/ProductProvider';

import { useFullOrvaZeroDownpayment } from './useFullOrvaZeroDownpayment';

export function useMultiCardsPhaseOne() {
  const { isFullOrvaUser } = useFullOrvaZeroDownpayment(true);
  const { categoryType } = useProduct();
  const isOn = useExperimentation().isFeatureFlagEnabled(AmplitudeFeatureFlag.MultiCardsPhase1);
  const isCandidate =
    isOn && !isFullOrvaUser && categoryType !== ProductConnectionCategoryType.MOVE_IN;

  const { hasMultiBillProductConnection, isLoading } = useMultiBillAccount({
    enabled: isCandidate,
  });
  // A lookup in progress counts as not enabled, so the offer can appear late but isn't shown and
  // then withdrawn when the bills arrive.
  return {
    isMultiCardsPhaseOneEnabled: isCandidate && !isLoading && !hasMultiBillProductConnection,
  };
}
