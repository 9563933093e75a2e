/*
 * Tells the user that a biller's bill was removed and, for some billers, offers a button to the
 * biller's own site. The site looked up from the biller's name drives both choices: the named or
 * the generic description, and whether a button is possible at all. A press logs two events and
 * then opens that same site.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { BellWithWarning } from '@qvo/assets/icons';
import { Card } from '@qvo/design-system/cards/Card';
import { Stack } from '@qvo/design-system/layout/Stack';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { openLink } from '@qvo/services/linkOpener/linkOpener';
import { getMultiBillSupportSite } from '@qvo/config/getMultiBillSupportSite';

import { ProviderPayButton } from '../ProviderPayButton';

const { CcScreenEmptyStateBillRemovalClickedAnalyticsEvent, PayInProviderSiteAnalyticsEvent } =
  AnalyticsV2.ControlCenterBillsInAppEvents;

const { stacks } = getTheme().spacing;

/**
 * Compared with the name exactly, including case, so "Darvel" gets a button and "darvel" does not.
 * A name listed here still needs a support site before the button appears.
 */
const BILLERS_WITH_PAY_BUTTON = ['Darvel', 'Teskan'];

export function BillRemovedCard({ billerName = '' }: { billerName?: string }) {
  const { t } = useTranslation('multiBill');
  const { logEvent } = useAnalytics();
  const site = getMultiBillSupportSite(billerName);

  // Takes the URL as an argument because `site` is known to be set only inside the branch that
  // draws the button. Neither event is awaited, so slow logging does not delay the link.
  const openSite = (url: string) => {
    void logEvent(CcScreenEmptyStateBillRemovalClickedAnalyticsEvent({ biller_name: billerName }));
    void logEvent(PayInProviderSiteAnalyticsEvent({ biller_name: billerName }));
    void openLink(url);
  };

  return (
    <Card variant="subdued" gap={stacks.spacing_150} testID="bill-removed-card">
      <Stack space={stacks.spacing_75} align="center" paddingY={stacks.spacing_50}>
        <BellWithWarning />
        <Typography type="page.title" align="center">
          {t('billRemoved.title')}
        </Typography>
        <Typography align="center">
          {site
            ? t('billRemoved.description', { billerName })
            : t('billRemoved.descriptionGeneric')}
        </Typography>
      </Stack>
      {site && BILLERS_WITH_PAY_BUTTON.includes(billerName) ? (
        <ProviderPayButton billerName={billerName} onPress={() => openSite(site)} />
      ) : null}
    </Card>
  );
}
