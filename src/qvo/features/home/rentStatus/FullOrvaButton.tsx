/*
 * Renders the full-Orva button of home, which takes the user to the review payments screen.
 */
import { useTranslation } from 'react-i18next';

import { Button } from '@qvo/design-system/buttons/Button';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';

export function FullOrvaButton() {
  const { t } = useTranslation('fullOrva');
  return (
    <Button
      label={t('homeCta')}
      onPress={() => router.navigate(Screens.REVIEW_PAYMENTS)}
      testID="full-orva-cta"
    />
  );
}
