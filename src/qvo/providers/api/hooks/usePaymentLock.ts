import { useEffect } from 'react';

import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';
import { createAuthenticatedStore } from '@qvo/stores/createAuthenticatedStore';

import { OrvaError } from '../errors';
import type { Read } from '../reads';
import { useAreAsShown } from './useReadNow';

/** What `send` resolves to when the response was lost but the read-back found the request done. */
export const WENT_THROUGH = 'went-through';
export type WentThrough = typeof WENT_THROUGH;

/** Without an error envelope, it is unknown whether the server acted on the request. */
export const isResponseLost = (error: unknown): boolean => !(error instanceof OrvaError);

/** A charge is never aborted. Once it has taken this long, the user is no longer kept waiting. */
const OVERDUE_MS = 60_000;
/** A charge that is still not done at the tenth check counts as one whose response was lost. */
const MAX_CHECKS = 10;

/** What a press sends. It is fixed at the press, and can be read back after its screen is gone. */
export interface Attempt {
  /** Asks the server, not the cache, whether it is done, compared with what the page showed. */
  readBack: () => Promise<boolean>;
  /** In cents. Only for what can rightly be done twice: payments, deposits and withdrawals. */
  amount?: number;
  /** Only where the press names one payment, and not "the next two". */
  paymentId?: string;
  /** The card, where the outcome names it. */
  cardId?: string | number;
}

/**
 * Why `send` has no response to return: nobody knows whether `amount` was taken, or an earlier
 * attempt took it after all (`isDone`). Nothing else was sent, and the user must hear of `amount`.
 */
export class LostPaymentError extends Error {
  override name = 'LostPaymentError';

  constructor(
    readonly amount: number | undefined,
    readonly isDone: boolean,
    cause?: unknown,
  ) {
    super(isDone ? 'An earlier payment went through' : 'The outcome is unknown', { cause });
  }
}

export type SendPayment = <Reply>(
  request: () => Promise<Reply>,
  attempt: Attempt,
) => Promise<Reply | WentThrough>;

export interface PaymentLock {
  /** Show the button as loading. Also true for a payment that an earlier visit started. */
  isBusy: boolean;
  /** Block Back and keep any overlay up. It ends early if the request hangs; the lock does not. */
  holdsScreen: boolean;
  /**
   * Runs everything from the press to the outcome, and does nothing while the key is locked. Wrap
   * each request that moves money in `send`. Resolve to true after navigating away, which keeps
   * the lock closed during the transition. `payment` starts only if the terms are as shown.
   */
  run: (payment: (send: SendPayment) => Promise<boolean>, options?: RunOptions) => Promise<void>;
}

export interface RunOptions {
  /**
   * The user has committed before: the bank has approved the payment, or the offer is accepted.
   * The terms are not checked again, or the rest would never happen.
   */
  isRepeat?: boolean;
}

interface Options {
  /** Screens that can move the same money share a key, such as `payment:${billerAccountPublicId}`. */
  key: string;
  /**
   * The reads behind what the press commits to: the amount, fees, dates, card and agreements. Give
   * the page's `NotLoaded` the same list. Empty where the page states none, as for a removal.
   */
  terms: Read[];
}

interface KeyState {
  /** Identifies the run that holds the lock. */
  holder?: symbol;
  isOverdue?: boolean;
  /** The attempt whose response was lost. */
  unknown?: Attempt;
}

const usePaymentLocks = createAuthenticatedStore<Record<string, KeyState | undefined>>()(
  () => ({}),
);

const holdsSomeScreen = (locks: Record<string, KeyState | undefined>): boolean =>
  Object.values(locks).some((lock) => lock?.holder && !lock.isOverdue);

/** Whether a payment holds some screen, so that the user must not be taken elsewhere. */
export const useIsMoneyMoving = () => usePaymentLocks(holdsSomeScreen);
export const isMoneyMoving = () => holdsSomeScreen(usePaymentLocks.getState());

/** Whether any payment is between its press and its outcome, maybe in the bank's app. */
export const isPaymentRunning = () =>
  Object.values(usePaymentLocks.getState()).some((lock) => lock?.holder !== undefined);

/**
 * Counts an open challenge of the bank as a running payment. It has a key of its own, since the
 * payment's has to be free for the repeat that follows the approval.
 */
