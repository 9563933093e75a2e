/*
 * Runs the help center inside the rendered app, with the phone number selecting which prepared
 * customer signs in. The tests find rows by test id, press them, and then check the route params,
 * the logged events or the customer's stored payments.
 */
import { screen } from '@testing-library/react-native';

import { press, renderApp, tap } from '@qvo/testing/renderApp';

const RENT_ON_ITS_WAY = '2135550102';
/**
 * The defaults for each test; a `phone` given after the spread replaces this one.
 */
const options = { phone: '9195550130', url: '/help', profile: 'help and messaging' };

it('shows three actions at first, and opens one of the rest for the right payment', async () => {
  const app = await renderApp({ ...options, phone: RENT_ON_ITS_WAY });
  expect(screen.getAllByTestId(/^help-action-/)).toHaveLength(3);

  await press('show-all-actions');
  await press('help-action-make-partial-payment');
  expect(app.getParams()).toMatchObject({
    paymentId: expect.stringMatching(/^repayment_/),
    defaultAmountSelection: 'custom',
  });
  // Positions count from 0, so 3 is the fourth row, the first one hidden before expanding.
  expect(app.events('help_action_clicked')).toMatchObject([{ actionPosition: 3 }]);
});

// The whole list of ids is compared, so an extra row fails the test just as a missing one does.
// Two of the customers expect no rows at all, and for them the header without actions is checked
// too.
it.each([
  ['is behind on the rent', '3125550114', ['request-account-reactivation']],
  ['has paid off a loan', '9195550121', []],
  ['is signing up', '2125550106', []],
])('names no payment that a press cannot make to somebody who %s', async (_, phone, expected) => {
  await renderApp({ ...options, phone });
  const ids = screen.queryAllByTestId(/^help-action-/).map(({ props }) => props.testID);
  expect(ids).toEqual(expected.map((id) => `help-action-${id}`));
  if (ids.length === 0) expect(screen.getByText('How can we help?')).toBeVisible();
});

// Two rows offer the same action for different bills, so the bill's id is part of the row's id.
// The second is pressed to show that the row's own bill is opened, not simply the first.
it('moves the second payment of the household bill that a row names', async () => {
  const app = await renderApp({ ...options, phone: '5125550110' });
  const ids = screen.getAllByTestId(/^help-action-/).map(({ props }) => props.testID);
  expect(ids).toEqual([
    'help-action-reschedule-second-payment-ba_electric',
    'help-action-reschedule-second-payment-ba_phone',
    'help-action-update-payment-method',
  ]);
  expect(screen.getByTestId(ids[1]!)).toHaveTextContent(/Finch Mobile/);

  await press(ids[1]!);
  expect(screen.getByTestId('transaction-details')).toHaveTextContent(/Finch Mobile/);
  await tap('9');
  await tap('Save');
  // Finds a payment of the given bill that is now due on the 9th. The electric bill must give
  // undefined, which proves that the other bill was left alone.
  const moved = (id: string) =>
    app.person.payments.find(
      (row) => row.billerAccountPublicId === id && row.dueDate === '2026-04-09',
    );
  expect([moved('ba_electric'), moved('ba_phone')]).toEqual([undefined, expect.anything()]);
});

it('logs a press on a disabled action and stays', async () => {
  const app = await renderApp({
    ...options,
    // Suspends each of the customer's connections before the app renders, while the stubbed answer
    // reports 5,000 cents, or $50, as outstanding.
    prepare: ({ connections }) => connections.forEach((entry) => (entry.status = 'SUSPENDED')),
    answers: {
      'GET /payment/outstanding-balance': {
        outstandingBreakdownList: [{ amountBreakdownList: [{ amountCents: 5_000 }] }],
      },
    },
  });
  await press('help-action-request-account-reactivation');
  expect(app.events('help_action_clicked')).toMatchObject([{ isDisabled: true }]);
  // The path is checked after the event, so the test covers both halves: the press was logged and
  // no screen was opened.
  expect(app.getPath()).toBe('/help');
});
