import {
  addMembershipFee,
  currentBill,
  dueDateIn,
  findBill,
  isClosed,
  isLent,
  lastMomentOf,
  owedFees,
  rowsOf,
  startFulfilment,
} from './billing';
import { addDays, atHour, dayOf, firstOfMonth } from './calendar';
import { chargeAutomatically, dropBill, isFirstPayment, reopenBill } from './charges';
import { connectionOfBiller, isBillCategory, type BillerAccount, type Person } from './state';
import type { Bill, CategoryType, Payment, ProductConnection } from './types';

/**
 * A declined first payment is tried again before the month's window closes. The last time is that
 * closing, for whoever has only joined that evening.
 */
const CHARGE_HOURS = [8, 20, 21];
const DAYS_BEFORE_RETRY = 3;
export const CARD_LIFETIME_MS = 24 * 3_600_000;

const FAILURE_CODES: Record<string, Bill['serviceIssueCode']> = {
  P50018: 'INSUFFICIENT_FUNDS',
  P50022: 'INSUFFICIENT_FUNDS',
  P50020: 'UPDATE_DEBIT_CARD',
  P50023: 'UPDATE_DEBIT_CARD',
};
const OTHER_FAILURE = 'GENERIC_PAYMENT_FAILURE';

const awaitsPayment = ({ billStatus, serviceIssueCode }: Bill): boolean =>
  billStatus === 'SCHEDULED' ||
  (billStatus === 'SERVICE_ISSUE' &&
    [...Object.values(FAILURE_CODES), OTHER_FAILURE].includes(serviceIssueCode));

/** Household bills wait until the credit line is no longer suspended. */
function isOnHold(person: Person, account: BillerAccount): boolean {
  const status = connectionOfBiller(person, account.id)?.status;
  // What a cancellation has left open was promised to still go out.
  if (status === 'CANCELED') return false;
  const isSuspended = person.connections.some(
    (connection) => connection.status === 'SUSPENDED' || connection.status === 'DELINQUENT',
  );
  return status !== 'ACTIVE' || (isSuspended && isBillCategory(account.categoryType));
}

/**
 * In a portal the customer pays, and so does whoever has been given more time. A changed rent waits
 * for the customer's answer.
 */
const isChargedAutomatically = (person: Person, account: BillerAccount, bill: Bill): boolean =>
  !isOnHold(person, account) &&
  account.autopay === 'ENABLED' &&
  account.categoryType !== 'MOVE_IN' &&
  bill.billerType !== 'ORVA_VOZEZARE' &&
  !bill.hasExtendedBpWindow &&
  !account.unconfirmedChanges.rentAmountChange &&
  awaitsPayment(bill);

const isLoanPaidByHand = (person: Person, { categoryType }: BillerAccount): boolean =>
  categoryType === 'MOVE_IN' && person.repaymentAutopay !== 'ENABLED';

/** When a payment is going to be taken by itself. One that waits for the customer has no such day. */
export function nextChargeDate(person: Person, row: Payment): string | undefined {
  const account = person.billerAccounts[row.billerAccountPublicId];
  const bill = findBill(person, row.billTransactionId);
  if (!account || !bill) return row.nextChargeDate;
  const waits = isFirstPayment(row)
    ? !isChargedAutomatically(person, account, bill)
    : isLoanPaidByHand(person, account);
  return waits ? undefined : row.nextChargeDate;
}

/** The rent that goes out after a cancellation: the customer takes over with the month that follows. */
export function findRentStillToPay(
  person: Person,
  connection: ProductConnection,
  now: Date,
): Bill | undefined {
  const account = person.billerAccounts[connection.billerConnection?.billerAccountPublicId ?? ''];
  if (account?.categoryType !== 'SPLIT_RENT' || connection.status !== 'ACTIVE') return undefined;
  const bill = currentBill(person, account, now);
  return isChargedAutomatically(person, account, bill) ? bill : undefined;
}

/** Like a first payment that is made by hand, an automatic one takes several overdue fees with it. */
function chargeEnforcedFees(person: Person, account: BillerAccount, now: Date): void {
  const fees = owedFees(person, account.id).filter(({ dueDate }) => dueDate < dayOf(now));
  if (fees.length > 1) fees.forEach((fee) => chargeAutomatically(person, fee, now));
}

/** Pays the bill on its day, with the first payment if the plan has one. */
function payBill(
  person: Person,
  account: BillerAccount,
  bill: Bill,
  now: Date,
  enforcesFees: boolean,
): void {
  if (!isChargedAutomatically(person, account, bill) || bill.actualBalance === 0) return;
  const first = rowsOf(person, bill).find(isFirstPayment);
  const isDue = (first?.dueDate ?? bill.billDueDate) <= dayOf(now);
  if (!isDue || first?.status === 'COMPLETE' || isClosed(bill, now)) return;
  if (person.hasNoDownPayment) startFulfilment(bill, now);
  const refusal = first && chargeAutomatically(person, first, now);
  if (first && !refusal && enforcesFees) chargeEnforcedFees(person, account, now);
  if (!refusal) return;
  bill.billStatus = 'SERVICE_ISSUE';
  bill.serviceIssueCode = FAILURE_CODES[refusal] ?? OTHER_FAILURE;
}

