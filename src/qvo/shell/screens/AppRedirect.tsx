/*
 * Covers the address that points people to the phone app. The layout redirects home and renders no
 * child route, so inside this app the screen below it does not appear; the screen itself shows the
 * store links.
 */
import { useTranslation } from 'react-i18next';

import { SpotPhoneWithHandOrvaImage } from '@qvo/assets/icons';
import { AppStoreLinks } from '@qvo/design-system/cards/AppStoreLinks';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { Typography } from '@qvo/design-system/theme/Typography';
import { Redirect } from '@qvo/navigation/Redirect';
import { Screens } from '@qvo/navigation/types';

/** A user who opens a link to the phone app on a phone is already in it. */
export const AppRedirectLayout = () => <Redirect href={Screens.HOME} />;

/**
 * Takes no params, so the same component can serve the bare address and any deeper path under it.
 */
export function AppRedirectScreen() {
  const { t } = useTranslation('appRedirect');
  return (
    <Page>
      <Page.Content fillHeight>
        <Stack space={6} align="center" alignY="center" sizing="fluid">
          <SpotPhoneWithHandOrvaImage />
          <Typography type="hero.md" align="center">
            {t('header')}
          </Typography>
          <Typography align="center">{t('subheader')}</Typography>
          <AppStoreLinks message="" pageName="app-redirect" />
        </Stack>
      </Page.Content>
    </Page>
  );
}
