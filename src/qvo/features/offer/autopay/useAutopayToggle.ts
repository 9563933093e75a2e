/*
 * Holds what the autopay sheets share: their props, the places they open from and the toggle
 * action. The action logs the choice, hands it to the screen and closes the sheet, in that order.
 */
import { AnalyticsV2 } from '@varno/analytics';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useIsPifUser } from '@qvo/providers/api/hooks/useIsPifUser';

const { AutopayToggleClickedAnalyticsEvent } = AnalyticsV2.RentAutopayEvents;

export const RentAutopayModalSource = Object.freeze({
  ONBOARDING: 'onboarding',
  PAYMENT_DETAILS: 'payment-details',
  SETTINGS: 'settings',
});
export type RentAutopayModalSource =
  (typeof RentAutopayModalSource)[keyof typeof RentAutopayModalSource];

export interface AutopaySheetProps {
  onPressToggleAutopay: (enabled: boolean) => void;
  /** Every button calls this. The sheets never close themselves. */
  onPressClose: () => void;
  source: RentAutopayModalSource;
}

/** Logs the toggle and passes the new choice to the screen. */
export function useAutopayToggle({
  onPressToggleAutopay,
  onPressClose,
  source,
}: AutopaySheetProps) {
  const { logEvent } = useAnalytics();
  const isOnboarding = source === RentAutopayModalSource.ONBOARDING;
  // The lookup is needed just for the onboarding event, so it is disabled for the other sources.
  const pif = useIsPifUser({ enabled: isOnboarding });

  return (enabled: boolean) => {
    // is_pif is left out unless it is known. Spreading false adds no property, so an unfinished
    // lookup is not logged as false.
    void logEvent(
      AutopayToggleClickedAnalyticsEvent({
        source,
        enabled,
        ...(isOnboarding && pif.isReady && { is_pif: pif.isPif }),
      }),
    );
    onPressToggleAutopay(enabled);
    onPressClose();
  };
}
