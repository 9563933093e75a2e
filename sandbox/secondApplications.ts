import { cancelConnection } from './charges';
import { ApiError } from './errors';
import { hasUnusedCard } from './passingTime';
import { completeStep, type Person } from './state';
import type { Offer, ProductConnection } from './types';

// Rules for customers who apply beside a product they have or had: reapply, step-up and relink.

const STATUS_ORDER: Record<string, number> = { ACTIVE: 0, PENDING: 1 };
const rank = ({ status }: ProductConnection) => STATUS_ORDER[status ?? ''] ?? 2;

/** The app takes the first connection of a category for the current one, or for the last that was. */
export const currentFirst = (connections: ProductConnection[]) => {
  const hasEnded = ({ status }: ProductConnection) => status === 'CANCELED';
  const ended = connections.filter(hasEnded).reverse();
  const others = connections.filter((connection) => !hasEnded(connection));
  return [...others.sort((a, b) => rank(a) - rank(b)), ...ended];
};

const hasHadRent = ({ connections }: Person) =>
  connections.some((entry) => entry.categoryType === 'SPLIT_RENT' && entry.status !== 'PENDING');

/** Ends a loan that is paid off, so that the rent can follow it. Costs paid at once were no loan. */
export function endPaidLoan(person: Person): void {
  const loan = person.connections.find(
    ({ categoryType, status }) => categoryType === 'MOVE_IN' && status === 'ACTIVE',
  );
  const payments = person.payments.filter(
    (row) => row.billerAccountPublicId === loan?.billerConnection?.billerAccountPublicId,
  );
  const isPaidOff = payments.length > 1 && payments.every(({ status }) => status === 'COMPLETE');
  if (!loan?.billerConnection || !isPaidOff || hasHadRent(person)) return;
  loan.status = 'CANCELED';
  loan.billerConnection.reason = 'COMPLETE';
}

/** The move-in loan is paid off, and the rent has never been split. */
export const mayStepUp = (person: Person): boolean =>
  !hasHadRent(person) &&
  person.connections.some(
    ({ categoryType, billerConnection }) =>
      categoryType === 'MOVE_IN' && billerConnection?.reason === 'COMPLETE',
  );

/** The account and the card carry over from the move-in loan. */
export function carryOverSteps(person: Person): void {
  completeStep(person, 'SPLIT_RENT', 'CREATE_ACCOUNT');
  completeStep(person, 'SPLIT_RENT', 'SETUP_PAYMENT_METHOD');
}

/** Follows the choice of a property for the rent. */
export function markSecondApplication(person: Person): void {
  const pending = person.connections.find(
    ({ categoryType, status }) => categoryType === 'SPLIT_RENT' && status === 'PENDING',
  );
  if (!pending?.billerConnection) return;
  pending.billerConnection.upsellResume = mayStepUp(person);
  if (hasHadRent(person) && pending.offerState === 'DENIED') {
    Object.assign(pending, { offerId: undefined, offerState: undefined });
    pending.isOfferBlockingDenial = false;
  }
}

export const USE_CARD_FIRST = 'Pay this month’s rent with your Orva Debit Card first.';

/** Accepting the rent offer for a property ends the connection to the one before, if there is one. */
export function moveToProperty(
  person: Person,
  connection: ProductConnection,
  offer: Offer,
  now: Date,
): ProductConnection | undefined {
  if (connection.categoryType !== 'SPLIT_RENT') return undefined;
  const old = person.connections.find(
    ({ categoryType, status }) => categoryType === 'SPLIT_RENT' && status === 'ACTIVE',
  );
  if (old && offer.isPifOffer && person.relinkRefusal === 'PAY_IN_FULL') {
    throw new ApiError('O80009', 'Rent at this property cannot be paid in full.');
  }
  // A landlord can take days to confirm a move, and meanwhile its renter pays for the old home.
  if (old && hasUnusedCard(person, 'SPLIT_RENT')) throw new ApiError('O80006', USE_CARD_FIRST);
  if (old) cancelConnection(person, old, now);
  person.customer.address = connection.billerConnection?.billerAddress;
  return old;
}
