/*
 * Defines the possible outcomes of the sign-up and the rule that picks one. The OA sign-up comes
 * first, then a variant named by the route, and only then the state of the bill and its down
 * payment.
 */
import type { MultiBillStatus, PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { AutopayStatusStatus } from '@qvo/providers/api/codegen/schemas/autopayStatusStatus';
import { PaymentStatusFullStatus } from '@qvo/providers/api/codegen/schemas/paymentStatusFullStatus';

import { isBillAvailable } from '../shared/billRules';

/** Also the route's `variant` and the text keys, which is why one has a lowercase "p". */
export const BillsFinalScreenVariant = {
  EPISODIC_PAYMENT: 'episodicPayment',
  AUTOPAY_OFF_BILL_UNAVAILABLE: 'autoPayOffBillUnavailable',
  AUTOPAY_OFF_BILL_AVAILABLE: 'autopayOffBillAvailable',
  AUTOPAY_ON: 'autoPayOn',
  OA: 'oa',
} as const;
/**
 * The union of the values above, such as 'autoPayOn'. It shares its name with the object, so one
 * import brings both.
 */
export type BillsFinalScreenVariant =
  (typeof BillsFinalScreenVariant)[keyof typeof BillsFinalScreenVariant];

interface Outcome {
  isOa?: boolean;
  routeVariant?: string;
  bill?: MultiBillStatus;
  downPayment?: PaymentStatusFull;
}

/** Undefined when the route names a variant that does not exist. */
export function getBillsFinalScreenVariant({
  isOa,
  routeVariant,
  bill,
  downPayment,
}: Outcome): BillsFinalScreenVariant | undefined {
  const Variant = BillsFinalScreenVariant;
  if (isOa) return Variant.OA;
  // The route's text is free, so it is matched exactly: 'autoPayOn' is found, 'autopayOn' gives
  // undefined. It does not fall through to the bill.
  if (routeVariant) return Object.values(Variant).find((variant) => variant === routeVariant);
  // Checked before the payment, so a customer with autopay on and a completed down payment gets
  // AUTOPAY_ON.
  if (bill?.autopayStatus?.status === AutopayStatusStatus.ENABLED) return Variant.AUTOPAY_ON;
  if (downPayment?.status === PaymentStatusFullStatus.COMPLETE) return Variant.EPISODIC_PAYMENT;
  return isBillAvailable(bill, downPayment)
    ? Variant.AUTOPAY_OFF_BILL_AVAILABLE
    : Variant.AUTOPAY_OFF_BILL_UNAVAILABLE;
}
