import { useCallback, useState } from 'react';

import type { OnboardingStatus, OnboardingStep } from '@qvo/providers/api/codegen/models';
import { BillerConnectionBillerType } from '@qvo/providers/api/codegen/schemas/billerConnectionBillerType';
import { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import { useOnboardingStatus } from '@qvo/providers/api/hooks/useOnboardingStatus';
import useProductConnection from '@qvo/providers/api/hooks/useProductConnection';
import {
  UserOnboardingFlow,
  useUserOnboardingFlow,
} from '@qvo/providers/api/hooks/useUserOnboardingFlow';

import { insertStepIntoArray, removeStepFromArray, resetSteps, toStepUpSteps } from './steps';
import type { CompletedSteps } from './useOnboardingNavigationFunctions';

const { CREDIT_CHECK, ESTIMATE_RENT, P2P_PROPERTY_CONFIRMATION, SELECT_PROPERTY } =
  OnboardingStepStep;
const { ORVA_VOZEZARE, P2P } = BillerConnectionBillerType;

/** The step before the landlord's confirmation, in the flows whose steps the app tracks. */
const STEPS_BEFORE_LANDLORD: Partial<Record<UserOnboardingFlow, OnboardingStepStep>> = {
  [UserOnboardingFlow.RELINK]: ESTIMATE_RENT,
  [UserOnboardingFlow.REAPPLY]: CREDIT_CHECK,
  // Only when the server's list could not be refetched.
  [UserOnboardingFlow.STEP_UP]: CREDIT_CHECK,
};

/** Holds a flow's steps: the initial ones, or the server's where it has them. */
export function useStepList(initialSteps: OnboardingStep[] | undefined) {
  const { userOnboardingFlow, isStepUp } = useUserOnboardingFlow();
  const { productConnection, refetch: refetchConnection } = useProductConnection(
    ProductConnectionStatus.PENDING,
  );
  const billerType = productConnection?.billerConnection?.billerType;
  const isServerAsked = !initialSteps || billerType === P2P;
  const { data, refetch: refetchStatus } = useOnboardingStatus({ enabled: isServerAsked });

  const [steps, setSteps] = useState(initialSteps);
  const [lastStatus, setLastStatus] = useState<OnboardingStatus>();
  if (isServerAsked && data && data !== lastStatus) {
    setLastStatus(data);
    setSteps(isStepUp && data.steps ? toStepUpSteps(data.steps) : data.steps);
  }

  /** A landlord who is paid directly confirms the rent in a separate step. */
  const onStepsCompleted = useCallback(
    async ({ allSteps, completedSteps }: CompletedSteps) => {
      if (completedSteps.includes(SELECT_PROPERTY)) {
        const newBillerType = (await refetchConnection())?.billerConnection?.billerType;
        const isOnboarding = userOnboardingFlow === UserOnboardingFlow.ONBOARDING;
        const hasLandlordStep = allSteps.some(({ step }) => step === P2P_PROPERTY_CONFIRMATION);
        // A list that the app tracks must lose the landlord step for a direct property too.
        const isLandlordLeft = isOnboarding
          ? billerType === P2P && newBillerType === ORVA_VOZEZARE
          : (billerType === P2P || hasLandlordStep) &&
            Boolean(newBillerType) &&
            newBillerType !== P2P;

        if (isLandlordLeft) {
          allSteps.splice(0, Infinity, ...resetSteps(allSteps, [CREDIT_CHECK, ESTIMATE_RENT]));
        }
        const stepUpStatus = isStepUp ? await refetchStatus() : undefined;
        if (stepUpStatus?.isSuccess && stepUpStatus.data.steps) {
          allSteps.splice(0, Infinity, ...toStepUpSteps(stepUpStatus.data.steps));
        } else if (isOnboarding) {
          if (isLandlordLeft || newBillerType === P2P) await refetchStatus();
        } else if (isLandlordLeft && hasLandlordStep) {
          removeStepFromArray(allSteps, P2P_PROPERTY_CONFIRMATION);
        } else if (newBillerType === P2P && !hasLandlordStep) {
          const before = STEPS_BEFORE_LANDLORD[userOnboardingFlow];
          if (before) insertStepIntoArray(allSteps, P2P_PROPERTY_CONFIRMATION, before);
        }
      }
      setSteps(allSteps);
    },
    [billerType, refetchConnection, refetchStatus, userOnboardingFlow, isStepUp],
  );

  return { steps, setSteps, onStepsCompleted };
}
