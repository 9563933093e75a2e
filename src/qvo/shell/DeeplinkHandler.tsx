/*
 * Takes resolved Singular links, logs them, keeps their campaign and referral data and opens the
 * screen they point to. The default export mounts the handler only once the root navigator has a
 * key, so no link is followed before that. Campaign data is taken from foreign links too, but
 * logging is for the app's own links, and following one also needs a path and no payment under
 * way.
 */
import { Analytics } from '@varno/analytics';
import { useRootNavigationState, type Href } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useSingularAnalyticsService } from '@qvo/analytics/sinks/useSingularAnalyticsService';
import { useReferralParams } from '@qvo/features/referrals/useReferralParams';
import { useBillStatusStore } from '@qvo/providers/api/hooks/useBillStatusStore';
import { isMoneyMoving } from '@qvo/providers/api/hooks/usePaymentLock';
import type { ResolvedLink } from '@qvo/services/singular/contract';
import { useBillsListingUser } from '@qvo/stores/BillsListingUserProvider';
import { redactLink } from '@qvo/utils/links/redactLink';
import { getLogger } from '@qvo/utils/logger';
import { setDeeplinkCampaignParameters } from '@qvo/navigation/deeplinkCampaignParameters';
import { LINK_TARGETS } from '@qvo/navigation/deeplinks';
import { filterLinkParams } from '@qvo/navigation/linkFilter';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';

const BILLS_LISTING_CAMPAIGN = 'bills-listing';

const logger = getLogger('DeeplinkHandler');

/** Handles deep links once the root navigator is ready. */
export default function DeeplinkHandlerWhenReady() {
  return useRootNavigationState()?.key ? <DeeplinkHandler /> : null;
}

export function DeeplinkHandler() {
  const { logEvent } = useAnalytics();
  const { setDeeplinkHandler } = useSingularAnalyticsService();
  const { setReferralParams } = useReferralParams();
  const { setBillsListingUser } = useBillsListingUser();

  // As an effect event it sees the values of the latest render, so the handler can stay registered
  // while the setters it calls change.
  const handleLink = useEffectEvent(({ singular: { linkParams }, deeplink }: ResolvedLink) => {
    const { full, path, params, isOrvaDeeplink } = deeplink;
    // A link can carry a sign-in token, which only its own screen may see.
    const link = redactLink(full);
    if (isOrvaDeeplink) {
      // Later entries win: a name in both places takes its value from `linkParams`, and a param
      // called `source` replaces 'singular'.
      const details: Record<string, string> = {
        link,
        source: 'singular',
        ...params,
        ...linkParams,
      };
      // The `token` entry is dropped by name; the other values are redacted as well, since a value
      // can itself hold a link.
      const properties = Object.entries(details)
        .filter(([name]) => name !== 'token')
        .map(([name, value]) => [name, redactLink(value)]);
      void logEvent(Analytics.Events.DEEP_LINK_APP_OPENED, Object.fromEntries(properties));
    }

    // Here the deep link's `params` win over `linkParams`, the reverse of the logged details. The
    // campaign check below has the same order, but an empty `utm_campaign` falls through to the
    // other one.
    setDeeplinkCampaignParameters(Object.entries({ ...linkParams, ...params }));
    setReferralParams(new URLSearchParams(linkParams));
    if ((params.utm_campaign || linkParams.utm_campaign) === BILLS_LISTING_CAMPAIGN) {
      setBillsListingUser(true);
    }

    // A payment that is under way needs its page.
    if (!path || !isOrvaDeeplink || isMoneyMoving()) return;
    // What a link is about is due now.
    useBillStatusStore.getState().clear();
    const target = LINK_TARGETS.get(path);
    if (!target) {
      logger.warn('unhandled Singular deeplink payload', {
        deeplink: link,
        path: redactLink(path),
      });
    } else if (target.screen === Screens.REFER_A_FRIEND) {
      // Pushed, so going back returns to the current screen; the link's params are left out.
      router.push(target.screen);
    } else {
      // Only `linkParams` can reach the route, and only the names the filter lets through. They
      // override the target's own params: `change-phone` opens with `type: 'phone'`, but with
      // 'email' if the link says so.
      const allowed = Object.fromEntries(filterLinkParams(Object.entries(linkParams)));
      const routeParams = { ...target.params, ...allowed };
      router.replaceAboveTabs({ pathname: target.screen, params: routeParams } as Href);
    }
  });
  useEffect(() => setDeeplinkHandler((link) => handleLink(link)), [setDeeplinkHandler]);

  return null;
}
