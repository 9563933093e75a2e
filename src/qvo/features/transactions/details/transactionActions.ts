/*
 * Decides which button the footer of a transaction shows and where it leads. getFooterAction first
 * rules out move-in installments whose turn has not come, then prefers paying to refunding. It
 * returns a label key with a route and its params, or undefined for no button.
 */
import { Screens } from '@qvo/navigation/types';
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { PaymentStatusFullAvailableActionsItem } from '@qvo/providers/api/codegen/schemas/paymentStatusFullAvailableActionsItem';
import { PaymentStatusFullStatus } from '@qvo/providers/api/codegen/schemas/paymentStatusFullStatus';
import { isPayable, type Debt } from '@qvo/utils/payments/isPayable';
import { isStillToPay } from '@qvo/utils/payments/isStillToPay';
import { paymentParams } from '@qvo/utils/payments/paymentParams';

const { CAN_REFUND } = PaymentStatusFullAvailableActionsItem;

/**
 * A payment without a list of actions allows none.
 */
export const hasAction = (
  payment: PaymentStatusFull,
  action: PaymentStatusFullAvailableActionsItem,
) => payment.availableActions?.includes(action) ?? false;

interface Situation extends Debt {
  payment: PaymentStatusFull;
  isMoveIn: boolean;
  shouldHandleMmfEnforcement: boolean;
}

/** The footer button of a transaction, if it has one. Installments are paid in order. */
export function getFooterAction(situation: Situation) {
  const { payment, payments, isMoveIn } = situation;
  // indexOf compares by identity, so payment must be the very object held in payments. For the
  // first payment the index becomes -1, and for one that is not in the list -2; both give
  // undefined, and then isNextInLine is false.
  const previous = payments[payments.indexOf(payment) - 1];
  const isNextInLine =
    isStillToPay(payment) && previous?.status === PaymentStatusFullStatus.COMPLETE;
  if (isMoveIn && !isNextInLine) return undefined;

  if (isPayable(payment, situation)) {
    const href = isMoveIn
      ? {
          pathname: Screens.MAKE_INSTALLMENT_PAYMENT,
          params: { paymentId: payment.id, paymentDueDate: payment.dueDate },
        }
      : {
          pathname: Screens.MAKE_PAYMENT,
          params: {
            ...paymentParams(payment),
            redirectOnSuccessRoute: Screens.HOME,
            forceTemplateExperience: situation.shouldHandleMmfEnforcement ? 'true' : undefined,
          },
        };
    return { labelKey: 'makepaymentCTA', href };
  }
  if (!hasAction(payment, CAN_REFUND)) return undefined;
  // Route params are text, so 101000 cents travel as '101000', and a missing total as '0'.
  const { totalAmountCents = 0, billTransactionId = '', intentId = '' } = payment;
  const params = {
    amount: String(totalAmountCents),
    billTransactionId,
    intentId,
    overrideBpMonth: payment.billPayMonth,
  };
  return { labelKey: 'refundpaymentCTA', href: { pathname: Screens.REFUND_FIRST_PAYMENT, params } };
}
