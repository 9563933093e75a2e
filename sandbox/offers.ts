/*
 * Creates offers, decides their credit line and ties them to a person's connection; it also
 * registers verifications. An offer starts as PENDING with no credit line, and `approve` later
 * changes that same object in place.
 */
import { newId, type Person, type Verification } from './state';
import type { Offer, ProductConnection } from './types';

export const newOffer = (amount: number): Offer => ({
  offerId: newId('offer'),
  offerState: 'PENDING',
  estimatedBillAmountCent: amount,
  creditLimitAmount: null,
  creditUtilizationAmount: null,
  isPifOffer: false,
  selectedInstallmentOption: 'SPLIT_2',
  repaymentDay: 15,
});

/** The credit line carries at most half of a bill, in whole dollars. */
export const halfInDollars = (cents: number): number => Math.floor(cents / 200) * 100;

export const approve = (offer: Offer): void => {
  offer.offerState = 'APPROVED';
  offer.currentEvaluationStep = undefined;
  // A bill of 12,345 cents gets a line of 6,100. Below 200 cents the line is 0, which leads to
  // FULL just as a pay-in-full offer does.
  const line = offer.isPifOffer ? 0 : halfInDollars(offer.estimatedBillAmountCent);
  offer.creditLimitAmount = line;
  offer.creditUtilizationAmount = line;
  if (line === 0) offer.selectedInstallmentOption = 'FULL';
};

export const attachOffer = (person: Person, connection: ProductConnection, offer: Offer): void => {
  person.offers[offer.offerId] = offer;
  connection.offerId = offer.offerId;
  // This is a copy of the state at this moment; `approve` changes only the offer.
  connection.offerState = offer.offerState;
};

export function requireVerification(person: Person, type: Verification['type']): string {
  const id = newId('verification');
  person.verifications[id] = { id, type, captures: 0 };
  return id;
}
