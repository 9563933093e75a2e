/*
 * Shows a spinner with a short text while a card is being removed. It keeps no state and starts no
 * request; whoever renders it controls it through the sheet props.
 */
import { useTranslation } from 'react-i18next';

import { LoadingSpinner } from '@qvo/design-system/buttons/LoadingSpinner';
import { Stack } from '@qvo/design-system/layout/Stack';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { SheetProps } from '@qvo/design-system/sheets/useSheetSequence';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

const { stacks } = getTheme().spacing;

/**
 * The fixed props follow the spread, so `dismissable` stays false whatever is passed in. The user
 * cannot close the sheet while the removal runs.
 */
export function RemoveCardLoadingModal(sheet: SheetProps) {
  const { t } = useTranslation('multiCards', { keyPrefix: 'removeCard.loadingModal' });
  return (
    <BottomSheet {...sheet} variant="custom" dismissable={false} testID="remove-card-loading-modal">
      <Stack space={stacks.spacing_100} align="center" padding={stacks.spacing_150}>
        <LoadingSpinner size="sm" color="light" />
        <Typography type="page.title" align="center">
          {t('title')}
        </Typography>
        <Typography align="center">{t('body')}</Typography>
      </Stack>
    </BottomSheet>
  );
}
