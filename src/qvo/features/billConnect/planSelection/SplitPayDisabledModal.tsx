/*
 * Shows a bottom sheet with an icon, a title, an intro and headed groups of text. The groups are
 * generated from the SECTIONS table, whose names serve as translation keys. The parent opens the
 * sheet through the ref and learns of its end through onClose.
 */
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { QuestionMarkCircleIcon } from '@qvo/assets/icons';
import { Stack } from '@qvo/design-system/layout/Stack';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

const { colors, spacing } = getTheme();
const { stacks } = spacing;

/**
 * Each heading and line needs a translation under the paymentSelection.splitPayDisabled.modal
 * prefix, and the order here is the order on screen. Lines double as React keys, so one must not
 * occur twice in a group.
 */
const SECTIONS = {
  howOrvaDecides: ['howOrvaDecidesDescription'],
  commonReasons: ['reason1', 'reason2', 'reason3'],
  whatYouCanDo: ['action1', 'action2'],
};

interface Props {
  ref?: Ref<ModalHandle>;
  /**
   * Handles both the button press and the dismissal, so it must suit either.
   */
  onClose: () => void;
  testID?: string;
}

/** Explains why split pay can be declined. */
export function SplitPayDisabledModal({ ref, onClose, testID }: Props) {
  const { t } = useTranslation('multiBill', {
    keyPrefix: 'paymentSelection.splitPayDisabled.modal',
  });
  return (
    <BottomSheet
      ref={ref}
      variant="status"
      icon={<QuestionMarkCircleIcon width={40} height={40} color={colors.tokens['icon.brand']} />}
      title={t('title')}
      body={
        <Stack space={stacks.spacing_100}>
          <Typography>{t('intro')}</Typography>
          {Object.entries(SECTIONS).map(([heading, lines]) => (
            <Stack key={heading} space={stacks.spacing_25}>
              <Typography type="body.bold">{t(heading)}</Typography>
              {lines.map((line) => (
                <Typography key={line}>{t(line)}</Typography>
              ))}
            </Stack>
          ))}
        </Stack>
      }
      primaryButtonText={t('ctaLabel')}
      onPrimaryPress={onClose}
      onDismiss={onClose}
      testID={testID}
    />
  );
}
