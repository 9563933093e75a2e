import { AnalyticsV2 } from '@varno/analytics';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { ObjectType } from '@qvo/analytics/eventValues';
import { usePropertyTree } from '@qvo/features/property/usePropertyTree';
import { useOnboardingNavigation } from '@qvo/navigation/onboarding/onboardingNavigation';
import { router } from '@qvo/navigation/router';
import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import { BillStatusServiceIssueCode } from '@qvo/providers/api/codegen/schemas/billStatusServiceIssueCode';
import { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { useUserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';

import { BillConnectOrvaVozezareHowItWorksScreen } from './BillConnectOrvaVozezareHowItWorksScreen';
import { BillConnectOrvaVozezareIntroScreen } from './BillConnectOrvaVozezareIntroScreen';
import { BillConnectOrvaVozezareDDAAddBankPageContainer } from './BillConnectOrvaVozezareDDAAddBankPageContainer';
import { DDANeedHelpExperimentPage } from './DDANeedHelpExperimentPage';
import { useReviewAccount } from './useReviewAccount';

const { OaAddBankAccountOnboardingClickedAnalyticsEvent } = AnalyticsV2.OnboardingBillConnectEvents;

// Reapply, step-up and relink mount these too: each picks its routes and events by the current flow.

export function OnboardingOrvaVozezareIntroContainer() {
  const { analyticsFlow, analyticsOperation } = usePropertyTree();
  const { isOnboarding } = useUserOnboardingFlow();
  const { ONBOARDING_CREATE_ACCOUNT } = useOnboardingScreens();
  return (
    <BillConnectOrvaVozezareIntroScreen
      analyticsFlow={analyticsFlow}
      analyticsOperation={analyticsOperation}
      navigateForBillConnectFailedPrimaryButtonClicked={useReviewAccount(ONBOARDING_CREATE_ACCOUNT)}
      ddaTranslationKeyRoot={isOnboarding ? 'DDA' : 'DDA.relink'}
    />
  );
}

export function OnboardingOrvaVozezareHowItWorksContainer() {
  const { analyticsFlow } = usePropertyTree();
  const { isOnboarding } = useUserOnboardingFlow();
  const { completeStep } = useOnboardingNavigation();
  const showBankAccount = useShowBankAccount();
  return (
    <BillConnectOrvaVozezareHowItWorksScreen
      analyticsFlow={analyticsFlow}
      onProceedButtonClicked={
        isOnboarding ? showBankAccount : () => completeStep(OnboardingStepStep.ACCEPT_OFFER)
      }
    />
  );
}

/** Too late for this month there is nothing to pay yet, and the application ends. */
function useShowBankAccount() {
  const { serviceIssueCode } = useBillStatus();
  const { ONBOARDING_ORVA_VOZEZARE_DDA_ADD_BANK, ONBOARDING_HOW_DID_YOU_HEAR_ABOUT_US } =
    useOnboardingScreens();
  return () => {
    if (serviceIssueCode === BillStatusServiceIssueCode.OA_BP_LATE_ONBOARD) {
      router.push(ONBOARDING_HOW_DID_YOU_HEAR_ABOUT_US);
    } else {
      router.replace(ONBOARDING_ORVA_VOZEZARE_DDA_ADD_BANK);
    }
  };
}

export function OnboardingOrvaVozezareDdaAddBankContainer() {
  const { logEvent } = useAnalytics();
  const { ONBOARDING_HOW_DID_YOU_HEAR_ABOUT_US } = useOnboardingScreens();
  const goOn = () => {
    void logEvent(
      OaAddBankAccountOnboardingClickedAnalyticsEvent({ object_type: ObjectType.GOT_IT }),
    );
    router.push(ONBOARDING_HOW_DID_YOU_HEAR_ABOUT_US);
  };
  return <BillConnectOrvaVozezareDDAAddBankPageContainer onProceedButtonClicked={goOn} />;
}

export const OnboardingOrvaVozezareDDANeedHelpExperiment = () => <DDANeedHelpExperimentPage />;
