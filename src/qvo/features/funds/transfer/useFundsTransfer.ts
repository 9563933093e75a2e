import { useCards } from '@qvo/features/paymentMethods/useCards';
import type { WalletCard, WalletFunds } from '@qvo/providers/api/codegen/models';
import { useGetFunds } from '@qvo/providers/api/codegen/wallet/wallet';
import { usePaymentLock, type Attempt } from '@qvo/providers/api/hooks/usePaymentLock';

export interface Transfer {
  /** In cents. */
  amount: number;
  card: WalletCard;
}

/** Deposits and withdrawals share one lock, and learn from the balance what a lost response meant. */
export function useFundsTransfer(direction: 'deposit' | 'withdrawal') {
  const fundsRead = useGetFunds();
  const { data: funds, refetch } = fundsRead;
  const lock = usePaymentLock({ key: 'funds', terms: [fundsRead, useCards()] });

  const readBalance = async () => (await refetch({ throwOnError: true })).data ?? {};

  /** Returns what to hand to `send`, and the request with the balance read right before it. */
  const prepare = <Reply>({ amount, card }: Transfer, request: () => Promise<Reply>) => {
    // Until it is sent, the balance that the form shows tells a retry from another transfer.
    let before: WalletFunds = funds ?? {};
    const attempt: Attempt = {
      amount,
      cardId: card.paymentMethodId,
      readBack: async () => {
        const now = await readBalance();
        // A deposit can be held at first, and a withdrawal can stay in the total until it settles.
        return direction === 'deposit'
          ? now.total === (before.total ?? 0) + amount
          : now.available === (before.available ?? 0) - amount;
      },
    };
    const sendRequest = async () => {
      // Compared with an older balance, a transfer that went through could look undone.
      before = await readBalance();
      return request();
    };
    return { attempt, sendRequest };
  };

  return { funds, lock, prepare };
}
