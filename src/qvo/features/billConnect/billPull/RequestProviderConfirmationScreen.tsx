/*
 * Shows a static thank-you page whose single button goes to the bills tab; it reads no route
 * parameters and sends no requests.
 */
import { useTranslation } from 'react-i18next';

import { CheckCircleGreenIcon } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';

const { stacks } = getTheme().spacing;

/** Thanks the user for requesting a biller. */
export function RequestProviderConfirmationScreen() {
  const { t } = useTranslation('requestProvider', { keyPrefix: 'confirmation' });
  // The button uses replace rather than navigate, so this page gives up its place in the history
  // and going back from the bills tab doesn't return to it.
  return (
    <Page backgroundColor="lighter" removeScrollView>
      <Page.Content sizing="fluid" alignX="center" alignY="center" gap={stacks.spacing_100}>
        <CheckCircleGreenIcon width={64} height={64} />
        <Typography type="page.title" align="center">
          {t('title')}
        </Typography>
        <Typography align="center">{t('description')}</Typography>
      </Page.Content>
      <Page.Footer backgroundColor="lighter">
        <Button label={t('doneButton')} onPress={() => router.replace(Screens.BILLS)} />
      </Page.Footer>
    </Page>
  );
}
