import { Analytics } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { LinkText } from '@qvo/design-system/buttons/LinkText';
import { LoadingSpinner } from '@qvo/design-system/buttons/LoadingSpinner';
import { SubmitButton } from '@qvo/design-system/buttons/SubmitButton';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { getFeePercentageFromPricingOffer } from '@qvo/features/fees/getFeePercentageFromPricingOffer';
import { Trans } from '@qvo/locales/Trans';
import type { PricingOffer, PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { PricingPaymentScheduleBreakdown } from '@qvo/features/fees/PricingPaymentScheduleBreakdown';
import { LineItemLineItemType } from '@qvo/providers/api/codegen/schemas/lineItemLineItemType';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';

import { OnboardingFeesModal } from '../approved/OnboardingFeesModal';
import type { ScheduleLayoutProps } from './layout';
import { RECOMMENDED_DAY } from './repaymentDay';

const { stacks } = getTheme().spacing;
const marks = {
  label: <Typography type="label.sm.bold" />,
  bold: <Typography type="body.bold" />,
};

interface PricingScheduleProps extends Pick<
  ScheduleLayoutProps,
  'picker' | 'selectedDay' | 'submit'
> {
  payments: readonly PaymentStatusFull[];
  membershipPayment?: PaymentStatusFull;
  pricing?: PricingOffer;
}

/** The layout with the fees of each payment. */
export function PricingSchedule({
  picker: { range, nudge, onSelectDate },
  selectedDay,
  submit,
  payments,
  membershipPayment,
  pricing,
}: PricingScheduleProps) {
  const { t } = useTranslation('setYourPaymentSchedule');
  const { logEvent } = useAnalytics();
  const { modalRef, openModal } = useModalRef();
  const showFees = () => {
    void logEvent(Analytics.Events.PRICING_FEES, { object_name: 'what_do_fees_cover_cta' });
    openModal();
  };

  const repayment = payments.find(
    ({ category }) => category === PaymentStatusFullCategory.REPAYMENT,
  );
  const hasInterest = repayment?.lineItems?.some(
    ({ lineItemType }) => lineItemType === LineItemLineItemType.PERIODIC_FEE,
  );
  const dayPicker = {
    showReschedule: true,
    name: 'paymentDay',
    dates: range.availableDates,
    recommendedDate: range.getRescheduleDateFromDay(RECOMMENDED_DAY),
    initialScrollIndex: Math.max(0, range.dayNumbers.indexOf(RECOMMENDED_DAY)),
    showDayNames: true,
    isReschedule: true,
    selectedDay,
    nudgeVariant: nudge,
    shouldShowSaveOnInterestNudge: Boolean(pricing?.creditUtilizationFeePercent) && !hasInterest,
    onSelectDate,
  };

  return (
    <Page>
      <Page.Content>
        <Stack space={stacks.spacing_100}>
          <Typography type="page.title">{t('title')}</Typography>
          <Typography>{t('subTitle')}</Typography>
          {payments.length === 0 && <LoadingSpinner size="sm" />}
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
          mmfDate={membershipPayment?.dueDate}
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
