/*
 * Walks one customer through a move-in payment by calling the app's request handler directly, with
 * a fixed clock and no listening server. The steps build on each other through the shared state:
 * read the plans, choose one, accept it, then pay. The challenge is settled by writing to that
 * state between two payment calls.
 */
import type { PaymentStatusFull, ThreeDSecureChallenge } from '@qvo/providers/api/codegen/models';

import { createSandbox } from './createSandbox';
import { idToken } from './identity';

const PRODUCT = 'categoryType=MOVE_IN';

test('the costs of a move are split over the chosen plan and paid after a challenge', async () => {
  const { app, state } = createSandbox({ now: () => new Date('2026-03-10T15:00:00Z') });
  const headers = { Authorization: `Bearer ${idToken({ userId: 'me', phone: '+12125550141' })}` };
  const send = async <T>(path: string, body?: object) => {
    const init = body && { method: 'POST', body: JSON.stringify(body) };
    const answer = await app.request(`/v3/orchestration/me${path}`, { headers, ...init });
    return (await answer.json()).data as T;
  };
  const { productConnections } = await send<{
    productConnections: { offerId: string; billerConnection: { billerAccountPublicId: string } }[];
  }>(`/account?${PRODUCT}`);
  const { offerId, billerConnection } = productConnections[0]!;
  const account = billerConnection.billerAccountPublicId;
  const getPayments = (query: string) =>
    send<PaymentStatusFull[]>(`/payment/${account}/status?product=MOVE_IN&${query}`);

  const plans = await getPayments('generalizedSchedule=true');
  // Each plan has one payment today plus one per month: 4 rows for 3M, 7 for 6M and 1 for FULL, 12
  // in all.
  expect(plans.map(({ installmentPlanType }) => installmentPlanType).join(' ')).toBe(
    '3M 3M 3M 3M 6M 6M 6M 6M 6M 6M 6M FULL',
  );
  // The plan key is joined to the id because repayment ids end in the due date, and 3M and 6M
  // share their first three dates.
  expect(new Set(plans.map(({ id, installmentPlanKey }) => id! + installmentPlanKey)).size).toBe(
    12,
  );

  await send(`/offer/${offerId}`, { installmentOption: '3M' });
  // Until the first payment is made, the loan can be accepted again with another choice.
  for (const repaymentAutopayEnabled of [true, false, true]) {
    // 364,000 cents is the sum of the listed costs: 180,000 + 180,000 + 4,000.
    const acceptance = { categoryType: 'MOVE_IN', paymentAmount: 364_000, repaymentAutopayEnabled };
    await send(`/offer/${offerId}/accept`, acceptance);
    const status = repaymentAutopayEnabled ? 'ENABLED' : 'DISABLED';
    expect(await send('/account/repayment-autopay/status')).toEqual({ status });
  }

  const pay = (more: object = {}) =>
    send<ThreeDSecureChallenge>(`/payment/${account}/pay-now`, {
      rentAmount: 364_000,
      categoryType: 'MOVE_IN',
      ...more,
    });
  // The first call only opens a challenge, so all four rows of the 3M plan are still scheduled
  // afterwards.
  const { stripe3dsAuthId = 0 } = await pay();
  const getStates = async () =>
    (await getPayments('isActivity=true')).map(({ status }) => status).sort();
  expect(await getStates()).toEqual(Array(4).fill('SCHEDULED'));

  state.challenges[stripe3dsAuthId]!.outcome = 'approved';
  expect(await pay({ stripe3dsAuthId })).toEqual({ stripe3dsRequired: false });
  // Only the payment due today is made. The states are sorted, which puts COMPLETE first.
  expect(await getStates()).toEqual(['COMPLETE', ...Array(3).fill('SCHEDULED')]);
});
