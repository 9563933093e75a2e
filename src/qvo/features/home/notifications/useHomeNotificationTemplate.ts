/*
 * Decides whether home shows a notice about the bill and supplies what the notice needs. The bill
 * from useBillStatus is matched against a table whose one row asks isEarlyPayBalanceOutOfRange. A
 * match becomes translation keys and a button action, unless a stored mark says that the notice
 * for this bill was already dealt with.
 */
import { Analytics } from '@varno/analytics';

import { HomeNotification, ObjectType } from '@qvo/analytics/eventValues';
import { useAnalytics } from '@qvo/analytics/useAnalytics';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import type { BillStatusData } from '@qvo/providers/api/codegen/models';
import { BillStatusBillStatus } from '@qvo/providers/api/codegen/schemas/billStatusBillStatus';
import { BillStatusOrvaVozezarePayType } from '@qvo/providers/api/codegen/schemas/billStatusOrvaVozezarePayType';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { PersistKey, usePersistentState } from '@qvo/utils/storage/usePersistentState';
import { matchTemplate } from '@qvo/utils/templates/matchTemplate';

/**
 * The row can name isEarlyPayBalanceOutOfRange before it is declared because function declarations
 * are hoisted; a const arrow function in its place would throw when the module loads.
 */
const homeNotificationTemplates = {
  OA_EARLY_PAY_BALANCE_OUT_OF_RANGE: {
    keys: {
      header: 'oaEarlyPayBalanceOutOfRange.header',
      status: 'oaEarlyPayBalanceOutOfRange.status',
      leftCtaLabel: 'oaEarlyPayBalanceOutOfRange.leftCtaLabel',
    },
    namespace: 'homeNotifications',
    analyticNotificationType: HomeNotification.OA_EARLY_PAY_BALANCE_OUT_OF_RANGE,
    screen: Screens.OA_CONFIRM_RENT,
    matches: isEarlyPayBalanceOutOfRange,
  },
};

/** Whether the portal charged an early-pay account more than a tenth off the estimate. */
export function isEarlyPayBalanceOutOfRange(bill: BillStatusData | undefined): boolean {
  const { actualBalance, estimatedBalance, orvaVozezarePayType, billStatus } = bill ?? {};
  // A missing or zero balance on either side means there is nothing to compare, so no notice is
  // shown.
  if (!actualBalance || !estimatedBalance) return false;
  // The test is strict and works in both directions. With an estimate of 1000, an actual balance
  // of 1100 gives 1000 > 1000 and stays in range, while 1101 or 899 gives 1010 > 1000 and is out.
  const balanceOutOfRange = Math.abs(actualBalance - estimatedBalance) * 10 > estimatedBalance;
  return (
    orvaVozezarePayType === BillStatusOrvaVozezarePayType.EARLY_PAY_DDA &&
    billStatus !== BillStatusBillStatus.NOT_COVERED &&
    balanceOutOfRange
  );
}

/** The notice that the rent differs from its estimate. It stays until its button is pressed. */
export function useHomeNotificationTemplate() {
  const { logEvent } = useAnalytics();
  const { data: bill, billTransactionId } = useBillStatus();
  // The key includes the transaction id, so pressing the button for one bill does not silence the
  // notice for another.
  const [isViewed, setIsViewed, , isMarkLoading] = usePersistentState({
    key: `${PersistKey.OA_EARLY_PAY_BALANCE_OUT_OF_RANGE}/${billTransactionId}`,
  });
  const { template } = matchTemplate(bill, homeNotificationTemplates, []);
  // Waiting for the stored mark keeps a notice that was already handled from flashing up while
  // storage is read.
  if (isMarkLoading || isViewed || !template) return undefined;

  const setNotificationViewed = () => {
    void logEvent(Analytics.Events.HOME_NOTIFICATION_CLICKED, {
      object_name: ObjectType.CTA,
      type: template.analyticNotificationType,
    });
    void setIsViewed('true');
  };

  return {
    translationKeys: template.keys,
    translationNamespace: template.namespace,
    // The mark is set before navigating, and neither the log call nor the write is awaited, so the
    // screen opens without delay.
    leftCtaAction: () => {
      setNotificationViewed();
      router.navigate(template.screen);
    },
  };
}
