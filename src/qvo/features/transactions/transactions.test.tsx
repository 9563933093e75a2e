/*
 * Tests the transaction screens by running the whole app against a sandbox. renderApp starts it as
 * a chosen person, the steps open and change a payment, and the checks read the screen, the
 * requests sent or that person's own rows. An entry in app.answers replaces the response to a
 * request until it is deleted. Two tables skip the app and call getFooterAction directly.
 */
import { screen, within } from '@testing-library/react-native';

import { OrvaError } from '@qvo/providers/api/errors';
import {
  leaveForFourMinutes,
  navigate,
  press,
  renderApp,
  tap,
  wait,
  type Options,
} from '@qvo/testing/renderApp';

import { receive, recordCharge } from '../../../../sandbox/charges';
import { reopen } from '../../../../sandbox/people/builders';
import type { Person } from '../../../../sandbox/state';
import { getFooterAction } from './details/transactionActions';

const RESCHEDULE = '/payment/reschedule';
/**
 * Looked up again at each call, because a save or a refetch may render the breakdown anew.
 */
const card = () => within(screen.getByTestId('transaction-details-transaction-breakdown'));
const pickDay = (day: number) => tap(String(day));
const save = () => press('action-wrapper-save-button');

/** The second payment of $1,025.00, due on April 15 with $15.00 of interest. */
async function openSecondPayment(answers?: Options['answers']) {
  const app = await renderApp({ phone: '4155550108', profile: 'payment plans', answers });
  const { id, billerAccountPublicId } = app.person.payments.find(
    ({ category, billPayMonth }) => category === 'REPAYMENT' && billPayMonth === '2026-03-31',
  )!;
  // withRescheduleOpen brings up the day picker at once, so callers can pick a day without
  // pressing the reschedule button first.
  await navigate({
    pathname: '/payments/transaction-details',
    params: { id, billerAccountPublicId, withRescheduleOpen: 'true' },
  });
  return app;
}

it.each([
  ['/payments/transaction-details', '2125550100', '/activity'],
  ['/payments/rent-transaction-details', '2125550100', '/activity'],
  ['/payments/bills/payment-details', '6175550106', '/bills'],
])('%s gives way to the list when its link is old', async (path, phone, list) => {
  // The account in the link is real and only the payment ids are old. Both id names are filled in
  // so that one template serves all three paths.
  const getUrl = (person: Person) =>
    `${path}?id=old&paymentStatusId=old&billerAccountPublicId=${Object.keys(person.billerAccounts)[0]}`;
  const app = await renderApp({ phone, url: getUrl });
  await wait();
  expect(app.getPath()).toBe(list);
});

it.each(['2026-03-02', '2026-03-20'])(
  'leaves nothing to pay of the interest that an early payment on %s saves',
  async (day) => {
    const app = await renderApp({
      now: `${day}T15:00:00Z`,
      phone: '4155550108',
      profile: 'payment plans',
      flags: { 'frontend-pricing-q3-2025': true },
    });
    // This object is a row of the sandbox's own data. Paying has to change the same row, since the
    // last check reads the result through it.
    const second = app.person.payments.find(
      ({ category, status }) => category === 'REPAYMENT' && status === 'SCHEDULED',
    )!;
    await navigate({ pathname: '/payments/make-payment', params: { paymentId: second.id } });
    await wait(2_000);
    expect(
      screen.getByText(/Save \$15\.00 in interest when you pay before the 10th/),
    ).toBeVisible();
    // $1,025.00 less $15.00 of interest is $1,010.00. The finished row must hold that same total,
    // 101,000 cents, so that the saved interest is not left over as a debt.
    await tap('Pay $1,010.00');
    await wait(2_000);
    expect(second).toMatchObject({ status: 'COMPLETE', totalAmountCents: 101_000 });
  },
);

it('offers the days around a payment of last month that is opened in Activity', async () => {
  const app = await renderApp({ phone: '4155550100' });
  // The clock moves only after the first start, so the app has to be restarted to come up in
  // April, with the payment due on April 15 belonging to the month before.
  jest.setSystemTime(new Date('2026-04-02T15:00:00Z'));
  await app.restart();
  await tap('Activity');
  await tap('Due Apr 15');
  await press('reschedule-button');
  expect(screen.getByTestId('reschedule-test-id')).toHaveTextContent(/Wed15/);
});

it('previews a day, saves it, and follows the payment to its new id', async () => {
  const app = await openSecondPayment();
  await pickDay(9);
  expect(screen.getByTestId('no-interest-nudge')).toBeOnTheScreen();
  expect(card().getByText('$1,010.00')).toBeOnTheScreen();

  // Status reads for Activity are filtered out, so the counts before and after the save compare
  // the same kind of read. A higher count shows that the save led to a refetch.
  const reads = () =>
    app.requestsTo('GET /payment/*/status').filter(({ query }) => !query.isActivity);
  const readsByHome = reads().length;
  await save();
  expect(app.sent(RESCHEDULE)).toEqual([{ date: '2026-04-09' }]);
  expect(reads().length).toBeGreaterThan(readsByHome);
  expect(card().queryByText('Interest')).toBeNull();

  // Opening the picker again shows that the saved day, and not just the preview, is now the date
  // of the payment.
  await press('reschedule-button');
  expect(screen.getByTestId('date-display-text')).toHaveTextContent('Thu, Apr 9th');
});

