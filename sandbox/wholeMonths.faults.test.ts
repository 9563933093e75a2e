/*
 * Follows seeded customers day by day and collects the cases in which the payments shown to them
 * and the money taken disagree. Each day it lists the payments with the app's own functions, tries
 * every offered button on a state that is put back afterwards, and checks the bills that were not
 * covered. Then it moves the clock by a day and compares the new charges with the list read
 * before. That order matters: a list read after the move would already contain the charges that it
 * is meant to announce.
 */
import { toHubPayments } from '@qvo/features/bills/hub/hubPayments';
import { getPaymentListEntries } from '@qvo/features/home/payments/getPaymentListEntries';
import type {
  BillStatusData,
  MultiBillStatus,
  PaymentStatusFull,
  ThreeDSecureChallenge,
} from '@qvo/providers/api/codegen/models';
import { isPayNowAvailable } from '@qvo/utils/payments';
import { findEarlierPayments } from '@qvo/utils/payments/findEarlierPayments';

import { addDays, atHour, dayInMonth, firstOfMonth } from './calendar';
import { seeds } from './people';
import { findUncoveredFaults, setUp } from './testing';

/** `npm run test:faults` follows everybody, also over February and New Year. */
const KINDS = {
  '+12125550100': 'rent',
  '+12125550103': 'a card that is refused',
  '+12125550110': 'a virtual card',
  '+12125550129': 'rent from the bank account',
  '+14155550101': 'rent that is paid by hand',
  '+15125550110': 'bills that are paid by hand',
  '+16175550103': 'bills with failed payments',
};
/**
 * Any non-empty ALL_FAULTS, even "0", selects the long run of 3 months by 10 days, which is 30
 * starts for each seeded phone. Otherwise the phones of `KINDS` get 6 starts each; their
 * descriptions are not read.
 */
const { phones, months, days } = process.env.ALL_FAULTS
  ? {
      phones: seeds.map(({ phone }) => phone),
      months: ['2026-03-01', '2026-12-01', '2028-01-01'],
      days: [1, 2, 5, 6, 7, 15, 17, 20, 26, 31],
    }
  : { phones: Object.keys(KINDS), months: ['2026-03-01'], days: [1, 2, 6, 17, 26, 31] };

/**
 * One test case covers all the starts of a phone, so the limit of an hour holds for them together.
 */
const TIME_LIMIT_MS = 60 * 60_000;

/**
 * The part still open, in cents: 120000 with 50000 paid leaves 70000. A missing field counts as 0.
 */
const amountOf = ({ totalAmountCents = 0, totalAmountPaidCents = 0 }: PaymentStatusFull) =>
  totalAmountCents - totalAmountPaidCents;

type World = ReturnType<typeof setUp>;

interface Listed {
  payment: PaymentStatusFull;
  hasButton: boolean;
  /** Sends what the button leads to. */
  pay: () => ReturnType<ReturnType<World['signIn']>['post']>;
}

function visit(phone: string, start: string) {
  const world = setUp(new Date(atHour(start, 12)));
  const { userId, get, post } = world.signIn(phone);
  // Looked up anew on each use, because `tryOut` puts another object in its place and a kept
  // reference would show the discarded state. It relies on an earlier request having created the
  // person.
  const person = () => world.state.people[userId]!;
  // Drops the status and the error, so a refused call reaches the caller as undefined data.
  const read = async <T>(path: string) => (await get<T>(path)).data;
  const readPayments = (id: string, query: string) =>
    read<PaymentStatusFull[]>(`/payment/${id}/status?${query}`);
  const findActive = (product: string) =>
    person().connections.find(
      ({ productType, status }) => productType === product && status === 'ACTIVE',
    )?.billerConnection?.billerAccountPublicId;

  const charge = (payment: PaymentStatusFull) => {
    // A repayment is named by its own id; for other categories the bill's transaction id has to be
    // enough.
    const named = payment.category === 'REPAYMENT' ? payment.userPaymentPublicId : '';
    const query = `billTransactionId=${payment.billTransactionId}&paymentPublicId=${named}`;
    return post(`/payment/charge?${query}`, { amount: amountOf(payment) });
  };

  async function listHome(): Promise<Listed[]> {
    const id = findActive('RENT');
    if (!id) return [];
    const bill = await read<BillStatusData>(`/bill/${id}`);
    const rows = await readPayments(id, `overrideBpMonth=${bill.billDueDate}`);
    // `listCharges` leaves out the same category, so the list and the charges cover the same
    // payments.
    const ofMonth = rows.filter(({ category }) => category !== 'MMF');
    const earlier = findEarlierPayments(
      await readPayments(id, 'isActivity=true'),
      bill.billDueDate,
    );
    // Decides whether a down payment goes to `pay-now` or is charged directly. `EARLY_PAY_DDA`
    // excludes the first way, whatever the autopay status or the biller type.
    const isReviewed =
      bill.orvaVozezarePayType !== 'EARLY_PAY_DDA' &&
      (bill.autopayStatus?.status === 'DISABLED' || bill.billerType === 'ORVA_VOZEZARE');
    return getPaymentListEntries([...earlier, ...ofMonth], {}).map((entry) => {
      const { payment } = entry;
      const isPaidNow = isReviewed && payment.category === 'DOWN_PAYMENT';
      // An actual balance of 0 gives way to the estimate: 0 and 180000 send 180000.
      const rentAmount = bill.actualBalance || bill.estimatedBalance;
      return {
        payment,
        hasButton: 'showCTA' in entry && entry.showCTA && payment.status !== 'COMPLETE',
        pay: () => (isPaidNow ? post(`/payment/${id}/pay-now`, { rentAmount }) : charge(payment)),
      };
    });
  }

  async function listBills(): Promise<Listed[]> {
    const id = findActive('MULTI_BILL');
    if (!id) return [];
    const bills = (await read<MultiBillStatus[]>('/bill')).map((bill) => ({
      ...bill,
      imageUrl: '',
    }));
    const payments = toHubPayments(await readPayments(id, 'product=MULTI_BILL'), bills);
    return payments.map((payment) => {
      // Without a connected bill these values are undefined, and `JSON.stringify` then leaves them
      // out of the request.
      const { actualBalance, estimatedBalance, billDueDate } = payment.connectedBill ?? {};
      const rentAmount = actualBalance || estimatedBalance;
      return {
        payment,
        hasButton:
          payment.status !== 'COMPLETE' && isPayNowAvailable(payment, payment.connectedBill),
        pay: () =>
          payment.category === 'DOWN_PAYMENT'
            ? post(`/payment/${payment.billerAccountPublicId}/pay-now`, { rentAmount, billDueDate })
            : charge(payment),
      };
    });
  }

  /** Every charge of the rent and the bills so far, newest last. */
  const listCharges = () =>
    person()
      .payments.filter(({ category }) => category !== 'MMF')
      .flatMap(({ id, transactions }) => transactions.map((entry) => ({ id, ...entry })))
      .filter(({ transactionType }) => transactionType === 'CHARGE')
      .sort((a, b) => (a.dtCreated ?? '').localeCompare(b.dtCreated ?? ''));

  return {
    person,
    listCharges,
    list: async () => [...(await listHome()), ...(await listBills())],
    moveTo: async (date: string) => {
      // Setting the clock changes nothing in the person yet. The request that follows does, since
      // `personFor` lets time pass on each customer call.
      world.clock.now = new Date(atHour(date, 12));
      await get('/account');
    },
    /** Lets something happen that is then taken back. */
    tryOut: async <T>(act: () => Promise<T>) => {
      // The deep copy is taken first because `act` changes the person in place. Only the person is
      // put back, not the clock or the rest of the state.
      const before = structuredClone(person());
      const result = await act();
      world.state.people[userId] = before;
      return result;
    },
  };
}

