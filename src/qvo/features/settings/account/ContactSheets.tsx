/*
 * Holds the five sheets that answer a press on the verify, resend or change links of the contact
 * cards. All of them are mounted from the start, and the verification object opens them through
 * the refs it owns; this code attaches those refs and closes the sheets. Four just inform and
 * share their props through one helper, while the fifth offers an action that feeds back into
 * verifyEmail.
 */
import { Analytics } from '@varno/analytics';
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { UserFeedbackModal } from '@qvo/design-system/sheets/UserFeedbackModal';

import type { ContactVerification } from './useContactVerification';

const { Events } = Analytics;

interface RequiredProps {
  ref?: Ref<ModalHandle>;
  testID: string;
  onVerifyPress: () => void;
  closeModal: () => void;
}

/**
 * Appears when a phone change is asked for with an unverified email. The ref is an ordinary prop
 * here, passed on to BottomSheet so that the owner of the ref can open it.
 */
function EmailVerificationRequiredModal({ ref, testID, onVerifyPress, closeModal }: RequiredProps) {
  const { t } = useTranslation('account');
  const { logEvent } = useAnalytics();
  return (
    <BottomSheet
      ref={ref}
      variant="info"
      testID={testID}
      title={t('verifyEmailRequiredModalHeader')}
      body={t('verifyEmailRequiredModalBody')}
      primaryButtonText={t('verifyEmailButton')}
      onPrimaryPress={() => {
        void logEvent(Events.SETTINGS_CHANGE_PHONE_VERIFY_CLICKED);
        // Starts the verification before closing and does not wait for its outcome, which reaches
        // the user through another sheet or the email card.
        onVerifyPress();
        closeModal();
      }}
      secondaryButtonText={t('nevermindButton')}
      onSecondaryPress={() => {
        void logEvent(Events.SETTINGS_CHANGE_PHONE_CANCEL_CLICKED);
        closeModal();
      }}
    />
  );
}

interface Props {
  email: string;
  verification: ContactVerification;
}

/** The outcomes of verifying the email address and of asking to change the phone number. */
export function ContactSheets({ email, verification: { sheets, verifyEmail } }: Props) {
  const { t } = useTranslation('account');
  const { logEvent } = useAnalytics();

  // Builds what the informing sheets have in common from one entry of sheets. The const assertion
  // keeps type as the literal 'info'; without it the property would widen to string.
  const infoSheet = ({ modalRef, closeModal }: typeof sheets.verifyEmail, closeEvent?: string) =>
    ({
      ref: modalRef,
      type: 'info',
      ctaText: t('doneButton'),
      // Logs only where an event was given, which is the case for the two "message sent" sheets,
      // then closes. The two error sheets close without a log entry. Messages that name the email
      // address also ask to be masked in session replays, so a new sheet that shows it needs the
      // same prop.
      closeModal: () => {
        if (closeEvent) void logEvent(closeEvent);
        closeModal();
      },
    }) as const;
  const { modalRef: requiredRef, closeModal: closeRequired } = sheets.verificationRequired;

  return (
    <>
      <UserFeedbackModal
        {...infoSheet(sheets.verifyEmail, Events.SETTINGS_VERIFY_EMAIL_MODAL_CLICKED)}
        testID="verify-email-modal"
        title={t('verifyModalHeader')}
        message={t('verifyEmailModalBody', { email })}
        maskMessageForSessionReplay
      />
      <UserFeedbackModal
        {...infoSheet(sheets.verifyPhone, Events.SETTINGS_CHANGE_PHONE_VERIFIED_MODAL)}
        testID="verify-phone-modal"
        title={t('verifyModalHeader')}
        message={t('verifyPhoneModalBody', { email })}
        maskMessageForSessionReplay
      />
      <UserFeedbackModal
        {...infoSheet(sheets.phoneLocked)}
        testID="phone-cant-be-changed-modal"
        title={t('phoneError')}
        message={t('phoneErrorBody')}
      />
      <UserFeedbackModal
        {...infoSheet(sheets.alreadyVerified)}
        testID="email-already-verified-error-modal"
        title={t('emailAlreadyVerified')}
        message={t('emailAlreadyVerifiedBody', { email })}
        maskMessageForSessionReplay
      />
      <EmailVerificationRequiredModal
        ref={requiredRef}
        testID="email-verification-required-modal"
        onVerifyPress={verifyEmail}
        closeModal={closeRequired}
      />
    </>
  );
}
