/*
 * Compares the place of the open step in the server's list with that of the current step, and
 * words the first rule that the open step breaks. The later checks rely on the earlier ones having
 * ruled out a step that is unlisted or ahead.
 */
import type { OnboardingFlowStep } from '@qvo/providers/api/codegen/models';
import type { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';

interface StepAccessInput {
  /** The step whose screens are open. */
  step: OnboardingStepStep;
  steps: readonly OnboardingFlowStep[];
  currentStep: OnboardingFlowStep | undefined;
}

/** Returns why the user may not be on a step's screens, or undefined if they may. */
export function findReasonToLeave({
  step,
  steps,
  currentStep,
}: StepAccessInput): string | undefined {
  const current = `"${currentStep?.step}"`;
  const rendered = `"${step}"`;
  const renderedIndex = steps.findIndex((each) => each.step === step);
  // Without a current step this is -1, so every listed step counts as ahead.
  const currentIndex = steps.findIndex((each) => each.step === currentStep?.step);

  if (renderedIndex < 0) {
    return `rendered step ${rendered} not found in steps list. Resuming to current step ${current}.`;
  }
  if (renderedIndex > currentIndex) {
    return `rendered step ${rendered} (index ${renderedIndex}) is ahead of in-progress step ${current} (index ${currentIndex}).`;
  }
  if (renderedIndex === currentIndex - 1 && !currentStep?.canGoBack) {
    return `rendered step ${rendered} is one step behind in-progress step ${current} but back navigation is disabled.`;
  }
  // With the open step at index 0 and the current one at 2, steps 1 and 2 must both allow going
  // back. For the current step itself the slice is empty and nothing blocks.
  const blocking = steps
    .slice(renderedIndex + 1, currentIndex + 1)
    .find(({ canGoBack }) => !canGoBack);
  return (
    blocking &&
    `cannot navigate back from in-progress step ${current} to rendered step ${rendered} — intermediate step "${blocking.step}" disallows back navigation.`
  );
}
