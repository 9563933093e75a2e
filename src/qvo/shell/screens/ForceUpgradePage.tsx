/*
 * Tells the user to update the app and sends them to the store. The page is wrapped in a redirect
 * container tied to the forced-upgrade flow, so a user outside that flow is led elsewhere, and the
 * request itself offers no way on except the store button.
 */
import { Analytics } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { HeroUpdateImage } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { Typography } from '@qvo/design-system/theme/Typography';
import { openLink } from '@qvo/services/linkOpener/linkOpener';
import { ForceRedirectContainer } from '@qvo/navigation/ForceRedirectContainer';
import { NavigationFlow } from '@qvo/navigation/types';
import { OrvaLink } from '@qvo/utils/links/orvaLink';

/** Replaces the app when the server no longer supports its version. */
export const ForceUpgradePage = () => (
  <ForceRedirectContainer ifUserShouldNotBeIn={NavigationFlow.FORCE_UPGRADE}>
    <UpgradeRequest />
  </ForceRedirectContainer>
);

/**
 * Kept apart from the page so that its hooks belong to the container's child and do not run when
 * the container redirects instead of rendering it.
 */
function UpgradeRequest() {
  const { t } = useTranslation('appForceUpgrade');
  const { logEvent } = useAnalytics();

  const openStore = () => {
    // Neither call is awaited: the store opens without waiting for the event to be logged, and the
    // button has no pending state.
    void logEvent(Analytics.Events.UPDATE_REQUIRED_UPDATE_APP_CLICKED);
    void openLink(OrvaLink.GOOGLE_PLAY_STORE);
  };

  return (
    <Page backgroundColor="dark" stickyFooter>
      <Page.Content fillHeight>
        <Stack space={6} align="center" alignY="center" sizing="fluid">
          <HeroUpdateImage />
          <Typography type="hero.lg" align="center">
            {t('appForceUpgradeTitle')}
          </Typography>
          <Typography align="center">{t('appForceUpgradeDescription')}</Typography>
        </Stack>
      </Page.Content>
      <Page.Footer backgroundColor="dark">
        <Button testID="force-upgrade-update-app-button" onPress={openStore}>
          {t('appForceUpgradeCTA')}
        </Button>
      </Page.Footer>
    </Page>
  );
}
