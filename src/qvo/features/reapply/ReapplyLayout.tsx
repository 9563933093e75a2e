import { useLandlordProgress } from '@qvo/features/landlord/useLandlordProgress';
import { ForceRedirectContainer } from '@qvo/navigation/ForceRedirectContainer';
import { InHomeOf } from '@qvo/navigation/InHomeOf';
import { OnboardingNavigationProvider } from '@qvo/navigation/onboarding/OnboardingNavigationProvider';
import { buildStepList } from '@qvo/navigation/onboarding/steps';
import { NavigationFlow } from '@qvo/navigation/types';
import { PageNotLoaded } from '@qvo/providers/api/NotLoaded';
import { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';
import { P2PConnectionStatusFlow } from '@qvo/providers/api/codegen/schemas/p2PConnectionStatusFlow';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import {
  UserOnboardingFlow,
  UserOnboardingFlowProvider,
} from '@qvo/providers/api/hooks/useUserOnboardingFlow';

import { ReapplyStack } from './ReapplyStack';

const { SELECT_PROPERTY, ESTIMATE_RENT, CREDIT_CHECK, SCHEDULE_REPAYMENT, ACCEPT_OFFER } =
  OnboardingStepStep;

const FLOWS_OF_CUSTOMERS = [
  NavigationFlow.HOME,
  NavigationFlow.DENIED_REAPPLY,
  NavigationFlow.P2P_REAPPLY_PROPERTY_CONFIRMATION,
];

/** A customer whose rent application was denied or canceled applies again. */
export const ReapplyLayout = () => (
  <InHomeOf products={[ProductConnectionCategoryType.SPLIT_RENT]} mayHaveEnded>
    <Reapply />
  </InHomeOf>
);

function Reapply() {
  const { isLandlordInvited, isReady, unread } = useLandlordProgress(
    P2PConnectionStatusFlow.REAPPLY,
  );
  const steps = buildStepList({
    beforeLandlord: [SELECT_PROPERTY, ESTIMATE_RENT, CREDIT_CHECK],
    afterLandlord: [SCHEDULE_REPAYMENT, ACCEPT_OFFER],
    isLandlordInvited,
  });

  return (
    <ForceRedirectContainer ifUserShouldNotBeIn={FLOWS_OF_CUSTOMERS}>
      {isReady ? (
        <UserOnboardingFlowProvider value={UserOnboardingFlow.REAPPLY}>
          <OnboardingNavigationProvider steps={steps}>
            <ReapplyStack />
          </OnboardingNavigationProvider>
        </UserOnboardingFlowProvider>
      ) : (
        <PageNotLoaded reads={unread} />
      )}
    </ForceRedirectContainer>
  );
}
