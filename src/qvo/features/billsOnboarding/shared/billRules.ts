import type { MultiBillStatus, PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { BillStatusOrvaVozezarePayType } from '@qvo/providers/api/codegen/schemas/billStatusOrvaVozezarePayType';
import { MultiBillStatusBillStatusGeneral } from '@qvo/providers/api/codegen/schemas/multiBillStatusBillStatusGeneral';

const { AVAILABLE, SCHEDULED } = MultiBillStatusBillStatusGeneral;
const { EARLY_PAY_DDA, STANDARD_DDA } = BillStatusOrvaVozezarePayType;

/** Whether the bill has been posted and its first payment can be made. */
export const isBillAvailable = (
  bill: MultiBillStatus | undefined,
  downPayment: PaymentStatusFull | undefined,
) =>
  (bill?.billStatusGeneral === AVAILABLE || bill?.billStatusGeneral === SCHEDULED) &&
  downPayment !== undefined;

/** Whether the user pays the biller from a bank account that we provide. */
export const isPaidByBankAccount = (bill: MultiBillStatus | undefined) =>
  bill?.orvaVozezarePayType === EARLY_PAY_DDA || bill?.orvaVozezarePayType === STANDARD_DDA;
