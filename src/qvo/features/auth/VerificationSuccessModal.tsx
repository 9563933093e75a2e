/*
 * Confirms a verified phone number, asks for consent to marketing SMS and completes the sign-in.
 * VerificationSuccessModal wraps the sheet and a form around SuccessContent, which asks by
 * checkbox or by two buttons depending on an experiment. Both ways write the same form field and
 * end in the same submit handler, which completes authentication, logs the answer, saves it and
 * closes the sheet, in that order. useSaveConsent decides whether the answer goes to the server or
 * to device storage.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { Analytics } from '@varno/analytics/Analytics';
import { useState } from 'react';
import { z } from 'zod';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { ShieldCheckIcon } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { LinkText } from '@qvo/design-system/buttons/LinkText';
import { SubmitButton } from '@qvo/design-system/buttons/SubmitButton';
import { Checkbox } from '@qvo/design-system/forms/Checkbox';
import { Form, useFormContextWithSchema } from '@qvo/design-system/forms/Form';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { Stack } from '@qvo/design-system/layout/Stack';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { SheetProps } from '@qvo/design-system/sheets/useSheetSequence';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import {
  useExperiment,
  useIsSMSLifecycleOptimizationExperimentEnabled,
} from '@qvo/experimentation';
import { LDPhoneVerificationModalExperiment } from '@qvo/experimentation/definitions/launchdarkly/LDPhoneVerificationModalExperiment';
import { QVOOnboardingSmsLifecycleOptimizationSeptember25BpExperiment } from '@qvo/experimentation/definitions/QVOOnboardingSmsLifecycleOptimizationSeptember25BpExperiment';
import { Trans } from '@qvo/locales/Trans';
import { useExperimentTranslation } from '@qvo/locales/useExperimentTranslation';
import { useUpdateSubscriptions } from '@qvo/providers/api/codegen/account/account';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { UpdateSubscriptionsRequestChannel } from '@qvo/providers/api/codegen/schemas/updateSubscriptionsRequestChannel';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useAuthentication } from '@qvo/providers/authentication/AuthenticationContext';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { openUrl } from '@qvo/utils/links/openUrl';
import { OrvaLink } from '@qvo/utils/links/orvaLink';
import { PersistKey, usePersistentState } from '@qvo/utils/storage/usePersistentState';
import { useSingleFlight } from '@qvo/utils/useSingleFlight';

import { useAttemptPhone } from './useAttemptPhone';

interface VerificationSuccessModalProps extends SheetProps {
  testID: string;
  closeModal: () => void;
  /**
   * True when an email step still follows; authentication is then not completed from this sheet.
   */
  pendingEmailVerification: boolean;
}

const { spacing_300 } = getTheme().spacing;
/**
 * The field starts as false in the form below, so consent is given only by a tick or by the yes
 * button.
 */
const schema = z.object({ consentEnabled: z.boolean() });

const {
  ScreenSigninSuccessfulPinModalAnalyticsEvent,
  SigninSuccessfulPinModalConsentCheckToggledAnalyticsEvent,
  SigninSuccessfulPinModalContinueCtaClickedAnalyticsEvent,
  SigninSuccessfulPinNextClickedAnalyticsEvent,
} = AnalyticsV2.AuthVerificationSuccessfulEvents;

/** Finishes phone sign-in and asks for marketing SMS consent. */
export function VerificationSuccessModal({
  ref,
  onOpen,
  onDismiss,
  ...props
}: VerificationSuccessModalProps) {
  // The sheet can't be dismissed by a swipe, so the user leaves it through a button and an answer
  // is recorded.
  const { logEvent } = useAnalytics();
  return (
    <BottomSheet
      ref={ref}
      onDismiss={onDismiss}
      variant="custom"
      testID={props.testID}
      dismissable={false}
      stackBehavior="replace"
      onOpen={() => {
        // Logs the view when the sheet opens, not when it mounts, since the caller keeps it
        // mounted while other sheets show. The caller's onOpen must still run for its sheet
        // sequence.
        logEvent(ScreenSigninSuccessfulPinModalAnalyticsEvent());
        onOpen?.();
      }}
    >
      <Form schema={schema} defaultValues={{ consentEnabled: false }}>
        <SuccessContent {...props} />
      </Form>
    </BottomSheet>
  );
}

