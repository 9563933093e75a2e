/*
 * Explains which sources count as income, in a sheet that the parent opens through the ref. Two
 * paragraphs frame a bullet list whose items and length come from the translations.
 */
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { ListItem } from '@qvo/design-system/cards/BulletListItem';
import { Stack } from '@qvo/design-system/layout/Stack';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

const { stacks } = getTheme().spacing;

interface Props {
  ref?: Ref<ModalHandle>;
  closeModal: () => void;
}

export function WhatCountsAsIncomeModal({ ref, closeModal }: Props) {
  // Fixed, although the page that opens the sheet may use another namespace.
  const { t } = useTranslation('incomeVerificationIncomeAmount');
  // With returnObjects, t returns the array stored under the key. The cast checks nothing, so
  // every language needs an array of strings here or map fails. Each text is also its React key
  // and must not occur twice.
  const sources = t('incomeAmountWhatCountsModalBullets', { returnObjects: true }) as string[];
  return (
    <BottomSheet
      ref={ref}
      variant="info"
      title={t('incomeAmountWhatCountsModalLabel')}
      body={
        <Stack space={stacks.spacing_75}>
          <Typography type="body.md">{t('incomeAmountWhatCountsModalBody1')}</Typography>
          {sources.map((source) => (
            <ListItem
              key={source}
              text={source}
              align="top"
              paddingX={0}
              space={stacks.spacing_50}
            />
          ))}
          <Typography type="body.md">{t('incomeAmountWhatCountsModalBody2')}</Typography>
        </Stack>
      }
      primaryButtonText={t('incomeAmountWhatCountsModalCTA')}
      onPrimaryPress={closeModal}
      testID="what-counts-as-income-modal"
    />
  );
}
