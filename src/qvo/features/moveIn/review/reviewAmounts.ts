/*
 * Works out what the review page charges and shows, from one of two sources. Once the schedule is
 * known in the V2 flow, both amounts come from the payments of the selected plan; otherwise they
 * are taken from the cost breakdown. Nothing is fetched or stored here, so the same facts give the
 * same amounts and two results can be compared.
 */
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { LineItemLineItemType } from '@qvo/providers/api/codegen/schemas/lineItemLineItemType';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { PaymentStatusFullInstallmentPlanType } from '@qvo/providers/api/codegen/schemas/paymentStatusFullInstallmentPlanType';
import { getPaymentOf, getPlanPayments } from '@qvo/features/fees/useGetInstallmentPlanBreakdown';

interface Facts {
  isMoveInV2: boolean;
  /** There is no schedule until the offer is evaluated. */
  isScheduleKnown: boolean;
  payments?: readonly PaymentStatusFull[];
  selectedPlanType?: PaymentStatusFullInstallmentPlanType;
  breakdown: { amountCents: number; totalAmountCents: number };
}

/**
 * A payment without line items, or without a BASE item, counts as 0 instead of turning the sum
 * into NaN.
 */
const getBaseCents = ({ lineItems }: PaymentStatusFull) =>
  lineItems?.find(({ lineItemType }) => lineItemType === LineItemLineItemType.BASE)?.amountCents ??
  0;

/** The server gets the base amount. The user sees the amount due today, fees included. */
export function getReviewAmounts({
  isMoveInV2,
  isScheduleKnown,
  payments,
  selectedPlanType: planType = PaymentStatusFullInstallmentPlanType.FULL,
  breakdown,
}: Facts) {
  // Set before the source is chosen, so a '3M' plan counts as a loan even while its amounts still
  // come from the breakdown.
  const isLoan = isMoveInV2 && planType !== PaymentStatusFullInstallmentPlanType.FULL;
  if (!isMoveInV2 || !isScheduleKnown) {
    const { amountCents: baseCents, totalAmountCents: dueTodayCents } = breakdown;
    return { planType, isLoan, baseCents, dueTodayCents };
  }
  const planPayments = getPlanPayments(payments, planType);
  const downPayment = getPaymentOf(planPayments, PaymentStatusFullCategory.DOWN_PAYMENT);
  // The base covers the whole plan, the amount due only its down payment. For the '3M' plan in the
  // tests that is 40_000 against 10_100. Without a down payment, the amount due is 0.
  return {
    planType,
    isLoan,
    baseCents: planPayments.reduce((sum, payment) => sum + getBaseCents(payment), 0),
    dueTodayCents: downPayment?.totalAmountCents ?? 0,
  };
}
