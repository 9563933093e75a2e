/*
 * Answers what a renter asks about billers: which ones exist, how to log in to one and how far an
 * invited landlord has come. Progress is kept on the renter's biller account, so a handler finds
 * that account first and then reads or moves its state. A login takes several requests, with the
 * state of the last answer stored in between. The landlord's step goes from null to waiting for
 * the property and then to waiting for the renter; acceptAsLandlord makes the last move, and a
 * cancelled invite sets it back to null.
 */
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
import { text, type CustomerCall, type RouteTable } from '../wire';

/**
 * The search covers this person's own accounts, so the id of somebody else's account ends in the
 * same 404 as an unknown one.
 */
export const billerAccount = ({ person, param }: CustomerCall): BillerAccount => {
  const account = lookUp(person.billerAccounts, param('ba'));
  if (!account) throw new ApiError('G20000', 'There is no such biller account.', 404);
  return account;
};

/** The landlord says yes: what remains is the renter's own acceptance. */
export function acceptAsLandlord(person: Person): void {
  for (const account of Object.values(person.billerAccounts)) {
    // An account without an invite, or one already accepted, is passed over, so a second call
    // changes nothing.
    if (account.landlord.step !== 'WAITING_FOR_PROPERTY') continue;
    account.landlord.step = 'WAITING_FOR_ACCEPT_OFFER';
    completeStep(person, account.categoryType, 'P2P_PROPERTY_CONFIRMATION');
  }
}

/**
 * Both conditions are read from the connection, not from the account. An account without a
 * connection yields undefined and drops out.
 */
const pendingLandlordAccounts = (person: Person): BillerAccount[] =>
  Object.values(person.billerAccounts).filter(
    (account) =>
      connectionOfBiller(person, account.id)?.status === 'PENDING' &&
      connectionOfBiller(person, account.id)?.billerConnection?.billerType === 'P2P',
  );

/** One step of a provider login: credentials, then a code, then done. */
function providerLogin(account: BillerAccount, body: Record<string, unknown>) {
  const fields = (body.fieldMap ?? {}) as Record<string, unknown>;
  // Stores the state it answers with, and that stored state picks the case for the next request.
  // The session id is made on the first answer and reused until the login is done. A smooth login
  // takes four requests: STARTING, the credentials form, the code form, TERMINAL.
  const reply = (authState: string, authStatus: string) => {
    const sessionId = account.providerLogin?.sessionId ?? newId('login');
    account.providerLogin = { sessionId, authState };
    return { sessionId, authState, authStatus, authValidations: { OTP: '^\\d{6}$' } };
  };
  const credentials = 'USERNAME_AND_PASSWORD_REQUESTED';
  switch (account.providerLogin?.authState) {
    case undefined:
      return reply('STARTING', 'WAIT');
    case 'STARTING':
      return reply(credentials, 'IN_PROGRESS');
    case credentials:
      if (!fields.USERNAME || !fields.PASSWORD) return reply(credentials, 'IN_PROGRESS');
      if (fields.PASSWORD === 'wrong') return reply(credentials, 'INVALID');
      return reply('SMS_OTP_MFA_REQUESTED', 'IN_PROGRESS');
    default: {
      const code = String(fields.OTP ?? '');
      // Has to come before the pattern below, which six zeros would satisfy.
      if (code === '000000') return reply('SMS_OTP_MFA_REQUESTED', 'INVALID');
      if (!/^\d{6}$/.test(code)) return reply('SMS_OTP_MFA_REQUESTED', 'IN_PROGRESS');
      const done = reply('TERMINAL', 'SUCCEEDED');
      // The reply above has just stored TERMINAL, so the clearing must follow it. With TERMINAL
      // left in place, the next login would land in this default case and be asked for a code
      // instead of starting anew.
      account.providerLogin = undefined;
      account.billPulled = true;
      return done;
    }
  }
}

export function billerRoutes(routes: RouteTable): void {
  routes.customer('GET', '/biller/supported-categories', () => [
    ...new Set(householdBillers.map((biller) => biller.providerGrouping)),
  ]);
  routes.customer('GET', '/biller/supported', ({ person, query }) => {
    const grouping = query('providerGrouping');
    // Goes from active connections to their accounts and on to biller ids. A connection whose
    // account is not found gives undefined, which marks no biller as connected.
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
  });
  routes.open('GET', '/biller/:billerId/display-info', ({ param }) => {
    // The path holds text, so the id is turned into text before the two are compared.
    const biller = householdBillers.find((entry) => String(entry.billerId) === param('billerId'));
    if (!biller) throw new ApiError('G20000', 'There is no such biller.', 404);
    return { billerName: biller.billerName, categoryType: biller.categoryType };
  });
  routes.open('GET', '/biller/verify-hash', ({ query }) => {
    // The sandbox's sign-up links carry the biller's id as it is.
    const biller = householdBillers.find((entry) => String(entry.billerId) === query('hash'));
    if (!biller) throw new ApiError('G20000', 'This link is not valid.', 404);
    return { billerId: biller.billerId, categoryType: biller.categoryType };
  });
  routes.customer('GET', '/biller/update-biller-eligibility', () => ({
    eligible: true,
    failures: [],
  }));
  routes.customer('POST', '/biller/:ba/auth', (call) =>
    providerLogin(billerAccount(call), call.body),
  );

  routes.customer('POST', '/biller/:ba/invite/generate', (call) => {
    const account = billerAccount(call);
    // Asking again returns the same link, and a landlord who has already accepted is not set back
    // to the first step.
    account.landlord.inviteLink ??= `https://invite.orva.example/${newId('invite')}`;
    account.landlord.step ??= 'WAITING_FOR_PROPERTY';
    return { link: account.landlord.inviteLink };
  });
  routes.customer('POST', '/biller/invite/remind', ({ state, person, body }) => {
    state.outbox.unshift({
      to: text(body, 'email'),
      subject: 'Your tenant wants to pay rent with Orva',
      text: 'Accept for the landlord under “Switches”.',
      sentAt: new Date().toISOString(),
    });
    for (const account of pendingLandlordAccounts(person)) {
      account.landlord.step ??= 'WAITING_FOR_PROPERTY';
      const steps = stepsOf(person, account.categoryType);
      // Only a step that has not begun is moved, so a reminder cannot undo a confirmation that is
      // already complete.
      if (steps.P2P_PROPERTY_CONFIRMATION === 'NOT_STARTED') {
        steps.P2P_PROPERTY_CONFIRMATION = 'PENDING';
      }
    }
  });
  // Replaces the whole landlord object, which drops the inviteLink too. The next invite therefore
  // gets a new link.
  const cancelInvite = (account: BillerAccount) => {
    account.landlord = { step: null, flow: null };
  };
  routes.customer('POST', '/biller/invite/cancel', ({ person }) => {
    pendingLandlordAccounts(person).forEach(cancelInvite);
  });
  routes.customer('GET', '/biller/:ba/p2p-connection-status', (call) => {
    const { step, flow } = billerAccount(call).landlord;
    return { step, flow };
  });
  // Works on the named account whatever the status of its connection, unlike the route above,
  // which takes the pending landlord accounts.
  routes.customer('POST', '/biller/:ba/p2p-connection-status/cancel', (call) => {
    cancelInvite(billerAccount(call));
  });
}
