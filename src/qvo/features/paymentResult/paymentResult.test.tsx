/*
 * Tests the result page in three parts: its texts through `getFeedbackContent` alone, the ways off
 * it in a rendered app, and the links that lead into a payment. The app tests change `app.person`
 * or `app.answers` after the page has opened, to play a server whose data has moved on. They then
 * press something and compare the path, the params and the requests that were sent.
 */
import { screen } from '@testing-library/react-native';

import { i18n } from '@qvo/locales/i18n';
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import {
  leaveForFourMinutes,
  navigate,
  press,
  pressHardwareBack,
  renderApp,
  wait,
} from '@qvo/testing/renderApp';

import { getFeedbackContent } from './feedback/feedbackContent';
import { readPaymentFeedback } from './feedback/readPaymentFeedback';
import { getPayNowTarget } from './HandlePayNowDeeplinkScreen';

type Params = Record<string, string>;

const RESULT = '/payments/payment-user-feedback';
const DONE = 'payment-user-feedback-page-cta';
/**
 * With `isDownPayment` and no error code this meets what the autopay offer asks of the params; the
 * success modals need `rentAmount` as well.
 */
const paidFirst = { paymentAmount: '$1,010.00', isDownPayment: 'true', rentAmount: '200000' };

/**
 * Visits the review page first, so the result has a screen beneath it; the declined challenge
 * below is expected to end there.
 */
async function openResult(phone: string, params: Params) {
  const app = await renderApp({ phone, profile: 'payment plans' });
  await navigate('/payments/review-payments');
  await navigate({ pathname: RESULT, params });
  return app;
}

describe('what the result says', () => {
  // The case's params are spread last, so a row can replace the default amount or date.
  const describeResult = (params: Params) =>
    getFeedbackContent(
      i18n.getFixedT(null, 'paymentResponses'),
      readPaymentFeedback({ paymentAmount: '$50.00', paymentDate: 'May 1st', ...params }),
      { cardBrand: 'Visa', cardType: 'debit', cardMask: '5556', emailAddress: 'a@example.com' },
    );

  // Patterns with `(?!.*…)` also check what must be absent: the card digits when funds covered the
  // whole $50.00, and the date when a P50018 payment was not scheduled. `constructor` is a name
  // that plain objects inherit, so that row shows that a code is not looked up among inherited
  // members.
  it.each<[Params, string, RegExp]>([
    [{}, 'Payment success', /\$50\.00.*5556/],
    [{ usedOrvaFunds: 'true', orvaFundsAmount: '$50.00' }, 'Payment success', /^(?!.*5556).*Funds/],
    [{ i18nFeedbackSubkey: 'unknown' }, 'Payment success', /5556/],
    [{ errorCode: 'P50018', isScheduled: 'true' }, 'Payment not completed', /May 1st/],
    [{ errorCode: 'P50018' }, 'Payment not completed', /^(?!.*May 1st).*\$50\.00/],
    [{ errorCode: 'G20002', isScheduled: 'true' }, 'Unexpected error', /May 1st/],
    [{ errorCode: 'EARLIER_PAID' }, 'Earlier payment confirmed', /earlier payment of \$50\.00/],
    [{ errorCode: 'constructor' }, 'Something went wrong', /\$50\.00/],
    [
      { errorCode: 'PARTIAL_SUCCESS_MMF_ONLY', outstandingAmount: '$14.99' },
      'Partial payment completed',
      /\$14\.99/,
    ],
  ])('%j', (params, title, body) => {
    expect(describeResult(params)).toMatchObject({ title, body: expect.stringMatching(body) });
  });

  it('leaves a failure that a bills flow has no text for to its own screen', () => {
    // The same failure gives a body without the redirect route and none once that route is set.
    const params = { errorCode: 'G20000', isScheduled: 'true', i18nFeedbackSubkey: 'inAppBills' };
    expect(describeResult(params).body).toContain('May 1st');
    expect(
      describeResult({ ...params, redirectOnUnsupportedSubkey: '/bills' }).body,
    ).toBeUndefined();
  });

  // Unlike G20000 above, these codes keep their own body although the redirect route is set. The
  // first three must name the date too.
  it.each([
    ['P50017', /issue with your card.*May 1st/],
    ['P50020', /change your card.*May 1st/],
    ['P50022', /insufficient funds.*May 1st/],
    ['P50025', /authorization from your bank/],
    ['P50026', /Reach out to your bank/],
  ])('explains %s for a bill as for the rent', (errorCode, reason) => {
    const params = { i18nFeedbackSubkey: 'inAppBills', redirectOnUnsupportedSubkey: '/bills' };
    const body = describeResult({ ...params, errorCode, isScheduled: 'true' }).body;
    expect(body).toMatch(reason);
  });
});

