/*
 * Holds the looks of the virtual card's status card, from locked to unlocked to paid.
 * buildOACardContext condenses the bill, its payments and the card's status into one object, and
 * each row tests that object. Several rows can fit the same context, so changing a test or the
 * order of the rows calls for a look at its neighbours and at how matchTemplate picks. A context
 * that fits no row leaves the status card empty.
 */
import {
  OACardAllPaidIcon,
  OACardLockedIcon,
  OACardNeed2ndPaymentIcon,
  OACardUnlockedIcon,
} from '@qvo/assets/icons';
import type { MultiBillStatus, PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { BillStatusOrvaVozezarePayType } from '@qvo/providers/api/codegen/schemas/billStatusOrvaVozezarePayType';
import { MultiBillStatusBillStatusGeneral } from '@qvo/providers/api/codegen/schemas/multiBillStatusBillStatusGeneral';
import { MultiBillStatusServiceIssueCode } from '@qvo/providers/api/codegen/schemas/multiBillStatusServiceIssueCode';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { PaymentStatusFullStatus } from '@qvo/providers/api/codegen/schemas/paymentStatusFullStatus';
import { VirtualCardDetailsStatus } from '@qvo/providers/api/codegen/schemas/virtualCardDetailsStatus';
import { isLatestTransactionFailed } from '@qvo/utils/payments';
import { isZeroDownSchedule } from '@qvo/utils/payments/isZeroDownSchedule';
import type { TemplateTable } from '@qvo/utils/templates/matchTemplate';

import { OACardThemes } from '../OACardThemes';
import {
  isBillComplete,
  isBillOpen,
  isComplete,
  isFunded,
  pickPayments,
  type OACardTemplate,
} from './cardState';

const { VC_AUTO_REFUNDED } = MultiBillStatusServiceIssueCode;

/**
 * The payments should be the full list: pickPayments takes two of them, but isZeroDown and
 * hasRefund are judged on all.
 */
export function buildOACardContext(
  billStatus: MultiBillStatus,
  payments: PaymentStatusFull[],
  virtualCardStatus: string | undefined,
) {
  // When there is a first payment, the repayment is taken from its month. With a March first
  // payment, an open February repayment is therefore not the one that the rows test, and it does
  // not hold back the all-paid row.
  const { downPayment, repayment } = pickPayments(payments);
  // hasRepaymentFailure needs both a PENDING repayment and a failed latest transaction, so a
  // repayment that has since become COMPLETE no longer counts as failed.
  return {
    billStatus,
    downPayment,
    repayment,
    virtualCardStatus,
    payType: BillStatusOrvaVozezarePayType.VIRTUAL_CARD,
    serviceIssueCode: billStatus.serviceIssueCode,
    hasRepaymentFailure:
      repayment?.status === PaymentStatusFullStatus.PENDING && isLatestTransactionFailed(repayment),
    isZeroDown: isZeroDownSchedule(payments),
    hasRefund: payments.some(({ category }) => category === PaymentStatusFullCategory.REFUND),
  };
}

export type OACardContext = ReturnType<typeof buildOACardContext>;

export const ccOaVirtualCardTemplates: TemplateTable<OACardTemplate<OACardContext>> = {
  // Such a plan is confirmed, not paid, to unlock the card.
  CC_OA_VC_CONFIRM_PLAN: {
    // An open bill without a first payment also fits the next row, because a missing payment is
    // not complete. This row differs in its header, which speaks of reviewing the plan.
    matches: ({ billStatus, isZeroDown }) => isBillOpen(billStatus) && isZeroDown,
    namespace: 'multiBill',
    keys: { header: 'ccOaReviewPayments:title', subtitle: 'ccOaVirtualCard.openBP.subtitle' },
    showCardAndHeader: true,
    icon: OACardLockedIcon,
    theme: OACardThemes.OPEN_BP,
  },
  CC_OA_VC_OPEN_BP: {
    // VC_AUTO_REFUNDED brings the locked look back for an open bill even when its first payment is
    // COMPLETE.
    matches: ({ billStatus, downPayment, serviceIssueCode }) =>
      isBillOpen(billStatus) && (!isComplete(downPayment) || serviceIssueCode === VC_AUTO_REFUNDED),
    namespace: 'multiBill',
    keys: { header: 'ccOaVirtualCard.openBP.header', subtitle: 'ccOaVirtualCard.openBP.subtitle' },
    showCardAndHeader: true,
    icon: OACardLockedIcon,
    theme: OACardThemes.OPEN_BP,
  },
  CC_OA_VC_CARD_AVAILABLE_AUTO_REFUND: {
    // With a first payment, that payment must be COMPLETE; without one, the bill must have been
    // submitted. The general status of the bill is not tested directly, so a bill that is still
    // AVAILABLE can fit as soon as its card is READY.
    matches: ({ billStatus, downPayment, virtualCardStatus }) =>
      isFunded(billStatus, downPayment) && virtualCardStatus === VirtualCardDetailsStatus.READY,
    namespace: 'multiBill',
    keys: {
      header: 'ccOaVirtualCard.cardAvailable.header',
      toast: 'ccOaVirtualCard.cardAvailable.toast',
    },
    showCardAndHeader: true,
    icon: OACardUnlockedIcon,
    theme: OACardThemes.AVAILABLE,
  },
  CC_OA_VC_DP_REFUNDED: {
    // Narrower than isBillOpen, which also accepts NOT_AVAILABLE. An automatic refund is kept out
    // by its issue code, as the open-bill row has a case for it.
    matches: ({ billStatus, hasRefund, serviceIssueCode }) =>
      hasRefund &&
      serviceIssueCode !== VC_AUTO_REFUNDED &&
      billStatus.billStatusGeneral === MultiBillStatusBillStatusGeneral.AVAILABLE,
    namespace: 'multiBill',
    keys: {
      header: 'ccOaVirtualCard.dpRefunded.header',
      subtitle: 'ccOaVirtualCard.dpRefunded.subtitle',
    },
    showCardAndHeader: true,
    icon: OACardLockedIcon,
    theme: OACardThemes.OPEN_BP,
  },
  CC_OA_VC_RENT_PAID: {
    // Goes by the card being USED, not by the bill's status, so it can fit before the bill turns
    // COMPLETE. A missing repayment counts as not complete, while a failed one that is still
    // PENDING drops out of this row.
    matches: ({ virtualCardStatus, repayment, hasRepaymentFailure }) =>
      virtualCardStatus === VirtualCardDetailsStatus.USED &&
      !isComplete(repayment) &&
      !hasRepaymentFailure,
    namespace: 'multiBill',
    keys: { header: 'ccOaVirtualCard.rentPaid.header' },
    showCardAndHeader: false,
    icon: OACardNeed2ndPaymentIcon,
    theme: OACardThemes.RENT_PAID,
  },
  CC_OA_VC_ALL_PAID: {
    // A COMPLETE repayment is not enough: while the bill is still AVAILABLE, this row does not
    // fit.
    matches: ({ billStatus, repayment }) => isComplete(repayment) && isBillComplete(billStatus),
    namespace: 'multiBill',
    keys: { header: 'ccOaVirtualCard.allPaid.header' },
    showCardAndHeader: false,
    icon: OACardAllPaidIcon,
    theme: OACardThemes.ALL_PAID,
  },
};
