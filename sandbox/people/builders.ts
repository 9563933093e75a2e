/*
 * Supplies the building blocks from which sandbox people are put together: cards, connections,
 * offers, paid or open payments, and the types a section of people must fit. The functions change
 * the person passed in rather than returning a new one. A typical path makes a connection with
 * maple or riverside, and activate then approves an offer, attaches it and starts coverage;
 * payRows, oweFees or oweSecondPayment adjust the payments afterwards. Time comes in as now, so
 * the dates in a scenario move with it.
 */
import { acceptAgreements, onboardingAgreements, WALLET_AGREEMENTS } from '../agreements';
import {
  addMembershipFee,
  billOf,
  currentBill,
  currentMonth,
  defaultCard,
  markPaid,
  rowsOf,
  startCoverage,
  startFulfilment,
} from '../billing';
import { addDays, dayOf, firstOfMonth } from '../calendar';
import { cancelConnection, recordCharge } from '../charges';
import { MOVE_IN_COSTS } from '../moveIn';
import { approve, attachOffer, newOffer } from '../offers';
import { properties } from '../places';
import { completeStep, connect, newId, type BillerAccount, type Person } from '../state';
import { describeCard } from '../testCards';
import {
  ONBOARDING_STEPS,
  type Address,
  type CategoryType,
  type Offer,
  type OnboardingStep,
  type Payment,
  type ProductConnection,
  type WalletCard,
} from '../types';

export interface Seed {
  phone: string;
  name: string;
  shows: string;
  build(person: Person, now: Date): void;
}

/** One section of the developer page. */
export interface Subject {
  title: string;
  people: Seed[];
  /** Links that open the app from outside: the route and parameters after the app's scheme. */
  startLinks?: { label: string; link: string }[];
  /** Buttons that call a switch for the person selected on the developer page. */
  buttons?: [label: string, switchName: string, body?: Record<string, unknown>][];
}

export const home: Address = {
  addressLine1: '120 Maple Street',
  addressLine2: 'Unit 2B',
  city: 'Austin',
  state: 'TX',
  zipCode: '78701',
};

/**
 * In cents, so the rent is 2,000 dollars.
 */
export const RENT = 200_000;
const HISTORY_MONTHS = 2;

export const addCard = (person: Person, mask: string, paymentRank: number): WalletCard => {
  // The id follows from the number of cards held: 1001 for the first, 1002 for the second. It
  // stays unique as long as cards are added and not removed. Cards share the one home object, so
  // editing the address through one card would change it for the others.
  const card: WalletCard = {
    paymentMethodId: 1001 + person.cards.length,
    stripePaymentMethodId: newId('pm'),
    ...describeCard(mask),
    paymentRank,
    address: home,
  };
  person.cards.push(card);
  return card;
};

export const storeFunds = (person: Person, cents: number): void => {
  // Replaces earlier funds instead of adding to them.
  person.funds = { available: cents, total: cents };
};

export const accountOf = (person: Person, connection: ProductConnection): BillerAccount => {
  const account = person.billerAccounts[connection.billerConnection?.billerAccountPublicId ?? ''];
  // Throwing here stops a wrongly wired seed at once, and spares callers a check for undefined.
  if (!account) throw new Error('A seeded connection has no biller account.');
  return account;
};

export const done = (person: Person, category: CategoryType, upTo: OnboardingStep): void => {
  // The step named is included: if it stands at index 3, the four steps 0 to 3 are completed. A
  // step not in the list gives -1, an empty slice and no completed steps.
  const last = ONBOARDING_STEPS.indexOf(upTo);
  ONBOARDING_STEPS.slice(0, last + 1).forEach((step) => completeStep(person, category, step));
};

