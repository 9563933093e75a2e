/*
 * Builds sandbox people with trouble around a payment: failed charges, rent that was posted too
 * high or not at all, unused virtual cards, unpaid fees, delinquency and declined backup cards. A
 * seed gets an account from renter or portalRenter, and withIssue or withFailedPayment then puts a
 * service issue on the current bill. Others pay or reopen rows directly. Builders work in place on
 * the person, so payments are made before the issue or status that is meant to remain. The buttons
 * below the people inject faults or bill fields while the sandbox runs.
 */
import {
  allPayments,
  closesOn,
  currentBill,
  currentMonth,
  defaultCard,
  markPaid,
  rowsOf,
} from '../billing';
import { addDays, dayOf } from '../calendar';
import { dropBill, receive, recordCharge } from '../charges';
import { postRent } from '../postRent';
import { connect, connectionOfBiller, newId, type BillerAccount, type Person } from '../state';
import type { Bill, ProductConnection } from '../types';
import {
  activate,
  addCard,
  home,
  numbersIn,
  oweFees,
  oweSecondPayment,
  payRows,
  portalRenter,
  RENT,
  renter,
  reopen,
  type Seed,
  type Subject,
} from './builders';

const number = numbersIn(312);

/**
 * A fixed 24 hours, used to shift moments in time. Calendar dates go through addDays instead.
 */
const DAY_MS = 86_400_000;

const thisMonth = (person: Person, account: BillerAccount, now: Date) =>
  currentBill(person, account, now);

/** Puts a service issue on this month's bill. */
function withIssue(person: Person, account: BillerAccount, now: Date, fields: Partial<Bill>) {
  const bill = thisMonth(person, account, now);
  // A balance of 0 or none at all skips posting, so the person with no posted rent only gets
  // actualBalance: 0 from the assignment below.
  if (fields.actualBalance) postRent(person, account, bill, fields.actualBalance);
  // Comes after postRent, so the service issue is the status that stays. The given fields are
  // applied last and win over both, and postRent does not see them on the bill yet.
  return Object.assign(bill, { billStatus: 'SERVICE_ISSUE' }, fields);
}

function withFailedPayment(person: Person, now: Date, fields: Partial<Bill>) {
  const bill = withIssue(person, renter(person, now), now, fields);
  const [first] = rowsOf(person, bill);
  const card = defaultCard(person);
  // Charges the default card as it is once renter has run. Without a row or a card the bill still
  // carries the issue, but no failed charge.
  if (first && card) recordCharge(first, card, 'FAILURE', now);
  return bill;
}

function withFees(person: Person, now: Date, count: number): BillerAccount {
  const account = renter(person, now);
  oweFees(person, account, count, now);
  return account;
}

function setStatus(person: Person, account: BillerAccount, status: ProductConnection['status']) {
  // An account without a connection is passed over silently, since the status is then written to a
  // throwaway object.
  Object.assign(connectionOfBiller(person, account.id) ?? {}, { status });
}

/**
 * The first entry is the end of the phone number. Gaps are fine, as 109 shows, but a repeated
 * number would give two people the same phone.
 */
