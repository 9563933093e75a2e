/*
 * Explains a change in rent in two short paragraphs, shown in an info sheet that the parent opens
 * through the ref and closes through handleClose.
 */
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { Stack } from '@qvo/design-system/layout/Stack';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

const { stacks } = getTheme().spacing;

interface Props {
  ref?: Ref<ModalHandle>;
  /**
   * Runs on the primary button. Nothing here closes the sheet by itself, so the parent has to pass
   * a handler that does, as RentChangeLink does with closeModal.
   */
  handleClose: () => void;
}

export function WhyDidMyRentChangeModal({ ref, handleClose }: Props) {
  const { t } = useTranslation('whyDidMyRentChangeModal');
  return (
    <BottomSheet
      ref={ref}
      variant="info"
      title={t('title')}
      body={
        <Stack space={stacks.spacing_100}>
          <Typography>{t('description1')}</Typography>
          <Typography>{t('description2')}</Typography>
        </Stack>
      }
      primaryButtonText={t('cta')}
      onPrimaryPress={handleClose}
      testID="why-did-my-rent-change-modal"
    />
  );
}
