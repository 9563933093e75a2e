import type { WalletCard, WalletFunds } from '@qvo/providers/api/codegen/models';
import { useGetFunds } from '@qvo/providers/api/codegen/wallet/wallet';
import { isResponseLost, usePaymentLock } from '@qvo/providers/api/hooks/usePaymentLock';
import { createAuthenticatedStore } from '@qvo/stores/createAuthenticatedStore';

import { useRefreshWallet } from './useRefreshWallet';

type Direction = 'deposit' | 'withdrawal';

export interface Transfer {
  /** In cents. */
  amount: number;
  card: WalletCard;
}

interface SentTransfer extends Transfer {
  direction: Direction;
  before: WalletFunds;
}

/** Like the lock's mark of a lost response, this outlives the form. */
const useSentTransfer = createAuthenticatedStore<{ sent?: SentTransfer }>()(() => ({}));

/** Deposits and withdrawals share one lock, and learn from the balance what a lost response meant. */
export function useFundsTransfer(direction: Direction) {
  const { data: funds, refetch } = useGetFunds();
  const refreshWallet = useRefreshWallet();
  const readBalance = async () => (await refetch({ throwOnError: true })).data ?? {};

  const hasMoneyMoved = async () => {
    const { sent } = useSentTransfer.getState();
    if (sent?.direction !== direction) return false;
    const now = await readBalance();
    // A deposit can be held at first, and a withdrawal can stay in the total until it settles.
    return direction === 'deposit'
      ? now.total === (sent.before.total ?? 0) + sent.amount
      : now.available === (sent.before.available ?? 0) - sent.amount;
  };
  const lock = usePaymentLock({ key: 'funds', operation: direction, readBack: hasMoneyMoved });

  return {
    funds,
    lock,
    /** Call it inside `send`, which skips the request when the previous transfer went through. */
    begin: async (transfer: Transfer) => {
      // Compared with an older balance, a transfer that went through could look undone.
      const before = await readBalance();
      useSentTransfer.setState({ sent: { ...transfer, direction, before } });
    },
    /**
     * Returns the transfer that was last sent, which is not always what the form holds now. It is
     * remembered while nobody knows whether it went through.
     */
    settle: (error?: unknown): Transfer | undefined => {
      const { sent } = useSentTransfer.getState();
      if (error && isResponseLost(error)) void refreshWallet();
      else useSentTransfer.setState({ sent: undefined });
      return sent;
    },
  };
}
