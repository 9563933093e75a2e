import { AnalyticsV2 } from '@varno/analytics';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useIsPifUser } from '@qvo/providers/api/hooks/useIsPifUser';

const { AutopayToggleClickedAnalyticsEvent } = AnalyticsV2.RentAutopayEvents;

/** From where a sheet about autopay is opened. */
export const RentAutopayModalSource = Object.freeze({
  ONBOARDING: 'onboarding',
  PAYMENT_DETAILS: 'payment-details',
  SETTINGS: 'settings',
});
export type RentAutopayModalSource =
  (typeof RentAutopayModalSource)[keyof typeof RentAutopayModalSource];

export interface AutopaySheetProps {
  onPressToggleAutopay: (enabled: boolean) => void;
  /** Every button ends with it, since the caller closes the sheet. */
  onPressClose: () => void;
  source: RentAutopayModalSource;
}

/** Hands the new choice to the screen that keeps it. */
export function useAutopayToggle({
  onPressToggleAutopay,
  onPressClose,
  source,
}: AutopaySheetProps) {
  const { logEvent } = useAnalytics();
  const isOnboarding = source === RentAutopayModalSource.ONBOARDING;
  const { isPif, isReady } = useIsPifUser({ enabled: isOnboarding });

  return (enabled: boolean) => {
    void logEvent(
      AutopayToggleClickedAnalyticsEvent({
        source,
        enabled,
        ...(isOnboarding && isReady && { is_pif: isPif }),
      }),
    );
    onPressToggleAutopay(enabled);
    onPressClose();
  };
}
