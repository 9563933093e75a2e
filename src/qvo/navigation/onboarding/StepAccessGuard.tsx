import { usePathname } from 'expo-router';
import { useEffect, useEffectEvent, useRef, type ReactNode } from 'react';

import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import type { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';
import { getLogger } from '@qvo/utils/logger';
import { useIsFocused } from '@qvo/utils/useIsFocused';

import { router } from '../router';
import { findReasonToLeave } from './decideStepAccess';
import { useOrchestrationOnboardingNavigation } from './onboardingNavigation';

const logger = getLogger('StepAccessGuard');

interface Props {
  /** The step that the wrapped screens serve. */
  step: OnboardingStepStep;
  children: ReactNode;
}

/** Keeps users on the screens of their current step, and of the steps they may go back to. */
export function StepAccessGuard({ step, children }: Props) {
  const { steps, currentStep, navigateTo, navigateToMap, isPending, resume } =
    useOrchestrationOnboardingNavigation();
  const pathname = usePathname();
  const isFocused = useIsFocused();
  const wasFocused = useRef(false);

  const check = useEffectEvent(() => {
    const isReturning = wasFocused.current;
    wasFocused.current = true;
    if (!steps || step === currentStep?.step) return;
    // The last step has pages after its own completion, and Back from a help page returns to them.
    if (isReturning && !currentStep && step === steps.at(-1)?.step) return;
    const target = navigateTo && navigateToMap?.[navigateTo];
    if (target) {
      if (target !== pathname) router.replace(target);
      return;
    }
    const reason = findReasonToLeave({ step, steps, currentStep });
    if (!reason) return;
    logger.info(`Redirecting: ${reason}`);
    void resume({ replace: true });
  });
  const isReady = isFocused && !isPending && Boolean(steps);
  useEffect(() => {
    if (isReady) check();
  }, [isReady]);

  return isPending ? <FullScreenLoadingSpinner /> : children;
}
