/*
 * Invites the user to request a provider that is not offered, with a button and an optional small
 * print. The parent decides what the press does, so the same footer serves the grid, the list and
 * the no-results view.
 */
import { useTranslation } from 'react-i18next';

import { PlusIcon } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Typography } from '@qvo/design-system/theme/Typography';

interface Props {
  onPress: () => void;
  /**
   * The picker sets this once its list is open, so the grid's footer has no disclaimer.
   */
  showDisclaimer: boolean;
}

export function RequestProviderFooter({ onPress, showDisclaimer }: Props) {
  const { t } = useTranslation('selectProvider');
  return (
    <Stack space={4} paddingY={6}>
      <Typography type="body.bold" align="center">
        {t('requestProviderTitle')}
      </Typography>
      <Button
        color="secondary"
        Icon={PlusIcon}
        label={t('requestProviderButtonText')}
        onPress={onPress}
        testID="request-provider-button"
      />
      {showDisclaimer && (
        <Typography type="label.sm" color="tokens.text.subdued" align="center">
          {t('requestProviderDisclaimer')}
        </Typography>
      )}
    </Stack>
  );
}
