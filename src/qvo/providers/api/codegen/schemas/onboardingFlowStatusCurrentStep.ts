/*
 * The current step is drawn from the shared onboarding steps.
 */
import { OnboardingStepStep } from './onboardingStepStep';

export const OnboardingFlowStatusCurrentStep = OnboardingStepStep;
export type OnboardingFlowStatusCurrentStep = OnboardingStepStep;
