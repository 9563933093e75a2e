import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { Form } from '@qvo/design-system/forms/Form';
import { LargeHeading } from '@qvo/design-system/forms/LargeHeading';
import { VerificationCode } from '@qvo/design-system/forms/VerificationCode';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { useSheetSequence } from '@qvo/design-system/sheets/useSheetSequence';
import { Typography } from '@qvo/design-system/theme/Typography';
import { VerifyingModal } from '@qvo/features/settings/VerifyingModal';
import { Trans } from '@qvo/locales/Trans';
import { Redirect } from '@qvo/navigation/Redirect';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useAuthentication } from '@qvo/providers/authentication/AuthenticationContext';
import { useSessionUuidStore } from '@qvo/stores/useSessionUuidStore';
import { useIsFocused } from '@qvo/utils/useIsFocused';

import { AuthErrorModal } from './AuthErrorModal';
import { ResendSuccessModal } from './ResendSuccessModal';
import { useAttemptPhone } from './useAttemptPhone';
import { codeSchema, useConfirmOtp } from './useConfirmOtp';
import { VerificationSuccessModal } from './VerificationSuccessModal';

type Sheet = 'verifying' | 'resent' | 'success' | 'error';

/** Takes the code that was sent to the phone and ends the sign-in. */
export function ConfirmOtpScreen() {
  const { phoneAuthAttempt, user } = useAuthentication();
  // A link, or a restart of the app, may lead here when no code is on its way.
  if (!phoneAuthAttempt && !user) return <Redirect href={Screens.AUTH_PHONE} />;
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
  const [error, setError] = useState({ text: '', isShown: false });
  const [isCodeResent, setIsCodeResent] = useState(false);
  const [hasContinued, setHasContinued] = useState(false);
  const confirmation = useConfirmOtp({ onError: (text) => setError({ text, isShown: true }) });

  const isFocused = useIsFocused();
  const getWantedSheet = (): Sheet | undefined => {
    if (!isFocused || hasContinued) return undefined;
    if (error.isShown) return 'error';
    if (confirmation.isVerified) return 'success';
    if (confirmation.isVerifying) return 'verifying';
    return isCodeResent ? 'resent' : undefined;
  };
  // Only the sheet about the new code can be closed without its button.
  const getSheetProps = useSheetSequence(getWantedSheet(), () => setIsCodeResent(false));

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
      <VerifyingModal {...getSheetProps('verifying')} testID="verifying-modal" />
      <ResendSuccessModal
        {...getSheetProps('resent')}
        testID="resend-code-success-modal"
        closeModal={() => setIsCodeResent(false)}
      />
      <VerificationSuccessModal
        {...getSheetProps('success')}
        testID="verification-success-modal"
        pendingEmailVerification={Boolean(emailStepUp)}
        closeModal={() => {
          setHasContinued(true);
          if (!emailStepUp) return;
          router.replace({ pathname: Screens.AUTH_EMAIL_2FA, params: { email: emailStepUp } });
        }}
      />
      <AuthErrorModal
        {...getSheetProps('error')}
        title={t('errorTitle')}
        content={error.text}
        ok={t('errorOk')}
        closeModal={() => {
          setError({ ...error, isShown: false });
          confirmation.retry();
        }}
      />
    </Page>
  );
}
