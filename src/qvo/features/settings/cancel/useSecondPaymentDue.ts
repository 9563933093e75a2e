import type { BillStatusData, PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { ProductConnectionProductType } from '@qvo/providers/api/codegen/schemas/productConnectionProductType';
import { useMultiBillStatuses } from '@qvo/providers/api/hooks/useMultiBillStatuses';
import { toRequestedProduct, usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';
import {
  getUnanswered,
  getUnread,
  notReady,
  type Answer,
  type Read,
} from '@qvo/providers/api/reads';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { findSecondPaymentDue } from '@qvo/utils/payments/findSecondPaymentDue';
import { isBillSubmitted, isRentSubmitted } from '@qvo/utils/payments/isSubmitted';
import { paymentsOfBill } from '@qvo/utils/payments/paymentsOfBill';

const { MULTI_BILL } = ProductConnectionProductType;

/**
 * The second payment that a member still owes, of this month or an earlier one. `product` is set to
 * ask about a single household bill.
 */
export function useSecondPaymentDue(
  billerAccountPublicId: string | undefined,
  rent: Read<BillStatusData>,
  product?: typeof MULTI_BILL,
): Answer<{ secondPayment?: PaymentStatusFull }> {
  const { categoryType } = useProduct();
  const isForBills = toRequestedProduct(product ?? categoryType) === MULTI_BILL;
  const bills = useMultiBillStatuses({ enabled: isForBills });
  // Earlier months are in the schedule of household bills, and in the history of the rent.
  const read = usePaymentStatus(
    { billerAccountPublicId },
    isForBills ? { product } : { isActivity: true },
  );

  if (!billerAccountPublicId) return { isReady: true };
  const unread = [...getUnread(read), ...getUnanswered(isForBills ? bills : rent)];
  if (unread.length > 0) return notReady(...unread);

  // Canceling the account ends all of its bills, so any of them can have a payment due.
  const payments = product ? paymentsOfBill(read.payments, billerAccountPublicId) : read.payments;
  const submitted = isForBills
    ? bills.billStatuses.filter(isBillSubmitted)
    : [rent.data ?? {}].filter(({ billStatus }) => isRentSubmitted(billStatus));
  return { isReady: true, secondPayment: findSecondPaymentDue(payments, submitted) };
}
