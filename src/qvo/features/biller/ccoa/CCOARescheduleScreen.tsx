/*
 * Lets the user pick a new day for one payment and sends it to the server. The payment is looked
 * up among the bill's rows and sets the range of days on offer. Confirming passes from the footer
 * button through the schedule selector to a handler that runs under a payment lock. On success the
 * handler first patches the cached rows, then invalidates them and leaves for the bills tab. On
 * failure it opens an error modal and stays, with the chosen day kept.
 */
import { useQueryClient } from '@tanstack/react-query';
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';

import { SpotCalendarWithCheckMiddle } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import type { DateItem } from '@qvo/design-system/pickers/DatePicker';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { LoadingPage } from '@qvo/features/billConnect/LoadingPage';
import {
  PaymentScheduleSelector,
  type PaymentScheduleSelectorHandle,
} from '@qvo/features/billConnect/PaymentScheduleSelector';
import { toCalendarDay } from '@qvo/features/billConnect/toCalendarDay';
import { BillNotLoaded } from '@qvo/navigation/BillNotLoaded';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useTextParams } from '@qvo/navigation/useTextParams';
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { useReschedulePayment } from '@qvo/providers/api/codegen/payments/payments';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { ReschedulePaymentPaymentType } from '@qvo/providers/api/codegen/schemas/reschedulePaymentPaymentType';
import { BillsOnboardingVariant } from '@qvo/providers/api/hooks/useBillsOnboarding';
import {
  isMultiBillPaymentStatusKey,
  useInvalidateMultiBillQueries,
} from '@qvo/providers/api/hooks/useInvalidateMultiBillQueries';
import { usePaymentLock, type SendPayment } from '@qvo/providers/api/hooks/usePaymentLock';
import { PageNotLoaded } from '@qvo/providers/api/NotLoaded';
import { getUnread, hasFailed } from '@qvo/providers/api/reads';
import { DateTime, getDateTimeFromISO } from '@qvo/utils/dates';
import { toDollars } from '@qvo/utils/money';
import { getCurrentAmount } from '@qvo/utils/payments/getCurrentAmount';
import { getPaymentKey } from '@qvo/utils/payments/getPaymentKey';
import { useIsReadyOnce } from '@qvo/utils/useIsReadyOnce';

import { useRepaymentRange } from '../payments/useRepaymentRange';
import { useBillPaymentRows } from '../shared/useBillPaymentRows';
import { useLeaveAfterSave } from '../shared/useLeaveAfterSave';

const { stacks } = getTheme().spacing;

/**
 * Prefix for the test ids on this screen, for example cc-oa-reschedule-confirm for the footer
 * button.
 */
const testID = 'cc-oa-reschedule';

/** The payment that the route names, also once a reschedule has given it a new id. */
function useMovablePayment(billerAccountPublicId?: string, paymentId?: string) {
  const rows = useBillPaymentRows(billerAccountPublicId);
  const { payments, refetch } = rows;
  // Keeps the row as it was first found by id, as a reference for matching it later under another
  // id.
  const [named, setNamed] = useState<PaymentStatusFull>();
  // Tries the id from the route first, then the payment key of the remembered row. Say the route
  // names id A and a refetch returns the same payment as B: the id lookup misses, but B's key
  // equals the key of the stored A row, so B is returned. With nothing remembered yet, a missed id
  // gives no payment.
  const find = (list: PaymentStatusFull[] | null | undefined) =>
    list?.find(({ id }) => id === paymentId) ??
    (named && list?.find((row) => getPaymentKey(row) === getPaymentKey(named)));

  const payment = find(payments);
  // Sets state during render, which React allows only under a condition that soon stops holding.
  // Without the check on named, each render would trigger another one.
  if (payment && !named) setNamed(payment);

  // With throwOnError a failed refetch rejects, so an old due date can't pass for a fresh answer.
  // If no row matches, the result is an empty string.
  const readDueDate = async () => find((await refetch({ throwOnError: true })).data)?.dueDate ?? '';
  return { payment, isLoading: rows.isLoading, reads: [rows], readDueDate };
}

