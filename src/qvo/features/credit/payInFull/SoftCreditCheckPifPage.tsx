/*
 * Renders the form for date of birth and Social Security number and hands valid values to the
 * `onSubmit` of its caller. The outer component creates the schema and the form around it; the
 * inner one reads that form from context and draws the fields, the submit button and the waiting
 * modal. The request and the navigation belong to the caller, and both progress flags come in as
 * props.
 */
import { useTranslation } from 'react-i18next';
import type { z } from 'zod';

import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { DateOfBirthField } from '@qvo/design-system/forms/DateOfBirthField';
import { Form, useFormContextWithSchema } from '@qvo/design-system/forms/Form';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

import { HangTightModal } from '../shared/HangTightModal';
import { HIDDEN_DIGITS, SocialSecurityNumberField } from '../shared/SocialSecurityNumberField';
import { useSoftCreditCheckSchema } from '../shared/useSoftCreditCheckSchema';
import { ValidSubmitButton } from '../shared/ValidSubmitButton';

type Schema = ReturnType<typeof useSoftCreditCheckSchema>['softCreditCheckSchema'];
/**
 * The output type describes the values after the schema has parsed them; the input type could
 * differ where a schema transforms a value.
 */
export type IdentityValues = z.output<Schema>;

interface SoftCreditCheckPifPageProps {
  onSubmit: (values: IdentityValues) => Promise<void>;
  onPressFederalLawLink: () => void;
  /**
   * Kept apart from `showFullScreenLoadingModal` because the two can end at different times: the
   * hook hides the modal once the request settles, before it handles the response.
   */
  isBusy: boolean;
  showFullScreenLoadingModal: boolean;
}

const { stacks } = getTheme().spacing;

export function SoftCreditCheckPifPage(props: SoftCreditCheckPifPageProps) {
  const { softCreditCheckSchema } = useSoftCreditCheckSchema();
  // Validation in `onTouched` mode begins when a field is first left and then runs on each change.
  return (
    <Form schema={softCreditCheckSchema} mode="onTouched">
      <SoftCreditCheckPifFormContent {...props} schema={softCreditCheckSchema} />
    </Form>
  );
}

/**
 * Has to be a component of its own below `Form`, since a hook can't read a context that its own
 * component provides. The names `dateOfBirth` and `socialSecurityNumber` are the keys that
 * `usePayInFullCreditCheck` takes from the values, so rename them in both places.
 */
function SoftCreditCheckPifFormContent({
  schema,
  onSubmit,
  onPressFederalLawLink,
  isBusy,
  showFullScreenLoadingModal,
}: SoftCreditCheckPifPageProps & { schema: Schema }) {
  const { t } = useTranslation('onboardingSoftCreditCheckPif');
  const { handleSubmit } = useFormContextWithSchema(schema);
  return (
    <Page>
      <Page.Content>
        <Stack space={stacks.spacing_100}>
          <Typography type="page.title" align="center" testID="soft-credit-check-pif-heading">
            {t('title')}
          </Typography>
          <Typography align="center">{t('subtitle')}</Typography>
          <LinkButton
            label={t('federalLawLink')}
            onPress={onPressFederalLawLink}
            testID="soft-credit-check-pif-federal-law-link"
          />
          <Stack>
            <DateOfBirthField
              name="dateOfBirth"
              label={t('dateOfBirthLabel')}
              placeholder={t('dateOfBirthPlaceholder')}
              nextField="socialSecurityNumber"
              autoComplete="birthdate-full"
              autoFocus
              testID="soft-credit-check-pif-dob-input"
            />
            <SocialSecurityNumberField
              label={t('ssnLabel')}
              placeholder={t('ssnPlaceholder')}
              obfuscation={HIDDEN_DIGITS}
              testID="soft-credit-check-pif-ssn-input"
            />
            <Typography type="body.sm" color="tokens.text.subdued">
              {t('federalLawDisclaimer')}
            </Typography>
          </Stack>
        </Stack>
      </Page.Content>
      <Page.Footer>
        <ValidSubmitButton
          label={t('continueButton')}
          loading={isBusy}
          onPress={handleSubmit(onSubmit)}
          testID="soft-credit-check-pif-submit"
        />
      </Page.Footer>
      <HangTightModal visible={showFullScreenLoadingModal} />
    </Page>
  );
}
