/*
 * Builds sandbox people who come back or move on: they reapply after canceling, change property,
 * repay a move-in loan, step up from a loan to rent, or invite friends. formerRenter and
 * paidOffLoan produce a finished past, and inviteLandlord or a second application is put on top of
 * it. The past must therefore be built first. The buttons set or lift the refusal of a property
 * change.
 */
import { defaultCard, startCoverage } from '../billing';
import { approve, attachOffer, newOffer } from '../offers';
import { UNMATCHED_ADDRESS } from '../places';
import { markSecondApplication } from '../secondApplications';
import { connect, stepsOf, type Person } from '../state';
import type { ProductConnection } from '../types';
import {
  accountOf,
  activate,
  addCard,
  borrower,
  done,
  home,
  maple,
  numbersIn,
  offered,
  payRows,
  portalRenter,
  RENT,
  renter,
  type Subject,
} from './builders';

const number = numbersIn(919);

function formerRenter(person: Person, now: Date): void {
  const connection = maple(person);
  activate(person, connection, RENT, now);
  // Has to follow activate, which needs a live membership to build from. The bills and payments it
  // leaves are then emptied, so only the canceled connection remains of the old membership.
  connection.status = 'CANCELED';
  // Nothing is owed from back then.
  accountOf(person, connection).startMonth = undefined;
  person.payments = [];
  person.bills = {};
}

function deniedAgain(person: Person, now: Date): ProductConnection {
  formerRenter(person, now);
  // Denies a fresh application on top of the canceled one and returns its connection, so the
  // caller can make the denial final.
  return offered(person, (offer) => (offer.offerState = 'DENIED'));
}

/**
 * Adds a second rent connection beside the one the person has. When reapplying, that older one is
 * canceled; when relinking, it is still active and goes on being paid.
 */
function inviteLandlord(person: Person, flow: 'RELINK' | 'REAPPLY'): void {
  const connection = connect(person, {
    category: 'SPLIT_RENT',
    name: '9 Oak Avenue',
    type: 'P2P',
    address: {
      addressLine1: '9 Oak Avenue',
      addressLine2: '',
      city: 'Raleigh',
      state: 'NC',
      zipCode: '27601',
    },
  });
  const offer = newOffer(RENT);
  approve(offer);
  attachOffer(person, connection, offer);
  // The offer is approved by now, so the landlord's confirmation is the one thing left open. It is
  // recorded twice, on the account and as a pending sign-up step, and the two have to agree.
  accountOf(person, connection).landlord = { step: 'WAITING_FOR_PROPERTY', flow };
  stepsOf(person, 'SPLIT_RENT').P2P_PROPERTY_CONFIRMATION = 'PENDING';
}

/** A loan over four payments, of which `paid` are made. */
function moveInLoan(person: Person, now: Date, paid: number): ProductConnection {
  const connection = borrower(person, '3M');
  const account = accountOf(person, connection);
  if (!defaultCard(person)) addCard(person, '5556', 1);
  // Coverage starts before anything is paid, because payRows needs the loan's rows to exist.
  startCoverage(person, account, now);
  payRows(person, account, paid, now);
  return connection;
}

function paidOffLoan(person: Person, now: Date) {
  // Infinity stands for every payment, so the loan is paid off whatever number of rows it has.
  const connection = moveInLoan(person, now, Infinity);
  connection.status = 'CANCELED';
  // Returns the connection's own object, so a caller can add to it. If there is none, the reason
  // goes to a throwaway object.
  return Object.assign(connection.billerConnection ?? {}, { reason: 'COMPLETE' } as const);
}

export const relink: Subject = {
  title: 'Reapply, relink, move-in loans and referrals',
  people: [
    {
      phone: number(100),
      name: 'Hana Okafor',
      shows: 'Canceled her membership and may reapply',
      build: formerRenter,
    },
    {
      phone: number(101),
      name: 'Ivo Brandt',
      shows: 'Reapplied and was denied for good',
      build: (person, now) => {
        deniedAgain(person, now).isOfferBlockingDenial = true;
      },
    },
    {
      phone: number(102),
      name: 'Jada Whitlock',
      shows: 'Reapplied and waits for her landlord',
      build: (person, now) => {
        formerRenter(person, now);
        inviteLandlord(person, 'REAPPLY');
      },
    },
    {
      phone: number(110),
      name: 'Kai Lindqvist',
      shows: 'Pays in a rent portal and may change his property',
      build: portalRenter,
    },
    {
      phone: number(111),
      name: 'Lena Duarte',
      shows: 'Is changing her property and waits for the new landlord',
      build: (person, now) => {
        renter(person, now);
        inviteLandlord(person, 'RELINK');
      },
    },
    {
      phone: number(112),
      name: 'Milo Farrow',
      shows: 'Pays in full, which no new property allows',
      build: (person, now) => {
        activate(person, maple(person), RENT, now, true);
        // The same refusal that the second button sets, so this person is turned down without
        // pressing it.
        person.relinkRefusal = 'PAY_IN_FULL';
      },
    },
    {
      phone: number(120),
      name: 'Nora Vance',
      shows: 'Repays a move-in loan',
      // One of the four payments is made, which leaves three to repay.
      build: (person, now) => void moveInLoan(person, now, 1),
    },
    {
      phone: number(121),
      name: 'Omar Reyes',
      shows: 'Has paid off his move-in loan and may step up (flags “help and messaging”)',
      build: paidOffLoan,
    },
    {
      phone: number(122),
      name: 'Pia Sandoval',
      shows: 'Has begun to step up (flags “help and messaging”)',
      build: (person, now) => {
        paidOffLoan(person, now);
        // The new rent property is connected only after the loan is closed. The application is
        // then marked as a second one, and its property step as done, so sign-up goes on from
        // there.
        maple(person);
        markSecondApplication(person);
        done(person, 'SPLIT_RENT', 'SELECT_PROPERTY');
      },
    },
    {
      phone: number(123),
      name: 'Quinn Abara',
      shows: 'May step up, but has to choose a property again (flags “help and messaging”)',
      build: (person, now) => {
        const billerConnection = paidOffLoan(person, now);
        // Only the street is swapped for one that finds no match; city and the rest stay those of
        // home. It is written into the object paidOffLoan returned, beside the reason.
        const billerAddress = { ...home, addressLine1: UNMATCHED_ADDRESS };
        Object.assign(billerConnection, { billerAddress });
      },
    },
    {
      phone: number(130),
      name: 'Rosa Imani',
      shows: 'Earns $25 for each friend, once she has accepted the terms',
      build: renter,
    },
    {
      phone: number(131),
      name: 'Sam Petrov',
      shows: 'Is signing up and may ask for a call from the help menu',
      build: (person) => {
        // Only the account step is done and no property is connected, so this person is still at
        // the start of sign-up.
        done(person, 'SPLIT_RENT', 'CREATE_ACCOUNT');
        person.tags.push('DODIDUD_AI_IN_APP');
      },
    },
  ],
  startLinks: [
    {
      label: 'Move-in landing page, for (212) 555-0140 to 0142',
      link: 'move-in?property=Maple%20Court%20Apartments&utm_term=101',
    },
    { label: 'Developer menu', link: 'dev' },
    { label: 'Every route of the app', link: 'dev/route-navigator' },
  ],
  buttons: [
    ['Property change not allowed', 'relink', { refusal: 'NOT_ELIGIBLE' }],
    ['Pay-in-full property change refused', 'relink', { refusal: 'PAY_IN_FULL' }],
    ['Property change allowed', 'relink'],
  ],
};