export const maple = (person: Person): ProductConnection => {
  // Nobody has to confirm what the service pays directly.
  completeStep(person, 'SPLIT_RENT', 'P2P_PROPERTY_CONFIRMATION');
  return connect(person, {
    category: 'SPLIT_RENT',
    name: 'Maple Court Apartments',
    type: 'DIRECT_INTEGRATION',
    address: home,
    billerId: properties[0]?.identityBillerId,
  });
};

export const activate = (
  person: Person,
  connection: ProductConnection,
  amount: number,
  now: Date,
  isPifOffer = false,
): BillerAccount => {
  const account = accountOf(person, connection);
  // The flag is set on a copy before approve runs, and that same copy is changed and attached
  // below.
  const offer = { ...newOffer(amount), isPifOffer };
  approve(offer);
  offer.offerState = 'ACTIVE';
  attachOffer(person, connection, offer);
  connection.status = 'ACTIVE';
  account.billPulled = true;
  // Coverage begins two months back, so with now in March the start month is January.
  account.startMonth = firstOfMonth(currentMonth(now), -HISTORY_MONTHS);
  done(person, connection.categoryType, 'ACCEPT_OFFER');
  acceptAgreements(person, [
    ...onboardingAgreements(connection.categoryType),
    ...WALLET_AGREEMENTS,
  ]);
  person.customer.hasSsn = true;
  person.customer.hasDob = true;
  // A card added by the caller beforehand is kept if it is the default; otherwise the person gets
  // this one.
  if (!defaultCard(person)) addCard(person, '5556', 1);
  // Comes last, when the offer, start month and card are all in place.
  startCoverage(person, account, now);
  return account;
};

export const renter = (person: Person, now: Date): BillerAccount =>
  activate(person, maple(person), RENT, now);

export const riverside = (person: Person): ProductConnection =>
  connect(person, {
    category: 'SPLIT_RENT',
    name: 'Riverside Portal Homes',
    type: 'ORVA_VOZEZARE',
    address: properties[3]?.address ?? home,
    billerId: properties[3]?.identityBillerId,
  });

/** For the people who show what home normally looks like. */
export const withEarlyRent = (seed: Seed): Seed => ({
  ...seed,
  // The flag is set before the wrapped build runs, so the bills made there can take it into
  // account. The seed passed in is left unchanged.
  build: (person, now) => {
    person.isRentDueEarly = true;
    seed.build(person, now);
  },
});

export const portalRenter = (person: Person, now: Date): BillerAccount =>
  activate(person, riverside(person), RENT, now);

export const payRows = (
  person: Person,
  account: BillerAccount,
  count: number,
  now: Date,
  paidAt = now,
): void => {
  // Pays the first rows of the current month's bill, in the order rowsOf gives them. A count above
  // the number of rows pays them all.
  const bill = currentBill(person, account, now);
  rowsOf(person, bill)
    .slice(0, count)
    .forEach((row) => {
      const card = defaultCard(person);
      if (card) recordCharge(row, card, 'SUCCESS', paidAt);
      markPaid(row, card, paidAt.toISOString());
    });
  // This runs whatever the count, so paying one row of two still leaves the bill COMPLETE with a
  // row open. It is dated by now, even when paidAt puts the payments at another time.
  startFulfilment(bill, now);
  bill.billStatus = 'COMPLETE';
};

/** The last months' membership fees are open. */
export const oweFees = (person: Person, account: BillerAccount, count: number, now: Date): void => {
  // Goes from the oldest month to the newest and leaves out the current one: a count of 3 adds
  // fees for three, two and one months ago.
  for (let monthsAgo = count; monthsAgo > 0; monthsAgo -= 1) {
    addMembershipFee(person, account, firstOfMonth(currentMonth(now), -monthsAgo), now);
  }
};

/** Last month's second payment fell due ten days ago and is open. */
export function oweSecondPayment(person: Person, account: BillerAccount, now: Date): void {
  const lastMonth = billOf(person, account, firstOfMonth(currentMonth(now), -1), now);
  const repayment = rowsOf(person, lastMonth).find(({ category }) => category === 'REPAYMENT');
  reopen(repayment);
  if (repayment) repayment.dueDate = addDays(dayOf(now), -10);
}

