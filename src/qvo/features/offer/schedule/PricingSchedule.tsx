/*
 * Draws the schedule as one breakdown per payment, with the membership fee kept apart for the fees
 * modal. The day picker lives inside the breakdowns after the first, because the first payment's
 * day is not the one being chosen. Before any payments are known there is no breakdown to hold it,
 * so a separate card offers the picker and shows the state of the schedule read. Both routes
 * report a picked day through the same onSelectDate, and the parent then supplies new amounts
 * through the schedule prop.
 */
import { Analytics } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { LinkText } from '@qvo/design-system/buttons/LinkText';
import { SubmitButton } from '@qvo/design-system/buttons/SubmitButton';
import { Surface } from '@qvo/design-system/cards/Surface';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { getFeePercentageFromPricingOffer } from '@qvo/features/fees/getFeePercentageFromPricingOffer';
import { getMembershipFeeDay } from '@qvo/features/fees/membershipFeeDate';
import { Trans } from '@qvo/locales/Trans';
import type { PricingOffer } from '@qvo/providers/api/codegen/models';
import { PricingPaymentScheduleBreakdown } from '@qvo/features/fees/PricingPaymentScheduleBreakdown';
import { NotLoaded } from '@qvo/providers/api/NotLoaded';
import { LineItemLineItemType } from '@qvo/providers/api/codegen/schemas/lineItemLineItemType';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';

import { OnboardingFeesModal } from '../approved/OnboardingFeesModal';
import type { Schedule, ScheduleLayoutProps } from './layout';
import { RECOMMENDED_DAY } from './repaymentDay';
import { RepaymentDayPicker } from './RepaymentDayPicker';

const { stacks } = getTheme().spacing;
/** Shows the recommended day among the wide cells. */
const CENTER_OFFSET = 20;
/**
 * Elements that Trans puts in place of the tags named label and bold in the translated message, so
 * these keys have to match the tags in the translations.
 */
const marks = {
  label: <Typography type="label.sm.bold" />,
  bold: <Typography type="body.bold" />,
};

/**
 * Takes just the shared props it draws. The autopay card is not among them, so the choice keeps
 * its starting value of on while this layout is shown.
 */
interface PricingScheduleProps extends Pick<
  ScheduleLayoutProps,
  'picker' | 'selectedDay' | 'submit'
> {
  schedule: Schedule;
  /**
   * Undefined while there is no offer data; the reads below use optional chaining and pass
   * undefined on to the modal.
   */
  pricing?: PricingOffer;
}

/** The layout with the fees of each payment. */
export function PricingSchedule({
  picker,
  selectedDay,
  submit,
  schedule,
  pricing,
}: PricingScheduleProps) {
  const { range, nudge, onSelectDate } = picker;
  const { nonMembershipPayments: payments, membershipPayment } = schedule;
  const { t } = useTranslation('setYourPaymentSchedule');
  const { t: tPicker } = useTranslation('horizontalDatePicker');
  const { logEvent } = useAnalytics();
  const { modalRef, openModal } = useModalRef();
  const showFees = () => {
    // Logged without waiting, so the modal opens at once.
    void logEvent(Analytics.Events.PRICING_FEES, { object_name: 'what_do_fees_cover_cta' });
    openModal();
  };

  // Undefined when no payment has the repayment category, in which case hasInterest is undefined
  // too and counts as no interest.
  const repayment = payments.find(
    ({ category }) => category === PaymentStatusFullCategory.REPAYMENT,
  );
  const hasInterest = repayment?.lineItems?.some(
    ({ lineItemType }) => lineItemType === LineItemLineItemType.PERIODIC_FEE,
  );
  // Extra props that turn a breakdown into one with a picker. If the recommended day is missing
  // from the window, indexOf gives -1 and Math.max starts the scroll at 0; with day numbers
  // running up from 8, day 15 gives index 7. The interest nudge needs a utilization fee in the
  // offer and a repayment without a periodic fee line.
  const dayPicker = {
    showReschedule: true,
    name: 'paymentDay',
    dates: range.availableDates,
    recommendedDate: range.getRescheduleDateFromDay(RECOMMENDED_DAY),
    initialScrollIndex: Math.max(0, range.dayNumbers.indexOf(RECOMMENDED_DAY)),
    showDayNames: true,
    scrollCenterOffset: CENTER_OFFSET,
    selectedDay,
    nudgeVariant: nudge,
    shouldShowSaveOnInterestNudge: Boolean(pricing?.creditUtilizationFeePercent) && !hasInterest,
    onSelectDate,
  };

  // Breakdowns are keyed by position, so choosing another day updates the same components instead
  // of mounting new ones. Spreading false for index 0 adds no props, which leaves the first
  // payment without a picker. A failed read of the days gets its own notice only when payments
  // exist, since the picker in the fallback card already reports it.
  return (
    <Page>
      <Page.Content>
        <Stack space={stacks.spacing_100}>
          <Typography type="page.title">{t('title')}</Typography>
          <Typography>{t('subTitle')}</Typography>
          {!schedule.payments && (
            <Surface variant="outlined" radius="xxxl" padding={stacks.spacing_100}>
              <NotLoaded reads={[schedule]} />
              <Typography align="center">{tPicker('dayOfMonthSelectLabel')}</Typography>
              <RepaymentDayPicker
                {...picker}
                testID="pricing-reschedule-test-id-date-picker"
                nudgeTestID="date-picker-nudge-container"
              />
            </Surface>
          )}
          {range.isError && schedule.payments && <NotLoaded reads={[range.read]} />}
          {payments.map((payment, index) => (
            <PricingPaymentScheduleBreakdown
              key={index}
              paymentData={payment}
              testID="pricing-reschedule-test-id"
              {...(index > 0 && dayPicker)}
            />
          ))}
          <Typography type="body.md">
            <Trans
              t={t}
              i18nKey="message"
              values={{
                interestRate: getFeePercentageFromPricingOffer(
                  pricing?.creditUtilizationAnnualFeePercent,
                ),
              }}
              components={marks}
            />
          </Typography>
          <LinkText type="body.md.hyperlink" onPress={showFees} testID="what-do-fees-cover">
            {t('whatDoFeesCover.title')}
          </LinkText>
        </Stack>
        <OnboardingFeesModal
          ref={modalRef}
          debitCardFeePercent={pricing?.debitCardFeePercent}
          creditUtilizationFeePercent={pricing?.creditUtilizationFeePercent}
          mmfTotalAmountCents={membershipPayment?.totalAmountCents}
          mmfDay={membershipPayment && getMembershipFeeDay(schedule.payments)}
        />
      </Page.Content>
      <Page.Footer>
        <SubmitButton
          {...submit}
          testID="pricing-schedule-breakdown"
          label={t('whatDoFeesCover.cta')}
        />
      </Page.Footer>
    </Page>
  );
}
