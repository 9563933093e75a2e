/*
 * Opens the shared reapply stack to move-in customers while the feature flag is on, and sends them
 * home otherwise. The layout overrides the product and sets the flow, and `StepUpSteps` below it
 * waits for the onboarding status before it mounts the stack. Both contexts must therefore wrap
 * `StepUpSteps`, since the stack and its screens read them.
 */
import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { AmplitudeFeatureFlag, useExperimentation } from '@qvo/experimentation';
import { ForceRedirectContainer } from '@qvo/navigation/ForceRedirectContainer';
import { OnboardingNavigationProvider } from '@qvo/navigation/onboarding/OnboardingNavigationProvider';
import { Redirect } from '@qvo/navigation/Redirect';
import { Screens } from '@qvo/navigation/types';
import { useHomeScreen } from '@qvo/navigation/useHomeScreen';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { useOnboardingStatus } from '@qvo/providers/api/hooks/useOnboardingStatus';
import {
  UserOnboardingFlow,
  UserOnboardingFlowProvider,
} from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import {
  defaultProductProviderValue,
  ProductContext,
} from '@qvo/providers/product/ProductProvider';
import { useIsReadyOnce } from '@qvo/utils/useIsReadyOnce';

import { ReapplyStack } from './ReapplyStack';

/** The app as a whole is still in move-in, whose screens would otherwise be picked. */
const splitRentProduct = {
  ...defaultProductProviderValue,
  categoryType: ProductConnectionCategoryType.SPLIT_RENT,
};

/** A move-in customer signs up for splitting the rent. */
export function StepUpLayout() {
  const isEnabled = useExperimentation().isFeatureFlagEnabled(
    AmplitudeFeatureFlag.StepUpToSplitRent,
  );
  return (
    <ForceRedirectContainer ifUserShouldNotBeIn={useHomeScreen()}>
      {isEnabled ? (
        <ProductContext value={splitRentProduct}>
          <UserOnboardingFlowProvider value={UserOnboardingFlow.STEP_UP}>
            <StepUpSteps />
          </UserOnboardingFlowProvider>
        </ProductContext>
      ) : (
        <Redirect href={Screens.HOME} />
      )}
    </ForceRedirectContainer>
  );
}

/** The steps come from the server, and no screen can move on without them. */
function StepUpSteps() {
  const { userNeedsToOnboard, isLoading } = useOnboardingStatus();
  // Stays true once reached. A later refetch, or a status that no longer asks for onboarding after
  // the last step, does not unmount the stack and lose the screen the user is on.
  const hasSteps = useIsReadyOnce(userNeedsToOnboard && !isLoading);

  // The spinner covers only the first load. If that ends without steps to do, as after a failed
  // read or for a customer who is already set up, the user goes home.
  if (!hasSteps) return isLoading ? <FullScreenLoadingSpinner /> : <Redirect href={Screens.HOME} />;
  return (
    <OnboardingNavigationProvider>
      <ReapplyStack />
    </OnboardingNavigationProvider>
  );
}
