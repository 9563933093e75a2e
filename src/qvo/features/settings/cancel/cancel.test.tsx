/*
 * Tests canceling a membership and removing a single household bill, first the step choice on
 * plain objects, then whole flows through a rendered app. A flow starts as a sandbox person picked
 * by phone number, may change that person's data in prepare or replace single responses through
 * answers, and then walks the screens by path, visible text or test ID. Results are checked both
 * as text on screen and as state or requests on the app object.
 */
import { screen } from '@testing-library/react-native';

import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { OrvaError } from '@qvo/providers/api/errors';
import { thisMonthsRow } from '@qvo/features/makePayment/testing/payments';
import { useBillStatusStore } from '@qvo/providers/api/hooks/useBillStatusStore';
import { navigate, press, renderApp, tap, wait } from '@qvo/testing/renderApp';

import { currentBill } from '../../../../../sandbox/billing';
import { letTimePass } from '../../../../../sandbox/passingTime';
import { maple, payRows, renter } from '../../../../../sandbox/people/builders';
import { chooseCancellationStep } from './chooseCancellationStep';

const CANCEL = 'POST /account/cancel';
const OWES_NOTHING = '2125550100';
const LAST_MONTH_OPEN = '8085550100';

const halfPaid: PaymentStatusFull[] = [
  { category: 'DOWN_PAYMENT', status: 'COMPLETE' },
  { category: 'REPAYMENT', status: 'SCHEDULED' },
];
const [, secondPayment] = halfPaid;
const eligible = { eligible: true };
const refused = (...reasons: string[]) => ({ eligible: false, reasons });

// Rows that meet several conditions pin the order of the checks: one cent owed beats a second
// payment, a second payment beats a refusal, and a payment in progress beats an available balance.
it.each([
  ['confirmation', { eligibility: eligible }],
  ['saveFlow', { eligibility: eligible, isSaveFlowOn: true }],
  ['secondPayment', { secondPayment, eligibility: refused('CANCEL_BILL_NOT_ELIGIBLE') }],
  ['outstandingBalance', { secondPayment, outstandingCents: 1, eligibility: eligible }],
  [
    'billPaymentInProgress',
    { eligibility: refused('AVAILABLE_BALANCE', 'CANCEL_BILL_NOT_ELIGIBLE') },
  ],
  ['availableBalance', { eligibility: refused('AVAILABLE_BALANCE'), isWithdrawPromptOn: true }],
  ['confirmation', { eligibility: refused('AVAILABLE_BALANCE') }],
  [undefined, { eligibility: refused() }],
  [undefined, {}],
])('leads to %s for %j', (step, situation) => {
  expect(
    chooseCancellationStep({
      isSaveFlowOn: false,
      isWithdrawPromptOn: false,
      ...situation,
    }),
  ).toBe(step);
});

const IN_PROGRESS = 'You have a bill payment in progress';
// Each row holds the page, the person, the text expected at the end and the presses that lead
// there. Where a second payment is still due its sheet comes first, so those rows pass through
// "pay later" before the payment in progress stops them.
it.each([
  ['/settings/membership', '2125550110', IN_PROGRESS, ['Cancel account', /pay later$/]],
  ['/settings/bill-and-payments', '2125550108', IN_PROGRESS, ['Remove bill', /pay later$/]],
  ['/biller/biller-settings', '2125550108', IN_PROGRESS, ['Remove bill', /pay later$/]],
  ['/payments/payment-plan-selection', '4155550105', IN_PROGRESS, [/^Upgrade/, 'here']],
  ['/settings/property', '2125550110', 'Action unavailable', ['Change property']],
])('keeps a card that is paid for but not used on %s', async (pathname, phone, title, presses) => {
  const app = await renderApp({
    phone,
    profile: 'payment plans',
    prepare: (person, now) => {
      const [account] = Object.values(person.billerAccounts);
      payRows(person, account!, 1, now);
      Object.assign(currentBill(person, account!, now), {
        billStatus: 'PROCESSING',
        orvaVozezarePayType: 'VIRTUAL_CARD',
      });
    },
  });
  // Object.keys and Object.values share one order, so this is the ID of the account that prepare
  // changed.
  const [billerAccountPublicId] = Object.keys(app.person.billerAccounts);
  await navigate({ pathname, params: { billerAccountPublicId } });
  for (const text of presses) await tap(text);
  expect(screen.getByText(title)).toBeTruthy();
  expect(screen.queryByText(/^(Yes, |Cancel my account)/)).toBeNull();
});

