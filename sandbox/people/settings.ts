/*
 * Describes people for trying out the settings pages: canceling, deleting the account, changing
 * the property and accepting agreements. Builds start from renter, portalRenter or activeBill and
 * then adjust fees, funds, tags, agreements or the state of a connection. Two local helpers cover
 * the membership fees, one leaving two unpaid and the other adding a paid one. Besides the people,
 * the exported subject offers start links and buttons that make the server refuse an action or
 * allow it again.
 */
import { acceptAgreements } from '../agreements';
import { addMembershipFee, currentMonth, defaultCard, markPaid } from '../billing';
import { firstOfMonth } from '../calendar';
import { connectionOfBiller, type BillerAccount, type Person } from '../state';
import {
  cancelWithoutDebt,
  numbersIn,
  oweFees,
  oweSecondPayment,
  payRows,
  portalRenter,
  renter,
  type Subject,
} from './builders';
import { activeBill } from './householdBills';

/**
 * These people use 808, apart from the 212 and 512 of the other lists, so low arguments such as
 * 100 can be used again here.
 */
const number = numbersIn(808);

/**
 * The id of Finch Mobile in householdBillers; it has to change along with that list.
 */
const PHONE_BILLER = 505;

/**
 * Returns the account so that a caller can go on from it, for example to find its connection. The
 * renter is set up first, because the fees belong to that account.
 */
function oweTwoFees(person: Person, now: Date): BillerAccount {
  const account = renter(person, now);
  oweFees(person, account, 2, now);
  return account;
}

/** The month's statement then shows the fee, from which the renewal date follows. */
function payLastFee(person: Person, account: BillerAccount, now: Date): void {
  // The offset of -1 places the fee in the month before the current one. It is paid at 16:00 UTC
  // on its own due date, not at the time of the build, so the payment looks like one made on time.
  // The default card is used, so renter has to run before this helper.
  const fee = addMembershipFee(person, account, firstOfMonth(currentMonth(now), -1), now);
  markPaid(fee, defaultCard(person), `${fee.dueDate}T16:00:00.000Z`);
}

/**
 * The refuse buttons come in pairs for one action: the first sends a reason, the second an empty
 * list, which lifts the refusal. A new refusal needs its counterpart, or it cannot be undone from
 * here.
 */
export const settings: Subject = {
  title: 'Settings and agreements (flags “settings and agreements”)',
  people: [
    {
      phone: number(100),
      name: 'Łukasz Nguyễn',
      shows: 'Active renter who may cancel; his name tests the PDF agreements',
      build: (person, now) => {
        payLastFee(person, renter(person, now), now);
        person.customer.email = 'lukasz.nguyen@example.com';
        acceptAgreements(person, ['STRIPE_CONNECT_AGREEMENT']);
      },
    },
    {
      phone: number(101),
      name: 'Malia Kealoha',
      shows: 'Owes two membership fees and has not verified her email',
      build: (person, now) => {
        oweTwoFees(person, now);
        person.customer.emailVerified = false;
      },
    },
    {
      phone: number(102),
      name: 'Noa Akana',
      shows: 'Is reminded of her second payment when she cancels',
      build: (person, now) => payRows(person, renter(person, now), 1, now),
    },
    {
      phone: number(103),
      name: 'Keoni Brandt',
      shows: 'Still owes last month’s second payment when he cancels',
      build: (person, now) => oweSecondPayment(person, renter(person, now), now),
    },
    {
      phone: number(104),
      name: 'Leilani Frost',
      shows: 'Has Orva Funds left when she cancels',
      build: (person, now) => {
        renter(person, now);
        // Available and total are equal, so none of the $75 is held back. The assignment comes
        // after renter and replaces whatever funds were there.
        person.funds = { available: 7_500, total: 7_500 };
      },
    },
    {
      phone: number(105),
      name: 'Makoa Pruitt',
      shows: 'Deactivated over unpaid fees, so he cannot change his property',
      build: (person, now) => {
        // The connection is looked up by the account's id, and the lookup may find none. In that
        // case the status stays as it is and the person merely owes two fees.
        const connection = connectionOfBiller(person, oweTwoFees(person, now).id);
        if (connection) connection.status = 'DEACTIVATED';
      },
    },
    {
      phone: number(106),
      name: 'Pua Lindgren',
      shows: 'Pays a phone bill by virtual card and may remove it',
      build: (person, now) =>
        activeBill(person, now, { billerId: PHONE_BILLER, cents: 12_000, payType: 'VIRTUAL_CARD' }),
    },
    {
      phone: number(107),
      name: 'Ikaika Moss',
      shows: 'Pays in a rent portal and is asked to move to the new partner bank',
      build: (person, now) => {
        portalRenter(person, now);
        // The pay type is stored on each bill, so the bills made by portalRenter are changed one
        // by one after it has run.
        Object.values(person.bills).forEach((bill) => (bill.orvaVozezarePayType = 'EARLY_PAY_DDA'));
        person.customer.financialPartner = 'LEAD_BANK';
        person.tags = ['LEAD_TO_COLUMN_MIGRATION_CANDIDATE'];
      },
    },
    {
      phone: number(108),
      name: 'Nalani Weber',
      shows: 'Has to accept updated terms; her autopay is off',
      build: (person, now) => {
        // Autopay belongs to the account, which renter returns, and not to the person.
        renter(person, now).autopay = 'DISABLED';
        const changed = ['TERMS_AND_CONDITIONS', 'CREDIT_LINE_AGREEMENT'];
        for (const agreement of person.agreements) {
          // Going back by one makes the accepted version older than the current one: an accepted
          // version 3 becomes 2. Types not listed in changed keep their version, so only these two
          // have to be accepted again.
          if (changed.includes(agreement.type)) agreement.version -= 1;
        }
      },
    },
    {
      phone: number(109),
      name: 'Kekoa Ibarra',
      shows: 'Pays by virtual card and has to accept the card issuer’s terms',
      build: (person, now) => {
        portalRenter(person, now);
        // Assigning a new array drops any tags that were set before, so this comes last.
        person.tags = ['PATRIOT_TC_BACKFILL'];
      },
    },
    {
      phone: number(110),
      name: 'Alana Sato',
      shows: 'Has canceled and may delete her account',
      build: (person, now) => {
        // Both payments of the month are settled before the cancellation, so no rent is left open
        // that could stand in the way of deleting the account.
        payRows(person, renter(person, now), 2, now);
        cancelWithoutDebt(person, now);
      },
    },
  ],
  startLinks: [
    { label: 'Legal agreements', link: 'legal-agreements' },
    { label: 'Membership', link: 'membership' },
  ],
  buttons: [
    [
      'Refuse to cancel: payment in progress',
      'refuse',
      { action: 'cancel', reasons: ['CANCEL_BILL_NOT_ELIGIBLE'] },
    ],
    ['Allow canceling', 'refuse', { action: 'cancel', reasons: [] }],
    [
      'Refuse to delete: self-pay open',
      'refuse',
      { action: 'delete', reasons: ['SELFPAY_OFFERED'] },
    ],
    ['Allow deleting', 'refuse', { action: 'delete', reasons: [] }],
  ],
};
