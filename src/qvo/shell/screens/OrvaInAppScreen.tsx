/*
 * Shows a picture, a heading and the app store links, with no state or navigation of its own. Who
 * gets to see it, and whether they can go back, is settled by OrvaInAppLayout, which wraps it in a
 * redirect container and disables Back.
 */
import { useTranslation } from 'react-i18next';

import { HeroPhoneImage } from '@qvo/assets/icons';
import { AppStoreLinks } from '@qvo/design-system/cards/AppStoreLinks';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { Typography } from '@qvo/design-system/theme/Typography';

/** Asks a user whose account is managed in the phone app to continue there. */
export function OrvaInAppScreen() {
  const { t } = useTranslation('orvaInApp');
  return (
    <Page>
      <Page.Content fillHeight>
        <Stack space={6} align="center" alignY="center" sizing="fluid">
          <HeroPhoneImage />
          <Typography type="hero.md" align="center">
            {t('header')}
          </Typography>
          <AppStoreLinks message={t('appDownload')} pageName="orvaInApp" />
        </Stack>
      </Page.Content>
    </Page>
  );
}
