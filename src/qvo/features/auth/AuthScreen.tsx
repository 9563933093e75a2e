/*
 * Takes a US phone number, has the authentication provider send a code to it and moves on to the
 * confirm route. AuthScreen owns the form, AuthForm below it owns the error sheet, and PhoneEntry
 * picks the layout for the user's experiment group, handing each layout the same submit callback.
 * That callback validates the form, starts phone authentication and pushes the route after the
 * request succeeds. A failure ends under the phone field or in the error sheet, depending on its
 * code. The form context is the shared state, so the submit hook must run inside Form.
 */
import { Analytics } from '@varno/analytics/Analytics';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { z } from 'zod';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { LinkText } from '@qvo/design-system/buttons/LinkText';
import { SubmitButton } from '@qvo/design-system/buttons/SubmitButton';
import { SimpleBanner } from '@qvo/design-system/cards/SimpleBanner';
import { Form, useFormContextWithSchema } from '@qvo/design-system/forms/Form';
import { LargeHeading } from '@qvo/design-system/forms/LargeHeading';
import { Inline } from '@qvo/design-system/layout/Inline';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { Typography } from '@qvo/design-system/theme/Typography';
import { useExperiment, usePhoneVerificationRedesignExperiment } from '@qvo/experimentation';
import { LDPhoneNumberEntryScreenExperiment } from '@qvo/experimentation/definitions/launchdarkly/LDPhoneNumberEntryScreenExperiment';
import { PressableToDevMenu } from '@qvo/features/dev/PressableToDevMenu';
import { Trans } from '@qvo/locales/Trans';
import usePropertyBannerText from '@qvo/features/moveIn/usePropertyBannerText';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';
import { useBillsOnboarding } from '@qvo/providers/api/hooks/useBillsOnboarding';
import { useAuthentication } from '@qvo/providers/authentication/AuthenticationContext';
import { openUrl } from '@qvo/utils/links/openUrl';
import { OrvaLink } from '@qvo/utils/links/orvaLink';
import { phoneSchema } from '@qvo/utils/phone/phone';
import { PhoneInputField } from '@qvo/utils/phone/PhoneInputField';

import { AuthErrorModal } from './AuthErrorModal';
import { CobrandingBanner } from './CobrandingBanner';
import { useAuthError } from './useAuthError';
import { PhoneEntryBrandedValuePropPage } from './valueProposition/PhoneEntryBrandedValuePropPage';
import { PhoneEntrySimpleValuePropPage } from './valueProposition/PhoneEntrySimpleValuePropPage';

/**
 * The same object builds the form and types the context lookup in useStartPhoneAuth, so a field
 * added here also needs a default value in AuthScreen.
 */
const schema = z.object({ phone: phoneSchema('US') });

const { Events } = Analytics;

/**
 * Form sits one level above AuthForm because useStartPhoneAuth reads the form context, and a
 * component can't read a context from a provider that it renders itself.
 */
export function AuthScreen() {
  return (
    <Form schema={schema} defaultValues={{ phone: '' }}>
      <AuthForm />
    </Form>
  );
}

function AuthForm() {
  const { t } = useTranslation('authPhoneEntry');
  const { isLoading } = useBillsOnboarding();
  // Only read to log the experiment exposure.
  useExperiment(LDPhoneNumberEntryScreenExperiment);
  const { modalRef, openModal, closeModal } = useModalRef();
  const [errorText, setErrorText] = useState('');
  // The text is set before the sheet opens, so that the sheet doesn't come up with the message of
  // an earlier failure.
  const submit = useStartPhoneAuth({
    onError: (text) => {
      setErrorText(text);
      openModal();
    },
  });

  // This return stays below the hooks, since React needs them called in the same order on each
  // render. Consent reads the same onboarding hook, so waiting here keeps it from choosing its
  // text while the answer is still loading.
  if (isLoading) return <FullScreenLoadingSpinner />;
  return (
    <>
      <CobrandingBanner />
      <PhoneEntry onSubmit={submit} />
      <AuthErrorModal
        ref={modalRef}
        title={t('errorTitle')}
        content={errorText}
        ok={t('errorOk')}
        closeModal={closeModal}
      />
    </>
  );
}

