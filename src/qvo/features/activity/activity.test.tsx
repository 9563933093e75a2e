/*
 * Checks the activity lists at two levels. The helpers for ordering, grouping and dating are
 * called directly with small payments, while navigation, payment counts and credits are tested by
 * rendering the app with a test account's phone number. The credit cases also supply their own
 * answer for the payment status endpoint.
 */
import { screen } from '@testing-library/react-native';
import { Settings } from 'luxon';

import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { navigate, press, renderApp } from '@qvo/testing/renderApp';

import { unifiedActivityTemplates } from './activityTemplates';
import { getActivityDate } from './getActivityDate';
import { groupByMonth, newestFirst } from './lists/activityMonths';

const RENTER = '2135550103';
const THREE_PAYMENTS = '6175550107';

test('payments are grouped by their bill-pay month, newest first', () => {
  // The clock is fixed because a payment with no date at all is expected under March 2026. 'late'
  // completed in March but stays in February, since its bill-pay month decides the group.
  jest.useFakeTimers({ now: new Date('2026-03-02T15:00:00Z') });
  const payments: PaymentStatusFull[] = [
    { id: 'undated' },
    { id: 'late', billPayMonth: '2026-02-01', completionDate: '2026-03-15T12:00:00Z' },
    { id: 'early', billPayMonth: '2026-02-01' },
    { id: 'funds', completionDate: '2026-03-01T01:00:00Z' },
  ];
  const sections = groupByMonth(newestFirst(payments).map((payment) => ({ payment })));
  expect(
    sections.map(({ title, data }) => [title, ...data.map(({ payment }) => payment.id)]),
  ).toEqual([
    ['March 2026', 'funds', 'undated'],
    ['February 2026', 'late', 'early'],
  ]);
});

// The later instant wins although its text sorts first: 23:00 at -05:00 is 04:00 UTC on March 2,
// three hours after 01:00 UTC. Comparing strings would pick the other one.
test.each([
  [
    [
      { completionDate: '2026-03-02T01:00:00Z' },
      {},
      { completionDate: '2026-03-01T23:00:00-05:00' },
    ],
    '2026-03-01T23:00:00-05:00',
  ],
  [[{}], 'own date'],
])('the date of a payment with the transactions %j', (transactions, expected) => {
  expect(getActivityDate({ transactions, completionDate: 'own date' })).toBe(expected);
});

test.each([
  ['rent_payment', /^settled/, '/payments/rent-transaction-details'],
  ['down_payment', /^down_payment/, '/payments/transaction-details'],
])('a %s row opens its details', async (_, id, path) => {
  const app = await renderApp({ phone: RENTER });
  await navigate('/activity');
  // The pattern finds rows whose ids vary, and `press` then gets the exact id of the first.
  await press(screen.getAllByTestId(id)[0]!.props.testID);
  expect(app.getPath()).toBe(path);
  expect(app.getParams()).toMatchObject({ bpMonth: 'March' });
});

test('a plan of three payments counts them all', async () => {
  await renderApp({ phone: THREE_PAYMENTS, url: '/activity' });
  expect(screen.getAllByText('3rd payment')).not.toEqual([]);
});

// 16:00 UTC on February 28 is already March 1 in Tokyo but 11:00 on February 28 in New York. 05:30
// UTC on March 1 is still February 28 in Honolulu but 00:30 on March 1 in New York.
test.each([
  ['Asia/Tokyo', '2026-02-28T16:00:00Z', 'Feb 28'],
  ['Pacific/Honolulu', '2026-03-01T05:30:00Z', 'Mar 1'],
])('on a device in %s, a payment keeps its day in New York', (zone, activityDate, expected) => {
  // Luxon's default zone is global, so it is kept here and put back for the tests that follow.
  const { defaultZone } = Settings;
  Settings.defaultZone = zone;
  const context = { payment: {}, activityDate, dateFormat: 'MMM d', t: String as never };
  expect(unifiedActivityTemplates.BILL_SENT?.getDate?.(context)).toBe(expected);
  Settings.defaultZone = defaultZone;
});

describe('a credit', () => {
  const credit = { id: 'credit', category: 'CREDIT', status: 'COMPLETE', totalAmountCents: 2_500 };
  const answers = { 'GET /payment/*/status': [credit] };

  test('is listed for a renter, and opens nothing', async () => {
    await renderApp({ phone: RENTER, url: '/activity', answers });
    expect(screen.getByText('+ $25')).toBeOnTheScreen();
    expect(screen.queryByTestId('credit-transaction-details-pressable')).toBeNull();
  });

  test('is left out of the list of household bills', async () => {
    await renderApp({ phone: '2135550116', url: '/activity', answers });
    expect(screen.getByText('No activity yet')).toBeOnTheScreen();
  });
});
