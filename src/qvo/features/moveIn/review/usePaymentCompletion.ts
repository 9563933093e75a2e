import { Analytics } from '@varno/analytics';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useOnboardingFunnelEvents } from '@qvo/analytics/funnel/useOnboardingFunnelEvents';
import { router } from '@qvo/navigation/router';
import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import { useAcceptAgreements } from '@qvo/providers/api/codegen/account/account';
import type { AgreementType } from '@qvo/providers/api/codegen/schemas/agreementType';
import { useUserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { getLogger } from '@qvo/utils/logger';

import type { MoveInOrder } from './useMoveInOrder';

const TIMESTAMP_LENGTH = 'yyyy-MM-ddTHH:mm:ss'.length;

const logger = getLogger('ReviewAndPayScreen');

interface Options {
  order: Pick<MoveInOrder, 'categoryType' | 'dueTodayCents' | 'isLoan'>;
  agreementTypes: AgreementType[];
  isAutopayOn: boolean;
}

/** What follows the payment. Nothing of it may keep the customer from learning that it is made. */
export function usePaymentCompletion({ order, agreementTypes, isAutopayOn }: Options) {
  const { categoryType, dueTodayCents, isLoan } = order;
  const { logEvent, setUserProperty } = useAnalytics();
  const { userOnboardingFlow: flow, isOnboarding } = useUserOnboardingFlow();
  const { ONBOARDING_PAYMENT_SUCCESS } = useOnboardingScreens();
  const { mutateAsync: acceptAgreements } = useAcceptAgreements();
  const { trackSignUpCompleted } = useOnboardingFunnelEvents({
    resolveBillAmount: true,
    resolvePaymentMethod: true,
  });

  const attempt = async (action: () => unknown) => {
    try {
      await action();
    } catch (error) {
      logger.error('What follows a payment has failed', undefined, error);
    }
  };

  return () => {
    const now = new Date().toISOString().slice(0, TIMESTAMP_LENGTH);
    void attempt(() =>
      logEvent(Analytics.Events.ACCEPT_OFFER_SUCCESS, { flow, autopay: isAutopayOn }),
    );
    void attempt(() =>
      setUserProperty?.(Analytics.UserProperties.ONBOARDING_COMPLETION_TIMESTAMP, now),
    );
    if (isOnboarding) void attempt(trackSignUpCompleted);
    void attempt(() => acceptAgreements({ data: { agreements: agreementTypes, categoryType } }));
    router.push({
      pathname: ONBOARDING_PAYMENT_SUCCESS,
      params: { paymentAmount: String(dueTodayCents), isLoan: String(isLoan) },
    });
  };
}
