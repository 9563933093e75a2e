/*
 * Plays ordered pairs of customer actions against the sandbox and checks that the payments of the
 * bill still add up. meet signs a person in and finds the scheduled bill, an action sends its
 * request only where the app would offer it, and follow runs two of them and then visits later
 * days. After each step findFaults compares the payment rows with the amount that was posted. Two
 * more tests follow renters who move home. Time is moved by setting the world's clock.
 */
import type { EligibilityInfo, PaymentStatusFull } from '@qvo/providers/api/codegen/models';

import { rowsOf } from './billing';
import { cancelConnection } from './charges';
import { attachOffer } from './offers';
import { maple } from './people/builders';
import { connect, connectionOfBiller, isBillCategory } from './state';
import { findUncoveredFaults, setUp } from './testing';

const START = '2026-03-20T15:00:00Z';
/**
 * Lies between two of the later days, 16 and 21 April, so that a rescheduled payment is looked at
 * before and after it falls due.
 */
const CHOSEN_DAY = '2026-04-20';
/**
 * Shorter than the minute that billing takes to settle a bill, so the second action can meet one
 * that is still processing.
 */
const BETWEEN_ACTIONS_MS = 20_000;
/** After an unused card has gone back, and after each payment and month. */
const LATER_DAYS = ['2026-03-22', '2026-04-01', '2026-04-16', '2026-04-21', '2026-05-02'];
/** A card that was just added gets no withdrawal. */
const NEW_CARD = 'W30012';

/** Signs somebody in and does what the app does for each press. */
async function meet(phone: string) {
  const world = setUp(new Date(START));
  const client = world.signIn(phone);
  // A month's bill is kept from when it is first asked for, so the account is read before the
  // state is searched for one.
  await client.get('/account');
  const person = world.state.people[client.userId]!;
  const bill = Object.values(person.bills).find(({ billStatus }) => billStatus === 'SCHEDULED')!;
  // The bill's first payment row names the account that it belongs to.
  const id = rowsOf(person, bill)[0]!.billerAccountPublicId;
  const account = person.billerAccounts[id]!;
  // follow counts from this same figure when it works out what should be left. FUNDS stands
  // further down, which works because meet runs only after the module has loaded.
  person.funds = { available: FUNDS['at first'], total: FUNDS['at first'] };
  const product = isBillCategory(account.categoryType) ? 'MULTI_BILL' : 'SPLIT_RENT';
  const { offerId } = connectionOfBiller(person, id)!;

  // Asks again on each call, because planning a bill anew replaces its rows. The account's other
  // bills are filtered out of the answer.
  const rows = async () => {
    const path = `/payment/${id}/status?product=${product}`;
    const { data } = await client.get<PaymentStatusFull[]>(path);
    return data.filter((row) => row.billTransactionId === bill.billTransactionId);
  };
  // Finds a row only if the response offers the action on it, so undefined means that the app
  // would show no button.
  const find = async (category: string, action: 'PAY_NOW' | 'RESCHEDULE' | 'CAN_REFUND') =>
    (await rows()).find(
      (row) => row.category === category && row.availableActions?.includes(action),
    );
  return { ...world, client, person, account, id, offerId, bill, find };
}
type Customer = Awaited<ReturnType<typeof meet>>;

/**
 * Makes an action from a path whose placeholders are filled with the customer's ids when it runs.
 */
const post =
  (path: string, body: object) =>
  async ({ client, id, offerId }: Customer) =>
    client.post(path.replace('{id}', id).replace('{offerId}', offerId!), body);

/**
 * Takes two requests: what the setup answers is sent back together with the id of the payment
 * method.
 */
async function addCard({ client }: Customer, mask: string) {
  const { data } = await client.post<object>('/wallet/cards/setup', {
    stripePaymentMethodId: `pm_${mask}`,
  });
  return client.post('/wallet/cards/add', { ...data, paymentMethodId: `pm_${mask}` });
}

