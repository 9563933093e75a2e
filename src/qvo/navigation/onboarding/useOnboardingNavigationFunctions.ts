/*
 * Finds the next open step in an onboarding list and navigates to its screen. completeSteps copies
 * the list, marks steps, lets the caller's callback change the copy and then picks the next step;
 * the resume functions pick one straight away. Given a list, they end in moveTo, which pushes or
 * replaces a screen, stays put, or hands over to leave when there is no step to go to. The
 * functions are memoised and read the screen map and current route from a ref, so they see the
 * latest values even after an await.
 */
import { useQueryClient } from '@tanstack/react-query';
import { Analytics } from '@varno/analytics';
import { usePathname, useSegments } from 'expo-router';
import { useLayoutEffect, useMemo, useRef } from 'react';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { afterCacheRenders } from '@qvo/providers/api/afterCacheRenders';
import { getGetAccountQueryKey } from '@qvo/providers/api/codegen/account/account';
import type { OnboardingStep } from '@qvo/providers/api/codegen/models';
import { OnboardingStepStatus } from '@qvo/providers/api/codegen/schemas/onboardingStepStatus';
import { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';
import { UserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { getLogger } from '@qvo/utils/logger';

import { router } from '../router';
import { Screens } from '../types';
import type { StepNavigationOptions, StepScreenMap } from './onboardingNavigation';
import { findUnfinishedStep, getIndicesSkipped } from './steps';

/**
 * Undefined means not fetched yet and stops the functions with a warning; an empty list means that
 * nothing is left to do.
 */
type Steps = readonly OnboardingStep[] | undefined;

export interface CompletedSteps {
  /** The current list. The next step is picked from it afterwards, so it may still be changed. */
  allSteps: OnboardingStep[];
  completedSteps: readonly OnboardingStepStep[];
}

interface Completion extends StepNavigationOptions {
  allSteps: Steps;
  /**
   * Must change allSteps in place, for example with splice, because the next step is read from
   * that same array. A rejection ends the call before any navigation.
   */
  onStepsCompleted?: (completed: CompletedSteps) => Promise<void>;
}

interface Inputs {
  userOnboardingFlow: UserOnboardingFlow;
  stepScreenMap: StepScreenMap;
}

/** The route after a finished flow. Other flows are redirected once the account has refetched. */
const SCREENS_AFTER: Partial<Record<UserOnboardingFlow, string>> = {
  [UserOnboardingFlow.RELINK]: Screens.SETTINGS_PROPERTY,
  [UserOnboardingFlow.REAPPLY]: Screens.HOME,
  [UserOnboardingFlow.STEP_UP]: Screens.HOME,
};

const logger = getLogger('useOnboardingNavigationFunctions');

/** Walks the user through a list of steps that the caller keeps. */
export function useOnboardingNavigationFunctions({ userOnboardingFlow, stepScreenMap }: Inputs) {
  const { logEvent } = useAnalytics();
  const queryClient = useQueryClient();
  const { openErrorModal } = useCommonModal();
  const pathname = usePathname();
  // Reapply and step-up screens are told apart by their group, which the pathname leaves out.
  const route = `/${useSegments().join('/')}`;
  const latest = useRef({ stepScreenMap, pathname, route });
  // Runs after every commit, so the ref holds what is on screen and not the values of the render
  // that created the functions.
  useLayoutEffect(() => {
    latest.current = { stepScreenMap, pathname, route };
  });

  return useMemo(() => {
    const flow = userOnboardingFlow;

    const logCompleted = (step: OnboardingStepStep, more?: { skipped: true }) =>
      void logEvent(Analytics.Events.USER_FLOW_STEP_COMPLETED, { step, flow, ...more });

    // With four steps of which the first three are complete and the second was just completed,
    // only the third is reported: the range starts at index 1, ends before 3 and leaves out the
    // completed one.
    const reportSkipped = (steps: readonly OnboardingStep[], done: readonly OnboardingStepStep[]) =>
      getIndicesSkipped(steps, done).forEach((index) => {
        const { step } = steps[index]!;
        logger.info(`Skipping ${flow} step ${step}.`);
        logCompleted(step, { skipped: true });
      });

    const leave = async () => {
      logger.info(`Refetching account to verify ${flow} is complete...`);
      const screen = SCREENS_AFTER[flow];
      try {
        const accounts = { queryKey: getGetAccountQueryKey() };
        // By default invalidateQueries swallows refetch errors; throwOnError makes a failure reach
        // the catch block. Flows with an entry in SCREENS_AFTER leave in either case.
        await queryClient.invalidateQueries(accounts, { throwOnError: true });
      } catch (error) {
        logger.error('The account could not be refetched', undefined, error);
        // Nothing will redirect the user, who has to press again.
        if (!screen) openErrorModal();
      }
      if (!screen) return;
      await afterCacheRenders();
      router.dismissTo(screen);
    };

    const moveTo = async (next: OnboardingStep | undefined, options?: StepNavigationOptions) => {
      if (!next) return leave();
      const { step } = next;
      // Asked this late because the user can go back while completeSteps awaits its callback.
      if (options?.hasGoneBack?.()) {
        logger.info(`The user went back. Not navigating to ${flow} step ${step}.`);
        return;
      }
      const screen = latest.current.stepScreenMap[step];
      if (!screen) {
        logger.error(`No screen is associated with ${flow} step ${step}`);
        return;
      }
      // For /reapply/(step-up)/soft-credit-check the pathname is /reapply/soft-credit-check, so
      // only the route built from the segments matches.
      if (screen === latest.current.pathname || screen === latest.current.route) {
        logger.info(
          `Starting ${flow} step ${step}; skipping navigation as we're already on ${screen}!`,
        );
        return;
      }
      logger.info(`Starting ${flow} step ${step}. Navigating to ${screen}...`);
      // SCHEDULE_REPAYMENT takes the place of the screen before it, so going back does not return
      // there.
      const isReplaced = options?.replace || step === OnboardingStepStep.SCHEDULE_REPAYMENT;
      if (isReplaced) router.replace(screen);
      else router.push(screen);
    };

    const completeSteps = async ({
      allSteps,
      stepsToMarkAsComplete,
      onStepsCompleted,
      ...options
    }: Completion & { stepsToMarkAsComplete: readonly OnboardingStepStep[] }) => {
      if (!allSteps) {
        logger.warn(`Unable to proceed with ${flow}. Steps haven't been fetched yet.`);
        return;
      }
      // The caller's array and its records stay unchanged; new records go into the copy.
      const steps = [...allSteps];
      for (const id of stepsToMarkAsComplete) {
        const index = steps.findIndex(({ step }) => step === id);
        const record = steps[index];
        // An id that is not in the list is logged and passed over, while the others are still
        // marked and navigation goes on.
        if (!record) {
          logger.error(
            `User has completed ${flow} step ${id}, but app doesn't have the data to mark it as complete.`,
          );
          continue;
        }
        logger.info(`Completed ${flow} step ${id}.`);
        steps[index] = { ...record, status: OnboardingStepStatus.COMPLETE };
        logCompleted(id);
      }
      // Must come before the two lines below. If the callback reopens ESTIMATE_RENT after a new
      // property, that step is neither reported as skipped nor passed over.
      await onStepsCompleted?.({ allSteps: steps, completedSteps: stepsToMarkAsComplete });
      reportSkipped(steps, stepsToMarkAsComplete);
      await moveTo(findUnfinishedStep(steps), options);
    };

    return {
      completeSteps,
      completeStep: ({
        stepToMarkAsComplete,
        ...completion
      }: Completion & { stepToMarkAsComplete: OnboardingStepStep }) =>
        completeSteps({ ...completion, stepsToMarkAsComplete: [stepToMarkAsComplete] }),
      resume: async (allSteps: Steps, options?: StepNavigationOptions) => {
        if (!allSteps) {
          logger.warn(`Unable to resume ${flow}. Steps haven't been fetched yet.`);
          return;
        }
        // With no step just completed the range starts at index 0, so each finished step before
        // the first open one is reported.
        reportSkipped(allSteps, []);
        await moveTo(findUnfinishedStep(allSteps), options);
      },
      resumeFromBeginning: async (allSteps: Steps, options?: StepNavigationOptions) => {
        if (!allSteps) {
          logger.warn(
            `Unable to resume from the beginning of ${flow}. Steps haven't been fetched yet.`,
          );
          return;
        }
        // Takes the first step whatever its status; an empty list gives undefined, so moveTo
        // leaves the flow.
        await moveTo(allSteps[0], options);
      },
    };
  }, [userOnboardingFlow, logEvent, queryClient, openErrorModal]);
}
