/*
 * Turns the params of the challenge route into the screen to return to and the params for it. The
 * origin picks one of three targets, and each of them gets `threeDSComplete: '1'`.
 */
import { Screens } from '@qvo/navigation/types';

/** The flows that the challenge route can return to. The modal knows two more. */
export const ThreeDSecureWebviewOrigin = Object.freeze({
  ADD_FUNDS: 'add-funds',
  MAKE_PAYMENT: 'make-payment',
  MOVE_IN: 'move-in',
});

type Params = Readonly<Record<string, string | undefined>>;

/**
 * The payment screen takes the id and the amount under other names, `authId` and `paymentAmount`.
 */
function getMakePaymentParams(params: Params): Params {
  const { paymentType, paymentId, overrideBpMonth, rentAmount, isPayNow, isServiceIssue } = params;
  const { repaymentDate, paymentPublicId, intentId, product, billTransactionId } = params;
  // With `isPayNow` 'true' the repayment date goes back and `intentId` does not. With any other
  // value it is the other way round.
  return {
    threeDSComplete: '1',
    authId: params.stripeAuthId,
    paymentAmount: params.amount,
    paymentType,
    paymentId,
    overrideBpMonth,
    rentAmount,
    redirectOnSuccessRoute: Screens.HOME,
    ...(isPayNow === 'true'
      ? { isPayNow, repaymentDate, ...(isServiceIssue === 'true' && { isServiceIssue }) }
      : { isServiceIssue, paymentPublicId, intentId, product, billTransactionId }),
  };
}

/** Where the challenge route returns to, however the challenge ended. */
export function getChallengeExit(params: Params, reviewAndPayPath: string) {
  const { ADD_FUNDS, MAKE_PAYMENT, MOVE_IN } = ThreeDSecureWebviewOrigin;
  const { origin, stripeAuthId, amount } = params;
  if (origin === MAKE_PAYMENT) {
    return { origin, pathname: Screens.MAKE_PAYMENT, params: getMakePaymentParams(params) };
  }
  const result: Params = { threeDSComplete: '1', stripeAuthId, amount };
  // Any other origin, even a missing one, ends at adding funds and is returned as 'add-funds'.
  return origin === MOVE_IN
    ? { origin, pathname: reviewAndPayPath, params: result }
    : { origin: ADD_FUNDS, pathname: Screens.ADD_FUNDS, params: result };
}
