import { formatBrand } from '@qvo/features/paymentMethods/formatBrand';

import { addDays, atHour, dayInMonth, dayOf, firstOfMonth, isPlainDate } from './calendar';
import { interestStartsOn, withInterest } from './interest';
import { chosenMoveInPlan, moveInPlans } from './moveIn';
import { halfInDollars } from './offers';
import { billFeeTitle, FEES, paymentRow } from './paymentRow';
import { householdBillers } from './places';
import {
  billKey,
  connectionOfBiller,
  isBillCategory,
  type BillerAccount,
  type Person,
} from './state';
import type { Bill, Offer, Payment, PaymentCategory, Transaction, WalletCard } from './types';
import { planWithoutDownPayment } from './zeroDownPayment';

/** Paid rent reaches the property after a moment, so that both states can be seen. */
const SETTLING_MS = 60_000;

/** A bill-pay period is the calendar month in which its bill is due, named by its first day. */
export const currentMonth = (now: Date): string => firstOfMonth(dayOf(now));

/** Early enough for the start to fall on the same day in Honolulu, and late enough for Tokyo. */
const OPENING_HOUR = 6;
const CLOSING_HOUR = 21;
/** First payments are taken from the opening of a month's window to its closing. */
export const opensOn = (date: string): string => atHour(date, OPENING_HOUR);
export const closesOn = (date: string): string => atHour(date, CLOSING_HOUR);

/** How long rent that was paid in a portal can take to arrive. */
const DAYS_TO_POST = 3;

/** Rent that is paid from the bank account may still arrive after the window's last day. */
export const lastMomentOf = (bill: Bill): string =>
  bill.orvaVozezarePayType === 'EARLY_PAY_DDA'
    ? closesOn(addDays(bill.bpEndDate, DAYS_TO_POST))
    : bill.bpEndDate;

export const isClosed = (bill: Bill, now: Date): boolean =>
  Date.parse(lastMomentOf(bill)) < now.getTime();

const MEMBERSHIP_FEE = 1499;

export const defaultCard = (person: Person): WalletCard | undefined =>
  person.cards.find((card) => card.paymentRank === 1);

export const offerOf = (person: Person, account: BillerAccount): Offer | undefined => {
  const offerId = connectionOfBiller(person, account.id)?.offerId;
  return offerId === undefined ? undefined : person.offers[offerId];
};

const MIN_DAYS_BETWEEN_PAYMENTS = 7;

/** The fee on each payment of a household bill, and what a credit card adds to it. */
export function householdFees({ billerId, hasNoFee }: BillerAccount) {
  const biller = householdBillers.find((entry) => entry.billerId === billerId);
  return hasNoFee || biller?.noFee
    ? { processing: 0, creditCard: 0 }
    : { processing: FEES.householdBill, creditCard: FEES.creditCard };
}

/** The part of a payment's amount that is added as its fee, by this card. */
export function feePart(
  account: BillerAccount,
  category: PaymentCategory,
  card: WalletCard | undefined,
): number {
  const { processing, creditCard } = isBillCategory(account.categoryType)
    ? householdFees(account)
    : {
        processing: category === 'REPAYMENT' ? FEES.draw : FEES.processing,
        creditCard: FEES.creditCard,
      };
  return processing + (card?.cardType === 'credit' ? creditCard : 0);
}

/** Both payments of a household bill carry the same fee. */
function planHouseholdBill(
  person: Person,
  account: BillerAccount,
  offer: Offer,
  bill: Pick<Bill, 'billDueDate' | 'billTransactionId'>,
  amount: number,
): Payment[] {
  const second = Math.min(offer.creditUtilizationAmount ?? 0, halfInDollars(amount));
  const full = second === 0;
  const part = feePart(account, 'DOWN_PAYMENT', defaultCard(person));
  const fee = {
    lineItemType: 'PROCESSING_FEE',
    displayTitle: billFeeTitle(part),
    part,
  } as const;
  const repaymentIn = (months: number) =>
    dayInMonth(firstOfMonth(bill.billDueDate, months), offer.repaymentDay);
  const earliest = addDays(bill.billDueDate, MIN_DAYS_BETWEEN_PAYMENTS);

  const first = paymentRow(account, bill, {
    category: 'DOWN_PAYMENT',
    amount: amount - second,
    dueDate: bill.billDueDate,
    title: full ? 'Payment' : 'First payment',
    ordinal: '1st payment',
    full,
    fee,
  });
  const repayment = paymentRow(account, bill, {
    category: 'REPAYMENT',
    amount: second,
    dueDate: [0, 1].map(repaymentIn).find((date) => date >= earliest) ?? repaymentIn(2),
    title: 'Second payment',
    ordinal: '2nd payment',
    full,
    fee,
  });
  return full ? [first] : [first, repayment];
}

