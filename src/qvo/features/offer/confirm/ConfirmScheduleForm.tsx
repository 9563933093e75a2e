/*
 * Lays out the page on which a user agrees to a payment schedule: the schedule and tick boxes in
 * the scrolling content, the agreements and submit button in the footer. The ticks live in the
 * surrounding form context, so this component has to be rendered inside a form that holds both
 * fields. From the props it works out which ticks are needed, and the submit button opens once
 * those are set. Two flags pick the schedule layout, and the autopay opt-out flag also changes the
 * agreements and the tick boxes.
 */
import { useEffect, useRef, type ReactNode } from 'react';
import { useFormContext, useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import type { KeyboardAwareScrollViewRef } from 'react-native-keyboard-controller';

import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { SubmitButton } from '@qvo/design-system/buttons/SubmitButton';
import { LargeHeading } from '@qvo/design-system/forms/LargeHeading';
import { Stack } from '@qvo/design-system/layout/Stack';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import type { AgreementContent } from '@qvo/features/agreements/agreementContent';
import type { WalletCard } from '@qvo/providers/api/codegen/models';
import { getIsWithinExtendedBpWindow } from '@qvo/utils/dates';

import {
  ConfirmScheduleAgreements,
  ConfirmScheduleAgreementsAutopayOptOutVariant,
} from './ConfirmScheduleAgreements';
import { ConfirmSchedulePageGAVariant } from './ConfirmSchedulePageGAVariant';
import { DisclosureCheckboxRow } from './DisclosureCheckboxRow';
import type { MembershipPaymentCardProps } from './MembershipPaymentCard';
import { ConsentPage } from '../ConsentPage';
import { PaymentMethod } from '../PaymentMethod';
import { PaymentSchedule, type PaymentItem } from './PaymentSchedule';
import { PaymentSchedulePageAutopayOptOutVariant } from './PaymentSchedulePageAutopayOptOutVariant';
import { RentAutopayToggle, type RentAutopayToggleProps } from './RentAutopayToggle';

const { stacks } = getTheme().spacing;

export interface ConfirmSchedulePageProps extends RentAutopayToggleProps {
  header: string;
  subHeader?: string;
  primarySubmitButtonCTA: string;
  isPaymentsLoading: boolean;
  rentPaymentLabelText: string;
  paymentItems: readonly PaymentItem[];
  feesItems?: readonly ReactNode[];
  /**
   * The amount in cents decides whether the fee has to be accepted, while the formatted text is
   * what the user reads. The two have to describe the same fee.
   */
  membershipPaymentCard: MembershipPaymentCardProps & { membershipPaymentAmountCents?: number };
  showCardAuthorizationCheckbox?: boolean;
  cardAuthorizationText: string;
  showAgreementsDisclaimer?: boolean;
  agreementsDisclaimerText: string;
  resolvedAgreements: readonly AgreementContent[];
  isPrimaryButtonDisabled: boolean;
  isPrimaryButtonLoading: boolean;
  onPrimarySubmitButtonClicked: () => Promise<void>;
  card?: WalletCard;
  onChangeCardClicked?: () => void;
  autopayEnabled: boolean;
  /** Each of these flags selects its own layout. */
  isAnyAutopayOptOutEnabled?: boolean;
  isPricingOnboardingUxGAEnabled?: boolean;
}

/**
 * These names are shared by the form's schema, its default values, the watch below and the
 * checkbox rows, so a rename has to reach them together.
 */
interface Ticks {
  agreedToPaymentTerms: boolean;
  agreedToMembershipFeeTerms: boolean;
}

/**
 * Props that are not named in this list end up in autopayToggle and go to RentAutopayToggle. A new
 * page prop therefore has to be named here, or it is passed to the toggle.
 */
export function ConfirmScheduleForm({
  header,
  subHeader,
  primarySubmitButtonCTA,
  isPaymentsLoading,
  rentPaymentLabelText,
  paymentItems,
  feesItems,
  membershipPaymentCard,
  showCardAuthorizationCheckbox = true,
  cardAuthorizationText,
  showAgreementsDisclaimer = true,
  agreementsDisclaimerText,
  resolvedAgreements,
  isPrimaryButtonDisabled,
  isPrimaryButtonLoading,
  onPrimarySubmitButtonClicked,
  card,
  onChangeCardClicked,
  autopayEnabled,
  isAnyAutopayOptOutEnabled = false,
  isPricingOnboardingUxGAEnabled = false,
  ...autopayToggle
}: ConfirmSchedulePageProps) {
  const { t } = useTranslation('confirmSchedule');
  const { handleSubmit } = useFormContext<Ticks>();
  // Watching the fields re-renders this component when a tick changes, which keeps the submit
  // button in step. The values come back in the order of the names.
  const [isCardAuthorized, isFeeAccepted] = useWatch<
    Ticks,
    ['agreedToPaymentTerms', 'agreedToMembershipFeeTerms']
  >({ name: ['agreedToPaymentTerms', 'agreedToMembershipFeeTerms'] });

  const content = useRef<KeyboardAwareScrollViewRef>(null);
  // Ticking a box scrolls down to the end of the content. The effect also scrolls when one box is
  // cleared while the other stays ticked, and does nothing when both are clear. The ref is still
  // null while the loading spinner stands in for the page, hence the optional call.
  useEffect(() => {
    if (isCardAuthorized || isFeeAccepted) content.current?.scrollToEnd();
  }, [isCardAuthorized, isFeeAccepted]);

  // With autopay off, nothing is charged outside the bill pay window.
  const isChargeAhead =
    !isAnyAutopayOptOutEnabled || autopayEnabled || getIsWithinExtendedBpWindow();
  // In the opt-out layout with autopay off, outside the window, isChargeAhead is false and the
  // card tick is not asked for, even if showCardAuthorizationCheckbox is true. Without the opt-out
  // flag, isChargeAhead is true whatever autopayEnabled says.
  const needsCardAuthorization = showCardAuthorizationCheckbox && isChargeAhead;
  const { membershipPaymentAmountCents, membershipPaymentText } = membershipPaymentCard;
  // A missing fee and a fee of 0 both need no acceptance; a fee of 1499 cents does.
  const needsFeeAcceptance = Boolean(membershipPaymentAmountCents);
  // A tick counts just when its box is shown, since a hidden box could not be ticked. With the
  // card box ticked and no fee, this is (true || false) && (false || true), so the user has
  // agreed.
  const isAgreed =
    (isCardAuthorized || !needsCardAuthorization) && (isFeeAccepted || !needsFeeAcceptance);

  // This return has to stay below the hooks, which React needs to run in the same order on every
  // render.
  if (isPaymentsLoading) return <FullScreenLoadingSpinner />;

  const feeText = t('confirmScheduleMembershipFeeDisclaimer', { membershipPaymentText });
  // The opt-out layout uses smaller text and its own spacing. An undefined spacing leaves the
  // checkbox with its default.
  const tickType = isAnyAutopayOptOutEnabled ? 'body.sm' : 'body.md';
  const tickSpacing = isAnyAutopayOptOutEnabled ? stacks.spacing_50 : undefined;
  const agreements = { agreementsDisclaimerText, resolvedAgreements };

  // The GA flag is tested first, so it decides the schedule when both flags are set, while the
  // footer and tick boxes still follow the opt-out flag. The GA layout takes no props from here
  // and reads the payments itself, so paymentItems and feesItems have no effect on it.
  const renderSchedule = () => {
    if (isPricingOnboardingUxGAEnabled) return <ConfirmSchedulePageGAVariant />;
    if (isAnyAutopayOptOutEnabled) {
      return (
        <PaymentSchedulePageAutopayOptOutVariant
          feeText={feesItems}
          isAutopayOptedOut={!autopayEnabled}
        />
      );
    }
    return (
      <PaymentSchedule
        paymentScheduleHeader={rentPaymentLabelText}
        payments={paymentItems}
        feesSubtext={feesItems}
        membershipPaymentCard={membershipPaymentCard}
      />
    );
  };

  // The button is disabled until the needed ticks are set, and again while a submit is loading,
  // which holds back a second press. handleSubmit then validates the form before it runs the
  // handler.
  return (
    <ConsentPage
      ref={content}
      footer={
        <Stack space={stacks.spacing_100}>
          {showAgreementsDisclaimer &&
            (isAnyAutopayOptOutEnabled ? (
              <ConfirmScheduleAgreementsAutopayOptOutVariant
                {...agreements}
                isAutopayOptedOut={!autopayEnabled}
              />
            ) : (
              <ConfirmScheduleAgreements {...agreements} />
            ))}
          <SubmitButton
            testID="confirm-schedule-submit"
            label={primarySubmitButtonCTA}
            disabled={!isAgreed || isPrimaryButtonDisabled || isPrimaryButtonLoading}
            loading={isPrimaryButtonLoading}
            onPress={handleSubmit(onPrimarySubmitButtonClicked)}
          />
        </Stack>
      }
    >
      <LargeHeading testID="confirm-schedule-heading" title={header} subtitle={subHeader} />
      <RentAutopayToggle {...autopayToggle} />
      {renderSchedule()}
      {card && <PaymentMethod card={card} onPressChangeCard={onChangeCardClicked} />}
      <Stack>
        {needsCardAuthorization && (
          <DisclosureCheckboxRow
            testID="confirm-schedule-accept-checkbox"
            name="agreedToPaymentTerms"
            accessibilityLabel={cardAuthorizationText}
            accessibilityHint={t('confirmScheduleCardAuthorizationAccessibilityHint')}
            overrideSpacing={tickSpacing}
          >
            <Typography type={tickType}>{cardAuthorizationText}</Typography>
          </DisclosureCheckboxRow>
        )}
        {needsFeeAcceptance && (
          <DisclosureCheckboxRow
            testID="accept-membership-fee-checkbox"
            name="agreedToMembershipFeeTerms"
            accessibilityLabel={feeText}
            accessibilityHint={t('confirmScheduleMembershipFeeDisclaimerAccessibilityHint')}
            overrideSpacing={tickSpacing}
          >
            <Typography type={tickType}>{feeText}</Typography>
          </DisclosureCheckboxRow>
        )}
      </Stack>
    </ConsentPage>
  );
}
