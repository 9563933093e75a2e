/*
 * Tells the user that the bill is not available yet and offers two ways on: return to the bills
 * tab or open the help chat. The biller account id from the route selects the bill, which is
 * needed for the illustration. Until a bill is there, a fallback takes over the whole screen. Both
 * buttons log their click before they act.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { ObjectType } from '@qvo/analytics/eventValues';
import { SpotBillFullImageWaiting } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { useHelpLinks } from '@qvo/features/help/useHelpLinks';
import { BillNotLoaded } from '@qvo/navigation/BillNotLoaded';
import { useTextParams } from '@qvo/navigation/useTextParams';
import { useInvalidateQueryPrefixes } from '@qvo/providers/api/hooks/useInvalidateQueryPrefixes';
import { useMultiBillStatus } from '@qvo/providers/api/hooks/useMultiBillStatus';

import { navigateToBillsHome } from '../navigateToBillsHome';
import { BillIllustration } from './BillIllustration';

const { CcBillPullPendingClickedAnalyticsEvent } = AnalyticsV2.ControlCenterBillsSetupEvents;
const { stacks } = getTheme().spacing;

/** The connection worked, but the biller has not posted a bill yet. */
export function BillUnavailableScreen() {
  // The prefix scopes each lookup, so 'title' resolves to billUnavailable.title in the multiBill
  // namespace.
  const { t } = useTranslation('multiBill', { keyPrefix: 'billUnavailable' });
  const { billerAccountPublicId, billerName } = useTextParams();
  const status = useMultiBillStatus(billerAccountPublicId, { alone: true });
  const { bill } = status;
  const invalidateQueryPrefixes = useInvalidateQueryPrefixes();
  const { logEvent } = useAnalytics();
  const { openChatbot } = useHelpLinks();

  // Must stay below the hooks: the bill can be missing in one render and present in the next, and
  // React needs the same hooks to run in both. The read is handed over so that the fallback can
  // work from its state.
  if (!bill) return <BillNotLoaded reads={[status]} />;

  // Fire and forget, so neither button waits for analytics. The provider name comes from the route
  // and is undefined when the route has none.
  const logClick = (object_name: string) =>
    void logEvent(
      CcBillPullPendingClickedAnalyticsEvent({ object_name, provider_name: billerName }),
    );
  // Leaving this way also invalidates the bill statuses, so a bill posted in the meantime can show
  // up on the bills tab.
  const comeBackLater = () => {
    logClick(ObjectType.CONTINUE);
    navigateToBillsHome(invalidateQueryPrefixes);
  };
  const reportIssue = () => {
    logClick('report_issue');
    void openChatbot();
  };

  return (
    <Page backgroundColor="lighter" removeScrollView testID="bill-unavailable-screen">
      <Page.Content sizing="fluid" alignY="center" gap={stacks.spacing_100}>
        <BillIllustration bill={bill} Picture={SpotBillFullImageWaiting} />
        <Typography type="hero.md" align="center">
          {t('title')}
        </Typography>
        <Typography align="center" color="tokens.text.subdued">
          {t('description')}
        </Typography>
      </Page.Content>
      <Page.Footer backgroundColor="lighter" gap={stacks.spacing_75}>
        <Button label={t('comeBackLaterCta')} onPress={comeBackLater} />
        <LinkButton label={t('reportIssueCta')} onPress={reportIssue} />
      </Page.Footer>
    </Page>
  );
}
