/*
 * Guards the reapply routes and sets up what their screens share. `InHomeOf` wraps the inner
 * component, which admits the user, reads the landlord's progress and builds the step list from
 * it. Only when those reads are ready does the stack mount, inside the flow and step providers it
 * depends on. Until then `PageNotLoaded` stands in and receives the unread queries.
 */
import { useLandlordProgress } from '@qvo/features/landlord/useLandlordProgress';
import { ForceRedirectContainer } from '@qvo/navigation/ForceRedirectContainer';
import { InHomeOf } from '@qvo/navigation/InHomeOf';
import { OnboardingNavigationProvider } from '@qvo/navigation/onboarding/OnboardingNavigationProvider';
import { buildStepList } from '@qvo/navigation/onboarding/steps';
import { Redirect } from '@qvo/navigation/Redirect';
import { NavigationFlow, Screens } from '@qvo/navigation/types';
import { PageNotLoaded } from '@qvo/providers/api/NotLoaded';
import { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';
import { P2PConnectionStatusFlow } from '@qvo/providers/api/codegen/schemas/p2PConnectionStatusFlow';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import {
  UserOnboardingFlow,
  UserOnboardingFlowProvider,
} from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { useIsReadyOnce } from '@qvo/utils/useIsReadyOnce';

import { ReapplyStack } from './ReapplyStack';

const { SELECT_PROPERTY, ESTIMATE_RENT, CREDIT_CHECK, SCHEDULE_REPAYMENT, ACCEPT_OFFER } =
  OnboardingStepStep;

/**
 * Kept outside the component so that the prop is the same array on each render.
 */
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

/**
 * A component of its own, so that its hooks run below `InHomeOf`.
 */
function Reapply() {
  const isRent = useProduct().categoryType === ProductConnectionCategoryType.SPLIT_RENT;
  // A denial leads back to another product in use, but its page stays until it is left.
  const wasAdmitted = useIsReadyOnce(isRent);
  const { isLandlordInvited, isReady, unread } = useLandlordProgress(
    P2PConnectionStatusFlow.REAPPLY,
  );
  // The list depends on `isLandlordInvited`, which is why the stack waits for `isReady`: it would
  // otherwise start with steps that may change under it. The landlord's part belongs after the
  // credit check and before the repayment schedule.
  const steps = buildStepList({
    beforeLandlord: [SELECT_PROPERTY, ESTIMATE_RENT, CREDIT_CHECK],
    afterLandlord: [SCHEDULE_REPAYMENT, ACCEPT_OFFER],
    isLandlordInvited,
  });

  // This return has to stay below the hooks, which must run in the same order on each render.
  if (!wasAdmitted) return <Redirect href={Screens.HOME} />;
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
