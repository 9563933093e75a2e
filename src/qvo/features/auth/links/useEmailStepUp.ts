/*
 * Splits an email step-up in two: redeemToken gets the session ID over the network, and passStepUp
 * then writes it to the stores. The caller runs them in that order and decides between them what a
 * missing ID means.
 */
import { getUserId } from '@qvo/providers/api/client';
import { useValidateEmailTwoFactorMagicLink } from '@qvo/providers/api/codegen/account/account';
import { useAuthentication } from '@qvo/providers/authentication/AuthenticationContext';
import { useEmailStepUpStore } from '@qvo/providers/authentication/useEmailStepUpStore';
import { useSessionUuidStore } from '@qvo/stores/useSessionUuidStore';

import { redeemDespiteLoss } from './redeemDespiteLoss';

export function useEmailStepUp() {
  const { completeAuth } = useAuthentication();
  const { mutateAsync: validate } = useValidateEmailTwoFactorMagicLink();

  /** Exchanges the emailed token for a session ID. */
  const redeemToken = async (token: string): Promise<string | undefined> => {
    // Read before the request, to be compared with the user who is signed in when the answer
    // arrives.
    const userId = getUserId();
    const response = await redeemDespiteLoss(() => validate({ data: { token } }));
    // Storing it now would hand the session to the next user who signs in.
    if (getUserId() !== userId) throw new Error('The user of the link has signed out');
    return response?.sessionId;
  };

  const passStepUp = (sessionUuid: string) => {
    const { setSessionUuid, setEmailStepUp } = useSessionUuidStore.getState();
    // The session goes in before the pending step-up is cleared, so readers that accept either one
    // never find both missing.
    setSessionUuid(sessionUuid);
    useEmailStepUpStore.getState().setShowEmail2FAVerificationSuccess(true);
    completeAuth?.();
    setEmailStepUp(undefined);
  };

  return { redeemToken, passStepUp };
}
