import { AnalyticsV2 } from '@varno/analytics';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { useBusyUntilAway } from '@qvo/features/property/useBusyUntilAway';
import { useOnboardingNavigation } from '@qvo/navigation/onboarding/onboardingNavigation';
import { router } from '@qvo/navigation/router';
import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import { BillerConnectionBillerType } from '@qvo/providers/api/codegen/schemas/billerConnectionBillerType';
import { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useUserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';

import type { ConfirmedRental } from './useConfirmedRental';

const { P2pPropertyFinishedSignupGenericCtaClickedAnalyticsEvent } =
  AnalyticsV2.OnboardingP2PEvents;

/** Accepts what the landlord has changed, but nothing that the renter has not seen. */
export function useAcceptChanges({ unconfirmed, change }: ConfirmedRental) {
  const { logEvent } = useAnalytics();
  const { userOnboardingFlow: flow, isOnboarding } = useUserOnboardingFlow();
  const { billerAccountPublicId = '', billerType } = useAccount();
  const { ONBOARDING_APPROVED_REMINDER } = useOnboardingScreens();
  const { completeStep } = useOnboardingNavigation();
  const { openErrorModal } = useCommonModal();
  const { isBusy, run } = useBusyUntilAway();

  const { data, isLoading, unconfirmedChangesError: error, refetch } = unconfirmed;
  const isUnread = billerType === BillerConnectionBillerType.P2P && !data;

  const confirm = (issueIds: string[]) =>
    new Promise<boolean>((resolve) =>
      unconfirmed.confirmUnconfirmedChanges(
        { pathParams: { billerAccountPublicId }, data: { issueIds } },
        { onSuccess: () => resolve(true), onError: () => resolve(false) },
      ),
    );

  const accept = () =>
    run(async () => {
      let known = data;
      if (isUnread) {
        const answer = await refetch();
        if (answer.error) {
          openErrorModal();
          return false;
        }
        known = answer.data;
        // Shown first, and accepted by the next press.
        if (known?.addressChange || known?.rentAmountChange) return false;
      }

      const ids = [known?.addressChange?.id, known?.rentAmountChange?.id];
      if (!(await confirm(ids.filter((id) => id !== undefined)))) {
        openErrorModal();
        return false;
      }
      const { screenType: screen_type } = change;
      void logEvent(
        P2pPropertyFinishedSignupGenericCtaClickedAnalyticsEvent({ screen_type, flow }),
      );
      if (isOnboarding) router.replace(ONBOARDING_APPROVED_REMINDER);
      else await completeStep(OnboardingStepStep.P2P_PROPERTY_CONFIRMATION);
      return true;
    });

  return { isBusy: isBusy || isLoading || (isUnread && !error), accept: () => void accept() };
}