function PhoneEntry({ onSubmit }: { onSubmit: () => void }) {
  const { t } = useTranslation('authPhoneEntry');
  const propertyBannerText = usePropertyBannerText();
  const { isTreatmentA, isTreatmentB, usesBrandLayout } = usePhoneVerificationRedesignExperiment();

  // Treatment A is tested first, so it wins even if the brand flag is set too. Users with neither
  // flag fall through to the page built below.
  if (isTreatmentA) return <PhoneEntrySimpleValuePropPage onSubmit={onSubmit} />;
  if (usesBrandLayout) {
    // The brand flag alone gives treatmentC; isTreatmentB has to be set as well to get treatmentB.
    const variant = isTreatmentB ? 'treatmentB' : 'treatmentC';
    return <PhoneEntryBrandedValuePropPage variant={variant} onSubmit={onSubmit} />;
  }
  return (
    <>
      {propertyBannerText ? <SimpleBanner text={propertyBannerText} /> : null}
      <Page stickyFooter>
        <Page.Content>
          <Stack space={6}>
            <PressableToDevMenu>
              <LargeHeading title={t('heading')} subtitle={t('subheading')} />
            </PressableToDevMenu>
            <PhoneInputField
              country="US"
              name="phone"
              label={t('phoneInputLabel')}
              placeholder="(000) 000-0000"
              displayPrefixText="+1"
              onSubmitEditing={onSubmit}
              testID="phone-input"
            />
            <RecoveryLink />
          </Stack>
        </Page.Content>
        <Page.Footer>
          <Stack space={4}>
            <Consent />
            <SubmitButton label={t('submit')} onPress={onSubmit} testID="login-submit-button" />
          </Stack>
        </Page.Footer>
      </Page>
    </>
  );
}

/**
 * Returns a function without parameters, because the phone number comes from the form and not from
 * the caller. An error that belongs to the field is set on the form here, and the others go to
 * onError as text ready to show.
 */
function useStartPhoneAuth({ onError }: { onError: (text: string) => void }) {
  const { t } = useTranslation('authPhoneEntry');
  const { logEvent } = useAnalytics();
  const { startPhoneAuth } = useAuthentication();
  const { handleSubmit, setError } = useFormContextWithSchema(schema);
  const { getErrorContent } = useAuthError(t('genericError'));

  const { run } = useBusyUntilAway();

  // Resolves to true after the route push and to false after a failed request, so a refused
  // request doesn't reject and the caller needs no catch.
  const sendCode = async (phone: string) => {
    logEvent(Events.SIGNIN_PHONE_NUMBER_CTA_CLICKED);
    try {
      // The push has to wait for this request, because ConfirmOtpScreen redirects to phone entry
      // when it finds neither a pending attempt nor a user.
      await startPhoneAuth?.(phone);
      router.push(Screens.AUTH_CONFIRM);
      return true;
    } catch (error) {
      // Both fields are optional in the cast, since a thrown value need not carry them. An error
      // without a code takes the sheet branch below.
      const { message, code } = error as { message?: string; code?: string };
      const text = getErrorContent(error);
      logEvent(Events.SIGNIN_PHONE_ENTRY_ERROR_MODAL_VIEWED, { message, code });
      // The user can correct an unrecognized number in place, so its text goes under the field.
      // Another code, such as auth/too-many-requests, opens the sheet.
      if (code === 'auth/invalid-phone-number') {
        setError('phone', { message: text });
      } else {
        onError(text);
      }
      return false;
    }
  };

  // One lock for the button and the keyboard's submit key.
  return () =>
    void run(async () => {
      // False is the starting value because handleSubmit skips its callback when validation fails:
      // the nine digits 212555010 end here with false and no request. The variable carries the
      // result out, as handleSubmit's own promise resolves to nothing.
      let isSent = false;
      await handleSubmit(async ({ phone }) => {
        isSent = await sendCode(phone);
      })();
      return isSent;
    });
}

function RecoveryLink() {
  const { t } = useTranslation('authPhoneEntry');
  const { logEvent } = useAnalytics();
  return (
    <Inline alignX="center">
      <Typography type="body.md">{t('havingTrouble')}</Typography>
      <LinkText
        type="body.md"
        testID="account-recovery-link"
        onPress={() => {
          logEvent(Events.SIGNIN_EMAIL_CTA_CLICKED);
          router.navigate(Screens.AUTH_ACCOUNT_RECOVERY);
        }}
      >
        {t('goToEmailAuth')}
      </LinkText>
    </Inline>
  );
}

function Consent() {
  const { t } = useTranslation('authPhoneEntry');
  const { isInBillsOaOnboarding } = useBillsOnboarding();
  // Users outside this onboarding get a text without links. The other text places its links by the
  // names in components, so renaming one means changing the translation as well.
  if (!isInBillsOaOnboarding) return <Typography type="body.sm">{t('consent')}</Typography>;
  return (
    <Typography type="body.sm">
      <Trans
        t={t}
        i18nKey="consentWithPrivacy"
        components={{
          privacyNotice: (
            <LinkText
              inline
              type="body.sm"
              testID="auth-phone-privacy-notice-link"
              onPress={() => openUrl(OrvaLink.PRIVACY_NOTICE)}
            />
          ),
          privacyPolicy: (
            <LinkText
              inline
              type="body.sm"
              testID="auth-phone-privacy-policy-link"
              onPress={() => openUrl(OrvaLink.PRIVACY_POLICY)}
            />
          ),
        }}
      />
    </Typography>
  );
}
