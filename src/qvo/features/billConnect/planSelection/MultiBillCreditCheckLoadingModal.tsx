/*
 * Renders a full-screen modal with an hourglass animation and three centred, translated texts. It
 * holds no state and offers no button; the parent's ref goes straight to FullScreenModal, so
 * opening and closing run through that handle, as PaymentSelectionScreen does around a split pay
 * evaluation.
 */
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';

import HourglassLoadingAnimation from '@qvo/assets/animations/HourglassLoadingAnimation';
import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { FullScreenModal } from '@qvo/design-system/sheets/FullScreenModal';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

const { stacks } = getTheme().spacing;

/** Covers the app during the soft credit check. Only its owner can close it. */
export function MultiBillCreditCheckLoadingModal({
  ref,
  testID,
}: {
  /**
   * There is no visibility prop, so this handle is the one way a parent can open the modal.
   */
  ref?: Ref<ModalHandle>;
  testID?: string;
}) {
  // The prefix makes t('title') read softCreditCheck.title from the multiBill namespace.
  const { t } = useTranslation('multiBill', { keyPrefix: 'softCreditCheck' });
  return (
    <FullScreenModal ref={ref} screenFocusAgnostic testID={testID}>
      <Box sizing="fluid" alignY="center" background="tokens.surface.brand">
        <Stack space={stacks.spacing_100} align="center" paddingX={stacks.spacing_250}>
          <HourglassLoadingAnimation />
          <Typography type="hero.md" align="center" testID="soft-credit-check-title">
            {t('title')}
          </Typography>
          <Typography align="center" testID="soft-credit-check-description">
            {t('description')}
          </Typography>
          <Typography type="body.bold" align="center" testID="soft-credit-check-subtitle">
            {t('subtitle')}
          </Typography>
        </Stack>
      </Box>
    </FullScreenModal>
  );
}
