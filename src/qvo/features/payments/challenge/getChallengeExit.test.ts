/*
 * Checks for each origin which screen the exit leads to, which params go back with it and which
 * one must stay behind.
 */
import { getChallengeExit } from './getChallengeExit';

const params = {
  stripeAuthId: '7',
  amount: '100',
  repaymentDate: '2026-04-15',
  intentId: 'intent',
};

// The second origin is unknown to the exit and falls back to adding funds. 'True' is not 'true',
// so the last row counts as an ordinary payment.
it.each([
  [{ origin: 'move-in' }, '/review', { stripeAuthId: '7' }, 'intentId'],
  [{ origin: 'add-card-onboarding' }, '/payments/add-funds', { stripeAuthId: '7' }, 'intentId'],
  [
    { origin: 'make-payment', isPayNow: 'true' },
    '/payments/make-payment',
    { authId: '7', repaymentDate: '2026-04-15' },
    'intentId',
  ],
  [
    { origin: 'make-payment', isPayNow: 'True' },
    '/payments/make-payment',
    { authId: '7', intentId: 'intent' },
    'repaymentDate',
  ],
])('returns from %j to %s', (start, pathname, handedBack, leftOut) => {
  const exit = getChallengeExit({ ...params, ...start }, '/review');
  expect(exit).toMatchObject({ pathname, params: { threeDSComplete: '1', ...handedBack } });
  expect(exit.params).not.toHaveProperty(leftOut);
});
