import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import type { MultiBillStatus } from '@qvo/providers/api/codegen/models';
import { ProductConnectionProductType } from '@qvo/providers/api/codegen/schemas/productConnectionProductType';
import { capitalizeFirstLetter } from '@qvo/utils/text';

/** The name and type let the header show before the bill has loaded. */
export function openBillerSettings(
  billerAccountPublicId: string | undefined,
  bill: MultiBillStatus | undefined,
) {
  router.navigate({
    pathname: Screens.BILLER_SETTINGS,
    params: {
      billerAccountPublicId,
      billerName: bill?.billerName ?? '',
      serviceType: capitalizeFirstLetter(bill?.serviceType ?? ''),
    },
  });
}

interface BillPaymentParams {
  billerAccountPublicId: string | undefined;
  /** Without it the screen offers to pay the whole bill. */
  paymentId: string | undefined;
  /** In cents. */
  rentAmount: number | undefined;
  [other: string]: string | number | undefined;
}

/** Opens make payment for one payment of a bill. A success returns to the bills tab. */
export function openMakePayment(params: BillPaymentParams) {
  const given = Object.entries(params).filter(([, value]) => value !== undefined);
  router.navigate({
    pathname: Screens.MAKE_PAYMENT,
    params: {
      ...Object.fromEntries(given.map(([name, value]) => [name, String(value)])),
      forceTemplateExperience: 'true',
      productType: ProductConnectionProductType.MULTI_BILL,
      redirectOnSuccessRoute: Screens.BILLS,
    },
  });
}

/** The final amount of a bill, or its estimate until that has arrived. */
export const getBillAmount = (bill: MultiBillStatus | undefined) =>
  bill?.actualBalance || bill?.estimatedBalance || undefined;