/** Cancels the membership of somebody who has repaid everything. */
export function cancelWithoutDebt(person: Person, now: Date): void {
  person.connections.forEach((connection) => cancelConnection(person, connection, now));
  // Filtering after the cancellations also drops any open payment they may have added. The list is
  // replaced, so a reference taken earlier still shows the old one.
  person.payments = person.payments.filter(({ status }) => status === 'COMPLETE');
}

/** Takes a payment back, except for what has been paid of it. */
export function reopen(row: Payment | undefined, paidCents = 0) {
  if (!row) return;
  // With paidCents of 5_000 the row becomes PARTIAL_PAID with that sum on it; with 0 it is
  // SCHEDULED. Its transactions are emptied in both cases, and its due date is left for the caller
  // to set.
  row.status = paidCents > 0 ? 'PARTIAL_PAID' : 'SCHEDULED';
  row.totalAmountPaidCents = paidCents;
  row.completionDate = undefined;
  row.transactions = [];
  row.availableActions = ['PAY_NOW'];
  row.displayItems.iconStatus = 'CALENDAR';
}

export const offered = (person: Person, prepare: (offer: Offer) => void): ProductConnection => {
  const connection = maple(person);
  const offer = newOffer(RENT);
  // prepare has to change the offer in place, as its result is not used. It runs before the offer
  // is attached, and the connection is not made ACTIVE here.
  prepare(offer);
  attachOffer(person, connection, offer);
  done(person, 'SPLIT_RENT', 'ESTIMATE_RENT');
  return connection;
};

/** A user who is signing up for move-in. */
export const mover = (person: Person): ProductConnection => {
  const connection = connect(person, {
    category: 'MOVE_IN',
    name: 'Maple Court Apartments',
    type: 'DIRECT_INTEGRATION',
    address: home,
    billerId: properties[0]?.identityBillerId,
  });
  done(person, 'MOVE_IN', 'SELECT_PROPERTY');
  // Steps are kept per category, so the confirmation that maple completes for SPLIT_RENT would not
  // count for MOVE_IN.
  completeStep(person, 'MOVE_IN', 'P2P_PROPERTY_CONFIRMATION');
  return connection;
};

/** A user who has accepted a move-in loan. */
export const borrower = (person: Person, plan: '3M' | '6M'): ProductConnection => {
  const connection = mover(person);
  // The plan is chosen before approve, so the approval can see it. Unlike activate, this adds no
  // card and starts no coverage.
  const offer = { ...newOffer(MOVE_IN_COSTS), selectedInstallmentOption: plan };
  approve(offer);
  offer.offerState = 'ACTIVE';
  attachOffer(person, connection, offer);
  connection.status = 'ACTIVE';
  accountOf(person, connection).billPulled = true;
  done(person, 'MOVE_IN', 'ACCEPT_OFFER');
  acceptAgreements(person, onboardingAgreements('MOVE_IN'));
  return connection;
};

/** A resident whose property sent their details before they signed up. */
export const expectRenter = (
  person: Person,
  home: Omit<NonNullable<Person['prefill']>, 'resident'>,
): void => {
  // The names are read before they are blanked below; in the reverse order the prefill would hold
  // empty strings. The parameter home hides the address constant of the same name.
  const { firstName, lastName, email } = person.customer;
  person.hasAccount = false;
  person.prefill = {
    ...home,
    resident: { firstName, lastName, email, estimatedRentAmountCent: RENT },
  };
  Object.assign(person.customer, { firstName: '', lastName: '', email: '' });
};

/** `numbersIn(212)(100)` is (212) 555-0100. */
export const numbersIn =
  (areaCode: number) =>
  (line: number): string =>
    `+1${areaCode}555${String(line).padStart(4, '0')}`;
