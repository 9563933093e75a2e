/*
 * Builds sandbox people whose household bills are in different states, and lists links that open
 * the app at some of those bills. A builder changes the person it is given: it adds bills through
 * activeBill or pulledBill, and in several cases then overwrites fields on the returned bill,
 * account or connection to reach the state wanted. Such changes have to follow the call that
 * creates the object. Bill ids such as ba_new tie the builders to startLinks, so an id renamed in
 * one place must be renamed in the other.
 */
import { currentBill, replan, rowsOf } from '../billing';
import { addDays, dayOf } from '../calendar';
import { recordCharge } from '../charges';
import { EVALUATION_CENTS } from '../householdBills';
import type { Person } from '../state';
import { numbersIn, payRows, portalRenter, renter, type Subject } from './builders';
import { activeBill, pulledBill } from './householdBills';

/**
 * The area code is fixed once here, so number(100) gives +16175550100 and the entries differ by
 * their last four digits.
 */
const number = numbersIn(617);

/**
 * Names and ids are paired by position: inserting an id in the middle shifts the biller behind
 * each later name.
 */
const [ELECTRIC, WATER, INTERNET, CHILDCARE, PHONE] = [501, 502, 503, 504, 505];

/**
 * The phone bill is added before the internet bill. Both results are returned so that a builder
 * can go on to change one of them, as the overdue and autopay cases do.
 */
function twoSplitBills(person: Person, now: Date) {
  return {
    phone: activeBill(person, now, { id: 'ba_phone', billerId: PHONE, cents: 12_000 }),
    internet: activeBill(person, now, { id: 'ba_internet', billerId: INTERNET, cents: 6_000 }),
  };
}

function householdOfFour(person: Person, now: Date) {
  twoSplitBills(person, now);
  activeBill(person, now, { id: 'ba_water', billerId: WATER, cents: 6_380, payInFull: true });
  pulledBill(person, { id: 'ba_new', billerId: ELECTRIC, cents: 14_200 });
}

/**
 * The name is encoded, so "Bluebonnet Electric" becomes Bluebonnet%20Electric. The id goes in as
 * it is and must hold no characters with a meaning in a query.
 */
const confirmation = (id: string, name: string) =>
  `bills/bill-connect/confirmation?billerAccountPublicId=${id}&billerName=${encodeURIComponent(name)}`;

