import { defaultCard } from '../billing';
import { chosenCard, openChallenge } from '../charges';
import { ApiError } from '../errors';
import { completeStep, lookUp, newId, type Person } from '../state';
import { chargeOutcome, testCards } from '../testCards';
import type { Address, WalletCard } from '../types';
import { cents, text, type CustomerCall, type Handlers } from '../wire';

const MAX_CARDS = 4;
const UNRANKED = 10;

const cardAsked = ({ person, param }: CustomerCall): WalletCard => {
  const card = person.cards.find(
    (entry) => String(entry.paymentMethodId) === param('paymentMethodId'),
  );
  if (!card) throw new ApiError('G20000', 'There is no such card.', 404);
  return card;
};

/** The ids of the local card form end in the card's last four digits. */
const maskFrom = (id: string): string => /(\d{4})$/.exec(id)?.[1] ?? '4242';

const newCard = (
  person: Person,
  stripePaymentMethodId: string,
  paymentRank: number,
): WalletCard => {
  const cardMask = maskFrom(stripePaymentMethodId);
  const known = testCards.find((card) => card.mask === cardMask);
  const highest = Math.max(1000, ...person.cards.map((card) => card.paymentMethodId));
  return {
    paymentMethodId: highest + 1,
    stripePaymentMethodId,
    brand: known?.brand ?? 'VISA',
    cardType: known?.cardType ?? 'debit',
    cardMask,
    paymentRank,
    address: person.customer.address ?? {
      addressLine1: '',
      addressLine2: '',
      city: '',
      state: '',
      zipCode: '',
    },
  };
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
  getWalletPaymentsInfo: () => ({ maxNumberOfCards: MAX_CARDS }),
  getWalletEligibility: () => ({ eligible: true, reasons: [] }),
  getWalletInfo: () => ({
    actionLimits: {
      maximumDepositsPerPeriod: 5,
      numberOfDepositsRemaining: 5,
      maximumWithdrawalsPerPeriod: 2,
      numberOfWithdrawalsRemaining: 2,
    },
  }),
  getStripeConnectStatus: (call) => ({
    isStripeConnectSetup: cardAsked(call).cardType === 'debit',
  }),

  setupCard: ({ person, body }) => {
    const cardId = text(body, 'stripePaymentMethodId');
    if (person.cards.some((card) => card.cardMask === maskFrom(cardId))) {
      throw new ApiError('W30018', 'This card is already in your wallet.');
    }
    const stripeSetupIntentId = newId('seti');
    person.cardSetups[stripeSetupIntentId] = { cardId, cancelled: false };
    return { stripeSetupIntentId, stripeClientSecret: `${stripeSetupIntentId}_secret_sandbox` };
  },
  cancelSetupCard: ({ person, query }) => {
    const setup = lookUp(person.cardSetups, query('stripeSetupIntentId') ?? '');
    if (setup) setup.cancelled = true;
  },
  addCard: (call) => {
    const { person, body, category } = call;
    requireSetup(call);
    const rank = body.isBackupCard === true && defaultCard(person) ? 2 : 1;
    const card = newCard(person, text(body, 'paymentMethodId'), rank);
    const former = rank === 1 ? defaultCard(person) : undefined;
    if (former && body.markPrimaryCardAsBackup === true) {
      person.cards = withoutRank(person, 2);
      former.paymentRank = 2;
    }
    person.cards = [...withoutRank(person, rank), card];
    completeStep(person, category, 'SETUP_PAYMENT_METHOD');
    return card;
  },
  addUnrankedCard: (call) => {
    const { person, body } = call;
    requireSetup(call);
    const card = newCard(person, text(body, 'stripePaymentMethodId'), UNRANKED);
    person.cards.push(card);
    return card;
  },
  deleteCard: (call) => {
    const { person } = call;
    const gone = cardAsked(call);
    person.cards = person.cards.filter((card) => card !== gone);
    if (defaultCard(person)) return;
    const heir = person.cards.find((card) => card.paymentRank === 2) ?? person.cards[0];
    if (heir) heir.paymentRank = 1;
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
    if (card.paymentRank === 1 && rank !== 1 && !former) {
      throw new ApiError('G20000', 'Choose another default card first.');
    }
    if (former)
      former.paymentRank = (card.paymentRank ?? UNRANKED) <= 2 ? card.paymentRank : UNRANKED;
    card.paymentRank = rank;
  },

  getFunds: ({ person }) => ({
    ...person.funds,
    unavailableAmounts: [],
  }),
  addFunds: ({ state, person, body, origin }) => {
    const amount = cents(body, 'amount');
    const outcome = chargeOutcome(chosenCard(person, body.paymentMethodId).cardMask);
    if (outcome !== 'success' && outcome !== 'challenge') {
      throw new ApiError('P50019', 'The payment failed.');
    }
    if (outcome === 'challenge') {
      const reply = openChallenge(state, person, origin);
      const challenge = state.challenges[reply.stripe3dsAuthId ?? 0];
      if (challenge) challenge.fundsCents = amount;
      return reply;
    }
    person.funds.available += amount;
    person.funds.total += amount;
    return { stripe3dsRequired: false };
  },
  withdrawFunds: ({ person, body }) => {
    const amount = cents(body, 'amount');
    if (amount > person.funds.available) {
      throw new ApiError('G20000', 'The amount is above the balance.');
    }
    person.funds.available -= amount;
    person.funds.total -= amount;
  },
} satisfies Partial<Handlers>;
