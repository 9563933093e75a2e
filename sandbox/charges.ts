import {
  allPayments,
  defaultCard,
  dueRowsOf,
  feePart,
  findBill,
  isLent,
  isRefunded,
  listRefunded,
  markPaid,
  startFulfilment,
} from './billing';
import { dayOf } from './calendar';
import { ApiError } from './errors';
import { billFeeTitle, paymentRow } from './paymentRow';
import {
  connectionOfBiller,
  newId,
  type BillerAccount,
  type Person,
  type SandboxState,
} from './state';
import { chargeOutcome } from './testCards';
import type { Bill, Payment, ProductConnection, Transaction, WalletCard } from './types';

export interface ChargeReply {
  stripe3dsRequired: boolean;
  stripeChallengeUrl?: string;
  stripe3dsAuthId?: number;
}

const messages: Record<string, string> = {
  P50017: 'The card was declined.',
  P50018: 'The card has insufficient funds.',
  P50020: 'The card has to be replaced.',
  P50027: 'The property is not accepting payments.',
  P50022: 'The card has insufficient funds.',
  P50025: 'The card issuer declined the authentication.',
};

export const owed = (row: Payment): number => row.totalAmountCents - row.totalAmountPaidCents;

export const isFirstPayment = ({ category }: Payment): boolean =>
  category === 'DOWN_PAYMENT' || category === 'ADDITIONAL_DOWN_PAYMENT';

/** Nothing has been lent yet that the row could repay. */
export const awaitsFirstPayment = (person: Person, row: Payment): boolean =>
  row.category === 'REPAYMENT' &&
  person.payments.some(
    ({ billTransactionId, category, status }) =>
      billTransactionId === row.billTransactionId &&
      category === 'DOWN_PAYMENT' &&
      status !== 'COMPLETE',
  );

export function recordCharge(
  payment: Payment,
  card: WalletCard,
  transactionStatus: Transaction['transactionStatus'],
  now: Date,
  amountCents = owed(payment),
): void {
  payment.transactions.push({
    dtCreated: now.toISOString(),
    transactionDate: now.toISOString(),
    completionDate: transactionStatus === 'SUCCESS' ? now.toISOString() : undefined,
    amountCents,
    transactionStatus,
    transactionType: 'CHARGE',
    paymentMethodType: card.cardType === 'credit' ? 'CREDIT_CARD' : 'DEBIT_CARD',
    paymentMethodId: card.cardMask,
  });
  if (transactionStatus === 'FAILURE') payment.displayItems.iconStatus = 'ALERT';
}

export const chosenCard = (person: Person, paymentMethodId: unknown): WalletCard => {
  const card =
    paymentMethodId === undefined
      ? defaultCard(person)
      : person.cards.find((entry) => entry.paymentMethodId === paymentMethodId);
  if (!card) throw new ApiError('P50020', 'There is no card to charge.');
  return card;
};

const NOTHING_PAID = { base: 0, fee: 0, funds: 0 };

/**
 * What a payment costs if this card pays what is left of it. A credit card adds to the fees of rent
 * and bills.
 */
export function pricedFor(person: Person, row: Payment, card: WalletCard | undefined): Payment {
  const [base, fee, ...others] = row.lineItems;
  const account = person.billerAccounts[row.billerAccountPublicId];
  const isFixed =
    row.status === 'COMPLETE' || person.hasNoDownPayment || account?.categoryType === 'MOVE_IN';
  if (isFixed || !account || !base || !fee) return row;
  const part = feePart(account, row.category, card);
  const paid = row.paidParts ?? NOTHING_PAID;
  const amountCents = Math.round(paid.fee + ((base.amountCents ?? 0) - paid.base) * part);
  if (amountCents === fee.amountCents) return row;
  const names = fee.processingFeePercent !== undefined && {
    processingFeePercent: part,
    displayTitle: billFeeTitle(part),
  };
  const total = row.totalAmountCents + amountCents - (fee.amountCents ?? 0);
  return {
    ...row,
    totalAmountCents: total,
    cardChargeAmount: total,
    lineItems: [base, { ...fee, ...names, amountCents }, ...others],
  };
}

export const pricedForCard = (person: Person, row: Payment, paymentMethodId: unknown): Payment =>
  paymentMethodId === undefined ? row : pricedFor(person, row, chosenCard(person, paymentMethodId));

/** Follows a change of the default card, which is the one that open payments are priced for. */
export function repriceOpenPayments(person: Person): void {
  const card = defaultCard(person);
  for (const row of person.payments) Object.assign(row, pricedFor(person, row, card));
}

/** For the endpoints that cannot hand a challenge to the app. */
export const challengeRefusal = () =>
  new ApiError('P50026', 'The card’s bank asks for an authentication.');

