/*
 * Builds the ready-made people of the sandbox, each in a different state of sign-up, payment or
 * trouble. A person is looked up by phone number, given a name, e-mail and address, and then
 * handed to the build function of the matching seed. Those functions share a few helpers that
 * connect a biller, attach an offer, complete steps and record payments, and then bend the result
 * towards the state they show. Their order of calls matters: a card added before activation is
 * kept, and what a build sets after a helper has the last word.
 */
import {
  addMembershipFee,
  billOf,
  currentMonth,
  defaultCard,
  markPaid,
  rowsOf,
  startCoverage,
  startFulfilment,
} from './billing';
import { acceptAgreements, onboardingAgreements } from './agreements';
import { addDays, dayOf, firstOfMonth } from './calendar';
import { recordCharge } from './charges';
import { MOVE_IN_COSTS } from './moveIn';
import { approve, attachOffer, newOffer, requireVerification } from './offers';
import { householdBillers, properties } from './places';
import {
  completeStep,
  connect,
  newId,
  newPerson,
  stepsOf,
  type BillerAccount,
  type Person,
} from './state';
import { describeCard } from './testCards';
import {
  ONBOARDING_STEPS,
  type Address,
  type CategoryType,
  type Offer,
  type OnboardingStep,
  type ProductConnection,
  type WalletCard,
} from './types';

/**
 * The phone number is the key of a seed, and the name is the source of the person's names and
 * e-mail. The build function changes the person in place and returns nothing that is used.
 */
export interface Seed {
  phone: string;
  name: string;
  shows: string;
  build(person: Person, now: Date): void;
}

/**
 * The same object is the address of cards and customers alike, so a change inside it would show up
 * for all of them. Give a person another address by assigning a new object.
 */
const home: Address = {
  addressLine1: '120 Maple Street',
  addressLine2: 'Unit 2B',
  city: 'Austin',
  state: 'TX',
  zipCode: '78701',
};

/**
 * In cents, like the other amounts: 2,000 dollars.
 */
const RENT = 200_000;
const HISTORY_MONTHS = 2;

/**
 * Ids count up from 1001 with the number of cards held, so they stay distinct as long as cards are
 * only added. The rank and the address come after the card's description and win over it.
 */
