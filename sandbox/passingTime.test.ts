/*
 * Checks what the sandbox charges, pays and shows as its clock moves. follow() sets up a world at
 * a given moment, signs one person in and returns the world together with a few readers; a test
 * then sets the clock, sends requests and compares what they show. Nobody waits for real time: a
 * read after a jump must already show what fell due in between, so the clock has to be set before
 * the read. Times are written in UTC, while the day's limits are those of New York, which explains
 * the odd hours near midnight.
 */
import type {
  BillStatusData,
  MultiBillStatus,
  PaymentStatusFull,
} from '@qvo/providers/api/codegen/models';

import { dayOf } from './calendar';
import { setUp } from './testing';

const HOUR_MS = 3_600_000;

/** Signs a person in at a time, and reads what the app shows about their first bill. */
async function follow(phone: string, start: string, product = 'SPLIT_RENT') {
  // Each call has its own world, so a test can follow the same phone twice with different clocks,
  // or try both sides of a limit without one payment affecting the other.
  const world = setUp(new Date(start));
  const person = world.signIn(phone);
  await person.get('/account');
  // Just the first biller account is followed. It may be undefined for the type checker, hence the
  // assertions where a test uses it as a key.
  const [id] = world.billerAccounts(person);
  const read = async <T>(path: string) => (await person.get<T>(path)).data;
  // The query comes without a leading ampersand. An empty one leaves an ampersand at the end,
  // which adds no parameter.
  const rows = (query = '') =>
    read<PaymentStatusFull[]>(`/payment/${id}/status?product=${product}&${query}`);
  // The clock is the same object as in the world, so setting it through the result reaches the
  // server side too. charges() returns strings that begin with an ISO day, so sorting them as text
  // puts them in order of time.
  return {
    ...world,
    ...person,
    id,
    // Sets the absolute time. It sends no request itself, so the effect is seen with the next one.
    at: (time: string) => (world.clock.now = new Date(time)),
    bill: () => read<BillStatusData>(`/bill/${id}`),
    payments: rows,
    // Reads the bill first and pays exactly its current balance, whatever the person's rent is.
    // The answer is returned, so a test can also expect a refusal.
    payFirst: async () =>
      person.post(`/payment/${id}/pay-now`, {
        rentAmount: (await read<BillStatusData>(`/bill/${id}`)).actualBalance,
      }),
    /** Every attempt to charge a card, by its day. */
    charges: async () =>
      (await rows('isActivity=true'))
        .flatMap(({ category, transactions = [] }) =>
          transactions.map(
            ({ dtCreated, transactionStatus }) =>
              `${dayOf(new Date(dtCreated ?? ''))} ${category} ${transactionStatus}`,
          ),
        )
        .sort(),
  };
}

/**
 * Two steps in a fixed order: what the set-up answers is sent back when the card is added.
 */
async function addCard(renter: Awaited<ReturnType<typeof follow>>) {
  const { data: setup } = await renter.post<object>('/wallet/cards/setup', {
    stripePaymentMethodId: 'pm_4242',
  });
  await renter.post('/wallet/cards/add', { ...setup, paymentMethodId: 'pm_4242' });
}

// Both worlds start alike and end at the same moment; they differ only in how often they are read
// in between.
test('what falls due is charged once and on its day, however rarely somebody looks', async () => {
  const start = '2026-03-02T15:00:00Z';
  const [often, rarely] = [
    await follow('+12125550100', start),
    await follow('+12125550100', start),
  ];
  // Twenty steps of three days lead from 2 March to 1 May, with reads at each one.
  for (let day = 3; day <= 60; day += 3) {
    often.clock.now = new Date(Date.parse(start) + day * 24 * HOUR_MS);
    // At each stop the bill and the first payment must agree on day and status, also while one
    // month gives way to the next.
    const { billDueDate, billStatus } = await often.bill();
    const [first] = await often.payments();
    expect(first).toMatchObject({ dueDate: billDueDate, billPayMonth: billDueDate });
    expect(first?.status).toBe(billStatus);
  }
  // The second world makes the whole way in one jump and is read for the first time after it.
  rarely.clock.now = often.clock.now;

  // Two months with three charges each: two on the 5th, one on the 15th. May adds nothing, because
  // the clock stops on the 1st. The exact list also rules out a charge made twice.
  const charges = await often.charges();
  expect(charges).toEqual([
    '2026-03-05 DOWN_PAYMENT SUCCESS',
    '2026-03-05 MMF SUCCESS',
    '2026-03-15 REPAYMENT SUCCESS',
    '2026-04-05 DOWN_PAYMENT SUCCESS',
    '2026-04-05 MMF SUCCESS',
    '2026-04-15 REPAYMENT SUCCESS',
  ]);
  expect(await rarely.charges()).toEqual(charges);
});

