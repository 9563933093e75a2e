/*
 * Works out from the month's payments and bill which payment actions are open to the customer, and
 * collects the ids, amount and card details those actions need. It first finds the first payment,
 * the second payment and a payable fee, then derives the flags from them. `paymentActions` reads
 * the flags to show rows and the ids to build links.
 */
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { PaymentStatusFullAvailableActionsItem } from '@qvo/providers/api/codegen/schemas/paymentStatusFullAvailableActionsItem';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { PaymentStatusFullStatus } from '@qvo/providers/api/codegen/schemas/paymentStatusFullStatus';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import { getIsFirstPayment } from '@qvo/utils/payments';
import { getCurrentAmount } from '@qvo/utils/payments/getCurrentAmount';
import { getFailedCardMask } from '@qvo/utils/payments/getFailedCardMask';
import { paysBalanceFirst, isPayable, type Debt } from '@qvo/utils/payments/isPayable';
import { isStillToPay } from '@qvo/utils/payments/isStillToPay';

const { RESCHEDULE } = PaymentStatusFullAvailableActionsItem;
const { MMF, REPAYMENT } = PaymentStatusFullCategory;
const { COMPLETE } = PaymentStatusFullStatus;

/**
 * Whatever isn't `bill` or `productStatus` is gathered into `debt` and handed whole to
 * `isPayable`, so fields added to `Debt` reach it without a change here.
 */
interface Input extends Debt {
  bill: {
    isEpisodic: boolean;
    isFullyPaid: boolean;
    hasActualBalance: boolean;
    balanceAmount?: number | null;
  };
  productStatus?: ProductConnectionStatus;
}

export type PaymentActionEligibility = ReturnType<typeof getPaymentActionEligibility>;

/** What the customer can do about this month's payments. */
export function getPaymentActionEligibility({ bill, productStatus, ...debt }: Input) {
  const { payments } = debt;
  // A payment that wasn't found counts as not payable, so callers can pass the result of `find`
  // directly.
  const canPay = (payment: PaymentStatusFull | undefined) =>
    Boolean(payment && isPayable(payment, debt));
  const first = payments.find(({ category }) => getIsFirstPayment(category));
  const repayments = payments.filter(({ category }) => category === REPAYMENT);
  // In a plan without a first payment, the second one is also the second to be repaid.
  const second = (first ? undefined : repayments[1]) ?? repayments[0];
  // A fee that can't be paid is skipped, which leaves `mmfPaymentId` undefined.
  const fee = payments.find((payment) => payment.category === MMF && canPay(payment));

  // With no first payment the status check passes, but `canPay(undefined)` still makes this false.
  const isFirstPayable = first?.status !== COMPLETE && canPay(first);
  // The second payment is offered once the first is complete, or earlier if the bill has its
  // actual balance.
  const isSecondKnown = first?.status === COMPLETE || bill.hasActualBalance;
  // A null or missing balance counts as 0, so nothing is offered until an amount above zero is
  // there.
  const canMakeSecondPayment =
    isSecondKnown && (bill.balanceAmount ?? 0) > 0 && !bill.isFullyPaid && canPay(second);
  const { cardBrandDisplayText, paymentMethodId } = first?.paymentMethod ?? {};

  // `canMakeFirstPayment` and `canPayEarly` need opposite values of `isEpisodic`, so at most one
  // is true. The card label skips missing parts, so it has no stray space and is empty when both
  // are absent.
  return {
    canMakeFirstPayment: isFirstPayable && bill.isEpisodic && !bill.isFullyPaid,
    canPayEarly: isFirstPayable && !bill.isEpisodic,
    canMakeSecondPayment,
    canMakePartialPayment: canMakeSecondPayment,
    canRescheduleSecondPayment:
      isSecondKnown &&
      !paysBalanceFirst(debt.rentStatus) &&
      isStillToPay(second) &&
      second?.availableActions?.includes(RESCHEDULE),
    canUpdatePaymentMethod: productStatus === ProductConnectionStatus.ACTIVE,
    firstPaymentId: first?.id,
    firstPaymentAmountCents: getCurrentAmount(first),
    firstPaymentCardLabel: [cardBrandDisplayText, paymentMethodId].filter(Boolean).join(' '),
    failedDownPaymentCardMask: getFailedCardMask(first),
    secondPaymentId: second?.id,
    mmfPaymentId: fee?.id,
  };
}
