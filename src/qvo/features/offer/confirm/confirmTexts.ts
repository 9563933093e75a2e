/*
 * Chooses the texts of the confirmation page from its flags. Header, subheader and button each
 * follow their own order of precedence, while the remaining texts are fixed or differ by a key
 * prefix for the autopay opt-out variant. The caller passes in `t`, so no hook is needed here, but
 * the button text also depends on the current date.
 */
import type { TFunction } from 'i18next';

import { getIsWithinAutoActivationWindow } from '@qvo/utils/dates';

interface ConfirmTextOptions {
  headerText?: string;
  subHeaderText?: string;
  overrideSubHeaderText?: boolean;
  isOrvaVozezare: boolean;
  showOaHeader: boolean;
  isPricingOnboardingUxGAEnabled: boolean;
  isAnyAutopayOptOutEnabled: boolean;
  autopayEnabled: boolean;
}

/**
 * The first match wins: with both the OA header and the opt-out enabled, the OA header is shown. A
 * `headerText` from the caller counts only when none of the three flags is set.
 */
function getHeader(t: TFunction<'confirmSchedule'>, options: ConfirmTextOptions): string {
  if (options.isPricingOnboardingUxGAEnabled) return t('ga.confirmScheduleHeader');
  if (options.showOaHeader) return t('confirmScheduleOaHeader');
  if (options.isAnyAutopayOptOutEnabled) return t('rentAutopayOptOut.confirmScheduleHeader');
  return options.headerText ?? t('confirmScheduleHeader');
}

function getSubHeader(t: TFunction<'confirmSchedule'>, options: ConfirmTextOptions) {
  if (options.isPricingOnboardingUxGAEnabled || options.isAnyAutopayOptOutEnabled) return undefined;
  // With the override set, a missing `subHeaderText` means no subheader at all, not the default
  // one.
  if (options.overrideSubHeaderText) return options.subHeaderText;
  // Only autopay pays the property by itself.
  return t(
    options.isOrvaVozezare || !options.autopayEnabled
      ? 'confirmScheduleOrvaVozezareHeaderSubtext'
      : 'confirmScheduleHeaderSubtext',
  );
}

export function getConfirmTexts(t: TFunction<'confirmSchedule'>, options: ConfirmTextOptions) {
  const { autopayEnabled, isAnyAutopayOptOutEnabled } = options;
  // Prefixes the two keys below, so each of them needs a translation both with and without it.
  const variant = isAnyAutopayOptOutEnabled ? 'rentAutopayOptOut.' : '';
  // The window is checked on each call, so the button can change from one render to the next as
  // time passes.
  const paysAtOnce =
    isAnyAutopayOptOutEnabled && autopayEnabled && getIsWithinAutoActivationWindow();
  return {
    header: getHeader(t, options),
    subHeader: getSubHeader(t, options),
    primarySubmitButtonCTA: t(paysAtOnce ? 'confirmAndPayCTA' : 'confirmScheduleCTA'),
    cardAuthorizationText: t(`${variant}confirmScheduleCardAuthorization`),
    agreementsDisclaimerText: t(`${variant}confirmScheduleAgreementsDisclaimer`),
    rentPaymentLabelText: t('confirmScheduleRentPaymentLabel'),
    rentAutopayToggleHeader: t('rentAutopayToggle.header'),
    rentAutopayToggleOnText: t('rentAutopayToggle.onSubtext'),
    rentAutopayToggleOffText: t('rentAutopayToggle.offSubtext'),
  };
}
