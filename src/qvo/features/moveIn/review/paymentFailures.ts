import type { TFunction } from 'i18next';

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

const INSUFFICIENT_FUNDS_TO_ACCEPT = 'P50018';
const INSUFFICIENT_FUNDS_TO_PAY = 'P50022';

type Translate = TFunction<'makePayment'>;

const withServerMessage = (t: Translate, { message }: OrvaError): PaymentFailure => ({
  kind: 'explained',
  type: 'error',
  title: t('errorModal.generic.title'),
  message,
});

export function explainAcceptFailure(t: Translate, error: unknown): PaymentFailure {
  if (!(error instanceof OrvaError)) return { kind: 'unknown' };
  return error.code === INSUFFICIENT_FUNDS_TO_ACCEPT
    ? { kind: 'insufficientFunds' }
    : withServerMessage(t, error);
}

export function explainPayNowFailure(
  t: Translate,
  error: unknown,
  amountCents: number,
): PaymentFailure {
  if (!(error instanceof OrvaError)) return { kind: 'unknown' };
  if (error.code === INSUFFICIENT_FUNDS_TO_PAY) return { kind: 'insufficientFunds' };
  if (!Object.hasOwn(installmentErrorCodeMap, error.code)) return withServerMessage(t, error);

  const context = { t, flow: 'payNow', paymentAmount: amountCents };
  return { kind: 'explained', ...getInstallmentErrorState(error.code, context) };
}
