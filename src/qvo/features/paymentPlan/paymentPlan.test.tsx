/*
 * Drives the plan screens through the rendered app and checks the requests sent, the texts shown
 * and the path reached. Most tests open the screen for a sandbox person with `openPlans` and then
 * press by test id or visible text. The last table calls the month calculation directly, under a
 * fixed clock.
 */
import { screen } from '@testing-library/react-native';

import { navigate, press, pressHardwareBack, renderApp, tap, wait } from '@qvo/testing/renderApp';
import { persistentStorage } from '@qvo/utils/storage/persistentStorage';

import { payRows } from '../../../../sandbox/people/builders';
import { getNextBillPayStart } from './useGetNextBillPayStart';

const SET_PLAN = '/account/*/payment-plan';
const SWITCH = 'payment-plan-selection-switch-button';
const CONFIRM = 'autopay-authorization-modal-cta';

/**
 * `options` is spread last, so a test can replace the default profile as well as add answers.
 */
async function openPlans(phone: string, options: Parameters<typeof renderApp>[0] = {}) {
  const app = await renderApp({ phone, profile: 'payment plans', ...options });
  await navigate('/payments/payment-plan-selection');
  return app;
}

it('asks for a new authorization, switches to one payment, and undoes that', async () => {
  const app = await openPlans('4155550100');
  await press(SWITCH);
  // The first press may only ask for the authorization. The plan request has to wait for the
  // confirmation.
  expect(app.sent(SET_PLAN)).toEqual([]);
  await press(CONFIRM);
  expect(app.sent('/account/agreements')).toEqual([
    { agreements: ['AUTOPAY_AUTHORIZATION'], categoryType: 'SPLIT_RENT' },
  ]);
  expect(screen.getByText(/one payment of \$2,020\.00/)).toBeOnTheScreen();

  await tap('Undo – switch back to two payments');
  expect(app.sent(SET_PLAN)).toEqual([
    { paymentPlanType: 'PAY_IN_FULL' },
    { paymentPlanType: 'SPLIT_RENT' },
  ]);
  expect(app.getPath()).toBe('/');
});

it.each([
  ['is paid', true, 'April'],
  ['is still to be paid', false, 'March'],
])('names the first month of the new plan when March %s', async (_, isPaid, month) => {
  // With March paid the change starts in April; with March open it still covers March. The month
  // has to be the same before and after the switch.
  await openPlans('4155550100', {
    prepare: (person, now) => {
      if (isPaid) payRows(person, Object.values(person.billerAccounts)[0]!, 1, now);
    },
  });
  expect(screen.getByText(new RegExp(`Changes apply to ${month}’s rent`))).toBeOnTheScreen();
  await press(SWITCH);
  await press(CONFIRM);
  expect(screen.getByText(new RegExp(`^Starting ${month}`))).toBeOnTheScreen();
});

it('makes no switch for a user who backs out while the authorization is on its way', async () => {
  const app = await openPlans('4155550100');
  // The answer takes 3000 ms, which leaves time for a second press and for backing out.
  app.answers['POST /account/agreements'] = () => new Promise((done) => setTimeout(done, 3000, {}));
  await press(SWITCH);
  await press(CONFIRM);
  await press(CONFIRM);
  await pressHardwareBack();
  // Lets the late answer arrive after the user has left. Without this wait the empty list of plan
  // requests would prove nothing.
  await wait(3000);
  expect([app.sent('/account/agreements').length, app.sent(SET_PLAN)]).toEqual([1, []]);
  expect(screen.queryByTestId(CONFIRM)).toBeNull();
});

// When the agreements fail to load, confirming must send no acceptance and must show an error
// instead.
it('accepts no authorization that could not be shown', async () => {
  const app = await openPlans('4155550100', {
    answers: { 'GET /account/agreements': new Error() },
  });
  await press(SWITCH);
  await press(CONFIRM);
  expect(app.sent('/account/agreements')).toEqual([]);
  expect(screen.getByText('Oops, we hit a snag.')).toBeOnTheScreen();
});

it('leaves with an error when there are no options', async () => {
  // This profile replaces the default one and brings no plan options, so the load error opens and
  // closing it leads home.
  const app = await openPlans('4155550100', { profile: 'everyday' });
  await press('error-modal-close-button');
  expect(app.getPath()).toBe('/');
});

it('lets a user without a credit line join the waitlist or cancel the account', async () => {
  const app = await openPlans('4155550105');
  await tap('Upgrade to this option');
  await tap('Join waitlist');
  // The storage key carries the person's id, so the entry belongs to one user.
  expect(await persistentStorage.getItem(`SPLIT_RENT_WAITLIST_${app.person.id}`)).toBe('true');
  await tap('here');
  await tap('Cancel my account');
  expect(app.sent('/account/cancel')).toEqual([{}]);
});

// The bill runs from 25 to 31 January. On the 10th the window is still ahead, so January holds
// even for a COMPLETE bill. On the 28th the status decides: SCHEDULED keeps January, COMPLETE
// moves on to February. On 2 February the window is over, so February applies although the bill is
// still SCHEDULED.
it.each([
  ['2026-01-10T12:00:00Z', 'COMPLETE', 'January'],
  ['2026-01-28T12:00:00Z', 'SCHEDULED', 'January'],
  ['2026-01-28T12:00:00Z', 'COMPLETE', 'February'],
  ['2026-02-02T12:00:00Z', 'SCHEDULED', 'February'],
] as const)('on %s with a bill that is %s, a change starts in %s', (now, billStatus, month) => {
  // Noon UTC falls on the same calendar day in all US time zones, so the cases do not depend on
  // where they run.
  jest.useFakeTimers({ now: new Date(now) });
  const bill = { bpStartDate: '2026-01-25', bpEndDate: '2026-01-31', billStatus };
  expect(getNextBillPayStart(bill)).toEqual({ month, year: 2026 });
});
