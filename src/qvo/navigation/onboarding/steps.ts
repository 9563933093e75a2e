import type { OnboardingStep } from '@qvo/providers/api/codegen/models';
import { OnboardingStepStatus } from '@qvo/providers/api/codegen/schemas/onboardingStepStatus';
import { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';
import { getLogger } from '@qvo/utils/logger';

const logger = getLogger('OnboardingNavigationProvider/utils');

export const isComplete = ({ status }: OnboardingStep) => status === OnboardingStepStatus.COMPLETE;

/** A prefilled step that still needs confirmation is not progress by the user. */
export const hasProgress = (steps: readonly OnboardingStep[] | undefined) =>
  (steps ?? []).some(
    ({ status }) =>
      status !== OnboardingStepStatus.NOT_STARTED &&
      status !== OnboardingStepStatus.NEEDS_CONFIRMATION,
  );

export const findUnfinishedStep = <Step extends OnboardingStep>(steps: readonly Step[] = []) =>
  steps.find((step) => !isComplete(step));

/** From 0 to 1, with the step in progress counted as reached. */
export function getProgress(steps: readonly OnboardingStep[] | undefined): number {
  if (!steps) return 0;
  if (!steps.length) return 1;
  return Math.min((steps.filter(isComplete).length + 1) / steps.length, 1);
}

/** The finished steps that are skipped between the just-completed ones and the next open one. */
export function getIndicesSkipped(
  steps: readonly OnboardingStep[],
  completed: readonly OnboardingStepStep[],
): number[] {
  const done = completed
    .map((id) => steps.findIndex(({ step }) => step === id))
    .filter((index) => index >= 0);
  const start = done.length ? Math.min(...done) : 0;
  const unfinished = steps.findIndex((step) => !isComplete(step));
  const end = unfinished < 0 ? steps.length : unfinished;
  return steps
    .map((_, index) => index)
    .filter((index) => index >= start && index < end && !done.includes(index));
}

/** Marks the steps, or only those named, as still to do. */
export const resetSteps = (
  steps: readonly OnboardingStep[],
  only?: readonly OnboardingStepStep[],
) =>
  steps.map((each) =>
    !only || only.includes(each.step)
      ? { ...each, status: OnboardingStepStatus.NOT_STARTED }
      : each,
  );

interface StepListShape {
  beforeLandlord: readonly OnboardingStepStep[];
  afterLandlord: readonly OnboardingStepStep[];
  isLandlordInvited: boolean;
}

/** The steps of a flow that the app tracks itself: all open, or resumed at an invited landlord. */
export function buildStepList({
  beforeLandlord,
  afterLandlord,
  isLandlordInvited,
}: StepListShape): OnboardingStep[] {
  const { COMPLETE, NOT_STARTED, PENDING } = OnboardingStepStatus;
  const landlordStep = { step: OnboardingStepStep.P2P_PROPERTY_CONFIRMATION, status: PENDING };
  return [
    ...beforeLandlord.map((step) => ({ step, status: isLandlordInvited ? COMPLETE : NOT_STARTED })),
    ...(isLandlordInvited ? [landlordStep] : []),
    ...afterLandlord.map((step) => ({ step, status: NOT_STARTED })),
  ];
}

/** Step-up has no card screen, because the move-in card carries over. An open step would be a dead end. */
export const toStepUpSteps = (steps: readonly OnboardingStep[]) =>
  steps.filter(({ step }) => step !== OnboardingStepStep.SETUP_PAYMENT_METHOD);

/** Without move-in v2 the costs are paid at once, and the pages of a loan send the customer away. */
export const withoutLoanSteps = (steps: readonly OnboardingStep[]): OnboardingStep[] =>
  steps.map((each) =>
    each.step === OnboardingStepStep.CREDIT_CHECK ||
    each.step === OnboardingStepStep.SCHEDULE_REPAYMENT
      ? { ...each, status: OnboardingStepStatus.COMPLETE }
      : each,
  );

export function insertStepIntoArray(
  steps: OnboardingStep[],
  step: OnboardingStepStep,
  after: OnboardingStepStep,
): void {
  const index = steps.findIndex((each) => each.step === after);
  if (index < 0) {
    logger.error(`Unable to insert step ${step} after ${after}. Step ${after} not found.`);
    return;
  }
  steps.splice(index + 1, 0, { step, status: OnboardingStepStatus.NOT_STARTED });
}

export function removeStepFromArray(steps: OnboardingStep[], step: OnboardingStepStep): void {
  const index = steps.findIndex((each) => each.step === step);
  if (index < 0) {
    logger.error(`Unable to remove step ${step}. Step ${step} not found.`);
    return;
  }
  steps.splice(index, 1);
}