/** The rows that an offer gives for one bill: a first and a second payment, or one for all of it. */
export function planPayments(
  person: Person,
  account: BillerAccount,
  offer: Offer,
  bill: Pick<Bill, 'billDueDate' | 'billTransactionId'>,
  amount: number,
): Payment[] {
  if (account.categoryType === 'MOVE_IN') return chosenMoveInPlan(account, offer, bill, amount);
  if (person.hasNoDownPayment) return planWithoutDownPayment(account, bill, amount);
  if (isBillCategory(account.categoryType))
    return planHouseholdBill(person, account, offer, bill, amount);
  const card = defaultCard(person);
  const second = Math.min(offer.creditUtilizationAmount ?? 0, halfInDollars(amount));
  const first = paymentRow(account, bill, {
    category: 'DOWN_PAYMENT',
    amount: amount - second,
    dueDate: bill.billDueDate,
    title: second > 0 ? 'First payment' : 'Payment',
    ordinal: '1st payment',
    full: second === 0,
    fee: {
      lineItemType: 'PROCESSING_FEE',
      displayTitle: 'Bill payment fee',
      part: feePart(account, 'DOWN_PAYMENT', card),
    },
  });
  if (second === 0) return [first];
  const isSameMonth = dayInMonth(bill.billDueDate, offer.repaymentDay) > bill.billDueDate;
  const repayment = paymentRow(account, bill, {
    category: 'REPAYMENT',
    amount: second,
    dueDate: dayInMonth(firstOfMonth(bill.billDueDate, isSameMonth ? 0 : 1), offer.repaymentDay),
    title: 'Second payment',
    ordinal: '2nd payment',
    full: false,
    fee: {
      lineItemType: 'DRAW_FEE',
      displayTitle: 'Bill payment fee',
      part: feePart(account, 'REPAYMENT', card),
    },
  });
  return [first, person.paysInterest ? withInterest(repayment) : repayment];
}

/** The fee is charged on the day of the month's first payment. */
const membershipRow = (
  account: BillerAccount,
  bill: Pick<Bill, 'billDueDate' | 'billTransactionId'>,
  month: string,
): Payment =>
  paymentRow(account, bill, {
    category: 'MMF',
    amount: MEMBERSHIP_FEE,
    dueDate: dueDateIn(account, month),
    title: 'Membership fee',
    ordinal: 'Membership fee',
    full: true,
  });

/** What every month is going to cost under an offer. */
export const planMonth = (
  person: Person,
  account: BillerAccount,
  offer: Offer,
  bill: Pick<Bill, 'billDueDate' | 'billTransactionId'>,
  amount: number,
): Payment[] =>
  account.categoryType === 'MOVE_IN'
    ? moveInPlans(account, offer, bill, amount)
    : [
        ...planPayments(person, account, offer, bill, amount),
        membershipRow(account, bill, firstOfMonth(bill.billDueDate, 1)),
      ];

const isCovered = (person: Person, account: BillerAccount, month: string): boolean => {
  const status = connectionOfBiller(person, account.id)?.status;
  const runs = status !== 'CANCELED' && status !== 'DEACTIVATED' && status !== 'INACTIVE';
  if (account.startMonth === undefined || !runs) return false;
  if (person.pausedFrom && month >= person.pausedFrom) return false;
  // One moves in once.
  return account.categoryType === 'MOVE_IN'
    ? month === account.startMonth
    : month >= account.startMonth;
};

/** The bill's own payments, without the membership fees that fall into its month. */
export const rowsOf = (person: Person, bill: Bill): Payment[] =>
  person.payments.filter(
    (row) => row.billTransactionId === bill.billTransactionId && row.category !== 'MMF',
  );

/** What the customer pays for a bill, without what has been refunded. */
export const dueRowsOf = (person: Person, bill: Bill): Payment[] =>
  rowsOf(person, bill).filter(({ category }) => category !== 'REFUND');

export const openRows = (person: Person): Payment[] =>
  person.payments.filter((row) => row.category !== 'MMF' && row.status !== 'COMPLETE');

