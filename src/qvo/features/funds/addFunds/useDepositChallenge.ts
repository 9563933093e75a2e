/*
 * Gives the deposit form one interface over two ways of running a bank challenge, chosen by a
 * feature flag. start launches the chosen one, end reports how the webview closed, and the
 * returned flags drive the modal. Either way the finished challenge reaches the caller's
 * onComplete.
 */
import { LaunchDarklyFeatureFlag, useFeatureFlag } from '@qvo/experimentation';
import { useChallengeHandOff } from '@qvo/features/paymentMethods/useChallengeHandOff';
import { useThreeDSecure, type ChallengedPayment } from '@qvo/features/payments/useThreeDSecure';
import type { ThreeDSecureChallenge } from '@qvo/providers/api/codegen/models';

/** Runs the bank's challenge through the shared hook or, with its flag off, the card forms' hand-off. */
export function useDepositChallenge({ lock, onComplete }: ChallengedPayment) {
  const usesSharedHook = useFeatureFlag(LaunchDarklyFeatureFlag.ThreeDSecureHookConsolidation);
  // Both hooks are called on every render, as React requires; the flag decides which one start
  // feeds.
  const shared = useThreeDSecure({ lock, onComplete, enabled: usesSharedHook });

  // The hand-off carries the id along with the URL, so completion can run under the lock and open
  // the outcome itself. Comparing with true turns whatever the outcome function returns into a
  // plain boolean.
  const handOff = useChallengeHandOff<{ url: string; authId: number }>({
    onComplete: ({ authId }) =>
      void lock.run(async (send) => (await onComplete(authId, send))() === true, {
        isRepeat: true,
      }),
    onAbandon: () => {},
  });

  /** False for a challenge that cannot run because its URL or its id is missing. */
  const start = (response: ThreeDSecureChallenge): boolean => {
    if (usesSharedHook) return shared.handle3DSResponse(response);
    const { stripeChallengeUrl: url, stripe3dsAuthId: authId } = response;
    if (!url || !authId) return false;
    handOff.start({ url, authId });
    return true;
  };

  const end = (isCompleted: boolean) => {
    if (!usesSharedHook) return handOff.end(isCompleted);
    shared.setIs3DSWebviewComplete(isCompleted);
    shared.closeWebview();
  };

  // Only the chosen hook is ever started, so the other adds nothing to these combined flags. The
  // URL has to be picked by the flag instead.
  return {
    start,
    end,
    isRunning: shared.isProcessing || handOff.isRunning,
    isModalVisible: shared.isModalVisible || handOff.stage !== undefined,
    showsWebview: shared.showWebview || handOff.stage === 'challenge',
    url: usesSharedHook ? shared.threeDSUrl : handOff.url,
  };
}

export type DepositChallenge = ReturnType<typeof useDepositChallenge>;
