/*
 * Combines how the bill is paid, how far its first payment has got and when its period ends into
 * one yes or no.
 */
import { BillStatusBillStatus } from '@qvo/providers/api/codegen/schemas/billStatusBillStatus';
import { BillStatusOrvaVozezarePayType } from '@qvo/providers/api/codegen/schemas/billStatusOrvaVozezarePayType';
import { PaymentStatusFullStatus } from '@qvo/providers/api/codegen/schemas/paymentStatusFullStatus';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';
import { isAfterBPOA } from '@qvo/utils/dates';

const { EARLY_PAY_DDA, STANDARD_DDA, VIRTUAL_CARD } = BillStatusOrvaVozezarePayType;

/** Help with paying in the portal is offered while the user can still do so. */
export function useShouldShowHelpButton({
  billerAccountPublicId,
}: {
  billerAccountPublicId?: string;
}) {
  const { data, billStatus, payType } = useBillStatus();
  const { downPayment } = usePaymentStatus({ billerAccountPublicId });

  // Matters for STANDARD_DDA alone: the first payment must be complete and the bill not yet
  // complete. Without a first payment this is false.
  const isFundedAndUnpaid =
    downPayment?.status === PaymentStatusFullStatus.COMPLETE &&
    billStatus !== BillStatusBillStatus.COMPLETE;
  // The other two pay types need no payment check. An unknown pay type, as before the status
  // loads, gives no button.
  const needsHelp =
    payType === EARLY_PAY_DDA ||
    payType === VIRTUAL_CARD ||
    (payType === STANDARD_DDA && isFundedAndUnpaid);
  return { shouldShowHelpButton: needsHelp && !isAfterBPOA(data?.bpEndDate ?? '') };
}
