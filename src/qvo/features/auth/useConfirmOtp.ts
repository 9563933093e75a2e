/*
 * Takes the user from a typed code to a server login. Confirming the code, or an automatic sign-in
 * on the device, makes isSignedIn true; once the product category and the auth handlers have
 * settled as well, an effect posts the login. After that the session has to settle before the step
 * counts as verified. Failures a new code can fix unlock the input, while a failed login or
 * session is left to retry.
 */
import { useQueryClient } from '@tanstack/react-query';
import { Analytics } from '@varno/analytics/Analytics';
import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { z } from 'zod';

import { useOnboardingFunnelEvents } from '@qvo/analytics/funnel/useOnboardingFunnelEvents';
import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { OAUTH_EMAIL_STEP_UP_EMAIL } from '@qvo/config/settings';
import { useFormContextWithSchema } from '@qvo/design-system/forms/Form';
import { useIsSessionFailed } from '@qvo/navigation/useIsSessionFailed';
import { getGetSessionQueryKey, usePostLogin } from '@qvo/providers/api/codegen/account/account';
import { useAuthentication } from '@qvo/providers/authentication/AuthenticationContext';
import { useOAuthParams } from '@qvo/providers/authentication/oauth/OAuthParamsProvider';
import { useEmailStepUpStore } from '@qvo/providers/authentication/useEmailStepUpStore';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { useSessionUuidStore } from '@qvo/stores/useSessionUuidStore';
import { getLogger } from '@qvo/utils/logger';
import { useSingleFlight } from '@qvo/utils/useSingleFlight';

import { useAttemptPhone } from './useAttemptPhone';
import { useAuthError } from './useAuthError';

/** Grace period for automatic sign-in after a code is reported as expired. */
const AUTO_SIGN_IN_MS = 2_000;

/** `undecided` means the code was neither confirmed nor rejected. */
type CodeState = 'entering' | 'confirming' | 'undecided';

export const codeSchema = z.object({ code: z.string() });

const { Events } = Analytics;
const logger = getLogger('ConfirmOtp');

