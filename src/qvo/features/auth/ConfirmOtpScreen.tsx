import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { Form } from '@qvo/design-system/forms/Form';
import { LargeHeading } from '@qvo/design-system/forms/LargeHeading';
import { VerificationCode } from '@qvo/design-system/forms/VerificationCode';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { Typography } from '@qvo/design-system/theme/Typography';
import { Trans } from '@qvo/locales/Trans';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useAuthentication } from '@qvo/providers/authentication/AuthenticationContext';
import { useSessionUuidStore } from '@qvo/stores/useSessionUuidStore';

import { AuthErrorModal } from './AuthErrorModal';
import { ResendSuccessModal } from './ResendSuccessModal';
import { useAttemptPhone } from './useAttemptPhone';
import { codeSchema, useConfirmOtp } from './useConfirmOtp';
import { useErrorSheet, useSheet } from './useSheet';
import { VerificationSuccessModal } from './VerificationSuccessModal';
import { VerifyingModal } from './VerifyingModal';

/** Takes the code that was sent to the phone and ends the sign-in. */
export function ConfirmOtpScreen() {
  return (
    <Form schema={codeSchema} defaultValues={{ code: '' }}>
      <ConfirmOtpForm />
    </Form>
  );
}

function ConfirmOtpForm() {
  const { t } = useTranslation('authPhoneVerify');
  const phone = useAttemptPhone();
  const { isResendDisabled } = useAuthentication();
  const emailStepUp = useSessionUuidStore((state) => state.emailStepUp);
  const { errorModal, errorText, showError, closeError } = useErrorSheet();
  const confirmation = useConfirmOtp({ onError: showError });
  const [isCodeResent, setIsCodeResent] = useState(false);

  const verifyingModal = useSheet(confirmation.isVerifying);
  const successModal = useSheet(confirmation.isVerified);
  const resentModal = useSheet(isCodeResent);

  return (
    <Page>
      <Page.Content>
        <Stack space={6} align="center">
          <Stack space={2} align="center" testID="confirm-otp-heading">
            <LargeHeading title={t('heading')} />
            <Typography align="center">
              <Trans
                t={t}
                i18nKey="subheading"
                values={{ phone }}
                components={{ bold: <Typography weight="extrabold" /> }}
              />
            </Typography>
          </Stack>
          <VerificationCode
            name="code"
            length={6}
            disabled={confirmation.isLocked}
            onCompleted={confirmation.submit}
            testID="code"
          />
          <LinkButton
            label={t('resend')}
            disabled={isResendDisabled}
            onPress={() => void confirmation.resend(() => setIsCodeResent(true))}
            testID="resend-code-button"
          />
        </Stack>
      </Page.Content>
      <VerifyingModal ref={verifyingModal} testID="verifying-modal" />
      <ResendSuccessModal
        ref={resentModal}
        testID="resend-code-success-modal"
        closeModal={() => setIsCodeResent(false)}
      />
      <VerificationSuccessModal
        ref={successModal}
        testID="verification-success-modal"
        pendingEmailVerification={Boolean(emailStepUp)}
        closeModal={() => {
          if (!emailStepUp) return;
          router.replace({ pathname: Screens.AUTH_EMAIL_2FA, params: { email: emailStepUp } });
        }}
      />
      <AuthErrorModal
        ref={errorModal}
        title={t('errorTitle')}
        content={errorText}
        ok={t('errorOk')}
        closeModal={() => {
          closeError();
          confirmation.retry();
        }}
      />
    </Page>
  );
}
