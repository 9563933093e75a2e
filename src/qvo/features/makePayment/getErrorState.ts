import { ResponseErrorCode } from '@qvo/providers/api/codegen/schemas/responseErrorCode';
import { OrvaError } from '@qvo/providers/api/errors';
import { LostPaymentError } from '@qvo/providers/api/hooks/usePaymentLock';
import { formatDollarAmount } from '@qvo/utils/money';

export interface PaymentResultState {
  type: 'warning' | 'error';
  title: string;
  message: string;
}

export interface PaymentErrorContext {
  /** Bound to the "makePayment" namespace. */
  t: (key: string, values?: Record<string, unknown>) => string;
  flow?: string;
  paymentAmount?: number;
  /** Already formatted for display. */
  nextPaymentDate?: string;
}

/** Our own code for a charge without a response. It may have gone through, so no card is blamed. */
export const UNCONFIRMED = 'UNCONFIRMED';

/** Our own code for a press that charged nothing, since an earlier payment turned out to be made. */
export const EARLIER_PAID = 'EARLIER_PAID';

/** What a payment of `amount` failed with, and the amount that the user must hear of. */
export const readPaymentError = (error: unknown, amount: number) =>
  error instanceof LostPaymentError
    ? { code: error.isDone ? EARLIER_PAID : UNCONFIRMED, amount: error.amount ?? amount }
    : { code: error instanceof OrvaError ? error.code : 'DEFAULT', amount };

/**
 * For the requests that know no page of the bank: a card that needs an approval cannot pay there, so
 * the user hears that another card is needed.
 */
export const withoutApproval = (code: string): string =>
  code === ResponseErrorCode.P50026 ? ResponseErrorCode.P50020 : code;

type ErrorEntry = (context: PaymentErrorContext) => PaymentResultState;

export const errorEntry =
  (type: PaymentResultState['type'], titleKey: string, messageKey: string): ErrorEntry =>
  ({ t, paymentAmount, nextPaymentDate = '' }) => ({
    type,
    title: t(titleKey),
    message: t(messageKey, {
      paymentAmount: formatDollarAmount(paymentAmount),
      paymentDate: nextPaymentDate,
    }),
  });

const FAILURE = 'error.paymentFailure';
export const notCompleted = (message: string) =>
  errorEntry('error', `${FAILURE}.title`, `${FAILURE}.${message}`);
const wentWrong = (message: string) =>
  errorEntry('warning', `${FAILURE}.generic.title`, `${FAILURE}.${message}`);

const fallback = wentWrong('generic.unscheduled');

export const errorCodeMap: Readonly<Record<string, ErrorEntry>> = {
  P50017: wentWrong('genericDecline.unscheduled'),
  P50018: notCompleted('insufficientFunds.unscheduled'),
  P50019: fallback,
  P50020: notCompleted('updateCard.unscheduled'),
  P50022: notCompleted('insufficientFunds.unscheduled'),
  P50023: notCompleted('updateCard.unscheduled'),
  P50024: notCompleted('genericDecline.unscheduled'),
  P50027: errorEntry(
    'error',
    `${FAILURE}.paymentsDisabled.title`,
    `${FAILURE}.paymentsDisabled.message`,
  ),
  G20000: (context) => {
    const isScheduled = context.flow !== 'payNow' && Boolean(context.nextPaymentDate);
    return notCompleted(`genericDecline.${isScheduled ? 'scheduled' : 'unscheduled'}`)(context);
  },
  G20002: errorEntry('warning', 'error.rateLimit.title', 'error.rateLimit.message.unscheduled'),
  [UNCONFIRMED]: wentWrong('unconfirmed'),
  [EARLIER_PAID]: errorEntry(
    'warning',
    `${FAILURE}.earlierPaid.title`,
    `${FAILURE}.earlierPaid.message`,
  ),
  DEFAULT: fallback,
};

/** What to tell the user about a failed card payment. */
export function getErrorState(
  code: string,
  context: PaymentErrorContext,
  map = errorCodeMap,
): PaymentResultState {
  const entry = Object.hasOwn(map, code) ? map[code] : undefined;
  return (entry ?? fallback)(context);
}