// Start and expected first due day. 00:30 UTC on 1 April is 8:30 pm on 31 March in New York,
// before the 9 pm limit, so March can still be paid. 04:30 UTC on 1 January is 11:30 pm on 31
// December, past it, so the first payment falls at the end of January.
test.each([
  ['the 1st', '2026-03-01T15:00:00Z', '2026-03-31'],
  ['the 5th', '2026-03-05T15:00:00Z', '2026-03-31'],
  ['the 7th', '2026-03-07T15:00:00Z', '2026-03-31'],
  ['the 15th', '2026-03-15T15:00:00Z', '2026-03-31'],
  ['the 26th', '2026-03-26T15:00:00Z', '2026-03-31'],
  ['the 29th', '2026-03-29T15:00:00Z', '2026-03-31'],
  ['the last day', '2026-03-31T15:00:00Z', '2026-03-31'],
  ['the last hour', '2026-04-01T00:30:00Z', '2026-03-31'],
  ['the last evening of the year', '2027-01-01T04:30:00Z', '2027-01-31'],
  ['a leap day', '2028-02-29T15:00:00Z', '2028-02-29'],
])('rent that is split from %s on is paid on the days that were named', async (_, start, due) => {
  const renter = await follow('+12125550105', start);
  await addCard(renter);
  // Must be read before the offer is accepted: these are the days promised to the renter, with
  // which the real schedule is compared below.
  const named = (await renter.payments('generalizedSchedule=true')).map(({ dueDate }) => dueDate);
  const { offerId } = Object.values(renter.state.people[renter.userId]!.offers)[0]!;
  expect((await renter.post(`/offer/${offerId}/accept`)).ok).toBe(true);
  const [first, second] = await renter.payments();
  expect([first?.dueDate, second?.dueDate]).toEqual(named.slice(0, 2));
  expect(first).toMatchObject({ dueDate: due, status: 'SCHEDULED' });

  // The second payment's own day goes along, to ask for the range within which it may move.
  const query = `paymentType=REPAYMENT&currentDueDate=${second?.dueDate}`;
  const { data: days } = await renter.get<{ earliest: string; latest: string }>(
    `/payment/${renter.id}/reschedule/options?${query}`,
  );
  // ISO days compare correctly as text.
  expect(days.earliest > dayOf(new Date(start))).toBe(true);
  const move = (date: string) =>
    renter.post(`/payment/reschedule?paymentPublicId=${second?.userPaymentPublicId}`, { date });
  // The refused move comes first and the allowed one second, so that the charge expected below
  // follows from the last move.
  expect((await move(dayOf(new Date(start)))).ok).toBe(false);
  expect((await move(days.latest)).ok).toBe(true);

  // 20:00 UTC is the afternoon of the same day in New York, so the moved payment has fallen due.
  renter.at(`${days.latest}T20:00:00Z`);
  const charges = await renter.charges();
  expect(charges[0]).toBe(`${due} DOWN_PAYMENT SUCCESS`);
  // Exactly one second payment, on its new day: the old day must not be charged as well.
  // 'DOWN_PAYMENT' does not contain 'REPAYMENT', so the filter leaves it out.
  expect(charges.filter((charge) => charge.includes('REPAYMENT'))).toEqual([
    `${days.latest} REPAYMENT SUCCESS`,
  ]);
});

