/*
 * Shows a bottom sheet that explains the fees that apply to an offer. getSections turns the raw
 * figures into a list of translation keys and values and drops the entries whose figure is missing
 * or zero; the component renders what is left in the same order. Opening and dismissing the sheet
 * are logged with the name of the current screen. A parent controls the sheet through the ref,
 * while the button inside closes it through the component's own handle.
 */
import { Analytics } from '@varno/analytics';
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useAnalyticsScreenViewEventName } from '@qvo/analytics/screenViews/screenViewEventName';
import { Button } from '@qvo/design-system/buttons/Button';
import { Stack } from '@qvo/design-system/layout/Stack';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { useOwnModal } from '@qvo/design-system/sheets/useOwnModal';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { getFeePercentageFromPricingOffer as toPercent } from '@qvo/features/fees/getFeePercentageFromPricingOffer';
import { useFeeNamingContext } from '@qvo/features/fees/useFeeNamingContext';
import { Trans } from '@qvo/locales/Trans';
import { ordinalSuffixFor } from '@qvo/utils/dates';
import { formatDollarAmount } from '@qvo/utils/money';

const { stacks } = getTheme().spacing;

/**
 * Also the base of the props of the page and the link that lead here. Fields are optional because
 * a missing figure simply hides its section.
 */
export interface FeeFigures {
  creditLineAmount?: string;
  /** Fractions. */
  debitCardFeePercent?: number | null;
  /**
   * A fraction too, where 0.01 means 1%. A value of 0 hides the interest section.
   */
  creditUtilizationFeePercent?: number | null;
  drawAnnualFeePercent?: number | null;
  mmfTotalAmountCents?: number;
  propertyPassthroughFeeAmountCents?: number;
  /**
   * Day of the month. The membership section needs both this and a fee above zero.
   */
  mmfDay?: number;
}

/**
 * heading and description are the ends of translation keys; the component puts modal. in front of
 * them. The heading is also the React key, so it must be unique in the list.
 */
interface Section {
  heading: string;
  description: string;
  values?: Record<string, unknown>;
  isShown: boolean;
}

/**
 * The order of the array is the order on screen. With a debit card fee of 0.01, interest of 0, a
 * membership of 1499 cents on day 15 and nothing else, two sections remain: bill payment and
 * membership.
 */
const getSections = (figures: FeeFigures): Section[] => {
  const { creditLineAmount, mmfTotalAmountCents, mmfDay } = figures;
  const billPaymentFeePercentage = toPercent(figures.debitCardFeePercent);
  const interestRatePercentage = toPercent(figures.creditUtilizationFeePercent);
  const splitFeePercentage = toPercent(figures.drawAnnualFeePercent);
  const passthroughFee = figures.propertyPassthroughFeeAmountCents;
  // Values are built for hidden sections too, so the formatters run even without a figure. That is
  // why a missing day is passed as 0; the text made from it is dropped by the filter below.
  const sections = [
    {
      heading: 'creditLine',
      description: 'creditLineDescription',
      values: { creditLineAmount },
      isShown: Boolean(creditLineAmount),
    },
    {
      heading: 'billPaymentFee_pricing',
      description: 'billPaymentFeeDescription',
      values: { billPaymentFeePercentage },
      isShown: billPaymentFeePercentage > 0,
    },
    {
      heading: 'interestRate_pricing',
      description: 'interestRateDescription',
      values: { interestRatePercentage },
      isShown: interestRatePercentage > 0,
    },
    {
      heading: 'membershipFee_pricing',
      description: 'membershipFeeDescription_pricing',
      values: {
        membershipMonthlyFee: formatDollarAmount(mmfTotalAmountCents),
        membershipFeeChargeDate: ordinalSuffixFor(mmfDay ?? 0),
      },
      isShown: Boolean(mmfTotalAmountCents && mmfDay),
    },
    {
      heading: 'passthroughFee_pricingOnboarding',
      description: 'passthroughFeeDescription_pricingOnboarding',
      values: { passthroughFeeAmount: formatDollarAmount(passthroughFee, { showCents: false }) },
      isShown: Boolean(passthroughFee),
    },
    {
      heading: 'splitFee_pricingGA',
      description: 'splitFeeDescription_pricingGA',
      values: { splitFeePercentage },
      isShown: splitFeePercentage > 0,
    },
  ];
  return sections.filter(({ isShown }) => isShown);
};

/**
 * The keys are the tag names that a translated heading can use for bold parts, so renaming one
 * means changing the translations as well.
 */
const marks = {
  label: <Typography type="label.sm.bold" />,
  bold: <Typography type="body.bold" />,
};

/**
 * ref is taken out first so that figures holds nothing but fee data.
 */
export function OnboardingFeesModal({ ref, ...figures }: FeeFigures & { ref?: Ref<ModalHandle> }) {
  const { t } = useTranslation('feeBreakdown');
  // A second namespace, needed only for the label of the close button.
  const schedule = useTranslation('setYourPaymentSchedule');
  const { logEvent } = useAnalytics();
  // Falls back to an empty string so that the event carries a screen field even when no name is
  // known.
  const screen = useAnalyticsScreenViewEventName() ?? '';
  const { feeNamingContext } = useFeeNamingContext();
  // Links the parent's ref to a handle owned here, which lets the button close the sheet without a
  // callback from the parent.
  const { modalRef, closeModal } = useOwnModal(ref);
  const log = (object_name: string) =>
    void logEvent(Analytics.Events.PRICING_FEES, { object_name, screen });

  // The event total_fees_modal_cta is sent from onDismiss and not from the button, whose handler
  // only closes the sheet. Just the bill payment heading receives the fee naming context; the
  // other headings have one form.
  return (
    <BottomSheet
      ref={modalRef}
      variant="content"
      testID="onboarding-fees-modal"
      title={t('modal.title')}
      onOpen={() => log('total_fees_modal_view')}
      onDismiss={() => log('total_fees_modal_cta')}
    >
      <Stack space={stacks.spacing_100} paddingBottom={stacks.spacing_150}>
        {getSections(figures).map(({ heading, description, values }) => (
          <Stack key={heading} space={stacks.spacing_25}>
            <Typography type="body.md">
              <Trans
                t={t}
                i18nKey={`modal.${heading}`}
                values={values}
                context={heading === 'billPaymentFee_pricing' ? feeNamingContext : undefined}
                components={marks}
              />
            </Typography>
            <Typography type="body.md">{t(`modal.${description}`, values)}</Typography>
          </Stack>
        ))}
        <Button
          testID="onboarding-fees-modal-cta"
          label={schedule.t('closeCTA')}
          onPress={closeModal}
        />
      </Stack>
    </BottomSheet>
  );
}
