/*
 * Handles an opened email link in one of two ways, chosen by the authFlow param. A step-up adds a
 * session to the user who is already signed in, while a sign-in first exchanges the token and then
 * authenticates with the result. useOneTimeToken decides when the chosen function runs and
 * receives what it throws, so both report failure by throwing.
 */
import { AnalyticsV2 } from '@varno/analytics';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useExperimentation } from '@qvo/experimentation';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useTextParams } from '@qvo/navigation/useTextParams';
import { getUserId } from '@qvo/providers/api/client';
import {
  useEvaluateNewDeviceLogin,
  useValidateMagicLink,
} from '@qvo/providers/api/codegen/account/account';
import { AccountErrorCode, OrvaError } from '@qvo/providers/api/errors';
import { useAuthentication } from '@qvo/providers/authentication/AuthenticationContext';
import { signInWithLink } from '@qvo/providers/authentication/signInWithLink';
import { useSessionUuidStore } from '@qvo/stores/useSessionUuidStore';

import { redeemDespiteLoss } from './redeemDespiteLoss';
import { useEmailStepUp } from './useEmailStepUp';
import { useMailedLink } from './useMailedLink';
import { useOneTimeToken } from './useOneTimeToken';

const { MagicLinkSuccessAnalyticsEvent } = AnalyticsV2.AuthEvents;
const { Email2faSuccessAnalyticsEvent, Email2faErrorAnalyticsEvent } = AnalyticsV2.Email2faEvents;

/**
 * Together with the limit of 20 checks this gives the client about 10 seconds: 20 × 500 ms.
 */
const TAKEOVER_CHECK_MS = 500;
const MAX_TAKEOVER_CHECKS = 20;

/** Waits until the API client has switched to the new user. */
async function hasTakenOver(userId: string): Promise<boolean> {
  // The first check runs at once, so a client that has already switched costs no delay.
  for (let check = 0; check < MAX_TAKEOVER_CHECKS; check++) {
    if (getUserId() === userId) return true;
    await new Promise((resolve) => setTimeout(resolve, TAKEOVER_CHECK_MS));
  }
  // Running out of checks is not an error: the caller just skips the device evaluation.
  return false;
}

/** Redeems the email link: it either signs in or completes a pending step-up. */
export function useMagicLink({ onError }: { onError: () => void }) {
  const { logEvent } = useAnalytics();
  const { refresh } = useExperimentation();
  const { completeAuth } = useAuthentication();
  const { redeemToken, passStepUp } = useEmailStepUp();
  const { mutateAsync: validateMagicLink } = useValidateMagicLink();
  const { mutate: evaluateNewDeviceLogin } = useEvaluateNewDeviceLogin();

  const isStepUp = useTextParams().authFlow === 'email2fa';
  const { token: linkToken, cid } = useMailedLink();

  const confirmAddress = async (token: string) => {
    const sessionId = await redeemToken(token);
    // A lost or empty answer must stop here, before passStepUp clears the pending step-up.
    if (!sessionId) throw new Error('The link brought no session');
    passStepUp(sessionId);
    evaluateNewDeviceLogin();
    logEvent(Email2faSuccessAnalyticsEvent());
    refresh().catch(() => {});
  };

  const signIn = async (token: string) => {
    // The customer ID is part of the request path, so the link can't be redeemed without it. A
    // step-up doesn't need one.
    if (!cid) throw new Error('The link names no customer');
    const request = { pathParams: { customerPublicId: cid }, data: { token } };
    const response = await redeemDespiteLoss(() => validateMagicLink(request));
    if (!response?.token) throw new Error('The link brought no sign-in');
    const { user } = await signInWithLink({ token: response.token, sessionId: response.sessionId });
    // Not awaited, so the wait of up to 10 seconds doesn't hold back the rest of the sign-in. The
    // evaluation is sent only once the client reports the new user's ID.
    void hasTakenOver(user.uid).then((isDone) => isDone && evaluateNewDeviceLogin());
    completeAuth?.();
    useSessionUuidStore.getState().setEmailStepUp(undefined);
    logEvent(MagicLinkSuccessAnalyticsEvent());
  };

  useOneTimeToken(linkToken, {
    redeem: isStepUp ? confirmAddress : signIn,
    onError: (error) => {
      // Only an expired link gets its own screen. Other failures, including a link without a
      // token, go to the caller.
      if (!(error instanceof OrvaError) || error.code !== AccountErrorCode.MagicLinkTokenExpired) {
        onError();
        return;
      }
      if (isStepUp) logEvent(Email2faErrorAnalyticsEvent({ error: 'link_expired' }));
      router.replace(Screens.AUTH_LINK_EXPIRED);
    },
  });

  return { isStepUp };
}