/** What is still to be paid of earlier months. */
export const openFromBefore = (
  person: Person,
  account: BillerAccount,
  bill: Bill,
  now: Date,
): Payment[] =>
  allPayments(person, account, now).filter(
    (row) =>
      row.category === 'REPAYMENT' &&
      row.status !== 'COMPLETE' &&
      (row.billPayMonth ?? '') < bill.billDueDate,
  );

export const paymentMethodOf = (card: WalletCard): Payment['paymentMethod'] => ({
  paymentMethodId: card.cardMask,
  paymentMethodType: card.cardType,
  cardBrand: card.brand,
  cardBrandDisplayText: formatBrand(card.brand),
});

export function markPaid(payment: Payment, card: WalletCard | undefined, at: string): void {
  payment.status = 'COMPLETE';
  payment.totalAmountPaidCents = payment.totalAmountCents;
  payment.completionDate = at;
  payment.nextChargeDate = undefined;
  payment.availableActions = payment.category === 'DOWN_PAYMENT' ? ['CAN_REFUND'] : [];
  payment.displayItems.iconStatus = 'CHECK';
  if (card) payment.paymentMethod = paymentMethodOf(card);
}

const EARLY_DUE_DAY = 5;
const LAST_DAY = 31;

/** Rent keeps the day that it gets at first. Once the 5th has passed, that is the month's last day, so that a new renter can still pay. */
function settleDueDay(person: Person, account: BillerAccount, now: Date): void {
  if (account.categoryType === 'MOVE_IN') return;
  const isEarly =
    person.isRentDueEarly &&
    account.categoryType === 'SPLIT_RENT' &&
    now.getTime() <= Date.parse(closesOn(dayInMonth(dayOf(now), EARLY_DUE_DAY)));
  account.dueDay ??= isEarly ? EARLY_DUE_DAY : LAST_DAY;
}

export const dueDateIn = (account: BillerAccount, month: string): string =>
  dayInMonth(month, account.dueDay ?? LAST_DAY);

/** A first payment that has not been made, in a window that is still open, keeps its month current. */
const isRunning = (bill: Bill, now: Date): boolean =>
  settle(bill, now).billStatus === 'PROCESSING' ||
  (['SCHEDULED', 'SERVICE_ISSUE'].includes(bill.billStatus) && !isClosed(bill, now));

/** Follows the last rent that another membership has paid, or still pays after its cancellation. */
function firstMonthToPay(person: Person, account: BillerAccount, from: string): string {
  if (account.categoryType !== 'SPLIT_RENT') return from;
  const followsPaid = Object.entries(person.bills)
    .filter(([key, bill]) => {
      const former = person.billerAccounts[key.split('|')[0] ?? ''];
      if (former?.categoryType !== 'SPLIT_RENT') return false;
      const hasLeft = connectionOfBiller(person, former.id)?.status === 'CANCELED';
      return isLent(bill) || (hasLeft && bill.billStatus !== 'NOT_COVERED');
    })
    .map(([, { billDueDate }]) => firstOfMonth(billDueDate, 1));
  return followsPaid.reduce((latest, month) => (month > latest ? month : latest), from);
}

/** Household bills that are due early in a month are listed before it begins. */
const DAYS_LISTED_AHEAD = 14;

/** The month that the account's bill is at. */
export function currentMonthOf(person: Person, account: BillerAccount, now: Date): string {
  const month = currentMonth(now);
  if (account.categoryType === 'MOVE_IN') return account.startMonth ?? month;
  if (account.startMonth === undefined) {
    if (account.firstDueDate) return firstOfMonth(account.firstDueDate);
    settleDueDay(person, account, now);
    // Who joins after a month's last payments, or with its rent paid, begins with a later one.
    const isLate = Date.parse(closesOn(dueDateIn(account, month))) < now.getTime();
    return firstMonthToPay(person, account, firstOfMonth(month, isLate ? 1 : 0));
  }
  if (account.startMonth > month) return account.startMonth;
  const last = person.bills[billKey(account.id, firstOfMonth(month, -1))];
  if (last && isRunning(last, now)) return firstOfMonth(month, -1);
  // The bills tab shows one month of a bill. The next one takes its place after a missed one, or in
  // time before it falls due.
  const bill = isBillCategory(account.categoryType) && person.bills[billKey(account.id, month)];
  if (!bill || isRunning(bill, now)) return month;
  const next = firstOfMonth(month, 1);
  const isMissed = bill.billStatus === 'NOT_COVERED' && isClosed(bill, now);
  const isNextSoon = dueDateIn(account, next) <= addDays(dayOf(now), DAYS_LISTED_AHEAD);
  return isMissed || isNextSoon ? next : month;
}

