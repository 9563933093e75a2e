/*
 * Tells the user that no payment method exists and offers a button that navigates to the
 * card-change screen, where a param marks the visit as adding a card if the multi-card experiment
 * is on.
 */
import { useTranslation } from 'react-i18next';

import { Button } from '@qvo/design-system/buttons/Button';
import { Stack } from '@qvo/design-system/layout/Stack';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { useMultiCardsPhaseOne } from '@qvo/experimentation/eligibility/useMultiCardsPhaseOne';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';

const { stacks } = getTheme().spacing;

export function NoPaymentMethods() {
  const { t } = useTranslation('paymentMethods');
  const { isMultiCardsPhaseOneEnabled } = useMultiCardsPhaseOne();

  // With the experiment off, the params are an empty object, so no `useCase` is sent.
  const addCard = () =>
    router.navigate({
      pathname: Screens.CHANGE_CARD,
      params: isMultiCardsPhaseOneEnabled ? { useCase: 'addCard' } : {},
    });

  return (
    <Stack space={stacks.spacing_100} paddingY={stacks.spacing_50}>
      <Typography align="center">{t('noPaymentMethods')}</Typography>
      <Button label={t('addCardCTA')} onPress={addCard} />
    </Stack>
  );
}
