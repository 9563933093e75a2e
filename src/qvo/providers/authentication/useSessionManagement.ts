import { AnalyticsV2 } from '@varno/analytics';
import { useEffect } from 'react';
import { AppState } from 'react-native';
import { useShallow } from 'zustand/shallow';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import {
  AmplitudeFeatureFlag,
  useExperimentation,
  useRiskEvaluate2FAExperiment,
} from '@qvo/experimentation';
import { useIsSessionFailed } from '@qvo/navigation/useIsSessionFailed';
import {
  useEvaluateNewDeviceLogin,
  useGetSession,
} from '@qvo/providers/api/codegen/account/account';
import { OrvaError } from '@qvo/providers/api/errors';
import { useSessionUuidStore } from '@qvo/stores/useSessionUuidStore';
import { getLogger } from '@qvo/utils/logger';

import { useAuthentication } from './AuthenticationContext';
import { useEmailStepUpStore } from './useEmailStepUpStore';
import { useOAuthParams } from './oauth/OAuthParamsProvider';
import { logout } from './utils';

const RETRY_WAITS_MS = [1_000, 3_000];

const { SessionMgmtSessionIdStoredAnalyticsEvent } = AnalyticsV2.SessionManagementEvents;
const logger = getLogger('useSessionManagement');

/** The masked email that has to be confirmed before the server issues a session. */
function getStepUpEmail(error: unknown): string | undefined {
  const email = error instanceof OrvaError ? error.data?.maskedEmail : undefined;
  return typeof email === 'string' && email ? email : undefined;
}

/** Requests the session that all later requests send; the server may require a step-up first. */
export function useSessionManagement() {
  const { logEvent } = useAnalytics();
  const { isFeatureFlagEnabled, isInitialized } = useExperimentation();
  const isFlagOn = isFeatureFlagEnabled(AmplitudeFeatureFlag.ValidateSession);
  const { isRiskEvaluate2FAEnabled: isStepUpPossible } = useRiskEvaluate2FAExperiment();
  const hasOAuthParams = Boolean(useOAuthParams().params);
  const { phoneAuthAttempt } = useAuthentication();
  const hasCompletedPhoneOtp = useEmailStepUpStore((state) => state.hasCompletedPhoneOtp);
  const {
    hasHydrated,
    sessionUuid,
    emailStepUp,
    isValidateSessionEnabled,
    setSessionUuid,
    setEmailStepUp,
    setIsValidateSessionEnabled,
  } = useSessionUuidStore(useShallow((state) => state));

  // Every flag reads off until the flags have loaded, and requests must not go out without a session.
  const isFlagKnown = isFlagOn || isInitialized;
  useEffect(() => {
    if (isFlagKnown && isValidateSessionEnabled !== isFlagOn) setIsValidateSessionEnabled(isFlagOn);
  }, [isFlagKnown, isFlagOn, isValidateSessionEnabled, setIsValidateSessionEnabled]);

  const isStepUpPending = Boolean(emailStepUp) && (isStepUpPossible || hasOAuthParams);
  // An OAuth sign-in stores its step-up only after the code; a session fetched before would skip it.
  const isStepUpAhead = hasOAuthParams && Boolean(phoneAuthAttempt);
  const isSessionWanted =
    isFlagOn && hasHydrated && !sessionUuid && !isStepUpPending && !isStepUpAhead;
  const { data, error, refetch } = useGetSession({
    query: {
      enabled: isSessionWanted,
      refetchOnWindowFocus: false,
      refetchOnMount: false,
      // Nothing works without a session, so a failure is retried.
      retry: (failures, failure) => !getStepUpEmail(failure) && failures < RETRY_WAITS_MS.length,
      retryDelay: (failures) => RETRY_WAITS_MS[failures] ?? 0,
    },
  });
  const isSessionError = useIsSessionFailed();

  const mayRetry = isSessionError && !getStepUpEmail(error);
  useEffect(() => {
    if (!mayRetry) return;
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') void refetch();
    });
    return () => subscription.remove();
  }, [mayRetry, refetch]);

  // Reacts only to a new response, since the old one stays cached after the step-up.
  useEffect(() => {
    const email = getStepUpEmail(error);
    if (email && isStepUpPossible && !useSessionUuidStore.getState().sessionUuid) {
      setEmailStepUp(email);
    }
  }, [error, isStepUpPossible, setEmailStepUp]);

  const { mutate: evaluateNewDeviceLogin } = useEvaluateNewDeviceLogin({
    mutation: {
      onError: (failure) => logger.warn('Failed to evaluate new device login', undefined, failure),
    },
  });
  const newSessionId = isSessionWanted ? data?.sessionId : undefined;
  useEffect(() => {
    if (!newSessionId) return;
    logEvent(SessionMgmtSessionIdStoredAnalyticsEvent());
    setSessionUuid(newSessionId);
    setEmailStepUp(undefined);
    evaluateNewDeviceLogin();
  }, [newSessionId, logEvent, setSessionUuid, setEmailStepUp, evaluateNewDeviceLogin]);

  // A step-up outlives a restart of the app, the sign-in that it belongs to does not.
  const isStepUpStale =
    hasHydrated &&
    isStepUpPossible &&
    Boolean(emailStepUp) &&
    !hasCompletedPhoneOtp &&
    !sessionUuid;
  useEffect(() => {
    if (!isStepUpStale) return;
    logger.info('Stale email step-up detected after app restart, logging out');
    void logout();
  }, [isStepUpStale]);

  return { isSessionReady: !isFlagOn || Boolean(sessionUuid), isSessionError };
}
