import type { TemplateTable } from '@qvo/utils/templates/matchTemplate';

import type { FeedbackOptions } from '../amounts/MakePaymentOptions';
import type { MakePaymentTemplateContext } from '../data/useMakePaymentContext';

/** The server call that a row pays with. */
export const PaymentEndpoint = Object.freeze({
  OUTSTANDING_BALANCE: 'outstandingBalance',
  PAY_NOW: 'payNow',
  MMF_ENFORCEMENT: 'mmfEnforcement',
  CHARGE_PAYMENT: 'chargePayment',
  CHARGE_INSTALLMENTS: 'chargeInstallments',
});
export type PaymentEndpoint = (typeof PaymentEndpoint)[keyof typeof PaymentEndpoint];

export type FromContext<T> = T | ((context: MakePaymentTemplateContext) => T);

/** Text keys in the "makePayment" namespace. */
export interface MakePaymentTextKeys {
  'screen.title'?: string;
  description?: string;
}

export interface MakePaymentTemplate extends FeedbackOptions {
  matches: (context: MakePaymentTemplateContext) => boolean;
  paymentEndpoint: PaymentEndpoint;
  keys?: FromContext<MakePaymentTextKeys>;
  translationOptions?: FromContext<Record<string, unknown>>;
  /** By default only a second payment of the rent offers a custom amount. */
  shouldShowForm?: boolean;
  shouldShowRentDifferenceBreakdown?: boolean;
  inlineNudgeKey?: FromContext<string | undefined>;
}

/** Rows in priority order. The keys are logged as `template_key`. */
export type MakePaymentTable = TemplateTable<MakePaymentTemplate>;
