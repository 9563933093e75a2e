import type { BillerAuthSession } from '@qvo/providers/api/codegen/models';

import { newId, type BillerAccount, type ProviderLogin } from './state';

type Step = Pick<BillerAuthSession, 'authState' | 'authStatus' | 'errorDetails'>;

const CREDENTIALS = 'USERNAME_AND_PASSWORD_REQUESTED';
const CODE = 'SMS_OTP_MFA_REQUESTED';
const WRONG_CODE = '111111';
const READS_BEFORE_BILL = 2;

const WAIT: Step = { authState: CREDENTIALS, authStatus: 'WAIT' };
const ONE_TAP: Step = {
  authState: 'SMS_ONE_TAP_VERIFICATION_MFA_REQUESTED',
  authStatus: 'IN_PROGRESS',
};
const SUCCEEDED: Step = { authState: 'TERMINAL', authStatus: 'SUCCEEDED' };

/** The answers that follow accepted credentials, by how the username starts. */
const SCRIPTS: [prefix: string, steps: Step[]][] = [
  ['otp', [{ authState: CODE, authStatus: 'IN_PROGRESS' }, SUCCEEDED]],
  ['tap', [ONE_TAP, ONE_TAP, SUCCEEDED]],
  [
    'two',
    [
      {
        authState: 'TERMINAL',
        authStatus: 'FAILED',
        errorDetails: 'MULTIPLE_ACCOUNTS_NOT_SUPPORTED',
      },
    ],
  ],
  ['', [WAIT, SUCCEEDED]],
];

function nextStep(login: ProviderLogin, state: unknown, fields: Record<string, unknown>): Step {
  if (!login.upcoming) {
    if (!fields.USERNAME || !fields.PASSWORD)
      return { authState: CREDENTIALS, authStatus: 'IN_PROGRESS' };
    if (fields.PASSWORD === 'wrong') {
      return { authState: CREDENTIALS, authStatus: 'INVALID', errorDetails: 'INVALID_CREDENTIALS' };
    }
    login.username = String(fields.USERNAME);
    login.upcoming = [
      ...(SCRIPTS.find(([prefix]) => login.username?.startsWith(prefix))?.[1] ?? []),
    ];
  } else if (state === CODE && (fields.OTP === WRONG_CODE || !fields.OTP)) {
    return { authState: CODE, authStatus: 'INVALID', errorDetails: 'INVALID_CODE' };
  }
  return login.upcoming.shift() ?? SUCCEEDED;
}

/** One step of the login to a provider's own site. A request without a session starts over. */
export function answerLogin(
  account: BillerAccount,
  body: Record<string, unknown>,
): BillerAuthSession {
  if (!account.providerLogin || body.sessionId !== account.providerLogin.sessionId) {
    account.providerLogin = { sessionId: newId('login') };
  }
  const login = account.providerLogin;
  const step = nextStep(login, body.authState, (body.fieldMap ?? {}) as Record<string, unknown>);

  // A bill that is already being split is only reconnected, not fetched again.
  if (step === SUCCEEDED && account.startMonth === undefined) {
    account.billPulled = false;
    account.billPull = {
      readsLeft: READS_BEFORE_BILL,
      findsBill: !login.username?.startsWith('none'),
    };
  }
  return {
    sessionId: login.sessionId,
    ...step,
    authValidations: { OTP: '^\\d{6}$' },
    currentFields: [],
  };
}

/** Counts one read of a bill that is being fetched. False once the fetch has found nothing. */
export function advanceBillPull(account: BillerAccount): boolean {
  const { billPull } = account;
  if (!billPull || billPull.readsLeft-- > 0) return true;
  account.billPulled = billPull.findsBill;
  return billPull.findsBill;
}
