/*
 * Connects the landlord pages to onboarding. The intro, set-up and waiting pages are wrapped in
 * OnboardingRedirectContainer with the steps they belong to, and the latter two also require an
 * approved offer. The confirmation route has no such wrapper: it gets its screens from
 * useLandlordScreens and redirects by itself.
 */
import { useOnboardingPrefills } from '@qvo/navigation/onboarding/OnboardingPrefillsProvider';
import { OnboardingRedirectContainer } from '@qvo/navigation/onboarding/OnboardingRedirectContainer';
import { router } from '@qvo/navigation/router';
import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';
import { RiskOfferOfferState } from '@qvo/providers/api/codegen/schemas/riskOfferOfferState';

import { P2PIntroPage } from './P2PIntroPage';
import { P2PPropertyConfirmation } from './P2PPropertyConfirmation';
import { SetUpPropertyPage } from './SetUpPropertyPage';
import { useLandlordScreens } from './useLandlordScreens';
import { WaitingForPropertyToConfirmPage } from './WaitingForPropertyToConfirmPage';

const { CREATE_ACCOUNT, SELECT_PROPERTY, ESTIMATE_RENT, P2P_PROPERTY_CONFIRMATION } =
  OnboardingStepStep;

export function OnboardingP2pIntroContainer() {
  const { isExperienceEnabled } = useOnboardingPrefills();
  const { ONBOARDING_QUICK_START, ONBOARDING_CREATE_ACCOUNT } = useOnboardingScreens();
  // The same switch adds CREATE_ACCOUNT to the steps below. With it on, the steps are
  // CREATE_ACCOUNT, SELECT_PROPERTY and ESTIMATE_RENT and a failed bill connection leads back to
  // the quick start; with it off, the first step is left out.
  const accountScreen = isExperienceEnabled ? ONBOARDING_QUICK_START : ONBOARDING_CREATE_ACCOUNT;
  return (
    <OnboardingRedirectContainer
      steps={[...(isExperienceEnabled ? [CREATE_ACCOUNT] : []), SELECT_PROPERTY, ESTIMATE_RENT]}
    >
      <P2PIntroPage
        analyticsFlow="onboarding"
        analyticsOperation="create"
        navigateForBillConnectFailedPrimaryButtonClicked={() => router.dismissTo(accountScreen)}
      />
    </OnboardingRedirectContainer>
  );
}

/**
 * No step is listed here, so the approved offer is the only condition this container states.
 */
export const OnboardingSetUpPropertyContainer = () => (
  <OnboardingRedirectContainer steps={[]} requiredOfferState={RiskOfferOfferState.APPROVED}>
    <SetUpPropertyPage />
  </OnboardingRedirectContainer>
);

export const OnboardingWaitingForPropertyToConfirmContainer = () => (
  <OnboardingRedirectContainer
    steps={[P2P_PROPERTY_CONFIRMATION]}
    requiredOfferState={RiskOfferOfferState.APPROVED}
  >
    <WaitingForPropertyToConfirmPage />
  </OnboardingRedirectContainer>
);

/**
 * The hook's names differ from the prop names, so match them with care: findLandlordScreen returns
 * these strings as they are.
 */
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