export const currentBill = (person: Person, account: BillerAccount, now: Date): Bill =>
  billOf(person, account, currentMonthOf(person, account, now), now);

/** The bill that a date belongs to; without one, the current bill. */
export const billOn = (person: Person, account: BillerAccount, date: unknown, now: Date): Bill =>
  isPlainDate(date)
    ? billOf(person, account, firstOfMonth(date), now)
    : currentBill(person, account, now);

/** The bill of a month. A covered one is kept, with its payment rows, from when it is first asked for. */
export function billOf(person: Person, account: BillerAccount, asked: string, now: Date): Bill {
  // A move-in loan has one bill for as long as it runs.
  const month = (account.categoryType === 'MOVE_IN' && account.startMonth) || asked;
  const key = billKey(account.id, month);
  const known = person.bills[key];
  if (known) return settle(known, now);

  const today = dayOf(now);
  settleDueDay(person, account, now);
  const isNew = account.firstDueDate !== undefined && firstOfMonth(account.firstDueDate) === month;
  // A loan is taken with its first payment.
  const isLoan = account.categoryType === 'MOVE_IN' && account.dueDay === undefined;
  const dueDate = isNew ? account.firstDueDate! : isLoan ? today : dueDateIn(account, month);
  const payType = householdBillers.find(({ billerId }) => billerId === account.billerId)?.payType;
  const offer = offerOf(person, account);
  const connection = connectionOfBiller(person, account.id);
  const covered = isCovered(person, account, month);
  const amount = offer?.estimatedBillAmountCent ?? 0;
  const billerType = connection?.billerConnection?.billerType ?? 'DIRECT_INTEGRATION';
  // Household bills are listed, and can be paid, before their month begins.
  const isPosted = isNew || isBillCategory(account.categoryType) || month <= today;
  const earlier = Object.entries(person.bills).find(([other]) =>
    other.startsWith(`${account.id}|`),
  );
  const bill: Bill = {
    billStatus: covered || connection?.status === 'PENDING' ? 'SCHEDULED' : 'NOT_COVERED',
    billerType,
    orvaVozezarePayType:
      billerType === 'ORVA_VOZEZARE'
        ? (earlier?.[1].orvaVozezarePayType ?? payType ?? 'VIRTUAL_CARD')
        : undefined,
    serviceIssueCode: 'NO_ISSUE',
    actualBalance: covered && isPosted ? amount : 0,
    estimatedBalance: amount,
    billDueDate: dueDate,
    bpStartDate: opensOn(isNew && today < month ? today : month),
    bpEndDate: closesOn(dueDate),
    maximumBpEndDate: closesOn(addDays(dueDate, 5)),
    hasExtendedBpWindow: false,
    eligibleForBpExtension: false,
    canPayExtendedBpWindowFlow: false,
    billTransactionId: `bill_${account.id}_${month}`,
    statementCutoffDate: person.paysInterest ? interestStartsOn(dueDate) : addDays(dueDate, -5),
    latestBillPullTime: now.toISOString(),
  };
  if (isNew) {
    // A new bill can be paid, also if its day has just passed.
    const lastDays = [dueDate, today, addDays(today, 1)].map(closesOn);
    bill.bpEndDate = lastDays.find((end) => Date.parse(end) > now.getTime()) ?? bill.bpEndDate;
  }
  // A month that went by while the renter was suspended stays uncovered.
  if (person.pausedFrom && isClosed(bill, now)) person.bills[key] = bill;
  if (!covered || !offer) return bill;

  person.bills[key] = bill;
  const rows = planPayments(person, account, offer, bill, amount);
  person.payments.push(...rows);
  if (!isNew && dueDate < today) {
    rows
      .filter((row) => row.dueDate < today)
      .forEach((row) => markPaid(row, defaultCard(person), `${row.dueDate}T15:00:00.000Z`));
    bill.billStatus = 'COMPLETE';
  }
  return bill;
}

const settle = (bill: Bill, now: Date): Bill => {
  if (
    bill.billStatus === 'PROCESSING' &&
    // A virtual card stays ready until the user pays with it.
    bill.orvaVozezarePayType !== 'VIRTUAL_CARD' &&
    now.getTime() - Date.parse(bill.latestBillPullTime) >= SETTLING_MS
  ) {
    bill.billStatus = 'COMPLETE';
  }
  return bill;
};

