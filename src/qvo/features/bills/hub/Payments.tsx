/*
 * Lists payments under date headings and sends each press to the right screen.
 * `groupPaymentsByDate` sorts the rows into days and picks at most one heading that reads as due,
 * while `getPress` decides per payment whether a card opens its details, starts paying or does
 * nothing. Both ways out log a click first and then navigate, and the pay button of a card shares
 * `payNow` with the card itself.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { BillsHomePaymentObject } from '@qvo/analytics/eventValues';
import { Stack } from '@qvo/design-system/layout/Stack';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { AutopayStatusStatus } from '@qvo/providers/api/codegen/schemas/autopayStatusStatus';
import { PaymentStatusFullStatus } from '@qvo/providers/api/codegen/schemas/paymentStatusFullStatus';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';

import { PaymentCard } from '../paymentCard/PaymentCard';
import { groupPaymentsByDate, type MultiBillPayment } from './hubPayments';
import { getPayNowRoute, getPaymentObjectName } from './payNowRoute';

const { CcBillsHomeClickedAnalyticsEvent } = AnalyticsV2.ControlCenterBillsInAppEvents;

const { COMPLETE } = PaymentStatusFullStatus;
const { stacks } = getTheme().spacing;

/** The payments of all bills, grouped by due date. */
export function Payments({ payments }: { payments: MultiBillPayment[] }) {
  const { t } = useTranslation('multiBill');
  const { logEvent } = useAnalytics();
  const { accountData } = useAccount();
  if (payments.length === 0) return null;

  // The promise is not awaited, so navigation does not wait for analytics. `is_autopay` is false
  // when the payment has no autopay status, as with a removed bill, and an unknown amount stays
  // undefined.
  const logClick = (payment: MultiBillPayment, objectName: string) =>
    void logEvent(
      CcBillsHomeClickedAnalyticsEvent({
        object_name: objectName,
        is_autopay: payment.autopayStatus?.status === AutopayStatusStatus.ENABLED,
        biller_name: payment.billerName,
        bill_amount: payment.totalAmountCents?.toString(),
        payment_status: payment.status,
      }),
    );

  // Here the logged name depends on the payment's place in its plan; in `payNow` it is always
  // `PAY_NOW`, so the two kinds of press can be told apart.
  const openDetails = (payment: MultiBillPayment) => {
    logClick(payment, getPaymentObjectName(payment));
    router.navigate({
      pathname: Screens.BILLS_PAYMENT_DETAILS,
      params: { billerAccountPublicId: payment.billerAccountPublicId, paymentStatusId: payment.id },
    });
  };

  const payNow = (payment: MultiBillPayment) => {
    logClick(payment, BillsHomePaymentObject.PAY_NOW);
    router.navigate(getPayNowRoute(payment));
  };

  /** The details belong to a connected bill. What is left of a removed one can only be paid. */
  const getPress = (payment: MultiBillPayment) => {
    if (payment.connectedBill) return () => openDetails(payment);
    // With no bill and nothing left to pay there is no screen to open, so the card gets no press
    // handler.
    return payment.status === COMPLETE ? undefined : () => payNow(payment);
  };

  // A payment's id is optional, so its position in the group serves as the key when it is missing.
  return (
    <Stack space={stacks.spacing_100}>
      <Typography type="section.title">{t('payments.title')}</Typography>
      {groupPaymentsByDate(payments).map((group) => (
        <Stack key={group.dateKey} space={stacks.spacing_50}>
          <Typography type="header.sm">
            {group.shouldMarkAsDue
              ? t('payments.dueDate', { date: group.dateLabel })
              : group.dateLabel}
          </Typography>
          {group.payments.map((payment, index) => (
            <PaymentCard
              key={payment.id ?? index}
              payment={payment}
              bill={payment.connectedBill}
              account={accountData}
              onPress={getPress(payment)}
              onPayNow={() => payNow(payment)}
            />
          ))}
        </Stack>
      ))}
    </Stack>
  );
}
