/*
 * Drives the review page inside the rendered app and checks the text, the path and the request
 * bodies that result. Tests open the page through `openReview` with a phone number that stands for
 * an account, and can override the answer of single routes, also midway. They cover fees, the
 * second date, failed reads, and the plan without a first payment, which is confirmed on the page
 * itself.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import {
  leaveForFourMinutes,
  navigate,
  press,
  pressHardwareBack,
  renderApp,
  tap,
  wait,
} from '@qvo/testing/renderApp';
import { slowly } from '@qvo/testing/server';
import { persistentStorage } from '@qvo/utils/storage/persistentStorage';
import { PersistKey } from '@qvo/utils/storage/persistKeys';

const REVIEW = '/payments/review-payments';
const CTA = 'review-payments-cta';
const PAY_NOW = '/payment/*/pay-now';
const SUCCESS = 'All set for March rent!';

/**
 * `options` is spread last, so a test can replace the default profile.
 */
async function openReview(phone: string, options: Parameters<typeof renderApp>[0] = {}) {
  const app = await renderApp({ phone, profile: 'payment plans', ...options });
  await navigate(REVIEW);
  return app;
}

it('adds enforced membership fees to the first payment only', async () => {
  await openReview('4155550102');
  const [first, second] = screen.getAllByTestId('transaction-breakdown-total');
  expect(first).toHaveTextContent('$1,054.97');
  expect(second).toHaveTextContent('$1,010.00');
  expect(screen.getByText('Dec 2025 membership fee')).toBeOnTheScreen();
});

const SAVE = 'action-wrapper-save-button';
const CANCEL = 'action-wrapper-cancel-button';

// Each row gives the presses that follow picking the 17th, and the date the payment must carry.
// After a cancel it carries none, not even the stored March 20.
it.each([
  ['saved', [SAVE], '2026-03-17'],
  ['saved, then checked again', [SAVE, 'header-back-button', CTA], '2026-03-17'],
  ['picked, but not saved', [CTA], '2026-03-17'],
  ['canceled', [CANCEL, CTA], undefined],
])('sends the second date that the page shows: %s', async (_, presses, date) => {
  const app = await openReview('4155550100');
  // As left by a payment of another bill.
  await persistentStorage.setItem(PersistKey.REPAYMENT_DATE, '2026-03-20');
  await press('reschedule-button');
  await tap('17');
  await leaveForFourMinutes();
  // Just before each press of the button, the page must show the date once, or not at all if none
  // is to be sent.
  for (const testID of presses) {
    if (testID === CTA) expect(screen.queryAllByText('Tue, Mar 17th')).toHaveLength(date ? 1 : 0);
    await press(testID);
  }
  await press('continue-cta');
  const bodies = app.sent(PAY_NOW) as { repaymentDate?: string }[];
  // Comparing with a one-element list also proves that exactly one payment went out, even when its
  // date is undefined.
  expect(bodies.map(({ repaymentDate }) => repaymentDate)).toEqual([date]);
  expect(app.sent('/payment/reschedule')).toEqual([]);
});

it('goes on to pay only with a schedule', async () => {
  const app = await openReview('4155550100', { answers: { 'GET /payment/*/status': new Error() } });
  await press(CTA);
  expect(app.getPath()).toBe(REVIEW);
  await press('error-modal-close-button');

  // From here the real answer is back, so the next press reloads the schedule and goes on from the
  // same page.
  delete app.answers['GET /payment/*/status'];
  await press(CTA);
  expect(app.getParams()).toMatchObject({ paymentId: expect.stringMatching(/^down_payment/) });
});

describe('the plan without a first payment', () => {
  it('is confirmed once, and its success outlasts Back and a refetch', async () => {
    const app = await openReview('4155550104');
    // Not awaited, so the second press follows at once; the single request body below shows that
    // the two presses pay once.
    fireEvent.press(screen.getByTestId(CTA));
    await press(CTA);
    await pressHardwareBack();
    await leaveForFourMinutes();
    expect(app.sent(PAY_NOW)).toEqual([expect.objectContaining({ rentAmount: 200_000 })]);
    expect(screen.getByText(SUCCESS)).toBeOnTheScreen();
    expect(screen.getByText(/\$2000\.00 today.*Wed, Apr 8th/)).toBeOnTheScreen();
    await press('done-button');
    expect(app.getPath()).toBe('/');
  });

  it('tells whoever has left in the meantime that it is confirmed, and leaves them there', async () => {
    const app = await openReview('4155550104', {
      answers: { [`POST ${PAY_NOW}`]: slowly(90_000) },
    });
    await press(CTA);
    // The answer takes 90,000: it is still pending after 61,000, and arrives during the later wait
    // of 30,000, when the user is already on the activity page.
    await wait(61_000);
    await pressHardwareBack();
    await navigate('/activity');
    await wait(30_000);
    expect(screen.getByText(SUCCESS)).toBeOnTheScreen();
    await press('done-button');
    expect(screen.queryByText(SUCCESS)).toBeNull();
    expect(app.getPath()).toBe('/activity');
  });

  it('never opens make payment when the read that identifies it has failed', async () => {
    // While this is true, only status reads with `copySupport` fail. The others get their real
    // answer, so the schedule can load while the plan stays unknown.
    let isDown = true;
    const app = await openReview('4155550104', {
      answers: {
        'GET /payment/*/status': ({ query }, real) =>
          isDown && query.copySupport ? new Error() : real(),
      },
    });
    await wait(10_000);
    isDown = false;
    await press(CTA);
    // The first press after the recovery only loads the plan: the page stays and nothing is paid.
    // It takes the press on "Confirm" to pay.
    expect([app.getPath(), app.sent(PAY_NOW)]).toEqual([REVIEW, []]);
    await tap('Confirm');
    expect(screen.getByText(SUCCESS)).toBeOnTheScreen();
  });

  // A challenge that cannot run leaves the user on the review page. After a lost response the
  // outcome is unknown, so closing the message leads home.
  it.each([
    ['a challenge that cannot run', { stripe3dsRequired: true }, REVIEW],
    ['a lost response', new Error(), '/'],
  ])('is not called paid after %s', async (_, answer, path) => {
    const app = await openReview('4155550104', { answers: { [`POST ${PAY_NOW}`]: answer } });
    await press(CTA);
    expect(screen.queryByText(SUCCESS)).toBeNull();
    expect(app.events('full_orva_confirm_failure')).toHaveLength(1);
    await press('done-button');
    await wait();
    expect(app.getPath()).toBe(path);
  });
});