it('still offers to update the rent once the bill that was paid has been refetched', async () => {
  const app = await openResult('3125550106', paidFirst);
  // Changes the bill behind the open page; the time away then brings the refetch. The card has to
  // stay, although the bill now reports no issue.
  for (const bill of Object.values(app.person.bills)) bill.serviceIssueCode = 'NO_ISSUE';
  await leaveForFourMinutes();
  expect(screen.getByTestId('update-rent-toggle-card')).toBeOnTheScreen();
});

describe('leaving the result', () => {
  // P50025 goes back to the review page even though an error route is given, while P50018 follows
  // that route. A route that leads out of the app is replaced by home.
  it.each<[string, Params, string]>([
    ['a success', paidFirst, '/'],
    [
      'a declined challenge',
      { errorCode: 'P50025', redirectOnErrorDefaultRoute: '/activity' },
      '/payments/review-payments',
    ],
    [
      'a failure with its own route',
      { errorCode: 'P50018', redirectOnErrorDefaultRoute: '/activity' },
      '/activity',
    ],
    ['a route outside the app', { redirectOnSuccessRoute: 'https://evil.example' }, '/'],
  ])(
    'Back acts like the main button after %s and refreshes the payments',
    async (_, params, path) => {
      const app = await openResult('4155550100', params);
      // Counted after the page has opened, so only requests made on leaving can raise the number.
      const reads = app.requestsTo('GET /payment/*/status').length;
      await pressHardwareBack();
      expect(app.getPath()).toBe(path);
      expect(app.requestsTo('GET /payment/*/status').length).toBeGreaterThan(reads);
    },
  );

  it('refreshes the payments also when a bills flow shows its own failure screen', async () => {
    const app = await renderApp({ phone: '4155550100' });
    const reads = app.requestsTo('GET /payment/*/status').length;
    const params = {
      errorCode: 'DEFAULT',
      i18nFeedbackSubkey: 'inAppBills',
      redirectOnUnsupportedSubkey: '/payments/bills/something-went-wrong',
    };
    // Nothing is pressed here: the page moves on by itself, so the refresh must not depend on the
    // button.
    await navigate({ pathname: RESULT, params });
    expect(app.getPath()).toBe(params.redirectOnUnsupportedSubkey);
    expect(app.requestsTo('GET /payment/*/status').length).toBeGreaterThan(reads);
  });

  it('waits at most five seconds for the refresh', async () => {
    const app = await openResult('4155550100', paidFirst);
    // A promise that never settles plays a refresh without an answer. The page must still be there
    // right after the press and be gone after 5000 ms.
    app.answers['GET /payment/*/status'] = () => new Promise(() => {});
    await press(DONE);
    expect(app.getPath()).toBe(RESULT);
    await wait(5000);
    expect(app.getPath()).toBe('/');
  });

  it.each([
    ['is still unpaid', false, '/payments/mmf-due-warning'],
    ['was paid meanwhile', true, '/'],
  ])('goes by the refreshed membership fee, which %s', async (_, isPaid, path) => {
    const app = await openResult('4155550101', paidFirst);
    // The fee disappears only after the page has opened, so ending at home shows that routing used
    // the refreshed fees and not the earlier ones.
    if (isPaid) app.person.payments = app.person.payments.filter((row) => row.category !== 'MMF');
    await press(DONE);
    expect(app.getPath()).toBe(path);
  });

  it('turns autopay on also when the card modal comes first', async () => {
    const app = await openResult('4155550103', paidFirst);
    await press('rent-autopay-toggle');
    await press(DONE);
    expect(screen.getByText('Orva card is ready to use!')).toBeOnTheScreen();
    await press('oa-payment-success-modal-dismiss-button');
    expect(app.getPath()).toBe('/');
    // Comparing with a list of one entry also checks that each request was sent just once,
    // although the modal came between the press and the exit.
    expect(app.sent('/account/agreements')).toEqual([{ agreements: ['AUTOPAY_AUTHORIZATION'] }]);
    expect(app.sent('/account/*/autopay/status')).toEqual([{ status: 'ENABLED' }]);
  });

  it('names the first payment of the household bill that was paid, not that of another', async () => {
    const app = await renderApp({ phone: '4155550100' });
    const rows = [
      { billerAccountPublicId: 'ba_water', category: 'DOWN_PAYMENT', totalAmountCents: 3190 },
      { billerAccountPublicId: 'ba_phone', category: 'DOWN_PAYMENT', totalAmountCents: 6120 },
    ];
    // The answer for one account holds the first payments of two. 6120 cents belong to the account
    // that was paid, so $61.20 must show; $31.90 would mean that the row was picked by category
    // alone.
    app.answers['GET /payment/ba_phone/status'] = rows;
    await navigate({
      pathname: '/payments/bills/payment-user-feedback',
      params: { ...paidFirst, ccoaPayType: 'VIRTUAL_CARD', ccoaBillerAccountPublicId: 'ba_phone' },
    });
    await press(DONE);
    expect(screen.getByText(/\$61\.20/)).toBeOnTheScreen();
  });
});

