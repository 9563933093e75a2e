import { useFocusEffect } from 'expo-router';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';

import { useOnboardingNavigation } from '@qvo/navigation/onboarding/onboardingNavigation';
import { useContinueEvaluation } from '@qvo/providers/api/codegen/account/account';
import type { ResponseOf } from '@qvo/providers/api/codegen/endpoints';
import { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';
import { useProduct } from '@qvo/providers/product/ProductProvider';

import { useApplication } from '../useApplication';

export type Evaluation = ResponseOf<'continueEvaluation'>;

interface Options {
  /** In milliseconds. */
  pollingInterval: number;
  /** In milliseconds since the screen mounted. */
  pageTimeoutDuration: number;
  onResult: (evaluation: Evaluation) => void;
  onFailure: (error: Error) => void;
  onTimeout: () => void;
}

/** Polls the evaluation. After `leave`, no response, timeout or event navigates again. */
export function useDecisionPolling({
  pollingInterval,
  pageTimeoutDuration,
  onResult,
  onFailure,
  onTimeout,
}: Options) {
  const { categoryType } = useProduct();
  const [isPolling, setIsPolling] = useState(true);
  // A disabled query still receives what other observers fetch.
  const isWaiting = useRef(true);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const returnMove = useRef<() => void>(undefined);

  /** Stops polling and navigates. If this screen stays in the stack, returning to it navigates again. */
  const leave = useCallback((move: () => void, moveAfterReturn = move) => {
    if (!isWaiting.current) return;
    isWaiting.current = false;
    clearTimeout(timer.current);
    setIsPolling(false);
    returnMove.current = moveAfterReturn;
    move();
  }, []);

  const giveUp = useEffectEvent(onTimeout);
  useEffect(() => {
    timer.current = setTimeout(() => giveUp(), pageTimeoutDuration);
    return () => clearTimeout(timer.current);
  }, [pageTimeoutDuration]);

  const { status, data, error, dataUpdatedAt, errorUpdatedAt } = useContinueEvaluation(
    { categoryType },
    { query: { enabled: isPolling && Boolean(categoryType), refetchInterval: pollingInterval } },
  );
  const examine = useEffectEvent(() => {
    if (!isWaiting.current) return;
    if (status === 'success') onResult(data ?? {});
    if (status === 'error') onFailure(error);
  });
  // Also runs for a cached response, and for one that repeats the last.
  useEffect(() => examine(), [dataUpdatedAt, errorUpdatedAt]);

  const wasAway = useRef(false);
  useFocusEffect(
    useCallback(() => {
      if (wasAway.current) returnMove.current?.();
      return () => {
        wasAway.current = true;
      };
    }, []),
  );

  return { leave };
}

/** Refetches what the next step shows, then completes the credit check. */
export function useApprovedMove() {
  const { completeStep } = useOnboardingNavigation();
  const { billerAccountPublicId, refetch: refetchAccount } = useAccount();
  const { refetch: refetchPaymentStatus } = usePaymentStatus({ billerAccountPublicId });
  const { refetchOffer } = useApplication();
  return async () => {
    await refetchAccount();
    await refetchPaymentStatus();
    await refetchOffer();
    await completeStep(OnboardingStepStep.CREDIT_CHECK);
  };
}
