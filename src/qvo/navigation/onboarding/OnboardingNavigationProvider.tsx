/*
 * Holds the list of onboarding steps and offers the screens one context value to move through it.
 * Each action hands the current list to the shared navigation functions, which get the
 * `onStepsCompleted` callback when steps are finished. The current step and the progress are
 * derived from the same list, so they can't drift apart from it. When the flow is left, the cached
 * queries are refreshed, except in the step-up flow.
 */
import { useQueryClient } from '@tanstack/react-query';
import { usePathname } from 'expo-router';
import { useEffect, useEffectEvent, useMemo, useState, type ReactNode } from 'react';

import { AmplitudeFeatureFlag, useFeatureFlag } from '@qvo/experimentation';
import type { OnboardingStep } from '@qvo/providers/api/codegen/models';
import {
  UserOnboardingFlow,
  useUserOnboardingFlow,
} from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { getLogger } from '@qvo/utils/logger';

import { router } from '../router';
import { Screens } from '../types';
import { useHardwareBack } from '../useHardwareBack';
import {
  LegacyOnboardingNavigationContext,
  type OnboardingNavigationValue,
} from './onboardingNavigation';
import { findUnfinishedStep, getProgress, resetSteps } from './steps';
import { useOnboardingNavigationFunctions } from './useOnboardingNavigationFunctions';
import { useStepInitialScreens } from './useStepInitialScreens';
import { useStepList } from './useStepList';

interface Props {
  children: ReactNode;
  /** The initial steps, instead of the server's. Read once. */
  steps?: OnboardingStep[];
}

const logger = getLogger('OnboardingNavigationProvider');

/** Navigates through a flow whose steps the app tracks itself. */
export function OnboardingNavigationProvider({ children, steps: initialSteps }: Props) {
  const { userOnboardingFlow } = useUserOnboardingFlow();
  const isWebBackNavigation = useFeatureFlag(AmplitudeFeatureFlag.WebBackNavigation);
  const stepScreenMap = useStepInitialScreens();
  const walk = useOnboardingNavigationFunctions({ userOnboardingFlow, stepScreenMap });
  const { steps, setSteps, onStepsCompleted } = useStepList(initialSteps);
  const [hasCompletedOnboarding, setHasCompletedOnboarding] = useState(false);

  // A step back would leave the list behind.
  useHardwareBack(() => {});
  useResetQueriesOnLeave(userOnboardingFlow);

  // The actions close over `steps`, so the value is rebuilt whenever the list changes. Two
  // `completeStep` calls from one render would both start from the same list; `completeSteps`
  // takes several at once.
  const value = useMemo<OnboardingNavigationValue>(() => {
    const completion = { allSteps: steps, onStepsCompleted };
    return {
      completeStep: (stepToMarkAsComplete, options) =>
        walk.completeStep({ ...completion, stepToMarkAsComplete, ...options }),
      completeSteps: (stepsToMarkAsComplete, options) =>
        walk.completeSteps({ ...completion, stepsToMarkAsComplete, ...options }),
      resume: (options) => walk.resume(steps, options),
      resumeFromBeginning: (options) => walk.resumeFromBeginning(steps, options),
      // A list that has not loaded yet stays undefined.
      resetSteps: (only) => setSteps((current) => current && resetSteps(current, only)),
      resetToScreen: (screen) => {
        if (!isWebBackNavigation) router.dismissTo(screen);
      },
      // Undefined means that the list is not there yet or does not contain the step.
      getOnboardingStepStatus: (id) => steps?.find(({ step }) => step === id)?.status,
      // Set by a screen, not derived from the steps, and it stays true until the provider
      // unmounts.
      completeOnboarding: () => setHasCompletedOnboarding(true),
      hasCompletedOnboarding,
      currentStep: findUnfinishedStep(steps),
      progress: getProgress(steps),
    };
  }, [steps, setSteps, onStepsCompleted, walk, isWebBackNavigation, hasCompletedOnboarding]);

  return (
    <LegacyOnboardingNavigationContext.Provider value={value}>
      {children}
    </LegacyOnboardingNavigationContext.Provider>
  );
}

/** The account may have changed during the flow, and no screen may show the stale data. */
function useResetQueriesOnLeave(userOnboardingFlow: UserOnboardingFlow) {
  const queryClient = useQueryClient();
  const pathname = usePathname();
  // An effect event sees the path at the moment of leaving. As a dependency of the effect below,
  // the path would run the cleanup on each change of screen.
  const onLeave = useEffectEvent(() => {
    // A payment's result comes next. With an empty cache, one failed read would replace it.
    if (pathname === Screens.ONBOARDING_BILLS_MAKE_PAYMENT) {
      void queryClient.invalidateQueries();
      return;
    }
    logger.info('Resetting all queries to prevent onboarding steps from being out of sync.');
    void queryClient.resetQueries();
  });
  // The cleanup runs on unmount and also when the user's flow changes, including a change to the
  // step-up.
  useEffect(() => {
    if (userOnboardingFlow === UserOnboardingFlow.STEP_UP) return undefined;
    return () => onLeave();
  }, [userOnboardingFlow]);
}
