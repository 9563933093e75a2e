import { useQueryClient } from '@tanstack/react-query';
import { Analytics } from '@varno/analytics/Analytics';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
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

import { useAttemptPhone } from './useAttemptPhone';
import { useAuthError } from './useAuthError';

/** How long the device may take to sign in by itself after a code was taken for expired. */
const OWN_SIGN_IN_MS = 2_000;

/** Undecided is a code that was neither confirmed nor refused. */
type CodeState = 'entering' | 'confirming' | 'undecided';

export const codeSchema = z.object({ code: z.string() });

const { Events } = Analytics;
const logger = getLogger('ConfirmOtp');

/** Takes the sign-in from the code to the server's session. */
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
  const [confirmedId, setConfirmedId] = useState<string>();
  const isConfirming = useRef(false);

  // Whoever was signed in before the code was sent has not been confirmed by it.
  const { user, phoneAuthAttempt } = auth;
  const isSignedIn =
    Boolean(user) &&
    (user?.id === confirmedId ||
      (Boolean(phoneAuthAttempt) && user?.id !== phoneAuthAttempt?.formerUserId));

  const { setHasCompletedPhoneOtp } = useEmailStepUpStore.getState();
  useEffect(() => {
    if (isSignedIn) setHasCompletedPhoneOtp(true);
  }, [isSignedIn, setHasCompletedPhoneOtp]);

  const fail = (text: string) => {
    reset();
    onError(text);
  };

  const confirm = async ({ code }: { code: string }) => {
    setCodeState('confirming');
    logEvent(Events.SIGNIN_CONFIRM_PIN_SET);
    try {
      const confirmed = (await confirmPhoneAuthOtp?.(code)) ?? null;
      trackPhoneVerified(confirmed).catch((error) =>
        logger.error('The verified phone could not be reported to analytics', undefined, error),
      );
      if (confirmed) setConfirmedId(confirmed.id);
      else setCodeState('undecided');
    } catch (error) {
      const { message, code: errorCode } = error as { message?: string; code?: string };
      logEvent(Events.SIGNIN_PIN_ERROR_MODAL_VIEWED, { error: message, code: errorCode });
      setCodeState('entering');
      fail(getErrorContent(error));
    }
  };
  const submit = async () => {
    // The device may fill the code in while it is being typed.
    if (isConfirming.current) return;
    isConfirming.current = true;
    await handleSubmit(confirm)();
    isConfirming.current = false;
  };

  const isUndecided = codeState === 'undecided' && !isSignedIn;
  const giveUpCode = useEffectEvent(() => {
    setCodeState('entering');
    fail(getErrorContent({ code: 'auth/code-expired' }));
  });
  useEffect(() => {
    if (!isUndecided) return;
    const timer = setTimeout(giveUpCode, OWN_SIGN_IN_MS);
    return () => clearTimeout(timer);
  }, [isUndecided]);

  const hasOAuthParams = Boolean(useOAuthParams().params);
  const { setEmailStepUp } = useSessionUuidStore.getState();
  const login = usePostLogin({
    mutation: {
      onError: ({ message }) => {
        logEvent(Events.SIGNIN_PIN_ERROR_MODAL_VIEWED, { error: message });
        if (hasOAuthParams) setEmailStepUp(undefined);
        fail(t('genericError'));
      },
    },
  });
  const announceLogin = () => {
    // Another app is let into the account only after a step-up, whatever the server asks for.
    if (hasOAuthParams && !useSessionUuidStore.getState().emailStepUp) {
      setEmailStepUp(OAUTH_EMAIL_STEP_UP_EMAIL);
    }
    login.mutate({ data: { phoneNumber: phone } });
  };
  const isLoginDue =
    isSignedIn && isCategoryTypeSettled && Boolean(isAuthHandlerChainSettled) && login.isIdle;
  const announceDueLogin = useEffectEvent(announceLogin);
  useEffect(() => {
    if (isLoginDue) announceDueLogin();
  }, [isLoginDue]);

  const queryClient = useQueryClient();
  const isSessionFailed = useIsSessionFailed() && login.isSuccess;
  const reportSession = useEffectEvent(() => onError(t('genericError')));
  useEffect(() => {
    if (isSessionFailed) reportSession();
  }, [isSessionFailed]);

  /** Goes on with what failed last, where the user cannot start it by a new code. */
  const retry = () => {
    if (login.isError) announceLogin();
    if (isSessionFailed) void queryClient.resetQueries({ queryKey: getGetSessionQueryKey() });
  };

  const resend = async (onSent: () => void) => {
    logEvent(Events.SIGNIN_CONFIRM_PIN_RESEND_CODE);
    try {
      await resendPhoneAuthOtp?.();
      logEvent(Events.SIGNIN_NEW_CODE_SENT_OKAY_CLICKED);
      reset();
      onSent();
    } catch (error) {
      const { message } = error as Error;
      logEvent(Events.SIGNIN_PIN_ERROR_MODAL_VIEWED, { message });
      fail(getErrorContent(error));
    }
  };

  const hasSessionAnswer = useSessionUuidStore(
    ({ sessionUuid, emailStepUp, isValidateSessionEnabled }) =>
      Boolean(sessionUuid || emailStepUp) || isValidateSessionEnabled === false,
  );
  return {
    submit: () => void submit(),
    resend,
    retry,
    isLocked: !auth.isRecaptchaComplete || isSignedIn || codeState !== 'entering',
    isVerifying: (isSignedIn || codeState !== 'entering') && !login.isSuccess && !login.isError,
    isVerified: login.isSuccess && hasSessionAnswer,
  };
}
