/*
 * Collects a US phone number and an email address and asks the server to send a sign-in link. The
 * outer component owns the form, and the inner one reads it from context, submits it and shows the
 * outcome. Success opens the sheet about the sent link and failure the common error modal. The
 * form stays mounted behind both, so its values can be corrected and sent again.
 */
import { Analytics } from '@varno/analytics';
import { useTranslation } from 'react-i18next';
import { z } from 'zod';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { SubmitButton } from '@qvo/design-system/buttons/SubmitButton';
import { Form, useFormContextWithSchema } from '@qvo/design-system/forms/Form';
import { LargeHeading } from '@qvo/design-system/forms/LargeHeading';
import { TextField } from '@qvo/design-system/forms/TextField';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { useGenerateMagicLink } from '@qvo/providers/api/codegen/account/account';
import { phoneSchema } from '@qvo/utils/phone/phone';
import { PhoneInputField } from '@qvo/utils/phone/PhoneInputField';
import { useSingleFlight } from '@qvo/utils/useSingleFlight';

import { LinkSentModal } from './LinkSentModal';

/**
 * Given both to `Form` and to the context hook, so the rules and the type of the submitted data
 * cannot drift apart.
 */
const schema = z.object({ phone: phoneSchema('US'), email: z.email() });

/** Email sign-in for users who can't receive the SMS code. */
export const AccountRecovery = () => (
  <Form schema={schema} defaultValues={{ phone: '', email: '' }}>
    <AccountRecoveryForm />
  </Form>
);

/**
 * Kept apart from `AccountRecovery` because the form context exists only below `Form`.
 */
function AccountRecoveryForm() {
  const { t } = useTranslation('accountRecovery');
  const { logEvent } = useAnalytics();
  const { openErrorModal } = useCommonModal();
  const { modalRef, openModal, closeModal } = useModalRef();
  const { handleSubmit } = useFormContextWithSchema(schema);
  const { mutateAsync: generateMagicLink } = useGenerateMagicLink();

  const sendLink = handleSubmit(async (data) => {
    // Logged before the request, so submissions that fail are counted as well.
    logEvent(Analytics.Events.EMAIL_LOGIN_SUBMIT_CTA);
    try {
      // Awaited inside the `try`, so the success sheet opens only once the request has gone
      // through. A failure ends in the modal and is not passed on.
      await generateMagicLink({ data });
      openModal();
    } catch {
      openErrorModal();
    }
  });
  // Returns the promise of `sendLink`, which lets the wrapper follow the send until it has
  // settled.
  const submit = useSingleFlight(() => sendLink());

  return (
    <Page stickyFooter>
      <Page.Content>
        <Stack space={6}>
          <LargeHeading
            title={t('heading')}
            subtitle={t('subheading')}
            testID="account-recovery-heading"
          />
          <PhoneInputField
            country="US"
            name="phone"
            label={t('phoneInputLabel')}
            helperText={t('phoneHelperText')}
            nextField="email"
            testID="phone-input"
          />
          <TextField
            name="email"
            label={t('emailInputLabel')}
            contentType="emailAddress"
            nextField={false}
            testID="email-input"
          />
        </Stack>
      </Page.Content>
      <Page.Footer>
        <SubmitButton
          label={t('submitButton')}
          onPress={() => void submit()}
          testID="send-email-button"
        />
      </Page.Footer>
      <LinkSentModal ref={modalRef} closeModal={closeModal} />
    </Page>
  );
}
