/*
 * Shows the code entry step inside the branded layout. The code field belongs to a form that the
 * parent has to provide, and completing it calls onSubmit without a button. The countdown lives
 * here, while sending a new code is left to the parent.
 */
import { useTranslation } from 'react-i18next';

import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { VerificationCode } from '@qvo/design-system/forms/VerificationCode';
import { Typography } from '@qvo/design-system/theme/Typography';
import { Trans } from '@qvo/locales/Trans';
import type { Authentication } from '@qvo/providers/authentication/AuthenticationContext';

import {
  SharedBrandedValuePropPageContent,
  type BrandedVariant,
} from './SharedBrandedValuePropPageContent';
import { useCountdownTimer } from './useCountdownTimer';

/**
 * These may be undefined while authentication loads, with different effects: a missing
 * isRecaptchaComplete locks the code field, but a missing isResendDisabled leaves the resend link
 * enabled.
 */
export interface PhoneConfirmBrandedValuePropPageProps extends Partial<
  Pick<Authentication, 'isRecaptchaComplete' | 'user' | 'isResendDisabled'>
> {
  variant: BrandedVariant;
  formattedPhone: string;
  /** Called once the code is complete. */
  onSubmit: () => void;
  /**
   * Locks the code field during a submission, so the code can't be changed or completed a second
   * time.
   */
  isSubmitting: boolean;
  /**
   * Gets the countdown's reset as onSuccess. The parent should call it only once a new code was
   * sent, or the timer would restart after a failure.
   */
  handleResendPress: (onSuccess?: () => void) => void;
}

export function PhoneConfirmBrandedValuePropPage({
  variant,
  formattedPhone,
  onSubmit,
  isRecaptchaComplete,
  user,
  isSubmitting,
  isResendDisabled,
  handleResendPress,
}: PhoneConfirmBrandedValuePropPageProps) {
  const { t } = useTranslation('authPhoneVerifyRedesignExperiment');
  // The formatted time is only text in the subheading; reaching its end doesn't enable the resend
  // link, which follows isResendDisabled.
  const { formatted, reset } = useCountdownTimer();
  return (
    <SharedBrandedValuePropPageContent variant={variant}>
      <Typography type="label">{t('otpHeading')}</Typography>
      <Typography type="body.sm" color="tokens.text.subdued">
        <Trans
          t={t}
          i18nKey="otpSubheading"
          values={{ phone: formattedPhone, timer: formatted }}
          components={{ bold: <Typography type="body.sm.bold" /> }}
        />
      </Typography>
      <VerificationCode
        name="code"
        length={6}
        testID="code"
        onCompleted={onSubmit}
        disabled={!isRecaptchaComplete || Boolean(user) || isSubmitting}
      />
      <LinkButton
        label={t('otpResend')}
        disabled={isResendDisabled}
        onPress={() => handleResendPress(reset)}
        testID="resend-code-button"
      />
    </SharedBrandedValuePropPageContent>
  );
}
