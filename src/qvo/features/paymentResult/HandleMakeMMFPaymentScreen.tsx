import { useEffect, useEffectEvent } from 'react';

import { InHomeOf } from '@qvo/navigation/InHomeOf';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { useIsFocused } from '@qvo/utils/useIsFocused';
import { useIsReadyOnce } from '@qvo/utils/useIsReadyOnce';

import { usePayableNow } from './links/usePayableNow';

function OpenMembershipFee() {
  const { payable, overrideBpMonth, isLoading } = usePayableNow();
  const isReady = useIsReadyOnce(useIsFocused() && !isLoading);

  const leave = useEffectEvent(() => {
    const fee = payable.find(({ category }) => category === PaymentStatusFullCategory.MMF);
    router.replace(Screens.HOME);
    if (!fee) return;
    router.push({
      pathname: Screens.MAKE_PAYMENT,
      params: { paymentId: fee.id, overrideBpMonth, isServiceIssue: 'true' },
    });
  });
  useEffect(() => {
    if (isReady) leave();
  }, [isReady]);

  return <FullScreenLoadingSpinner />;
}

/** Opens the payment of the membership fee with home underneath, or only home if none is payable. */
export const HandleMakeMMFPaymentScreen = () => (
  <InHomeOf products={[ProductConnectionCategoryType.SPLIT_RENT]}>
    <OpenMembershipFee />
  </InHomeOf>
);
