/*
 * Builds the promotional notices from the referral and review hooks and writes them to the shared
 * notification store. It returns nothing: a component mounts it for its effect, and readers get
 * the result through the store. The list is rebuilt from scratch whenever an input changes, so an
 * offer that no longer applies drops out.
 */
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';

import { useIncentives } from '@qvo/features/referrals/useIncentives';
import { Screens } from '@qvo/navigation/types';
import { formatDollarAmount } from '@qvo/utils/money';

import { getReviewSite, useInAppReview } from '../useInAppReview';
import {
  PRIORITY_PROMOTIONAL,
  useNotificationStore,
  type HomeNotificationItem,
} from './useNotifications';

/** Keeps the list of promotions current: the referral offer, then the request for a review. */
export function usePopulateP3Notifications() {
  const { t } = useTranslation('notificationCarousel');
  const { amountPerReferral, isIncentivesEligible, isFetching } = useIncentives();
  const { inAppReviewVariant } = useInAppReview();
  const setNotifications = useNotificationStore((state) => state.setNotifications);

  useEffect(() => {
    // While incentives are being fetched the stored list stays as it was, so the referral offer
    // does not vanish and come back. This holds back the review request too.
    if (isFetching) return;
    const items: HomeNotificationItem[] = [];
    // The ids are fixed strings, so a notice keeps its identity when the list is rebuilt.
    const add = (id: string, payload: HomeNotificationItem['payload']) =>
      items.push({ id, priority: PRIORITY_PROMOTIONAL, payload });

    if (isIncentivesEligible) {
      const creditAmount = formatDollarAmount(amountPerReferral, { showCents: false });
      add('promo-refer-a-friend-cta', {
        title: t('referralTitle', { creditAmount }),
        ctaLabel: t('referralCtaLabel'),
        ctaUrl: Screens.REFER_A_FRIEND,
        variant: 'refer-a-friend',
      });
    }
    if (inAppReviewVariant) {
      const { url, storeKey } = getReviewSite(inAppReviewVariant);
      add('promo-home-screen-review', {
        title: t('rateUsTitle', { platformStore: storeKey ? t(storeKey) : '' }),
        ctaLabel: t('rateUsCtaLabel'),
        ctaUrl: url,
        variant: 'rate-us',
      });
    }
    // This also runs when the list is empty, which is what clears offers stored earlier.
    setNotifications(PRIORITY_PROMOTIONAL, items);
  }, [
    isFetching,
    isIncentivesEligible,
    amountPerReferral,
    inAppReviewVariant,
    setNotifications,
    t,
  ]);
}
