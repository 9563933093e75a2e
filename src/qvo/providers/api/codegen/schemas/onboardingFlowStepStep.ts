/*
 * The same step list also backs the flow's current step.
 */
import { OnboardingStepStep } from './onboardingStepStep';

export const OnboardingFlowStepStep = OnboardingStepStep;
export type OnboardingFlowStepStep = OnboardingStepStep;