export function useHoldDuringChallenge(isOpen: boolean) {
  useEffect(() => {
    if (!isOpen) return;
    const holder = Symbol('challenge');
    const key = 'challenge';
    usePaymentLocks.setState({ [key]: { holder } });
    return () => {
      if (usePaymentLocks.getState()[key]?.holder === holder) {
        usePaymentLocks.setState({ [key]: undefined });
      }
    };
  }, [isOpen]);
}

/** Waits for `reply`, unless `check`, which runs while it is overdue, finds the request done. */
function watch<Reply>(reply: Promise<Reply>, check: () => Promise<boolean>) {
  let timer: ReturnType<typeof setInterval>;
  let checks = 0;
  const outcome = new Promise<WentThrough>((resolve, reject) => {
    timer = setInterval(async () => {
      checks += 1;
      const isLast = checks >= MAX_CHECKS;
      if (await check().catch(() => false)) resolve(WENT_THROUGH);
      else if (isLast) reject(new Error('No response came'));
    }, OVERDUE_MS);
  });
  return Promise.race([reply, outcome]).finally(() => clearInterval(timer));
}

/**
 * Finds out what became of an earlier attempt before the next one is sent. Resolves to true if the
 * next one is done already, and rejects if the user must hear of the earlier one instead.
 */
async function settle(earlier: Attempt, next: Attempt, forget: () => void): Promise<boolean> {
  if (earlier.amount === undefined || next.amount === undefined) {
    const isDone = await next.readBack();
    // A refund leaves a lost payment on record.
    if (earlier.amount === undefined) forget();
    return isDone;
  }
  const isEarlierDone = await earlier.readBack().catch((error: unknown) => {
    throw new LostPaymentError(earlier.amount, false, error);
  });
  forget();
  const isOther = earlier.paymentId && next.paymentId && earlier.paymentId !== next.paymentId;
  if (!isEarlierDone || isOther) return false;
  const isSame = earlier.amount === next.amount && earlier.cardId === next.cardId;
  if (isSame && (await next.readBack().catch(() => false))) return true;
  throw new LostPaymentError(earlier.amount, true);
}

const never = () => new Promise<never>(() => {});

/** Moves money once, despite double taps and lost responses. The lock outlives the screen. */
export function usePaymentLock({ key, terms }: Options): PaymentLock {
  const isHeld = usePaymentLocks((locks) => locks[key]?.holder !== undefined);
  const isOverdue = usePaymentLocks((locks) => locks[key]?.isOverdue === true);
  const screen = useBusyUntilAway();
  const areAsShown = useAreAsShown();

  const run: PaymentLock['run'] = async (payment, { isRepeat = false } = {}) => {
    const read = () => usePaymentLocks.getState()[key];
    if (read()?.holder) return;

    await screen.run(async () => {
      const holder = Symbol(key);
      usePaymentLocks.setState({ [key]: { ...read(), holder } });
      // Sign-out resets the store, and a run that ends later must not touch the next user's lock.
      const isSignedOut = () => read()?.holder !== holder;
      const update = (change: KeyState) => {
        if (!isSignedOut()) usePaymentLocks.setState({ [key]: { ...read(), ...change } });
      };

      const sendOnce: SendPayment = async (request, attempt) => {
        const earlier = read()?.unknown;
        const forget = () => update({ unknown: undefined });
        if (earlier && (await settle(earlier, attempt, forget))) return WENT_THROUGH;
        if (isSignedOut()) return never();

        try {
          return await watch(request(), async () => {
            update({ isOverdue: true });
            return !isSignedOut() && attempt.readBack();
          });
        } catch (error) {
          if (!isResponseLost(error)) throw error;
          if (await attempt.readBack().catch(() => false)) return WENT_THROUGH;
          update({ unknown: read()?.unknown ?? attempt });
          throw new LostPaymentError(attempt.amount, false, error);
        }
      };
      // The next user must neither see the outcome nor be taken anywhere by it.
      const send: SendPayment = async (request, attempt) => {
        const outcome = sendOnce(request, attempt);
        await outcome.catch(() => {});
        return isSignedOut() ? never() : outcome;
      };

      try {
        // With an earlier payment unknown, `send` has to tell first what became of that one.
        const onlyMissing = read()?.unknown !== undefined;
        if (!isRepeat && !(await areAsShown(terms, { onlyMissing }))) return false;
        return !isSignedOut() && (await payment(send));
      } finally {
        update({ holder: undefined, isOverdue: false });
      }
    });
  };

  const isBusy = isHeld || screen.isBusy;
  return { isBusy, holdsScreen: isBusy && !isOverdue, run };
}
