/*
 * Describes people for the wallet and the bills tab, who differ in their cards, their stored funds
 * and the state of their household bills. Wallet people are built by saver, which ranks the cards,
 * stores funds and returns the rent account. Bill people start from activeBill with one of the
 * seeds below, often through billPaidByHand, and then have rows paid, removed or marked. The
 * buttons of the exported subject trigger later events, such as a dispute, a lost response or a
 * virtual card that expires.
 */
import { currentMonth, rowsOf, startFulfilment, markPaid, defaultCard } from '../billing';
import { recordCharge } from '../charges';
import type { Person } from '../state';
import type { Bill } from '../types';
import { addCard, numbersIn, payRows, renter, storeFunds, type Subject } from './builders';
import { activeBill } from './householdBills';

const number = numbersIn(512);

/**
 * The ids are fixed rather than generated, and differ so that one person can hold several of these
 * bills. Amounts are in cents: 14_250 is $142.50.
 */
const ELECTRIC = { id: 'ba_electric', billerId: 501, cents: 14_250 };
const PHONE = { id: 'ba_phone', billerId: 505, cents: 12_000 };
const WATER = { id: 'ba_water', billerId: 502, cents: 6_380 };
/**
 * The amount is chosen here and differs from the 11000 that the biller list gives as typical for
 * 506.
 */
const DARVEL = { id: 'ba_darvel', billerId: 506, cents: 16_000 };
/**
 * The biller list gives 508 the pay type EARLY_PAY_DDA, so the seed names VIRTUAL_CARD itself.
 * With as const the value keeps its literal type instead of widening to string.
 */
const BY_CARD = {
  id: 'ba_vureved',
  billerId: 508,
  cents: 16_000,
  payType: 'VIRTUAL_CARD',
} as const;
/**
 * Shares its id with DARVEL, so the two must not be given to the same person.
 */
const BY_BANK = { ...DARVEL, payType: 'EARLY_PAY_DDA' } as const;

/** A renter whose cards are ranked in this order: default, backup, unranked. */
function saver(person: Person, now: Date, masks: string[], fundsCents = 12_000) {
  // The masks' order sets the ranks: for 5556, 8210 and 4242 they are 1, 2 and 10. Funds default
  // to 12_000 cents, and an explicit 0 is kept, since a default applies only to undefined. Cards
  // and funds are in place before renter runs.
  masks.forEach((mask, index) => addCard(person, mask, index < 2 ? index + 1 : 10));
  storeFunds(person, fundsCents);
  return renter(person, now);
}

/** Without autopay, so that its payments offer "Pay now". */
function billPaidByHand(person: Person, now: Date, seed: Parameters<typeof activeBill>[2]) {
  // The whole result is returned, not just the account, so callers can pick the bill, the account
  // or the connection.
  const seeded = activeBill(person, now, seed);
  seeded.account.autopay = 'DISABLED';
  return seeded;
}

/**
 * Pays only the first row of the bill, with the default card, and then starts the fulfilment.
 * Without a row or a default card it returns quietly and the bill stays unfunded, so a caller has
 * to add the bill first. The charge is recorded before the row is marked as paid, and both use the
 * same now.
 */
function fundCard(person: Person, bill: Bill, now: Date): void {
  const [first] = rowsOf(person, bill);
  const card = defaultCard(person);
  if (!first || !card) return;
  recordCharge(first, card, 'SUCCESS', now);
  markPaid(first, card, now.toISOString());
  startFulfilment(bill, now);
}

/**
 * In the buttons, a label that starts with an ellipsis continues the one before it. An entry
 * without a third element sends no options: a plain dispute opens one, while open: false closes
 * it. With times: 1 only the next matching response is lost.
 */
