/*
 * Shows the form that asks for a date of birth and a social security number before a soft credit
 * check. The wrapper picks the schema and the default values and provides the form; the page
 * inside it reads that form and hands the parsed values to onSubmit. A stored risk profile turns
 * the form into a confirmation, with masked and disabled fields. Requests, navigation and error
 * sheets are left to the caller.
 */
import type { z } from 'zod';

import { ShieldCheckNoGradientIcon } from '@qvo/assets/icons';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { DateOfBirthField } from '@qvo/design-system/forms/DateOfBirthField';
import { Form, useFormContextWithSchema } from '@qvo/design-system/forms/Form';
import { LargeHeading } from '@qvo/design-system/forms/LargeHeading';
import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

import { HangTightModal } from '../shared/HangTightModal';
import type { HangTightScreenProps } from '../HangTightScreen';
import { HIDDEN_DIGITS, SocialSecurityNumberField } from '../shared/SocialSecurityNumberField';
import { useSoftCreditCheckSchema } from '../shared/useSoftCreditCheckSchema';
import { ValidSubmitButton } from '../shared/ValidSubmitButton';
import type { SoftCreditCheckContent } from './useSoftCreditCheckContent';
import type { RiskProfile } from './useStoredRiskProfile';

const { stacks } = getTheme().spacing;

/**
 * What onSubmit receives. The date is absent when its field is hidden, and with a stored profile
 * the strings are masks rather than real data, so they must not be sent.
 */
export interface CreditCheckValues {
  dateOfBirth?: string;
  socialSecurityNumber: string;
}

export interface SoftCreditCheckPageProps extends SoftCreditCheckContent {
  /** For customers whose date of birth is on file. */
  hideDateOfBirth: boolean;
  /** Prefills and locks the fields. */
  riskProfile?: RiskProfile;
  /**
   * Selects the layout without a heading icon and with the disclaimer as small text under the
   * fields, and turns on autofocus and digit hiding for fields that are not locked.
   */
  enableFrictionlessClarityIterations: boolean;
  hangTightAnimation?: HangTightScreenProps['animation'];
  /**
   * Covers the whole page while the offer is evaluated, whereas isBusy drives the submit button.
   */
  showFullScreenLoadingModal: boolean;
  isBusy: boolean;
  onSubmit: (values: CreditCheckValues) => Promise<void>;
}

/**
 * With dobYear 1990 and ssnMask 0001 the fields read "•• / •• / 1990" and "••• - •• - 0001".
 */
const maskProfile = ({ dobYear, ssnMask }: RiskProfile) => ({
  dateOfBirth: `•• / •• / ${dobYear}`,
  socialSecurityNumber: `••• - •• - ${ssnMask}`,
});

export function SoftCreditCheckPageWrapper(props: SoftCreditCheckPageProps) {
  const { hideDateOfBirth, riskProfile } = props;
  // The masks would fail the age and number checks, so a stored profile gets the rules that ask
  // only for non-empty text.
  const { softCreditCheckSchema } = useSoftCreditCheckSchema({ strict: !riskProfile });
  // A hidden field cannot be filled in, so its rule has to go too, or an applicant without a
  // profile could not submit. The shared type fits both shapes because dateOfBirth is optional in
  // it.
  const schema: z.ZodType<CreditCheckValues, CreditCheckValues> = hideDateOfBirth
    ? softCreditCheckSchema.omit({ dateOfBirth: true })
    : softCreditCheckSchema;
  return (
    <Form schema={schema} mode="onTouched" defaultValues={riskProfile && maskProfile(riskProfile)}>
      <SoftCreditCheckPage {...props} schema={schema} />
    </Form>
  );
}

interface FormProps extends SoftCreditCheckPageProps {
  schema: z.ZodType<CreditCheckValues, CreditCheckValues>;
}

/**
 * Takes its own props out and leaves the texts and the help handler in content. In the
 * frictionless layout the first field to fill in gets the focus: the date if it is shown,
 * otherwise the number. Locked fields get neither focus nor digit hiding.
 */
function SoftCreditCheckPage({
  schema,
  hideDateOfBirth,
  riskProfile,
  enableFrictionlessClarityIterations: isFrictionless,
  hangTightAnimation,
  showFullScreenLoadingModal,
  isBusy,
  onSubmit,
  ...content
}: FormProps) {
  // Uses the same schema as the surrounding Form. handleSubmit gives onSubmit the transformed
  // values, such as "1990-01-02".
  const { handleSubmit } = useFormContextWithSchema(schema);
  const isLocked = riskProfile !== undefined;
  // The icon marks locked fields, and in the frictionless layout also the ones still to be typed
  // in.
  const hasLockIcon = isLocked || isFrictionless;

  return (
    <Page>
      <Page.Content>
        <Stack space={stacks.spacing_150}>
          <Stack space={stacks.spacing_50}>
            <LargeHeading
              Icon={isFrictionless ? undefined : ShieldCheckNoGradientIcon}
              title={content.header}
              testID="soft-credit-check-heading"
            />
            <Typography align="center">{content.subtitle}</Typography>
          </Stack>
          <Stack>
            {!hideDateOfBirth && (
              <DateOfBirthField
                name="dateOfBirth"
                label={content.dateOfBirthFieldLabel}
                placeholder={content.dateOfBirthFieldPlaceholder}
                nextField="socialSecurityNumber"
                autoComplete="birthdate-full"
                autoFocus={isFrictionless && !isLocked}
                disabled={isLocked}
                displaySecureEntryLockIcon={hasLockIcon}
                testID="soft-credit-check-dob-input"
              />
            )}
            <SocialSecurityNumberField
              label={content.ssnFieldLabel}
              placeholder={content.ssnFieldPlaceholder}
              autoFocus={isFrictionless && !isLocked && hideDateOfBirth}
              disabled={isLocked}
              displaySecureEntryLockIcon={hasLockIcon}
              obfuscation={isFrictionless && !isLocked ? HIDDEN_DIGITS : undefined}
              testID="soft-credit-check-ssn-input"
            />
            {isFrictionless && (
              <Typography type="body.sm" color="tokens.text.subdued">
                {content.federalLawCreditChecksDisclaimer}
              </Typography>
            )}
          </Stack>
          {!isFrictionless && (
            <Box background="tokens.surface.brand.subdued" radius="md" padding={stacks.spacing_100}>
              <Typography type="body.md">{content.federalLawCreditChecksDisclaimer}</Typography>
            </Box>
          )}
        </Stack>
      </Page.Content>
      <Page.Footer shadow>
        <Stack space={stacks.spacing_100}>
          <Typography type="body.sm" color="tokens.text.subdued">
            {content.creditCheckContinueDisclaimer}
          </Typography>
          <ValidSubmitButton
            label={content.submitButtonCTA}
            loading={isBusy}
            onPress={handleSubmit(onSubmit)}
            testID="soft-credit-check-submit"
          />
          {isLocked && (
            <LinkButton
              label={content.helpCTA}
              onPress={content.onPressHelp}
              testID="soft-credit-check-somethings-wrong"
            />
          )}
        </Stack>
      </Page.Footer>
      <HangTightModal visible={showFullScreenLoadingModal} animation={hangTightAnimation} />
    </Page>
  );
}
