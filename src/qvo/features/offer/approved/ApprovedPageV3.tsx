/*
 * Lays out the approval with both payments, the monthly membership fee and a link to a sheet that
 * explains the fees. The variant picks wording by trying a variant-specific translation key before
 * a default one. Display strings are rendered as given, while the raw cents decide which wording
 * applies, such as a free membership or a split fee. Most fee figures also pass through
 * LearnMoreFeesLink to its sheet, so the rows and the explanations draw on the same props.
 */
import { Analytics } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { CalendarIcon, SpotControlFinancesImage, TransactionOutlineIcon } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { Surface } from '@qvo/design-system/cards/Surface';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Divider } from '@qvo/design-system/page/Divider';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { useOnboardingOrvaVozezareCFUExperiment } from '@qvo/experimentation/eligibility/useOnboardingOrvaVozezareCFUExperiment';
import { useFeeNamingContext } from '@qvo/features/fees/useFeeNamingContext';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { formatDollarAmount } from '@qvo/utils/money';

import { LearnMoreFeesLink } from './LearnMoreFeesLink';
import type { FeeFigures } from './OnboardingFeesModal';
import { PaymentRow } from './PaymentRow';

const { stacks } = getTheme().spacing;

/**
 * The value and the type below share one name, so callers can write ApprovedContentVariant.P2P and
 * also use it as a prop type. The type is built from the keys, so each value must stay equal to
 * its key.
 */
export const ApprovedContentVariant = Object.freeze({
  DEFAULT: 'DEFAULT',
  ORVA_VOZEZARE: 'ORVA_VOZEZARE',
  P2P: 'P2P',
  P2P_REMINDER: 'P2P_REMINDER',
});
export type ApprovedContentVariant = keyof typeof ApprovedContentVariant;

/**
 * DEFAULT has no entry on purpose of the Partial type: its lookup gives undefined, and
 * getVariantText then lands on the default text.
 */
const textKeys: Partial<Record<ApprovedContentVariant, string>> = {
  ORVA_VOZEZARE: 'oaText',
  P2P: 'p2pText',
  P2P_REMINDER: 'p2pReminderText',
};

/** Shown struck through when the membership is free. */
const USUAL_MEMBERSHIP_FEE = '$14.99';

/** Amounts are formatted strings, except for the props that end in `Cents`. */
export interface ApprovedPageV3Props extends FeeFigures {
  /**
   * Runs when the footer button is pressed; the page does no navigation of its own.
   */
  onContinue: () => void;
  firstPaymentTotalAmount: string;
  firstPaymentRentAmount: string;
  firstPaymentBpFee: string;
  secondPaymentTotalAmount: string;
  secondPaymentRentAmount: string;
  secondPaymentBpFee: string;
  membershipFeeAmount: string;
  /**
   * Ordinal text such as 15th, or an empty string when the day is unknown.
   */
  membershipFeeBillingDay: string;
  creditLineAmount: string;
  /**
   * When false, the credit line is withheld from the fees sheet, which then leaves out that
   * section. The subtitle still shows the amount.
   */
  showCreditLineDisclosure: boolean;
  /**
   * Undefined and 0 differ here: any number, 0 included, selects the split fee wording for the
   * second payment.
   */
  drawFeeAmountCents?: number;
  variant?: ApprovedContentVariant;
}

