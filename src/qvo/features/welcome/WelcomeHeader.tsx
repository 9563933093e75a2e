/*
 * Draws the logo between an empty column and a link to the FAQ. Pressing the link logs the click
 * with the context that the screen passed in, then opens the page.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { OrvaLogo } from '@qvo/assets/icons';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { openLink } from '@qvo/services/linkOpener/linkOpener';

import { FAQ } from './links';

const { WelcomeFaqClickedAnalyticsEvent } = AnalyticsV2.WelcomeScreensEvents;

interface WelcomeHeaderProps {
  screenContext: string;
  faqTestID: string;
}

export function WelcomeHeader({ screenContext, faqTestID }: WelcomeHeaderProps) {
  const { t } = useTranslation('welcome');
  const { logEvent } = useAnalytics();

  // Neither call is awaited, so the page opens even while the event is still being sent.
  const openFaq = () => {
    void logEvent(WelcomeFaqClickedAnalyticsEvent({ screen_context: screenContext }));
    void openLink(FAQ);
  };

  // The empty first column balances the link's column and so keeps the logo in the middle.
  return (
    <Columns alignY="center" paddingBottom={2}>
      <Column />
      <Column sizing="content">
        <OrvaLogo width={61} height={28} />
      </Column>
      <Column alignX="right">
        <LinkButton size="smWithoutPadding" label={t('faq')} onPress={openFaq} testID={faqTestID} />
      </Column>
    </Columns>
  );
}
