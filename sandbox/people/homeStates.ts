/*
 * Builds sandbox people whose home screen shows one particular state: rent scheduled, in transit,
 * paid, missed or declined, an account suspended, deactivated or canceled, a loan overdue,
 * household bills open. A rent seed starts from tenant, portalTenant or withStatus, which activate
 * an account and give it bills and payments, and then bends those into the state it shows. The
 * builders write into the person they are given, and seedPerson ignores what they return. Order
 * matters: the history has to exist before rows can be paid, reopened or removed, and a status is
 * set after the helpers that could touch it.
 */
import { allPayments, closesOn, currentBill, currentMonth, defaultCard, rowsOf } from '../billing';
import { addDays, dayOf, firstOfMonth } from '../calendar';
import { recordCharge } from '../charges';
import { postRent } from '../postRent';
import { connect, connectionOfBiller, newId, type BillerAccount, type Person } from '../state';
import type { Bill, ProductConnection } from '../types';
import {
  accountOf,
  activate,
  addCard,
  borrower,
  cancelWithoutDebt,
  home,
  maple,
  numbersIn,
  oweFees,
  payRows,
  reopen,
  riverside,
  withEarlyRent,
  type Seed,
  type Subject,
} from './builders';
import { activeBill } from './householdBills';

const number = numbersIn(213);
/**
 * In cents, so $1,500. The raised rent of 160_000 and the posting that is a fifth too high are
 * both measured against it.
 */
const RENT = 150_000;

/** An active account with two months of history, and this month's bill and payments. */
function tenant(person: Person, now: Date, connection = maple(person)) {
  const account = activate(person, connection, RENT, now);
  // Called for what it does to the person, as its result is dropped. It comes before the current
  // bill and its rows are read, so callers can change those in place.
  allPayments(person, account, now);
  const bill = currentBill(person, account, now);
  return { account, bill, rows: rowsOf(person, bill) };
}

function portalTenant(person: Person, now: Date, payType: Bill['orvaVozezarePayType']) {
  const month = tenant(person, now, riverside(person));
  // Runs over the bills of earlier months too, since tenant has created them by now. A bill made
  // later does not get the pay type.
  Object.values(person.bills).forEach((bill) => (bill.orvaVozezarePayType = payType));
  return month;
}

function withStatus(person: Person, now: Date, status: ProductConnection['status']) {
  const { account } = tenant(person, now);
  // Only what is overdue counts as owed, so nothing may be left open from earlier months.
  person.payments = person.payments.filter(
    (row) => row.status === 'COMPLETE' || (row.billPayMonth ?? '') >= currentMonth(now),
  );
  // If the account has no connection, the status lands on a throwaway object and nothing changes,
  // without an error.
  Object.assign(connectionOfBiller(person, account.id) ?? {}, { status });
  return account;
}

/**
 * The comparison is strict, so a row that is due today is not overdue yet. The order is that of
 * allPayments, which the callers rely on when they take the last one or two.
 */
const overdueRows = (person: Person, account: BillerAccount, now: Date) =>
  allPayments(person, account, now).filter(
    (row) => row.category === 'REPAYMENT' && row.dueDate < dayOf(now),
  );

function overdueLoan(person: Person, now: Date) {
  const connection = borrower(person, '6M');
  addCard(person, '5556', 1);

  const account = accountOf(person, connection);
  // Three months back, for example January when it is April, so that at least two installments
  // have already passed their due date.
  account.startMonth = firstOfMonth(currentMonth(now), -3);
  account.dueDay = 1;
  // The last two overdue rows are opened again: the first keeps 20_000 cents ($200) as its paid
  // part, the second is open in full.
  const [partlyPaid, unpaid] = overdueRows(person, account, now).slice(-2);
  reopen(partlyPaid, 20_000);
  reopen(unpaid);
}

/**
 * The first entry is the end of the phone number and is written out per person, so adding or
 * moving a row never shifts someone else's number. It must not repeat within the list.
 */