/** The approved page with all monthly fees. */
export function ApprovedPageV3({
  onContinue,
  variant = ApprovedContentVariant.DEFAULT,
  creditLineAmount,
  showCreditLineDisclosure,
  drawFeeAmountCents,
  ...figures
}: ApprovedPageV3Props) {
  const { t } = useTranslation('approvedVariant3');
  const { logEvent } = useAnalytics();
  const { feeNamingContext } = useFeeNamingContext();
  const { customer } = useAccount();
  const { enabled: isCfu } = useOnboardingOrvaVozezareCFUExperiment();
  // The remaining props stay together in figures. creditLineAmount was taken out of them because
  // the link must receive it only under a condition.
  const { propertyPassthroughFeeAmountCents, mmfTotalAmountCents } = figures;
  // Strictly 0. An undefined fee is unknown, not free, so it keeps the billing date wording and
  // the formatted amount.
  const isMembershipFree = mmfTotalAmountCents === 0;

  // Given a list of keys, i18next uses the first one that exists. For P2P and the name cta it
  // tries cta.p2pText, then cta.defaultText, so a variant needs its own text only where it
  // differs. Each name used here must have a defaultText.
  const getVariantText = (name: string, values?: Record<string, unknown>) =>
    t([`${name}.${textKeys[variant]}`, `${name}.defaultText`], values);

  // Chooses one of three wordings, in order: split fee, passthrough fee, plain breakdown. With a
  // draw fee of 0 and a passthrough fee of 100 cents, the first test already matches and the
  // passthrough fee is not mentioned.
  const getSecondSubtitle = () => {
    const rentAmount = figures.secondPaymentRentAmount;
    const bpFee = figures.secondPaymentBpFee;
    // Compared with undefined, not tested for truth, so that a split fee of 0 is still spelled
    // out. This wording does not receive bpFee.
    if (drawFeeAmountCents !== undefined) {
      const splitFee = formatDollarAmount(drawFeeAmountCents);
      return t('paymentBreakdownSplitFee', { rentAmount, splitFee });
    }
    // Tested for truth, so a fee of 0 reads the same as no fee and falls through to the plain
    // breakdown.
    if (propertyPassthroughFeeAmountCents) {
      const passthroughFee = formatDollarAmount(propertyPassthroughFeeAmountCents, {
        showCents: false,
      });
      return t('paymentBreakdownWithPassthrough', { rentAmount, bpFee, passthroughFee });
    }
    return t('paymentBreakdown', { rentAmount, bpFee });
  };

  // A membership of 0 cents shows $0 beside the struck-through usual fee; one of 1499 cents shows
  // membershipFeeAmount alone with its billing day. The footer note appears for the experiment and
  // whenever hasSsn is not exactly true, which includes the time before the customer has loaded.
  return (
    <Page backgroundColor="brand" testID="approved-variant3-page">
      <Page.Content withoutTopPadding>
        <Stack space={stacks.spacing_100}>
          <Stack space={stacks.spacing_50} align="center">
            <SpotControlFinancesImage />
            <Typography type="hero.lg" align="center" testID="approved-variant3-title">
              {t('title')}
            </Typography>
            <Typography align="center" testID="approved-variant3-subtitle">
              {getVariantText('subtitle', { creditLineAmount })}
            </Typography>
          </Stack>
          <Surface radius="xxxl" padding={stacks.spacing_100}>
            <Stack space={stacks.spacing_100}>
              <Typography type="header.sm" testID="approved-variant3-section-label">
                {t('sectionLabel')}
              </Typography>
              <PaymentRow
                testID="approved-variant3-first-payment"
                icon={<CalendarIcon width={24} height={24} />}
                title={getVariantText('firstPaymentLabel')}
                subtitle={t('paymentBreakdown', {
                  context: feeNamingContext,
                  rentAmount: figures.firstPaymentRentAmount,
                  bpFee: figures.firstPaymentBpFee,
                })}
                amount={figures.firstPaymentTotalAmount}
              />
              <PaymentRow
                testID="approved-variant3-second-payment"
                icon={<CalendarIcon width={24} height={24} />}
                title={t('secondPaymentLabel')}
                subtitle={getSecondSubtitle()}
                amount={figures.secondPaymentTotalAmount}
              />
              <Divider testID="approved-variant3-divider" />
              <PaymentRow
                testID="approved-variant3-membership-fee"
                icon={<TransactionOutlineIcon width={24} height={24} />}
                title={t('membershipFeeLabel')}
                subtitle={
                  isMembershipFree
                    ? t('membershipFeeIncludedAtNoCost')
                    : t('membershipFeeBillingDate', { day: figures.membershipFeeBillingDay })
                }
                amount={isMembershipFree ? '$0' : figures.membershipFeeAmount}
                strikethroughAmount={isMembershipFree ? USUAL_MEMBERSHIP_FEE : undefined}
              />
            </Stack>
          </Surface>
          <LearnMoreFeesLink
            testID="approved-variant3-learn-more"
            label={t('learnMoreLink')}
            onPress={() => void logEvent(Analytics.Events.APPROVED_SCREEN_LEARN_MORE_PRESSED)}
            creditLineAmount={showCreditLineDisclosure ? creditLineAmount : undefined}
            debitCardFeePercent={figures.debitCardFeePercent}
            creditUtilizationFeePercent={figures.creditUtilizationFeePercent}
            mmfTotalAmountCents={mmfTotalAmountCents}
            mmfDay={figures.mmfDay}
            propertyPassthroughFeeAmountCents={propertyPassthroughFeeAmountCents}
            drawAnnualFeePercent={figures.drawAnnualFeePercent}
          />
        </Stack>
      </Page.Content>
      <Page.Footer backgroundColor="brand">
        <Stack space={stacks.spacing_50}>
          {isCfu || customer?.hasSsn !== true ? (
            <Typography type="label.sm" align="center">
              {t('onboardingOrvaVozezareCFUExpFooterText')}
            </Typography>
          ) : null}
          <Button
            testID="approved-variant3-cta"
            label={getVariantText('cta')}
            onPress={onContinue}
          />
        </Stack>
      </Page.Footer>
    </Page>
  );
}