/** Lets such a request fail before it has changed anything. */
export function refuseFailingCard(person: Person): void {
  const outcome = chargeOutcome(chosenCard(person, undefined).cardMask);
  if (outcome === 'success') return;
  if (outcome === 'challenge' || outcome === 'challenges') throw challengeRefusal();
  throw new ApiError(outcome, messages[outcome] ?? 'The payment failed.');
}

export function openChallenge(state: SandboxState, person: Person, origin: string): ChargeReply {
  const id = ++state.sequence;
  state.challenges[id] = { personId: person.id, outcome: 'open' };
  return {
    stripe3dsRequired: true,
    stripeChallengeUrl: `${origin}/challenge/${id}`,
    stripe3dsAuthId: id,
  };
}

/** The way in which a challenge ended; each counts for one charge. */
export function closeChallenge(state: SandboxState, person: Person, authId: unknown): void {
  const challenge = state.challenges[Number(authId)];
  if (!challenge || challenge.personId !== person.id) {
    throw new ApiError('P50026', 'There is no such authentication.');
  }
  if (challenge.outcome === 'open') {
    throw new ApiError('P50026', 'The authentication was not completed.');
  }
  delete state.challenges[Number(authId)];
  if (challenge.outcome === 'declined') throw new ApiError('P50025', messages.P50025 ?? '');
}

/** Whether the user has approved the challenge of a card that is being added. */
export function endSetupChallenge(state: SandboxState, person: Person, authId: unknown): boolean {
  const challenge = state.challenges[Number(authId)];
  if (challenge?.personId !== person.id) return false;
  delete state.challenges[Number(authId)];
  return challenge.outcome === 'approved';
}

function addFunds(person: Person, amount: number): void {
  person.funds.available += amount;
  person.funds.total += amount;
}

/** Takes stored funds first, then the card. */
export function receive(
  person: Person,
  payment: Payment,
  card: WalletCard,
  amount: number,
  now: Date,
  fundPaidAmount = Math.min(person.funds.available, amount),
) {
  addFunds(person, -fundPaidAmount);
  recordCharge(payment, card, 'SUCCESS', now, amount);
  const { base, fee, funds } = payment.paidParts ?? NOTHING_PAID;
  const share = amount / owed(payment);
  const [baseCents = 0, feeCents = 0] = payment.lineItems.map(({ amountCents }) => amountCents);
  // Not in whole cents, or the fee on what is left could add one.
  payment.paidParts = {
    base: base + (baseCents - base) * share,
    fee: fee + (feeCents - fee) * share,
    funds: funds + fundPaidAmount,
  };
  payment.totalAmountPaidCents += amount;
  if (owed(payment) > 0) {
    payment.status = 'PARTIAL_PAID';
    return;
  }
  markPaid(payment, card, now.toISOString());
  payment.paymentMethod = {
    ...payment.paymentMethod,
    fundPaidAmount: payment.paidParts.funds,
    cardPaidAmount: payment.totalAmountPaidCents - payment.paidParts.funds,
  };
  const bill = findBill(person, payment.billTransactionId);
  // Rent that goes straight to the property cannot be taken back.
  if (bill?.billerType !== 'ORVA_VOZEZARE') payment.availableActions = [];
  if (bill && isFirstPayment(payment)) startFulfilment(bill, now);
}

/**
 * Charges a payment on its day: the default card, else the backup one. Stored funds are only spent
 * by hand. Returns the code of a refusal.
 */
export function chargeAutomatically(
  person: Person,
  payment: Payment,
  now: Date,
): string | undefined {
  let refusal = 'P50020';
  for (const rank of [1, 2]) {
    const card = person.cards.find(({ paymentRank }) => paymentRank === rank);
    if (!card) continue;
    const outcome = chargeOutcome(card.cardMask);
    if (outcome === 'success') {
      receive(person, payment, card, owed(payment), now, 0);
      return undefined;
    }
    recordCharge(payment, card, 'FAILURE', now);
    if (rank === 1) refusal = outcome;
  }
  return refusal;
}

/** Returns everything that was paid for a bill to where it came from. */
function refundPayments(person: Person, account: BillerAccount, bill: Bill, now: Date): Payment[] {
  const at = now.toISOString();
  const paid = dueRowsOf(person, bill).filter((row) => row.totalAmountPaidCents > 0);
  for (const payment of paid) {
    const row = paymentRow(account, bill, {
      category: 'REFUND',
      amount: payment.totalAmountPaidCents,
      dueDate: dayOf(now),
      title: 'Refund',
      ordinal: 'Refund',
      full: true,
    });
    const id = newId('refund');
    markPaid(row, defaultCard(person), at);
    const paymentMethod = payment.paymentMethod ?? row.paymentMethod;
    addFunds(person, payment.paidParts?.funds ?? 0);
    person.payments.push({ ...row, id, userPaymentPublicId: id, paymentMethod });
    payment.transactions.push({
      dtCreated: at,
      transactionDate: at,
      completionDate: at,
      amountCents: payment.totalAmountPaidCents,
      transactionStatus: 'SUCCESS',
      transactionType: 'REFUND',
    });
  }
  return paid;
}

