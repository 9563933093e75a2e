import { useEffect, useMemo, type ReactNode } from 'react';
import { AppState } from 'react-native';

import { getLogger } from '@qvo/utils/logger';

import { AuthenticationContext, type Authentication } from './AuthenticationContext';
import { retryAnonymousSignIn } from './firebase';
import { useIdentityListener, type UserChangeHandler } from './useIdentityListener';
import { usePhoneAuth } from './usePhoneAuth';

interface Props {
  /** Called in order with the user who signs in, and without a user after a sign-out. */
  onUserChangedHandlers: readonly UserChangeHandler[];
  /** Those of them that remove a user's data. */
  removalHandlers: readonly UserChangeHandler[];
  children?: ReactNode;
}

const logger = getLogger('Authentication');

export function InternalAuthenticationProvider({ children, ...handlers }: Props) {
  const { phoneAuthAttempt, isResendDisabled, operations, ...phoneAuth } = usePhoneAuth();
  const { user, initializing, isLoggingOut, isAuthHandlerChainSettled } = useIdentityListener({
    ...handlers,
    ...phoneAuth,
  });

  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      retryAnonymousSignIn().catch((error) =>
        logger.warn('Anonymous sign in failed again', undefined, error),
      );
    });
    return () => subscription.remove();
  }, []);

  const value = useMemo<Authentication>(
    () => ({
      user,
      initializing,
      isLoggingOut,
      isAuthHandlerChainSettled,
      phoneAuthAttempt,
      isResendDisabled,
      // Only a sign-in from a web page has to pass a captcha.
      isRecaptchaComplete: true,
      ...operations,
    }),
    [
      user,
      initializing,
      isLoggingOut,
      isAuthHandlerChainSettled,
      phoneAuthAttempt,
      isResendDisabled,
      operations,
    ],
  );

  return <AuthenticationContext.Provider value={value}>{children}</AuthenticationContext.Provider>;
}
