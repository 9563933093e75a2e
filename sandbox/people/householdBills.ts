import { allPayments, currentBill, defaultCard, markPaid, offerOf, replan } from '../billing';
import { approveBill } from '../householdBills';
import { householdBillers } from '../places';
import { connect, type BillerAccount, type Person } from '../state';
import type { Bill, ProductConnection } from '../types';
import { accountOf, activate, home } from './builders';

interface BillSeed {
  billerId: number;
  cents: number;
  /** A fixed id, for start links. */
  id?: string;
  /** Makes it a bill that the user pays at the provider, by card or from a bank account. */
  payType?: Bill['orvaVozezarePayType'];
  payInFull?: boolean;
}

/** A household bill that has been pulled from its provider, but has no offer yet. */
export function pulledBill(person: Person, seed: BillSeed): ProductConnection {
  const biller = householdBillers.find(({ billerId }) => billerId === seed.billerId);
  if (!biller) throw new Error(`There is no household biller ${seed.billerId}.`);
  const connection = connect(person, {
    id: seed.id,
    category: biller.categoryType,
    name: biller.billerName,
    type: seed.payType ? 'ORVA_VOZEZARE' : 'DIRECT_INTEGRATION',
    address: home,
    billerId: biller.billerId,
  });
  Object.assign(accountOf(person, connection), { billPulled: true, postedCents: seed.cents });
  return connection;
}

/** An active household bill: two months paid, and this month's payments open. */
export function activeBill(person: Person, now: Date, seed: BillSeed) {
  const connection = pulledBill(person, seed);
  const account: BillerAccount = activate(person, connection, seed.cents, now);
  approveOffer(person, account, !seed.payInFull);
  replan(person, account, now);

  const bill = currentBill(person, account, now);
  bill.orvaVozezarePayType = seed.payType;
  allPayments(person, account, now)
    .filter((row) => row.billTransactionId !== bill.billTransactionId && row.status !== 'COMPLETE')
    .forEach((row) => markPaid(row, defaultCard(person), now.toISOString()));
  return { connection, account, bill };
}

function approveOffer(person: Person, account: BillerAccount, isSplit: boolean): void {
  const offer = offerOf(person, account);
  if (!offer) return;
  approveBill(offer, isSplit);
  offer.offerState = 'ACTIVE';
}
