/*
 * Asks for a store review when the flag is on, the bill is fully paid and `isReviewDay` accepts
 * the date. The stored time of the last request is what limits it to one per calendar month,
 * across restarts too.
 */
import { Analytics } from '@varno/analytics';
import { useEffect, useEffectEvent, useState } from 'react';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { AmplitudeFeatureFlag, useFeatureFlag } from '@qvo/experimentation';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { requestReview } from '@qvo/services/storeReview/storeReview';
import { DateTime } from '@qvo/utils/dates';
import { getLogger } from '@qvo/utils/logger';
import { PersistKey, usePersistentState } from '@qvo/utils/storage/usePersistentState';
import { useSingleFlight } from '@qvo/utils/useSingleFlight';

/** The next rent is about to be due then, which is a poor moment to ask. */
const QUIET_DAYS_AT_MONTH_END = 3;

const logger = getLogger('useAppReview');

export function isReviewDay(now: DateTime, lastAskedAt: string | undefined): boolean {
  // In a 30-day month the last allowed day is 30 - 3 = 27.
  if (now.day > (now.daysInMonth ?? 0) - QUIET_DAYS_AT_MONTH_END) return false;
  if (!lastAskedAt) return true;
  const asked = DateTime.fromISO(lastAskedAt);
  // The year is compared first because January after December would fail on the month alone: 1 >
  // 12 is false.
  return now.year > asked.year || now.month > asked.month;
}

/** Asks for a store review at most once a month, after that month's rent has been paid. */
export function useAppReview(): void {
  const { logEvent } = useAnalytics();
  const isEnabled = useFeatureFlag(AmplitudeFeatureFlag.InAppReview);
  const { isFullyPaid } = useBillStatus();
  // Fixed at mount, so the day that was judged and the time that is stored agree.
  const [now] = useState(() => DateTime.local());
  const [lastAskedAt, setLastAskedAt, , isLoading] = usePersistentState({
    key: PersistKey.APP_REVIEW_REQUEST_TIMESTAMP,
  });

  const askOnce = useSingleFlight(async () => {
    try {
      if (await requestReview()) {
        void logEvent(Analytics.Events.IN_APP_REVIEW_VIEWED);
        logger.info('In app review flow completed successfully');
      } else {
        logger.warn('In app review flow did not complete successfully');
      }
      // Stored even when the flow did not complete, so that also uses up the month. A throw skips
      // this and leaves the old time in place.
      await setLastAskedAt(now.toISO());
    } catch (error) {
      logger.warn(`In app review error: ${(error as Error).message}`);
    }
  });

  const ask = useEffectEvent(askOnce);
  // While storage loads, a missing `lastAskedAt` would look like never having asked, so loading
  // has to finish first.
  const isDue = isEnabled && !isLoading && isFullyPaid && isReviewDay(now, lastAskedAt);
  useEffect(() => {
    if (isDue) void ask();
  }, [isDue]);
}