// With autopay, the month that runs at the cancellation is still paid in two parts. Without it,
// nothing is charged at all.
test.each([
  ['autopay', 'ENABLED', ['2026-03-31 DOWN_PAYMENT SUCCESS', '2026-04-15 REPAYMENT SUCCESS']],
  ['no autopay', 'DISABLED', []],
])(
  'after a cancellation with %s, the running month is paid or not',
  async (_, status, expected) => {
    const renter = await follow('+14155550100', '2026-03-17T15:00:00Z');
    const debt = async () => (await renter.get('/payment/outstanding-balance')).data;
    await renter.post(`/account/${renter.id}/autopay/status`, { status });
    expect((await renter.post('/account/cancel')).ok).toBe(true);
    // After a lost response the customer cancels again.
    expect((await renter.post('/account/cancel')).ok).toBe(true);
    // Nothing has fallen due on 17 March, so the debt is zero in both cases.
    expect(await debt()).toMatchObject({ totalAmount: 0 });

    renter.at('2026-04-02T15:00:00Z');
    // The expected list doubles as the case: if it has entries, the first part was paid on 31
    // March and $1,010 remains for 15 April. Without autopay the month was not paid, so nothing is
    // owed.
    expect(await debt()).toMatchObject({ totalAmount: expected.length > 0 ? 101_000 : 0 });
    // Two months later, to show that no further month was started after the cancellation.
    renter.at('2026-06-02T15:00:00Z');
    const charges = await renter.charges();
    // Drops the charges from before the cancellation by comparing text. One made on the 17th
    // itself would stay, since a longer string with the same beginning sorts after it.
    expect(charges.filter((charge) => charge > '2026-03-17')).toEqual(expected);
  },
);

// Jumps to 20 April, when payments are open, and pays $1,000 towards them. The payment due on 15
// March is the only one partly paid, so the money went to the oldest debt and was not spread over
// the later ones.
test('a part of an outstanding balance pays the oldest debt first', async () => {
  const renter = await follow('+14155550109', '2026-03-02T15:00:00Z');
  await renter.payments('isActivity=true');
  renter.at('2026-04-20T15:00:00Z');
  await addCard(renter);
  await renter.post('/payment/outstanding-balance/charge', { amount: 100_000 });
  const rows = await renter.payments('isActivity=true');
  const partlyPaid = rows.filter(({ status }) => status === 'PARTIAL_PAID');
  expect(partlyPaid.map(({ dueDate }) => dueDate)).toEqual(['2026-03-15']);
});

// Three runs, each in its own world, end on the evening of the due day without a first payment.
test('rent goes out on its day without a first payment, and a changed one only once confirmed', async () => {
  const statusAfterDueDay = async (phone: string, start: string, confirm = false) => {
    const renter = await follow(phone, start);
    if (confirm) {
      // Clears the change directly in the state, which stands for the renter having confirmed the
      // new rent.
      const { unconfirmedChanges } =
        renter.state.people[renter.userId]!.billerAccounts[renter.id!]!;
      unconfirmedChanges.rentAmountChange = undefined;
    }
    const { billDueDate } = await renter.bill();
    // 23:00 UTC is early evening in New York, so it is still the due day there and before 9 pm.
    renter.at(`${billDueDate}T23:00:00Z`);
    return (await renter.bill()).billStatus;
  };
  const start = '2026-03-02T15:00:00Z';
  expect(await statusAfterDueDay('+14155550104', start)).toBe('COMPLETE');
  // The same person twice: with the change open the rent stays scheduled, and once it is cleared
  // the rent goes out.
  expect(await statusAfterDueDay('+12125550109', start)).toBe('SCHEDULED');
  expect(await statusAfterDueDay('+12125550109', start, true)).toBe('COMPLETE');
});

test('rent that is paid before its month has begun is in the history with its amount', async () => {
  // 03:00 UTC on 1 April is 11 pm on 31 March in New York. March is past its limit, so the first
  // payment on offer is for a month that has not begun there.
  const renter = await follow('+12125550105', '2026-04-01T03:00:00Z');
  await addCard(renter);
  const { offerId } = Object.values(renter.state.people[renter.userId]!.offers)[0]!;
  await renter.post(`/offer/${offerId}/accept`);
  const [first] = await renter.payments();
  const charge = `/payment/charge?paymentPublicId=${first?.userPaymentPublicId}`;
  // Pays the first payment by hand, still on the evening of 31 March, with the exact amount from
  // the schedule.
  expect((await renter.post(charge, { amount: first?.totalAmountCents })).ok).toBe(true);

  renter.at('2026-04-01T15:00:00Z');
  // Twelve hours later it is 1 April in New York as well. The rent must be listed with its full
  // $2,000; other rows may stand beside it.
  expect(await renter.payments('isActivity=true')).toContainEqual(
    expect.objectContaining({ category: 'RENT_PAYMENT', totalAmountCents: 200_000 }),
  );
});

