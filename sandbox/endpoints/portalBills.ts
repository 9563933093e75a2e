/*
 * Answers questions about bills that are paid in the biller's portal, by virtual card or by bank
 * account details, and offers switches that push such bills on to their next stage. The two
 * handlers work out their answer from the bill and the clock at each call. The switches look the
 * person up through personNamed and change bills in place, so the next answer shows the new stage.
 * A card counts as ready while its bill is funded and neither finished, refused nor past its
 * deadline.
 */
import {
  currentBill,
  currentMonthOf,
  defaultCard,
  findBill,
  markPaid,
  rowsOf,
  startFulfilment,
} from '../billing';
import { recordCharge, reopenBill } from '../charges';
import { ApiError } from '../errors';
import { CARD_LIFETIME_MS, cardFundedAt } from '../passingTime';
import { billKey, type Person } from '../state';
import type { Bill } from '../types';
import type { Call, Handlers } from '../wire';
import { personNamed, type Switch } from './admin';

/**
 * Undefined when the bill has no such row, so callers test the result before they touch it.
 */
const firstPaymentOf = (person: Person, bill: Bill) =>
  rowsOf(person, bill).find(({ category }) => category === 'DOWN_PAYMENT');

/** This month's bills that the user pays in the biller's portal in one of these ways. */
const portalBills = (person: Person, now: Date, ...payTypes: Bill['orvaVozezarePayType'][]) =>
  Object.values(person.billerAccounts)
    .map((account) => ({ account, bill: currentBill(person, account, now) }))
    .filter(({ bill }) => payTypes.includes(bill.orvaVozezarePayType));

export const portalBillHandlers = {
  getVirtualCardDetailsV3: ({ person, query, origin, now }) => {
    // A bill that is not found leaves fundedAt undefined too, so the check below gives an empty
    // answer instead of an error, and bill is known to exist after it.
    const bill = findBill(person, query('billTransactionId') ?? '');
    const fundedAt = bill && cardFundedAt(person, bill);
    // After a refund the card stays locked.
    if (!fundedAt || bill.billStatus === 'NOT_COVERED') return {};
    // The card is withdrawn when the deadline passes without a payment.
    if (bill.serviceIssueCode === 'OA_SETTLEMENT_PENDING') return {};
    // Tested before the expiry is worked out, so a used card carries no expiry fields. The whole
    // bill counts as spent.
    if (bill.billStatus === 'COMPLETE') {
      return { status: 'USED', usedBalanceCents: bill.actualBalance, remainingBalanceCents: 0 };
    }
    // Counted from the funding, not from this call. With a lifetime of 60,000 ms, a card funded
    // 20,000 ms ago has 40,000 left; after 70,000 ms the answer is 0, not -10,000.
    const expiresAt = Date.parse(fundedAt) + CARD_LIFETIME_MS;
    return {
      embeddedLithicUrl: `${origin}/virtual-card`,
      status: 'READY',
      usedBalanceCents: 0,
      remainingBalanceCents: bill.actualBalance,
      timeToExpiryMs: Math.max(expiresAt - now().getTime(), 0),
      expirationDateTime: new Date(expiresAt).toISOString(),
    };
  },
  getDdaDetails: ({ person, query, now }) => {
    // An id in the query is enough and is not looked up. Without one, exactly one of this month's
    // bills must be paid this way: none or two give NOT_READY.
    const isUnambiguous =
      query('billTransactionId') ||
      portalBills(person, now(), 'EARLY_PAY_DDA', 'STANDARD_DDA').length === 1;
    if (!isUnambiguous) return { status: 'NOT_READY' };
    // The agreement alone decides which of the two fixed account numbers is shown; the routing
    // number stays the same.
    const hasMovedBanks = person.agreements.some(({ type }) => type === 'COLUMN_DDA_AGREEMENT');
    return {
      status: 'READY',
      ddaDetails: {
        accountNumber: hasMovedBanks ? '000987654321' : '000123456789',
        routingNumber: '110000000',
      },
    };
  },
} satisfies Partial<Handlers>;

/**
 * Takes the first match in the order of billerAccounts and throws when there is none, so the
 * switches below change nothing without a funded card. Once a bill has left PROCESSING, a repeated
 * call passes over it.
 */
async function fundedCard(call: Call) {
  const person = await personNamed(call);
  for (const { account, bill } of portalBills(person, call.now(), 'VIRTUAL_CARD')) {
    if (cardFundedAt(person, bill) && bill.billStatus === 'PROCESSING') {
      return { person, account, bill };
    }
  }
  throw new ApiError('G20000', 'This person has no card that is ready to use.');
}

export const portalBillSwitches: Record<string, Switch> = {
  'use-card': async (call) => {
    const { person, bill } = await fundedCard(call);
    bill.billStatus = 'COMPLETE';
    const first = firstPaymentOf(person, bill);
    if (first) first.availableActions = [];
  },
  'expire-card': async (call) => {
    const { person, account, bill } = await fundedCard(call);
    reopenBill(person, account, bill, call.now());
    bill.serviceIssueCode = 'VC_AUTO_REFUNDED';
  },
  /** The first call submits the bill, and the second collects the first payment. */
  'biller-collects': async (call) => {
    const person = await personNamed(call);
    const now = call.now();
    for (const { bill } of portalBills(person, now, 'EARLY_PAY_DDA')) {
      if (bill.billStatus === 'SCHEDULED') {
        startFulfilment(bill, now);
        // Keeps the two stages apart: without it the bill would be submitted and completed in one
        // call.
        continue;
      }
      const first = firstPaymentOf(person, bill);
      const card = defaultCard(person);
      // A row that is already COMPLETE is not charged again.
      if (first && card && first.status !== 'COMPLETE') {
        recordCharge(first, card, 'SUCCESS', now);
        markPaid(first, card, now.toISOString());
        first.availableActions = [];
      }
      bill.billStatus = 'COMPLETE';
    }
  },
  'bill-posts': async (call) => {
    const person = await personNamed(call);
    for (const account of Object.values(person.billerAccounts)) {
      // Cleared for every account, also for those whose bill is left alone below.
      account.hasNoBillYet = false;
      const key = billKey(account.id, currentMonthOf(person, account, call.now()));
      // Read before the delete, because the pay type goes with the old bill and has to be put on
      // its successor.
      const payType = person.bills[key]?.orvaVozezarePayType;
      // A month without a bill gives undefined here and is skipped as well.
      if (person.bills[key]?.billStatus !== 'NOT_COVERED') continue;
      delete person.bills[key];
      currentBill(person, account, call.now()).orvaVozezarePayType = payType;
    }
  },
};
