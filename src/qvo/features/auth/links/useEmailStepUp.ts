import { getUserId } from '@qvo/providers/api/client';
import { useValidateEmailTwoFactorMagicLink } from '@qvo/providers/api/codegen/account/account';
import { useAuthentication } from '@qvo/providers/authentication/AuthenticationContext';
import { useEmailStepUpStore } from '@qvo/providers/authentication/useEmailStepUpStore';
import { useSessionUuidStore } from '@qvo/stores/useSessionUuidStore';

/** The second half of a sign-in that also asks for the e-mail address. */
export function useEmailStepUp() {
  const { completeAuth } = useAuthentication();
  const { mutateAsync: validate } = useValidateEmailTwoFactorMagicLink();

  /** Gives the session that the mailed token stands for. */
  const redeemToken = async (token: string): Promise<string | undefined> => {
    const userId = getUserId();
    const answer = await validate({ data: { token } });
    // Kept now, the session would serve whoever signs in next.
    if (getUserId() !== userId) throw new Error('The user of the link has signed out');
    return answer?.sessionId;
  };

  const passStepUp = (sessionUuid: string) => {
    const { setSessionUuid, setEmailStepUp } = useSessionUuidStore.getState();
    setSessionUuid(sessionUuid);
    useEmailStepUpStore.getState().setShowEmail2FAVerificationSuccess(true);
    completeAuth?.();
    setEmailStepUp(undefined);
  };

  return { redeemToken, passStepUp };
}
