import { useEffect } from 'react';
import { create } from 'zustand';

import { ORVA_DEEPLINK_ROOT } from '@qvo/navigation/deeplinks';
import { useForcedNavigationFlow } from '@qvo/navigation/ForcedNavigationFlowProvider';
import { NavigationFlow } from '@qvo/navigation/types';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { openLink } from '@qvo/services/linkOpener/linkOpener';

interface RentPaymentState {
  /** True from the tap until the app has switched to split rent. */
  isWaiting: boolean;
  /** A day of the month whose rent is overdue. */
  month?: string;
}

const useRentPaymentStore = create<RentPaymentState>()(() => ({ isWaiting: false }));

/** Switches from the product being applied for to split rent, to pay the month's overdue rent. */
export function usePayRentFirst(month: string | undefined) {
  const { setCategoryType, setStarted } = useProduct();

  return () => {
    useRentPaymentStore.setState({ isWaiting: true, month });
    setStarted(undefined);
    setCategoryType(ProductConnectionCategoryType.SPLIT_RENT);
  };
}

/** Opens pay now once the flow is HOME. Lives outside the screens, which unmount meanwhile. */
export function RentPaymentOpener() {
  const flow = useForcedNavigationFlow();
  const isWaiting = useRentPaymentStore((state) => state.isWaiting);

  useEffect(() => {
    if (!isWaiting || !flow || flow === NavigationFlow.NOT_ELIGIBLE) return;
    useRentPaymentStore.setState({ isWaiting: false });
    if (flow !== NavigationFlow.HOME) return;
    const { month } = useRentPaymentStore.getState();
    const query = month ? `?${new URLSearchParams({ overrideBpMonth: month })}` : '';
    void openLink(`${ORVA_DEEPLINK_ROOT}pay-now${query}`);
  }, [isWaiting, flow]);

  return null;
}
