/*
 * Redeems the one-time token of an OAuth email link and decides where the resulting session is
 * needed. The session is announced to other windows first. If this window has a step-up or phone
 * sign-in pending, it passes the step-up and goes home; otherwise it stores the session and shows
 * a success page. An incomplete link or a failed redemption ends on the error page.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useAuthentication } from '@qvo/providers/authentication/AuthenticationContext';
import { useSessionUuidStore } from '@qvo/stores/useSessionUuidStore';
import { getLogger } from '@qvo/utils/logger';

import { LinkOutcome } from './LinkOutcome';
import { postOAuthEmailStepUpSessionReady } from './oauthSessionBroadcast';
import { useEmailStepUp } from './useEmailStepUp';
import { useMailedLink } from './useMailedLink';
import { useOneTimeToken } from './useOneTimeToken';

const logger = getLogger('VerifyOAuth');

/** Handles the email link that confirms a sign-in for an OAuth client. */
export function VerifyOAuthPage() {
  const { token, cid } = useMailedLink();
  // The key remounts Verification for a new token, so its status starts again at loading instead
  // of keeping the last link's result.
  return token && cid ? <Verification key={token} token={token} /> : <Failure />;
}

function Verification({ token }: { token: string }) {
  const { t } = useTranslation('verifyOAuth');
  const [status, setStatus] = useState<'loading' | 'error' | 'success'>('loading');
  const { redeemToken, passStepUp } = useEmailStepUp();
  const { phoneAuthAttempt } = useAuthentication();

  const redeem = async () => {
    const sessionUuid = await redeemToken(token);
    if (sessionUuid) {
      // Read after the await, so the decision rests on the step-up that is pending now, not on one
      // from before the request.
      const { emailStepUp, setSessionUuid } = useSessionUuidStore.getState();
      // Comes before the branch because the waiting window may be another one, whichever way this
      // window goes on.
      postOAuthEmailStepUpSessionReady(sessionUuid);
      // The request ends after a while, and its step-up with it. The sign-in stays open.
      if (emailStepUp || phoneAuthAttempt) {
        passStepUp(sessionUuid);
        // The pages of the sign-in are still below this one.
        router.dismissAll();
        // Follows dismissAll, so it replaces the page left at the bottom of the stack and no
        // sign-in page remains to go back to.
        router.replace(Screens.HOME);
        return;
      }
      // Nothing waits in this window, so the session is only kept and the user stays on the
      // success page.
      setSessionUuid(sessionUuid);
    }
    // Also reached when the redemption gives no session: only an error leads to the failure page.
    setStatus('success');
  };
  useOneTimeToken(token, {
    redeem,
    onError: (error) => {
      logger.error('OAuth magic link validation failed:', undefined, error);
      setStatus('error');
    },
  });

  if (status === 'loading') {
    return <FullScreenLoadingSpinner testID="verify-oauth-progress-spinner" />;
  }
  if (status === 'error') return <Failure />;
  return (
    <LinkOutcome
      isSuccess
      testID="verify-oauth-success"
      title={t('successTitle')}
      subtitle={t('successSubtitle')}
    />
  );
}

function Failure() {
  const { t } = useTranslation('verifyOAuth');
  return (
    <LinkOutcome
      testID="verify-oauth-error"
      title={t('errorTitle')}
      subtitle={t('errorSubtitle')}
    />
  );
}
