import { Analytics } from '@varno/analytics';
import { useQueryClient } from '@tanstack/react-query';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useOnboardingFunnelEvents } from '@qvo/analytics/funnel/useOnboardingFunnelEvents';
import { getGetBillQueryKey } from '@qvo/providers/api/codegen/bills/bills';
import type { BillerConnectionBillerType } from '@qvo/providers/api/codegen/schemas/billerConnectionBillerType';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useUserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';

import { attempt } from '../useAcceptance';

const TIMESTAMP_LENGTH = 'yyyy-MM-ddTHH:mm:ss'.length;

export type OnAcceptOfferSuccess = (
  billerType: BillerConnectionBillerType | undefined,
) => Promise<void> | void;

/** What follows an accepted offer. Each part is done whatever becomes of the others. */
export function useFinishAcceptance(onAcceptOfferSuccess?: OnAcceptOfferSuccess) {
  const { logEvent, setUserProperty } = useAnalytics();
  const queryClient = useQueryClient();
  const { billerAccountPublicId, billerType } = useAccount();
  const { userOnboardingFlow: flow, isOnboarding } = useUserOnboardingFlow();
  const { trackSignUpCompleted } = useOnboardingFunnelEvents({
    resolveBillAmount: true,
    resolvePaymentMethod: true,
  });

  return async () => {
    if (billerAccountPublicId) {
      const queryKey = getGetBillQueryKey({ billerAccountPublicId });
      await attempt(() => queryClient.invalidateQueries({ queryKey }));
    }
    void attempt(() => logEvent(Analytics.Events.ACCEPT_OFFER_SUCCESS, { flow, autopay: true }));
    const now = new Date().toISOString().slice(0, TIMESTAMP_LENGTH);
    void attempt(() =>
      setUserProperty?.(Analytics.UserProperties.ONBOARDING_COMPLETION_TIMESTAMP, now),
    );
    if (isOnboarding) void attempt(trackSignUpCompleted);
    await attempt(() => onAcceptOfferSuccess?.(billerType));
  };
}
