import { useMemo } from 'react';

import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';
import { getUnread, hasFailed } from '@qvo/providers/api/reads';
import { isSameMonth } from '@qvo/utils/dates';
import { findEarlierPayments } from '@qvo/utils/payments/findEarlierPayments';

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