test('a month that home only looked ahead at is not part of the history', async () => {
  const renter = await follow('+12125550100', '2026-03-10T15:00:00Z');
  // Asks for a bill in April while it is March, as a look ahead. That read must leave no trace in
  // the history, whose latest month stays March.
  await renter.get(`/bill/${renter.id}?billPayDate=2026-04-10`);
  const months = (await renter.payments('isActivity=true')).map(({ billPayMonth }) => billPayMonth);
  expect([...months].sort().at(-1)).toBe('2026-03-31');
});

// The last number is the second payment, in cents. Half of 100,000 plus one percent is 50,500;
// half of 200,000 plus one percent is 101,000, also when the renter asks for the early day of 8
// May.
test.each([
  ['half of a lower rent', '+12125550110', { rentAmount: 100_000 }, 50_500],
  [
    'no interest on an early day',
    '+14155550108',
    { rentAmount: 200_000, repaymentDate: '2026-05-08' },
    101_000,
  ],
])('a first payment by hand leaves %s to the second', async (_, phone, payment, amount) => {
  const renter = await follow(phone, '2026-03-02T15:00:00Z');
  renter.at('2026-04-02T15:00:00Z');
  expect((await renter.post(`/payment/${renter.id}/pay-now`, payment)).ok).toBe(true);
  // Index 1 is the second payment, as the list starts with the one just made.
  expect((await renter.payments())[1]).toMatchObject({
    status: 'SCHEDULED',
    totalAmountCents: amount,
  });
});

test('a second payment may move within its own month, also from the review before the first', async () => {
  const renter = await follow('+12125550100', '2026-03-02T15:00:00Z');
  const [, second] = await renter.payments();
  // Asked once with the installment named and once without. Both must give the same range, 8 to 25
  // March: from three days after the first payment on the 5th to ten days after the second one's
  // usual day, the 15th.
  for (const named of [`&installmentId=${second?.installmentId}`, '']) {
    const query = `paymentType=REPAYMENT${named}`;
    const { data } = await renter.get(`/payment/${renter.id}/reschedule/options?${query}`);
    expect(data).toMatchObject({ earliest: '2026-03-08', latest: '2026-03-25' });
  }
});

test('a first payment moves no further than the last day of its month', async () => {
  const renter = await follow('+14155550100', '2026-03-30T15:00:00Z');
  // Reads the payment anew on each call, so that a move uses its current id and the checks see its
  // current actions.
  const first = async () => (await renter.payments())[0]!;
  const move = async (date: string) =>
    (await renter.post(`/payment/reschedule?paymentPublicId=${(await first()).id}`, { date })).ok;
  expect((await first()).availableActions).toContain('RESCHEDULE');
  // The array's calls run one after the other: 1 April is refused as a day of the next month, then
  // 31 March is accepted.
  expect([await move('2026-04-01'), await move('2026-03-31')]).toEqual([false, true]);

  // 7 am in New York on the last day. There is no later day left in the month, so moving is no
  // longer offered.
  renter.at('2026-03-31T11:00:00Z');
  expect((await first()).availableActions).not.toContain('RESCHEDULE');
});

// From 2 March, a wish for the 31st is answered with the 20th. By the 26th that day has passed,
// and the wished day itself comes back.
test('a better day for a payment is suggested as long as there is one', async () => {
  const renter = await follow('+12125550100', '2026-03-02T15:00:00Z');
  const suggest = async (date: string) =>
    (await renter.get<{ suggestedDate: string }>(`/payment/suggest-payment-date?date=${date}`)).data
      .suggestedDate;
  expect(await suggest('2026-03-31')).toBe('2026-03-20');
  renter.at('2026-03-26T15:00:00Z');
  expect(await suggest('2026-03-31')).toBe('2026-03-31');
});

