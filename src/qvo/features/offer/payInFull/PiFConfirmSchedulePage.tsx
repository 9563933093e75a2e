/*
 * Shows the pay-in-full schedule confirmation, whose submit button stays disabled until the
 * consent checkbox is ticked. The exported component opens a form with the box unticked, and the
 * inner component reads that form from context. The checkbox row is tied to the form by its field
 * name, the watched value decides whether the button is enabled, and a submit runs through form
 * validation before it reaches the caller's handler.
 */
import { useFormContext, useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { z } from 'zod';

import { SubmitButton } from '@qvo/design-system/buttons/SubmitButton';
import { Form } from '@qvo/design-system/forms/Form';
import { LargeHeading } from '@qvo/design-system/forms/LargeHeading';
import { Stack } from '@qvo/design-system/layout/Stack';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import type { AgreementContent } from '@qvo/features/agreements/agreementContent';

import { ConsentPage } from '../ConsentPage';
import { ConfirmScheduleAgreements } from '../confirm/ConfirmScheduleAgreements';
import { ConfirmSchedulePageGAVariant } from '../confirm/ConfirmSchedulePageGAVariant';
import { DisclosureCheckboxRow } from '../confirm/DisclosureCheckboxRow';

const { stacks } = getTheme().spacing;

/**
 * An unticked box is still valid here, since z.boolean() accepts false, so it is the button's
 * disabled test that holds back a submit without consent.
 */
const schema = z.object({ agreedToPaymentTerms: z.boolean() });
type FormValues = z.infer<typeof schema>;

interface PiFConfirmSchedulePageProps {
  cardAuthorizationText: string;
  agreementsDisclaimerText: string;
  resolvedAgreements: readonly AgreementContent[];
  isPrimaryButtonDisabled: boolean;
  isPrimaryButtonLoading: boolean;
  onConfirmPressed: () => Promise<void>;
}

/**
 * The form wraps a separate component because useFormContext only finds a form provided above it;
 * calling it in this component would find none.
 */
export const PiFConfirmSchedulePage = (props: PiFConfirmSchedulePageProps) => (
  <Form schema={schema} mode="onChange" defaultValues={{ agreedToPaymentTerms: false }}>
    <PiFConfirmScheduleForm {...props} />
  </Form>
);

function PiFConfirmScheduleForm({
  cardAuthorizationText,
  agreementsDisclaimerText,
  resolvedAgreements,
  isPrimaryButtonDisabled,
  isPrimaryButtonLoading,
  onConfirmPressed,
}: PiFConfirmSchedulePageProps) {
  const { t } = useTranslation('confirmSchedule');
  const { handleSubmit } = useFormContext<FormValues>();
  // useWatch re-renders this component when the box changes, which is what lets the button's
  // disabled state follow the tick. The field name must match the checkbox row, the schema and the
  // default values.
  const isAgreed = useWatch<FormValues, 'agreedToPaymentTerms'>({ name: 'agreedToPaymentTerms' });
  return (
    <ConsentPage
      fillHeight
      footer={
        <Stack space={stacks.spacing_100}>
          <ConfirmScheduleAgreements
            agreementsDisclaimerText={agreementsDisclaimerText}
            resolvedAgreements={resolvedAgreements}
          />
          <SubmitButton
            testID="pif-confirm-schedule-submit"
            label={t('confirmScheduleCTA')}
            disabled={!isAgreed || isPrimaryButtonDisabled}
            loading={isPrimaryButtonLoading}
            onPress={handleSubmit(onConfirmPressed)}
          />
        </Stack>
      }
    >
      <LargeHeading testID="pif-confirm-schedule-heading" title={t('pif.confirmScheduleHeader')} />
      <ConfirmSchedulePageGAVariant isPif />
      <Stack sizing="fluid" />
      <DisclosureCheckboxRow
        testID="pif-confirm-schedule-accept-checkbox"
        name="agreedToPaymentTerms"
        accessibilityLabel={cardAuthorizationText}
        accessibilityHint={t('confirmScheduleCardAuthorizationAccessibilityHint')}
      >
        <Typography type="body.md">{cardAuthorizationText}</Typography>
      </DisclosureCheckboxRow>
    </ConsentPage>
  );
}