it('warns of late fees, and promises no interest to save, where a first payment is moved', async () => {
  await renderApp({
    phone: '2125550100',
    // With interest switched on for this person, the missing nudge has to come from the payment
    // being a first one.
    prepare: (person) => (person.paysInterest = true),
    flags: { 'frontend-pricing-q3-2025': true, 'ga-reschedule-downpayment': true },
  });
  await tap('Thu, Mar 5');
  await press('reschedule-button');
  await pickDay(4);
  expect(screen.getByText(/^Rescheduling to a later date may result in late fees/)).toBeVisible();
  expect(screen.queryByTestId('no-interest-nudge')).toBeNull();
});

it.each([
  ['Change to Mon, Apr 20th', '2026-04-20'],
  ['Keep Sat, Apr 18th', '2026-04-18'],
])('offers a weekday instead of a Saturday: %s', async (answer, date) => {
  const app = await openSecondPayment();
  await pickDay(18);
  await save();
  // Saving a Saturday only raises the question. Nothing may be sent until it is answered, and then
  // either answer sends exactly one request, with the day that it names.
  expect(app.sent(RESCHEDULE)).toEqual([]);
  await tap(answer);
  expect(app.sent(RESCHEDULE)).toEqual([{ date }]);
});

it('says how much of a second payment has been paid, and what remains', async () => {
  const app = await renderApp({
    phone: '2125550101',
    // The scheduled repayment becomes PARTIAL_PAID with 200_00 cents paid. $200.00 of $1,010.00
    // leaves $810.00, which the details and the row in Activity must both show.
    prepare: ({ payments }) =>
      reopen(
        payments.find(({ category, status }) => category === 'REPAYMENT' && status === 'SCHEDULED'),
        200_00,
      ),
  });
  const { id } = app.person.payments.find(({ status }) => status === 'PARTIAL_PAID')!;
  await press(`transactionId-button-${id}-pressable`);
  expect(card().getByTestId('already-paid-note')).toHaveTextContent(
    '$200.00 paid, $810.00 remaining',
  );
  await navigate('/activity');
  expect(screen.getByTestId(`${id}-transaction-details-pressable`)).toHaveTextContent(
    /Due.*\$810$/,
  );
});

it('names the day on which a payment is due while the allowed dates cannot be read', async () => {
  const DATES = 'GET /payment/*/reschedule/options';
  // Only the read of the allowed dates fails, so the payment itself is known and its due date can
  // still be shown.
  const app = await openSecondPayment({ [DATES]: new Error('Offline') });
  expect(screen.getByTestId('date-display-text')).toHaveTextContent('Wed, Apr 15th');

  // Without this entry the sandbox answers again, so the retry succeeds and days can be picked.
  delete app.answers[DATES];
  await press('not-loaded-retry');
  await pickDay(9);
  expect(screen.getByTestId('date-display-text')).toHaveTextContent('Thu, Apr 9th');
});

it.each(['the response', 'the refetch'])('shows the new date although %s is lost', async (lost) => {
  const app = await openSecondPayment();
  await pickDay(9);
  if (lost === 'the response') {
    // The sandbox carries out the change and drops only its answer, once. The app sees a failed
    // save although the date has moved.
    await app.flip('failures', { path: RESCHEDULE, dropAnswer: true, times: 1 });
    await save();
    await press('done-button');
  } else {
    // Here the save is answered but the refetch after it fails. The entry is removed before the
    // app is left for four minutes, so that the read on return can succeed.
    app.answers['GET /payment/*/status'] = new Error();
    await save();
    delete app.answers['GET /payment/*/status'];
    await leaveForFourMinutes();
  }
  await press('reschedule-button');
  expect(screen.getByTestId('date-display-text')).toHaveTextContent('Thu, Apr 9th');
});

it('does not keep a refused date as the title', async () => {
  const app = await openSecondPayment();
  app.answers[`POST ${RESCHEDULE}`] = new OrvaError({ code: 'P50001', message: '' });
  await pickDay(9);
  await save();
  await press('done-button');
  await wait();
  // The preview of April 9 takes the interest off and shows $1,010.00. Seeing $1,025.00 again
  // proves that the amount went back along with the date.
  expect(card().queryByText('Thu, Apr 9th')).toBeNull();
  expect(card().getByText('$1,025.00')).toBeOnTheScreen();
  expect(app.events('reschedule_error')).toEqual([
    expect.objectContaining({ error_code: 'P50001' }),
  ]);
});