type Customer = ReturnType<typeof visit>;

async function findButtonFaults(customer: Customer, { payment, pay }: Listed) {
  const { ok, error, data } = await pay();
  // Some people have a card that is refused.
  if (!ok) return error?.code.startsWith('P500') ? [] : [`is refused: ${error?.message}`];
  // A challenge has to be answered before money is taken, so there is no amount to compare yet.
  if ((data as ThreeDSecureChallenge | undefined)?.stripe3dsRequired) return [];
  // The newest charge of this payment counts, whatever its status. `payment` was read before the
  // button was pressed, so `amountOf` still gives the amount that was shown.
  const taken = customer.listCharges().findLast(({ id }) => id === payment.id)?.amountCents;
  return taken === amountOf(payment) ? [] : [`takes ${taken} instead of ${amountOf(payment)}`];
}

/** Opens the app each day from `start` to the end of the next month. */
async function follow(phone: string, start: string): Promise<string[]> {
  const customer = visit(phone, start);
  await customer.moveTo(start);
  const faults: string[] = [];
  // Dates in ISO form sort as text in calendar order. A start on 2026-03-17 runs through
  // 2026-04-30, as the first of May is excluded.
  for (let date = start; date < firstOfMonth(start, 2); date = addDays(date, 1)) {
    const report = (id: string | undefined, found: string[]) =>
      faults.push(...found.map((fault) => `${date}, ${id} ${fault}`));

    const listed = await customer.list();
    for (const entry of listed.filter(({ hasButton }) => hasButton)) {
      const found = await customer.tryOut(() => findButtonFaults(customer, entry));
      report(entry.payment.id, found);
    }
    for (const bill of Object.values(customer.person().bills)) {
      if (bill.billStatus !== 'NOT_COVERED') continue;
      report(bill.billTransactionId, findUncoveredFaults(customer.person(), bill));
    }

    // Marks where the new charges begin: after 4 earlier ones, `slice(4)` leaves those of the
    // coming day. This works because the list is sorted by creation time.
    const charged = customer.listCharges().length;
    await customer.moveTo(addDays(date, 1));
    for (const { id, amountCents } of customer.listCharges().slice(charged)) {
      const payment = listed.find((entry) => entry.payment.id === id)?.payment;
      if (!payment) report(id, ['is charged on the next day without having been listed']);
      else if (amountOf(payment) !== amountCents) report(id, [`is charged ${amountCents}`]);
    }
  }
  // Three faults for each start keep the report readable, though the whole period has been
  // followed.
  return faults.slice(0, 3);
}

test.each(phones)(
  'on any day, %s can pay what is offered and has seen what is charged',
  async (phone) => {
    // Collected over all starts before the assertion, so that one failure shows every start with
    // faults.
    const problems: Record<string, string[]> = {};
    for (const month of months) {
      for (const day of days) {
        const start = dayInMonth(month, day);
        const faults = await follow(phone, start);
        if (faults.length > 0) problems[`from ${start}`] = faults;
      }
    }
    expect(problems).toEqual({});
  },
  TIME_LIMIT_MS,
);
