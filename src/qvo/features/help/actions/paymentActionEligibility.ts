import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { PaymentStatusFullAvailableActionsItem } from '@qvo/providers/api/codegen/schemas/paymentStatusFullAvailableActionsItem';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { PaymentStatusFullStatus } from '@qvo/providers/api/codegen/schemas/paymentStatusFullStatus';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import { getIsFirstPayment, getLatestFailedTransaction } from '@qvo/utils/payments';

const { PAY_NOW, RESCHEDULE } = PaymentStatusFullAvailableActionsItem;
const { MMF, REPAYMENT } = PaymentStatusFullCategory;
const { COMPLETE, SCHEDULED } = PaymentStatusFullStatus;

interface Input {
  payments: readonly PaymentStatusFull[];
  bill: {
    isEpisodic: boolean;
    isFullyPaid: boolean;
    hasActualBalance: boolean;
    balanceAmount?: number | null;
  };
  productStatus?: ProductConnectionStatus;
}

export type PaymentActionEligibility = ReturnType<typeof getPaymentActionEligibility>;

const allows = (
  payment: PaymentStatusFull | undefined,
  action: typeof PAY_NOW | typeof RESCHEDULE,
) => Boolean(payment?.availableActions?.includes(action));

/** What the customer can do about this month's payments. */
export function getPaymentActionEligibility({ payments, bill, productStatus }: Input) {
  const first = payments.find(({ category }) => getIsFirstPayment(category));
  const second = payments.find(({ category }) => category === REPAYMENT);
  const fee = payments.find((payment) => payment.category === MMF && allows(payment, PAY_NOW));

  const isFirstPayable = first?.status !== COMPLETE && allows(first, PAY_NOW);
  const isSecondKnown = first?.status === COMPLETE || bill.hasActualBalance;
  const canMakeSecondPayment =
    isSecondKnown && (bill.balanceAmount ?? 0) > 0 && !bill.isFullyPaid && allows(second, PAY_NOW);
  const { cardBrandDisplayText, paymentMethodId } = first?.paymentMethod ?? {};
  const failed = first && getLatestFailedTransaction(first);

  return {
    canMakeFirstPayment: isFirstPayable && bill.isEpisodic && !bill.isFullyPaid,
    canPayEarly: isFirstPayable && !bill.isEpisodic,
    canMakeSecondPayment,
    canMakePartialPayment: canMakeSecondPayment,
    canRescheduleSecondPayment:
      isSecondKnown && second?.status === SCHEDULED && allows(second, RESCHEDULE),
    canUpdatePaymentMethod: productStatus === ProductConnectionStatus.ACTIVE,
    firstPaymentId: first?.id,
    firstPaymentAmountCents: first?.totalAmountCents,
    firstPaymentCardLabel: [cardBrandDisplayText, paymentMethodId].filter(Boolean).join(' '),
    failedDownPaymentCardMask:
      failed?.paymentMethodType === 'FUNDS' ? undefined : failed?.paymentMethodId,
    secondPaymentId: second?.id,
    mmfPaymentId: fee?.id,
  };
}