/**
 * Returns undefined where the bill cannot be cancelled now. A household bill is cancelled by its
 * account id, a rent membership with an empty body.
 */
async function cancel({ client, account, id }: Customer) {
  const { data } = await client.get<EligibilityInfo>('/account/cancel/eligibility');
  if (data.reasons?.includes('CANCEL_BILL_NOT_ELIGIBLE')) return undefined;
  return client.post(
    '/account/cancel',
    isBillCategory(account.categoryType) ? { billerAccountPublicIds: [id] } : {},
  );
}

/** Each returns the response, or nothing where the app does not offer the action. */
const actions = {
  // The stored funds cover a part of it.
  'pay first': async ({ client, id, bill, find }: Customer) => {
    const row = await find('DOWN_PAYMENT', 'PAY_NOW');
    return row && client.post(`/payment/${id}/pay-now`, { rentAmount: bill.actualBalance });
  },
  'pay second': async ({ client, find }: Customer) => {
    const row = await find('REPAYMENT', 'PAY_NOW');
    // Built even if there is no row; the check in the return keeps such a path from being sent.
    const path = `/payment/charge?paymentPublicId=${row?.userPaymentPublicId}`;
    return row && client.post(path, { amount: row.totalAmountCents });
  },
  reschedule: async ({ client, find }: Customer) => {
    const row = await find('REPAYMENT', 'RESCHEDULE');
    const path = `/payment/reschedule?paymentPublicId=${row?.userPaymentPublicId}`;
    return row && client.post(path, { date: CHOSEN_DAY });
  },
  refund: async ({ client, find }: Customer) => {
    const row = await find('DOWN_PAYMENT', 'CAN_REFUND');
    const query = `billTransactionId=${row?.billTransactionId}&intentId=${row?.intentId}`;
    return row && client.post(`/payment/cancel?${query}`);
  },
  'take a credit card': (customer: Customer) => addCard(customer, '4242'),
  'change the estimate': post('/bill/{id}/estimate', { estimatedBillAmountCent: 9_000 }),
  'change the split': post('/offer/{offerId}', { creditUtilizationAmount: 3_000 }),
  'pay at once': post('/account/{id}/payment-plan', { paymentPlanType: 'PAY_IN_FULL' }),
  'turn autopay off': post('/account/{id}/autopay/status', { status: 'DISABLED' }),
  'turn autopay on': post('/account/{id}/autopay/status', { status: 'ENABLED' }),
  deposit: post('/wallet/funds/add', { amount: 5_000 }),
  // With less than 1,000 available this gives false, which follow treats like an action that is
  // not offered.
  withdraw: async ({ client, person }: Customer) =>
    person.funds.available >= 1_000 && client.post('/wallet/funds/withdraw', { amount: 1_000 }),
  cancel,
  'cancel, and come back': async (customer: Customer) => {
    const { client, person, account, id, offerId } = customer;
    if (isBillCategory(account.categoryType)) return undefined;
    // Read before the cancellation, so that the same biller can be connected again after it.
    const { billerName, billerType, billerAddress } = connectionOfBiller(
      person,
      id,
    )!.billerConnection!;
    if (!(await cancel(customer))) return undefined;
    const again = connect(person, {
      category: account.categoryType,
      name: billerName,
      type: billerType,
      address: billerAddress,
    });
    // A copy under a new id keeps the old offer's amounts. Accepting it puts a second membership
    // beside the canceled one, which is how a month's rent could be paid twice.
    const offer = { ...person.offers[offerId!]!, offerId: 'offer_again' };
    attachOffer(person, again, { ...offer, offerState: 'APPROVED' });
    return client.post('/offer/offer_again/accept');
  },
};
type Action = keyof typeof actions;

/**
 * What the stored funds start with, and what each accepted action adds: a deposit and a withdrawal
 * leave 5,000 + 5,000 - 1,000 = 9,000.
 */
const FUNDS = { 'at first': 5_000, deposit: 5_000, withdraw: -1_000 };

