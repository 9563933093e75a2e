/*
 * Shows the phone entry step inside the branded layout, with the consent text between the field
 * and the button. The form state comes from the surrounding form, and the parent handles the
 * submission.
 */
import { useFormState } from 'react-hook-form';
import { useTranslation } from 'react-i18next';

import { SubmitButton } from '@qvo/design-system/buttons/SubmitButton';
import { Typography } from '@qvo/design-system/theme/Typography';

import {
  SharedBrandedValuePropPageContent,
  type BrandedVariant,
} from './SharedBrandedValuePropPageContent';
import { ValuePropPhoneField } from './ValuePropPhoneField';

export interface PhoneEntryBrandedValuePropPageProps {
  variant: BrandedVariant;
  /**
   * Takes no values: the parent reads the number from the form it provides.
   */
  onSubmit: () => void;
}

export function PhoneEntryBrandedValuePropPage({
  variant,
  onSubmit,
}: PhoneEntryBrandedValuePropPageProps) {
  const { t } = useTranslation('authPhoneVerifyRedesignExperiment');
  // Called without a control, so it needs a form provider above it. The button stays disabled
  // until the whole form is valid.
  const { isValid } = useFormState();
  return (
    <SharedBrandedValuePropPageContent variant={variant}>
      <ValuePropPhoneField />
      <Typography type="body.sm" color="tokens.text.subdued">
        {t('consent')}
      </Typography>
      <SubmitButton
        label={t('submit')}
        onPress={onSubmit}
        disabled={!isValid}
        testID="login-submit-button"
      />
    </SharedBrandedValuePropPageContent>
  );
}