function SuccessContent({
  testID,
  closeModal,
  pendingEmailVerification,
}: Omit<VerificationSuccessModalProps, keyof SheetProps>) {
  const { t } = useTexts();
  const { logEvent } = useAnalytics();
  const { isEnabled: asksByButtons } = useIsSMSLifecycleOptimizationExperimentEnabled();
  // Only read to log the experiment exposure.
  useExperiment(LDPhoneVerificationModalExperiment);

  const { completeAuth } = useAuthentication();
  const saveConsent = useSaveConsent();
  const { handleSubmit, setValue, formState } = useFormContextWithSchema(schema);

  // Submits the field's current value, whichever layout set it. The sheet closes last, after the
  // save has finished.
  const finish = handleSubmit(async ({ consentEnabled }) => {
    // This can unmount the screen, so nothing below may depend on it.
    if (!pendingEmailVerification) completeAuth?.();
    logEvent(
      SigninSuccessfulPinModalContinueCtaClickedAnalyticsEvent({
        sms_marketing_consent_checked: consentEnabled,
      }),
    );
    logEvent(SigninSuccessfulPinNextClickedAnalyticsEvent());
    logEvent(Analytics.Events.SIGNUP_SMS_OPT_IN_CLICKED, { optedIn: consentEnabled });
    // saveConsent catches a refusal by the server and stores the answer on the device, so such a
    // refusal doesn't keep the sheet open.
    await saveConsent(consentEnabled);
    closeModal();
  });
  // Shared by the checkbox layout's button and by answer, so both layouts go through the same
  // guard.
  const submit = useSingleFlight(() => finish());
  // Gives the two buttons the effect of ticking or clearing the checkbox and then submitting.
  const answer = (consentEnabled: boolean) => {
    // While a yes is being saved, a press on no stops here; otherwise the field would change to a
    // value that differs from the one being saved.
    if (formState.isSubmitting) return;
    // Must come before submit, because handleSubmit reads the field when it runs.
    setValue('consentEnabled', consentEnabled);
    void submit();
  };

  return (
    <Stack space={4} padding={6}>
      <Stack space={4} align="center">
        {!asksByButtons && <ShieldCheckIcon width={spacing_300} height={spacing_300} />}
        <Typography type="page.title" align="center">
          {t('successTitle')}
        </Typography>
      </Stack>
      {asksByButtons ? (
        <>
          <ConsentText />
          <Button
            label={t('yesButton')}
            loading={formState.isSubmitting}
            onPress={() => answer(true)}
            testID={`${testID}-ok`}
          />
          <LinkButton label={t('noButton')} onPress={() => answer(false)} testID={`${testID}-no`} />
        </>
      ) : (
        <>
          <Columns space={4}>
            <Column sizing="content">
              <Checkbox
                name="consentEnabled"
                accessibilityLabel={t('consentLabel')}
                testID={`${testID}-consent-checkbox`}
                onPress={(checked) =>
                  logEvent(SigninSuccessfulPinModalConsentCheckToggledAnalyticsEvent({ checked }))
                }
              />
            </Column>
            <Column>
              <ConsentText />
            </Column>
          </Columns>
          <SubmitButton
            label={t('successOk')}
            onPress={() => void submit()}
            testID={`${testID}-ok`}
          />
        </>
      )}
    </Stack>
  );
}

/**
 * SuccessContent and ConsentText both take their texts from here, so that the title, buttons and
 * consent wording belong to the same experiment variant.
 */
const useTexts = () =>
  useExperimentTranslation(
    'authPhoneVerify',
    QVOOnboardingSmsLifecycleOptimizationSeptember25BpExperiment,
  );

function ConsentText() {
  const { t } = useTexts();
  // The attempt ends with the press, while the sheet still shows.
  const [phone] = useState(useAttemptPhone());
  // The category changes the wording only: utilities users read marketingConsentMultiBill, others
  // marketingConsent, with the same phone number and links.
  const { categoryType } = useProduct();
  // Builds a link without a label; the label comes from the translated text that Trans places
  // inside it.
  const link = (url: string) => (
    <LinkText inline type="body.sm" color="tokens.text.link.inline" onPress={() => openUrl(url)} />
  );
  return (
    <Typography type="body.sm">
      <Trans
        t={t}
        i18nKey={
          categoryType === ProductConnectionCategoryType.UTILITIES
            ? 'marketingConsentMultiBill'
            : 'marketingConsent'
        }
        values={{ phone }}
        components={{
          terms: link(OrvaLink.TERMS_OF_SERVICE),
          privacy: link(OrvaLink.PRIVACY_POLICY),
          agreement: link(OrvaLink.USER_AGREEMENT),
        }}
      />
    </Typography>
  );
}

/** Saves consent on the server, or on the device until the account exists. */
function useSaveConsent() {
  // These values are read during render and captured by the returned function, so a save that has
  // begun doesn't need the component to stay mounted to know the user and profile.
  const { user } = useAuthentication();
  const { customer } = useAccount();
  const { mutateAsync: updateSubscriptions } = useUpdateSubscriptions();
  const [, setOptIn] = usePersistentState({ key: PersistKey.SMS_MARKETING_OPT_IN });
  const [, setGiver] = usePersistentState({ key: PersistKey.SMS_MARKETING_OPT_IN_USER });
  // One missing part is enough for false: an email and first name without a last name send the
  // answer to the device, as does a customer that hasn't loaded.
  const isProfileComplete = Boolean(customer?.email && customer.firstName && customer.lastName);

  // A yes with a complete profile goes to the server. A yes without one is stored on the device as
  // "true" together with the user's id, and a no is stored as "false" without writing an id.
  return async (hasConsented: boolean) => {
    if (hasConsented && isProfileComplete) {
      try {
        // Awaited inside the try so that a rejection is caught here. On success the return skips
        // device storage, so no second copy is left there.
        await updateSubscriptions({
          data: { channel: UpdateSubscriptionsRequestChannel.SMS_MARKETING, enabled: true },
        });
        return;
      } catch {
        // Fall back to device storage.
      }
    } else if (hasConsented) {
      // A consent that the server refused has no giver, so that no later start sends it.
      await setGiver(user?.id ?? '');
    }
    // Reached by a no, by a yes with an incomplete profile and by a yes that the server refused.
    // Storage holds text, hence the conversion.
    await setOptIn(String(hasConsented));
  };
}
