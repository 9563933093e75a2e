import { useMemo } from 'react';

import { isSameMonth } from '@qvo/utils/dates';
import { findEarlierPayments } from '@qvo/utils/payments/findEarlierPayments';

import { getUnread, hasFailed } from '../reads';
import { useAccount } from './useAccount';
import { useBillStatus } from './useBillStatus';
import { usePaymentStatus } from './usePaymentStatus';

/** What is still open of earlier months, while home shows the current one. Home never waits for it. */
export function useEarlierPayments(enabled = true) {
  const { billerAccountPublicId } = useAccount();
  const { currentBpDate, originalBpDate } = useBillStatus();
  const isShown = enabled && isSameMonth(currentBpDate, originalBpDate);
  const history = usePaymentStatus(
    { billerAccountPublicId },
    { isActivity: true },
    { enabled: isShown },
  );
  const { payments } = history;
  const unread = getUnread(history);

  return {
    earlierPayments: useMemo(
      () => (isShown ? findEarlierPayments(payments, originalBpDate) : []),
      [isShown, payments, originalBpDate],
    ),
    isLoading: history.isLoading,
    /** Only once the read has failed. */
    unread: hasFailed(unread) ? unread : [],
  };
}
