import { useCards } from '@qvo/features/paymentMethods/useCards';
import type { WalletCard, WalletFunds } from '@qvo/providers/api/codegen/models';
import { useGetFunds, useGetWalletInfo } from '@qvo/providers/api/codegen/wallet/wallet';
import { usePaymentLock, type Attempt } from '@qvo/providers/api/hooks/usePaymentLock';

export interface Transfer {
  /** In cents. */
  amount: number;
  card: WalletCard;
}

interface Wallet {
  funds: WalletFunds;
  /** How many more such transfers the period allows. Each one that is made uses up one. */
  transfersLeft?: number;
}

/** Deposits and withdrawals share one lock, and learn from the wallet what a lost response meant. */
export function useFundsTransfer(direction: 'deposit' | 'withdrawal') {
  const fundsRead = useGetFunds();
  const { data: funds, refetch } = fundsRead;
  const { refetch: refetchInfo } = useGetWalletInfo();
  const lock = usePaymentLock({ key: 'funds', terms: [fundsRead, useCards()] });

  const readWallet = async (): Promise<Wallet> => {
    const [balance, info] = await Promise.all([refetch({ throwOnError: true }), refetchInfo()]);
    const limits = info.isSuccess ? info.data.actionLimits : undefined;
    return {
      funds: balance.data ?? {},
      transfersLeft:
        direction === 'deposit'
          ? limits?.numberOfDepositsRemaining
          : limits?.numberOfWithdrawalsRemaining,
    };
  };

  /** Returns what to hand to `send`, and the request with the wallet read right before it. */
  const prepare = <Reply>({ amount, card }: Transfer, request: () => Promise<Reply>) => {
    // Until it is sent, the balance that the form shows tells a retry from another transfer.
    let before: Wallet = { funds: funds ?? {} };
    const attempt: Attempt = {
      amount,
      cardId: card.paymentMethodId,
      readBack: async () => {
        const now = await readWallet();
        // Payments use the balance too, so by now it may no longer show the transfer.
        if ((now.transfersLeft ?? Infinity) < (before.transfersLeft ?? 0)) return true;
        // A deposit can be held at first, and a withdrawal can stay in the total until it settles.
        return direction === 'deposit'
          ? now.funds.total === (before.funds.total ?? 0) + amount
          : now.funds.available === (before.funds.available ?? 0) - amount;
      },
    };
    const sendRequest = async () => {
      // Compared with an older balance, a transfer that went through could look undone.
      before = await readWallet();
      return request();
    };
    return { attempt, sendRequest };
  };

  return { funds, lock, prepare };
}
