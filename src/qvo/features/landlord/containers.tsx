import type { ComponentProps } from 'react';

import { useOnboardingPrefills } from '@qvo/features/onboarding/OnboardingPrefillsProvider';
import { usePropertyTree } from '@qvo/features/property/usePropertyTree';
import { useConnectionBeingLeft } from '@qvo/features/relink/useConnectionBeingLeft';
import { useReviewAccount } from '@qvo/features/rentPortal/useReviewAccount';
import { OnboardingRedirectContainer } from '@qvo/navigation/onboarding/OnboardingRedirectContainer';
import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';
import { RiskOfferOfferState } from '@qvo/providers/api/codegen/schemas/riskOfferOfferState';
import { useUserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';

import { P2PIntroPage } from './P2PIntroPage';
import { P2PPropertyConfirmation } from './P2PPropertyConfirmation';
import { SetUpPropertyPage } from './SetUpPropertyPage';
import { useLandlordScreens } from './useLandlordScreens';
import { WaitingForPropertyToConfirmPage } from './WaitingForPropertyToConfirmPage';

// Reapply, step-up and relink mount these too: each picks its routes and events by the current flow.

const { CREATE_ACCOUNT, SELECT_PROPERTY, ESTIMATE_RENT, P2P_PROPERTY_CONFIRMATION } =
  OnboardingStepStep;

/** Applies the rules of a first application, which the other trees do not have. */
const OnboardingOnly = (props: ComponentProps<typeof OnboardingRedirectContainer>) =>
  useUserOnboardingFlow().isOnboarding ? (
    <OnboardingRedirectContainer {...props} />
  ) : (
    props.children
  );

export function OnboardingP2pIntroContainer() {
  const { analyticsFlow, analyticsOperation } = usePropertyTree();
  const { isRelink } = useUserOnboardingFlow();
  const { isExperienceEnabled } = useOnboardingPrefills();
  const { ONBOARDING_QUICK_START, ONBOARDING_CREATE_ACCOUNT } = useOnboardingScreens();
  const reviewAccount = useReviewAccount(
    isExperienceEnabled ? ONBOARDING_QUICK_START : ONBOARDING_CREATE_ACCOUNT,
  );
  return (
    <OnboardingOnly
      steps={[...(isExperienceEnabled ? [CREATE_ACCOUNT] : []), SELECT_PROPERTY, ESTIMATE_RENT]}
    >
      <P2PIntroPage
        analyticsFlow={isRelink ? 'relink' : analyticsFlow}
        analyticsOperation={analyticsOperation}
        relinkAddress={useAddressToLeave()}
        navigateForBillConnectFailedPrimaryButtonClicked={reviewAccount}
      />
    </OnboardingOnly>
  );
}

function useAddressToLeave(): string | undefined {
  const { isRelink } = useUserOnboardingFlow();
  const { addressLine1, addressLine2 } = useConnectionBeingLeft()?.billerAddress ?? {};
  return isRelink ? [addressLine1, addressLine2].filter(Boolean).join(', ') : undefined;
}

export const OnboardingSetUpPropertyContainer = () => (
  <OnboardingOnly steps={[]} requiredOfferState={RiskOfferOfferState.APPROVED}>
    <SetUpPropertyPage />
  </OnboardingOnly>
);

export const OnboardingWaitingForPropertyToConfirmContainer = () => (
  <OnboardingOnly
    steps={[P2P_PROPERTY_CONFIRMATION]}
    requiredOfferState={RiskOfferOfferState.APPROVED}
  >
    <WaitingForPropertyToConfirmPage />
  </OnboardingOnly>
);

export function P2PPropertyConfirmationContainer() {
  const { approved, waiting, accept, setUp } = useLandlordScreens();
  return (
    <P2PPropertyConfirmation
      approvedScreen={approved}
      waitingForPropertyScreen={waiting}
      propertyAcceptScreen={accept}
      invitePropertySetUpScreen={setUp}
    />
  );
}
