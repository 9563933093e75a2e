import {
  errorCodeMap,
  getErrorState,
  notCompleted,
  type PaymentErrorContext,
} from './getErrorState';

export const installmentErrorCodeMap: typeof errorCodeMap = {
  ...errorCodeMap,
  P50025: notCompleted('threeDSDeclinedMessage'),
  P50026: notCompleted('threeDSFailedMessage'),
};

/** Like `getErrorState`, plus the two 3-D Secure failures that move-in payments explain. */
export const getInstallmentErrorState = (code: string, context: PaymentErrorContext) =>
  getErrorState(code, context, installmentErrorCodeMap);
