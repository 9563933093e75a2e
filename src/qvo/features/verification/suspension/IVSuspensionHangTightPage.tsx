/*
 * Polls the suspension status every 5 seconds and replaces the waiting screen with the first
 * outcome. One effect leaves when the evaluation is completed, the other for the manual review
 * when the time is up or the app goes to the background. Both go through leaveFor, whose ref
 * ignores every call after the first.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { AppState } from 'react-native';

import { HangTightScreen } from '@qvo/features/credit/HangTightScreen';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { VerificationEvaluationInstruction } from '@qvo/providers/api/codegen/schemas/verificationEvaluationInstruction';

import { getOutcomeScreen } from '../ivSuspensionRoute';
import { useSuspensionVerificationStatus } from '../useSuspensionVerificationStatus';

const POLLING_INTERVAL_MS = 5_000;
const TIME_LIMIT_MS = 30_000;

/** Waits up to 30 seconds for a decision. */
export function IVSuspensionHangTightPage() {
  const { instruction, terminalStatus } = useSuspensionVerificationStatus({
    refetchInterval: POLLING_INTERVAL_MS,
  });
  const hasLeft = useRef(false);
  const leaveFor = useEffectEvent((screen: string) => {
    if (hasLeft.current) return;
    hasLeft.current = true;
    router.replace(screen);
  });

  useEffect(() => {
    // Any other instruction keeps the user waiting, even NEEDS_FURTHER_VERIFICATION.
    if (instruction !== VerificationEvaluationInstruction.EVALUATION_COMPLETED) return;
    leaveFor(getOutcomeScreen(terminalStatus));
  }, [instruction, terminalStatus]);

  useEffect(() => {
    const park = () => leaveFor(Screens.IV_SUSPENSION_MANUAL_REVIEW);
    const timer = setTimeout(park, TIME_LIMIT_MS);
    const subscription = AppState.addEventListener('change', (state) => {
      // 'inactive' is ignored, so a brief interruption doesn't end the wait.
      if (state === 'background') park();
    });
    return () => {
      clearTimeout(timer);
      subscription.remove();
    };
  }, []);

  return <HangTightScreen translationNamespace="incomeVerificationHangTight" />;
}
