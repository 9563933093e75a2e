import { Screens } from '@qvo/navigation/types';
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { PaymentStatusFullAvailableActionsItem } from '@qvo/providers/api/codegen/schemas/paymentStatusFullAvailableActionsItem';
import { PaymentStatusFullStatus } from '@qvo/providers/api/codegen/schemas/paymentStatusFullStatus';

const { CAN_REFUND, PAY_NOW } = PaymentStatusFullAvailableActionsItem;

export const hasAction = (
  payment: PaymentStatusFull,
  action: PaymentStatusFullAvailableActionsItem,
) => payment.availableActions?.includes(action) ?? false;

interface Situation {
  payment: PaymentStatusFull;
  payments: readonly PaymentStatusFull[];
  isMoveIn: boolean;
  overrideBpMonth?: string;
  shouldHandleMmfEnforcement: boolean;
}

/** The footer button of a transaction, if it has one. Installments are paid in order. */
export function getFooterAction({ payment, payments, isMoveIn, ...situation }: Situation) {
  const previous = payments[payments.indexOf(payment) - 1];
  const isNextInLine =
    payment.status === PaymentStatusFullStatus.SCHEDULED &&
    previous?.status === PaymentStatusFullStatus.COMPLETE;
  if (isMoveIn && !isNextInLine) return undefined;

  if (hasAction(payment, PAY_NOW)) {
    const paymentId = payment.id;
    const href = isMoveIn
      ? {
          pathname: Screens.MAKE_INSTALLMENT_PAYMENT,
          params: { paymentId, paymentDueDate: payment.dueDate },
        }
      : {
          pathname: Screens.MAKE_PAYMENT,
          params: {
            paymentId,
            overrideBpMonth: situation.overrideBpMonth,
            redirectOnSuccessRoute: Screens.HOME,
            forceTemplateExperience: situation.shouldHandleMmfEnforcement ? 'true' : undefined,
          },
        };
    return { labelKey: 'makepaymentCTA', href };
  }
  if (!hasAction(payment, CAN_REFUND)) return undefined;
  const { totalAmountCents = 0, billTransactionId = '', intentId = '' } = payment;
  const params = { amount: String(totalAmountCents), billTransactionId, intentId };
  return { labelKey: 'refundpaymentCTA', href: { pathname: Screens.REFUND_FIRST_PAYMENT, params } };
}
