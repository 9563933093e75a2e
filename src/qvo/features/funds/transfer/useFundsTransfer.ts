import { useRef } from 'react';

import type { WalletCard, WalletFunds } from '@qvo/providers/api/codegen/models';
import {
  getGetFundsQueryKey,
  getGetWalletEligibilityQueryKey,
  getGetWalletInfoQueryKey,
  useGetFunds,
} from '@qvo/providers/api/codegen/wallet/wallet';
import { useInvalidateQueryPrefixes } from '@qvo/providers/api/hooks/useInvalidateQueryPrefixes';
import { isResponseLost, usePaymentLock } from '@qvo/providers/api/hooks/usePaymentLock';

export interface Transfer {
  /** In cents. */
  amount: number;
  card: WalletCard;
}

/** Deposits and withdrawals share one lock, and learn from the balance what a lost response meant. */
export function useFundsTransfer(direction: 'deposit' | 'withdrawal') {
  const { data: funds, refetch } = useGetFunds();
  const invalidate = useInvalidateQueryPrefixes();
  const pending = useRef<Transfer & { before?: WalletFunds }>(undefined);

  const hasMoneyMoved = async () => {
    const { amount = 0, before } = pending.current ?? {};
    if (!before) return false;
    const { data: now } = await refetch({ throwOnError: true });
    // A deposit can be held at first, and a withdrawal can stay in the total until it settles.
    return direction === 'deposit'
      ? now?.total === (before.total ?? 0) + amount
      : now?.available === (before.available ?? 0) - amount;
  };
  const lock = usePaymentLock({ key: 'funds', readBack: hasMoneyMoved });

  return {
    funds,
    lock,
    /** Call it inside `send`, which skips the request when the previous transfer went through. */
    begin: (transfer: Transfer) => {
      pending.current = { ...transfer, before: funds };
    },
    /** The transfer that was last sent. */
    getPending: (): Transfer | undefined => pending.current,
    finish: () => {
      pending.current = undefined;
    },
    /** The money may have moved anyway, so the form must not keep showing the old balance. */
    refreshIfResponseLost: (error: unknown) => {
      if (!isResponseLost(error)) return;
      void invalidate([
        getGetFundsQueryKey(),
        getGetWalletInfoQueryKey(),
        getGetWalletEligibilityQueryKey(),
      ]);
    },
  };
}