const seeds: [line: number, name: string, shows: string, build: Seed['build']][] = [
  [
    100,
    'Iris Bell',
    'First payment failed for insufficient funds; may ask for more time',
    (person, now) =>
      withFailedPayment(person, now, {
        serviceIssueCode: 'INSUFFICIENT_FUNDS',
        eligibleForBpExtension: true,
      }),
  ],
  [
    101,
    'Jon Hale',
    'Insufficient funds, and the deadline has been extended',
    (person, now) => {
      const bill = withFailedPayment(person, now, {
        serviceIssueCode: 'INSUFFICIENT_FUNDS',
        hasExtendedBpWindow: true,
        canPayExtendedBpWindowFlow: true,
      });
      // Moves the deadline to the latest one the bill allows, which is what an extension already
      // granted looks like.
      bill.bpEndDate = bill.maximumBpEndDate;
    },
  ],
  [
    102,
    'Kim Soto',
    'Her card is refused and has to be replaced',
    (person, now) => {
      // Added before the payment fails, because withFailedPayment charges whatever defaultCard
      // returns at that point.
      addCard(person, '0020', 1);
      withFailedPayment(person, now, {
        serviceIssueCode: 'UPDATE_DEBIT_CARD',
        eligibleForBpExtension: true,
      });
    },
  ],
  [
    103,
    'Leo Frost',
    'Posted rent is higher than estimated; he may correct it',
    (person, now) =>
      withIssue(person, renter(person, now), now, {
        serviceIssueCode: 'BALANCE_TOO_HIGH',
        actualBalance: 230_000,
      }),
  ],
  [
    104,
    'Mia Cole',
    'Posted rent is higher than estimated; her property takes no other amount',
    (person, now) => {
      const account = renter(person, now);
      // Set before the issue is built, so the restriction is already on the account when the rent
      // is posted.
      account.forbidsOverwrite = true;
      withIssue(person, account, now, {
        serviceIssueCode: 'BALANCE_TOO_HIGH',
        actualBalance: 230_000,
      });
    },
  ],
  [
    105,
    'Ned Park',
    'No rent has been posted',
    (person, now) =>
      withIssue(person, renter(person, now), now, {
        serviceIssueCode: 'ZERO_BALANCE',
        actualBalance: 0,
      }),
  ],
  [
    106,
    'Opal Wynn',
    'Early pay: the rent charged is out of range',
    (person, now) =>
      withIssue(person, portalRenter(person, now), now, {
        serviceIssueCode: 'EARLY_PAY_OUT_OF_RANGE',
        orvaVozezarePayType: 'EARLY_PAY_DDA',
        actualBalance: 245_000,
      }),
  ],
  [
    107,
    'Paul Ito',
    'Virtual card: refunded automatically, and the month is closed',
    (person, now) => {
      const account = portalRenter(person, now);
      // Pays one row and dates it 48 hours back, so that there is a payment to give back when the
      // bill is dropped.
      payRows(person, account, 1, now, new Date(now.getTime() - 2 * DAY_MS));
      const bill = thisMonth(person, account, now);
      dropBill(person, account, bill, now);
      // Written after dropBill, so that this reason is the one left on the closed bill.
      bill.serviceIssueCode = 'VC_AUTO_REFUNDED';
    },
  ],
  [
    108,
    'Quinn Ash',
    'Virtual card went unused: the first payment can be refunded',
    (person, now) => {
      const account = portalRenter(person, now);
      // Paid two days ago, so the card expired with yesterday's deadline.
      payRows(person, account, 1, now, new Date(now.getTime() - 2 * DAY_MS));
      // Follows the payment, so the issue replaces any status that payRows gave the bill. On the
      // 15th, the payment dates from the 13th and the deadline closed with the 14th.
      withIssue(person, account, now, {
        serviceIssueCode: 'OA_SETTLEMENT_PENDING',
        bpEndDate: closesOn(addDays(dayOf(now), -1)),
      });
    },
  ],
  [
    110,
    'Rita Moss',
    'One unpaid membership fee, not enforced',
    (person, now) => withFees(person, now, 1),
  ],
  [
    111,
    'Sam Reed',
    'Three enforced membership fees, autopay on',
    (person, now) => withFees(person, now, 3),
  ],
  [
    112,
    'Tess Lund',
    'Two enforced fees, autopay off, rent not posted yet',
    (person, now) => {
      const account = withFees(person, now, 2);
      account.autopay = 'DISABLED';
      // Written straight to the bill instead of through withIssue, so the rent counts as not
      // posted but the bill carries no service issue.
      thisMonth(person, account, now).actualBalance = 0;
    },
  ],
  [
    113,
    'Uma Shaw',
    'Deactivated over two unpaid fees',
    (person, now) => setStatus(person, withFees(person, now, 2), 'DEACTIVATED'),
  ],
  [
    114,
    'Vic Lowe',
    'Delinquent: an earlier second payment is outstanding',
    (person, now) => {
      const account = renter(person, now);
      // Takes second payments of earlier months. A row without a month compares as an empty string
      // and therefore counts as earlier.
      const seconds = allPayments(person, account, now).filter(
        (row) => row.category === 'REPAYMENT' && (row.billPayMonth ?? '') < currentMonth(now),
      );
      // Settles all of them and then opens the first again, so that exactly one old payment is
      // owed, however many months of history there are.
      seconds.forEach((row) => markPaid(row, defaultCard(person), now.toISOString()));
      reopen(seconds[0]);
      setStatus(person, account, 'DELINQUENT');
    },
  ],
  [
    115,
    'Wren Day',
    'Has paid $400 of her second payment',
    (person, now) => {
      const account = renter(person, now);
      payRows(person, account, 1, now);
      const [, second] = rowsOf(person, thisMonth(person, account, now));
      const card = defaultCard(person);
      // Books 40_000 cents, or $400, against the second payment. The first was paid in full
      // before, so this is the only row left partly paid.
      if (second && card) receive(person, second, card, 40_000, now);
    },
  ],
  [
    116,
    'Xena Roth',
    'Her landlord changed the rent and the address',
    (person, now) => {
      const address = { ...home, addressLine1: '48 Alder Road', addressLine2: '' };
      const connection = connect(person, {
        category: 'SPLIT_RENT',
        name: 'Alder Road',
        type: 'P2P',
        address,
        contactName: 'Dana Pike',
      });
      // The pending address repeats the current one, and the fields after the spread override it:
      // only the unit changes, from empty to “Unit 3”. The new rent is $2,150.50. The connection
      // itself keeps the old address.
      activate(person, connection, RENT, now).unconfirmedChanges = {
        rentAmountChange: { id: newId('issue'), rentAmountCents: 215_050 },
        addressChange: { ...address, id: newId('issue'), addressLine2: 'Unit 3' },
      };
    },
  ],
  [
    117,
    'Yuri Lang',
    'Pays by hand, with a card that asks for a 3-D Secure challenge',
    (person, now) => {
      addCard(person, '3155', 1);
      renter(person, now).autopay = 'DISABLED';
    },
  ],
  [
    118,
    'Zara Finch',
    'This month’s rent is paid, but a backup card was declined for the second payment',
    (person, now) => {
      addCard(person, '5556', 1);
      // The second argument ranks the cards, so this one is the backup behind the card above. It
      // is kept in a variable because the failed charge must name it, not the default card.
      const declined = addCard(person, '0002', 2);
      const account = renter(person, now);
      payRows(person, account, 1, now, new Date(now.getTime() - 2 * DAY_MS));
      const [, second] = rowsOf(person, thisMonth(person, account, now));
      if (!second) return;
      // The decline is dated yesterday, on the due date set next, and another try is planned for
      // tomorrow. The two dates are written after recordCharge so that they are the ones that
      // hold.
      recordCharge(second, declined, 'FAILURE', new Date(now.getTime() - DAY_MS));
      second.dueDate = addDays(dayOf(now), -1);
      second.nextChargeDate = addDays(dayOf(now), 1);
    },
  ],
  [
    119,
    'Abe Colby',
    'Still owes last month’s second payment',
    (person, now) => {
      oweSecondPayment(person, renter(person, now), now);
    },
  ],
];

