/*
 * Runs the customer's funds: deposits from a card, withdrawals to a card, their limits and who may
 * use them. Both directions pass `limitRate` and the count of transfers left, and end in `move`,
 * which changes the balance, the history and the listed payments together. A deposit that meets a
 * card challenge is parked on that challenge and credited later by `completeAuth`. The switches at
 * the end prepare special situations for a named person.
 */
import { formatBrand } from '@qvo/features/paymentMethods/formatBrand';
import type { WalletEligibility } from '@qvo/providers/api/codegen/models';

import { WALLET_AGREEMENTS } from '../agreements';
import { offerOf, paymentMethodOf } from '../billing';
import { atHour, dayOf } from '../calendar';
import { chosenCard, closeChallenge, openChallenge } from '../charges';
import { ApiError } from '../errors';
import { shortDate, weekdayAndDate } from '../paymentViews';
import { newId, type Person } from '../state';
import { chargeOutcome } from '../testCards';
import type { WalletCard } from '../types';
import { cents, type Handlers } from '../wire';
import { personNamed, type Switch } from './admin';

type Kind = keyof Person['transfers'];

/**
 * The number of finished transfers allowed in any 30 days, counted back from now.
 */
const LIMITS: Record<Kind, number> = { deposit: 10, withdrawal: 5 };
/**
 * Amounts are in cents: at least $0.50 per deposit, at most $5,000.00 held, and $25.00 set aside
 * by a dispute.
 */
const MIN_DEPOSIT = 50;
const MAX_BALANCE = 500_000;
const DISPUTED = 2_500;

const DAY_MS = 86_400_000;
const PERIOD_MS = 30 * DAY_MS;
const BETWEEN_TRIES_MS = 10_000;
const WITHDRAWAL_PENDING_MS = 30_000;

/**
 * Each transfer frees its place exactly 30 days after it was done, not at the turn of a month.
 */
const remaining = (person: Person, kind: Kind, now: Date): number => {
  const used = person.transfers[kind].doneAt.filter((at) => now.getTime() - at < PERIOD_MS);
  return Math.max(LIMITS[kind] - used.length, 0);
};

function limitRate(person: Person, kind: Kind, now: Date): void {
  const history = person.transfers[kind];
  // Deposits and withdrawals have separate histories, so one does not hold up the other. A try
  // refused here does not restart the ten seconds, since `triedAt` is written only afterwards.
  if (now.getTime() - (history.triedAt ?? 0) < BETWEEN_TRIES_MS) {
    throw new ApiError('G20002', 'Too many attempts.', 429);
  }
  history.triedAt = now.getTime();
}

function listTransfer(
  person: Person,
  kind: Kind,
  amount: number,
  card: WalletCard,
  now: Date,
): void {
  const isDeposit = kind === 'deposit';
  const day = dayOf(now);
  // Put at the front, so that the newest transfer comes first.
  person.listedTransfers.unshift({
    id: newId(kind),
    // Without an account, it would be listed among the payments of each household bill.
    billerAccountPublicId: 'wallet',
    category: isDeposit ? 'FUNDS_ADDED' : 'FUNDS_WITHDRAWN',
    status: 'COMPLETE',
    // Written with that day, or a late transfer would be listed under the next month.
    completionDate: atHour(day, 12),
    totalAmountCents: amount,
    paymentMethod: { ...paymentMethodOf(card), cardPaidAmount: amount },
    displayTitle: weekdayAndDate.format(new Date(day)),
    displayItems: {
      billPayTitle: isDeposit ? 'Add funds' : 'Withdrawal',
      ordinalLabel: isDeposit ? 'to Orva Funds' : `to ${formatBrand(card.brand)} ${card.cardMask}`,
      activityExtraLineItem: `${isDeposit ? 'Added' : 'Withdrawn'} ${shortDate.format(new Date(day))}`,
    },
  });
}

function move(person: Person, kind: Kind, amount: number, card: WalletCard, now: Date): void {
  // Available and total change by the same amount, which keeps a disputed part as it is. With
  // 10000 in total and 7500 available, a deposit of 2000 gives 12000 and 9500, still 2500 apart.
  const change = kind === 'deposit' ? amount : -amount;
  person.funds.available += change;
  person.funds.total += change;
  person.transfers[kind].doneAt.push(now.getTime());
  listTransfer(person, kind, amount, card, now);
}

/** A fifth more than the rent. */
function balanceMaximum(person: Person): number {
  const rent = Object.values(person.billerAccounts).find(
    ({ categoryType }) => categoryType === 'SPLIT_RENT',
  );
  const estimate = rent && offerOf(person, rent)?.estimatedBillAmountCent;
  // A rent of 200000 allows 240000. A rent of 450000 would allow 540000 and is capped at 500000,
  // which is also the limit when no rent estimate is known.
  return estimate ? Math.min(estimate * 1.2, MAX_BALANCE) : MAX_BALANCE;
}

/**
 * Both conditions are checked each time, so a customer who lacks the agreements and a debit card
 * gets both reasons at once.
 */
function eligibility(person: Person): WalletEligibility {
  const reasons: WalletEligibility['reasons'] = [];
  if (!WALLET_AGREEMENTS.every((type) => person.agreements.some((held) => held.type === type))) {
    reasons.push({ code: 'TOS', message: 'Accept the Orva Funds agreements.' });
  }
  if (!person.cards.some(({ cardType }) => cardType === 'debit')) {
    reasons.push({ code: 'CARD_TYPE', message: 'You need a debit card to use Orva Funds.' });
  }
  return { eligible: reasons.length === 0, reasons };
}