// The first press already reads the eligibility. Paying the first part changes it, so the second
// press has to ask again; an answer kept from before would let the user through to the
// confirmation.
it('learns of a card that was paid for after it had first asked', async () => {
  const app = await renderApp({ phone: '2125550110' });
  await navigate('/settings/membership');
  await tap('Cancel account');
  await tap('Never mind');
  const { id } = thisMonthsRow(app, 'DOWN_PAYMENT');
  await navigate({ pathname: '/payments/make-payment', params: { paymentId: id } });
  await tap(/^Pay \$/);
  await navigate('/settings/membership');
  await tap('Cancel account');
  await tap(/pay later$/);
  expect(screen.getByText(IN_PROGRESS)).toBeTruthy();
});

describe('canceling the membership', () => {
  // April means that the March bill still gets paid or already is, March that it is left to the
  // renter. Each test then cancels and moves into April to check that the March bill ended that
  // way.
  it.each([
    ['autopay will pay it', '4155550100', 'April'],
    ['it is paid', '2125550102', 'April'],
    ['the renter pays by hand', '4155550101', 'March'],
    ['the renter pays in a portal', '2125550129', 'March'],
    ['the renter is suspended', '2125550100', 'March'],
    ['the landlord’s new rent is not confirmed', '2125550109', 'March'],
  ])('names the first rent that Orva leaves out if %s', async (name, phone, month) => {
    const app = await renderApp({
      phone,
      now: '2026-03-17T15:00:00Z',
      prepare: ({ connections }) => {
        // Keyed on a word in the row's name, so renaming that row would silently drop the
        // suspension.
        if (name.includes('suspended')) connections[0]!.status = 'SUSPENDED';
      },
    });
    // Moves the stored bill date ahead to May. The sheet has to count from the bill of the running
    // month, or it would name a later rent.
    useBillStatusStore.getState().setCurrentBpDate('2026-05-01');
    await navigate('/settings/membership');
    await tap('Cancel account');
    expect(screen.getByText(`Starting with your ${month} 2026 rent:`)).toBeTruthy();

    await tap('Yes, cancel my membership');
    letTimePass(app.person, new Date('2026-04-02T15:00:00Z'));
    const march = Object.values(app.person.bills).find(({ billDueDate }) =>
      billDueDate.startsWith('2026-03'),
    );
    expect(march?.billStatus).toBe(month === 'April' ? 'COMPLETE' : 'NOT_COVERED');
  });

  // March is either covered by autopay or already missed, and April is paid ahead, so both rows
  // count two months on from March and name May. Only the covered March is announced on home
  // afterwards.
  it.each([
    ['autopay still pays this month', '2125550100', true],
    ['this month was missed', '2135550105', false],
  ])('counts a rent that was paid ahead if %s', async (_, phone, isAnnounced) => {
    await renderApp({ phone });
    await press('next-month');
    await tap('Make payment');
    await tap(/^Pay \$/);
    await tap('Done');

    await navigate('/settings/membership');
    await tap('Cancel account');
    await tap(/pay later$/);
    expect(screen.getByText('Starting with your May 2026 rent:')).toBeTruthy();

    await tap('Yes, cancel my membership');
    await tap('Done');
    await navigate('/');
    const note = screen.queryByText(/^Orva (paid|will still pay your Mar - Apr 2026 rent)/);
    expect(note !== null).toBe(isAnnounced);
  });

  // Neither case can tell that next month is paid, so the sheet stays at one month after March. An
  // unreadable next bill must not keep the sheet from opening.
  it.each([
    ['a loan, which has one bill for all of its months', '9195550120'],
    ['a rent whose next bill can’t be read', LAST_MONTH_OPEN],
  ])('names next month for %s', async (_, phone) => {
    // Only the read that asks for a given pay date fails, so the current bill still loads.
    await renderApp({
      phone,
      answers: {
        'GET /bill/*': ({ query }, real) =>
          query.billPayDate && phone === LAST_MONTH_OPEN ? new Error('Offline') : real(),
      },
    });
    await navigate('/settings/membership');
    await tap('Cancel account');
    await tap(/pay later$/);
    expect(screen.getByText('Starting with your April 2026 rent:')).toBeTruthy();
  });

  // Runs the real handler first and then answers with an error, so the cancellation has taken
  // effect although the app sees a failure.
  const loseResponse = async (_: unknown, real: () => Promise<unknown>) =>
    real().then(() => new Error('Lost'));

  it.each([
    ['succeeds', undefined, 'Membership canceled', 'CANCELED'],
    ['succeeds with its response lost', loseResponse, 'Membership canceled', 'CANCELED'],
    ['is rate limited', new OrvaError({ code: 'G20002', message: '' }), 'Slow down!', 'ACTIVE'],
    ['stalls', () => new Promise(() => {}), 'Oops, we hit a snag.', 'ACTIVE'],
  ])('tells the outcome when the request %s', async (_, answer, title, status) => {
    const app = await renderApp({ phone: OWES_NOTHING, answers: answer && { [CANCEL]: answer } });
    await navigate('/settings/membership');
    await press('cancel-membership-link-button');
    await press('cancel-membership-modal-primary-button');
    // Long enough for the request that never settles to end in an error; the other rows share the
    // wait.
    await wait(31_000);

    // Exactly one request, so a lost response is not met by sending the cancellation again.
    expect(app.sent('/account/cancel')).toEqual([{}]);
    expect(app.person.connections[0]?.status).toBe(status);
    expect(screen.getByText(title)).toBeTruthy();
    expect(screen.queryByTestId('cancel-membership-modal')).toBeNull();
    expect(screen.queryByTestId('cancel-membership-link-button') === null).toBe(
      status === 'CANCELED',
    );
  });

  it('ends the rent and a move under way, not a loan, and leaves the debt on home', async () => {
    const app = await renderApp({
      phone: '9195550120',
      prepare: (person, now) => {
        renter(person, now);
        maple(person);
      },
    });
    await navigate('/settings/membership');
    await tap('Cancel account');
    await tap(/pay later$/);
    await tap('Yes, cancel my membership');
    // The array lengths must match too, so these are the only two connections: the loan untouched,
    // the rent ended.
    expect(app.person.connections).toMatchObject([
      { categoryType: 'MOVE_IN', status: 'ACTIVE' },
      { categoryType: 'SPLIT_RENT', status: 'CANCELED' },
    ]);

    await app.restart('/');
    await tap('Pay balance');
    await tap('Pay $1,010.00');
    expect(screen.getByText('Payment success')).toBeTruthy();
  });

  // The bills are not all submitted, so the count starts in March itself. Both telecom connections
  // end together while the rent stays active.
  it('ends only the bills from their home, next to a rent', async () => {
    const app = await renderApp({ phone: '6175550106' });
    await navigate('/settings/account');
    await tap('Cancel account');
    expect(screen.getByText('Starting with your March 2026 bills:')).toBeTruthy();

    await tap('Yes, cancel my membership');
    expect(screen.getByText('Membership canceled')).toBeTruthy();
    expect(
      app.person.connections.map(({ categoryType, status }) => [categoryType, status]),
    ).toEqual([
      ['SPLIT_RENT', 'ACTIVE'],
      ['TELECOM', 'CANCELED'],
      ['TELECOM', 'CANCELED'],
    ]);
  });

  // Each read fails in turn. Taking an unknown eligibility or balance as fine could open the
  // confirmation for someone who still owes money.
  it.each(['GET /account/cancel/eligibility', 'GET /payment/outstanding-balance'])(
    'asks nothing before it has read %s',
    async (read) => {
      const app = await renderApp({
        phone: OWES_NOTHING,
        answers: { [read]: new Error('Offline') },
      });
      await navigate('/settings/membership');
      await press('cancel-membership-link-button');
      expect(screen.getByText('Oops, we hit a snag.')).toBeTruthy();
      await press('error-modal-close-button');

      // Brings the real response back; the second press has to read again and not reuse the
      // failure.
      delete app.answers[read];
      await press('cancel-membership-link-button');
      expect(screen.getByTestId('cancel-membership-modal')).toBeTruthy();
    },
  );

  // Amounts are in cents: 12,550 shows as $125.50 and travels as the string 12550 in the route
  // params.
  it('offers to pay the balance that it names', async () => {
    const app = await renderApp({
      phone: LAST_MONTH_OPEN,
      answers: { 'GET /payment/outstanding-balance': { totalAmount: 12_550 } },
    });
    await navigate('/settings/membership');
    await press('cancel-membership-link-button');
    expect(screen.getByText('You have an outstanding balance of $125.50')).toBeTruthy();
    expect(screen.getByText(/if it isn’t paid by April 1:/)).toBeTruthy();
    await tap('Pay balance now');
    expect(app.getParams()).toMatchObject({
      rentAmount: '12550',
      isPayingOutstandingBalance: 'true',
      redirectOnSuccessRoute: '/settings/membership',
    });
  });

  // The warning names the day the payment is collected and the last day to pay it. For February 15
  // the first text drops out because that day has passed, and the deadline becomes April 1, which
  // is still ahead.
  it.each([
    ['2026-03-15', ['March 15', 'April 1']],
    ['2026-02-15', ['April 1']],
    ['2026-04-15', ['April 15', 'May 1']],
  ])('gives a second payment due on %s until a day to come', async (dueDate, days) => {
    const [first, second] = halfPaid;
    await renderApp({
      phone: LAST_MONTH_OPEN,
      answers: { 'GET /payment/*/status': [first, { ...second, dueDate }] },
    });
    await navigate('/settings/membership');
    await press('cancel-membership-link-button');
    // Takes the first date out of each matching text. A text without one gives undefined and
    // fails, so the number and order of the texts are fixed too.
    const texts = screen.getAllByText(/second payment/).map(({ props }) => String(props.children));
    expect(texts.map((text) => /(February|March|April|May) \d+/.exec(text)?.[0])).toEqual(days);
  });

  // The payment belongs to February but is collected in March, so paying it has to settle the
  // February row and not one of the running month.
  it('warns about last month’s second payment, and pays it in its own month', async () => {
    const app = await renderApp({ phone: LAST_MONTH_OPEN });
    await navigate('/settings/membership');
    await press('cancel-membership-link-button');
    expect(screen.getByText(/will still be processed on March 15/)).toBeTruthy();

    await tap('Pay balance now');
    await tap(/^Pay \$/);
    const paid = app.person.payments.find(({ transactions }) => transactions.length > 0);
    expect(paid).toMatchObject({ category: 'REPAYMENT', billPayMonth: '2026-02-28' });
  });

  // A payment without the pay-now action can't be made early, so the same button leads to its
  // details instead of the payment page.
  it('shows a second payment that is only collected on its day', async () => {
    const app = await renderApp({ phone: '4155550104', profile: 'payment plans' });
    await navigate('/settings/membership');
    await press('cancel-membership-link-button');
    await tap('Pay balance now');
    expect(app.getPath()).toBe('/payments/transaction-details');
    expect(screen.getAllByText(/Mar 8/)[0]).toBeTruthy();
  });

  it('warns about the second payment of any household bill, and pays that bill', async () => {
    const app = await renderApp({
      phone: '5125550110',
      // One half-paid bill in the household is enough to raise the warning, and its account has to
      // reach the charge request.
      prepare: (person, now) => payRows(person, person.billerAccounts.ba_phone!, 1, now),
    });
    await navigate('/settings/account');
    await press('cancel-account-link-button');
    expect(screen.getByText('Your 2nd payment is still due')).toBeTruthy();

    await press('cancel-membership-second-payment-scheduled-pay-balance-cta');
    await tap('Pay $60.60');
    expect(app.requestsTo('POST /payment/charge')).toMatchObject([
      { query: { product: 'MULTI_BILL', billerAccountPublicId: 'ba_phone' } },
    ]);
  });

  // A single bill has its own settings page; with more, the list is where one is picked. The real
  // list is cut to the wanted length, so both rows can use the same person.
  it.each([
    [1, '/biller/biller-settings'],
    [2, '/bills'],
  ])('sends a user with %i household bills to %s to turn off autopay', async (count, path) => {
    const app = await renderApp({
      phone: '5125550110',
      answers: { 'GET /bill': async (_, real) => (await real<object[]>()).slice(0, count) },
    });
    await navigate('/settings/account');
    await press('cancel-account-link-button');
    await press('cancel-membership-turn-off-rent-payments');
    expect(app.getPath()).toBe(path);
  });
});

