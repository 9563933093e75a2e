/*
 * Sets up the form's schema and default values around CreateAccountForm. The promptDateOfBirth
 * flag goes to the schema, the defaults and the fields alike, so the three agree on whether a date
 * of birth is asked for.
 */
import { useMemo } from 'react';
import { useTranslation } from 'react-i18next';

import { Form } from '@qvo/design-system/forms/Form';

import { CreateAccountForm, type CreateAccountFormProps } from './account/CreateAccountForm';
import { buildCreateAccountSchema } from './account/createAccountSchema';

export function CreateAccountPage({
  initialFormValues = {},
  promptDateOfBirth = false,
  ...props
}: CreateAccountFormProps) {
  const { t } = useTranslation('createAccount');
  const schema = useMemo(
    () => buildCreateAccountSchema(t, promptDateOfBirth),
    [t, promptDateOfBirth],
  );
  // Missing names and email become empty strings, so the text fields start with a defined value.
  const { firstName = '', lastName = '', email = '' } = initialFormValues;

  return (
    <Form
      schema={schema}
      defaultValues={{
        firstName,
        lastName,
        email,
        dateOfBirth: promptDateOfBirth ? '' : undefined,
      }}
    >
      <CreateAccountForm
        {...props}
        initialFormValues={initialFormValues}
        promptDateOfBirth={promptDateOfBirth}
      />
    </Form>
  );
}
