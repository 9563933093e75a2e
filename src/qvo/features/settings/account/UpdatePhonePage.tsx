/*
 * Asks for the new phone number and has a code texted to it. The token from the emailed link goes
 * to the server with the number, and the token in the response goes on to the code screen along
 * with the number. Rejections are sorted by error code: a bad link ends the attempt, a bad number
 * lets the user correct it, and the rest gets the common error sheet. The number itself is not
 * changed here, only after the code has been entered.
 */
import { Analytics } from '@varno/analytics';
import { useTranslation } from 'react-i18next';
import { z } from 'zod';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { SessionReplayMaskAll } from '@qvo/analytics/monitoring/SessionReplayMaskAll';
import { Button } from '@qvo/design-system/buttons/Button';
import { Form, useFormContextWithSchema } from '@qvo/design-system/forms/Form';
import { LargeHeading } from '@qvo/design-system/forms/LargeHeading';
import { Page } from '@qvo/design-system/page/Page';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { UserFeedbackModal } from '@qvo/design-system/sheets/UserFeedbackModal';
import { Typography } from '@qvo/design-system/theme/Typography';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';
import { useNavigateWhenFocused } from '@qvo/navigation/useNavigateWhenFocused';
import { useUpdatePhoneSmsVerification } from '@qvo/providers/api/codegen/account/account';
import { AccountErrorCode } from '@qvo/providers/api/errors';
import { PhoneInputField } from '@qvo/utils/phone/PhoneInputField';
import { USER_NEEDS_TO_VERIFY_PHONE_TIMESTAMP } from '@qvo/utils/storage/persistKeys';

import { describeFailure } from '../describeFailure';
import { startReminder } from './changeReminders';

const REQUIRED = 'This field is required';
/**
 * Gives the same message for a missing value and for an empty one. Nothing else is checked on the
 * device, so an unusable number is found by the server and comes back as InvalidPhoneNumber.
 */
const phoneFormSchema = z.object({ phone: z.string(REQUIRED).min(1, REQUIRED) });

interface Props {
  /** From the emailed link. */
  token: string;
}

function UpdatePhoneForm({ token }: Props) {
  const { t } = useTranslation('account');
  const { logEvent } = useAnalytics();
  const { openErrorModal } = useCommonModal();
  const { handleSubmit } = useFormContextWithSchema(phoneFormSchema);
  // The variables are the arguments of the latest call. The sheet for an invalid number quotes
  // them, so it names the number that was sent and not whatever the field holds.
  const { mutateAsync: sendCode, variables: lastSent } = useUpdatePhoneSmsVerification();
  const { isBusy, run } = useBusyUntilAway();
  const leave = useNavigateWhenFocused();
  const { modalRef: tokenSheetRef, ...tokenSheet } = useModalRef();
  const { modalRef: numberSheetRef, ...numberSheet } = useModalRef();

  // Resolves to true when moving on to the code screen and to false when the form stays, as run
  // expects.
  const send = async (phone: string) => {
    try {
      // The server takes the number as it is displayed, mask and all.
      const response = await sendCode({ data: { phone, token } });
      // Stands inside the try, so a rejection here would be reported as a failed send although the
      // code was already on its way. A full storage must therefore not make startReminder reject.
      await startReminder(USER_NEEDS_TO_VERIFY_PHONE_TIMESTAMP);
      // Pushes the code screen on top, so going back from it leads to this form, where another
      // number can be entered. The phone keeps its displayed form, which the code screen shows and
      // compares by its digits.
      leave(() =>
        router.push({ pathname: Screens.SMS_VERIFY, params: { token: response?.token, phone } }),
      );
      return true;
    } catch (error) {
      const { message, code } = describeFailure(error);
      void logEvent(Analytics.Events.SETTINGS_CHANGE_PHONE_ERROR_MODAL, { message });
      // A link that is no longer accepted cannot be mended on this page, since every retry would
      // send the same token. The other two cases leave the page usable.
      if (code === AccountErrorCode.MagicLinkInvalid) tokenSheet.openModal();
      else if (code === AccountErrorCode.InvalidPhoneNumber) numberSheet.openModal();
      else openErrorModal();
      return false;
    }
  };
  const submit = handleSubmit(({ phone }) => run(() => send(phone)));

  return (
    <Page stickyFooter>
      <Page.Content gap={6}>
        <LargeHeading title={t('updatePhoneHeader')} subtitle={t('updatePhoneBody')} />
        <SessionReplayMaskAll>
          <PhoneInputField
            name="phone"
            country="US"
            label={t('phoneLabel')}
            returnKeyType="done"
            clearButtonMode="while-editing"
            testID="update-phone-input"
          />
        </SessionReplayMaskAll>
      </Page.Content>
      <Page.Footer gap={4}>
        <Typography type="body.md">{t('updatePhoneDisclaimer')}</Typography>
        <Button
          label={t('sendCodeButton')}
          loading={isBusy}
          testID="update-phone-button"
          onPress={() => void submit()}
        />
      </Page.Footer>
      <UserFeedbackModal
        ref={tokenSheetRef}
        testID="phone-error-modal-done-button"
        type="error"
        title={t('tokenError')}
        message={t('tokenErrorBody')}
        ctaText={t('doneButton')}
        closeModal={() => {
          // Closes the sheet first and then returns to the account screen, where a new link can be
          // requested. The sheet for an invalid number just closes and leaves the form in place.
          tokenSheet.closeModal();
          router.dismissTo(Screens.ACCOUNT);
        }}
      />
      <UserFeedbackModal
        ref={numberSheetRef}
        testID="phone-number-invalid-error-modal"
        type="info"
        title={t('invalidPhoneNumberModalHeader')}
        message={t('invalidPhoneNumberModalMessage', { phone: lastSent?.data.phone })}
        maskMessageForSessionReplay
        ctaText={t('invalidPhoneNumberModalButton')}
        closeModal={numberSheet.closeModal}
      />
    </Page>
  );
}

/**
 * The field starts out empty, not with the current number, as a different one is wanted.
 */
export function UpdatePhonePage({ token }: Props) {
  return (
    <Form schema={phoneFormSchema} defaultValues={{ phone: '' }}>
      <UpdatePhoneForm token={token} />
    </Form>
  );
}