/** Whether Orva has paid the bill, or is paying it. */
export const isLent = ({ billStatus }: Bill): boolean =>
  billStatus === 'PROCESSING' || billStatus === 'COMPLETE';

/** The property is being paid: starts with the first payment. */
export function startFulfilment(bill: Bill, now: Date): void {
  // Rent that waits in the portal for a payment goes through with it.
  const isPaidInPortal =
    bill.serviceIssueCode === 'EARLY_PAY_PAYMENT_REQUIRED' ||
    bill.serviceIssueCode === 'ADDITIONAL_DEPOSIT_NEEDED';
  bill.billStatus = isPaidInPortal ? 'COMPLETE' : 'PROCESSING';
  bill.serviceIssueCode = 'NO_ISSUE';
  // What is paid before the month has begun is the estimate.
  bill.actualBalance ||= bill.estimatedBalance;
  bill.latestBillPullTime = now.toISOString();
}

export const findBill = (person: Person, billTransactionId: string): Bill | undefined =>
  Object.values(person.bills).find((bill) => bill.billTransactionId === billTransactionId);

/** The row as it would be if it were due on another day. */
export function movedTo(person: Person, row: Payment, date: string): Payment {
  const dueDate = date.slice(0, 10);
  const moved = { ...row, dueDate, nextChargeDate: dueDate };
  return person.paysInterest && row.category === 'REPAYMENT' ? withInterest(moved) : moved;
}

/**
 * Plans the open payments of a bill anew, for this amount. What has been paid stays, and so do the
 * days that the customer chose.
 */
export function planBill(
  person: Person,
  account: BillerAccount,
  offer: Offer,
  bill: Bill,
  amount: number,
): void {
  const former = dueRowsOf(person, bill);
  const isPaid = (row: Payment) => row.totalAmountPaidCents > 0;
  const repaid = former.find((row) => row.category === 'REPAYMENT' && isPaid(row));
  const creditUtilizationAmount =
    repaid?.lineItems[0]?.amountCents ?? offer.creditUtilizationAmount;
  const plan = planPayments(person, account, { ...offer, creditUtilizationAmount }, bill, amount);
  const rows = plan.map((row) => {
    const known = former.find(({ installmentId }) => installmentId === row.installmentId);
    if (!known) return row;
    if (isPaid(known)) return known;
    const { id, userPaymentPublicId, dueDate, transactions, displayItems } = known;
    // Only a payment that was rescheduled has other ids.
    const dated = id === row.id ? row : movedTo(person, row, dueDate);
    return { ...dated, id, userPaymentPublicId, transactions, displayItems };
  });
  person.payments = [...person.payments.filter((row) => !former.includes(row)), ...rows];
}

/**
 * Without a posted amount the customer's own figure counts: a landlord posts none, and the portal of
 * a household bill may leave it at the estimate.
 */
function hasPosted({ categoryType }: BillerAccount, bill: Bill): boolean {
  const isEstimate =
    bill.billerType === 'ORVA_VOZEZARE' &&
    isBillCategory(categoryType) &&
    bill.actualBalance === bill.estimatedBalance;
  return bill.actualBalance > 0 && bill.billerType !== 'P2P' && !isEstimate;
}

/** Brings the bills on which nothing has been paid or lent in line with a changed offer. */
export function replan(person: Person, account: BillerAccount, now: Date): void {
  const offer = offerOf(person, account);
  if (!offer) return;
  const current = currentMonthOf(person, account, now);
  for (const [key, bill] of Object.entries(person.bills)) {
    if (!key.startsWith(`${account.id}|`) || bill.billDueDate < current) continue;
    if (bill.billStatus === 'NOT_COVERED' || isLent(bill)) continue;
    if (dueRowsOf(person, bill).some((row) => row.totalAmountPaidCents > 0)) continue;
    if (bill.actualBalance > 0 && !hasPosted(account, bill)) {
      bill.actualBalance = offer.estimatedBillAmountCent;
    }
    bill.estimatedBalance = offer.estimatedBillAmountCent;
    planBill(person, account, offer, bill, bill.actualBalance || bill.estimatedBalance);
  }
}

/** All months that an account has had, so that activity shows its whole history. */
export function allPayments(person: Person, account: BillerAccount, now: Date): Payment[] {
  const current = currentMonth(now);
  for (
    let month = account.startMonth;
    month !== undefined && month <= current;
    month = firstOfMonth(month, 1)
  ) {
    billOf(person, account, month, now);
  }
  return person.payments.filter((row) => row.billerAccountPublicId === account.id);
}

