/*
 * Shows a bottom sheet that stands between the user and removing a bill with an open second
 * payment. The due date selects one of two variants, which sets the texts, the analytics value and
 * the test id. The user can pay the balance, remove the bill anyway or dismiss the sheet, and the
 * parent acts on the first two through callbacks. A ref shared by the button and dismiss handlers
 * keeps one closing from being logged twice.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { Children, useRef, type ReactNode, type Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { BillsActionObject, PaymentDueBalanceType } from '@qvo/analytics/eventValues';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { useOwnModal } from '@qvo/design-system/sheets/useOwnModal';
import { Typography } from '@qvo/design-system/theme/Typography';
import { Trans } from '@qvo/locales/Trans';
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import {
  DateTime,
  formatLocalDate,
  formatLocalDateFullMonth,
  getDateTimeFromISO,
  getISOFormatDateString,
} from '@qvo/utils/dates';
import { formatDollarAmount } from '@qvo/utils/money';
import { getCurrentAmount } from '@qvo/utils/payments/getCurrentAmount';
import { getSettlementDay } from '@qvo/utils/payments/getSettlementDay';

const { CcScreenModalPaymentDueViewedAnalyticsEvent, CcModalPaymentDueClickedAnalyticsEvent } =
  AnalyticsV2.ControlCenterBillsInAppEvents;

/**
 * Both variants need the same translation keys under their prefix, because the sheet reads title,
 * description and button labels without knowing which one is active.
 */
const STILL_DUE = {
  keyPrefix: 'unpaidRepaymentModal',
  balanceType: PaymentDueBalanceType.SECOND_PAYMENT,
  testID: 'unpaid-repayment-modal',
};
const PAST_DUE = {
  keyPrefix: 'pastDueRepaymentModal',
  balanceType: PaymentDueBalanceType.OUTSTANDING,
  testID: 'past-due-repayment-modal',
};

// The description is a single Text, so its list is rendered as lines inside it.
const List = ({ children }: { children?: ReactNode }) => (
  <>{Children.toArray(children).flatMap((item, index) => (index ? ['\n', item] : [item]))}</>
);
/**
 * Maps the tags used in the translated description to components, so a translation can mark bold
 * text and lists.
 */
const markup = { bold: <Typography type="body.bold" />, ul: <List /> };

interface Props {
  ref?: Ref<ModalHandle>;
  /** The second payment that is still open. */
  payment?: PaymentStatusFull;
  onPayBalance: () => void;
  onRemoveAnyway: () => void;
}

/** Warns before a removal that a second payment is still due, or past due. */
export function PaymentDueModal({ ref, payment, onPayBalance, onRemoveAnyway }: Props) {
  const dueDate = getDateTimeFromISO(payment?.dueDate);
  // Whole days are compared, so a payment due today still counts as due. One due yesterday ended
  // before today began and is past due.
  const isPastDue = dueDate.endOf('day') < DateTime.now().startOf('day');
  const { keyPrefix, balanceType, testID } = isPastDue ? PAST_DUE : STILL_DUE;

  // The prefix depends on the date, so the variant has to be picked before this hook is called.
  const { t } = useTranslation('billerSettings', { keyPrefix });
  const { logEvent } = useAnalytics();
  const { modalRef, closeModal } = useOwnModal(ref);
  // Tells a swipe or a backdrop press from a button, which has logged its own event.
  const wasButtonPressed = useRef(false);

  const logClick = (properties: Record<string, string>) =>
    void logEvent(CcModalPaymentDueClickedAnalyticsEvent(properties));
  // The flag is set before the sheet closes because `handleDismiss` reads it. `next` comes last,
  // after the close has been requested.
  const handleButton = (properties: Record<string, string>, next: () => void) => {
    wasButtonPressed.current = true;
    logClick(properties);
    closeModal();
    next();
  };
  // Logs the same object as a dismissal, so the event alone does not tell removing anyway from
  // swiping the sheet away.
  const handleRemoveWithUnpaidRepayment = () =>
    handleButton({ object_name: BillsActionObject.CLOSE }, onRemoveAnyway);
  const handleOpen = () => {
    void logEvent(CcScreenModalPaymentDueViewedAnalyticsEvent());
  };
  const handleDismiss = () => {
    if (!wasButtonPressed.current) logClick({ object_name: BillsActionObject.CLOSE });
    // Reset for the next opening. Otherwise a swipe after an earlier button press would go
    // unlogged.
    wasButtonPressed.current = false;
  };

  // One month after the due date, then passed through `getSettlementDay`: a payment due on 10
  // March starts from 10 April.
  const deadline = getISOFormatDateString(getSettlementDay(dueDate.plus({ months: 1 })));
  // Used by both the title and the description, so either text may mention the amount or a date.
  const values = {
    amount: formatDollarAmount(getCurrentAmount(payment), { showCents: false }),
    scheduledDate: formatLocalDate(payment?.dueDate),
    deadlineDate: formatLocalDateFullMonth(deadline),
  };
  return (
    <BottomSheet
      ref={modalRef}
      variant="info"
      title={t('title', values)}
      body={
        <Typography>
          <Trans t={t} i18nKey="description" values={values} components={markup} />
        </Typography>
      }
      primaryButtonText={t('ctaLabel')}
      onPrimaryPress={() =>
        handleButton(
          { object_name: BillsActionObject.PAY_BALANCE, balance_type: balanceType },
          onPayBalance,
        )
      }
      secondaryButtonText={t('secondaryCtaLabel')}
      onSecondaryPress={handleRemoveWithUnpaidRepayment}
      onOpen={handleOpen}
      onDismiss={handleDismiss}
      testID={testID}
    />
  );
}