/** The months whose rent goes out, also for an earlier membership. */
const listRentMonths = ({ person }: Customer) =>
  Object.entries(person.bills)
    .filter(
      ([key, { billStatus }]) =>
        billStatus !== 'NOT_COVERED' &&
        person.billerAccounts[key.split('|')[0]!]?.categoryType === 'SPLIT_RENT',
    )
    .map(([, { billDueDate }]) => billDueDate.slice(0, 7));

/** What is wrong with the payments of a bill as they stand. */
function findFaults(customer: Customer, posted: number, done: Action[]): string[] {
  const { person, bill } = customer;
  const months = listRentMonths(customer);
  // Two memberships that both cover March give the list 2026-03 twice but a set of one. The other
  // checks are then skipped.
  if (new Set(months).size < months.length) return ['pays the rent of a month twice'];
  // The checks below expect the rows to add up to the posted amount, which does not hold for a
  // bill that is no longer covered.
  if (bill.billStatus === 'NOT_COVERED') return findUncoveredFaults(person, bill);
  const rows = rowsOf(person, bill).filter(({ category }) => category !== 'REFUND');
  const open = rows.filter(({ status }) => status !== 'COMPLETE');

  const isCredit = person.cards.find(({ paymentRank }) => paymentRank === 1)?.cardType === 'credit';
  // The first line item is the payment without its fee.
  const baseOf = (row: (typeof rows)[number]) => row.lineItems[0]?.amountCents ?? 0;
  // Paid rows are left out, since they keep the fee they were paid with. An open row with a base
  // of 10,000 has to ask for 10,250 by credit card and 10,100 by another.
  const mispriced = open.filter(
    (row) =>
      row.totalAmountCents !== baseOf(row) + Math.round(baseOf(row) * (isCredit ? 0.025 : 0.01)),
  );
  const second = open.find(({ category }) => category === 'REPAYMENT');
  // Each check gives its text or a value that is not a string, and the filter keeps the texts.
  return [
    rows.reduce((sum, row) => sum + baseOf(row), 0) !== posted &&
      'does not ask for what was posted',
    bill.actualBalance !== posted && `has changed the posted amount to ${bill.actualBalance}`,
    mispriced.length > 0 && 'asks for the fee of another card',
    done.includes('reschedule') &&
      second &&
      second.dueDate !== CHOSEN_DAY &&
      'forgets the chosen day',
  ].filter((fault) => typeof fault === 'string');
}

const people = [
  ['rent', '+14155550100'],
  ['rent that is paid by hand', '+14155550101'],
  ['rent in a portal', '+12125550110'],
  ['a household bill', '+15125550110'],
  ['a household bill by virtual card', '+15125550111'],
] as const;

/**
 * Plays one pair in a world of its own and returns the first two faults, as one fault can show up
 * again on each later day.
 */
async function follow(phone: string, first: Action, second: Action): Promise<string[]> {
  const customer = await meet(phone);
  const { bill, person, clock, client } = customer;
  // The portal of a household bill posts no amount, so that the customer's estimate counts.
  const isEstimated =
    bill.billerType === 'ORVA_VOZEZARE' && isBillCategory(customer.account.categoryType);
  // Copied before the first action, so that a balance changed by one of them is noticed.
  let posted = bill.actualBalance;
  const faults: string[] = [];
  const done: Action[] = [];
  let funds = FUNDS['at first'];
  for (const name of [first, second]) {
    const response = await actions[name](customer);
    if (!response) continue;
    // The refusal of a withdrawal to a new card is expected and is no fault. The action still
    // counts as done, and the payments are checked after it.
    if (!response.ok && response.error?.code !== NEW_CARD)
      faults.push(`${name} is refused: ${response.error?.message}`);
    done.push(name);
    // Here the estimate stands for the posted amount, so the new balance becomes the expected one.
    // For other bills a change of the estimate must leave it alone.
    if (isEstimated && name === 'change the estimate') posted = bill.actualBalance;
    if (response.ok && (name === 'deposit' || name === 'withdraw')) funds += FUNDS[name];
    faults.push(...findFaults(customer, posted, done).map((fault) => `${fault} after "${name}"`));
    clock.now = new Date(clock.now.getTime() + BETWEEN_ACTIONS_MS);
  }
  for (const day of LATER_DAYS) {
    clock.now = new Date(`${day}T15:00:00Z`);
    // Comes after the jump in time and before the check, so that the rows are judged as somebody
    // who opens the app that day would find them.
    await client.get('/account');
    faults.push(...findFaults(customer, posted, done).map((fault) => `${fault} on ${day}`));
  }
  const owed = rowsOf(person, bill).filter(({ status }) => status !== 'COMPLETE');
  if (owed.length > 0) faults.push('is never paid');
  // Payments of a covered bill may use stored funds, so the remainder is compared only once the
  // bill is uncovered.
  if (bill.billStatus === 'NOT_COVERED' && person.funds.available !== funds) {
    faults.push(`leaves ${person.funds.available} of ${funds} in stored funds`);
  }
  return faults.slice(0, 2);
}

