import type { BillerAuthSession } from '@qvo/providers/api/codegen/models';

import { ApiError } from '../errors';
import { householdBillers } from '../places';
import {
  completeStep,
  connectionOfBiller,
  lookUp,
  newId,
  stepsOf,
  type BillerAccount,
  type Person,
} from '../state';
import { text, type CustomerCall, type Handlers } from '../wire';

export const billerAccount = ({ person, param }: CustomerCall): BillerAccount => {
  const account = lookUp(person.billerAccounts, param('billerAccountPublicId'));
  if (!account) throw new ApiError('G20000', 'There is no such biller account.', 404);
  return account;
};

/** The landlord says yes, or names other terms: what remains is the renter's own acceptance. */
export function acceptAsLandlord(
  person: Person,
  { rentCents, addressLine1 }: { rentCents?: number; addressLine1?: string } = {},
): void {
  for (const account of Object.values(person.billerAccounts)) {
    if (account.landlord.step !== 'WAITING_FOR_PROPERTY') continue;
    const address = connectionOfBiller(person, account.id)?.billerConnection?.billerAddress;
    account.unconfirmedChanges = {
      ...(rentCents && {
        rentAmountChange: { id: newId('issue'), rentAmountCents: rentCents },
      }),
      ...(addressLine1 &&
        address && { addressChange: { ...address, id: newId('issue'), addressLine1 } }),
    };
    account.landlord.step = 'WAITING_FOR_ACCEPT_OFFER';
    completeStep(person, account.categoryType, 'P2P_PROPERTY_CONFIRMATION');
  }
}

const pendingLandlordAccounts = (person: Person): BillerAccount[] =>
  Object.values(person.billerAccounts).filter(
    (account) =>
      connectionOfBiller(person, account.id)?.status === 'PENDING' &&
      connectionOfBiller(person, account.id)?.billerConnection?.billerType === 'P2P',
  );

/** One step of a provider login: credentials, then a code, then done. */
function providerLogin(account: BillerAccount, body: Record<string, unknown>): BillerAuthSession {
  const fields = (body.fieldMap ?? {}) as Record<string, unknown>;
  const reply = (
    authState: BillerAuthSession['authState'],
    authStatus: BillerAuthSession['authStatus'],
  ) => {
    const sessionId = account.providerLogin?.sessionId ?? newId('login');
    account.providerLogin = { sessionId, authState, authStatus };
    return { ...account.providerLogin, authValidations: { OTP: '^\\d{6}$' } };
  };
  const credentials = 'USERNAME_AND_PASSWORD_REQUESTED';
  if (!account.providerLogin) return reply(undefined, 'WAIT');
  if (!account.providerLogin.authState) return reply(credentials, 'IN_PROGRESS');

  if (account.providerLogin.authState === credentials) {
    if (!fields.USERNAME || !fields.PASSWORD) return reply(credentials, 'IN_PROGRESS');
    if (fields.PASSWORD === 'wrong') return reply(credentials, 'INVALID');
    return reply('SMS_OTP_MFA_REQUESTED', 'IN_PROGRESS');
  }
  const code = String(fields.OTP ?? '');
  if (code === '000000') return reply('SMS_OTP_MFA_REQUESTED', 'INVALID');
  if (!/^\d{6}$/.test(code)) return reply('SMS_OTP_MFA_REQUESTED', 'IN_PROGRESS');
  const done = reply('TERMINAL', 'SUCCEEDED');
  account.providerLogin = undefined;
  account.billPulled = true;
  return done;
}

const cancelInvite = (account: BillerAccount) => {
  account.landlord = { step: null };
};

/** Somebody who has the product already applies beside it, which the steps do not show. */
const isFirstApplication = (person: Person, { categoryType }: BillerAccount): boolean =>
  !person.connections.some(
    (entry) => entry.categoryType === categoryType && entry.status !== 'PENDING',
  );

const invite = (person: Person, account: BillerAccount): void => {
  if (account.landlord.step) return;
  account.landlord.step = 'WAITING_FOR_PROPERTY';
  if (isFirstApplication(person, account)) {
    stepsOf(person, account.categoryType).P2P_PROPERTY_CONFIRMATION = 'PENDING';
    return;
  }
  const isRenting = person.connections.some(
    ({ categoryType, status }) => categoryType === account.categoryType && status === 'ACTIVE',
  );
  account.landlord.flow = isRenting ? 'RELINK' : 'REAPPLY';
};

export const billerHandlers = {
  getSupportedCategories: () => [
    ...new Set(householdBillers.map((biller) => biller.providerGrouping)),
  ],
  getSupportedBiller: ({ person, query }) => {
    const grouping = query('providerGrouping');
    const connected = person.connections
      .filter((entry) => entry.status === 'ACTIVE')
      .map((entry) => entry.billerConnection?.billerAccountPublicId ?? '')
      .map((id) => person.billerAccounts[id]?.billerId);
    return {
      supportedBillers: householdBillers
        .filter((biller) => !grouping || biller.providerGrouping === grouping)
        .map(({ billerId, aggregateId, billerName, providerGrouping }) => ({
          billerId,
          aggregateId,
          billerName,
          providerGrouping,
          isCustomerConnected: connected.includes(billerId),
        })),
    };
  },
  getBillerDisplayInfo: ({ param }) => {
    const biller = householdBillers.find((entry) => String(entry.billerId) === param('billerId'));
    if (!biller) throw new ApiError('G20000', 'There is no such biller.', 404);
    return { billerName: biller.billerName, categoryType: biller.categoryType };
  },
  verifyBillerHash: ({ query }) => {
    // The sandbox's sign-up links carry the biller's id as it is.
    const biller = householdBillers.find((entry) => String(entry.billerId) === query('hash'));
    if (!biller) throw new ApiError('G20000', 'This link is not valid.', 404);
    return { billerId: biller.billerId, categoryType: biller.categoryType };
  },
  submitBillerAuth: (call) => providerLogin(billerAccount(call), call.body),

  generateLandlordInviteLink: (call) => {
    const account = billerAccount(call);
    account.landlord.inviteLink ??= `https://invite.orva.example/${newId('invite')}`;
    invite(call.person, account);
    return { link: account.landlord.inviteLink };
  },
  remindLandlord: ({ state, person, body }) => {
    state.outbox.unshift({
      to: text(body, 'email'),
      subject: 'Your tenant wants to pay rent with Orva',
      text: 'Accept for the landlord under “Switches”.',
      sentAt: new Date().toISOString(),
    });
    pendingLandlordAccounts(person).forEach((account) => invite(person, account));
  },
  cancelLandlordInviteLink: ({ person }) => {
    for (const account of pendingLandlordAccounts(person)) {
      cancelInvite(account);
      // Without a landlord the renter chooses how to pay once more.
      if (isFirstApplication(person, account)) {
        Object.assign(stepsOf(person, account.categoryType), {
          SELECT_PROPERTY: 'NOT_STARTED',
          P2P_PROPERTY_CONFIRMATION: 'NOT_STARTED',
        });
      }
    }
  },
  getP2PConnectionStatus: (call) => {
    const { step, flow } = billerAccount(call).landlord;
    return { step, flow };
  },
} satisfies Partial<Handlers>;
