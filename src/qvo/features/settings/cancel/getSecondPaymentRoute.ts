import { Screens, type ScreenPath } from '@qvo/navigation/types';
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { PaymentStatusFullAvailableActionsItem } from '@qvo/providers/api/codegen/schemas/paymentStatusFullAvailableActionsItem';
import { ProductConnectionProductType } from '@qvo/providers/api/codegen/schemas/productConnectionProductType';
import { paymentParams } from '@qvo/utils/payments/paymentParams';

interface Options {
  isForBills: boolean;
  redirectOnSuccessRoute: ScreenPath;
}

/** Where a second payment is made or, if it is only collected on its day, where that day is shown. */
export function getSecondPaymentRoute(
  payment: PaymentStatusFull,
  { isForBills, redirectOnSuccessRoute }: Options,
) {
  const { id, billerAccountPublicId, availableActions } = payment;
  if (!availableActions?.includes(PaymentStatusFullAvailableActionsItem.PAY_NOW)) {
    return isForBills
      ? {
          pathname: Screens.BILLS_PAYMENT_DETAILS,
          params: { billerAccountPublicId, paymentStatusId: id },
        }
      : { pathname: Screens.TRANSACTION_DETAILS, params: { id, billerAccountPublicId } };
  }
  return {
    pathname: Screens.MAKE_PAYMENT,
    params: {
      ...paymentParams(payment),
      redirectOnSuccessRoute,
      // Without these, make payment would charge a household bill's payment as rent.
      ...(isForBills && {
        billerAccountPublicId,
        productType: ProductConnectionProductType.MULTI_BILL,
        forceTemplateExperience: 'true',
      }),
    },
  };
}
