import type { MultiBillStatus } from '@qvo/providers/api/codegen/models';
import { BillStatusBillStatus } from '@qvo/providers/api/codegen/schemas/billStatusBillStatus';
import { MultiBillStatusBillStatusGeneral } from '@qvo/providers/api/codegen/schemas/multiBillStatusBillStatusGeneral';

/** Whether the rent is on its way to the property, or has arrived. */
export const isRentSubmitted = (billStatus: BillStatusBillStatus | undefined) =>
  billStatus === BillStatusBillStatus.PROCESSING || billStatus === BillStatusBillStatus.COMPLETE;

/** The same for a household bill and its biller. */
export const isBillSubmitted = ({ billStatusGeneral }: MultiBillStatus) =>
  billStatusGeneral === MultiBillStatusBillStatusGeneral.SUBMITTED ||
  billStatusGeneral === MultiBillStatusBillStatusGeneral.COMPLETE;
