import { approve } from './offers';
import { connectionOfBiller, isBillCategory, type BillerAccount, type Person } from './state';
import type { Offer } from './types';

/** The cents of a bill's amount that choose the outcome of its evaluation. */
export const EVALUATION_CENTS = { denied: 2, payInFullOnly: 3, pending: 4, lateRows: 5 };

const READS_BEFORE_LATE_ROWS = 2;

export const isRemoved = (person: Person, { id }: BillerAccount): boolean =>
  connectionOfBiller(person, id)?.status === 'CANCELED';

/** The household bills that have not been removed. */
export const householdAccounts = (person: Person): BillerAccount[] =>
  Object.values(person.billerAccounts).filter(
    (account) => isBillCategory(account.categoryType) && !isRemoved(person, account),
  );

/** A bill that is paid in full keeps its credit limit, so that it can be split later. */
export function approveBill(offer: Offer, isSplit: boolean): void {
  approve(offer);
  offer.repaymentAmount = offer.creditLimitAmount ?? 0;
  if (!isSplit) offer.creditUtilizationAmount = 0;
}

/** Decides the offer for a further bill. */
export function evaluateBill(account: BillerAccount, offer: Offer, wantsSplit: boolean): void {
  const cents = offer.estimatedBillAmountCent % 100;
  if (cents === EVALUATION_CENTS.denied) offer.offerState = 'DENIED';
  else if (cents !== EVALUATION_CENTS.pending) {
    offer.isPifOffer = cents === EVALUATION_CENTS.payInFullOnly;
    approveBill(offer, wantsSplit);
  }
  account.readsWithoutRows = cents === EVALUATION_CENTS.lateRows ? READS_BEFORE_LATE_ROWS : 0;
}