const addCard = (person: Person, mask: string, paymentRank: number): WalletCard => {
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

/**
 * Stops the seeding at once when a connection lacks its account, so that callers need not handle
 * undefined.
 */
const accountOf = (person: Person, connection: ProductConnection): BillerAccount => {
  const account = person.billerAccounts[connection.billerConnection?.billerAccountPublicId ?? ''];
  if (!account) throw new Error('A seeded connection has no biller account.');
  return account;
};

/**
 * Completes the steps in list order up to and including the given one. A step that is not in the
 * list has index -1, and nothing would be completed.
 */
const done = (person: Person, category: CategoryType, upTo: OnboardingStep): void => {
  const last = ONBOARDING_STEPS.indexOf(upTo);
  ONBOARDING_STEPS.slice(0, last + 1).forEach((step) => completeStep(person, category, step));
};

const maple = (person: Person): ProductConnection => {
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

/**
 * Takes a connection all the way to a running membership: approved and accepted offer, finished
 * steps, signed agreements, a card and, last of all, coverage. Coverage starts at the end so that
 * it meets an account whose offer, start month and card are already in place.
 */
const activate = (
  person: Person,
  connection: ProductConnection,
  amount: number,
  now: Date,
  isPifOffer = false,
): BillerAccount => {
  const account = accountOf(person, connection);
  // The flag is spread in after the new offer's own fields, so the argument decides.
  const offer = { ...newOffer(amount), isPifOffer };
  approve(offer);
  // Set after the approval, so that the offer ends up accepted and not merely approved.
  offer.offerState = 'ACTIVE';
  attachOffer(person, connection, offer);
  connection.status = 'ACTIVE';
  account.billPulled = true;
  // Puts the start two months back: with June as the current month, coverage began in April. The
  // later day-by-day charging skips accounts without a start month, and bills membership only from
  // the second month on.
  account.startMonth = firstOfMonth(currentMonth(now), -HISTORY_MONTHS);
  done(person, connection.categoryType, 'ACCEPT_OFFER');
  acceptAgreements(person, onboardingAgreements(connection.categoryType));
  person.customer.hasSsn = true;
  person.customer.hasDob = true;
  // A seed that wants other cards adds them before activation. Only a person without a default
  // card is given this one.
  if (!defaultCard(person)) addCard(person, '5556', 1);
  startCoverage(person, account, now);
  return account;
};

const renter = (person: Person, now: Date): BillerAccount =>
  activate(person, maple(person), RENT, now);

/**
 * If the list of properties has no fourth entry, the connection falls back to the home address and
 * has no biller id.
 */
const riverside = (person: Person): ProductConnection =>
  connect(person, {
    category: 'SPLIT_RENT',
    name: 'Riverside Portal Homes',
    type: 'ORVA_VOZEZARE',
    address: properties[3]?.address ?? home,
    billerId: properties[3]?.identityBillerId,
  });

const portalRenter = (person: Person, now: Date): BillerAccount =>
  activate(person, riverside(person), RENT, now);

/**
 * Pays the first rows of the current month's bill and settles the bill itself. With a count of 1
 * the second installment stays open, with 2 both are done, yet the bill is complete either way
 * because the rent has gone out.
 */
const payRows = (person: Person, account: BillerAccount, count: number, now: Date): void => {
  const bill = billOf(person, account, currentMonth(now), now);
  rowsOf(person, bill)
    .slice(0, count)
    .forEach((row) => {
      const card = defaultCard(person);
      // Only the record of the charge needs a card. The row is marked as paid even without one.
      if (card) recordCharge(row, card, 'SUCCESS', now);
      markPaid(row, card, now.toISOString());
    });
  startFulfilment(bill, now);
  // Follows the start of fulfilment so that this status is the one that remains.
  bill.billStatus = 'COMPLETE';
};

/**
 * A sign-up with an offer, finished up to the rent estimate. The callback shapes the offer before
 * it is attached, and the returned connection lets the caller set the connection's own state and
 * complete further steps.
 */
const offered = (person: Person, prepare: (offer: Offer) => void): ProductConnection => {
  const connection = maple(person);
  const offer = newOffer(RENT);
  prepare(offer);
  attachOffer(person, connection, offer);
  done(person, 'SPLIT_RENT', 'ESTIMATE_RENT');
  return connection;
};

/** Somebody who is about to move, and signs up for that product. */
const mover = (person: Person): ProductConnection => {
  const connection = connect(person, {
    category: 'MOVE_IN',
    name: 'Maple Court Apartments',
    type: 'DIRECT_INTEGRATION',
    address: home,
    billerId: properties[0]?.identityBillerId,
  });
  done(person, 'MOVE_IN', 'SELECT_PROPERTY');
  // Completed on its own, so that it holds whatever steps lie between it and the chosen property.
  completeStep(person, 'MOVE_IN', 'P2P_PROPERTY_CONFIRMATION');
  return connection;
};

/** Somebody whom a property has told about, but who has not signed up yet. */
const expectRenter = (
  person: Person,
  home: Omit<NonNullable<Person['prefill']>, 'resident'>,
): void => {
  // The names are read before they are cleared below, since the prefill is the only place that
  // keeps them. In this function, home is the parameter with the property and unit, not the
  // address above.
  const { firstName, lastName, email } = person.customer;
  // Undoes what seedPerson has set just before the build, so that the person starts as somebody
  // without an account.
  person.hasAccount = false;
  person.prefill = {
    ...home,
    resident: { firstName, lastName, email, estimatedRentAmountCent: RENT },
  };
  Object.assign(person.customer, { firstName: '', lastName: '', email: '' });
};

/**
 * Pads to four digits, so 100 ends the number as 0100.
 */
const number = (last: number): string => `+1212555${String(last).padStart(4, '0')}`;

/**
 * The search takes the first entry with a matching phone, so a number used twice would hide the
 * later seed.
 */
export const seeds: Seed[] = [
  {
    phone: number(100),
    name: 'Ava Stone',
    shows: 'Active renter: this month’s first payment is open',
    build: renter,
  },
  {
    phone: number(101),
    name: 'Ben Ortiz',
    shows: 'First payment made, second payment scheduled',
    build: (person, now) => payRows(person, renter(person, now), 1, now),
  },
  {
    phone: number(102),
    name: 'Cleo Marsh',
    shows: 'This month is paid in full',
    build: (person, now) => payRows(person, renter(person, now), 2, now),
  },
  {
    phone: number(103),
    name: 'Dana Wells',
    shows: 'First payment failed: insufficient funds',
    build: (person, now) => {
      const account = renter(person, now);
      // Activation has just added its usual card. Emptying the list leaves the declined one as the
      // only card, again with the first id.
      person.cards = [];
      const card = addCard(person, '9995', 1);
      const bill = billOf(person, account, currentMonth(now), now);
      bill.billStatus = 'SERVICE_ISSUE';
      // This code is among those that still await payment, so an automatic charge is tried again
      // on this bill.
      bill.serviceIssueCode = 'INSUFFICIENT_FUNDS';
      // Only the first payment was tried. Its failed charge is recorded without marking the row as
      // paid, so it stays open.
      rowsOf(person, bill)
        .slice(0, 1)
        .forEach((row) => recordCharge(row, card, 'FAILURE', now));
    },
  },
  {
    phone: number(104),
    name: 'Eli Frost',
    shows: 'Sign-up begun: the rent amount is next',
    build: (person) => {
      maple(person);
      done(person, 'SPLIT_RENT', 'SELECT_PROPERTY');
    },
  },
  {
    phone: number(105),
    name: 'Faye Lin',
    shows: 'Sign-up approved: schedule, card and offer are left',
    build: (person) => {
      // The approval works on the offer. The connection has an offer state of its own, which has
      // to be set as well.
      offered(person, approve).offerState = 'APPROVED';
      done(person, 'SPLIT_RENT', 'P2P_PROPERTY_CONFIRMATION');
    },
  },
  {
    phone: number(106),
    name: 'Gus Hale',
    shows: 'Sign-up denied after the credit check',
    build: (person) => {
      // Offer and connection each hold a state, and both are set to denied.
      offered(person, (offer) => (offer.offerState = 'DENIED')).offerState = 'DENIED';
    },
  },
  {
    phone: number(107),
    name: 'Hana Cole',
    shows: 'Active renter whose sign-in needs the link from an e-mail',
    build: (person, now) => {
      renter(person, now);
      person.emailStepUp = true;
    },
  },
  {
    phone: number(108),
    name: 'Ivan Reed',
    shows: 'Household bills: electricity, and internet that is already paid',
    build: (person, now) => {
      for (const biller of householdBillers.filter(({ billerId }) =>
        [501, 503].includes(billerId),
      )) {
        const connection = connect(person, {
          category: biller.categoryType,
          name: biller.billerName,
          type: 'ORVA_VOZEZARE',
          address: home,
          billerId: biller.billerId,
        });
        const account = activate(person, connection, biller.typicalBillCents, now);
        // Two rows cover both installments of the internet bill, while the electricity bill stays
        // open.
        if (biller.billerId === 503) payRows(person, account, 2, now);
      }
    },
  },
  {
    phone: number(109),
    name: 'Joy Park',
    shows: 'Pays a landlord, who has changed the rent',
    build: (person, now) => {
      const connection = connect(person, {
        category: 'SPLIT_RENT',
        name: '12 Birch Lane',
        type: 'P2P',
        address: { ...home, addressLine1: '12 Birch Lane', addressLine2: '' },
        contactName: 'Morgan Lake',
      });
      // The rent rises from 200_000 to 210_000. While this change is unanswered, the first payment
      // is not charged automatically.
      activate(person, connection, RENT, now).unconfirmedChanges = {
        rentAmountChange: { id: newId('issue'), rentAmountCents: 210_000 },
      };
    },
  },
  {
    phone: number(110),
    name: 'Kai Dunn',
    shows: 'Pays through a rent portal with a virtual card',
    build: portalRenter,
  },
  {
    phone: number(111),
    name: 'Lena Voss',
    shows: 'Active renter whose card asks for a 3-D Secure challenge',
    build: (person, now) => {
      // Comes before the activation, which would otherwise add its own card with the same rank.
      addCard(person, '3220', 1);
      renter(person, now);
    },
  },
  {
    phone: number(112),
    name: 'Milo Grant',
    shows: 'Five cards, one for each outcome of a payment',
    build: (person, now) => {
      // The ranks come out as 1, 2, 10, 10 and 10: a first card, a second one, and three that
      // share the last place.
      ['5556', '3220', '0002', '9995', '1629'].forEach((mask, index) =>
        addCard(person, mask, index < 2 ? index + 1 : 10),
      );
      renter(person, now);
    },
  },
  {
    phone: number(113),
    name: 'Nora Bell',
    shows: 'Owes two membership fees',
    build: (person, now) => {
      const account = renter(person, now);
      // Both due dates lie in the past, and two is the smallest number of overdue fees that an
      // enforced first payment takes along.
      [40, 10].forEach((days) =>
        addMembershipFee(person, account, addDays(dayOf(now), -days), now),
      );
    },
  },
  {
    phone: number(114),
    name: 'Omar Quinn',
    shows: 'Membership cancelled',
    build: (person, now) => {
      renter(person, now);
      // The activation has created this month's bill and rows. They go, and only completed
      // payments remain as history.
      person.bills = {};
      person.payments = person.payments.filter((row) => row.status === 'COMPLETE');
      person.connections.forEach((connection) => (connection.status = 'CANCELED'));
    },
  },
  {
    phone: number(115),
    name: 'Pia Snow',
    shows: 'Credit file frozen during sign-up',
    build: (person) => {
      // The callback leaves the offer as it was created. The reason is recorded on the connection.
      offered(person, () => undefined).creditDenialReason = 'FROZEN';
    },
  },
  {
    phone: number(116),
    name: 'Quentin Ray',
    shows: 'Sign-up waits for a proof of income',
    build: (person) => {
      // The verification is requested while the offer is being shaped, so its id is already on the
      // offer when that is attached.
      const connection = offered(person, (offer) => {
        offer.currentEvaluationStep = 'VerifyIncome';
        offer.onboardingIncomeVerificationId = requireVerification(person, 'BANK_INCOME');
      });
      connection.offerState = 'PENDING';
      connection.offerStateLegacy = 'PENDINGEVALUATE';
    },
  },
  {
    phone: number(117),
    name: 'Rosa Penn',
    shows: 'Sign-up waits for the landlord (accept under “Switches”)',
    build: (person) => {
      const connection = connect(person, {
        category: 'SPLIT_RENT',
        name: '12 Birch Lane',
        type: 'P2P',
        address: { ...home, addressLine1: '12 Birch Lane', addressLine2: '' },
        contactName: 'Morgan Lake',
      });
      const offer = newOffer(RENT);
      approve(offer);
      attachOffer(person, connection, offer);
      connection.offerState = 'APPROVED';
      accountOf(person, connection).landlord.step = 'WAITING_FOR_PROPERTY';
      done(person, 'SPLIT_RENT', 'CREDIT_CHECK');
      // Set after the steps are completed in bulk, which could otherwise turn this one to
      // complete.
      stepsOf(person, 'SPLIT_RENT').P2P_PROPERTY_CONFIRMATION = 'PENDING';
    },
  },
  {
    phone: number(118),
    name: 'Seth Amado',
    shows: 'Pays the whole rent at once',
    build: (person, now) => {
      person.customer.financialPartner = 'BLUE_RIDGE_BANK';
      // The last argument marks the offer as one for paying all at once. The rest is the same as
      // for a renter who splits.
      activate(person, maple(person), RENT, now, true);
    },
  },
  {
    phone: number(119),
    name: 'Tess Boyle',
    shows: 'Is asked to move to another partner bank',
    build: (person, now) => {
      renter(person, now);
      person.customer.financialPartner = 'LEAD_BANK';
      person.tags = ['LEAD_TO_COLUMN_MIGRATION_CANDIDATE'];
    },
  },
  {
    phone: number(120),
    name: 'Uma Fields',
    shows: 'Applied again and was denied',
    build: (person, now) => {
      renter(person, now);
      // Runs before the second application is connected, so that only the earlier membership is
      // cancelled.
      person.connections.forEach((connection) => (connection.status = 'CANCELED'));
      const again = maple(person);
      again.isOfferBlockingDenial = true;
      again.offerState = 'DENIED';
    },
  },
  {
    phone: number(121),
    name: 'Vic Moran',
    shows: 'The account cannot be read: the error page',
    build: (person) => {
      person.unavailable = true;
    },
  },
  {
    phone: number(122),
    name: 'Wren Otis',
    shows: 'New renter whose property has already sent name, unit and rent',
    build: (person) => expectRenter(person, { propertyId: 101, unit: '2B' }),
  },
  {
    phone: number(123),
    name: 'Xena Ruiz',
    shows: 'Active renter with a default and a backup card',
    build: (person, now) => {
      ['5556', '8210'].forEach((mask, index) => addCard(person, mask, index + 1));
      renter(person, now);
    },
  },
  {
    phone: number(124),
    name: 'Yuri Hahn',
    shows: 'Active renter with three cards: room for one more',
    build: (person, now) => {
      addCard(person, '5556', 1);
      addCard(person, '8210', 2);
      addCard(person, '4242', 10);
      renter(person, now);
    },
  },
  {
    phone: number(125),
    name: 'Zane Holt',
    shows: 'New renter whose property is known, but not the unit',
    build: (person) => expectRenter(person, { propertyId: 102 }),
  },
  {
    phone: number(126),
    name: 'Abby Tran',
    shows: 'New renter who may live at one of two properties (use “prefilled onboarding”)',
    build: (person) =>
      expectRenter(person, { propertyId: 101, unit: '1A', other: { propertyId: 103 } }),
  },
  {
    phone: number(127),
    name: 'Bram Ngo',
    shows: 'Approved renter in Washington who is to invite the landlord',
    build: (person) => {
      const address = {
        addressLine1: '5 Pine Street',
        addressLine2: '',
        city: 'Seattle',
        state: 'WA',
        zipCode: '98101',
      };
      // Replaces the address object that seeded people share instead of editing it.
      person.customer.address = address;
      const connection = connect(person, {
        category: 'SPLIT_RENT',
        name: address.addressLine1,
        type: 'P2P',
        address,
      });
      const offer = newOffer(RENT);
      approve(offer);
      attachOffer(person, connection, offer);
      connection.offerState = 'APPROVED';
      done(person, 'SPLIT_RENT', 'CREDIT_CHECK');
    },
  },
  {
    phone: number(128),
    name: 'Cora Finn',
    shows: 'Suspended renter who has to prove the income',
    build: (person, now) => {
      renter(person, now);
      person.customer.status = 'BLOCKED';
      person.customer.blockedReason = 'IV_PENDING';
      person.suspension = {
        verificationId: requireVerification(person, 'BANK_INCOME'),
        deadline: `${addDays(dayOf(now), 14)}T23:59:59.000Z`,
      };
    },
  },
  {
    phone: number(129),
    name: 'Dex Amari',
    shows: 'Pays through a rent portal from a bank account',
    build: (person, now) => {
      portalRenter(person, now);
      // Changes the bills that exist at this moment. With this type they no longer count as
      // virtual cards, neither for an unused card nor for its return after a day.
      Object.values(person.bills).forEach((bill) => (bill.orvaVozezarePayType = 'EARLY_PAY_DDA'));
    },
  },
  {
    phone: number(130),
    name: 'Enid Sol',
    shows: 'Approved renter with a rent portal: only the offer is left',
    build: (person) => {
      const connection = riverside(person);
      const offer = newOffer(RENT);
      approve(offer);
      attachOffer(person, connection, offer);
      connection.offerState = 'APPROVED';
      // Added here because the activation, which would supply a card, is not run for somebody who
      // has yet to accept.
      addCard(person, '5556', 1);
      done(person, 'SPLIT_RENT', 'SETUP_PAYMENT_METHOD');
    },
  },
  {
    phone: number(131),
    name: 'Gil Abara',
    shows: 'Credit check is next; may split the rent or pay it at once',
    build: (person) => {
      offered(person, () => undefined);
      person.mayPayAtOnce = true;
    },
  },
  {
    phone: number(140),
    name: 'Elsa Moreau',
    shows: 'Moves in: the property has sent the costs (needs the product “move-in”)',
    build: mover,
  },
  {
    phone: number(141),
    name: 'Finn Castell',
    shows: 'Moves in: approved, the plan and the payment are left (needs the product “move-in”)',
    build: (person) => {
      const connection = mover(person);
      const offer = newOffer(MOVE_IN_COSTS);
      approve(offer);
      attachOffer(person, connection, offer);
      done(person, 'MOVE_IN', 'P2P_PROPERTY_CONFIRMATION');
      addCard(person, '3155', 1);
    },
  },
  {
    phone: number(142),
    name: 'Greta Holm',
    shows: 'Moves in: denied as soon as she pays at once (needs the product “move-in”)',
    build: (person) => {
      // The offer is attached without an approval, unlike that of the approved mover.
      attachOffer(person, mover(person), newOffer(MOVE_IN_COSTS));
      done(person, 'MOVE_IN', 'SETUP_PAYMENT_METHOD');
      addCard(person, '5556', 1);
      person.riskProfile = { riskProfileId: newId('risk'), dobYear: '1990', ssnMask: '0002' };
    },
  },
  {
    phone: number(135),
    name: 'Dario Lund',
    shows: 'Credit check is next, for a property outside the network (use “bank data”)',
    build: (person) => {
      // No biller id is passed, in contrast to the portal from the list of properties.
      const connection = connect(person, {
        category: 'SPLIT_RENT',
        name: 'Out of network',
        type: 'ORVA_VOZEZARE',
        address: home,
      });
      attachOffer(person, connection, newOffer(RENT));
      done(person, 'SPLIT_RENT', 'ESTIMATE_RENT');
    },
  },
];

/**
 * Only the first space is replaced, and seedPerson takes just the first two words, so seed names
 * need exactly two.
 */
const emailOf = (name: string): string => `${name.toLowerCase().replace(' ', '.')}@example.com`;

/** A seeded person on the first sign-in with their number, else a new renter without an account. */
export function seedPerson(userId: string, phone: string, now: Date): Person {
  const person = newPerson(userId, phone);
  // An unknown number is no error: the new person is returned as created, without any of the steps
  // below.
  const seed = seeds.find((entry) => entry.phone === phone);
  if (!seed) return person;

  const [firstName = '', lastName = ''] = seed.name.split(' ');
  person.hasAccount = true;
  Object.assign(person.customer, {
    firstName,
    lastName,
    email: emailOf(seed.name),
    emailVerified: true,
    address: home,
  });
  // Runs last, because builds read the names set above and may overwrite them, the address or the
  // account flag.
  seed.build(person, now);
  return person;
}

/** Whether the address belongs to a seeded person other than the one with this number. */
export const isTakenEmail = (email: string, phone: string): boolean =>
  seeds.some((seed) => seed.phone !== phone && emailOf(seed.name) === email);
