import { createContext, useContext, useMemo } from 'react';

import type { OnboardingFlowStep, OnboardingStep } from '@qvo/providers/api/codegen/models';
import type { OnboardingFlowStatusNavigateTo } from '@qvo/providers/api/codegen/schemas/onboardingFlowStatusNavigateTo';
import type { OnboardingStepStatus } from '@qvo/providers/api/codegen/schemas/onboardingStepStatus';
import type { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';
import type { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';

import { useHasGoneBack } from '../useHasGoneBack';

/** The first screen of each step. */
export type StepScreenMap = Partial<Record<OnboardingStepStep, string>>;
/** The screens for users whom the server routes out of the normal flow. */
export type NavigateToMap = Partial<Record<OnboardingFlowStatusNavigateTo, string>>;

export interface StepNavigationOptions {
  /** Whether the next screen replaces the current one. */
  replace?: boolean;
  /** Completes the step without moving on if the user has left the screen that asked for it. */
  hasGoneBack?: () => boolean;
}

/** The navigation that every onboarding screen uses. No function rejects; failures are logged. */
export interface OnboardingNavigationValue {
  completeStep: (step: OnboardingStepStep, options?: StepNavigationOptions) => Promise<void>;
  completeSteps: (
    steps: readonly OnboardingStepStep[],
    options?: StepNavigationOptions,
  ) => Promise<void>;
  resume: (options?: StepNavigationOptions) => Promise<void>;
  resumeFromBeginning: (options?: StepNavigationOptions) => Promise<void>;
  resetSteps: (steps?: readonly OnboardingStepStep[]) => void;
  resetToScreen: (screen: string) => void;
  getOnboardingStepStatus: (step: OnboardingStepStep) => OnboardingStepStatus | undefined;
  completeOnboarding: () => void | Promise<void>;
  hasCompletedOnboarding: boolean;
  currentStep?: OnboardingStep;
  /** From 0 to 1. */
  progress: number;
}

/** The extra state of a server-driven onboarding. */
export interface OrchestrationOnboardingNavigationValue extends OnboardingNavigationValue {
  currentStep?: OnboardingFlowStep;
  isPending: boolean;
  /** The server has refused to name the steps. */
  isError: boolean;
  errorFallbackScreen: string;
  steps?: OnboardingFlowStep[];
  stepScreenMap: StepScreenMap;
  categoryType?: ProductConnectionCategoryType;
  navigateToMap?: NavigateToMap;
  navigateTo?: OnboardingFlowStatusNavigateTo;
}

const doNothing = () => {};
const doNothingAsync = async () => {};

export const defaultOnboardingNavigationValue: OnboardingNavigationValue = {
  completeStep: doNothingAsync,
  completeSteps: doNothingAsync,
  resume: doNothingAsync,
  resumeFromBeginning: doNothingAsync,
  resetSteps: doNothing,
  resetToScreen: doNothing,
  getOnboardingStepStatus: () => undefined,
  completeOnboarding: doNothing,
  hasCompletedOnboarding: false,
  progress: 0,
};

export const LegacyOnboardingNavigationContext = createContext(defaultOnboardingNavigationValue);

export const OrchestrationOnboardingNavigationContext = createContext<
  OrchestrationOnboardingNavigationValue | undefined
>(undefined);

export const isOrchestrationContextMounted = (
  value: OrchestrationOnboardingNavigationValue | undefined,
) => value !== undefined;

/** For components that only render inside a server-driven flow. */
export function useOrchestrationOnboardingNavigation(): OrchestrationOnboardingNavigationValue {
  const value = useContext(OrchestrationOnboardingNavigationContext);
  if (!isOrchestrationContextMounted(value)) {
    throw new Error(
      'useOrchestrationOnboardingNavigation must be used within an OrchestrationOnboardingNavigationProvider',
    );
  }
  return value;
}

export function useOnboardingNavigation(): OnboardingNavigationValue {
  const legacy = useContext(LegacyOnboardingNavigationContext);
  const orchestration = useContext(OrchestrationOnboardingNavigationContext);
  const value = isOrchestrationContextMounted(orchestration) ? orchestration : legacy;
  const hasGoneBack = useHasGoneBack();
  return useMemo(
    () => ({
      ...value,
      completeStep: (step, options) => value.completeStep(step, { hasGoneBack, ...options }),
      completeSteps: (steps, options) => value.completeSteps(steps, { hasGoneBack, ...options }),
    }),
    [value, hasGoneBack],
  );
}
