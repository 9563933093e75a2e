/*
 * Explains the credit line and the credit limit in an info sheet of three translated paragraphs,
 * with the given amounts filled in. The parent opens it through the ref, and its button only
 * closes it.
 */
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { Stack } from '@qvo/design-system/layout/Stack';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { useOwnModal } from '@qvo/design-system/sheets/useOwnModal';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { Trans } from '@qvo/locales/Trans';

const { stacks } = getTheme().spacing;

/**
 * Translation keys in display order. They double as React keys, so each must be unique.
 */
const PARAGRAPHS = ['creditLineDefinition', 'creditLimitDefinition', 'body'];
const bold = { bold: <Typography type="body.bold" /> };

interface Props {
  ref?: Ref<ModalHandle>;
  /** Formatted as money. Shown as the credit line. */
  creditLimitAmount: string;
  /** Formatted as money. Shown as the credit limit of this bill. */
  repaymentAmount: string;
}

/**
 * The remaining props go to the texts as interpolation values under their own names. Renaming an
 * amount prop therefore breaks the placeholders in the translations, and a new prop would be
 * passed to them as well.
 */
export function BillsCreditLineInfoModal({ ref, ...amounts }: Props) {
  const { t } = useTranslation('billAndPayments', { keyPrefix: 'creditLineModal' });
  const { modalRef, closeModal } = useOwnModal(ref);
  return (
    <BottomSheet
      ref={modalRef}
      variant="info"
      title={t('header')}
      body={
        <Stack space={stacks.spacing_100}>
          {PARAGRAPHS.map((key) => (
            <Typography key={key}>
              <Trans t={t} i18nKey={key} values={amounts} components={bold} />
            </Typography>
          ))}
        </Stack>
      }
      primaryButtonText={t('cta')}
      onPrimaryPress={closeModal}
      testID="bills-credit-line-info-modal"
    />
  );
}