describe('links', () => {
  // The goal is a path when the target is text, and otherwise a payment id, which the rows make
  // equal to the category. A repayment goes before a down payment, a needed review replaces both,
  // an additional down payment opens directly despite the review, and a fee alone leads home.
  it.each<[PaymentStatusFull['category'][], boolean, string]>([
    [['MMF'], false, '/'],
    [['DOWN_PAYMENT', 'REPAYMENT'], false, 'REPAYMENT'],
    [['DOWN_PAYMENT', 'REPAYMENT'], true, '/payments/review-payments'],
    [['ADDITIONAL_DOWN_PAYMENT'], true, 'ADDITIONAL_DOWN_PAYMENT'],
  ])(
    'pay now with %j payable and a review needed: %p opens %s',
    (categories, needsReview, goal) => {
      const payable = categories.map((category) => ({ id: category, category }));
      const target = getPayNowTarget({ payable, needsReview, overrideBpMonth: '2026-03-31' });
      expect(typeof target === 'string' ? target : target.params.paymentId).toBe(goal);
    },
  );

  it('pay now for a month opens what is overdue in that month', async () => {
    const app = await renderApp({
      phone: '3125550119',
      url: '/payments/handle-pay-now-deeplink?overrideBpMonth=2026-02-28',
    });
    await wait();
    // The id contains the month of its payment, so the pattern proves that the link's month was
    // used.
    expect(app.getParams()).toMatchObject({
      paymentId: expect.stringMatching(/^repayment_.*2026-02/),
    });
    expect(screen.getByText('Pay $1,010.00')).toBeOnTheScreen();
  });

  it('opens the membership fee over home from a cold start', async () => {
    const app = await renderApp({
      phone: '4155550101',
      url: '/payments/handle-make-payment-mmf-deeplink',
    });
    await wait();
    expect(app.getPath()).toBe('/payments/make-payment');
    expect(app.getParams()).toMatchObject({ paymentId: expect.stringMatching(/^mmf_/) });
    // The link started the app, so Back can reach home only if home was placed beneath the payment
    // screen.
    await press('header-back-button');
    expect(app.getPath()).toBe('/');
  });
});

it('preselects all overdue membership fees and passes on another choice', async () => {
  const app = await renderApp({ phone: '4155550102', profile: 'payment plans' });
  await navigate('/payments/mmf-payment-select');
  await press('single-select-page-cta');
  // The first press takes the preselected option, all 3 fees. After going back, the other choice
  // must send '2' in its place.
  expect(app.getParams()).toMatchObject({ mmfManualPayCount: '3' });
  await press('header-back-button');
  await press('mmf-payment-select-pay-two');
  await press('single-select-page-cta');
  expect(app.getParams()).toMatchObject({ mmfManualPayCount: '2', redirectOnSuccessRoute: '/' });
});
