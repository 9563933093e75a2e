/*
 * Renders a spinner and a short text in a sheet without buttons; it checks no code itself, so
 * opening it, closing it and acting on the outcome are up to whoever holds the `ref` and passes
 * the callbacks.
 */
import { useTranslation } from 'react-i18next';

import { LoadingSpinner } from '@qvo/design-system/buttons/LoadingSpinner';
import { Stack } from '@qvo/design-system/layout/Stack';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { SheetProps } from '@qvo/design-system/sheets/useSheetSequence';
import { Typography } from '@qvo/design-system/theme/Typography';

interface VerifyingModalProps extends SheetProps {
  /**
   * Lets tests tell several of these sheets apart.
   */
  testID?: string;
}

/** Covers the screen while a code is checked; the user cannot close it. */
export function VerifyingModal({
  ref,
  onOpen,
  onDismiss,
  testID = 'verifying-modal',
}: VerifyingModalProps) {
  const { t } = useTranslation('authPhoneVerify');
  return (
    <BottomSheet
      ref={ref}
      onOpen={onOpen}
      onDismiss={onDismiss}
      variant="custom"
      testID={testID}
      dismissable={false}
    >
      <Stack space={4} align="center" padding={6}>
        <LoadingSpinner size="sm" color="light" />
        <Typography type="page.title">{t('verifying')}</Typography>
      </Stack>
    </BottomSheet>
  );
}
