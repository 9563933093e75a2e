/*
 * Chooses the home banner from tables in which each entry brings its message key, its look and its
 * own test. The hook collects state from three other hooks into one context, passes that to
 * matchTemplate with the merged tables, and turns the result into props. Since the entries are
 * plain data, a new banner needs a table entry and, if it depends on new state, a field in the
 * context.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import type { AnalyticsEventRecord } from '@qvo/analytics/types';
import { useAnalytics } from '@qvo/analytics/useAnalytics';
import { NudgeBannerIntent } from '@qvo/design-system/pickers/NudgeBanner';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import type { P2PConnectionStatus } from '@qvo/providers/api/codegen/models';
import { P2PConnectionStatusFlow } from '@qvo/providers/api/codegen/schemas/p2PConnectionStatusFlow';
import { P2PConnectionStatusStep } from '@qvo/providers/api/codegen/schemas/p2PConnectionStatusStep';
import { usePendingP2PStatus } from '@qvo/providers/api/hooks/usePendingP2PStatus';
import { openLink } from '@qvo/services/linkOpener/linkOpener';
import { matchTemplate, type TemplateTable } from '@qvo/utils/templates/matchTemplate';

import { getReviewSite, useInAppReview, type InAppReviewVariant } from '../useInAppReview';
import { useDDAOnboardingBanner } from './useDDAOnboardingBanner';

const { P2PEvents, ReviewsEvents } = AnalyticsV2;

interface Context {
  showDDAOnboardingBanner: boolean;
  p2pConnectionStatus?: P2PConnectionStatus;
  inAppReviewVariant?: InAppReviewVariant;
}

interface BannerTemplate {
  /**
   * A key in the 'homeBanner' namespace, translated only once the template is chosen.
   */
  keys: { message: string };
  intent: NudgeBannerIntent;
  /**
   * Handed back to the caller to log; this hook logs taps only.
   */
  viewAnalytics?: AnalyticsEventRecord;
  ctaAnalytics?: AnalyticsEventRecord;
  /**
   * Without it the hook returns no `ctaAction`, as for DDA_FIRST_TIME, and `ctaAnalytics` would go
   * unused.
   */
  ctaAction?: (context: Context) => void;
  /**
   * Runs during render, so it may only read the context.
   */
  matches: (context: Context) => boolean;
}

/**
 * Shared by the view and tap events, so that both report the same banner name.
 */
const REVIEW_BANNER = { banner_name: 'homeScreenReview' };

const ddaTemplates: TemplateTable<BannerTemplate> = {
  DDA_FIRST_TIME: {
    keys: { message: 'ddaFirstTime' },
    intent: NudgeBannerIntent.BRAND,
    matches: (c) => c.showDDAOnboardingBanner,
  },
};

const commonTemplates: TemplateTable<BannerTemplate> = {
  HOME_SCREEN_REVIEW: {
    keys: { message: 'homeScreenReview' },
    intent: NudgeBannerIntent.PROMO_REVIEWS,
    viewAnalytics: ReviewsEvents.HomeBannerViewAnalyticsEvent(REVIEW_BANNER),
    ctaAnalytics: ReviewsEvents.HomeBannerTapAnalyticsEvent(REVIEW_BANNER),
    ctaAction: (c) => openLink(getReviewSite(c.inAppReviewVariant).url),
    // The variant is both the switch for this banner and the choice of the site that a tap opens.
    matches: (c) => Boolean(c.inAppReviewVariant),
  },
  RELINK_PROPERTY_INVITE_SENT: {
    keys: { message: 'propertyInviteSent' },
    intent: NudgeBannerIntent.BRAND,
    ctaAnalytics: P2PEvents.BannerP2pInviteSentClickedAnalyticsEvent(),
    ctaAction: () => router.navigate(Screens.RELINK_WAITING_FOR_PROPERTY_TO_CONFIRM),
    // Step and flow must both fit, so waiting for a property in another flow shows no banner.
    // After the first test `status` is known to be defined, so `status.flow` needs no `?.`.
    matches: ({ p2pConnectionStatus: status }) =>
      status?.step === P2PConnectionStatusStep.WAITING_FOR_PROPERTY &&
      status.flow === P2PConnectionStatusFlow.RELINK,
  },
};

/** The one-line banner near the top of home. Its message is empty when there is none. */
export function useHomeBannerTemplate() {
  const { t } = useTranslation('homeBanner');
  const { logEvent } = useAnalytics();
  const { showDDAOnboardingBanner } = useDDAOnboardingBanner();
  const { p2pConnectionStatus } = usePendingP2PStatus();
  const { inAppReviewVariant } = useInAppReview();

  const context = { showDDAOnboardingBanner, p2pConnectionStatus, inAppReviewVariant };
  // On a name clash the spread keeps the later entry, so template names must be unique across both
  // tables.
  const { template } = matchTemplate(context, { ...ddaTemplates, ...commonTemplates }, []);
  // Runs even when there is no review variant, so the store key can be missing; the message then
  // gets an empty `platformStore`.
  const { storeKey } = getReviewSite(inAppReviewVariant);

  return {
    message: template
      ? t(template.keys.message, { platformStore: storeKey ? t(storeKey) : '' })
      : '',
    intent: template?.intent ?? NudgeBannerIntent.BRAND,
    viewAnalytics: template?.viewAnalytics,
    ctaAction:
      template?.ctaAction &&
      (() => {
        // Logged before the action but not awaited, so a slow event does not delay opening the
        // link or screen.
        if (template.ctaAnalytics) void logEvent(template.ctaAnalytics);
        template.ctaAction?.(context);
      }),
  };
}
