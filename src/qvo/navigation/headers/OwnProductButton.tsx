import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useIsMoneyMoving } from '@qvo/providers/api/hooks/usePaymentLock';
import { findOwnProduct } from '@qvo/providers/product/ownProduct';
import { useProduct } from '@qvo/providers/product/ProductProvider';

import { useReturnToOwnProduct } from '../useReturnToOwnProduct';
import { CloseHeaderLeft } from './renderCloseHeader';

/** Whether a link has taken a customer from their own product to the sign-up for another. */
export function useIsVisitingProduct(): boolean {
  const { categoryTypeOverride } = useProduct();
  const { accountData } = useAccount({ enabled: Boolean(categoryTypeOverride) });
  const connections = accountData?.productConnections ?? [];
  return Boolean(categoryTypeOverride && findOwnProduct(connections, categoryTypeOverride));
}

function LeaveButton() {
  const returnToOwnProduct = useReturnToOwnProduct();
  return <CloseHeaderLeft canGoBack onClose={() => void returnToOwnProduct()} />;
}

/** The way back to the customer's own product. It shows only in the sign-up for another. */
export function OwnProductButton() {
  const isVisiting = useIsVisitingProduct();
  const isMoneyMoving = useIsMoneyMoving();
  return isVisiting && !isMoneyMoving ? <LeaveButton /> : null;
}

export const renderOwnProductButton = () => <OwnProductButton />;
