import { useIsMoneyMoving } from '@qvo/providers/api/hooks/usePaymentLock';

import { useForcedNavigationFlow } from '../ForcedNavigationFlowProvider';
import { NavigationFlow, Screens } from '../types';
import { useOwnProduct } from '../useOwnProduct';
import { useReturnToOwnProduct } from '../useReturnToOwnProduct';
import { useScreen } from '../useScreen';
import { CloseHeaderLeft } from './renderCloseHeader';

function LeaveButton() {
  const returnToOwnProduct = useReturnToOwnProduct();
  return <CloseHeaderLeft canGoBack onClose={() => void returnToOwnProduct()} />;
}

/** The way back to the customer's own product. It shows only in the sign-up for another. */
export function OwnProductButton() {
  const isVisiting = Boolean(useOwnProduct());
  const isMoneyMoving = useIsMoneyMoving();
  return isVisiting && !isMoneyMoving ? <LeaveButton /> : null;
}

function HomeButton() {
  const flow = useForcedNavigationFlow();
  const isOnDenial = useScreen() === Screens.REAPPLY_DENIED;
  const hasHome =
    flow === NavigationFlow.HOME || (flow === NavigationFlow.DENIED_REAPPLY && !isOnDenial);
  const isVisiting = Boolean(useOwnProduct());
  const isMoneyMoving = useIsMoneyMoving();
  return hasHome && !isVisiting && !isMoneyMoving ? <LeaveButton /> : null;
}

/** For the pages of an application that hold whoever is new, but no customer who has a home. */
export const renderHomeButton = () => <HomeButton />;

export const renderOwnProductButton = () => <OwnProductButton />;
