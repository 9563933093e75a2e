/*
 * Decides what a renter sees at the approval step. Renters outside P2P go straight to
 * ApprovedPage, while P2P renters are routed by the landlord confirmation step and by whether they
 * have seen the approval before.
 */
import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { P2PPropertyConfirmationContainer } from '@qvo/features/landlord/containers';
import { PropertyAcceptPage } from '@qvo/features/landlord/PropertyAcceptPage';
import { OnboardingStepStatus } from '@qvo/providers/api/codegen/schemas/onboardingStepStatus';
import { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';
import { useOnboardingStatus } from '@qvo/providers/api/hooks/useOnboardingStatus';

import { ApprovedPage, type ApprovedPageProps } from './ApprovedPage';
import { useHasSeenApproval } from './useRememberApproval';

/** P2P renters return to this route until their landlord has confirmed. */
function LandlordRoad(props: ApprovedPageProps) {
  // Read once: the page sets the key when it renders, which must not redirect away from it.
  const [hasSeenApproval, , , isLoading] = useHasSeenApproval();
  const { data } = useOnboardingStatus();
  const step = data?.steps?.find(
    (entry) => entry.step === OnboardingStepStep.P2P_PROPERTY_CONFIRMATION,
  );

  if (isLoading) return <FullScreenLoadingSpinner />;
  // Checked before the stored flag, so a confirmed property goes on to acceptance even if the
  // approval was never seen on this device.
  if (step?.status === OnboardingStepStatus.COMPLETE) return <PropertyAcceptPage />;
  if (step?.status === OnboardingStepStatus.PENDING && hasSeenApproval === 'true') {
    return <P2PPropertyConfirmationContainer />;
  }
  // Also the result when the status has no such step or has not loaded, since step is then
  // undefined.
  return <ApprovedPage {...props} />;
}

/**
 * LandlordRoad is a separate component so that its hooks run only for P2P renters.
 */
export const OnboardingApprovedContainer = (props: ApprovedPageProps) =>
  props.isP2P ? <LandlordRoad {...props} /> : <ApprovedPage {...props} />;
