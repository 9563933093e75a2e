import type { TFunction } from 'i18next';

import { OrvaError } from '@qvo/providers/api/errors';
import { formatDollarAmount } from '@qvo/utils/money';

export type PaymentFailure =
  /** Nothing more is known than that it went wrong. */
  | { kind: 'unknown' }
  | { kind: 'insufficientFunds' }
  | { kind: 'explained'; type: 'error' | 'warning'; title: string; message: string };

type Explanation = readonly [type: 'error' | 'warning', title: string, message: string];

const INSUFFICIENT_FUNDS_TO_ACCEPT = 'P50018';
const INSUFFICIENT_FUNDS_TO_PAY = 'P50022';

const failure = 'error.paymentFailure';
const title = `${failure}.title`;
const genericTitle = `${failure}.generic.title`;
const decline = `${failure}.genericDecline.unscheduled`;
const updateCard = `${failure}.updateCard.unscheduled`;

/** What a charge can fail with, beside the lack of funds that has a sheet of its own. */
const payNowExplanations: Readonly<Record<string, Explanation>> = {
  P50017: ['warning', genericTitle, decline],
  P50018: ['error', title, `${failure}.insufficientFunds.unscheduled`],
  P50019: ['warning', genericTitle, `${failure}.generic.unscheduled`],
  P50020: ['error', title, updateCard],
  P50023: ['error', title, updateCard],
  P50024: ['error', title, decline],
  P50025: ['error', title, `${failure}.threeDSDeclinedMessage`],
  P50026: ['error', title, `${failure}.threeDSFailedMessage`],
  P50027: ['error', `${failure}.paymentsDisabled.title`, `${failure}.paymentsDisabled.message`],
  G20000: ['error', title, decline],
  G20002: ['warning', 'error.rateLimit.title', 'error.rateLimit.message.unscheduled'],
};

type Translate = TFunction<'makePayment'>;

const inServersWords = (t: Translate, { message }: OrvaError): PaymentFailure => ({
  kind: 'explained',
  type: 'error',
  title: t('errorModal.generic.title'),
  message,
});

export function explainAcceptFailure(t: Translate, error: unknown): PaymentFailure {
  if (!(error instanceof OrvaError)) return { kind: 'unknown' };
  return error.code === INSUFFICIENT_FUNDS_TO_ACCEPT
    ? { kind: 'insufficientFunds' }
    : inServersWords(t, error);
}

export function explainPayNowFailure(
  t: Translate,
  error: unknown,
  amountCents: number,
): PaymentFailure {
  if (!(error instanceof OrvaError)) return { kind: 'unknown' };
  if (error.code === INSUFFICIENT_FUNDS_TO_PAY) return { kind: 'insufficientFunds' };
  if (!Object.hasOwn(payNowExplanations, error.code)) return inServersWords(t, error);

  const [type, titleKey, messageKey] = payNowExplanations[error.code]!;
  return {
    kind: 'explained',
    type,
    title: t(titleKey),
    message: t(messageKey, { paymentAmount: formatDollarAmount(amountCents) }),
  };
}
