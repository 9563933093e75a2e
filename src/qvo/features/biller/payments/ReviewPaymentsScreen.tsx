/*
 * Lets the user settle a split bill's schedule before the first payment: that payment is shown as
 * due today, and the second on its own due date or another offered day. The bill, its payments and
 * the second payment's range are read first, and a failure, not-loaded or loading page stands in
 * until they can be used. The footer button only asks the selector to confirm. The selector
 * reports back through `onScheduleConfirmed`, which stores the chosen day and then opens make
 * payment, so a picked date lives in local state until that point.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { ReviewPaymentsObject } from '@qvo/analytics/eventValues';
import { SpotCalendarWithCheckMiddle } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { Box } from '@qvo/design-system/layout/Box';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { LoadingPage } from '@qvo/features/billConnect/LoadingPage';
import {
  PaymentScheduleSelector,
  type PaymentScheduleSelectorHandle,
} from '@qvo/features/billConnect/PaymentScheduleSelector';
import { toCalendarDay } from '@qvo/features/billConnect/toCalendarDay';
import { BillNotLoaded } from '@qvo/navigation/BillNotLoaded';
import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';
import { useTextParams } from '@qvo/navigation/useTextParams';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { ProductConnectionProductType } from '@qvo/providers/api/codegen/schemas/productConnectionProductType';
import { useMultiBillStatus } from '@qvo/providers/api/hooks/useMultiBillStatus';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';
import { PageNotLoaded } from '@qvo/providers/api/NotLoaded';
import { getUnread, hasFailed } from '@qvo/providers/api/reads';
import {
  DateTime,
  getDateTimeFromISO,
  getEasternDay,
  getISOFormatDateString,
} from '@qvo/utils/dates';
import { toDollars } from '@qvo/utils/money';
import { getCurrentAmount } from '@qvo/utils/payments/getCurrentAmount';
import { paymentsOfBill } from '@qvo/utils/payments/paymentsOfBill';
import { PersistKey, usePersistentState } from '@qvo/utils/storage/usePersistentState';
import { useIsReadyOnce } from '@qvo/utils/useIsReadyOnce';

import { getBillAmount, openMakePayment } from '../shared/billRoutes';
import { useRepaymentRange } from './useRepaymentRange';

const { CcReviewPaymentsClickedAnalyticsEvent } = AnalyticsV2.ControlCenterBillsInAppEvents;
const { stacks } = getTheme().spacing;

const testID = 'review-payments-screen';

/** Before a split bill's first payment, the user confirms or picks the date of the second. */
export function ReviewPaymentsScreen() {
  const { t } = useTranslation('multiBill', { keyPrefix: 'customizeSchedule.embed' });
  const { billerAccountPublicId, paymentPublicId, shouldOverrideBpMonth } = useTextParams();
  const status = useMultiBillStatus(billerAccountPublicId, { alone: true });
  const { bill } = status;
  // Shown as the first payment's day whatever its own due date says, because confirming leads
  // straight on to make payment.
  const today = DateTime.now().startOf('day');
  const { downPayment, repayment, ...schedule } = useSplitPayments(
    { billerAccountPublicId, billDueDate: bill?.billDueDate },
    paymentPublicId,
    // The server's month can be a day ahead of the phone's.
    shouldOverrideBpMonth === 'true' ? getEasternDay(DateTime.now().toISO()) : undefined,
  );
  const range = useRepaymentRange(billerAccountPublicId, repayment);
  const [, storeRepaymentDate] = usePersistentState({ key: PersistKey.REPAYMENT_DATE });
  const { logEvent } = useAnalytics();
  const { isBusy, run } = useBusyUntilAway();
  const selectorRef = useRef<PaymentScheduleSelectorHandle>(null);
  // Stays undefined until the user picks a day, so the second payment's due date can serve as the
  // default even though it arrives after the first render.
  const [pickedDate, setPickedDate] = useState<string>();

  // The bill and the second payment are required too: a range that isn't loading may simply have
  // had no payment to ask about yet.
  const isRangeKnown = useIsReadyOnce(Boolean(bill && repayment) && !range.isLoading);

  const unread = [
    ...getUnread(status),
    ...getUnread(schedule.read),
    // Without the range, a date that the second payment has to leave could be confirmed.
    ...(repayment ? getUnread(range.read) : []),
  ];
  if (hasFailed(unread)) return <PageNotLoaded reads={unread} />;
  // Has to come before the range check. Without a second payment `isRangeKnown` can't turn true
  // for the first time, so the loading page would hide the missing data. Past this line the bill's
  // due date, both payments and the second one's due date are set.
  if (!bill?.billDueDate || !downPayment || !repayment?.dueDate) {
    return <BillNotLoaded reads={[status, schedule.read]} />;
  }
  if (!isRangeKnown) {
    return <LoadingPage testID={testID} spinnerTestID="loading-spinner" />;
  }

  const selectedDate = pickedDate ?? repayment.dueDate;
  // Days are compared as strings, since `includes` would match date objects by identity and not by
  // value.
  const offeredDays = range.availableDates.map(getISOFormatDateString);
  const isRangeOffered = offeredDays.length > 0;
  // With no offered days each date passes, so the original schedule can still be confirmed. If 3
  // to 10 June are offered and the payment is due on 1 June, the due date is refused: rescheduling
  // becomes mandatory, and the button stays disabled until an offered day is picked.
  const isAllowed = (date: string) => !isRangeOffered || offeredDays.includes(toCalendarDay(date));

  const logClick = (object_name: string) =>
    void logEvent(CcReviewPaymentsClickedAnalyticsEvent({ object_name }));
  const handleContinue = () => {
    logClick(ReviewPaymentsObject.CONFIRM_PAYMENT);
    selectorRef.current?.confirm();
  };
  // Ends with true because the app is moving to another screen; handlers given to `run` elsewhere
  // return false when they stay. If storing the date fails, make payment isn't opened.
  const handleScheduleConfirmed = async () => {
    logClick(ReviewPaymentsObject.RESCHEDULE);
    // Make payment reads the date when it mounts.
    await storeRepaymentDate(toCalendarDay(selectedDate));
    openMakePayment({
      billerAccountPublicId,
      // Not the one that opened the page: its month may have ended since.
      paymentId: downPayment.id,
      rentAmount: getBillAmount(bill),
      downpaymentDisplayAmount: getCurrentAmount(downPayment) ?? 0,
    });
    return true;
  };

  return (
    <Page backgroundColor="lighter" testID={testID}>
      <Page.Content gap={stacks.spacing_150}>
        <Box alignX="center">
          <SpotCalendarWithCheckMiddle />
        </Box>
        <PaymentScheduleSelector
          ref={selectorRef}
          billDueDate={getDateTimeFromISO(toCalendarDay(bill.billDueDate))}
          firstPaymentDueDate={today}
          firstPaymentLabel={t('today')}
          firstPaymentAmount={toDollars(getCurrentAmount(downPayment) ?? 0)}
          secondPaymentAmount={toDollars(getCurrentAmount(repayment) ?? 0)}
          selectedDate={selectedDate}
          onDateSelect={setPickedDate}
          availableDates={range.availableDates}
          showsRescheduleButton={isRangeOffered}
          mandatoryReschedule={!isAllowed(repayment.dueDate)}
          onScheduleConfirmed={() => void run(handleScheduleConfirmed)}
        />
      </Page.Content>
      <Page.Footer backgroundColor="lighter">
        <Button
          label={t('confirmButton')}
          disabled={!isAllowed(selectedDate)}
          loading={isBusy}
          onPress={handleContinue}
          testID="confirm-payment-schedule-button"
        />
      </Page.Footer>
    </Page>
  );
}

/** The first payment that the route names, and the second payment of the same month's bill. */
function useSplitPayments(
  bill: Parameters<typeof usePaymentStatus>[0],
  firstPaymentId: string | undefined,
  overrideBpMonth: string | undefined,
) {
  const status = usePaymentStatus(
    bill,
    { product: ProductConnectionProductType.MULTI_BILL, overrideBpMonth },
    { retryOnMount: true },
  );
  // Empty until the payments have been read; both lookups below then find nothing and fall back to
  // what the status itself names.
  const payments = paymentsOfBill(status.payments ?? [], bill.billerAccountPublicId);
  const downPayment = payments.find(({ id }) => id === firstPaymentId) ?? status.downPayment;
  // Matching the month keeps bills apart: when the list holds second payments for June and July, a
  // first payment for June gets the June one.
  const repayment = payments.find(
    ({ category, billPayMonth }) =>
      category === PaymentStatusFullCategory.REPAYMENT &&
      billPayMonth === downPayment?.billPayMonth,
  );
  return {
    downPayment,
    repayment: repayment ?? status.repayment,
    read: status,
  };
}
