/*
 * Lists a biller's payments under a title, or shows an image and two lines of text when there are
 * none.
 */
import { useTranslation } from 'react-i18next';

import { BlankActivityImage } from '@qvo/assets/icons';
import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { BillerActivityListItem } from '@qvo/features/activity/BillerActivityListItem';

import type { BillerDetailsData } from './useBillerDetailsData';

const { stacks } = getTheme().spacing;

/**
 * The payments are drawn in the order given, so any sorting is up to the caller. The index is part
 * of the row key because ids may repeat or be missing, and equal keys would make React mix up
 * rows. An absent bill just leaves the rows without a biller name.
 */
export function ActivitySection({
  payments,
  currentBill,
}: Pick<BillerDetailsData, 'payments' | 'currentBill'>) {
  // The prefix applies to every key below, so "title" is looked up as "activity.title".
  const { t } = useTranslation('billerDetails', { keyPrefix: 'activity' });
  return (
    <Stack>
      <Box paddingY={stacks.spacing_75}>
        <Typography type="label">{t('title')}</Typography>
      </Box>
      {payments.map((payment, index) => (
        <BillerActivityListItem
          key={`${payment.id}-${index}`}
          payment={payment}
          billerName={currentBill?.billerName}
        />
      ))}
      {payments.length === 0 ? (
        <Stack space={stacks.spacing_50} align="center" padding={stacks.spacing_150}>
          <BlankActivityImage />
          <Typography type="header.sm" color="tokens.text.subdued" align="center">
            {t('noActivity.title')}
          </Typography>
          <Typography type="body.md" color="tokens.text.subdued" align="center">
            {t('noActivity.subtitle')}
          </Typography>
        </Stack>
      ) : null}
    </Stack>
  );
}
