/*
 * Warns that a new plan starts next month, logs the view and the press, and leaves the next step
 * to `onProceed`. It is used in two ways: the index page renders it in place and passes a callback
 * that records the press, while `WarningOutsideBpRoute` shows it as a screen of its own and moves
 * on to the index.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { router } from '@qvo/navigation/router';

import { getCurrentBpMonthLabel, getNextBpMonthLabel } from '../bpWindow';
import { Button } from '../kit/Button';
import { PageContainer } from '../kit/PageContainer';
import { Typography } from '../kit/Typography';
import { usePartnerEmbedAnalyticsClientId } from './analyticsContext';
import { KelvoScreen } from './KelvoScreen';

const {
  QuickEmbedOutsideBpWarningViewedAnalyticsEvent,
  QuickEmbedOutsideBpWarningCtaClickedAnalyticsEvent,
} = AnalyticsV2.PartnerEmbedEvents;

/** Tells a customer who applies after this month's deadline that the plan starts next month. */
export function WarningOutsideBpPage({ onProceed }: { onProceed: () => void }) {
  const { t } = useTranslation('partnerWarningOutsideBp');
  const { logEvent } = useAnalytics();
  const client = usePartnerEmbedAnalyticsClientId();
  // One instant serves both labels, so they cannot fall on different sides of a month change.
  const now = new Date();
  const months = { currentMonth: getCurrentBpMonthLabel(now), nextMonth: getNextBpMonthLabel(now) };

  const proceed = () => {
    // The log call is not awaited, so slow analytics cannot hold the customer back.
    void logEvent(QuickEmbedOutsideBpWarningCtaClickedAnalyticsEvent({ client }));
    onProceed();
  };

  return (
    <PageContainer
      maxWidth={400}
      fireOnMount={QuickEmbedOutsideBpWarningViewedAnalyticsEvent({ client })}
    >
      <PageContainer.Content space={4} paddingTop={6}>
        <Typography type="page.title" align="center" testID="warning-outside-bp-title">
          {t('title')}
        </Typography>
        <Typography type="body.sm" align="center" testID="warning-outside-bp-message">
          {t('message', months)}
        </Typography>
      </PageContainer.Content>
      <PageContainer.Footer>
        <Button testID="warning-outside-bp-cta" onPress={proceed}>
          {t('cta', months)}
        </Button>
      </PageContainer.Footer>
    </PageContainer>
  );
}

/**
 * `replace` takes the warning out of the history, so going back does not return to it.
 */
export const WarningOutsideBpRoute = () => (
  <WarningOutsideBpPage onProceed={() => router.replace(KelvoScreen.INDEX)} />
);
