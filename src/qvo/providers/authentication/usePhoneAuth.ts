/*
 * Holds the state of a phone sign-in from sending the code to confirming it. startPhoneAuth stores
 * the confirmation object, which confirmPhoneAuthOtp needs and a resend replaces. The confirmation
 * runs in the shared sign-in queue and records whether it created the user, which the identity
 * listener asks through wasCreatedByCode. The attempt stays until completeAuth or forgetAttempt
 * drops it.
 */
import { Analytics } from '@varno/analytics/Analytics';
import { useCallback, useMemo, useRef, useState } from 'react';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import type { SignInResult } from '@qvo/services/identity/contract';
import { getLogger } from '@qvo/utils/logger';

import type { PhoneAuthAttempt } from './AuthenticationContext';
import { AuthenticationError } from './AuthenticationError';
import { getCurrentUserId, isNewUser, queueSignIn, signInWithPhoneNumber } from './firebase';
import { toAuthenticatedUser, toDate } from './toAuthenticatedUser';

const RESEND_LOCK_MS = 30_000;
const NO_ATTEMPT = 'No phone auth attempt found in state. Call startPhoneAuth before calling this';

const { UserProperties } = Analytics;
const logger = getLogger('Authentication');

/** The sign-in by a one-time code that is sent to a phone number. */
export function usePhoneAuth() {
  const { setUserProperty } = useAnalytics();
  const [phoneAuthAttempt, setPhoneAuthAttempt] = useState<PhoneAuthAttempt>();
  const [isResendDisabled, setIsResendDisabled] = useState(false);
  const resendTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // The id of the user that the latest confirmation created, or undefined if that user already
  // existed. As a ref it can be read at once, without waiting for a render.
  const lastNewUser = useRef<string>(undefined);

  const startPhoneAuth = useCallback(async (phone: string) => {
    logger.info('Starting phone authentication');
    // Read before the code is sent, so it is the user at the start of the attempt, possibly an
    // anonymous one.
    const formerUserId = getCurrentUserId();
    try {
      const confirmation = await signInWithPhoneNumber(phone);
      setPhoneAuthAttempt({ confirmation, phone, formerUserId });
      logger.info('Phone authentication started successfully');
    } catch (cause) {
      // A failed sending leaves the previous attempt and the resend lock as they were.
      const error = new AuthenticationError(cause);
      logger.error(`Failed to start phone authentication: ${error.message}`);
      throw error;
    }
    setIsResendDisabled(true);
    // Otherwise an older timer would lift the new lock early: with codes sent at 0 and 20 seconds,
    // at 30 instead of 50.
    clearTimeout(resendTimer.current);
    resendTimer.current = setTimeout(() => setIsResendDisabled(false), RESEND_LOCK_MS);
  }, []);

  const resendPhoneAuthOtp = useCallback(async () => {
    if (!phoneAuthAttempt) {
      logger.error('Attempted to resend OTP without initial phone auth attempt');
      throw new Error(NO_ATTEMPT);
    }
    logger.info('Resending phone auth OTP');
    await startPhoneAuth(phoneAuthAttempt.phone);
  }, [phoneAuthAttempt, startPhoneAuth]);

  const confirmPhoneAuthOtp = useCallback(
    async (code: string) => {
      if (!phoneAuthAttempt) throw new Error(NO_ATTEMPT);
      logger.info('Confirming phone auth OTP');
      let result: SignInResult | null;
      try {
        result = await queueSignIn(async () => {
          const signIn = await phoneAuthAttempt.confirmation.confirm(code);
          // Written inside the queued function, so it is set by the time waitForPendingSignIns
          // resolves for the identity listener.
          lastNewUser.current = signIn && isNewUser(signIn) ? signIn.user.uid : undefined;
          return signIn;
        });
      } catch (cause) {
        const error = new AuthenticationError(cause);
        // An expired code gives null, as a missing user does, while other failures throw. The
        // attempt remains, so the code can be sent again.
        if (error.code === 'auth/code-expired') {
          logger.warn('Phone auth OTP code expired');
          return null;
        }
        logger.error(`Failed to confirm phone auth OTP: ${error.message}`);
        throw error;
      }

      clearTimeout(resendTimer.current);
      logger.info('Phone auth OTP confirmed successfully');
      if (!result) {
        logger.warn('no user found after confirming Phone auth OTP');
        return null;
      }
      const { lastSignInTime, creationTime } = result.user.metadata;
      // `2026-03-04T05:06:07.890Z` becomes `2026-03-04T05:06:07`; a missing or unreadable time
      // becomes undefined, and its property is then not set.
      const lastSignIn = toTimestamp(lastSignInTime);
      const creation = toTimestamp(creationTime);
      if (lastSignIn) {
        // Not awaited, so analytics cannot delay the sign-in.
        void setUserProperty?.(UserProperties.LAST_SIGN_IN_TIMESTAMP, lastSignIn);
        void setUserProperty?.(UserProperties.SIGNED_UP, 'signed_up');
      }
      if (creation) void setUserProperty?.(UserProperties.ONBOARDING_STARTED_TIMESTAMP, creation);
      return toAuthenticatedUser(result.user, isNewUser(result));
    },
    [phoneAuthAttempt, setUserProperty],
  );

  // Confirming leaves the attempt in place, so a mistyped code can be entered again; this call
  // ends it.
  const completeAuth = useCallback(() => setPhoneAuthAttempt(undefined), []);

  /** Clears the attempt when its user signs out, but not one that the next user has started. */
  const forgetAttempt = useCallback((nextPhone?: string | null) => {
    // The updater sees the latest attempt, even one set after this callback was created. Without a
    // number nothing matches, so any attempt is dropped.
    setPhoneAuthAttempt((attempt) => (attempt?.phone === nextPhone ? attempt : undefined));
  }, []);
  // Reading a ref needs no dependency, which keeps the function stable as the identity listener
  // requires.
  const wasCreatedByCode = useCallback((userId: string) => lastNewUser.current === userId, []);

  // Changes with each new attempt, because resending and confirming close over it.
  const operations = useMemo(
    () => ({ startPhoneAuth, resendPhoneAuthOtp, confirmPhoneAuthOtp, completeAuth }),
    [startPhoneAuth, resendPhoneAuthOtp, confirmPhoneAuthOtp, completeAuth],
  );
  return { phoneAuthAttempt, isResendDisabled, operations, forgetAttempt, wasCreatedByCode };
}

/** UTC to the second, without a zone. */
const toTimestamp = (time: string | undefined) => toDate(time)?.toISOString().slice(0, 19);
