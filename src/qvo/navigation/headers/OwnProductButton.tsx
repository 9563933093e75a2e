import { useIsMoneyMoving } from '@qvo/providers/api/hooks/usePaymentLock';

import { useOwnProduct } from '../useOwnProduct';
import { useReturnToOwnProduct } from '../useReturnToOwnProduct';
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

export const renderOwnProductButton = () => <OwnProductButton />;
