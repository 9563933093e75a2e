/*
 * Keeps a person's cards: setting one up with its challenges, adding, ranking and deleting it.
 * setupCard comes first and records a set-up on the person; addCard and addUnrankedCard then
 * demand one that has not been cancelled. Rank 1 is the default card and rank 2 the backup, each
 * held by one card at most, and changes that can affect the default end by repricing the open
 * payments.
 */
import { findTestCard, readLocalId } from '@qvo/services/cardProcessor/testCards';

import { defaultCard } from '../billing';
import { endSetupChallenge, openChallenge, repriceOpenPayments } from '../charges';
import { ApiError } from '../errors';
import { completeStep, lookUp, newId, type CardSetup, type Person } from '../state';
import { describeCard } from '../testCards';
import type { Address, WalletCard } from '../types';
import { text, type CustomerCall, type Handlers } from '../wire';

const MAX_CARDS = 4;
/**
 * The rank of cards that are neither default nor backup; unlike 1 and 2, several cards may share
 * it.
 */
const UNRANKED = 10;
const LATE_MS = 10_000;

const maskFrom = (id: string): string => readLocalId(id).mask ?? '5556';

const cardAsked = ({ person, param }: CustomerCall): WalletCard => {
  const card = person.cards.find(
    (entry) => String(entry.paymentMethodId) === param('paymentMethodId'),
  );
  if (!card) throw new ApiError('G20000', 'There is no such card.', 404);
  return card;
};

const NO_ADDRESS: Address = {
  addressLine1: '',
  addressLine2: '',
  city: '',
  state: '',
  zipCode: '',
};

/** The card's billing address, which only the card's id tells. */
const addressFrom = (id: string): Address => {
  const { address } = readLocalId(id);
  if (!address) return NO_ADDRESS;
  const { line1, line2, city, state, postalCode } = address;
  return { addressLine1: line1, addressLine2: line2, city, state, zipCode: postalCode };
};

const newCard = (
  { person, now }: CustomerCall,
  stripePaymentMethodId: string,
  paymentRank: number,
): WalletCard => {
  // Ids start at 1001 and go one above the highest in the wallet: with 1001 and 1004 present the
  // next is 1005. The caller still has to put the card into person.cards.
  const highest = Math.max(1000, ...person.cards.map((card) => card.paymentMethodId));
  person.cardAddedAt[highest + 1] = now().getTime();
  return {
    paymentMethodId: highest + 1,
    stripePaymentMethodId,
    ...describeCard(maskFrom(stripePaymentMethodId)),
    paymentRank,
    address: addressFrom(stripePaymentMethodId),
  };
};

/** The set-up of a card that has been entered; asked for again, it is the same one. */
const setupOf = (person: Person, cardId: string): [string, CardSetup] => {
  // A cancelled set-up is passed over, so the same card then gets a new id and its challenges
  // start again from zero.
  const known = Object.entries(person.cardSetups).find(
    ([, setup]) => setup.cardId === cardId && !setup.cancelled,
  );
  if (known) return known;
  const id = newId('seti');
  // Returns the very object it stores, so the count that setupCard raises is kept for the next
  // call.
  return [id, (person.cardSetups[id] = { cardId, cancelled: false, challenges: 0 })];
};

const requireSetup = ({ person, body }: CustomerCall): void => {
  const setup = lookUp(person.cardSetups, text(body, 'stripeSetupIntentId'));
  if (!setup || setup.cancelled) throw new ApiError('G20000', 'This card set-up has ended.');
};

const withoutRank = (person: Person, rank: number): WalletCard[] =>
  person.cards.filter((card) => card.paymentRank !== rank);