/** Refunds a bill that can still be paid for, so that its payments are open again. */
export function reopenBill(person: Person, account: BillerAccount, bill: Bill, now: Date): void {
  const refunded = refundPayments(person, account, bill, now);
  for (const payment of refunded) {
    Object.assign(payment, {
      status: 'SCHEDULED',
      totalAmountPaidCents: 0,
      paidParts: undefined,
      completionDate: undefined,
      nextChargeDate: payment.dueDate,
      availableActions: ['PAY_NOW', 'RESCHEDULE'],
    });
    payment.displayItems.iconStatus = 'CALENDAR';
  }
  repriceOpenPayments(person);
  // A plan without a first payment is just confirmed again.
  bill.billStatus = refunded.length > 0 ? 'SERVICE_ISSUE' : 'SCHEDULED';
}

/** Orva does not pay this bill: what was paid for it is refunded, and nothing else is owed. */
export function dropBill(person: Person, account: BillerAccount, bill: Bill, now: Date): void {
  if (bill.billStatus === 'NOT_COVERED') return;
  refundPayments(person, account, bill, now);
  const rows = dueRowsOf(person, bill);
  const refunded = rows.filter(isRefunded);
  refunded.forEach((row) => Object.assign(row, listRefunded(row).at(-1)));
  person.payments = person.payments.filter((row) => !rows.includes(row) || refunded.includes(row));
  bill.billStatus = 'NOT_COVERED';
  bill.serviceIssueCode = 'NO_ISSUE';
}

/** Ends a bill's membership. What Orva has paid, or is still to pay, remains to be repaid. */
export function cancelConnection(
  person: Person,
  connection: ProductConnection,
  now: Date,
  stillToPay?: Bill,
): void {
  const account = person.billerAccounts[connection.billerConnection?.billerAccountPublicId ?? ''];
  // From then on, a month that nobody has asked for yet could no longer be told from an uncovered one.
  if (account) allPayments(person, account, now);
  connection.status = 'CANCELED';
  if (!account || account.categoryType === 'MOVE_IN') return;
  for (const [key, bill] of Object.entries(person.bills)) {
    const isKept = isLent(bill) || bill === stillToPay;
    if (key.startsWith(`${account.id}|`) && !isKept) dropBill(person, account, bill, now);
  }
}

/** Whether the membership that a payment belongs to has ended, so that no page lists it any more. */
export function hasLeft(person: Person, { billerAccountPublicId }: Payment): boolean {
  const own = connectionOfBiller(person, billerAccountPublicId);
  return (
    own?.status === 'CANCELED' &&
    !person.connections.some(
      ({ productType, categoryType, status }) =>
        productType === own.productType && categoryType !== 'MOVE_IN' && status === 'ACTIVE',
    )
  );
}

/** Charges one payment: paid at once, refused with a code, or held back by a challenge. */
export function charge(
  {
    state,
    person,
    now,
    origin,
  }: { state: SandboxState; person: Person; now: Date; origin: string },
  payment: Payment | undefined,
  request: { amount: number; paymentMethodId?: unknown; stripe3dsAuthId?: unknown },
): ChargeReply {
  if (!payment) throw new ApiError('G20000', 'There is no such payment.');
  if (payment.status === 'COMPLETE') throw new ApiError('G20000', 'This is already paid.');
  if (request.amount === 0) throw new ApiError('G20000', 'There is nothing to charge.');
  if (request.amount > owed(payment)) throw new ApiError('G20000', 'That is more than is owed.');
  const card = chosenCard(person, request.paymentMethodId);
  const outcome = chargeOutcome(card.cardMask);
  if (outcome === 'challenge' || outcome === 'challenges') {
    if (request.stripe3dsAuthId === undefined) return openChallenge(state, person, origin);
    closeChallenge(state, person, request.stripe3dsAuthId);
    if (outcome === 'challenges') return openChallenge(state, person, origin);
  } else if (outcome !== 'success') {
    recordCharge(payment, card, 'FAILURE', now, request.amount);
    throw new ApiError(outcome, messages[outcome] ?? 'The payment failed.');
  }
  receive(person, payment, card, request.amount, now);
  return { stripe3dsRequired: false };
}
