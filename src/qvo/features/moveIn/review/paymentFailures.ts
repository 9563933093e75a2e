/*
 * Translates a failed request into what the user is to be told, separately for accepting the offer
 * and for charging the card. Both functions return the same union, so the caller can switch on
 * kind without knowing which request failed.
 */
import type { TFunction } from 'i18next';

import { UNCONFIRMED } from '@qvo/features/makePayment/getErrorState';
import {
  getInstallmentErrorState,
  installmentErrorCodeMap,
} from '@qvo/features/makePayment/getInstallmentErrorState';
import { OrvaError } from '@qvo/providers/api/errors';

export type PaymentFailure =
  /** Gets the common error modal. */
  | { kind: 'unknown' }
  | { kind: 'insufficientFunds' }
  | { kind: 'explained'; type: 'error' | 'warning'; title: string; message: string };

/**
 * The two requests report a lack of funds with different codes. The accept code is not treated the
 * same way when it comes from a charge: there it is looked up in the installment error map.
 */
const INSUFFICIENT_FUNDS_TO_ACCEPT = 'P50018';
const INSUFFICIENT_FUNDS_TO_PAY = 'P50022';

type Translate = TFunction<'makePayment'>;

const withServerMessage = (t: Translate, { message }: OrvaError): PaymentFailure => ({
  kind: 'explained',
  type: 'error',
  title: t('errorModal.generic.title'),
  message,
});

/**
 * An error that did not come as an OrvaError has no code or message meant for display, so it gets
 * the common modal.
 */
export function explainAcceptFailure(t: Translate, error: unknown): PaymentFailure {
  if (!(error instanceof OrvaError)) return { kind: 'unknown' };
  return error.code === INSUFFICIENT_FUNDS_TO_ACCEPT
    ? { kind: 'insufficientFunds' }
    : withServerMessage(t, error);
}

/**
 * Any error other than an OrvaError leaves open whether money was taken, so it is explained as
 * unconfirmed, with the amount. Known codes use the map, and the rest show the server's message.
 * Object.hasOwn keeps inherited names such as "toString" from counting as known codes.
 */
export function explainPayNowFailure(
  t: Translate,
  error: unknown,
  amountCents: number,
): PaymentFailure {
  const explain = (code: string): PaymentFailure => ({
    kind: 'explained',
    ...getInstallmentErrorState(code, { t, flow: 'payNow', paymentAmount: amountCents }),
  });

  if (!(error instanceof OrvaError)) return explain(UNCONFIRMED);
  if (error.code === INSUFFICIENT_FUNDS_TO_PAY) return { kind: 'insufficientFunds' };
  return Object.hasOwn(installmentErrorCodeMap, error.code)
    ? explain(error.code)
    : withServerMessage(t, error);
}