const isRefund = ({ transactionType }: Transaction) => transactionType === 'REFUND';

export const isRefunded = ({ transactions }: Payment): boolean => transactions.some(isRefund);

/** Each time that a payment was made and refunded, as Activity shows it from then on. */
export function listRefunded(payment: Payment): Payment[] {
  let charge: Transaction | undefined;
  const rows: Payment[] = [];
  for (const entry of payment.transactions) {
    if (!isRefund(entry)) {
      if (entry.transactionStatus === 'SUCCESS') charge ??= entry;
      continue;
    }
    const refunded = entry.amountCents ?? 0;
    const [base] = payment.lineItems;
    const isWhole = refunded === payment.totalAmountCents;
    const row: Payment = {
      ...payment,
      totalAmountCents: refunded,
      lineItems: isWhole || !base ? payment.lineItems : [{ ...base, amountCents: refunded }],
      displayItems: { ...payment.displayItems },
    };
    markPaid(row, undefined, charge?.dtCreated ?? row.dueDate);
    row.availableActions = [];
    rows.push(row);
    charge = undefined;
  }
  return rows;
}

const newestFirst = (rows: Payment[]) => rows.sort((a, b) => b.dueDate.localeCompare(a.dueDate));

/** Activity also shows the payments that went to the property. */
export function activity(person: Person, account: BillerAccount, now: Date): Payment[] {
  const all = allPayments(person, account, now);
  if (account.categoryType === 'MOVE_IN') return newestFirst(all);
  // Looking ahead at a month on home does not put it into the history, but paying it does.
  const next = firstOfMonth(currentMonthOf(person, account, now), 1);
  const paid = all.filter(({ transactions }) =>
    transactions.some(({ transactionStatus }) => transactionStatus === 'SUCCESS'),
  );
  const rows = all.filter(
    ({ billPayMonth = '', billTransactionId }) =>
      billPayMonth < next || paid.some((row) => row.billTransactionId === billTransactionId),
  );

  const settled = Object.entries(person.bills)
    .filter(([key, bill]) => key.startsWith(`${account.id}|`) && bill.billStatus === 'COMPLETE')
    .map(([, bill]) => {
      const isBill = isBillCategory(account.categoryType);
      const row = paymentRow(account, bill, {
        category: isBill ? 'BILL_PAYMENT' : 'RENT_PAYMENT',
        amount: bill.actualBalance,
        dueDate: bill.billDueDate,
        title: isBill ? 'Bill paid' : 'Rent paid',
        ordinal: '',
        full: true,
      });
      // A bill that is paid early goes out on the day of its first payment.
      const sentAt = rowsOf(person, bill)[0]?.completionDate ?? bill.latestBillPullTime;
      const dueAt = `${bill.billDueDate}T16:00:00.000Z`;
      markPaid(row, undefined, sentAt < dueAt ? sentAt : dueAt);
      const id = `settled_${bill.billTransactionId}`;
      return { ...row, id, userPaymentPublicId: id, availableActions: [] };
    });
  const refunded = rows.flatMap((row) => {
    const times = listRefunded(row);
    // Where the bill can still be paid, its payment is open again under the same id.
    const isOver = findBill(person, row.billTransactionId)?.billStatus === 'NOT_COVERED';
    return (isOver ? times.slice(0, -1) : times).map((time, index) => {
      const id = `refunded_${row.id}_${index}`;
      return {
        ...time,
        id,
        userPaymentPublicId: id,
        installmentId: undefined,
        transactions: [],
      };
    });
  });
  return newestFirst([...rows, ...refunded, ...settled]);
}

/** Opens the running month once an offer is accepted. */
export function startCoverage(person: Person, account: BillerAccount, now: Date): Bill {
  account.startMonth ??= currentMonthOf(person, account, now);
  return currentBill(person, account, now);
}

export const owedFees = (person: Person, accountId: string): Payment[] =>
  person.payments.filter(
    (row) =>
      row.billerAccountPublicId === accountId &&
      row.category === 'MMF' &&
      row.status !== 'COMPLETE',
  );

/** The membership fee of a month, on the current bill. */
export function addMembershipFee(
  person: Person,
  account: BillerAccount,
  month: string,
  now: Date,
): Payment {
  const row = membershipRow(account, currentBill(person, account, now), month);
  row.availableActions = ['PAY_NOW'];
  person.payments.push(row);
  return row;
}