/**
 * The same two fields that withIssue sets, for buttons that change a bill at run time. No rent is
 * posted along with them.
 */
const issue = (serviceIssueCode: string) => ({ billStatus: 'SERVICE_ISSUE', serviceIssueCode });

export const payments: Subject = {
  title: 'Payments and service issues (flags “template payments” or “legacy payments”)',
  people: seeds.map(([line, name, shows, build]) => ({ phone: number(line), name, shows, build })),
  buttons: [
    ['Fees fail after the first', 'charge-fault', { code: 'P50028', after: 1 }],
    ['Only the first fee goes with the rent', 'charge-fault', { code: 'P50030' }],
    ['Fees are paid but reactivation is refused', 'charge-fault', { code: 'Y60007' }],
    ['Installments fail after the first', 'charge-fault', { code: 'P50018', after: 1 }],
    [
      'Lose the next charge’s response',
      'failures',
      { path: 'payment/charge', dropAnswer: true, times: 1 },
    ],
    ['Bill: overdue property balance', 'bill-fields', issue('PAST_DUE_RENT')],
    ['Bill: property takes no payments', 'bill-fields', issue('ISSUE_MESSAGING')],
    ['Bill: property must be relinked', 'bill-fields', issue('RELINK_PROPERTY')],
  ],
};
