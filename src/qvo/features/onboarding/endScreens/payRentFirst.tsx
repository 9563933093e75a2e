import { useEffect } from 'react';
import { create } from 'zustand';

import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { ORVA_DEEPLINK_ROOT } from '@qvo/navigation/deeplinks';
import { useForcedNavigationFlow } from '@qvo/navigation/ForcedNavigationFlowProvider';
import { NavigationFlow } from '@qvo/navigation/types';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { openLink } from '@qvo/services/linkOpener/linkOpener';
import { getLogger } from '@qvo/utils/logger';

const logger = getLogger('payRentFirst');

interface RentPaymentState {
  /** Whether the user has asked to pay and is being brought to the product that they pay for. */
  isWaiting: boolean;
}

const useRentPaymentStore = create<RentPaymentState>()(() => ({ isWaiting: false }));

/** Leaves the product that is being applied for, for the rent that is overdue. */
export function usePayRentFirst() {
  const { clearCategoryTypeOverride, clearProductTypeOverride, setCategoryType } = useProduct();
  const { openErrorModal } = useCommonModal();

  return async () => {
    useRentPaymentStore.setState({ isWaiting: true });
    try {
      await Promise.all([clearCategoryTypeOverride(), clearProductTypeOverride()]);
      setCategoryType(ProductConnectionCategoryType.SPLIT_RENT);
    } catch (error) {
      logger.error('The product could not be changed', undefined, error);
      useRentPaymentStore.setState({ isWaiting: false });
      openErrorModal();
    }
  };
}

/**
 * Opens the payment once the user has arrived at home. Stands outside the screens, which are away
 * while that is decided.
 */
export function RentPaymentOpener() {
  const flow = useForcedNavigationFlow();
  const isWaiting = useRentPaymentStore((state) => state.isWaiting);

  useEffect(() => {
    if (!isWaiting || !flow || flow === NavigationFlow.NOT_ELIGIBLE) return;
    useRentPaymentStore.setState({ isWaiting: false });
    if (flow === NavigationFlow.HOME) void openLink(`${ORVA_DEEPLINK_ROOT}pay-now`);
  }, [isWaiting, flow]);

  return null;
}
