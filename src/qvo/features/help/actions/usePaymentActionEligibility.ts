/*
 * Collects the inputs from which `getPaymentActionEligibility` works out the payments that help
 * actions may refer to. The hooks supply the raw data, and this code withholds the parts that
 * would mislead, so the calculation itself stays a plain function without hooks.
 */
import { useOutstandingBalance } from '@qvo/features/fees/useOutstandingBalance';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { isMultiBillCategoryType } from '@qvo/utils/payments/bills';

import { getPaymentActionEligibility } from './paymentActionEligibility';

export function usePaymentActionEligibility() {
  const { categoryType } = useProduct();
  const { billerAccountPublicId, productStatus } = useAccount();
  const bill = useBillStatus();
  // The default covers the time before payments have loaded, so the calculation gets an array in
  // either case.
  const { payments = [] } = usePaymentStatus({ billerAccountPublicId });
  const { outstandingBalance } = useOutstandingBalance();

  // "Your 1st payment" names none of several household bills, and an applicant's is only a plan.
  const hasPayments =
    !isMultiBillCategoryType(categoryType) && productStatus !== ProductConnectionStatus.PENDING;
  // An empty list stands for 'no payment to name'. For `MOVE_IN` the status is withheld as
  // `rentStatus` but still passed as `productStatus`, so the two must not be merged. The balance
  // stays undefined until it has loaded, which is different from owing 0.
  return getPaymentActionEligibility({
    payments: hasPayments ? payments : [],
    bill,
    productStatus,
    rentStatus: categoryType === ProductConnectionCategoryType.MOVE_IN ? undefined : productStatus,
    outstandingBalance: outstandingBalance?.totalAmount,
  });
}
