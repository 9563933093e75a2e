/*
 * Shows the two payments of the offer and saves the day that the user picks for the second one.
 * Picking a date only stores it and enables the button. The button then asks the selector, through
 * its ref, to confirm; the selector answers through `onScheduleConfirmed`, and `saveSchedule`
 * updates the offer before it completes the onboarding step. The page appears only once the
 * account and schedule are loaded, were read without failure and contain both payments.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { SpotCalendarWithCheckMiddle } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { Page } from '@qvo/design-system/page/Page';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import type { DateItem } from '@qvo/design-system/pickers/DatePicker';
import {
  PaymentScheduleSelector,
  type PaymentScheduleSelectorHandle,
} from '@qvo/features/billConnect/PaymentScheduleSelector';
import { useUpdateOffer } from '@qvo/features/offer/useUpdateOffer';
import { useOnboardingNavigation } from '@qvo/navigation/onboarding/onboardingNavigation';
import { Redirect } from '@qvo/navigation/Redirect';
import { Screens } from '@qvo/navigation/types';
import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';
import { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';
import { ProductConnectionProductType } from '@qvo/providers/api/codegen/schemas/productConnectionProductType';
import { useBillsOnboarding } from '@qvo/providers/api/hooks/useBillsOnboarding';
import { useMultiBillAccount } from '@qvo/providers/api/hooks/useMultiBillAccount';
import { useOfferSchedule } from '@qvo/providers/api/hooks/useOfferSchedule';
import { PageNotLoaded } from '@qvo/providers/api/NotLoaded';
import { getUnread } from '@qvo/providers/api/reads';
import { getDateTimeFromISO } from '@qvo/utils/dates';
import { getLogger } from '@qvo/utils/logger';
import { toDollars } from '@qvo/utils/money';

import { StepHeading } from '../shared/StepHeading';

const { CcCustomizeScheduleClickedAnalyticsEvent } =
  AnalyticsV2.ControlCenterEmbedBillsOnboardingEvents;

const logger = getLogger('CustomizeSchedulePage');

/** Lets the user choose the day of the second payment. */
export function CustomizeSchedulePage() {
  const { billsOnboardingVariant, isInBillsOaOnboarding, ...bills } = useBillsOnboarding();
  // Gives `customizeSchedule.oa` or `customizeSchedule.embed`. The selector gets the same prefix,
  // so its texts and the page's come from the same group.
  const keyPrefix = `customizeSchedule.${isInBillsOaOnboarding ? 'oa' : 'embed'}`;
  const { t } = useTranslation('multiBill', { keyPrefix });
  const { logEvent } = useAnalytics();
  const { completeStep } = useOnboardingNavigation();
  const account = useMultiBillAccount();
  const { billerAccountPublicId, offerId } = account;
  const payments = useOfferSchedule(
    { billerAccountPublicId },
    { product: ProductConnectionProductType.MULTI_BILL },
  );
  const { downPayment, repayment } = payments;
  const { openErrorModal } = useCommonModal();
  const { updateOffer } = useUpdateOffer({ errorModal: openErrorModal });
  const { isBusy, run } = useBusyUntilAway();
  // The button sits in the footer, outside the selector, and needs this handle to start the
  // confirmation.
  const selector = useRef<PaymentScheduleSelectorHandle>(null);
  // Null means that nothing is chosen yet, which keeps the confirm button disabled.
  const [selectedDate, setSelectedDate] = useState<string | null>(null);

  const logClick = (object_name: string, payment_two_date: string | null) =>
    void logEvent(CcCustomizeScheduleClickedAnalyticsEvent({ object_name, payment_two_date }));
  const selectDate = (id: string) => {
    logClick('payment_two_date', id);
    setSelectedDate(id);
  };
  // This does not save by itself. The selector holds the full option with its `day`, while the
  // page knows only the id, so saving waits for the selector's callback.
  const confirm = () => {
    logClick('confirm_payment_schedule', selectedDate);
    selector.current?.confirm();
  };
  // The result tells `run` how the attempt ended: false when nothing was saved, true once the step
  // is complete.
  const saveSchedule = (option: DateItem | undefined) =>
    run(async () => {
      // Without a chosen option or an offer id there is nothing to update, so no request is sent.
      if (!option || !offerId) return false;
      try {
        // Only the option's `day` is sent, not the id that `selectedDate` holds.
        await updateOffer({ offerId, data: { repaymentDay: option.day } });
      } catch (error) {
        // Only logs, because the function that opens the error modal was already handed to
        // `useUpdateOffer`.
        logger.error('Failed to update the repayment day', undefined, error);
        return false;
      }
      // Runs only after the update succeeded, so the step is not completed for a day that was not
      // saved.
      await completeStep(OnboardingStepStep.SCHEDULE_REPAYMENT);
      return true;
    });

  // The order of these three exits matters. While loading, both payments can be missing without
  // anything being wrong, so the spinner comes first.
  if (bills.isLoading || account.isLoading || payments.isLoading) {
    return <FullScreenLoadingSpinner testID="customize-schedule-loading-spinner" />;
  }
  const unread = getUnread(account, payments);
  // Comes before the check for payments, so a failed read leads to the page for unloaded data and
  // not to the general error screen.
  if (unread.length > 0) return <PageNotLoaded reads={unread} />;
  // Everything was read, yet the schedule lacks one of its two payments, so there is nothing to
  // split or reschedule.
  if (!downPayment || !repayment) return <Redirect href={Screens.EMBED_SOMETHING_WENT_WRONG} />;
  // The due date is read in UTC, so its calendar day does not depend on the device's time zone.
  // Amounts arrive in cents and are converted for the selector; a missing total counts as 0.
  return (
    <Page testID="customize-schedule-screen">
      <Page.Content gap={6}>
        <StepHeading
          image={<SpotCalendarWithCheckMiddle />}
          title={t('title')}
          subtitle={t('subtitle')}
          testIDPrefix="customize-schedule"
        />
        <PaymentScheduleSelector
          ref={selector}
          billDueDate={getDateTimeFromISO(downPayment.dueDate, { zone: 'utc' })}
          selectedDate={selectedDate}
          onDateSelect={selectDate}
          firstPaymentAmount={toDollars(downPayment.totalAmountCents ?? 0)}
          secondPaymentAmount={toDollars(repayment.totalAmountCents ?? 0)}
          onScheduleConfirmed={saveSchedule}
          translationKeyPrefix={keyPrefix}
          onboardingVariant={billsOnboardingVariant}
          testID="payment-schedule-card"
        />
      </Page.Content>
      <Page.Footer>
        <Button
          label={t('confirmButton')}
          disabled={!selectedDate}
          loading={isBusy}
          onPress={confirm}
          testID="confirm-payment-schedule-button"
        />
      </Page.Footer>
    </Page>
  );
}
