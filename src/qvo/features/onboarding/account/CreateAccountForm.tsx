import { Analytics, AnalyticsV2 } from '@varno/analytics';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useFormContext } from 'react-hook-form';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { SubmitButton } from '@qvo/design-system/buttons/SubmitButton';
import { DateOfBirthField } from '@qvo/design-system/forms/DateOfBirthField';
import { LargeHeading } from '@qvo/design-system/forms/LargeHeading';
import { TextField } from '@qvo/design-system/forms/TextField';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';

import { useOnboardingPrefills } from '../OnboardingPrefillsProvider';
import { AgreementsSentence } from './AgreementsSentence';
import { CookieConsentLink } from './CookieConsentLink';
import type { CreateAccountValues } from './createAccountSchema';
import { useCreateAccountAgreements } from './useCreateAccountAgreements';
import { useCreateAccountSubmission } from './useCreateAccountSubmission';

interface InitialFormValues {
  firstName?: string;
  lastName?: string;
  email?: string;
}

export interface CreateAccountFormProps {
  initialFormValues?: InitialFormValues;
  /** Whether the date of birth is asked for too. */
  promptDateOfBirth?: boolean;
  /** Runs last, once the account stands. */
  onSuccess?: () => Promise<void>;
  autoFocusFirstFormField?: boolean;
  /** Whether the user is told that the form has been filled in. */
  hasPrefilledInformation?: boolean;
  marketingConsent?: boolean;
}

type Field = keyof CreateAccountValues;

const { Events } = Analytics;
const { SignupAccountCreationDobEditAnalyticsEvent } = AnalyticsV2.OnboardingOaCfuExperimentEvents;

const editEvents = {
  firstName: { event: Events.SIGNUP_ACCOUNT_CREATION_FIRST_NAME_EDIT },
  lastName: { event: Events.SIGNUP_ACCOUNT_CREATION_LAST_NAME_EDIT },
  email: { event: Events.SIGNUP_ACCOUNT_CREATION_EMAIL_EDIT },
  dateOfBirth: SignupAccountCreationDobEditAnalyticsEvent(),
} satisfies Record<Field, object>;

export function CreateAccountForm({
  initialFormValues = {},
  promptDateOfBirth = false,
  onSuccess,
  autoFocusFirstFormField,
  hasPrefilledInformation = false,
  marketingConsent,
}: CreateAccountFormProps) {
  const { t } = useTranslation('createAccount');
  const { isExperienceEnabled } = useOnboardingPrefills();
  const { customer, isFetched: isAccountFetched } = useAccount();
  const hasDetails = Boolean(customer?.email || customer?.firstName || customer?.lastName);
  const agreements = useCreateAccountAgreements();
  const submit = useCreateAccountSubmission({
    hasDetails,
    agreementsToAccept: agreements.toAccept,
    marketingConsent,
    onSuccess,
  });
  const handleFieldChange = useFieldEdits(initialFormValues);

  const isPrefillsWording = hasPrefilledInformation && isExperienceEnabled !== false;
  const wording = isPrefillsWording
    ? 'hasPrefilledInformation.onboardingBillConnectOptimizations.'
    : '';

  return (
    <Page stickyFooter>
      <Page.Content>
        <Stack space={6}>
          <LargeHeading
            title={t(hasPrefilledInformation ? 'hasPrefilledInformation.header' : 'header')}
            subtitle={hasPrefilledInformation ? t('hasPrefilledInformation.subheader') : undefined}
            testID="create-account-header"
          />
          <Stack space={2}>
            <Columns space={4}>
              <Column>
                <TextField
                  name="firstName"
                  label={t('firstNameInputLabel')}
                  contentType="firstName"
                  nextField="lastName"
                  autoFocus={autoFocusFirstFormField}
                  onChange={() => handleFieldChange('firstName')}
                  testID="first-name-input"
                />
              </Column>
              <Column>
                <TextField
                  name="lastName"
                  label={t('lastNameInputLabel')}
                  contentType="lastName"
                  nextField="email"
                  onChange={() => handleFieldChange('lastName')}
                  testID="last-name-input"
                />
              </Column>
            </Columns>
            <TextField
              name="email"
              label={t('emailInputLabel')}
              contentType="emailAddress"
              nextField={promptDateOfBirth && 'dateOfBirth'}
              onChange={() => handleFieldChange('email')}
              testID="email-input"
            />
            {promptDateOfBirth && (
              <DateOfBirthField
                name="dateOfBirth"
                label={t('dateOfBirthInputLabel')}
                placeholder={t('dateOfBirthPlaceholder')}
                nextField={false}
                onChange={() => handleFieldChange('dateOfBirth')}
                testID="date-of-birth-input"
              />
            )}
          </Stack>
        </Stack>
      </Page.Content>
      <Page.Footer>
        <Stack space={4}>
          {!hasDetails && !agreements.isError && (
            <AgreementsSentence
              lead={t(`${wording}agreements`)}
              agreements={agreements.pending}
              testID="create-account-agreements-list"
            />
          )}
          <CookieConsentLink />
          <SubmitButton
            label={t(`${wording}submitButtonLabel`)}
            disabled={!isAccountFetched || agreements.isFetching}
            onPress={submit}
            testID="create-account-submit-button"
          />
        </Stack>
      </Page.Footer>
    </Page>
  );
}

/** Reports the first edit of each field, and fills in what arrives later where there was none. */
function useFieldEdits({ firstName, lastName, email }: InitialFormValues) {
  const { logEvent } = useAnalytics();
  const { setValue } = useFormContext<Record<Field, string>>();
  const edited = useRef(new Set<Field>());

  const fill = useEffectEvent((field: Field, value: string | undefined) => {
    if (value && !edited.current.has(field)) setValue(field, value);
  });
  useEffect(() => fill('firstName', firstName), [firstName]);
  useEffect(() => fill('lastName', lastName), [lastName]);
  useEffect(() => fill('email', email), [email]);

  return (field: Field) => {
    if (edited.current.has(field)) return;
    edited.current.add(field);
    void logEvent(editEvents[field]);
  };
}
