/*
 * Shows a destructive confirmation in a bottom sheet and reports the user's choice through
 * callbacks. The parent opens it through the ref, and the sheet closes itself after either button.
 * It changes no autopay setting itself; that is left to `onTurnOff`.
 */
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { SolidExclamationTriangleIcon } from '@qvo/assets/icons';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { useOwnModal } from '@qvo/design-system/sheets/useOwnModal';
import { getTheme } from '@qvo/design-system/theme/theme';

const { tokens } = getTheme().colors;

interface Props {
  ref?: Ref<ModalHandle>;
  /** The namespace and key prefix of the texts, which differ by screen. */
  texts: [namespace: string, keyPrefix: string];
  onTurnOff: () => void;
  /**
   * Without it, the secondary button just closes the sheet.
   */
  onNeverMind?: () => void;
}

/** Asks for confirmation before bill autopay is turned off. Both buttons close it. */
export function AutopayOffModal({
  ref,
  texts: [namespace, keyPrefix],
  onTurnOff,
  onNeverMind,
}: Props) {
  const { t } = useTranslation(namespace, { keyPrefix });
  const { modalRef, closeModal } = useOwnModal(ref);
  return (
    <BottomSheet
      ref={modalRef}
      variant="status"
      icon={<SolidExclamationTriangleIcon width={40} height={40} color={tokens['icon.critical']} />}
      title={t('title')}
      body={t('description')}
      primaryButtonText={t('ctaLabel')}
      primaryButtonColor="destructive"
      onPrimaryPress={() => {
        // The result is not awaited, so the sheet closes while any request started here may still
        // be running. The caller has to report a later failure elsewhere.
        onTurnOff();
        closeModal();
      }}
      secondaryButtonText={t('secondaryCtaLabel')}
      onSecondaryPress={() => {
        onNeverMind?.();
        closeModal();
      }}
      testID="autopay-off-modal"
    />
  );
}