// The days on which the first and second payment will be charged by themselves; undefined means
// that somebody has to pay by hand. Switching autopay off takes away the first day for rent and
// household bills but leaves the second. Rent in a portal has no automatic first payment even with
// autopay on. A loan depends on its own switch entirely.
test.each<[string, string, string, string, (string | undefined)[]]>([
  ['rent', '+14155550100', 'SPLIT_RENT', 'ENABLED', ['2026-03-31', '2026-04-15']],
  ['rent by hand', '+14155550100', 'SPLIT_RENT', 'DISABLED', [undefined, '2026-04-15']],
  ['rent in a portal', '+12125550110', 'SPLIT_RENT', 'ENABLED', [undefined, '2026-03-15']],
  ['a household bill', '+17025550102', 'MULTI_BILL', 'ENABLED', ['2026-03-31', '2026-04-15']],
  ['a bill by hand', '+17025550102', 'MULTI_BILL', 'DISABLED', [undefined, '2026-04-15']],
  ['a loan', '+19195550120', 'MOVE_IN', 'ENABLED', [undefined, '2026-04-02']],
  ['a loan by hand', '+19195550120', 'MOVE_IN', 'DISABLED', [undefined, undefined]],
])('%s names the days on which it will be charged by itself', async (...args) => {
  const [, phone, product, status, days] = args;
  const user = await follow(phone, '2026-03-02T15:00:00Z', product);
  // The loan's switch has a path without an account id; the others name the account.
  const path = product === 'MOVE_IN' ? 'repayment-autopay' : `${user.id}/autopay`;
  expect((await user.post(`/account/${path}/status`, { status })).ok).toBe(true);
  const rows = await user.payments();
  // The undefined entries count: both rows must exist, and the one without a day must really have
  // none.
  expect(rows.slice(0, 2).map(({ nextChargeDate }) => nextChargeDate)).toEqual(days);
});

test('a declined card is tried again, until the month is over without a payment', async () => {
  const { at, bill, payments, charges } = await follow('+12125550103', '2026-03-04T15:00:00Z');

  // 8:59 pm on 5 March in New York, a minute before the limit. The bill shows the problem but is
  // not lost yet.
  at('2026-03-06T01:59:00Z');
  expect(await bill()).toMatchObject({
    billStatus: 'SERVICE_ISSUE',
    serviceIssueCode: 'INSUFFICIENT_FUNDS',
  });
  // Two failed attempts by then, so the card was tried again on the same day.
  const attempts = (await charges()).filter((charge) => charge.startsWith('2026-03-05 DOWN'));
  expect(attempts).toEqual(Array(2).fill('2026-03-05 DOWN_PAYMENT FAILURE'));

  // Two minutes later, at 9:01 pm, the month is lost. Its open payments vanish from the list, and
  // at most the MMF row remains.
  at('2026-03-06T02:01:00Z');
  expect(await bill()).toMatchObject({ billStatus: 'NOT_COVERED' });
  expect((await payments()).filter(({ category }) => category !== 'MMF')).toEqual([]);
});

// A minute before and a minute after 9 pm in New York. The UTC hour differs because New York is
// five hours behind in winter and four in summer: 01:59 UTC on 1 March and 00:59 UTC on 1 July are
// both 8:59 pm of the day before.
test.each([
  ['in winter', '2026-02-27T15:00:00Z', '2026-03-01T01:59:00Z', '2026-03-01T02:01:00Z'],
  ['in summer', '2026-06-27T15:00:00Z', '2026-07-01T00:59:00Z', '2026-07-01T01:01:00Z'],
])('a first payment is taken until 9 pm in New York, %s', async (_, start, open, closed) => {
  for (const [time, ok] of [
    [open, true],
    [closed, false],
  ] as const) {
    // A new world for each side of the limit, so the accepted payment cannot influence the refused
    // one.
    const renter = await follow('+12135550101', start);
    renter.at(time);
    expect((await renter.payFirst()).ok).toBe(ok);
    expect((await renter.bill()).billStatus).toBe(ok ? 'PROCESSING' : 'NOT_COVERED');
  }
});

test('a virtual card outlives the month that it was paid for, and is refunded unused', async () => {
  const renter = await follow('+12125550110', '2026-03-31T15:00:00Z');
  // The transaction id is taken before the payment and used after it, so it has to stay the same
  // throughout.
  const { billTransactionId } = await renter.bill();
  const card = async () =>
    (await renter.get(`/bill/virtual-card/details?billTransactionId=${billTransactionId}`)).data;
  expect((await renter.payFirst()).ok).toBe(true);

  // 23 hours after the payment. It is April in New York, yet the bill still shows March and the
  // card is ready for use.
  renter.at('2026-04-01T14:00:00Z');
  expect(await renter.bill()).toMatchObject({
    billDueDate: '2026-03-31',
    billStatus: 'PROCESSING',
  });
  expect(await card()).toMatchObject({ status: 'READY' });

  // 25 hours after the payment. The unused card has been refunded, and the bill moves on to April.
  renter.at('2026-04-01T16:00:00Z');
  expect(await renter.bill()).toMatchObject({ billDueDate: '2026-04-30', billStatus: 'SCHEDULED' });
  const activity = await renter.payments('isActivity=true');
  expect(activity).toContainEqual(expect.objectContaining({ category: 'REFUND' }));
});

