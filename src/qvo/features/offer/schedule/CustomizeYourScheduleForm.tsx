/*
 * Lets the renter pick the day of the month for the second payment and sends that day, with the
 * autopay choice, when the button is pressed. The pricing reads decide which of three layouts is
 * drawn, and all three get the same props, so picking and submitting work alike in each. A picked
 * day flows from the form field into the date sent with the schedule read, and from there into the
 * amounts on screen. On submit, the first press may do no more than load missing amounts; after
 * that useSubmitSchedule stores the choices and calls onNext.
 */
import { Analytics } from '@varno/analytics';
import { keepPreviousData } from '@tanstack/react-query';
import { useState } from 'react';
import { useFormContext, useWatch } from 'react-hook-form';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { useCrime71Experiment } from '@qvo/experimentation';
import { usePricingOnboardingUxGA } from '@qvo/experimentation/eligibility/usePricingOnboardingUxGA';
import { PageNotLoaded } from '@qvo/providers/api/NotLoaded';
import { useGetPricingOffer } from '@qvo/providers/api/codegen/offers/offers';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useFrontendPricingQ32025 } from '@qvo/providers/api/hooks/useFrontendPricingQ32025';
import { useOfferSchedule } from '@qvo/providers/api/hooks/useOfferSchedule';
import { useReadNow } from '@qvo/providers/api/hooks/useReadNow';
import { useUserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { getReadState, getUnanswered } from '@qvo/providers/api/reads';
import { getISOFormatDateString, type DateTime } from '@qvo/utils/dates';
import { useDatePickerNudgeVariant } from '@qvo/features/reschedule/useDatePickerNudgeVariant';
import { useRescheduleRangeMultiMonth } from '@qvo/features/reschedule/useRescheduleRangeMultiMonth';

import { AmountsSchedule } from './AmountsSchedule';
import { ClosePaymentsWarningModal } from './ClosePaymentsWarningModal';
import { PricingSchedule } from './PricingSchedule';
import { RECOMMENDED_DAY, isCloseToNextRent } from './repaymentDay';
import { StandardSchedule } from './StandardSchedule';
import { useAutopayChoice } from './useAutopayChoice';
import { useSubmitSchedule } from './useSubmitSchedule';

const { CUSTOMIZE_YOUR_SCHEDULE_CLOSE_PAYMENTS_MODAL_OPENED, CUSTOMIZE_YOUR_SCHEDULE_SELECT_DAY } =
  Analytics.Events;
/**
 * Merely the starting value of warnedDay; selectDate replaces it before it opens the warning.
 */
const LAST_DAY = 31;

export interface CustomizeYourScheduleProps {
  /**
   * May return a promise, which the submit run awaits, so the step stays busy until the navigation
   * settles.
   */
  onNext: () => Promise<void> | void;
  analyticsEventCTAClicked: string;
}

interface FormValues {
  paymentDay: number;
}

export function CustomizeYourScheduleForm({
  onNext,
  analyticsEventCTAClicked,
}: CustomizeYourScheduleProps) {
  const { logEvent } = useAnalytics();
  const { userOnboardingFlow: flow } = useUserOnboardingFlow();
  const { handleSubmit, resetField } = useFormContext<FormValues>();
  // Undefined until a day is picked and again after resetField, hence the wider type and the
  // checks on it below.
  const selectedDay: number | undefined = useWatch<FormValues, 'paymentDay'>({
    name: 'paymentDay',
  });

  const { billerAccountPublicId, isOrvaVozezare, offerId } = useAccount();
  const { showFrontendPricingQ32025 } = useFrontendPricingQ32025();
  const pricing = useGetPricingOffer(
    { offerId },
    { categoryType: ProductConnectionCategoryType.SPLIT_RENT },
    { query: { enabled: showFrontendPricingQ32025 && Boolean(offerId) } },
  );
  // Anything but a refusal counts as having rates, so this alone does not prove that pricing.data
  // is there; the check on unread reads comes before any layout is drawn.
  const hasRates = showFrontendPricingQ32025 && getReadState(pricing) !== 'refused';
  const pricingGA = usePricingOnboardingUxGA();
  const hasPricing = hasRates || pricingGA.isPricingOnboardingUxGAEnabled;
  const range = useRescheduleRangeMultiMonth();
  const readNow = useReadNow();
  const nudge = useDatePickerNudgeVariant({ selectedDay });
  // The date is sent only when a layout with amounts is in use and a day is chosen. With a window
  // from 8 March to 7 April 2026, day 2 becomes 2026-04-02. Each new date is a new read, and
  // keepPreviousData holds the last amounts on screen meanwhile.
  const schedule = useOfferSchedule(
    { billerAccountPublicId },
    {
      ...(hasPricing &&
        selectedDay && {
          estimatedRepaymentDate: getISOFormatDateString(
            range.getRescheduleDateFromDay(selectedDay),
          ),
        }),
    },
    { placeholderData: keepPreviousData },
  );
  const autopay = useAutopayChoice();
  const { submit, isSubmitting, isPreparing } = useSubmitSchedule({
    onNext,
    dates: range.availableDates,
  });

  const { isClosePaymentWarningEnabled } = useCrime71Experiment();
  const { modalRef: warningRef, openModal: openWarning, closeModal: closeWarning } = useModalRef();
  // Keeps the sheet's text while it closes, after the day was cleared.
  const [warnedDay, setWarnedDay] = useState(LAST_DAY);

  const selectDate = ({ day }: DateTime) => {
    void logEvent(CUSTOMIZE_YOUR_SCHEDULE_SELECT_DAY, { day, flow });
    // With the experiment on, day 23 ends here, while day 29 reaches the limit of 28 and goes on
    // to the warning.
    if (!isClosePaymentWarningEnabled || !isCloseToNextRent(day)) return;
    void logEvent(CUSTOMIZE_YOUR_SCHEDULE_CLOSE_PAYMENTS_MODAL_OPENED, {
      selectedDay: day,
      recommendedDay: RECOMMENDED_DAY,
      flow,
    });
    setWarnedDay(day);
    openWarning();
  };

  // handleSubmit runs this callback only when the form passes its schema, so paymentDay is a
  // number here.
  const press = handleSubmit(async ({ paymentDay }) => {
    // The user has to see the amounts of the day first, so this press only loads them.
    if (hasPricing && !schedule.payments) {
      await readNow(schedule);
      return;
    }
    // Logged after the early return above, so a press that just loads amounts does not count as a
    // confirmation.
    void logEvent(analyticsEventCTAClicked, { flow });
    await submit({ day: paymentDay, isAutopayOn: autopay.isOn });
  });

  // The pricing also decides about the layout.
  const unread = getUnanswered(pricing);
  // This return has to stay below every hook call, since React needs the same hooks in the same
  // order on each render.
  if (range.isLoading || pricingGA.isLoading || isPreparing || unread.length > 0) {
    return <PageNotLoaded reads={unread} />;
  }

  // Until then the amounts are those of the day chosen before.
  const isUpdatingAmounts = hasPricing && (schedule.isLoading || schedule.isPlaceholderData);
  // Loading also covers outdated amounts, so the button shows as busy while the figures belong to
  // an earlier day.
  const layoutProps = {
    isOrvaVozezare,
    selectedDay,
    picker: { range, nudge, onSelectDate: selectDate },
    autopayCard: autopay.card,
    submit: {
      onPress: press,
      loading: isSubmitting || isUpdatingAmounts,
      disabled: !selectedDay,
    },
  };
  const renderLayout = () => {
    // Rates win when both pricing conditions hold, so the order of these checks matters.
    if (hasRates) {
      return <PricingSchedule {...layoutProps} schedule={schedule} pricing={pricing.data} />;
    }
    return pricingGA.isPricingOnboardingUxGAEnabled ? (
      <AmountsSchedule {...layoutProps} schedule={schedule} />
    ) : (
      <StandardSchedule {...layoutProps} />
    );
  };

  // The sheets and the warning sit beside the layout, so their refs are mounted whichever layout
  // is drawn.
  return (
    <>
      {renderLayout()}
      {autopay.sheets}
      <ClosePaymentsWarningModal
        ref={warningRef}
        selectedDay={warnedDay}
        recommendedDay={RECOMMENDED_DAY}
        closeModal={closeWarning}
        onChooseAnotherDay={() => resetField('paymentDay')}
        onContinueWithDate={closeWarning}
      />
    </>
  );
}
