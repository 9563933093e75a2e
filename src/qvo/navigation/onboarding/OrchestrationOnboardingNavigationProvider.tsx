/*
 * Reads the step list of an onboarding from the server, keeps it in the query cache and passes it
 * on through context, along with functions that walk through it. The displayed values come from
 * the last render's data, while the functions read the cache or fetch again, so they can run right
 * after a step was marked. Completing a step first renews the list, then gives it to the walk
 * functions with a callback that writes the completed steps back to the cache.
 */
import { useQueryClient } from '@tanstack/react-query';
import { useMemo, useState, type ReactNode } from 'react';

import {
  getGetOnboardingFlowStatusQueryKey,
  useGetOnboardingFlowStatus,
} from '@qvo/providers/api/codegen/account/account';
import { PageNotLoaded } from '@qvo/providers/api/NotLoaded';
import type { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { useUserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { getUnanswered } from '@qvo/providers/api/reads';
import { getLogger } from '@qvo/utils/logger';

import { InitialRouteHandler } from './InitialRouteHandler';
import {
  OrchestrationOnboardingNavigationContext,
  type NavigateToMap,
  type OnboardingNavigationValue,
  type StepScreenMap,
} from './onboardingNavigation';
import { findUnfinishedStep, getProgress, isComplete } from './steps';
import {
  useOnboardingNavigationFunctions,
  type CompletedSteps,
} from './useOnboardingNavigationFunctions';

interface Props {
  stepScreenMap: StepScreenMap;
  /**
   * Sent with the status request; without it the request has no params.
   */
  categoryType?: ProductConnectionCategoryType;
  /** Called when every step is found to be done. */
  onComplete?: () => void;
  errorFallbackScreen: string;
  /** The screen for users who are resuming. */
  resumeScreen: string;
  navigateToScreenMap?: NavigateToMap;
  children: ReactNode;
}

const logger = getLogger('OrchestrationOnboardingNavigationProvider');

/** Navigates through an onboarding whose steps the server tracks. */
export function OrchestrationOnboardingNavigationProvider({
  stepScreenMap,
  categoryType,
  onComplete,
  errorFallbackScreen,
  resumeScreen,
  navigateToScreenMap,
  children,
}: Props) {
  const queryClient = useQueryClient();
  const { userOnboardingFlow } = useUserOnboardingFlow();
  const walk = useOnboardingNavigationFunctions({ userOnboardingFlow, stepScreenMap });
  const [hasCompletedOnboarding, setHasCompletedOnboarding] = useState(false);

  // The functions below depend on params, so a new object on each render would rebuild them and
  // the whole context value.
  const params = useMemo(() => categoryType && { categoryType }, [categoryType]);
  const status = useGetOnboardingFlowStatus(params, { query: { retryOnMount: true } });
  const { data, isPending, refetch } = status;
  // What was lost is read again. Only a refusal of the server ends the sign-up.
  const unread = getUnanswered(status);
  const isError = status.isError && unread.length === 0;

  const functions = useMemo(() => {
    // Reads, writes and invalidations below share this key, which must be the one that
    // useGetOnboardingFlowStatus uses for the same params.
    const queryKey = getGetOnboardingFlowStatusQueryKey(params);
    // The cache is ahead of the last render when a step has just been marked.
    const getSteps = () => queryClient.getQueryData(queryKey)?.steps;
    // A key normally also matches longer keys that begin with it; `exact` limits this to the one
    // status entry.
    const invalidate = () => queryClient.invalidateQueries({ queryKey, exact: true });
    // A failed refetch resolves rather than rejects, so the steps are then those of the last good
    // data, or undefined if there was none.
    const renewSteps = async () => {
      await invalidate();
      return (await refetch()).data?.steps;
    };
    /** The server may lag behind, and the user must not be sent back to what is done. */
    const onStepsCompleted = async ({ allSteps }: CompletedSteps) => {
      // Without a cached status the updater returns undefined, which leaves the cache untouched.
      queryClient.setQueryData(queryKey, (status) => status && { ...status, steps: allSteps });
    };

    return {
      completeStep: async (stepToMarkAsComplete, options) =>
        walk.completeStep({
          allSteps: await renewSteps(),
          stepToMarkAsComplete,
          onStepsCompleted,
          ...options,
        }),
      completeSteps: async (stepsToMarkAsComplete, options) =>
        walk.completeSteps({
          allSteps: await renewSteps(),
          stepsToMarkAsComplete,
          onStepsCompleted,
          ...options,
        }),
      // Resuming fetches nothing: it goes by the cached steps, including those marked by
      // onStepsCompleted.
      resume: (options) => walk.resume(getSteps(), options),
      resumeFromBeginning: (options) => walk.resumeFromBeginning(getSteps(), options),
      // The server owns the steps, so a reset only reads them again and takes no list of steps.
      resetSteps: () => void renewSteps(),
      resetToScreen: () => logger.debug('resetToScreen is a no-op in the orchestration provider.'),
      getOnboardingStepStatus: (id) => getSteps()?.find(({ step }) => step === id)?.status,
      completeOnboarding: async () => {
        await invalidate();
        // Without a cached list nothing counts as done, whereas an empty list does, since `every`
        // holds for it.
        const isDone = getSteps()?.every(isComplete) ?? false;
        if (isDone) {
          logger.info('All steps complete.');
          onComplete?.();
        }
        // Also set when a step is left, so a later call can turn the flag back to false.
        setHasCompletedOnboarding(isDone);
      },
    } satisfies Partial<OnboardingNavigationValue>;
  }, [queryClient, params, refetch, walk, onComplete]);

  const value = useMemo(() => {
    // Before the first answer all three are undefined. Later, the step that the server names wins;
    // if it names none, or one that is not in the list, findUnfinishedStep chooses.
    const { steps, currentStep, navigateTo } = data ?? {};
    return {
      ...functions,
      hasCompletedOnboarding,
      currentStep: steps?.find(({ step }) => step === currentStep) ?? findUnfinishedStep(steps),
      progress: getProgress(steps),
      isPending,
      isError,
      errorFallbackScreen,
      steps,
      stepScreenMap,
      categoryType,
      navigateToMap: navigateToScreenMap,
      navigateTo,
    };
  }, [
    functions,
    data,
    hasCompletedOnboarding,
    isPending,
    isError,
    errorFallbackScreen,
    stepScreenMap,
    categoryType,
    navigateToScreenMap,
  ]);

  return (
    <OrchestrationOnboardingNavigationContext.Provider value={value}>
      <InitialRouteHandler fallback={resumeScreen} loading={<PageNotLoaded reads={unread} />}>
        {children}
      </InitialRouteHandler>
    </OrchestrationOnboardingNavigationContext.Provider>
  );
}

/**
 * A second name for the same component, used by SplitRentOnboardingNavigationProvider.
 */
export { OrchestrationOnboardingNavigationProvider as OnboardingNavigationProviderV2 };
