/*
 * Shows the payments of a rent account as a list by month and opens the details of a pressed one.
 * Payments are sorted and wrapped into the row shape that the shared page expects, without the
 * templates that the multi-bill list uses. A press records an analytics event and then navigates.
 */
import { Analytics } from '@varno/analytics';
import { useMemo } from 'react';

import { ActivityEvents } from '@qvo/analytics/eventValues';
import { useAnalytics } from '@qvo/analytics/useAnalytics';
import { AnimatedPressable } from '@qvo/design-system/buttons/AnimatedPressable';
import { LDActivityScreenExperiment, useExperiment } from '@qvo/experimentation';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';
import { getUnread } from '@qvo/providers/api/reads';
import { getMonthNameFromDate } from '@qvo/utils/dates';

import { TransactionListItem } from '../TransactionListItem';
import { newestFirst } from './activityMonths';
import { ActivityPage } from './ActivityPage';

export function RentActivity() {
  const { billerAccountPublicId } = useAccount();
  const activity = usePaymentStatus({ billerAccountPublicId }, { isActivity: true });
  const { payments } = activity;
  const { logEvent } = useAnalytics();
  // Read only to record the exposure: both variants see the same list.
  useExperiment(LDActivityScreenExperiment);

  // The page groups by row.payment, hence the wrapper object. newestFirst turns missing payments
  // into an empty array, so this also works before the first answer.
  const rows = useMemo(() => newestFirst(payments).map((payment) => ({ payment })), [payments]);

  // The event isn't awaited, so slow analytics can't hold up the navigation.
  const openDetails = ({ id, category, billPayMonth }: PaymentStatusFull) => {
    void logEvent(Analytics.Events.ACTIVITY_CLICKED, {
      object_name: ActivityEvents.TRANSACTION,
      transaction_category: category,
    });
    // Rent payments have a details screen of their own; the other categories that can be pressed
    // share one. The month falls back to an empty string, which keeps the parameter a string when
    // no month name can be derived.
    router.navigate({
      pathname:
        category === PaymentStatusFullCategory.RENT_PAYMENT
          ? Screens.RENT_TRANSACTION_DETAILS
          : Screens.TRANSACTION_DETAILS,
      params: { id, billerAccountPublicId, bpMonth: getMonthNameFromDate(billPayMonth) ?? '' },
    });
  };

  // Credits are drawn without a pressable, so openDetails never receives one.
  return (
    <ActivityPage
      rows={rows}
      isLoading={activity.isLoading}
      unread={getUnread(activity)}
      titleType="hero.md"
      monthType="section.title"
      renderRow={({ payment }) =>
        payment.category === PaymentStatusFullCategory.CREDIT ? (
          <TransactionListItem {...payment} />
        ) : (
          <AnimatedPressable
            accessibilityRole="button"
            onPress={() => openDetails(payment)}
            testID={`${payment.id}-transaction-details-pressable`}
          >
            <TransactionListItem {...payment} />
          </AnimatedPressable>
        )
      }
    />
  );
}
