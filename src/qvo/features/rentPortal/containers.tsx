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
import { OrvaVozezareDDAAddBankScreen } from './OrvaVozezareDDAAddBankScreen';
import { useReviewAccount } from './useReviewAccount';

const { OaAddBankAccountOnboardingClickedAnalyticsEvent } = AnalyticsV2.OnboardingBillConnectEvents;

// One route component for each screen: it serves every tree, and gives the screen what differs there.

export function OrvaVozezareIntroContainer() {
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

export function OrvaVozezareHowItWorksContainer() {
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

export function OrvaVozezareDDAAddBankContainer() {
  const { logEvent } = useAnalytics();
  const { ONBOARDING_HOW_DID_YOU_HEAR_ABOUT_US } = useOnboardingScreens();
  const goOn = () => {
    void logEvent(
      OaAddBankAccountOnboardingClickedAnalyticsEvent({ object_type: ObjectType.GOT_IT }),
    );
    router.push(ONBOARDING_HOW_DID_YOU_HEAR_ABOUT_US);
  };
  return <OrvaVozezareDDAAddBankScreen onProceedButtonClicked={goOn} />;
}
