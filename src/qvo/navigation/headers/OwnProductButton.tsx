import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useIsMoneyMoving } from '@qvo/providers/api/hooks/usePaymentLock';
import { findOwnProduct } from '@qvo/providers/product/ownProduct';
import { useProduct } from '@qvo/providers/product/ProductProvider';

import { useReturnToOwnProduct } from '../useReturnToOwnProduct';
import { CloseHeaderLeft, renderCloseHeader } from './renderCloseHeader';

/** Whether a link has taken a customer from their own product to the sign-up for another. */
export function useIsVisitingProduct(): boolean {
  const { categoryTypeOverride: visited } = useProduct();
  // No link leads to the sign-up for rent.
  const mayVisit = Boolean(visited) && visited !== ProductConnectionCategoryType.SPLIT_RENT;
  const { accountData } = useAccount({ enabled: mayVisit });
  return mayVisit && Boolean(findOwnProduct(accountData?.productConnections ?? [], visited));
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

/** For a page that customers reach from their own product as well as from another's sign-up. */
const CloseOrReturnButton = () =>
  useIsVisitingProduct() ? <OwnProductButton /> : renderCloseHeader();

export const renderCloseOrReturn = () => <CloseOrReturnButton />;
