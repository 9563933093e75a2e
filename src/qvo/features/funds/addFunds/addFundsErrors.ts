/*
 * Maps a payment error code to the translation keys for the title, message and button of the
 * add-funds error screen.
 */
import { EARLIER_PAID, UNCONFIRMED } from '@qvo/features/makePayment/getErrorState';
import { ResponseErrorCode } from '@qvo/providers/api/codegen/schemas/responseErrorCode';

/** Keys in the `addFunds` namespace. */
interface ErrorKeys {
  title: string;
  message: string;
  cta: string;
}

/**
 * Prefixes title and message with "modal." but leaves cta as given: row('rateLimitTitle',
 * 'rateLimitMessage') yields modal.rateLimitTitle, modal.rateLimitMessage and errorModalButton.
 */
const row = (title: string, message: string, cta = 'errorModalButton'): ErrorKeys => ({
  title: `modal.${title}`,
  message: `modal.${message}`,
  cta,
});

/**
 * Codes that share a title still differ in their message, which tells the user what to do next.
 * The last two also bring their own button text.
 */
const errorsByCode = new Map<string, ErrorKeys>([
  [UNCONFIRMED, row('unconfirmedTitle', 'unconfirmedMessage')],
  [EARLIER_PAID, row('earlierPaidTitle', 'earlierPaidMessage')],
  [ResponseErrorCode.G20002, row('rateLimitTitle', 'rateLimitMessage')],
  [ResponseErrorCode.W30006, row('limitReachedTitle', 'limitReachedMessage')],
  [ResponseErrorCode.P50022, row('paymentFailureTitle', 'insufficientFundsMessage')],
  [ResponseErrorCode.P50023, row('paymentFailureTitle', 'updateCardMessage')],
  [ResponseErrorCode.P50024, row('paymentFailureTitle', 'genericDeclineMessage')],
  [ResponseErrorCode.P50019, row('paymentFailureTitle', 'paymentFailureMessage')],
  [
    ResponseErrorCode.P50025,
    row('threeDSPaymentFailureTitle', 'threeDSDeclinedMessage', 'modalButton'),
  ],
  [
    ResponseErrorCode.P50026,
    row('threeDSPaymentFailureTitle', 'threeDSFailedMessage', 'authFailedModalButton'),
  ],
]);

/**
 * An unlisted code gets the unknown-error texts, so callers need no check for undefined.
 */
export const getAddFundsErrorKeys = (code: string) =>
  errorsByCode.get(code) ?? row('unknownErrorTitle', 'unknownErrorMessage');
