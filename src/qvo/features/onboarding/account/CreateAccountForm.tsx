/*
 * Renders the name, email and optional date of birth fields with the agreements and the submit
 * button. It needs a surrounding form context, because the late prefill values are written through
 * useFormContext. Field edits are recorded by useFieldEditEvents, and that record decides whether
 * a value arriving later may still be filled in. Submission is left to useCreateAccountSubmission,
 * which receives the agreements reader, the marketing consent and the caller's onSuccess.
 */
import { useEffect, useEffectEvent } from 'react';
import { useFormContext } from 'react-hook-form';
import { useTranslation } from 'react-i18next';

import { SubmitButton } from '@qvo/design-system/buttons/SubmitButton';
import { DateOfBirthField } from '@qvo/design-system/forms/DateOfBirthField';
import { LargeHeading } from '@qvo/design-system/forms/LargeHeading';
import { TextField } from '@qvo/design-system/forms/TextField';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useOnboardingPrefills } from '@qvo/navigation/onboarding/OnboardingPrefillsProvider';

import { AgreementsSentence } from './AgreementsSentence';
import { CookieConsentLink } from './CookieConsentLink';
import { useCreateAccountAgreements } from './useCreateAccountAgreements';
import { useCreateAccountSubmission } from './useCreateAccountSubmission';
import { useFieldEditEvents } from './useFieldEditEvents';

interface InitialFormValues {
  firstName?: string;
  lastName?: string;
  email?: string;
}

export interface CreateAccountFormProps {
  /**
   * May change after mount; see useLateInitialValues for what then happens.
   */
  initialFormValues?: InitialFormValues;
  /**
   * Must match the flag the form's schema was built with, as CreateAccountPage ensures.
   */
  promptDateOfBirth?: boolean;
  /** Runs last, after the account is created. */
  onSuccess?: () => Promise<void>;
  autoFocusFirstFormField?: boolean;
  /** Switches to the "prefilled" heading. */
  hasPrefilledInformation?: boolean;
  /**
   * Not shown in this form, only handed on to the submission.
   */
  marketingConsent?: boolean;
}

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
  // One filled detail is enough: a customer with just an email counts, and one with only empty or
  // missing values does not.
  const hasDetails = Boolean(customer?.email || customer?.firstName || customer?.lastName);
  const agreements = useCreateAccountAgreements();
  const submit = useCreateAccountSubmission({
    hasDetails,
    readAgreementsToAccept: agreements.readToAccept,
    marketingConsent,
    onSuccess,
  });
  const { handleFieldChange, isEdited } = useFieldEditEvents();
  useLateInitialValues(initialFormValues, isEdited);

  // Only an explicit false turns this wording off, so an undefined flag keeps it. The heading
  // ignores the flag and follows hasPrefilledInformation alone.
  const isPrefillsWording = hasPrefilledInformation && isExperienceEnabled !== false;
  // A key prefix for the agreements lead and the button label. With it, "agreements" becomes
  // "hasPrefilledInformation.onboardingBillConnectOptimizations.agreements"; without it, the plain
  // key is used.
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
          {agreements.pending.length > 0 && (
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

/**
 * Leaves out dateOfBirth, which is never prefilled.
 */
type PrefilledField = keyof InitialFormValues;

/** Values that arrive after mount fill only the fields the user has not edited. */
function useLateInitialValues(
  { firstName, lastName, email }: InitialFormValues,
  isEdited: (field: PrefilledField) => boolean,
) {
  // The fields share this form context, so a value set here appears in the matching input.
  const { setValue } = useFormContext<Record<PrefilledField, string>>();

  // An effect event sees the latest isEdited and setValue without being a dependency, so the
  // effects below run only when a value changes. Empty or undefined values are skipped and so
  // cannot clear a field.
  const fill = useEffectEvent((field: PrefilledField, value: string | undefined) => {
    if (value && !isEdited(field)) setValue(field, value);
  });
  // One effect per field keeps them independent. If firstName goes from undefined to "Ana" after
  // mount, only that field is filled, and only if the user has not edited it; lastName and email
  // are left alone. On mount each effect also runs once, with the initial value.
  useEffect(() => fill('firstName', firstName), [firstName]);
  useEffect(() => fill('lastName', lastName), [lastName]);
  useEffect(() => fill('email', email), [email]);
}
