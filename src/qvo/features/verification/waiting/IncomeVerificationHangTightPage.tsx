/*
 * Waits for an income decision and replaces the page once there is one. Each poll result goes
 * through judgeIncomeEvaluation, whose verdict either keeps the page waiting, runs the approved
 * move or selects one of three screens. A timeout and the app leaving the foreground both lead to
 * the longer-wait screen. All these exits go through the leave function returned by the polling
 * hook.
 */
import { Analytics } from '@varno/analytics';
import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { AppState } from 'react-native';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { HangTightScreen } from '@qvo/features/credit/HangTightScreen';
import { router } from '@qvo/navigation/router';
import { useUserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { getLogger } from '@qvo/utils/logger';

import { judgeIncomeEvaluation } from './judgeIncomeEvaluation';
import { useApprovedMove, useDecisionPolling, type Evaluation } from './useDecisionPolling';

interface Props {
  /** Replaces the default waiting content. */
  children?: ReactNode;
  deniedScreen: string;
  manualReviewScreen: string;
  justALittleLongerScreen: string;
  techIssueScreen: string;
  /** In milliseconds. */
  pollingInterval?: number;
  pageTimeoutDuration?: number;
}

const {
  IV_CONTINUE_EVALUATION_FAILURE,
  IV_CONTINUE_EVALUATION_SUCCESS,
  IV_WAITING_OFFER_USER_IS_LEAVING,
} = Analytics.Events;

const logger = getLogger('IncomeVerificationHangTightPage');

/** Polls for the income decision. Gives up on a timeout or when the user leaves the app. */
export function IncomeVerificationHangTightPage({
  children = <HangTightScreen translationNamespace="incomeVerificationHangTight" />,
  deniedScreen,
  manualReviewScreen,
  justALittleLongerScreen,
  techIssueScreen,
  pollingInterval = 5_000,
  pageTimeoutDuration = 30_000,
}: Props) {
  const { logEvent } = useAnalytics();
  const { userOnboardingFlow } = useUserOnboardingFlow();
  const moveOn = useApprovedMove();

  // Logs success for each result, even one judged 'wait', because the event records the poll and
  // not the decision.
  const onResult = (evaluation: Evaluation) => {
    void logEvent(IV_CONTINUE_EVALUATION_SUCCESS, { userOnboardingFlow });
    const verdict = judgeIncomeEvaluation(evaluation);
    if (verdict === 'wait') return;
    const { instruction, riskOffer } = evaluation;
    logger.info('IV: New relevant data received.', {
      verdict,
      instruction,
      offerState: riskOffer?.offerState,
    });
    if (verdict === 'approved') {
      leave(() => void moveOn());
      return;
    }
    // With 'wait' and 'approved' already handled, the remaining verdicts are the keys here. For
    // example, 'denied' yields deniedScreen. A new verdict needs its own entry, or the lookup has
    // no screen to give.
    const screen = {
      denied: deniedScreen,
      manualReview: manualReviewScreen,
      techIssue: techIssueScreen,
    }[verdict];
    leave(() => router.replace(screen));
  };

  const { leave } = useDecisionPolling({
    pollingInterval,
    pageTimeoutDuration,
    onResult,
    // Only records the error: the waiting content stays up and no modal opens.
    onFailure: (error) => {
      void logEvent(IV_CONTINUE_EVALUATION_FAILURE, { userOnboardingFlow });
      logger.error('IV: Error polling ContinueEvaluation', undefined, error);
    },
    onTimeout: () => {
      logger.info('IV: Income verification polling page timeout reached.');
      leave(() => router.replace(justALittleLongerScreen));
    },
  });

  // The event is logged inside the callback given to leave, so it is tied to this exit being
  // carried out and not to each app state change.
  useAppLeft(() =>
    leave(() => {
      void logEvent(IV_WAITING_OFFER_USER_IS_LEAVING, { userOnboardingFlow });
      router.replace(justALittleLongerScreen);
    }),
  );

  return children;
}

/** Calls back when the app leaves the foreground, unless the screen mounted in the background. */
function useAppLeft(onLeave: () => void) {
  // Captured once at mount. If it starts false, it stays false after the app comes to the
  // foreground, so a later departure does not call back either.
  const [wasActive] = useState(() => AppState.currentState === 'active');
  // Lets the listener run the latest onLeave without listing it as a dependency. Otherwise the new
  // closure made on each render would force a resubscription.
  const handleLeave = useEffectEvent(onLeave);
  useEffect(() => {
    if (!wasActive) return undefined;
    const subscription = AppState.addEventListener('change', (state) => {
      // Counts 'inactive' as well as 'background', so passing through both can call back twice
      // during one departure.
      if (state !== 'active') handleLeave();
    });
    // Removes the listener on unmount, so a page that is gone no longer reacts to app state
    // changes.
    return () => subscription.remove();
  }, [wasActive]);
}