// The renter pays on 10 March, pays again two days later, and uses neither card.
test('a card that went back twice leaves two payments and two refunds in the history', async () => {
  const renter = await follow('+12125550110', '2026-03-10T15:00:00Z');
  await renter.payFirst();
  renter.at('2026-03-12T15:00:00Z');
  await renter.payFirst();
  // Read once within the month and once after it, so the history must not lose or merge the rows
  // when April begins.
  for (const time of ['2026-03-14T15:00:00Z', '2026-04-02T15:00:00Z']) {
    renter.at(time);
    // Each of the four rows is for the full $1,010, so a refund carries the same positive amount
    // as its payment.
    const paid = (await renter.payments('isActivity=true')).filter(
      ({ billPayMonth, status, totalAmountCents }) =>
        billPayMonth === '2026-03-31' && status === 'COMPLETE' && totalAmountCents === 101_000,
    );
    expect(paid.map(({ category }) => category).sort()).toEqual([
      'DOWN_PAYMENT',
      'DOWN_PAYMENT',
      'REFUND',
      'REFUND',
    ]);
  }
});

test('nothing is owed for a month whose first payment was refunded', async () => {
  const renter = await follow('+12125550110', '2026-03-20T15:00:00Z');
  await renter.payFirst();
  const [first] = await renter.payments();
  // The refund is asked for by both ids of the first payment, so they must be read after it was
  // made.
  const query = `billTransactionId=${first?.billTransactionId}&intentId=${first?.intentId}`;
  expect((await renter.post(`/payment/cancel?${query}`)).ok).toBe(true);
  // The card of a refunded payment can no longer be used, so the month cannot become paid for
  // afterwards.
  expect((await renter.flip('use-card', { phone: '+12125550110' })).ok).toBe(false);

  // Past the middle of April, when a second payment would have fallen due. With the first one
  // refunded, none is owed.
  renter.at('2026-04-20T15:00:00Z');
  const { data } = await renter.get('/payment/outstanding-balance');
  expect(data).toMatchObject({ totalAmount: 0 });
});

// The clock passes two months in which the suspended renter pays nothing, and the bill of 2 May is
// not covered.
test('a suspended renter splits no further month before the income is proved', async () => {
  const renter = await follow('+12125550128', '2026-03-02T15:00:00Z');
  renter.at('2026-05-02T15:00:00Z');
  expect(await renter.bill()).toMatchObject({ billStatus: 'NOT_COVERED' });
  const { data } = await renter.get<{ verificationId: string }>(
    '/account/suspension/verification-status',
  );
  await renter.post(`/account/verification/${data.verificationId}/self-report-income`, {
    annualIncomeDollar: 70_000,
  });
  // An hour later the verification status is read again before the bill, which is then scheduled
  // once more.
  renter.at('2026-05-02T16:00:00Z');
  await renter.get('/account/suspension/verification-status');

  expect(await renter.bill()).toMatchObject({ billStatus: 'SCHEDULED' });
  const rent = (await renter.payments('isActivity=true')).filter(
    ({ category }) => category === 'RENT_PAYMENT',
  );
  // Newest first, with March as the last rent paid. April is missing, so the suspension really
  // skipped it, and proving the income does not pay it afterwards.
  expect(rent.map(({ dueDate }) => dueDate)).toEqual(['2026-03-05', '2026-02-05', '2026-01-05']);
});

// The limit lies between 8 and 9 March: on the 8th a first payment is still accepted, a day later
// it is refused and the month is not covered.
test('rent from the bank account can still be paid for while it may arrive', async () => {
  for (const [time, ok] of [
    ['2026-03-08T15:00:00Z', true],
    ['2026-03-09T15:00:00Z', false],
  ] as const) {
    const renter = await follow('+12125550129', '2026-03-02T15:00:00Z');
    renter.at(time);
    expect((await renter.bill()).billStatus).toBe(ok ? 'SCHEDULED' : 'NOT_COVERED');
    expect((await renter.payFirst()).ok).toBe(ok);
  }
});

test('a deadline that was extended beyond the end of the month keeps the month current', async () => {
  const renter = await follow('+13125550100', '2026-03-31T15:00:00Z');
  // The extension has to be asked for on 31 March, before the month would end. Three days into
  // April, the bill is still the one of March and can be paid.
  await renter.post(`/bill/${renter.id}/extend-bill-pay-end-date`);
  renter.at('2026-04-03T15:00:00Z');
  expect(await renter.bill()).toMatchObject({ billDueDate: '2026-03-31' });
  expect((await renter.payFirst()).ok).toBe(true);
});

