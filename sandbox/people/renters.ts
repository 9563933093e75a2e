/*
 * Describes people who mostly have an active rent account and differ in one trait, such as a
 * failed payment, a special card or a suspension. Most builds call renter or portalRenter for the
 * common setup and then change the person, while a few prepare cards, funds or the partner bank
 * first. Where a build needs the account, it takes the one that renter or activate returns and
 * hands it on to payRows or oweFees. Before export the whole list goes through withEarlyRent.
 */
import { currentBill, rowsOf } from '../billing';
import { addDays, dayOf, firstOfMonth } from '../calendar';
import { recordCharge } from '../charges';
import { requireVerification } from '../offers';
import { householdBillers } from '../places';
import { connect, newId } from '../state';
import {
  activate,
  addCard,
  cancelWithoutDebt,
  home,
  maple,
  numbersIn,
  oweFees,
  payRows,
  portalRenter,
  RENT,
  renter,
  storeFunds,
  withEarlyRent,
  type Seed,
  type Subject,
} from './builders';

const number = numbersIn(212);

const people: Seed[] = [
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
    // The third argument is the number of payments to settle. A month's bill is split in two, so 1
    // leaves the second payment open and 2, as for the next person, settles the month.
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
      // Emptying the list after renter has run makes 9995 the only card, so the failed charge
      // cannot sit beside a working default.
      person.cards = [];
      const card = addCard(person, '9995', 1);
      const bill = currentBill(person, account, now);
      bill.billStatus = 'SERVICE_ISSUE';
      bill.serviceIssueCode = 'INSUFFICIENT_FUNDS';
      // Only the first payment gets the failed charge, and the second stays as it was. With slice,
      // a bill without rows simply records nothing. The status and the code of the bill are set by
      // hand above.
      rowsOf(person, bill)
        .slice(0, 1)
        .forEach((row) => recordCharge(row, card, 'FAILURE', now));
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
      // Both billers come from the shared list, so their names, categories and usual amounts
      // follow it: 14250 cents for 501 and 7999 for 503. Each gets its own connection and account,
      // and only 503 then has its two payments settled.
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
        if (biller.billerId === 503) payRows(person, account, 2, now);
      }
    },
  },
  {
    phone: number(109),
    name: 'Joy Park',
    shows: 'Pays a landlord, who has changed the rent',
    build: (person, now) => {
      const address = { ...home, addressLine1: '12 Birch Lane', addressLine2: '' };
      person.customer.address = address;
      // The card gets the new address too, so that customer, card and connection agree.
      addCard(person, '5556', 1).address = address;
      const connection = connect(person, {
        category: 'SPLIT_RENT',
        name: address.addressLine1,
        type: 'P2P',
        address,
        contactName: 'Morgan Lake',
      });
      // The account goes on with RENT, while the new amount of 210_000 cents, or $2,100, waits as
      // an unconfirmed change. The assignment replaces the whole unconfirmedChanges object.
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
      // The card is added before renter, so it is already there while the account is set up.
      addCard(person, '3220', 1);
      renter(person, now);
    },
  },
  {
    phone: number(112),
    name: 'Milo Grant',
    shows: 'Five cards, one for each outcome of a payment',
    build: (person, now) => {
      // The position decides the rank: 5556 gets 1 (default), 3220 gets 2 (backup), and the other
      // three get 10, which stands for unranked.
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
      oweFees(person, renter(person, now), 2, now);
    },
  },
  {
    phone: number(114),
    name: 'Omar Quinn',
    shows: 'Membership cancelled',
    build: (person, now) => {
      renter(person, now);
      cancelWithoutDebt(person, now);
    },
  },
  {
    phone: number(118),
    name: 'Seth Amado',
    shows: 'Pays the whole rent at once',
    build: (person, now) => {
      // Set before activate, so the partner bank is in place when the account is set up. The final
      // true is passed for this person alone, who pays the rent in one piece.
      person.customer.financialPartner = 'BLUE_RIDGE_BANK';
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
      cancelWithoutDebt(person, now);
      // Calling maple after the cancellation gives the connection for the new application, and the
      // denial goes there. The order matters, because the person must first have been a renter who
      // left.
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
      // Nothing else is set up, as the account is not to be read at all.
      person.unavailable = true;
    },
  },
  {
    phone: number(123),
    name: 'Xena Ruiz',
    shows: 'Active renter with a default and a backup card',
    build: (person, now) => {
      ['5556', '8210'].forEach((mask, index) => addCard(person, mask, index + 1));
      storeFunds(person, 5_000);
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
      // Rank 10 keeps the third card out of the default and backup places. The funds below are in
      // cents: 12_550 is $125.50.
      addCard(person, '4242', 10);
      storeFunds(person, 12_550);
      renter(person, now);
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
      person.pausedFrom = firstOfMonth(dayOf(now), 1);
      // The suspension points to the verification by the id that requireVerification returns. The
      // deadline is the last second of the day two weeks on, in UTC: a build on the 10th gives the
      // 24th at 23:59:59.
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
      // This reaches only the bills that exist at this moment, so portalRenter has to come first.
      Object.values(person.bills).forEach((bill) => (bill.orvaVozezarePayType = 'EARLY_PAY_DDA'));
    },
  },
];

/**
 * Only the mapped list is exported, so a person added above passes through withEarlyRent without
 * further work.
 */
export const renters: Subject = { title: 'Renters', people: people.map(withEarlyRent) };