export const wallet: Subject = {
  title: 'Wallet and bills tab',
  people: [
    {
      phone: number(100),
      name: 'Opal Reyes',
      shows: '$120 in Orva Funds; a default, a backup and an unranked card (try “new wallet”)',
      build: (person, now) => saver(person, now, ['5556', '8210', '4242']),
    },
    {
      phone: number(101),
      name: 'Pete Salas',
      shows: 'A credit card as default and a debit card behind it',
      build: (person, now) => saver(person, now, ['4242', '5556']),
    },
    {
      phone: number(102),
      name: 'Quinn Tate',
      shows: 'Only a credit card: cannot use Orva Funds',
      build: (person, now) => saver(person, now, ['4242'], 0),
    },
    {
      phone: number(103),
      name: 'Rhea Udall',
      shows: 'Each deposit needs a 3-D Secure challenge',
      build: (person, now) => saver(person, now, ['3155']),
    },
    {
      phone: number(104),
      name: 'Sam Vance',
      shows: 'Has not accepted the Orva Funds agreements',
      build: (person, now) => {
        saver(person, now, ['5556'], 0);
        // The filter builds a new list without this one type and keeps the other agreements. It
        // has to follow saver, so that nothing in the setup can put the agreement back.
        person.agreements = person.agreements.filter(
          ({ type }) => type !== 'STRIPE_CONNECT_AGREEMENT',
        );
      },
    },
    {
      phone: number(105),
      name: 'Tara Wolfe',
      shows: 'Pays by hand and has funds: the takeover and the autopay nudge under “new wallet”',
      build: (person, now) => {
        saver(person, now, ['5556']).autopay = 'DISABLED';
      },
    },
    {
      phone: number(106),
      name: 'Ugo Yates',
      shows: 'Two deposits and no withdrawals left, and $25 held for a dispute',
      build: (person, now) => {
        saver(person, now, ['5556']);
        // Exactly 24 hours before now, as 86_400_000 is a day in milliseconds. All eight deposits
        // and five withdrawals carry this same time, so they count as past ones from a single
        // moment.
        const yesterday = now.getTime() - 86_400_000;
        person.transfers.deposit.doneAt = Array<number>(8).fill(yesterday);
        person.transfers.withdrawal.doneAt = Array<number>(5).fill(yesterday);
        // Only available goes down, by $25, while total is left alone; the gap between the two is
        // the amount held.
        person.funds.available -= 2_500;
      },
    },
    {
      phone: number(107),
      name: 'Vera Zink',
      shows: 'Four debit cards, each of which fails a deposit in its own way',
      build: (person, now) => saver(person, now, ['0341', '5019', '5023', '5024']),
    },
    {
      phone: number(110),
      name: 'Will Abbot',
      shows: 'An electric and a phone bill, both to pay',
      build: (person, now) => {
        billPaidByHand(person, now, ELECTRIC);
        billPaidByHand(person, now, PHONE);
      },
    },
    {
      phone: number(111),
      name: 'Xia Bloom',
      shows: 'An unpaid virtual-card bill behind a paid electric bill',
      build: (person, now) => {
        // The electric bill has both rows settled and keeps its autopay setting; only the second
        // bill is to be paid by hand.
        payRows(person, activeBill(person, now, ELECTRIC).account, 2, now);
        billPaidByHand(person, now, BY_CARD);
      },
    },
    {
      phone: number(112),
      name: 'Yara Cruz',
      shows: 'A virtual card that is ready for 24 hours',
      build: (person, now) => fundCard(person, billPaidByHand(person, now, BY_CARD).bill, now),
    },
    {
      phone: number(113),
      name: 'Zeke Dorn',
      shows: 'Pays a bill from an Orva bank account',
      build: (person, now) => billPaidByHand(person, now, BY_BANK),
    },
    {
      phone: number(114),
      name: 'Ada Ellis',
      shows: 'Her only bill has been removed',
      build: (person, now) => {
        const { account, connection } = billPaidByHand(person, now, DARVEL);
        // Both payments are settled before the connection is canceled, so the removed bill leaves
        // nothing to pay.
        payRows(person, account, 2, now);
        connection.status = 'CANCELED';
      },
    },
    {
      phone: number(115),
      name: 'Bo Finch',
      shows: 'A removed electric bill and an active phone bill',
      build: (person, now) => {
        const { account, connection } = activeBill(person, now, ELECTRIC);
        payRows(person, account, 2, now);
        connection.status = 'CANCELED';
        activeBill(person, now, PHONE);
      },
    },
    {
      phone: number(116),
      name: 'Cy Gomez',
      shows: 'Connected, but without any bill yet (the welcome sheet under “new wallet”)',
      build: (person, now) => {
        // activeBill is used for its account and connection. The payments and bills it made are
        // then cleared altogether, which works because this person has no other account whose
        // bills would be lost.
        const { account } = activeBill(person, now, PHONE);
        account.hasNoBillYet = true;
        account.startMonth = currentMonth(now);
        person.payments = [];
        person.bills = {};
      },
    },
    {
      phone: number(117),
      name: 'Di Hart',
      shows: 'A phone bill on autopay, and a water bill that has not posted',
      build: (person, now) => {
        activeBill(person, now, PHONE);
        const { bill } = activeBill(person, now, WATER);
        // The rows are collected before the filter runs. They are compared as objects, so only the
        // water bill's own rows go and those of the phone bill stay. The bill itself remains,
        // marked NOT_COVERED.
        const rows = rowsOf(person, bill);
        person.payments = person.payments.filter((row) => !rows.includes(row));
        bill.billStatus = 'NOT_COVERED';
      },
    },
  ],
  startLinks: [
    { label: 'Payment methods', link: 'payments/payment-methods' },
    { label: 'Edit the default card', link: 'payments/edit-card' },
    { label: 'Update the billing address', link: 'payments/update-billing-address' },
  ],
  buttons: [
    ['Open a dispute of $25', 'dispute'],
    ['Close the dispute', 'dispute', { open: false }],
    ['Turn autopay off', 'autopay-off'],
    [
      'Lose the next deposit’s response',
      'failures',
      { path: 'funds/add', dropAnswer: true, times: 1 },
    ],
    ['… the next withdrawal’s', 'failures', { path: 'funds/withdraw', dropAnswer: true, times: 1 }],
    ['Challenge deposits without a URL', 'deposit-challenge', { lacks: 'stripeChallengeUrl' }],
    ['… without an id', 'deposit-challenge', { lacks: 'stripe3dsAuthId' }],
    ['… as usual', 'deposit-challenge'],
    ['Use the virtual card', 'use-card'],
    ['Let the virtual card expire', 'expire-card'],
    ['Biller collects (press twice)', 'biller-collects'],
    ['Bill posts', 'bill-posts'],
  ],
};
