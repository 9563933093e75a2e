import { BillStatusBillStatus } from '@qvo/providers/api/codegen/schemas/billStatusBillStatus';

/** Whether the rent is on its way to the property, or has arrived. */
export const isRentSubmitted = (billStatus: BillStatusBillStatus | undefined) =>
  billStatus === BillStatusBillStatus.PROCESSING || billStatus === BillStatusBillStatus.COMPLETE;
