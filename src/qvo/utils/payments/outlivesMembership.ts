import type { BillStatusData } from '@qvo/providers/api/codegen/models';
import { AutopayStatusStatus } from '@qvo/providers/api/codegen/schemas/autopayStatusStatus';
import { BillStatusBillerType } from '@qvo/providers/api/codegen/schemas/billStatusBillerType';
import { BillStatusBillStatus } from '@qvo/providers/api/codegen/schemas/billStatusBillStatus';

import { PAYMENT_FAILURES } from '.';
import { isRentSubmitted } from './isSubmitted';

/** Whether Orva has paid a bill, or autopay still pays it after the membership has ended. */
export function outlivesMembership(
  bill: BillStatusData = {},
  { hasAutopay }: { hasAutopay: boolean },
): boolean {
  const { billStatus, billerType, serviceIssueCode, autopayStatus, hasExtendedBpWindow } = bill;
  if (isRentSubmitted(billStatus)) return true;
  return (
    hasAutopay &&
    autopayStatus?.status === AutopayStatusStatus.ENABLED &&
    // In a portal the renter pays, and so does whoever has been given more time.
    billerType !== BillStatusBillerType.ORVA_VOZEZARE &&
    !hasExtendedBpWindow &&
    (billStatus === BillStatusBillStatus.SCHEDULED || PAYMENT_FAILURES.includes(serviceIssueCode))
  );
}
