/*
 * Lets the customer replace the email address and then returns to the account screen. The outer
 * component supplies the form with its schema and the current address; the inner one saves. A save
 * sends the address, marks the cached account as stale, stores a reminder and leaves, in that
 * order. If sending fails, the account is read back first, and the error is shown only when the
 * new address is not there.
 */
import { Analytics } from '@varno/analytics';
import { useMemo } from 'react';
import { useFormContext } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { z } from 'zod';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { SessionReplayMaskAll } from '@qvo/analytics/monitoring/SessionReplayMaskAll';
import { Button } from '@qvo/design-system/buttons/Button';
import { Form } from '@qvo/design-system/forms/Form';
import { LargeHeading } from '@qvo/design-system/forms/LargeHeading';
import { TextField } from '@qvo/design-system/forms/TextField';
import { Page } from '@qvo/design-system/page/Page';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';
import { useNavigateWhenFocused } from '@qvo/navigation/useNavigateWhenFocused';
import { getGetAccountQueryKey, useUpdateEmail } from '@qvo/providers/api/codegen/account/account';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useAccountReadBack } from '@qvo/providers/api/hooks/useAccountReadBack';
import { useInvalidateQueryPrefixes } from '@qvo/providers/api/hooks/useInvalidateQueryPrefixes';
import { buildEmailSchema } from '@qvo/utils/emailSchema';
import { getErrorMessage } from '@qvo/utils/getErrorMessage';
import { USER_NEEDS_TO_VERIFY_EMAIL_TIMESTAMP } from '@qvo/utils/storage/persistKeys';

import { startReminder } from './changeReminders';

const { Events } = Analytics;

function UpdateEmailForm() {
  const { t } = useTranslation('account');
  const { logEvent } = useAnalytics();
  const { openErrorModal } = useCommonModal();
  const invalidate = useInvalidateQueryPrefixes();
  const { handleSubmit } = useFormContext<{ email: string }>();
  const { mutateAsync: updateEmail } = useUpdateEmail();
  const readBack = useAccountReadBack();
  const { isBusy, run } = useBusyUntilAway();
  const leave = useNavigateWhenFocused();

  // Resolves to true once leaving has been requested and to false when the user stays on the form.
  // The result goes to run, which also supplies the busy state of the button.
  const save = async (email: string) => {
    void logEvent(Events.SETTINGS_CHANGE_EMAIL_CTA_CLICKED);
    try {
      await updateEmail({ data: { email } });
    } catch (error) {
      // An address that already matches means that only the response was lost, so the code falls
      // through to the success path.
      if (!(await readBack(error, ({ customer }) => customer?.email === email))) {
        void logEvent(Events.SETTINGS_CHANGE_EMAIL_FAILED, { message: getErrorMessage(error) });
        openErrorModal();
        return false;
      }
    }
    void logEvent(Events.SETTINGS_CHANGE_EMAIL_SUCCESS);
    void invalidate([getGetAccountQueryKey()]);
    // Awaited before leaving, so the attempt to store the time is over when the account screen
    // comes up and looks for a pending change.
    await startReminder(USER_NEEDS_TO_VERIFY_EMAIL_TIMESTAMP);
    // Goes back to the account screen instead of stacking a second one on top. The param is the
    // string 'true', as route params are text, and leads to the toast there.
    leave(() => router.dismissTo({ pathname: Screens.ACCOUNT, params: { emailUpdated: 'true' } }));
    return true;
  };
  // Validation runs first; an invalid address never reaches run, so no request is sent and the
  // button does not turn busy.
  const submit = handleSubmit(({ email }) => run(() => save(email)));

  return (
    <Page stickyFooter>
      <Page.Content gap={6}>
        <LargeHeading title={t('updateEmailHeader')} subtitle={t('updateEmailBody')} />
        <SessionReplayMaskAll>
          <TextField
            name="email"
            label={t('emailAddressLabel')}
            contentType="emailAddress"
            nextField={false}
            testID="update-email-input"
          />
        </SessionReplayMaskAll>
      </Page.Content>
      <Page.Footer>
        <Button
          label={t('saveButton')}
          loading={isBusy}
          testID="update-email-button"
          onPress={() => void submit()}
        />
      </Page.Footer>
    </Page>
  );
}

export function UpdateEmailPage() {
  const { t } = useTranslation('createAccount');
  const { customer } = useAccount();
  // The error texts depend on t, so the schema is rebuilt when the language function changes and
  // otherwise kept between renders.
  const schema = useMemo(() => z.object({ email: buildEmailSchema(t) }), [t]);
  return (
    <Form schema={schema} defaultValues={{ email: customer?.email ?? '' }}>
      <UpdateEmailForm />
    </Form>
  );
}