export const fundsHandlers = {
  getWalletEligibility: ({ person }) => eligibility(person),
  getWalletInfo: ({ person, now }) => ({
    actionLimits: {
      maximumDepositsPerPeriod: LIMITS.deposit,
      numberOfDepositsRemaining: remaining(person, 'deposit', now()),
      maximumWithdrawalsPerPeriod: LIMITS.withdrawal,
      numberOfWithdrawalsRemaining: remaining(person, 'withdrawal', now()),
    },
  }),
  getFunds: ({ person: { funds } }) => ({
    ...funds,
    unavailableAmounts:
      funds.total > funds.available
        ? [{ reason: 'DISPUTE', amount: funds.total - funds.available }]
        : [],
  }),

  addFunds: ({ state, person, body, origin, now }) => {
    const amount = cents(body, 'amount');
    const card = chosenCard(person, body.paymentMethodId);
    // This comes before the other checks, so a deposit refused for its amount or its card still
    // starts the ten-second wait.
    limitRate(person, 'deposit', now());
    if (remaining(person, 'deposit', now()) === 0)
      throw new ApiError('W30006', 'No deposits left.');
    // The maximum is measured against the total and not the available funds, so disputed money
    // still takes up room.
    if (amount < MIN_DEPOSIT || person.funds.total + amount > balanceMaximum(person)) {
      throw new ApiError('G20000', 'The amount is outside the limits.');
    }

    const outcome = chargeOutcome(card.cardMask);
    if (outcome === 'success') {
      move(person, 'deposit', amount, card, now());
      return { stripe3dsRequired: false };
    }
    if (outcome !== 'challenge' && outcome !== 'challenges') {
      throw new ApiError(outcome, 'The card could not be charged.');
    }
    // Nothing is credited yet. The amount and the card are kept on the challenge, so that
    // `completeAuth` need not take them from its request.
    const reply = openChallenge(state, person, origin);
    Object.assign(state.challenges[reply.stripe3dsAuthId ?? 0] ?? {}, {
      fundsCents: amount,
      fundsCard: card,
    });
    // Leaves out the field chosen by the `deposit-challenge` switch, while the challenge itself
    // stays open.
    return person.challengeLacks ? { ...reply, [person.challengeLacks]: undefined } : reply;
  },
  /** Credits a challenged deposit once, however often it is called. */
  completeAuth: ({ state, person, body, now }) => {
    const challenge = state.challenges[Number(body.stripe3dsAuthId)];
    const isDeposit = challenge?.personId === person.id && challenge.fundsCents !== undefined;
    // Challenges of other kinds, and deposits that were not approved, are left to
    // `closeChallenge`.
    if (!isDeposit || challenge.outcome !== 'approved') {
      return closeChallenge(state, person, body.stripe3dsAuthId);
    }
    if (challenge.fundsCents && challenge.fundsCard) {
      move(person, 'deposit', challenge.fundsCents, challenge.fundsCard, now());
    }
    // Set to 0 and not removed: 0 stops a second credit, yet still marks the challenge as a
    // deposit, so a repeated call ends quietly and does not reach `closeChallenge`.
    challenge.fundsCents = 0;
  },
  withdrawFunds: ({ person, body, now }) => {
    const amount = cents(body, 'amount');
    const card = chosenCard(person, body.paymentMethodId);
    const time = now().getTime();
    limitRate(person, 'withdrawal', now());
    // A card with no recorded time counts as added long ago and passes.
    if (time - (person.cardAddedAt[card.paymentMethodId] ?? 0) < DAY_MS) {
      throw new ApiError('W30012', 'The card was added less than 24 hours ago.');
    }
    if (remaining(person, 'withdrawal', now()) === 0) {
      throw new ApiError('W30013', 'No withdrawals left.');
    }
    // A second withdrawal gets G20002 within ten seconds of the last try. After that it gets
    // W30015 until 30 seconds have passed since the last finished one.
    if (time - (person.transfers.withdrawal.doneAt.at(-1) ?? 0) < WITHDRAWAL_PENDING_MS) {
      throw new ApiError('W30015', 'A withdrawal is in progress.');
    }
    if (amount === 0 || amount > person.funds.available) {
      throw new ApiError('G20000', 'The amount is not available.');
    }
    move(person, 'withdrawal', amount, card, now());
  },
} satisfies Partial<Handlers>;

export const fundsSwitches: Record<string, Switch> = {
  dispute: async (call) => {
    const { funds } = await personNamed(call);
    // Worked out from the total each time, so opening a dispute twice does not set aside more. A
    // total below 2500 leaves 0 available, and `open: false` frees everything.
    funds.available = call.body.open === false ? funds.total : Math.max(funds.total - DISPUTED, 0);
  },
  'autopay-off': async (call) => {
    for (const account of Object.values((await personNamed(call)).billerAccounts)) {
      account.autopay = 'DISABLED';
    }
  },
  'deposit-challenge': async (call) => {
    const { lacks } = call.body;
    // Any other value clears the setting, and challenge replies are complete again.
    (await personNamed(call)).challengeLacks =
      lacks === 'stripeChallengeUrl' || lacks === 'stripe3dsAuthId' ? lacks : undefined;
  },
};