test('an open second payment of last month stays listed until it is charged', async () => {
  const user = await follow('+17025550102', '2026-03-02T15:00:00Z', 'MULTI_BILL');
  // Returns the due days of what is not complete at a given time. Sorting makes the result
  // independent of the order of the rows.
  const open = async (time: string) => {
    user.at(time);
    const rows = await user.payments();
    const unpaid = rows.filter(({ status }) => status !== 'COMPLETE');
    return unpaid.map(({ dueDate }) => dueDate).sort();
  };
  // On 2 April, last month's second payment of the 15th stands beside April's two. After it is
  // charged, only April's remain.
  expect(await open('2026-04-02T15:00:00Z')).toEqual(['2026-04-15', '2026-04-30', '2026-05-15']);
  expect(await open('2026-04-16T15:00:00Z')).toEqual(['2026-04-30', '2026-05-15']);
});

// Actual and estimated amount, in cents, after a new estimate of 20,000. The first bill takes it
// for both, a posted 17,550 stays the actual amount while the estimate moves, and a bill that is
// already being paid keeps its old 12,000 twice.
test.each([
  ['follows its new estimate', '+15125550111', [20_000, 20_000]],
  ['keeps another amount that has been posted', '+16175550102', [17_550, 20_000]],
  ['stays as it was when Orva began to pay it', '+16175550107', [12_000, 12_000]],
])('a household bill %s', async (_, phone, amounts) => {
  const user = await follow(phone, '2026-03-02T15:00:00Z', 'MULTI_BILL');
  const read = async () => (await user.get<MultiBillStatus[]>('/bill')).data.at(-1)!;
  const { billerAccountPublicId } = await read();
  // Comes before the new estimate on purpose: for a person without a down payment, paying by hand
  // is what gets the bill under way.
  if (user.state.people[user.userId]!.hasNoDownPayment) await user.payFirst();
  await user.post(`/bill/${billerAccountPublicId}/estimate`, { estimatedBillAmountCent: 20_000 });
  const { actualBalance, estimatedBalance } = await read();
  expect([actualBalance, estimatedBalance]).toEqual(amounts);
});

test('next to household bills, the history lists the rent and both ways of a card that went back', async () => {
  const list = async (phone: string, time: string) => {
    const user = await follow(phone, '2026-03-02T15:00:00Z', 'MULTI_BILL');
    user.at(time);
    return (await user.payments('isActivity=true')).map(
      ({ category, totalAmountCents, billPayMonth }) =>
        `${billPayMonth} ${category} ${totalAmountCents}`,
    );
  };
  // The rent of February appears although the list is asked for with the product of household
  // bills.
  expect(await list('+16175550106', '2026-03-02T16:00:00Z')).toContain(
    '2026-02-28 RENT_PAYMENT 200000',
  );
  // The payment and its refund are two rows over the same $80.80, under the month of the bill.
  // Other rows may be in the list, in any order.
  expect(await list('+15125550112', '2026-03-04T15:00:00Z')).toEqual(
    expect.arrayContaining(['2026-03-31 DOWN_PAYMENT 8080', '2026-03-31 REFUND 8080']),
  );
});

