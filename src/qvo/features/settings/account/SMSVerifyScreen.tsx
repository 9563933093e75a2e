/*
 * Finishes a phone change: the user types the texted code, which is sent with the token that the
 * previous page put in the route params. There is no submit button, as filling the last digit
 * submits the form. While the request runs a verifying sheet covers the page, and it closes before
 * the sheet with the outcome opens. An error does not count as a failure until the account has
 * been read back, because the change may have gone through although its response got lost.
 */
import { Analytics } from '@varno/analytics';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { z } from 'zod';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { SessionReplayMaskAll } from '@qvo/analytics/monitoring/SessionReplayMaskAll';
import { Form, useFormContextWithSchema } from '@qvo/design-system/forms/Form';
import { LargeHeading } from '@qvo/design-system/forms/LargeHeading';
import { VerificationCode } from '@qvo/design-system/forms/VerificationCode';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { UserFeedbackModal } from '@qvo/design-system/sheets/UserFeedbackModal';
import { Typography } from '@qvo/design-system/theme/Typography';
import { Trans } from '@qvo/locales/Trans';
import { useTextParams } from '@qvo/navigation/useTextParams';
import {
  getGetAccountQueryKey,
  useUpdatePhoneVerify,
} from '@qvo/providers/api/codegen/account/account';
import { useAccountReadBack } from '@qvo/providers/api/hooks/useAccountReadBack';
import { useInvalidateQueryPrefixes } from '@qvo/providers/api/hooks/useInvalidateQueryPrefixes';
import { isResponseLost } from '@qvo/providers/api/hooks/usePaymentLock';
import { useSingleFlight } from '@qvo/utils/useSingleFlight';

import { describeFailure } from '../describeFailure';
import { VerifyingModal } from '../VerifyingModal';

const { Events } = Analytics;

const CODE_LENGTH = 6;
/**
 * Checks the length alone; whether the code is right is for the server to say.
 */
const codeFormSchema = z.object({ code: z.string().length(CODE_LENGTH) });

function SMSVerifyForm() {
  const { t } = useTranslation('account');
  const { t: tVerify } = useTranslation('authPhoneVerify');
  const { logEvent } = useAnalytics();
  const { openErrorModal } = useCommonModal();
  // The phone arrives in its displayed form, such as "(808) 555-0177", and is used for the heading
  // and for the comparison after an error. Missing params become empty strings.
  const { phone = '', token = '' } = useTextParams();
  const invalidate = useInvalidateQueryPrefixes();
  const { handleSubmit } = useFormContextWithSchema(codeFormSchema);
  const { mutateAsync: verifyCode, isPending } = useUpdatePhoneVerify();
  const readBack = useAccountReadBack();
  // Stays true once the number has changed and keeps the code field disabled, so an accepted code
  // cannot be submitted a second time after the success sheet is closed.
  const [isChanged, setIsChanged] = useState(false);
  const { modalRef: verifyingRef, ...verifying } = useModalRef();
  const { modalRef: successRef, ...success } = useModalRef();
  const { modalRef: failureRef, ...failure } = useModalRef();

  // Resolves when the change is known to have been made and rejects otherwise.
  const changeNumber = async (code: string) => {
    try {
      await verifyCode({ data: { code, token } });
    } catch (error) {
      // Both sides are cut down to ten digits before comparing: "(808) 555-0177" loses its
      // punctuation, and "+18085550177" from the account loses its country code, giving
      // "8085550177" twice. A customer without a phone never matches a number.
      const digits = phone.replace(/\D/g, '');
      const wentThrough = await readBack(
        error,
        ({ customer }) => customer?.phone?.slice(-10) === digits,
      );
      // The original error is thrown on, since the caller needs it to tell a lost response from a
      // rejected code.
      if (!wentThrough) throw error;
    }
    setIsChanged(true);
  };

  const verify = useSingleFlight(async ({ code }: { code: string }) => {
    verifying.openModal();
    try {
      // Closing in finally covers both outcomes and happens before either branch goes on, so the
      // verifying sheet is gone when the next one opens.
      await changeNumber(code).finally(verifying.closeModal);
      void logEvent(Events.SETTINGS_CHANGE_PHONE_VERIFIED_MODAL);
      // The account screen is still mounted below, with the old number.
      void invalidate([getGetAccountQueryKey()]);
      success.openModal();
    } catch (error) {
      // Reached only if the read-back did not find the new number. The field is enabled again by
      // then, so after closing the sheet the user can enter another code on the same screen.
      const { message, code: errorCode } = describeFailure(error);
      void logEvent(Events.SETTINGS_CHANGE_PHONE_ERROR_MODAL, { error: message, code: errorCode });
      // Without a response, nobody knows whether the code is right.
      if (isResponseLost(error)) openErrorModal();
      else failure.openModal();
    }
  });

  return (
    <Page>
      <Page.Content gap={6} alignX="center">
        <Stack space={2} align="center" testID="confirm-update-phone-otp-heading">
          <LargeHeading title={tVerify('heading')} />
          <SessionReplayMaskAll>
            <Typography align="center">
              <Trans
                t={tVerify}
                i18nKey="subheading"
                values={{ phone }}
                components={{ bold: <Typography weight="extrabold" /> }}
              />
            </Typography>
          </SessionReplayMaskAll>
        </Stack>
        <VerificationCode
          name="code"
          length={CODE_LENGTH}
          disabled={isPending || isChanged}
          testID="code"
          onCompleted={() => void handleSubmit(verify)()}
        />
      </Page.Content>
      <VerifyingModal ref={verifyingRef} testID="update-phone-verifying-modal" />
      <UserFeedbackModal
        ref={successRef}
        testID="phone-update-successful-modal"
        type="success"
        title={t('updatePhoneSuccessTitle')}
        message={t('updatePhoneSuccessBody')}
        messageAlign="center"
        ctaText={t('doneButton')}
        closeModal={success.closeModal}
      />
      <UserFeedbackModal
        ref={failureRef}
        testID="phone-update-failed-modal"
        type="info"
        title={t('updatePhoneErrorTitle')}
        message={t('updatePhoneErrorBody')}
        ctaText={t('gotItButton')}
        closeModal={failure.closeModal}
      />
    </Page>
  );
}

/** Takes the code that was texted to the new phone number. */
export function SMSVerifyScreen() {
  // The form has to wrap SMSVerifyForm from outside, because that component reads the form from
  // context.
  return (
    <Form schema={codeFormSchema} defaultValues={{ code: '' }}>
      <SMSVerifyForm />
    </Form>
  );
}
