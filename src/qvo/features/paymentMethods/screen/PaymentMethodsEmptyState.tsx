/*
 * Fills the wallet when there is no payment method, with a headline, a short message and a button
 * that opens the screen for entering a card. It takes no props and checks no data, so the parent
 * has to decide when it applies.
 */
import { useTranslation } from 'react-i18next';

import { HandHoldingMoneyBag } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { Stack } from '@qvo/design-system/layout/Stack';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';

const { stacks } = getTheme().spacing;

export function PaymentMethodsEmptyState() {
  const { t } = useTranslation('paymentMethods');
  // The button sits outside the centred inner stack, so that alignment does not reach it.
  return (
    <Stack space={stacks.spacing_150} paddingTop={stacks.spacing_300}>
      <Stack space={stacks.spacing_100} align="center">
        <HandHoldingMoneyBag />
        <Typography type="page.title" color="tokens.text.subdued" align="center">
          {t('noPaymentMethodsHeadline')}
        </Typography>
        <Typography align="center">{t('noPaymentMethodsMessage')}</Typography>
      </Stack>
      <Button label={t('addCardCTA')} onPress={() => router.navigate(Screens.CHANGE_CARD)} />
    </Stack>
  );
}
