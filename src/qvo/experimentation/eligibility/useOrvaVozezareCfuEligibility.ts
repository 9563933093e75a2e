/*
 * Marks new users from eligible campaigns for targeting, then refreshes the experiments with that
 * property so that later reads take it into account. This happens at most once per mounted hook,
 * and `isReady` reports that it has finished.
 */
import { Analytics } from '@varno/analytics';
import { useEffect, useRef, useState } from 'react';

import { useUTMMarketingCampaignData } from '@qvo/analytics/campaign/CaptureMarketingCampaignData';
import { useAnalytics } from '@qvo/analytics/useAnalytics';
import { useExperimentation } from '@qvo/experimentation';
import { useAuthentication } from '@qvo/providers/authentication/AuthenticationContext';
import { getLogger } from '@qvo/utils/logger';

const PAID_MEDIA = [
  'paid-social',
  'paid-search-brand',
  'paid-search-nb',
  'paid-display',
  'paid-video',
];
const ELIGIBLE = 'enabled';

const logger = getLogger('useOrvaVozezareCfuEligibility');

/** Paid and unattributed traffic is eligible for cash flow underwriting. */
export function isEligibleForCfu(medium = '', source = ''): boolean {
  // Either condition is enough: medium `email` passes with source `none` but not with
  // `newsletter`, while `paid-video` passes with any source. The comparison is exact, so callers
  // must pass lower case.
  return PAID_MEDIA.includes(medium) || source === '' || source === 'none';
}

/** Sets the targeting property for an eligible new user before any screen reads the experiment. */
export function useOrvaVozezareCfuEligibility({ isNewUser }: { isNewUser: boolean }) {
  const userId = useAuthentication().user?.id;
  const campaign = useUTMMarketingCampaignData();
  const { setUserProperty } = useAnalytics();
  const { refresh } = useExperimentation();
  const hasActed = useRef(false);
  const [isReady, setIsReady] = useState(false);

  useEffect(() => {
    // For existing users, or without a user id, `isReady` stays false, so don't wait for it there.
    if (!isNewUser || !userId || hasActed.current) return;
    // Set before the async work starts, so a rerun caused by a changed dependency can't start a
    // second one.
    hasActed.current = true;

    const medium = campaign.utm_medium?.toLowerCase();
    const source = campaign.utm_source?.toLowerCase();
    const mark = async () => {
      if (!isEligibleForCfu(medium, source)) {
        logger.info(
          `OA CFU eligibility: not eligible (utm_medium=${medium || 'none'}, utm_source=${source || 'none'})`,
        );
        return;
      }
      logger.info(`OA CFU eligibility: eligible (utm_medium=${medium || 'none'})`);
      const property = Analytics.UserProperties.OA_CFU_ENABLED;
      void setUserProperty?.(property, ELIGIBLE);
      try {
        // Passes the property directly, because the analytics call above isn't awaited.
        await refresh(userId, { [property]: ELIGIBLE });
        logger.info('OA CFU eligibility: experiment refresh complete');
      } catch (error) {
        logger.error('OA CFU eligibility: experiment refresh failed', undefined, error);
      }
    };
    // `finally` reports ready for ineligible users and failed refreshes too, so screens waiting on
    // it aren't blocked.
    void mark().finally(() => setIsReady(true));
  }, [isNewUser, userId, campaign, setUserProperty, refresh]);

  return { isReady };
}
