import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';
import { createAuthenticatedStore } from '@qvo/stores/createAuthenticatedStore';

import { OrvaError } from '../errors';

/** What `send` resolves to when the response was lost but the read-back found the request done. */
export const WENT_THROUGH = 'went-through';
export type WentThrough = typeof WENT_THROUGH;

/** Without an error envelope, it is unknown whether the server acted on the request. */
export const isResponseLost = (error: unknown): boolean => !(error instanceof OrvaError);

/** A charge is never aborted. Once it has taken this long, the user is no longer kept waiting. */
const OVERDUE_MS = 60_000;

export type SendPayment<Recovered = WentThrough> = <Reply>(
  request: () => Promise<Reply>,
  /** Replaces the lock's own where they depend on what is sent, such as an amount. */
  sent?: Pick<Options, 'operation' | 'readBack'>,
) => Promise<Reply | Recovered>;

export interface PaymentLock<Recovered = WentThrough> {
  /** Show the button as loading. Also true for a payment that an earlier visit started. */
  isBusy: boolean;
  /** Block Back and keep any overlay up. It ends early if the request hangs; the lock does not. */
  holdsScreen: boolean;
  /**
   * Runs everything from the press to the outcome, and does nothing while the key is locked. Wrap
   * each request that moves money in `send`. Resolve to true after navigating away, which keeps
   * the lock closed during the transition.
   */
  run: (payment: (send: SendPayment<Recovered>) => Promise<boolean>) => Promise<void>;
}

interface Options {
  /** Screens that can move the same money share a key, such as `payment:${billerAccountPublicId}`. */
  key: string;
  /**
   * Asks the server, not the cache, whether what this screen is about to do is already done. It
   * runs after a lost response, again before the next attempt, and while a request hangs.
   */
  readBack?: () => Promise<boolean>;
  /** Tells apart what the screens of one key do, such as "refund". */
  operation?: string;
}

interface KeyState {
  /** Identifies the run that holds the lock. */
  holder?: symbol;
  /** The attempt whose response was lost. It can be read back after its screen is gone. */
  lost?: Pick<Options, 'operation' | 'readBack'>;
  isOverdue?: boolean;
}

const usePaymentLocks = createAuthenticatedStore<Record<string, KeyState | undefined>>()(
  () => ({}),
);

/** Whether a payment holds some screen, so that the user must not be taken elsewhere. */
export const useIsMoneyMoving = (): boolean =>
  usePaymentLocks((locks) => Object.values(locks).some((lock) => lock?.holder && !lock.isOverdue));

/** Whether any payment is between its press and its outcome, maybe in the bank's app. */
export const isPaymentRunning = () =>
  Object.values(usePaymentLocks.getState()).some((lock) => lock?.holder !== undefined);

/** Waits for `reply`, unless `check`, which runs while it is overdue, finds the request done. */
function watch<Reply>(reply: Promise<Reply>, check: () => Promise<boolean | undefined>) {
  let timer: ReturnType<typeof setInterval>;
  const foundDone = new Promise<WentThrough>((resolve) => {
    timer = setInterval(async () => {
      if (await check().catch(() => false)) resolve(WENT_THROUGH);
    }, OVERDUE_MS);
  });
  return Promise.race([reply, foundDone]).finally(() => clearInterval(timer));
}

/** Moves money once, despite double taps and lost responses. The lock outlives the screen. */
export function usePaymentLock(options: Required<Options>): PaymentLock;
export function usePaymentLock(options: Pick<Options, 'key'>): PaymentLock<never>;
export function usePaymentLock({ key, readBack, operation }: Options): PaymentLock {
  const isHeld = usePaymentLocks((locks) => locks[key]?.holder !== undefined);
  const isOverdue = usePaymentLocks((locks) => locks[key]?.isOverdue === true);
  const screen = useBusyUntilAway();

  const run: PaymentLock['run'] = async (payment) => {
    const read = () => usePaymentLocks.getState()[key];
    if (read()?.holder) return;

    await screen.run(async () => {
      const holder = Symbol(key);
      usePaymentLocks.setState({ [key]: { ...read(), holder } });
      // Sign-out resets the store, and a run that ends later must not touch the next user's lock.
      const update = (change: KeyState) => {
        if (read()?.holder !== holder) return;
        usePaymentLocks.setState({ [key]: { ...read(), ...change } });
      };

      const send: SendPayment = async (request, sent = { operation, readBack }) => {
        const { lost } = read() ?? {};
        if (lost) {
          // Another payment of the bill, or its refund, is not done because this one is.
          const isSame = lost.operation === sent.operation;
          // If this read fails too, nothing is sent: the earlier attempt may have gone through.
          const isDone = await (isSame ? lost : sent).readBack?.();
          if (isSame) update({ lost: undefined });
          if (isDone) return WENT_THROUGH;
        }
        try {
          return await watch(request(), async () => {
            update({ isOverdue: true });
            return read()?.holder === holder && sent.readBack?.();
          });
        } catch (error) {
          if (!isResponseLost(error)) throw error;
          if (await sent.readBack?.().catch(() => false)) return WENT_THROUGH;
          update({ lost: sent });
          throw error;
        }
      };

      try {
        return await payment(send);
      } finally {
        update({ holder: undefined, isOverdue: false });
      }
    });
  };

  const isBusy = isHeld || screen.isBusy;
  return { isBusy, holdsScreen: isBusy && !isOverdue, run };
}
