/**
 * The payment status for household bills lists the payments of all of a user's bills. This drops
 * those of other bills; a payment that names no bill stays.
 */
export function paymentsOfBill<Payment extends { billerAccountPublicId?: string | null }>(
  payments: readonly Payment[] | null | undefined,
  billerAccountPublicId: string | null | undefined,
): Payment[] {
  return (payments ?? []).filter(
    (payment) =>
      !payment.billerAccountPublicId || payment.billerAccountPublicId === billerAccountPublicId,
  );
}