/** Confirms the code, then logs in with the server. */
export function useConfirmOtp({ onError }: { onError: (text: string) => void }) {
  const { t } = useTranslation('authPhoneVerify');
  const { getErrorContent } = useAuthError(t('genericError'));
  const { logEvent } = useAnalytics();
  const { trackPhoneVerified } = useOnboardingFunnelEvents();
  const { handleSubmit, reset } = useFormContextWithSchema(codeSchema);
  const { confirmPhoneAuthOtp, resendPhoneAuthOtp, isAuthHandlerChainSettled, ...auth } =
    useAuthentication();
  const { isCategoryTypeSettled } = useProduct();
  const phone = useAttemptPhone();
  const [codeState, setCodeState] = useState<CodeState>('entering');
  // Kept because confirming may return the same user who was signed in before, whom the comparison
  // with the former user would reject.
  const [confirmedId, setConfirmedId] = useState<string>();

  // A user who was already signed in before the code was sent doesn't count.
  const { user, phoneAuthAttempt } = auth;
  // With a former user A, a current user A doesn't count, but a current user B does. If the code
  // itself confirmed A, the first comparison accepts A after all.
  const isSignedIn =
    Boolean(user) &&
    (user?.id === confirmedId ||
      (Boolean(phoneAuthAttempt) && user?.id !== phoneAuthAttempt?.formerUserId));

  const { setHasCompletedPhoneOtp } = useEmailStepUpStore.getState();
  useEffect(() => {
    if (isSignedIn) setHasCompletedPhoneOtp(true);
  }, [isSignedIn, setHasCompletedPhoneOtp]);

  // Clears the typed code along with reporting the error, so the next attempt starts from an empty
  // field.
  const fail = (text: string) => {
    reset();
    onError(text);
  };

  const confirm = async ({ code }: { code: string }) => {
    setCodeState('confirming');
    logEvent(Events.SIGNIN_CONFIRM_PIN_SET);
    try {
      // No user and no error means undecided: the automatic sign-in may still arrive, so the input
      // stays locked for now.
      const confirmed = (await confirmPhoneAuthOtp?.(code)) ?? null;
      // Not awaited, so a failure in analytics is logged but can't turn a confirmed code into a
      // rejected one.
      trackPhoneVerified(confirmed).catch((error) =>
        logger.error('The verified phone could not be reported to analytics', undefined, error),
      );
      // The state stays at confirming after success, which keeps the input locked until the login
      // takes over.
      if (confirmed) setConfirmedId(confirmed.id);
      else setCodeState('undecided');
    } catch (error) {
      const { message, code: errorCode } = error as { message?: string; code?: string };
      logEvent(Events.SIGNIN_PIN_ERROR_MODAL_VIEWED, { error: message, code: errorCode });
      setCodeState('entering');
      fail(getErrorContent(error));
    }
  };
  // Autofill can complete the code while the user is still typing it.
  const submit = useSingleFlight(() => handleSubmit(confirm)());

  // A sign-in that arrives during the grace period makes this false, and the cleanup of the effect
  // below then cancels the timer.
  const isUndecided = codeState === 'undecided' && !isSignedIn;
  // Reports the same error code as an expired code, so the user sees that message and can type
  // again.
  const giveUpCode = useEffectEvent(() => {
    setCodeState('entering');
    fail(getErrorContent({ code: 'auth/code-expired' }));
  });
  useEffect(() => {
    if (!isUndecided) return;
    const timer = setTimeout(giveUpCode, AUTO_SIGN_IN_MS);
    return () => clearTimeout(timer);
  }, [isUndecided]);

  const hasOAuthParams = Boolean(useOAuthParams().params);
  const { setEmailStepUp } = useSessionUuidStore.getState();
  const login = usePostLogin({
    mutation: {
      onError: ({ message }) => {
        logEvent(Events.SIGNIN_PIN_ERROR_MODAL_VIEWED, { error: message });
        // Drops the step-up that postLogin may have set, so a failed login leaves none pending. A
        // retry sets it again.
        if (hasOAuthParams) setEmailStepUp(undefined);
        fail(t('genericError'));
      },
    },
  });
  const postLogin = () => {
    // OAuth always requires a step-up, even if the server doesn't ask for one.
    if (hasOAuthParams && !useSessionUuidStore.getState().emailStepUp) {
      setEmailStepUp(OAUTH_EMAIL_STEP_UP_EMAIL);
    }
    login.mutate({ data: { phoneNumber: phone } });
  };
  // Requiring an idle mutation makes the automatic login happen once. After an error it is no
  // longer idle, so only retry posts again.
  const isLoginDue =
    isSignedIn && isCategoryTypeSettled && Boolean(isAuthHandlerChainSettled) && login.isIdle;
  const postDueLogin = useEffectEvent(postLogin);
  useEffect(() => {
    if (isLoginDue) postDueLogin();
  }, [isLoginDue]);

  const queryClient = useQueryClient();
  // Counts only after the login has succeeded, so a session failure from before it isn't reported
  // here.
  const isSessionFailed = useIsSessionFailed() && login.isSuccess;
  const reportSession = useEffectEvent(() => onError(t('genericError')));
  useEffect(() => {
    if (isSessionFailed) reportSession();
  }, [isSessionFailed]);

  /** Retries the failures that entering a new code wouldn't fix. */
  const retry = () => {
    // Calls postLogin directly, because the effect no longer fires for a mutation that has failed.
    if (login.isError) postLogin();
    if (isSessionFailed) void queryClient.resetQueries({ queryKey: getGetSessionQueryKey() });
  };

  const resend = useSingleFlight(async (onSent: () => void) => {
    logEvent(Events.SIGNIN_CONFIRM_PIN_RESEND_CODE);
    try {
      await resendPhoneAuthOtp?.();
      logEvent(Events.SIGNIN_NEW_CODE_SENT_OKAY_CLICKED);
      // The old code is cleared and onSent called only after the request succeeds; on failure the
      // caller isn't told that a code was sent.
      reset();
      onSent();
    } catch (error) {
      const { message } = error as Error;
      logEvent(Events.SIGNIN_PIN_ERROR_MODAL_VIEWED, { message });
      fail(getErrorContent(error));
    }
  });

  // Settled means there is a session, a step-up is pending, or session validation is switched off.
  // The comparison with false matters: while that setting is undefined, the answer is still open.
  const isSessionSettled = useSessionUuidStore(
    ({ sessionUuid, emailStepUp, isValidateSessionEnabled }) =>
      Boolean(sessionUuid || emailStepUp) || isValidateSessionEnabled === false,
  );
  return {
    submit: () => void submit(),
    resend,
    retry,
    isLocked: !auth.isRecaptchaComplete || isSignedIn || codeState !== 'entering',
    isVerifying: (isSignedIn || codeState !== 'entering') && !login.isSuccess && !login.isError,
    isVerified: login.isSuccess && isSessionSettled,
  };
}