export const billDetails: Subject = {
  title: 'Bill details and biller connections',
  people: [
    {
      phone: number(100),
      name: 'Bea Lund',
      shows: 'Two split bills, one paid in full and one still to connect',
      build: householdOfFour,
    },
    {
      phone: number(101),
      name: 'Cal Ortiz',
      shows: 'Two estimated bills paid at the provider: by virtual card and by bank account',
      build: (person, now) => {
        // Without "as const" the payType values would widen to string and lose their literal
        // types.
        const bills = [
          { id: 'ba_card', billerId: PHONE, cents: 12_000, payType: 'VIRTUAL_CARD' },
          { id: 'ba_bank', billerId: ELECTRIC, cents: 14_000, payType: 'EARLY_PAY_DDA' },
        ] as const;
        for (const seed of bills) activeBill(person, now, seed).bill.actualBalance = 0;
      },
    },
    {
      phone: number(102),
      name: 'Dev Shah',
      shows: 'A bill paid from the bank account that came in well above its estimate',
      build: (person, now) => {
        const { account, bill } = activeBill(person, now, {
          id: 'ba_bank',
          billerId: ELECTRIC,
          cents: 14_000,
          payType: 'EARLY_PAY_DDA',
        });
        // The bill comes in 3_550 cents above the 14_000 estimated. replan is passed the account
        // but not the new amount, so the balance has to be on the bill before that call.
        bill.actualBalance = 17_550;
        replan(person, account, now);
      },
    },
    {
      phone: number(103),
      name: 'Eli Marsh',
      shows: 'The phone bill’s second payment is past due, the internet bill’s first has failed',
      build: (person, now) => {
        const { phone, internet } = twoSplitBills(person, now);
        payRows(person, phone.account, 1, now);
        const today = dayOf(now);
        // Skips the first row, which payRows has just paid, and takes the second. Its due date
        // becomes yesterday and its next charge tomorrow, so it is past due with a retry still
        // ahead.
        const [, overdue] = rowsOf(person, phone.bill);
        if (overdue) {
          overdue.dueDate = addDays(today, -1);
          overdue.nextChargeDate = addDays(today, 1);
        }

        const [failed] = rowsOf(person, internet.bill);
        const [card] = person.cards;
        if (failed && card) {
          // The failed charge is recorded first, so that the status and dates assigned below win
          // over whatever recording it leaves on the row.
          recordCharge(failed, card, 'FAILURE', now);
          // Due today, so that it is tried again as soon as the bills tab says.
          Object.assign(failed, { status: 'PENDING', dueDate: today, nextChargeDate: today });
        }
        internet.bill.serviceIssueCode = 'INSUFFICIENT_FUNDS';
      },
    },
    {
      phone: number(104),
      name: 'Fay Quinn',
      shows: 'Four bills to connect: denied, pay in full only, undecided, and a slow schedule',
      build: (person, now) => {
        activeBill(person, now, { id: 'ba_phone', billerId: PHONE, cents: 12_000 });
        const billerIds = [ELECTRIC, WATER, INTERNET, CHILDCARE];
        // The position of an outcome picks its biller, with ELECTRIC for any beyond the fourth,
        // and its cents are added to 9_000. Reordering the outcomes would pair the bills with
        // other billers than the names in the start links, and renaming one would change its ba_
        // id.
        Object.entries(EVALUATION_CENTS).forEach(([outcome, cents], index) =>
          pulledBill(person, {
            id: `ba_${outcome}`,
            billerId: billerIds[index] ?? ELECTRIC,
            cents: 9_000 + cents,
          }),
        );
      },
    },
    {
      phone: number(105),
      name: 'Gus Hale',
      shows: 'Pays rent in a portal from the bank account, and may switch to the card',
      build: (person, now) => {
        const account = portalRenter(person, now);
        currentBill(person, account, now).orvaVozezarePayType = 'EARLY_PAY_DDA';
      },
    },
    {
      phone: number(106),
      name: 'Hana Cole',
      shows: 'Rent and two split bills; the internet bill is paid by hand',
      build: (person, now) => {
        renter(person, now);
        // Autopay is switched off on the internet account alone; the phone account keeps what
        // activeBill gave it.
        twoSplitBills(person, now).internet.account.autopay = 'DISABLED';
      },
    },
    {
      phone: number(107),
      name: 'Ira Webb',
      shows: 'A virtual card bill without a first payment (needs the flag fe-full-orva-oct-bp)',
      build: (person, now) => {
        // This is set on the person, not on the bill, and before activeBill, so that it is already
        // in place while the bill is set up.
        person.hasNoDownPayment = true;
        activeBill(person, now, {
          id: 'ba_card',
          billerId: PHONE,
          cents: 12_000,
          payType: 'VIRTUAL_CARD',
        });
      },
    },
    {
      phone: number(108),
      name: 'Jo Lund',
      shows: 'Bea’s bills and a suspended one, on which nothing is owed',
      build: (person, now) => {
        householdOfFour(person, now);
        const care = activeBill(person, now, { id: 'ba_care', billerId: CHILDCARE, cents: 82_000 });
        // The bill is set up as an active one first, then its connection is suspended.
        care.connection.status = 'SUSPENDED';
      },
    },
  ],
  startLinks: [
    {
      label: 'Bea Lund: connect a further bill',
      link: confirmation('ba_new', 'Bluebonnet Electric'),
    },
    {
      label: 'Bea Lund: the same from the terms',
      link: `bills/bill-connect/bill-connect-terms?billerAccountPublicId=ba_new&billerName=Bluebonnet%20Electric&billerId=${ELECTRIC}&aggregateId=agg-${ELECTRIC}`,
    },
    {
      label: 'Bea Lund: history of the internet bill',
      link: 'multi-biller/bill-history?billerAccountPublicId=ba_internet',
    },
    { label: 'Fay Quinn: denied', link: confirmation('ba_denied', 'Bluebonnet Electric') },
    {
      label: 'Fay Quinn: pay in full only',
      link: confirmation('ba_payInFullOnly', 'Clearwater Utilities'),
    },
    { label: 'Fay Quinn: undecided', link: confirmation('ba_pending', 'Lark Internet') },
    {
      label: 'Fay Quinn: slow schedule',
      link: confirmation('ba_lateRows', 'Little Acorns Childcare'),
    },
  ],
};
