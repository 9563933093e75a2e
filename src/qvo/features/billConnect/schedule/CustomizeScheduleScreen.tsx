/*
 * Lets the user choose the day of the second payment and saves it to the offer. The due date comes
 * from useBillDueDate and decides whether an error page, a loading page or the selector is shown.
 * The footer button calls confirm on the selector's handle; the selector answers through
 * onScheduleConfirmed, and saveDay then updates the offer before moving to the payment details. If
 * neither the route nor the loaded bill gives a date, the hook returns to the bills home with an
 * error.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';

import { SpotCalendarWithCheckMiddle } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { Box } from '@qvo/design-system/layout/Box';
import { Page } from '@qvo/design-system/page/Page';
import type { DateItem } from '@qvo/design-system/pickers/DatePicker';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { getTheme } from '@qvo/design-system/theme/theme';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';
import { useNavigateWhenFocused } from '@qvo/navigation/useNavigateWhenFocused';
import { useTextParams } from '@qvo/navigation/useTextParams';
import { useInvalidateQueryPrefixes } from '@qvo/providers/api/hooks/useInvalidateQueryPrefixes';
import { useMultiBillStatus } from '@qvo/providers/api/hooks/useMultiBillStatus';
import { PageNotLoaded } from '@qvo/providers/api/NotLoaded';
import { getUnread, hasFailed } from '@qvo/providers/api/reads';
import { getDateTimeFromISO } from '@qvo/utils/dates';
import { toDollars } from '@qvo/utils/money';
import { useIsFocused } from '@qvo/utils/useIsFocused';
import { useIsReadyOnce } from '@qvo/utils/useIsReadyOnce';

import { LoadingPage } from '../LoadingPage';
import { navigateToBillsHome } from '../navigateToBillsHome';
import {
  PaymentScheduleSelector,
  type PaymentScheduleSelectorHandle,
} from '../PaymentScheduleSelector';
import { toCalendarDay } from '../toCalendarDay';
import { useUpdateBillOffer } from '../useUpdateBillOffer';

const { stacks } = getTheme().spacing;

/**
 * Route params are text, so the cents are parsed here: "4599" gives 4599, while a missing or
 * non-numeric value gives NaN and falls back to 0.
 */
const toDollarAmount = (cents: string | undefined) => toDollars(parseInt(cents ?? '', 10) || 0);

function readDueDate(text: string | undefined) {
  // Only the calendar day counts, and it is placed in UTC: "2026-03-15T23:00:00.000-08:00" becomes
  // 15 March. Missing or unreadable text gives undefined, which lets callers chain with ??.
  const date = getDateTimeFromISO(toCalendarDay(text ?? ''), { zone: 'utc' });
  return date.isValid ? date : undefined;
}

/** The user picks the day of a new bill's second payment. */
export function CustomizeScheduleScreen() {
  const { t } = useTranslation('multiBill');
  const { billerAccountPublicId, billerName, offerId, ...params } = useTextParams();
  const { billDueDate, unread } = useBillDueDate(billerAccountPublicId, params.billDueDate);
  const updateOffer = useUpdateBillOffer();
  const { openErrorModal } = useCommonModal();
  const navigateWhenFocused = useNavigateWhenFocused();
  const { isBusy, run } = useBusyUntilAway();
  const selectorRef = useRef<PaymentScheduleSelectorHandle>(null);
  // Holds the id handed over by the selector; null keeps the confirm button disabled.
  const [selectedDate, setSelectedDate] = useState<string | null>(null);

  // A date from the route is enough to go on, so a failed or running bill read matters only
  // without one.
  if (!billDueDate && hasFailed(unread)) return <PageNotLoaded reads={unread} />;
  if (!billDueDate) return <LoadingPage testID="customize-schedule-screen" />;

  const saveDay = async ({ day }: DateItem) => {
    try {
      // Only the day of the month is sent, so 30 March goes out as 30.
      await updateOffer(offerId, { repaymentDay: day });
    } catch {
      openErrorModal();
      // The selected date is left as it was, so the user can confirm again after the error.
      return false;
    }
    navigateWhenFocused(() =>
      router.push({
        pathname: Screens.BILL_CONNECT_PAYMENT_DETAILS,
        params: { billerAccountPublicId, billerName, offerId },
      }),
    );
    return true;
  };

  return (
    <Page backgroundColor="lighter" testID="customize-schedule-screen">
      <Page.Content gap={stacks.spacing_150}>
        <Box alignX="center">
          <SpotCalendarWithCheckMiddle />
        </Box>
        <PaymentScheduleSelector
          ref={selectorRef}
          billDueDate={billDueDate}
          selectedDate={selectedDate}
          onDateSelect={(id) => !isBusy && setSelectedDate(id)}
          firstPaymentAmount={toDollarAmount(params.firstPaymentAmount)}
          secondPaymentAmount={toDollarAmount(params.secondPaymentAmount)}
          onScheduleConfirmed={(option) => option && void run(() => saveDay(option))}
        />
      </Page.Content>
      <Page.Footer backgroundColor="lighter">
        <Button
          label={t('customizeSchedule.embed.confirmButton')}
          disabled={!selectedDate}
          loading={isBusy}
          onPress={() => selectorRef.current?.confirm()}
          testID="confirm-payment-schedule-button"
        />
      </Page.Footer>
    </Page>
  );
}

/** The route's due date, else the bill's. Without one no day can be offered, so the flow closes. */
function useBillDueDate(billerAccountPublicId: string | undefined, param: string | undefined) {
  const status = useMultiBillStatus(billerAccountPublicId, { alone: true });
  const unread = getUnread(status);
  const invalidateQueryPrefixes = useInvalidateQueryPrefixes();
  const { openErrorModal } = useCommonModal();
  const isFocused = useIsFocused();

  // An unreadable route date falls through to the bill's date just as a missing one does.
  const billDueDate = readDueDate(param) ?? readDueDate(status.bill?.billDueDate);
  // Closing waits until unread is empty, as a running read may still bring the date and a failed
  // one gets its own page. It also waits for focus, so a screen in the background does not
  // navigate.
  const mustClose = useIsReadyOnce(!billDueDate && unread.length === 0 && isFocused);
  // An effect event sees the current invalidateQueryPrefixes and openErrorModal without making
  // them dependencies, so the effect reruns only when mustClose changes.
  const close = useEffectEvent(() => {
    navigateToBillsHome(invalidateQueryPrefixes);
    openErrorModal();
  });
  useEffect(() => {
    if (mustClose) close();
  }, [mustClose]);

  return { billDueDate, unread };
}
