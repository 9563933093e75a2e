import { useCallback, useState } from 'react';

import { AmplitudeFeatureFlag, useFeatureFlag } from '@qvo/experimentation';
import type { OnboardingStatus, OnboardingStep } from '@qvo/providers/api/codegen/models';
import { BillerConnectionBillerType } from '@qvo/providers/api/codegen/schemas/billerConnectionBillerType';
import { OnboardingStepStatus } from '@qvo/providers/api/codegen/schemas/onboardingStepStatus';
import { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import { useOnboardingStatus } from '@qvo/providers/api/hooks/useOnboardingStatus';
import useProductConnection from '@qvo/providers/api/hooks/useProductConnection';
import {
  UserOnboardingFlow,
  useUserOnboardingFlow,
} from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { useProduct } from '@qvo/providers/product/ProductProvider';

import {
  insertStepIntoArray,
  removeStepFromArray,
  resetSteps,
  toStepUpSteps,
  withoutLoanSteps,
} from './steps';
import type { CompletedSteps } from './useOnboardingNavigationFunctions';

const {
  ACCEPT_OFFER,
  CREDIT_CHECK,
  ESTIMATE_RENT,
  P2P_PROPERTY_CONFIRMATION,
  SCHEDULE_REPAYMENT,
  SELECT_PROPERTY,
} = OnboardingStepStep;
const { ORVA_VOZEZARE, P2P } = BillerConnectionBillerType;

/** The server's list may hold a credit check and a schedule, for which a relink has no screen. */
const getStepsOfAProperty = (flow: UserOnboardingFlow) =>
  flow === UserOnboardingFlow.RELINK
    ? [ESTIMATE_RENT, P2P_PROPERTY_CONFIRMATION]
    : [ESTIMATE_RENT, CREDIT_CHECK, P2P_PROPERTY_CONFIRMATION, SCHEDULE_REPAYMENT];

/** The renter still has to review the landlord's changes, even after accepting. */
const completeUnlessLandlord = (entry: OnboardingStep): OnboardingStep =>
  entry.step === P2P_PROPERTY_CONFIRMATION
    ? entry
    : { ...entry, status: OnboardingStepStatus.COMPLETE };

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

  const isMoveInV2 = useFeatureFlag(AmplitudeFeatureFlag.MoveInV2);
  const isMoveIn = useProduct().categoryType === ProductConnectionCategoryType.MOVE_IN;
  const toOwnSteps = (all: OnboardingStep[]) => {
    if (isStepUp) return toStepUpSteps(all);
    return isMoveIn && !isMoveInV2 ? withoutLoanSteps(all) : all;
  };

  const [steps, setSteps] = useState(initialSteps);
  const [lastStatus, setLastStatus] = useState<OnboardingStatus>();
  if (isServerAsked && data && data !== lastStatus) {
    setLastStatus(data);
    setSteps(data.steps && toOwnSteps(data.steps));
  }

  const isLocalList = Boolean(initialSteps);
  const onStepsCompleted = useCallback(
    async ({ allSteps, completedSteps }: CompletedSteps) => {
      const replaceSteps = (next: OnboardingStep[]) => allSteps.splice(0, Infinity, ...next);
      const isOnboarding = userOnboardingFlow === UserOnboardingFlow.ONBOARDING;

      if (completedSteps.includes(SELECT_PROPERTY)) {
        const newBillerType = (await refetchConnection())?.billerConnection?.billerType;
        const hasLandlordStep = allSteps.some(({ step }) => step === P2P_PROPERTY_CONFIRMATION);
        // A list that the app tracks must lose the landlord step for a direct property too.
        const isLandlordLeft = isOnboarding
          ? billerType === P2P && newBillerType === ORVA_VOZEZARE
          : (billerType === P2P || hasLandlordStep) &&
            Boolean(newBillerType) &&
            newBillerType !== P2P;

        // The rent, the decision and the landlord's confirmation were for the previous property.
        if (isLocalList)
          replaceSteps(resetSteps(allSteps, getStepsOfAProperty(userOnboardingFlow)));
        else if (isLandlordLeft) replaceSteps(resetSteps(allSteps, [CREDIT_CHECK, ESTIMATE_RENT]));

        const stepUpStatus = isStepUp ? await refetchStatus() : undefined;
        if (stepUpStatus?.isSuccess && stepUpStatus.data.steps) {
          replaceSteps(toStepUpSteps(stepUpStatus.data.steps));
        } else if (isOnboarding) {
          if (isLandlordLeft || newBillerType === P2P) await refetchStatus();
        } else if (isLandlordLeft && hasLandlordStep) {
          removeStepFromArray(allSteps, P2P_PROPERTY_CONFIRMATION);
        } else if (newBillerType === P2P && !hasLandlordStep) {
          const before = STEPS_BEFORE_LANDLORD[userOnboardingFlow];
          if (before) insertStepIntoArray(allSteps, P2P_PROPERTY_CONFIRMATION, before);
        }
      }
      // A link can open the last screen directly, and an accepted offer must not start over.
      if (isLocalList && completedSteps.includes(ACCEPT_OFFER)) {
        replaceSteps(allSteps.map(completeUnlessLandlord));
      }
      setSteps(allSteps);
    },
    [billerType, refetchConnection, refetchStatus, userOnboardingFlow, isStepUp, isLocalList],
  );

  return { steps, setSteps, onStepsCompleted };
}