// The last three columns are whether it is a move-in, the status of the payment before, and the
// expected route. That status matters only for a move-in: a later installment offers PAY_NOW, yet
// gets no button while the one before it is SCHEDULED.
it.each([
  ['rent', 'PAY_NOW', false, 'SCHEDULED', '/payments/make-payment'],
  ['a refund', 'CAN_REFUND', false, 'SCHEDULED', '/payments/refund-first-payment'],
  ['the next installment', 'PAY_NOW', true, 'COMPLETE', '/payments/make-installment-payment'],
  ['a later installment', 'PAY_NOW', true, 'SCHEDULED', undefined],
  ['a payment that can only move', 'RESCHEDULE', false, 'COMPLETE', undefined],
] as const)('leads from %s', (_, action, isMoveIn, previousStatus, pathname) => {
  const payment = { status: 'SCHEDULED' as const, availableActions: [action] };
  // The list holds the same payment object that is passed on its own, because getFooterAction
  // finds its place by identity.
  const payments = [{ status: previousStatus }, payment];
  const footer = getFooterAction({
    payment,
    payments,
    isMoveIn,
    shouldHandleMmfEnforcement: false,
  });
  expect(footer?.href.pathname).toBe(pathname);
});

// Each row's object overrides the base payment, so {} keeps a REPAYMENT due on 2026-01-15. The
// rent status can decide alone: a DOWN_PAYMENT with 0 owing is payable when CANCELED but not when
// SUSPENDED.
it.each([
  ['SUSPENDED', 'the overdue payment', {}, 1010_00, true],
  ['SUSPENDED', 'what is not due yet', { dueDate: '2999-01-15' }, 1010_00, false],
  ['CANCELED', 'the rest of a paid rent', { dueDate: '2999-01-15' }, 1010_00, true],
  ['SUSPENDED', 'a payment due today, with nothing owed', {}, 0, false],
  ['SUSPENDED', 'a first payment, with nothing owed', { category: 'DOWN_PAYMENT' }, 0, false],
  ['CANCELED', 'the first payment of the last rent', { category: 'DOWN_PAYMENT' }, 0, true],
  ['CANCELED', 'a membership fee', { category: 'MMF' }, 0, true],
] as const)(
  'lets a %s renter pay %s (%j, owing %i): %p',
  (rentStatus, _, row, outstandingBalance, isPayable) => {
    const payment = {
      category: 'REPAYMENT' as const,
      dueDate: '2026-01-15',
      ...row,
      availableActions: ['PAY_NOW' as const],
    };
    const footer = getFooterAction({
      payment,
      payments: [{ category: 'DOWN_PAYMENT', status: 'COMPLETE' }, payment],
      isMoveIn: false,
      rentStatus,
      outstandingBalance,
      shouldHandleMmfEnforcement: false,
    });
    // PAY_NOW is the only action on offer, so no refund button can appear and a defined footer has
    // to be the pay button.
    expect(footer !== undefined).toBe(isPayable);
  },
);

it('lists what was paid of an installment, without what was declined, until all of it is', async () => {
  const app = await renderApp({
    phone: '4155550107',
    // Two declined charges are on the installment before the app starts. They must not be listed,
    // which is why the first count is 0.
    prepare: ({ cards, payments }, now) => {
      recordCharge(payments[1]!, cards[0]!, 'FAILURE', now);
      recordCharge(payments[1]!, cards[0]!, 'FAILURE', now);
    },
  });
  const openInstallment = async () => {
    await navigate('/activity');
    await tap('Payment 2');
  };
  const listed = () => screen.queryAllByText('Custom payment').length;
  await openInstallment();
  expect([listed(), card().getByText('Monthly payment')]).toEqual([0, expect.anything()]);

  // The $100.00 arrives outside the app, which learns of it after four minutes away. It leaves
  // $430.40 of $530.40; paying that in the app adds a second listed part and brings the remainder
  // to $0.00.
  receive(app.person, app.person.payments[1]!, app.person.cards[0]!, 100_00, new Date());
  await leaveForFourMinutes();
  expect([listed(), card().getByText(/\$430\.40 remaining/)]).toEqual([1, expect.anything()]);

  await press('transaction-details-cta');
  await tap('Pay $430.40');
  await tap('Done');
  await openInstallment();
  expect([listed(), card().getByText(/\$0\.00 remaining/)]).toEqual([2, expect.anything()]);
  expect(screen.queryByText('Upcoming payment')).toBeNull();
});

it.each([
  ['Sun, Mar 1', 1],
  ['Fri, May 1', 0],
])('calls a move-in installment of %s past due only if it is', async (date, labels) => {
  await renderApp({ phone: '2135550115' });
  await tap(date);

  // queryAllByText returns an empty array when nothing matches, so one check covers both the label
  // on March 1 and its absence on May 1.
  expect(screen.queryAllByText('Payment past due')).toHaveLength(labels);
});
