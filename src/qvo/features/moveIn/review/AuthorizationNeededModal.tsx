/*
 * Shows a spinner with a title and message in a bottom sheet that the user cannot dismiss. It
 * holds no state or timer, so opening and closing are up to the parent.
 */
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { LoadingSpinner } from '@qvo/design-system/buttons/LoadingSpinner';
import { Stack } from '@qvo/design-system/layout/Stack';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

const { stacks } = getTheme().spacing;

/** Shown for a moment before the 3-D Secure challenge. */
export function AuthorizationNeededModal({ ref }: { ref?: Ref<ModalHandle> }) {
  const { t } = useTranslation('addFunds');
  return (
    <BottomSheet ref={ref} variant="custom" dismissable={false} testID="authorization-needed-modal">
      <Stack space={stacks.spacing_100} align="center" padding={stacks.spacing_150}>
        <LoadingSpinner size="sm" color="light" />
        <Typography type="page.title" align="center">
          {t('authorizationNeededTitle')}
        </Typography>
        <Typography align="center">{t('authorizationNeededMessage')}</Typography>
      </Stack>
    </BottomSheet>
  );
}
