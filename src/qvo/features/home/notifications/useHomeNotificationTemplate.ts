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

const TEXTS = {
  header: 'oaEarlyPayBalanceOutOfRange.header',
  status: 'oaEarlyPayBalanceOutOfRange.status',
  leftCtaLabel: 'oaEarlyPayBalanceOutOfRange.leftCtaLabel',
};

/** Whether the portal charged an early-pay account more than a tenth off the estimate. */
export function isEarlyPayBalanceOutOfRange(bill: BillStatusData | undefined): boolean {
  const { actualBalance, estimatedBalance, orvaVozezarePayType, billStatus } = bill ?? {};
  if (!actualBalance || !estimatedBalance) return false;
  return (
    orvaVozezarePayType === BillStatusOrvaVozezarePayType.EARLY_PAY_DDA &&
    billStatus !== BillStatusBillStatus.NOT_COVERED &&
    Math.abs(actualBalance - estimatedBalance) * 10 > estimatedBalance
  );
}

/** The notice that the rent differs from its estimate. It stays until its button is pressed. */
export function useHomeNotificationTemplate() {
  const { logEvent } = useAnalytics();
  const { data: bill, billTransactionId } = useBillStatus();
  const [isViewed, setIsViewed, , isMarkLoading] = usePersistentState({
    key: `${PersistKey.OA_EARLY_PAY_BALANCE_OUT_OF_RANGE}/${billTransactionId}`,
  });
  if (isMarkLoading || isViewed || !isEarlyPayBalanceOutOfRange(bill)) return undefined;

  return {
    translationKeys: TEXTS,
    translationNamespace: 'homeNotifications',
    leftCtaAction: () => {
      void logEvent(Analytics.Events.HOME_NOTIFICATION_CLICKED, {
        object_name: ObjectType.CTA,
        type: HomeNotification.OA_EARLY_PAY_BALANCE_OUT_OF_RANGE,
      });
      void setIsViewed('true');
      router.navigate(Screens.OA_CONFIRM_RENT);
    },
  };
}