describe('removing a bill', () => {
  it('judges by this bill’s payments alone and removes only this bill', async () => {
    // These rows come first and hold a scheduled second payment. If they counted, the page would
    // show two first payments and the warning would open in place of the removal sheet.
    const otherBill = halfPaid.map((row) => ({ ...row, billerAccountPublicId: 'ba_other' }));
    const app = await renderApp({
      phone: '6175550101',
      answers: {
        'GET /payment/*/status': async (_, real) => [...otherBill, ...(await real<object[]>())],
      },
    });
    await navigate('/settings/bill-and-payments');
    expect(screen.getAllByTestId('bill-payment-DOWN_PAYMENT')).toHaveLength(1);

    app.answers[CANCEL] = new OrvaError({ code: 'G20000', message: '' });
    await press('remove-bill-button');
    await tap('Yes, remove bill');
    expect(screen.getByText('We couldn’t remove your account')).toBeTruthy();
    await tap('OK');

    delete app.answers[CANCEL];
    await press('remove-bill-button');
    await tap('Yes, remove bill');
    expect(app.person.connections.map(({ status }) => status)).toEqual(['CANCELED', 'ACTIVE']);
    expect(app.getPath()).toBe('/bills');
  });

  // While the payments are unread a second one may be due, so the removal sheet stays closed and
  // the next press reads again.
  it('rereads payments that failed to load instead of skipping the warning', async () => {
    const app = await renderApp({
      phone: '6175550101',
      answers: { 'GET /payment/*/status': new OrvaError({ code: 'G20000', message: '' }) },
    });
    await navigate('/settings/bill-and-payments');
    await press('remove-bill-button');
    expect(screen.queryByText('Yes, remove bill')).toBeNull();
    await press('error-modal-close-button');

    // These rows name no biller account and still count as this bill's.
    app.answers['GET /payment/*/status'] = halfPaid;
    await press('remove-bill-button');
    expect(screen.getByText('Your 2nd payment is still due')).toBeTruthy();
  });

  // The page is opened without a biller account in its params. The sheet still opens, but
  // confirming it ends in the error with no request sent.
  it('sends nothing without a bill', async () => {
    const app = await renderApp({ phone: LAST_MONTH_OPEN });
    await navigate('/settings/bill-and-payments');
    await press('remove-bill-button');
    await tap('Yes, remove bill');
    expect(app.sent('/account/cancel')).toEqual([]);
    expect(screen.getByText('We couldn’t remove your account')).toBeTruthy();
  });
});
