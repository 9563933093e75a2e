/*
 * Tells the user that a new code was sent and names the phone number it went to. The caller's
 * sheet sequence decides when it shows, through ref, onOpen and onDismiss, and the button only
 * calls closeModal.
 */
import { useTranslation } from 'react-i18next';

import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { SheetProps } from '@qvo/design-system/sheets/useSheetSequence';
import { Typography } from '@qvo/design-system/theme/Typography';
import { Trans } from '@qvo/locales/Trans';

import { useAttemptPhone } from './useAttemptPhone';

/**
 * closeModal has to clear the state that made the caller want this sheet; in ConfirmOtpScreen that
 * is isCodeResent, which a swipe clears as well.
 */
interface ResendSuccessModalProps extends SheetProps {
  testID?: string;
  closeModal: () => void;
}

export function ResendSuccessModal({
  ref,
  onOpen,
  onDismiss,
  testID = 'resend-success-modal',
  closeModal,
}: ResendSuccessModalProps) {
  const { t } = useTranslation('authPhoneVerify');
  const phone = useAttemptPhone();
  return (
    <BottomSheet
      ref={ref}
      onOpen={onOpen}
      onDismiss={onDismiss}
      variant="info"
      testID={testID}
      title={t('resendSuccessTitle')}
      body={
        <Typography type="body.md">
          <Trans
            t={t}
            i18nKey="resendSuccessMessage"
            values={{ phone }}
            components={{ bold: <Typography type="body.md" weight="bold" /> }}
          />
        </Typography>
      }
      primaryButtonText={t('resendSuccessOk')}
      onPrimaryPress={closeModal}
    />
  );
}
