/*
 * Adds the shared context to each funnel event before it goes to analytics: the embedding client,
 * a random touchpoint ID and the campaign. The event is built from a factory at send time, so the
 * link parameters are read afresh for each one.
 */
import type {
  AnalyticsEventWithProperties,
  AnalyticsProperties,
} from '@varno/analytics/newAnalyticsEvent';
import { useMemo } from 'react';

import { useEmbed } from '@qvo/providers/embed/EmbedProvider';
import { getDeeplinkCampaignParameters } from '@qvo/navigation/deeplinkCampaignParameters';
import { randomUuid } from '@qvo/utils/randomUuid';

import {
  MARKETING_CAMPAIGN_DATA_KEYS_OF_INTEREST,
  useStoredMarketingCampaignDataGetter,
  type UTMMarketingCampaignData,
} from '../campaign/marketingCampaignData';
import { useAnalytics } from '../useAnalytics';

export type EventFactory = (properties: AnalyticsProperties) => AnalyticsEventWithProperties;

const CAMPAIGN_KEYS = MARKETING_CAMPAIGN_DATA_KEYS_OF_INTEREST.filter((key) => key !== 'li_fat_id');

/** Logs events with the user's campaign and an ID that makes each one unique. */
export function useWrappedAnalytics() {
  const analytics = useAnalytics();
  const { isEmbed, clientId } = useEmbed();
  const { isLoading, storedMarketingCampaignData } = useStoredMarketingCampaignDataGetter();

  return useMemo(() => {
    // While the stored campaign is loading, the link parameters are withheld too. Afterwards they
    // override stored values of the same name.
    const getCampaign = (): UTMMarketingCampaignData =>
      isLoading ? {} : { ...storedMarketingCampaignData, ...getDeeplinkCampaignParameters() };

    return {
      isLoading,
      logEvent: async (createEvent: EventFactory, properties: AnalyticsProperties) => {
        const campaign = getCampaign();
        // Later spreads win, so context fields replace caller properties with the same name.
        const event = createEvent({
          ...properties,
          ...(isEmbed && clientId && { embedFlow: clientId }),
          orva_touchpoint_id: randomUuid(),
          ...Object.fromEntries(
            CAMPAIGN_KEYS.filter((key) => campaign[key]).map((key) => [key, campaign[key]]),
          ),
        });
        // Awaited so that a failure reaches the tracker and stops its following steps.
        await analytics.logEvent(event);
      },
    };
  }, [analytics, isEmbed, clientId, isLoading, storedMarketingCampaignData]);
}
