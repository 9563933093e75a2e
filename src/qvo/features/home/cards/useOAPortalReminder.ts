/*
 * Combines the decision to show a reminder with the handlers for its card, so a caller can test
 * one value and pass it on. The experiment, the stored dismissal, and the bill and down payment of
 * the viewed month must all allow it.
 */
import { AnalyticsV2 } from '@varno/analytics';

import { useAnalytics } from '@qvo/analytics/useAnalytics';
import { useOrvaVozezareDDAPortalAmplitudeExperiment } from '@qvo/experimentation/eligibility/orvaVozezareDDAPortal';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { PaymentStatusFullStatus } from '@qvo/providers/api/codegen/schemas/paymentStatusFullStatus';
import { PersistKey, usePersistentState } from '@qvo/utils/storage/usePersistentState';

import { isBankAccountPayType } from '../banners/useDDAOnboardingBanner';
import { useViewedMonth } from '../state/useViewedMonth';

/** The reminder card's handlers, or nothing when the card does not show. */
export function useOAPortalReminder() {
  const { logEvent } = useAnalytics();
  const { enabled } = useOrvaVozezareDDAPortalAmplitudeExperiment();
  const { bill, payments } = useViewedMonth();
  const [isDismissed, setOaPortalReminderDismissed] = usePersistentState({
    key: PersistKey.OA_PORTAL_REMINDER_DISMISSED,
    defaultValue: 'false',
  });

  // A month without a down payment still qualifies, as undefined differs from COMPLETE.
  const shouldShowDDAPortalReminderCard =
    enabled &&
    isDismissed === 'false' &&
    bill.isOrvaVozezare &&
    isBankAccountPayType(bill.payType) &&
    payments.downPayment?.status !== PaymentStatusFullStatus.COMPLETE;
  // Comes after the hooks, which React needs to run on each render.
  if (!shouldShowDDAPortalReminderCard) return undefined;

  const events = AnalyticsV2.OrvaVozezareEvents;
  return {
    // Does not store a dismissal, so the card is still there on return unless another condition
    // has changed.
    onAddPortal: () => {
      void logEvent(events.AddPortalCtaTappedHomeReminderAnalyticsEvent());
      router.navigate(Screens.ORVA_VOZEZARE_WHERE_DO_YOU_PAY_RENT);
    },
    onAlreadyDidThis: () => {
      void logEvent(events.AlreadyAddedCtaTappedHomeReminderAnalyticsEvent());
      // The key names no month, so one dismissal also hides the card for the other months.
      void setOaPortalReminderDismissed('true');
    },
  };
}
