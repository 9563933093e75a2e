/*
 * Takes the six-digit code that was sent by SMS and leads the user through verifying, resending,
 * failure and success. ConfirmOtpScreen guards the route and owns the form, while ConfirmOtpForm
 * turns the state of useConfirmOtp and its own flags into one wanted sheet. CodeEntry draws the
 * page and passes submit and resend back up. useSheetSequence gets that single wanted sheet and
 * hands out the props for the four modals, so a modal is shown by changing state and not by
 * opening it directly.
 */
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
import { usePhoneVerificationRedesignExperiment } from '@qvo/experimentation';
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
import { PhoneConfirmBrandedValuePropPage } from './valueProposition/PhoneConfirmBrandedValuePropPage';
import { VerificationSuccessModal } from './VerificationSuccessModal';

/**
 * Names the sheets that can be wanted; a new one needs a branch in getWantedSheet and a modal that
 * takes its props.
 */
type Sheet = 'verifying' | 'resent' | 'success' | 'error';

export function ConfirmOtpScreen() {
  // A user without a pending attempt may stay, because the attempt can end while the success sheet
  // is still showing.
  const { phoneAuthAttempt, user } = useAuthentication();
  // A deep link or an app restart can land here without a pending code.
  if (!phoneAuthAttempt && !user) return <Redirect href={Screens.AUTH_PHONE} />;
  return (
    <Form schema={codeSchema} defaultValues={{ code: '' }}>
      <ConfirmOtpForm />
    </Form>
  );
}

function ConfirmOtpForm() {
  const { t } = useTranslation('authPhoneVerify');
  const emailStepUp = useSessionUuidStore((state) => state.emailStepUp);
  // Text and visibility are kept apart so that closing the sheet can leave the text in place while
  // it goes away.
  const [error, setError] = useState({ text: '', isShown: false });
  const [isCodeResent, setIsCodeResent] = useState(false);
  const [hasContinued, setHasContinued] = useState(false);
  const confirmation = useConfirmOtp({ onError: (text) => setError({ text, isShown: true }) });

  const isFocused = useIsFocused();
  // The order of the tests is the priority of the sheets. If a code was resent and the user then
  // submits one, verifying is wanted before resent, and an error is wanted before both.
  const getWantedSheet = (): Sheet | undefined => {
    // No sheet is wanted once the user has pressed on or another screen has the focus, so none of
    // them covers the next screen.
    if (!isFocused || hasContinued) return undefined;
    if (error.isShown) return 'error';
    if (confirmation.isVerified) return 'success';
    if (confirmation.isVerifying) return 'verifying';
    return isCodeResent ? 'resent' : undefined;
  };
  // The resend sheet is the only one that can be swiped away.
  const getSheetProps = useSheetSequence(getWantedSheet(), () => setIsCodeResent(false));

  return (
    <>
      <CodeEntry
        isLocked={confirmation.isLocked}
        onSubmit={confirmation.submit}
        onResend={(onSent) =>
          void confirmation.resend(() => {
            // Runs when the resend reports success, so the sheet doesn't confirm a code that
            // wasn't sent. The layout's own onSent callback, if it passed one, follows.
            setIsCodeResent(true);
            onSent?.();
          })
        }
      />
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
          // Set first in both cases, since isVerified alone would keep the success sheet wanted.
          setHasContinued(true);
          // Without an email step-up there is nothing to navigate to here; the modal has already
          // called completeAuth by this time.
          if (!emailStepUp) return;
          // Replaces the route, so that going back from the email step doesn't return to a code
          // that was already used.
          router.replace({ pathname: Screens.AUTH_EMAIL_2FA, params: { email: emailStepUp } });
        }}
      />
      <AuthErrorModal
        {...getSheetProps('error')}
        title={t('errorTitle')}
        content={error.text}
        ok={t('errorOk')}
        closeModal={() => {
          // Hides the sheet and keeps its text; retry then tells useConfirmOtp that the user has
          // seen the failure.
          setError({ ...error, isShown: false });
          confirmation.retry();
        }}
      />
    </>
  );
}

interface CodeEntryProps {
  isLocked: boolean;
  onSubmit: () => void;
  /**
   * The optional callback lets a layout react to a sent code. The default layout calls this
   * without arguments, so that the press event isn't taken for onSent.
   */
  onResend: (onSent?: () => void) => void;
}

/**
 * In the default layout the sixth digit submits the form, as there is no submit button. The brand
 * layout gets the same callbacks, and the lock reaches it as isSubmitting.
 */
function CodeEntry({ isLocked, onSubmit, onResend }: CodeEntryProps) {
  const { t } = useTranslation('authPhoneVerify');
  const phone = useAttemptPhone();
  const { isRecaptchaComplete, isResendDisabled } = useAuthentication();
  const { isTreatmentB, usesBrandLayout } = usePhoneVerificationRedesignExperiment();

  if (usesBrandLayout) {
    return (
      <PhoneConfirmBrandedValuePropPage
        variant={isTreatmentB ? 'treatmentB' : 'treatmentC'}
        formattedPhone={phone}
        onSubmit={onSubmit}
        isRecaptchaComplete={isRecaptchaComplete}
        isSubmitting={isLocked}
        isResendDisabled={isResendDisabled}
        handleResendPress={onResend}
      />
    );
  }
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
            disabled={isLocked}
            onCompleted={onSubmit}
            testID="code"
          />
          <LinkButton
            label={t('resend')}
            disabled={isResendDisabled}
            onPress={() => onResend()}
            testID="resend-code-button"
          />
        </Stack>
      </Page.Content>
    </Page>
  );
}
