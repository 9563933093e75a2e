/*
 * Turns a mailed delegate link into a Firebase session. The effect waits until authentication has
 * initialised, then start checks that nobody is signed in and that the link is complete before
 * signIn exchanges its token for a custom one. A refused start, a failed exchange and a failed
 * sign-in all end in onError, while success is left to the change of the authenticated user.
 */
import { useEffect, useEffectEvent, useRef } from 'react';

import { useReferralParams } from '@qvo/features/referrals/useReferralParams';
import { useTextParams } from '@qvo/navigation/useTextParams';
import { useValidateAuthToken } from '@qvo/providers/api/codegen/account/account';
import { useAuthentication } from '@qvo/providers/authentication/AuthenticationContext';
import { signInWithCustomToken } from '@qvo/providers/authentication/firebase';
import { getLogger } from '@qvo/utils/logger';
import { PersistKey, usePersistentState } from '@qvo/utils/storage/usePersistentState';

import { redeemDespiteLoss } from './redeemDespiteLoss';
import { useMailedLink } from './useMailedLink';

const REFERRAL_PARAMS = ['referring_user_name', 'referring_user_id'];

const logger = getLogger('DelegateAuthScreen');

/** Signs in with the link's one-time token and stores the user details it carries. */
export function useDelegateSignIn({ onError }: { onError: () => void }) {
  const { token, cid } = useMailedLink();
  const params = useTextParams();
  const { user, initializing } = useAuthentication();
  const { setReferralParams } = useReferralParams();
  const [, setSmsOptIn] = usePersistentState({ key: PersistKey.SMS_MARKETING_OPT_IN });
  const { mutateAsync: validateAuthToken } = useValidateAuthToken();
  const hasStarted = useRef(false);

  const signIn = async (customerPublicId: string, linkToken: string) => {
    // Only the referral names pass, so the token and the other link params stay out of the
    // referral store.
    const referral = Object.entries(params).filter(([name]) => REFERRAL_PARAMS.includes(name));
    setReferralParams(new URLSearchParams(referral.map(([name, value]) => [name, String(value)])));

    const request = { pathParams: { customerPublicId }, data: { token: linkToken } };
    // Can come back without a response. The SMS choice is stored before that is checked, so it is
    // kept even when the token turns out to be invalid.
    const response = await redeemDespiteLoss(() => validateAuthToken(request));
    // Anything but an explicit yes is an opt-out.
    if (params.sms_opt_in) await setSmsOptIn(String(params.sms_opt_in === 'true'));
    if (!response?.token) throw new Error('Invalid token');
    await signInWithCustomToken(response.token);
  };

  const start = useEffectEvent(async () => {
    // A successful sign-in changes user and runs the effect again. Without this check, that run
    // would find a user and report an error.
    if (hasStarted.current) return;
    if (user) {
      logger.info('User already authenticated, ignoring delegate auth');
      onError();
      return;
    }
    if (!cid || !token) {
      logger.error('Customer Public ID or Token not provided');
      onError();
      return;
    }
    // Set before the first await, so that a rerun during the request can't spend the one-time
    // token twice.
    hasStarted.current = true;
    try {
      await signIn(cid, token);
    } catch (error) {
      logger.error('Error validating token', undefined, error);
      onError();
    }
  });
  useEffect(() => {
    if (!initializing) void start();
  }, [initializing, user, cid, token]);
}