test.each(people)('two actions in a row on %s', async (_, phone) => {
  const names = Object.keys(actions) as Action[];
  const problems: string[] = [];
  for (const first of names) {
    // Order matters, so both orders of a pair are played, but no action follows itself: 14 actions
    // make 14 × 13 = 182 runs for each person. Problems are gathered so that one failure lists
    // them all.
    for (const second of names.filter((name) => name !== first)) {
      const faults = await follow(phone, first, second);
      problems.push(...faults.map((fault) => `${first}, ${second}: ${fault}`));
    }
  }
  expect(problems).toEqual([]);
});

test('a renter who has moved keeps the old home’s history, and can pay what is left for it', async () => {
  const customer = await meet('+14155550100');
  const { client, person, clock } = customer;
  await actions['pay first'](customer);
  // Longer than the settling time of one minute, so that the rent can have arrived before the
  // move.
  clock.now = new Date(clock.now.getTime() + 2 * 60_000);
  const [old] = person.connections;
  const home = maple(person);
  attachOffer(person, home, { ...Object.values(person.offers)[0]!, offerId: 'offer_new_home' });
  cancelConnection(person, old!, clock.now);
  home.status = 'ACTIVE';
  const id = home.billerConnection!.billerAccountPublicId;
  // With the new home beginning in April, the March rent stays with the old one, and its second
  // payment is what is left.
  person.billerAccounts[id]!.startMonth = '2026-04-01';

  // Asks by the new home's account id, under which the old home's payments have to appear as well.
  const read = async (query: string) =>
    (await client.get<PaymentStatusFull[]>(`/payment/${id}/status?${query}`)).data;
  const history = await read('isActivity=true');
  expect(history.filter(({ category }) => category === 'RENT_PAYMENT')).toHaveLength(3);
  const [left] = await read('overrideBpMonth=2026-03-31');
  expect(left).toMatchObject({ category: 'REPAYMENT', status: 'SCHEDULED' });
});

test('the rent of a month that was paid before another move is not sent again', async () => {
  const customer = await meet('+14155550100');
  const { client, person } = customer;
  await actions['pay first'](customer);
  // The clock stands still, so both moves happen in March. Each new home has to begin after the
  // last month that was paid, which gives April and then May.
  for (const offerId of ['offer_april', 'offer_may']) {
    const home = maple(person);
    const offer = {
      ...person.offers[customer.offerId!]!,
      offerId,
      offerState: 'APPROVED',
    } as const;
    attachOffer(person, home, offer);
    expect((await client.post(`/offer/${offerId}/accept`)).ok).toBe(true);
    const id = home.billerConnection!.billerAccountPublicId;
    expect((await client.post(`/payment/${id}/pay-now`, { rentAmount: 200_000 })).ok).toBe(true);
  }
  // Months written as year and month sort correctly as text; the slice leaves out the earlier
  // history.
  expect(listRentMonths(customer).sort().slice(-3)).toEqual(['2026-03', '2026-04', '2026-05']);
});