export const walletHandlers = {
  getCards: ({ person }) => ({
    default: defaultCard(person),
    cards: person.cards,
  }),
  getWalletPaymentsInfo: ({ state }) => ({
    maxNumberOfCards: state.cards.maxNumberOfCards ?? MAX_CARDS,
  }),
  getStripeConnectStatus: (call) => ({
    isStripeConnectSetup: cardAsked(call).cardType === 'debit',
  }),

  setupCard: async ({ state, person, body, origin }) => {
    const cardId = text(body, 'stripePaymentMethodId');
    const mask = maskFrom(cardId);
    // A card that is not among the test cards has no error and no challenges.
    const { setupError, challenges = 0 } = findTestCard(mask) ?? {};
    const { setupAnswer } = state.cards;
    // This promise never settles, so the request hangs for good.
    if (setupAnswer === 'never') await new Promise(() => {});
    if (setupAnswer === 'late') await new Promise((resolve) => setTimeout(resolve, LATE_MS));
    if (setupError) throw new ApiError(setupError, 'This card is refused.');
    // Cards are told apart by their mask alone. The test stands before setupOf, so a refused card
    // leaves no set-up behind.
    if (person.cards.some((card) => card.cardMask === mask)) {
      throw new ApiError('W30018', 'This card is already in your wallet.');
    }

    const [stripeSetupIntentId, setup] = setupOf(person, cardId);
    const answer = {
      stripeSetupIntentId: setupAnswer === 'withoutId' ? undefined : stripeSetupIntentId,
      stripeClientSecret: `${stripeSetupIntentId}_secret_sandbox`,
      is3dsPass:
        body.stripe3dsAuthId === undefined
          ? undefined
          : endSetupChallenge(state, person, body.stripe3dsAuthId),
    };
    // A failed challenge, or the full number already opened, ends the round without a new one. For
    // a card with two challenges, the first two calls raise the count to 1 and 2 and open one
    // each; the third returns here.
    if (answer.is3dsPass === false || setup.challenges === challenges) return answer;
    setup.challenges++;
    return { ...answer, authCheck: openChallenge(state, person, origin) };
  },
  cancelSetupCard: ({ person, query }) => {
    const setup = lookUp(person.cardSetups, query('stripeSetupIntentId') ?? '');
    if (setup) setup.cancelled = true;
  },
  addCard: (call) => {
    const { person, body, category } = call;
    requireSetup(call);
    // A first card becomes the default even when it is sent as a backup.
    const rank = body.isBackupCard === true && defaultCard(person) ? 2 : 1;
    const card = newCard(call, text(body, 'paymentMethodId'), rank);
    const former = rank === 1 ? defaultCard(person) : undefined;
    if (former && body.markPrimaryCardAsBackup === true) {
      // The old backup has to go before the former default takes rank 2, or both would be filtered
      // out.
      person.cards = withoutRank(person, 2);
      former.paymentRank = 2;
    }
    // Drops whichever card still holds the rank. A former default that was just made the backup
    // survives; one that was not leaves the wallet.
    person.cards = [...withoutRank(person, rank), card];
    repriceOpenPayments(person);
    completeStep(person, category, 'SETUP_PAYMENT_METHOD');
    return card;
  },
  addUnrankedCard: (call) => {
    const { person, body } = call;
    requireSetup(call);
    const card = newCard(call, text(body, 'stripePaymentMethodId'), UNRANKED);
    person.cards.push(card);
    return card;
  },
  deleteCard: (call) => {
    const { person } = call;
    const gone = cardAsked(call);
    person.cards = person.cards.filter((card) => card !== gone);
    if (defaultCard(person)) return;
    // The backup inherits first, then the oldest entry left in the list; an empty wallet has no
    // heir.
    const heir = person.cards.find((card) => card.paymentRank === 2) ?? person.cards[0];
    if (heir) heir.paymentRank = 1;
    repriceOpenPayments(person);
  },
  updateBillingAddress: (call) => {
    const address = call.body.address;
    if (typeof address !== 'object' || address === null) {
      throw new ApiError('G20000', 'The address is missing.');
    }
    cardAsked(call).address = address as Address;
  },
  setPaymentRank: (call) => {
    const card = cardAsked(call);
    const rank = Number(call.body.rank);
    if (![1, 2, UNRANKED].includes(rank)) throw new ApiError('G20000', 'There is no such rank.');
    const former = call.person.cards.find(
      (entry) => entry !== card && entry.paymentRank === rank && rank !== UNRANKED,
    );
    // The default can step down only when another card holds the wanted rank and can swap with it.
    if (card.paymentRank === 1 && rank !== 1 && !former) {
      throw new ApiError('G20000', 'Choose another default card first.');
    }
    // The two cards swap ranks: if the default takes 2, the backup becomes 1. A card from outside
    // the two ranks sends the former holder to UNRANKED.
    if (former)
      former.paymentRank = (card.paymentRank ?? UNRANKED) <= 2 ? card.paymentRank : UNRANKED;
    card.paymentRank = rank;
    repriceOpenPayments(call.person);
  },
} satisfies Partial<Handlers>;
