/*
 * Renders a bottom sheet with a title, a description and one button that closes it. The texts come
 * from the `makeInstallmentPayment` translations, and the caller may pass a ref to reach the
 * sheet.
 */
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { QuestionMarkCircleIcon } from '@qvo/assets/icons';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { useOwnModal } from '@qvo/design-system/sheets/useOwnModal';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { Trans } from '@qvo/locales/Trans';

/**
 * The theme is read once, when the module loads, and not on each render.
 */
const { tokens } = getTheme().colors;

/** Defines the fees of a move-in loan. */
export function InstallmentInfoModal({ ref }: { ref?: Ref<ModalHandle> }) {
  const { t } = useTranslation('makeInstallmentPayment');
  // The sheet is attached to the ref from this hook and not to the caller's, because `closeModal`
  // is needed here even when no ref is passed.
  const { modalRef, closeModal } = useOwnModal(ref);
  return (
    <BottomSheet
      ref={modalRef}
      variant="status"
      testID="make-installment-payments-info-modal"
      icon={<QuestionMarkCircleIcon color={tokens['icon.brand']} />}
      title={t('infoModal.title')}
      body={
        <Typography>
          <Trans
            t={t}
            i18nKey="infoModal.description"
            components={{ bold: <Typography type="body.bold" /> }}
          />
        </Typography>
      }
      primaryButtonText={t('infoModal.ctaLabel')}
      onPrimaryPress={closeModal}
    />
  );
}