describe('a new household bill', () => {
  // Start and due day. 05:30 UTC on 28 February is 12:30 am in New York, so the 27th is over there
  // but not yet further west, and the bill must still be payable. The other rows cross the end of
  // a month or year, or meet a leap day.
  test.each([
    ['today', '2026-03-26T15:00:00Z', '2026-03-26'],
    ['next month', '2026-03-26T15:00:00Z', '2026-04-10'],
    ['two months later', '2026-01-31T15:00:00Z', '2026-03-02'],
    ['the last evening of the year', '2027-01-01T04:30:00Z', '2026-12-31'],
    ['a day that is over in New York only', '2026-02-28T05:30:00Z', '2026-02-27'],
    ['a leap day', '2028-02-28T15:00:00Z', '2028-02-29'],
  ])('that is due on %s is paid by its first payment', async (_, start, dueDate) => {
    const user = await follow('+17025550105', start, 'MULTI_BILL');
    const estimate = { estimatedBillAmountCent: 8_000, estimatedBillDueDate: dueDate };
    // The estimate sets amount and due day, and is posted before the offer is looked up and
    // accepted.
    await user.post(`/bill/${user.id}/estimate`, estimate);
    const { offerId } = Object.values(user.state.people[user.userId]!.offers)[0]!;
    const body = { productType: 'MULTI_BILL', repaymentAutopayEnabled: false };
    expect((await user.post(`/offer/${offerId}/accept`, body)).ok).toBe(true);
    const read = async () => (await user.get<MultiBillStatus[]>('/bill')).data[0]!;
    const bill = await read();
    expect(bill).toMatchObject({ billDueDate: dueDate, billStatusGeneral: 'AVAILABLE' });
    expect((await user.payments()).map(({ status }) => status)).toEqual(['SCHEDULED', 'SCHEDULED']);

    // The payment names the due day as well, so it is tied to this bill and not just to the
    // account.
    const payment = { rentAmount: bill.actualBalance, billDueDate: dueDate };
    expect((await user.post(`/payment/${user.id}/pay-now`, payment)).ok).toBe(true);
    // Two minutes on from the case's own start, since the starts differ. That is enough for the
    // first payment to complete, while the second stays scheduled.
    user.clock.now = new Date(user.clock.now.getTime() + 2 * 60_000);
    expect(await read()).toMatchObject({ billDueDate: dueDate, billStatusGeneral: 'COMPLETE' });
    expect((await user.payments()).map(({ status }) => status)).toEqual(['COMPLETE', 'SCHEDULED']);
  });

  test('that is due on the 1st is listed two weeks before, next to its paid one', async () => {
    const user = await follow('+17025550105', '2026-03-26T15:00:00Z', 'MULTI_BILL');
    const estimate = { estimatedBillAmountCent: 8_000, estimatedBillDueDate: '2026-04-01' };
    await user.post(`/bill/${user.id}/estimate`, estimate);
    const { offerId } = Object.values(user.state.people[user.userId]!.offers)[0]!;
    const body = { productType: 'MULTI_BILL', repaymentAutopayEnabled: true };
    await user.post(`/offer/${offerId}/accept`, body);

    // Exactly 14 days before 1 May, so May's bill is listed by now.
    user.at('2026-04-17T15:00:00Z');
    const dueDates = async (query = '') => (await user.payments(query)).map((row) => row.dueDate);
    expect(await dueDates()).toEqual(['2026-05-01', '2026-05-16']);
    // Naming the month brings back the payments of the paid bill; without it the list shows the
    // coming one.
    expect(await dueDates('overrideBpMonth=2026-04-01')).toEqual(['2026-04-01', '2026-04-16']);
    const read = async () => (await user.get<MultiBillStatus[]>('/bill')).data[0];
    expect(await read()).toMatchObject({ actualBalance: 8_000 });

    const [first] = await user.payments();
    const path = `/payment/reschedule?paymentPublicId=${first?.userPaymentPublicId}`;
    // Moves the first payment to a day before the due day and in the month before it. The charge
    // has to follow to 28 April.
    await user.post(path, { date: '2026-04-28' });
    user.at('2026-04-28T15:00:00Z');
    expect(await user.charges()).toContain('2026-04-28 DOWN_PAYMENT SUCCESS');
  });

  test('that was not paid in time makes way for the next one', async () => {
    const user = await follow('+17025550105', '2026-03-05T15:00:00Z', 'MULTI_BILL');
    const estimate = { estimatedBillAmountCent: 8_000, estimatedBillDueDate: '2026-03-10' };
    await user.post(`/bill/${user.id}/estimate`, estimate);
    const { offerId } = Object.values(user.state.people[user.userId]!.offers)[0]!;
    const body = { productType: 'MULTI_BILL', repaymentAutopayEnabled: false };
    await user.post(`/offer/${offerId}/accept`, body);

    // One day after the unpaid due day, the bill of 10 March is replaced by that of 10 April.
    user.at('2026-03-11T15:00:00Z');
    const [bill] = (await user.get<MultiBillStatus[]>('/bill')).data;
    expect(bill).toMatchObject({ billDueDate: '2026-04-10', billStatusGeneral: 'AVAILABLE' });
    // Asking for March by name does not bring the missed bill back either: the payments are those
    // of April, with the second 15 days after the first.
    const asked = await user.payments('overrideBpMonth=2026-03-11');
    expect(asked.map(({ dueDate }) => dueDate)).toEqual(['2026-04-10', '2026-04-25']);
  });
});