/** Moves the second payment of a bill that the user pays at the provider. */
export function CCOARescheduleScreen() {
  const { t } = useTranslation('multiBill', { keyPrefix: 'ccOaReschedule' });
  const { billerAccountPublicId, paymentPublicId } = useTextParams();
  // After the destructuring, rows holds nothing but the reads array.
  const { payment, isLoading, readDueDate, ...rows } = useMovablePayment(
    billerAccountPublicId,
    paymentPublicId,
  );
  const range = useRepaymentRange(billerAccountPublicId, payment);
  const { mutateAsync: reschedulePayment } = useReschedulePayment();
  const queryClient = useQueryClient();
  const invalidateMultiBillQueries = useInvalidateMultiBillQueries();
  const { openErrorModal } = useCommonModal();
  const leave = useLeaveAfterSave();
  const selectorRef = useRef<PaymentScheduleSelectorHandle>(null);
  const [selectedDate, setSelectedDate] = useState<string | null>(null);
  // The range read joins only once the payment is known, since the range is worked out from that
  // payment. The same list serves the lock and the error check below.
  const terms = [...rows.reads, ...(payment ? [range.read] : [])];
  // The key contains the bill account, so reschedules of different bills get different keys. While
  // isBusy is true, the calendar ignores new picks and the button shows its loading state.
  const { isBusy, run } = usePaymentLock({ key: `reschedule:${billerAccountPublicId}`, terms });

  if (!useIsReadyOnce(!isLoading && !range.isLoading)) {
    return <LoadingPage testID={`${testID}-screen`} spinnerTestID={`${testID}-loading`} />;
  }
  const unread = getUnread(...terms);
  // A failed read replaces the page only while no day is picked. After that, a failing refetch
  // doesn't take the form and the selection away.
  if (!selectedDate && hasFailed(unread)) return <PageNotLoaded reads={unread} />;
  if (!payment) return <BillNotLoaded reads={rows.reads} />;

  // Resolves to false on failure and otherwise to the result of leave. The payment it uses is the
  // one from the render in which the user confirmed.
  const handleScheduleConfirmed = async ({ id }: DateItem, send: SendPayment) => {
    // The payment type sent is REPAYMENT in either case, but the payment's own id goes along only
    // if the row is a repayment. For other categories it is left undefined.
    const isRepayment = payment.category === PaymentStatusFullCategory.REPAYMENT;
    try {
      // Thrown inside the try, so a day without an id ends in the same error modal as a failed
      // request.
      if (!id) throw new Error('The selected day is not a valid date');
      // The readBack callback fetches the due date again and compares it with the chosen day. Both
      // sides go through toCalendarDay, so they are compared in the same form.
      await send(
        () =>
          reschedulePayment({
            params: {
              paymentType: ReschedulePaymentPaymentType.REPAYMENT,
              paymentPublicId: isRepayment ? payment.userPaymentPublicId : undefined,
            },
            data: { date: toCalendarDay(id) },
          }),
        { readBack: async () => toCalendarDay(await readDueDate()) === toCalendarDay(id) },
      );
    } catch {
      openErrorModal();
      // Returning here skips the cache patch and the navigation, so the old date stays in the
      // cache.
      return false;
    }
    // The new date on the bills tab is the only confirmation, so it can't depend on the refetch.
    queryClient.setQueriesData<PaymentStatusFull[]>(
      { predicate: ({ queryKey }) => isMultiBillPaymentStatusKey(queryKey) },
      (rows) =>
        rows?.map((row) => (row.id === payment.id ? { ...row, dueDate: toCalendarDay(id) } : row)),
    );
    // Must come after the patch, which would otherwise overwrite refetched rows. The patch matches
    // on the id from before the reschedule, and a refetch may bring a new one.
    await invalidateMultiBillQueries();
    return leave(() => router.navigate(Screens.BILLS));
  };

  // The selected day lives in this component, but confirming goes through the selector's ref, and
  // onScheduleConfirmed hands the day back. An empty day is ignored there. Without a billPayMonth
  // the calendar is based on today, and a missing payment amount is shown as 0.
  return (
    <Page backgroundColor="lighter" testID={`${testID}-screen`}>
      <Page.Content gap={stacks.spacing_150}>
        <Stack space={stacks.spacing_100} align="center">
          <SpotCalendarWithCheckMiddle testID={`${testID}-illustration`} />
          <Typography align="center" testID={`${testID}-subtitle`}>
            {t('subtitle')}
          </Typography>
        </Stack>
        <PaymentScheduleSelector
          ref={selectorRef}
          billDueDate={
            payment.billPayMonth
              ? getDateTimeFromISO(toCalendarDay(payment.billPayMonth))
              : DateTime.now()
          }
          hideFirstPayment
          firstPaymentAmount={0}
          secondPaymentAmount={toDollars(getCurrentAmount(payment) ?? 0)}
          selectedDate={selectedDate}
          onDateSelect={(id) => !isBusy && setSelectedDate(id)}
          availableDates={range.availableDates}
          translationKeyPrefix="customizeSchedule.reschedule"
          onboardingVariant={BillsOnboardingVariant.OA}
          onScheduleConfirmed={(day) =>
            day && void run((send) => handleScheduleConfirmed(day, send))
          }
          testID={`${testID}-card`}
        />
      </Page.Content>
      <Page.Footer backgroundColor="lighter">
        <Button
          label={t('confirmButton')}
          disabled={!selectedDate}
          loading={isBusy}
          onPress={() => selectorRef.current?.confirm()}
          testID={`${testID}-confirm`}
        />
      </Page.Footer>
    </Page>
  );
}
