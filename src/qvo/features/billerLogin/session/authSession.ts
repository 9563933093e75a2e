import type { BillerAuthSession } from '@qvo/providers/api/codegen/models';
import { BillerAuthSessionAuthState as State } from '@qvo/providers/api/codegen/schemas/billerAuthSessionAuthState';
import { BillerAuthSessionAuthStatus as Status } from '@qvo/providers/api/codegen/schemas/billerAuthSessionAuthStatus';

export type LoginField = 'USERNAME' | 'PASSWORD' | 'OTP';
export type FieldMap = Partial<Record<LoginField, string>>;

export const InvalidModalType = { CODE: 'code', CREDENTIALS: 'credentials' } as const;
export type InvalidModalType = (typeof InvalidModalType)[keyof typeof InvalidModalType];

/** The last values that the server gave. They outlast requests in flight and failed ones. */
export type StoredSession = Pick<BillerAuthSession, 'sessionId' | 'authState' | 'authStatus'>;

const SIX_DIGITS = /^\d{6}$/;

const STEP_FIELDS: Partial<Record<State, readonly LoginField[]>> = {
  [State.USERNAME_REQUESTED]: ['USERNAME'],
  [State.PASSWORD_REQUESTED]: ['PASSWORD'],
  [State.USERNAME_AND_PASSWORD_REQUESTED]: ['USERNAME', 'PASSWORD'],
  [State.SMS_OTP_MFA_REQUESTED]: ['OTP'],
  [State.EMAIL_OTP_MFA_REQUESTED]: ['OTP'],
  [State.AUTHENTICATOR_OTP_MFA_REQUESTED]: ['OTP'],
};

export const getStepFields = (step: State | undefined) => (step && STEP_FIELDS[step]) ?? [];

export const isCodeStep = (step: State | undefined) => getStepFields(step).includes('OTP');

/** The biller has asked the user to approve the login outside the app. */
export const isOneTapStep = (step: State | undefined) =>
  step === State.EMAIL_ONE_TAP_VERIFICATION_MFA_REQUESTED ||
  step === State.SMS_ONE_TAP_VERIFICATION_MFA_REQUESTED;

function getCodePattern(source: string | undefined): RegExp {
  try {
    return source ? new RegExp(source) : SIX_DIGITS;
  } catch {
    return SIX_DIGITS;
  }
}

export const isStepValid = (response: BillerAuthSession | undefined, values: FieldMap) =>
  getStepFields(response?.authState).every((field) => {
    const value = values[field]?.trim() ?? '';
    return field === 'OTP'
      ? getCodePattern(response?.authValidations?.OTP).test(value)
      : value !== '';
  });

export const rememberResponse = (
  stored: StoredSession,
  response: BillerAuthSession,
): StoredSession => ({
  sessionId: response.sessionId || stored.sessionId,
  authState: response.authState || stored.authState,
  authStatus: response.authStatus || stored.authStatus,
});

/** The request that the app sends by itself next, if the session is not waiting for the user. */
export function getAutomaticRequest(
  stored: StoredSession,
  response: BillerAuthSession | undefined,
): 'open' | 'poll' | undefined {
  if (!stored.sessionId) return response ? undefined : 'open';
  const isWaiting = (response ?? stored).authStatus === Status.WAIT;
  return isWaiting || isOneTapStep(response?.authState) ? 'poll' : undefined;
}

/** What the screen needs to know about the current response. There is none during a request. */
export function describeResponse(response: BillerAuthSession | undefined) {
  const { authState, authStatus } = response ?? {};
  const hasOutcome = authStatus === Status.SUCCEEDED || authStatus === Status.FAILED;
  const rejected = isCodeStep(authState) ? InvalidModalType.CODE : InvalidModalType.CREDENTIALS;

  return {
    isConnecting: !response || authStatus === Status.WAIT || authStatus === Status.SUCCEEDED,
    isActionDisabled: !response || authStatus === Status.WAIT,
    invalidModalType: authStatus === Status.INVALID ? rejected : null,
    terminalStatus: authState === State.TERMINAL && hasOutcome ? authStatus : null,
  };
}
