/*
 * Gives callers one stable callback for use after a card change. Five generated keys are matched
 * by their paths, and a pattern picks the payment statuses, whose paths differ by an id.
 */
import { useCallback } from 'react';

import {
  getGetOutstandingBalanceQueryKey,
  getPreviewPaymentBreakdownQueryKey,
} from '../codegen/payments/payments';
import {
  getGetCardsQueryKey,
  getGetWalletEligibilityQueryKey,
  getGetWalletPaymentsInfoQueryKey,
} from '../codegen/wallet/wallet';
import { useInvalidateQueryPrefixes } from './useInvalidateQueryPrefixes';

/**
 * Matches `/payment/abc/status` and `/payment/abc/status/comparison`, but no longer path, because
 * the pattern is anchored at its end.
 */
const PRICED_PATH = /\/payment\/[^/]+\/status(\/comparison)?$/;

/** Refetches the cards and every open payment, since the default card decides the fees. */
export function useInvalidateCardQueries() {
  const invalidateQueryPrefixes = useInvalidateQueryPrefixes();

  return useCallback(
    () =>
      invalidateQueryPrefixes(
        [
          getGetCardsQueryKey(),
          getGetWalletPaymentsInfoQueryKey(),
          getGetWalletEligibilityQueryKey(),
          getPreviewPaymentBreakdownQueryKey(),
          getGetOutstandingBalanceQueryKey(),
        ],
        ([path]) => PRICED_PATH.test(String(path)),
      ),
    [invalidateQueryPrefixes],
  );
}