const seeds: [line: number, name: string, shows: string, build: Seed['build']][] = [
  [
    100,
    'Maya Chen',
    'Rent is scheduled, with autopay on',
    (person, now) => {
      const [first] = tenant(person, now).rows;
      if (first) first.availableActions = [];
    },
  ],
  [
    101,
    'Theo Banks',
    'Autopay is off: the first payment is to be made by hand',
    (person, now) => {
      tenant(person, now).account.autopay = 'DISABLED';
    },
  ],
  [
    102,
    'Iris Novak',
    'Rent is on its way to the property, and arrives after a minute',
    (person, now) => {
      const { account, bill } = tenant(person, now);
      payRows(person, account, 1, now);
      // Set after payRows, so that this is the status that remains once the first payment is made.
      bill.billStatus = 'PROCESSING';
    },
  ],
  [
    103,
    'Leo Martin',
    'Rent is paid, and the second payment lies ahead',
    (person, now) => payRows(person, tenant(person, now).account, 1, now),
  ],
  [
    104,
    'Zoe Adler',
    'Everything is paid, so home asks for a review',
    (person, now) => payRows(person, tenant(person, now).account, 2, now),
  ],
  [
    105,
    'Finn Harper',
    'Missed the deadline: this month is not covered',
    (person, now) => {
      const { bill, rows } = tenant(person, now);
      Object.assign(bill, {
        billStatus: 'NOT_COVERED',
        bpEndDate: closesOn(addDays(dayOf(now), -1)),
      });
      // Drops this month's rows by object identity, which is why they are fetched before the
      // filter. Payments of earlier months stay, as only this month went uncovered.
      person.payments = person.payments.filter((row) => !rows.includes(row));
    },
  ],
  [
    106,
    'Ruby Sato',
    'The card was declined for the first payment',
    (person, now) => {
      const { bill, rows } = tenant(person, now);
      Object.assign(bill, { billStatus: 'SERVICE_ISSUE', serviceIssueCode: 'INSUFFICIENT_FUNDS' });
      const [first] = rows;
      const card = defaultCard(person);
      // Without a first row or a default card, the bill keeps its service issue but gets no failed
      // charge behind it.
      if (!first || !card) return;
      first.status = 'PENDING';
      recordCharge(first, card, 'FAILURE', now);
    },
  ],
  [
    107,
    'Owen Price',
    'Portal rent: the virtual card is ready to pay with',
    (person, now) => {
      const { account, bill } = portalTenant(person, now, 'VIRTUAL_CARD');
      payRows(person, account, 1, now);
      bill.billStatus = 'PROCESSING';
    },
  ],
  [
    108,
    'Nina Rossi',
    'Portal rent from the bank account, a fifth over the estimate',
    (person, now) => {
      const { account, bill } = portalTenant(person, now, 'EARLY_PAY_DDA');
      // Posts 150_000 * 1.2 = 180_000 cents. The estimate is written afterwards, so it stands at
      // 150_000 whatever posting did to the bill.
      postRent(person, account, bill, RENT * 1.2);
      bill.estimatedBalance = RENT;
    },
  ],
  [
    109,
    'Eli Brooks',
    'Portal rent from the bank account, before the window opens',
    (person, now) => {
      const { account } = portalTenant(person, now, 'EARLY_PAY_DDA');
      // Throws away the history that portalTenant has just made, then moves the start to next
      // month. The pay type went with the old bills, so it has to be set again on the bill that
      // currentBill returns next.
      Object.assign(person, { bills: {}, payments: [] });
      account.startMonth = firstOfMonth(dayOf(now), 1);
      currentBill(person, account, now).orvaVozezarePayType = 'EARLY_PAY_DDA';
    },
  ],
  [
    110,
    'Gus Weller',
    'Suspended, and owes nothing',
    (person, now) => withStatus(person, now, 'SUSPENDED'),
  ],
  [
    111,
    'Ada Flores',
    'Suspended, and owes a second payment',
    (person, now) => reopen(overdueRows(person, withStatus(person, now, 'SUSPENDED'), now).at(-1)),
  ],
  [
    112,
    'Max Keller',
    'Deactivated, and owes two membership fees (flags “new home”)',
    (person, now) => {
      // withStatus is evaluated first, as an argument, so its filter on open payments has already
      // run and cannot drop the two fees added here.
      oweFees(person, withStatus(person, now, 'DEACTIVATED'), 2, now);
    },
  ],
  [
    113,
    'Lia Moreno',
    'Canceled, and may reapply',
    (person, now) => {
      tenant(person, now);
      cancelWithoutDebt(person, now);
    },
  ],
  [
    114,
    'Sam Ito',
    'The landlord raised the rent',
    (person, now) => {
      const connection = connect(person, {
        category: 'SPLIT_RENT',
        name: '48 Cedar Street',
        type: 'P2P',
        address: { ...home, addressLine1: '48 Cedar Street', addressLine2: '' },
        contactName: 'Robin Hale',
      });
      // Only the pending change carries the new rent. The account was activated with 150_000, so
      // the person sees a raise of $100.
      tenant(person, now, connection).account.unconfirmedChanges = {
        rentAmountChange: { id: newId('issue'), rentAmountCents: 160_000 },
      };
    },
  ],
  [115, 'Jo Patel', 'Move-in loan: two installments overdue, one of them partly paid', overdueLoan],
  [
    116,
    'Bea Larsen',
    'Two household bills, one of which could not be paid',
    (person, now) => {
      // Both ids have to be in householdBillers, else pulledBill throws. The second bill is
      // changed only after activeBill has finished with it.
      activeBill(person, now, { billerId: 501, cents: 14_000 });
      const { bill } = activeBill(person, now, { billerId: 503, cents: 7_500 });
      Object.assign(bill, { billStatus: 'SERVICE_ISSUE', serviceIssueCode: 'BILL_PAYMENT_ISSUE' });
    },
  ],
];

export const homeStates: Subject = {
  title: 'Home and account states',
  people: seeds.map(([line, name, shows, build]) =>
    withEarlyRent({ phone: number(line), name, shows, build }),
  ),
  startLinks: [
    { label: 'Reschedule the second payment', link: 'reschedule-payment' },
    { label: 'Pay-in-full announcement (flags “payment plans”)', link: 'payment-plan' },
  ],
  buttons: [
    ['Tag: bank migration', 'toggle-tag', { tag: 'LEAD_TO_COLUMN_MIGRATION_CANDIDATE' }],
    ['Tag: pay the landlord directly', 'toggle-tag', { tag: 'OA_TO_P2P_RETARGET' }],
    ['Tag: bank-partner terms', 'toggle-tag', { tag: 'PATRIOT_TC_BACKFILL' }],
    ['Fail the balance owed once', 'failures', { path: 'outstanding-balance', times: 1 }],
    ['Slow the next account request', 'failures', { path: '/account', delayMs: 3_000, times: 1 }],
    ['Refuse the next reactivation', 'charge-fault', { code: 'Y60007' }],
  ],
};
