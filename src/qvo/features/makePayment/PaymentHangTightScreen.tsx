/*
 * Fills a branded page with an animation and three centred texts that ask the user to wait. The
 * payment overlay shows it while a payment is being sent and no challenge is visible. It has no
 * button and takes no props, so the component that renders it also decides when it goes away.
 */
import { useTranslation } from 'react-i18next';

import MoneyAirplaneAnimation from '@qvo/assets/animations/MoneyAirplaneAnimation';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

const { stacks } = getTheme().spacing;

export function PaymentHangTightScreen() {
  const { t } = useTranslation('paymentHangTight');
  return (
    <Page backgroundColor="brand" alignX="center" paddingTop={stacks.spacing_600}>
      <MoneyAirplaneAnimation />
      <Stack space={stacks.spacing_100} padding={stacks.spacing_150}>
        <Typography type="hero.lg" align="center" testID="hang-tight-title">
          {t('title')}
        </Typography>
        <Typography align="center" testID="hang-tight-subtitle">
          {t('subheader')}
        </Typography>
        <Typography type="body.bold" align="center" testID="hang-tight-subtitle2">
          {t('boldedSubheader')}
        </Typography>
      </Stack>
    </Page>
  );
}
