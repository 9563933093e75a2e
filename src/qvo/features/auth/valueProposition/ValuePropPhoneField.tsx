/*
 * Renders a phone input named `phone` with its country fixed to US, and takes its label,
 * placeholder and prefix from translations.
 */
import { useTranslation } from 'react-i18next';

import { PhoneInputField } from '@qvo/utils/phone/PhoneInputField';

export function ValuePropPhoneField() {
  const { t } = useTranslation('authPhoneVerifyRedesignExperiment');
  return (
    <PhoneInputField
      country="US"
      name="phone"
      testID="phone-input"
      label={t('phoneInputLabel')}
      placeholder={t('phonePlaceholder')}
      displayPrefixText={t('phonePrefix')}
    />
  );
}
