/*
 * Requests a link token for a verification and hands it to bankLink. The hook keeps only whether a
 * token exists and how often starts have failed in a row. An effect starts the request once the
 * screen is focused, a token is wanted and the id is known; the caller can also start one and
 * await the result. After a link error the caller uses forget, so that the next opening requests a
 * fresh token.
 */
import { Analytics } from '@varno/analytics';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { useStartVerification } from '@qvo/providers/api/codegen/account/account';
import { StartVerificationRequestVerificationType } from '@qvo/providers/api/codegen/schemas/startVerificationRequestVerificationType';
import { useUserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { bankLink } from '@qvo/services/bankLink/bankLink';
import { useIsFocused } from '@qvo/utils/useIsFocused';
import { getLogger } from '@qvo/utils/logger';
import { useSingleFlight } from '@qvo/utils/useSingleFlight';

const { BANK_INCOME: verificationType } = StartVerificationRequestVerificationType;
const { IV_START_VERIFICATION_FAILURE, IV_START_VERIFICATION_SUCCESS } = Analytics.Events;
const MAX_FAILURES = 3;

const logger = getLogger('usePlaidLink');

/** Gets the link token. Starts on focus, so the token is usually ready before the user taps. */
export function useLinkToken(verificationId: string | undefined, isWanted: boolean) {
  const { logEvent } = useAnalytics();
  const { userOnboardingFlow } = useUserOnboardingFlow();
  const { openErrorModal } = useCommonModal();
  const isFocused = useIsFocused();
  const [isTokenCreated, setIsTokenCreated] = useState(false);
  const [failures, setFailures] = useState(0);
  const isMounted = useRef(true);
  useEffect(() => {
    // Set again on each effect run, because Strict Mode runs the cleanup and the effect a second
    // time on the same ref.
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);

  const noteFailure = () => setFailures((count) => count + 1);
  const { mutateAsync: startVerification, isPending: isStarting } = useStartVerification({
    mutation: {
      onSuccess: (response) => {
        // A token that arrives after unmounting is not passed on to bankLink.
        if (!response?.linkToken || !isMounted.current) {
          logger.error('No linkToken received from startVerification');
          noteFailure();
          return;
        }
        void logEvent(IV_START_VERIFICATION_SUCCESS, { userOnboardingFlow });
        // Runs before mutateAsync resolves, so a caller that awaits start can open the link
        // straight away.
        bankLink.create({ token: response.linkToken });
        setIsTokenCreated(true);
        setFailures(0);
      },
      onError: (error) => {
        void logEvent(IV_START_VERIFICATION_FAILURE, { userOnboardingFlow });
        logger.error('Error in StartVerification', undefined, error);
        if (isMounted.current) openErrorModal();
        noteFailure();
      },
    },
  });

  /** Resolves to whether there is a token. */
  const handleStartVerification = useSingleFlight(async (id: string): Promise<boolean> => {
    try {
      const variables = { pathParams: { verificationId: id }, data: { verificationType } };
      const response = await startVerification(variables);
      return Boolean(response?.linkToken) && isMounted.current;
    } catch {
      return false;
    }
  });

  // Only these starts are limited. A press always tries again.
  const initializeStartVerification = useEffectEvent((id: string) => {
    // With failures at 0, 1 and 2 the effect starts a request; at 3 it stops. A success sets the
    // count back to 0.
    if (!isTokenCreated && failures < MAX_FAILURES) void handleStartVerification(id);
  });
  // A failed start is retried right away.
  useEffect(() => {
    // The count of failures is a dependency so that a failure runs this again. isTokenCreated is
    // not, so dropping a token causes no request until the next press or return of focus.
    if (isFocused && isWanted && verificationId) initializeStartVerification(verificationId);
  }, [isFocused, isWanted, verificationId, failures]);

  return {
    isStarting,
    isTokenCreated,
    start: handleStartVerification,
    // Only clears the flag here; it does not close or reset anything in bankLink.
    forget: () => setIsTokenCreated(false),
    isMounted,
  };
}
