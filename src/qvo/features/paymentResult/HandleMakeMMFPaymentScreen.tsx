import { useEffect, useEffectEvent } from 'react';

import { InHomeOf } from '@qvo/navigation/InHomeOf';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useGetBill } from '@qvo/providers/api/codegen/bills/bills';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { isApartFromBalance } from '@qvo/utils/payments/isPayable';
import { useIsFocused } from '@qvo/utils/useIsFocused';
import { useIsReadyOnce } from '@qvo/utils/useIsReadyOnce';

import { usePayableNow } from './links/usePayableNow';

function OpenPayment() {
  const { billerAccountPublicId, productStatus } = useAccount();
  // Not the month that home shows, which can be a later one.
  const bill = useGetBill(
    { billerAccountPublicId },
    {},
    { query: { enabled: Boolean(billerAccountPublicId) } },
  );
  const { payable, overrideBpMonth, isLoading } = usePayableNow(bill.data?.billDueDate);
  const isReady = useIsReadyOnce(useIsFocused() && !isLoading && !bill.isLoading);

  const leave = useEffectEvent(() => {
    const fee = payable.find(({ category }) => category === PaymentStatusFullCategory.MMF);
    const payment = fee ?? payable.find((each) => isApartFromBalance(each, productStatus));
    router.replace(Screens.HOME);
    if (!payment) return;
    router.push({
      pathname: Screens.MAKE_PAYMENT,
      params: { paymentId: payment.id, overrideBpMonth, isServiceIssue: 'true' },
    });
  });
  useEffect(() => {
    if (isReady) leave();
  }, [isReady]);

  return <FullScreenLoadingSpinner />;
}

/**
 * Opens the payment of the membership fee, or else of the rent that a cancellation has left to pay.
 * Home is underneath, and all that opens if neither is payable.
 */
export const HandleMakeMMFPaymentScreen = () => (
  <InHomeOf products={[ProductConnectionCategoryType.SPLIT_RENT]}>
    <OpenPayment />
  </InHomeOf>
);