/** Second payments and membership fees need no autopay. A loan's installments do. */
function chargeRepayments(person: Person, account: BillerAccount, now: Date): void {
  if (isLoanPaidByHand(person, account)) return;
  const today = dayOf(now);
  for (const row of person.payments) {
    if (row.billerAccountPublicId !== account.id || row.nextChargeDate !== today) continue;
    const bill = findBill(person, row.billTransactionId);
    const isOwed = row.category === 'REPAYMENT' && bill && isLent(bill);
    if (!isOwed && row.category !== 'MMF') continue;
    if (chargeAutomatically(person, row, now)) {
      row.nextChargeDate = addDays(today, DAYS_BEFORE_RETRY);
    }
  }
}

/** The fee of a month falls due with its first payment, from the second month on. */
function billMembership(person: Person, account: BillerAccount, now: Date): void {
  const today = dayOf(now);
  const isDue =
    account.categoryType === 'SPLIT_RENT' &&
    (account.startMonth ?? today) < firstOfMonth(today) &&
    dueDateIn(account, today) === today;
  const isBilled = ({ billerAccountPublicId, category, dueDate }: Person['payments'][number]) =>
    billerAccountPublicId === account.id && category === 'MMF' && dueDate === today;
  if (isDue && !person.payments.some(isBilled)) addMembershipFee(person, account, today, now);
}

function chargeWhatIsDue(person: Person, now: Date, enforcesFees: boolean): void {
  for (const account of Object.values(person.billerAccounts)) {
    if (account.startMonth === undefined || account.hasNoBillYet) continue;
    const bill = currentBill(person, account, now);
    if (connectionOfBiller(person, account.id)?.status === 'ACTIVE') {
      billMembership(person, account, now);
    }
    payBill(person, account, bill, now, enforcesFees);
    chargeRepayments(person, account, now);
  }
}

/** When the first payment was made or, if the plan has none, the plan was confirmed. */
export function cardFundedAt(person: Person, bill: Bill): string | undefined {
  const first = rowsOf(person, bill).find(isFirstPayment);
  if (first) return first.status === 'COMPLETE' ? first.completionDate : undefined;
  return ['PROCESSING', 'COMPLETE'].includes(bill.billStatus) ? bill.latestBillPullTime : undefined;
}

/** Whether a virtual card is paid for but not used yet. Its customer loses it with the membership. */
export const hasUnusedCard = (person: Person, category?: CategoryType): boolean =>
  Object.entries(person.bills).some(
    ([key, { billStatus, orvaVozezarePayType }]) =>
      billStatus === 'PROCESSING' &&
      orvaVozezarePayType === 'VIRTUAL_CARD' &&
      (!category || person.billerAccounts[key.split('|')[0] ?? '']?.categoryType === category),
  );

/** The virtual card of a bill goes back unused, or its month ends without a first payment. */
function endBill(
  person: Person,
  account: BillerAccount,
  bill: Bill,
  hasEnded: (time: string) => boolean,
  now: Date,
): void {
  const first = rowsOf(person, bill).find(isFirstPayment);
  if (bill.billStatus === 'PROCESSING' && bill.orvaVozezarePayType === 'VIRTUAL_CARD') {
    const fundedAt = Date.parse(cardFundedAt(person, bill) ?? '');
    if (!fundedAt || !hasEnded(new Date(fundedAt + CARD_LIFETIME_MS).toISOString())) return;
    const isOver =
      isClosed(bill, now) || connectionOfBiller(person, account.id)?.status === 'CANCELED';
    (isOver ? dropBill : reopenBill)(person, account, bill, now);
    bill.serviceIssueCode = 'VC_AUTO_REFUNDED';
    return;
  }
  const isUnpaid = bill.billStatus === 'SCHEDULED' || bill.billStatus === 'SERVICE_ISSUE';
  if (!isUnpaid || first?.status === 'COMPLETE') return;
  if (!hasEnded(lastMomentOf(bill))) return;
  dropBill(person, account, bill, now);
}

function updateBills(person: Person, since: Date, now: Date): void {
  const isNews = (time: string) => new Date(time) >= since && new Date(time) < now;
  for (const [key, bill] of Object.entries(person.bills)) {
    const account = person.billerAccounts[key.split('|')[0] ?? ''];
    if (!account || account.categoryType === 'MOVE_IN') continue;
    if (isNews(bill.bpStartDate ?? '') && bill.billStatus === 'SCHEDULED') {
      bill.actualBalance ||= bill.estimatedBalance;
    }
    endBill(person, account, bill, isNews, now);
  }
}

/** Lets everything that has fallen due since the person was last seen happen on its day. */
export function letTimePass(person: Person, now: Date, enforcesFees = false): void {
  // Whoever is first seen in the evening has been charged that day like everybody else.
  const noon = new Date(atHour(dayOf(now), 12));
  let since = person.lastSeen ?? (noon < now ? noon : now);
  if (since > now) return;
  for (let day = dayOf(since); day <= dayOf(now); day = addDays(day, 1)) {
    for (const hour of CHARGE_HOURS) {
      const at = new Date(atHour(day, hour));
      if (at <= since || at > now) continue;
      updateBills(person, since, at);
      chargeWhatIsDue(person, at, enforcesFees);
      since = at;
    }
  }
  updateBills(person, since, now);
  person.lastSeen = now;
}
