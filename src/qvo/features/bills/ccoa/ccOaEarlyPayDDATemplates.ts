/*
 * Holds the looks of the bank account status card as a table, each row pairing a test with its
 * texts, icon and theme. buildOACardContext makes the object that the tests read, and the context
 * type is derived from it, so a field added there is at once available to the rows. The rows do
 * not cover every state, and the status card renders nothing for a state that fits none.
 */
import { OADDAAllPaidIcon, OADDACCIcon, OADDARentPaidIcon } from '@qvo/assets/icons';
import type { MultiBillStatus, PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { BillStatusOrvaVozezarePayType } from '@qvo/providers/api/codegen/schemas/billStatusOrvaVozezarePayType';
import type { DdaStatus } from '@qvo/providers/api/codegen/schemas/ddaStatus';
import { isLatestTransactionFailed } from '@qvo/utils/payments';
import type { TemplateTable } from '@qvo/utils/templates/matchTemplate';

import { OACardThemes } from '../OACardThemes';
import { isBillComplete, isBillOpen, isComplete, type OACardTemplate } from './cardState';

export const buildOACardContext = (
  billStatus: MultiBillStatus,
  downPayment: PaymentStatusFull | undefined,
  repayment: PaymentStatusFull | undefined,
  ddaStatus: DdaStatus | undefined,
) => ({
  billStatus,
  downPayment,
  repayment,
  ddaStatus,
  payType: BillStatusOrvaVozezarePayType.EARLY_PAY_DDA,
  serviceIssueCode: billStatus.serviceIssueCode,
});

export type OACardContext = ReturnType<typeof buildOACardContext>;

export const ccOaEarlyPayDDATemplates: TemplateTable<OACardTemplate<OACardContext>> = {
  CC_OA_EARLY_PAY_DDA_OPEN_BP: {
    // A missing first payment counts as not complete, so an open bill without one fits too. Once
    // that payment is COMPLETE, a bill that is still open fits no row of this table.
    matches: ({ billStatus, downPayment }) => isBillOpen(billStatus) && !isComplete(downPayment),
    namespace: 'multiBill',
    keys: { header: 'ccOaEarlyPayDDA.openBP.header' },
    showCardAndHeader: true,
    icon: OADDACCIcon,
    theme: OACardThemes.AVAILABLE,
  },
  CC_OA_EARLY_PAY_DDA_RENT_PAID: {
    // A complete bill with a PENDING repayment fits here unless the latest transaction failed.
    // After such a failure no row fits, so this card is not shown.
    matches: ({ billStatus, repayment }) =>
      isBillComplete(billStatus) && !isComplete(repayment) && !isLatestTransactionFailed(repayment),
    namespace: 'multiBill',
    keys: { header: 'ccOaEarlyPayDDA.rentPaid.header' },
    showCardAndHeader: false,
    icon: OADDARentPaidIcon,
    theme: OACardThemes.RENT_PAID,
  },
  CC_OA_EARLY_PAY_DDA_ALL_PAID: {
    // Cannot overlap with the row above, which requires that the repayment is not complete.
    matches: ({ billStatus, repayment }) => isBillComplete(billStatus) && isComplete(repayment),
    namespace: 'multiBill',
    keys: { header: 'ccOaEarlyPayDDA.allPaid.header' },
    showCardAndHeader: false,
    icon: OADDAAllPaidIcon,
    theme: OACardThemes.ALL_PAID,
  },
};
