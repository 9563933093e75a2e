/*
 * Holds the service's own admin endpoints and the switches that put the sandbox into a wanted
 * situation. A switch usually finds its person by phone number and sets a field on that person;
 * others change the shared state, such as the delay, the planned failures or the flags. Nothing is
 * answered differently here: the effect shows when the interceptor or another endpoint reads what
 * was set.
 */
import { ApiError } from '../errors';
import { flagProfiles } from '../flags';
import { mailLink } from '../links';
import { lookUp, type Person } from '../state';
import { takeVendorReport } from '../verifications';
import { personFor, text, type Call, type Handlers } from '../wire';
import { acceptAsLandlord } from './billers';

/** The person whose phone number a switch was given. */
export const personNamed = async (call: Call): Promise<Person> => {
  // The identity store turns the number into a user id first, so a switch acts on the same person
  // as a sign-in with that id.
  const phone = text(call.body, 'phone');
  return personFor(call, await call.identity.userIdFor(phone), phone);
};

/**
 * 24 × 60 × 60 × 1000 milliseconds.
 */
const DAY_MS = 86_400_000;

export type Switch = (call: Call) => unknown;

export const adminHandlers = {
  healthCheck: () => ({ status: 'UP' }),
  getActionLog: ({ state }) => state.requests,
  getClock: ({ now }) => ({ now: now().toISOString() }),
  setClock: ({ state, body, now }) => {
    const days = Number(body.days);
    if (!Number.isFinite(days)) throw new ApiError('G20000', '"days" is missing.');
    // The offset is set, not added: 3 and then 5 gives five days ahead, and 0 returns to the real
    // time. Negative days go back.
    state.clockOffsetMs = days * DAY_MS;
    return { now: now().toISOString() };
  },
} satisfies Partial<Handlers>;

/** Used by the developer page and by tests; the app never calls them. */
export const switches: Record<string, Switch> = {
  'expire-token': async (call) => {
    call.state.expiredOnce.push((await personNamed(call)).id);
  },
  revoke: async (call) => {
    // Whole seconds of the real clock, which setClock does not shift.
    call.state.revokedAt[(await personNamed(call)).id] = Math.floor(Date.now() / 1000);
  },
  'step-up': async (call) => {
    // Only an explicit false turns this off; a call without the field turns it on.
    (await personNamed(call)).emailStepUp = call.body.demanded !== false;
  },
  'accept-as-landlord': async (call) => {
    const { rentCents, addressLine1 } = call.body;
    // A rent that is missing, zero or not a number becomes undefined, which means that the
    // landlord leaves the rent as it is.
    acceptAsLandlord(await personNamed(call), {
      rentCents: Number(rentCents) || undefined,
      addressLine1: typeof addressLine1 === 'string' ? addressLine1 : undefined,
    });
  },
  'pay-at-once': async (call) => {
    (await personNamed(call)).mayPayAtOnce = call.body.offered !== false;
  },
  joins: async (call) => {
    const { when } = call.body;
    // Any value other than the two known ones clears the setting.
    (await personNamed(call)).joins = when === 'EARLY' || when === 'LATE' ? when : undefined;
  },
  'vendor-report': ({ state, body, now }) => {
    const token = text(body, 'token');
    // Searches the verifications of all people, because the caller knows only the token and not
    // whose it is.
    const check = Object.values(state.people)
      .flatMap(({ verifications }) => Object.values(verifications))
      .find((entry) => entry.token === token);
    if (!check) throw new ApiError('G20000', 'There is no such token.', 404);
    takeVendorReport(check, now());
  },
  links: async (call) => {
    const person = await personNamed(call);
    const kind = text(call.body, 'kind');
    if (kind !== 'signIn' && kind !== 'delegate') {
      throw new ApiError('G20000', 'There is no such link.');
    }
    mailLink(call.state, person, person.customer.email || person.phone, kind);
  },
  'expire-links': ({ state }) => {
    // Affects the links of everybody, not those of one person.
    Object.values(state.links).forEach((link) => (link.expiresAt = 0));
  },
  delay: ({ state, body }) => {
    // Kept between 0 and 60,000: -5 and 'abc' give 0, and 90000 gives 60,000.
    state.delayMs = Math.min(Math.max(Number(body.ms) || 0, 0), 60_000);
  },
  failures: ({ state, body }) => {
    // A missing, zero or negative count becomes undefined, and the failure then lasts until
    // 'failures/clear'.
    const times = Number(body.times);
    state.failures.push({
      path: text(body, 'path'),
      code: typeof body.code === 'string' && body.code !== '' ? body.code : 'G20000',
      notJson: body.notJson === true,
      dropAnswer: Boolean(body.dropAnswer),
      delayMs: Number(body.delayMs) || undefined,
      times: times > 0 ? times : undefined,
    });
  },
  'failures/clear': ({ state }) => {
    state.failures = [];
  },
  flags: ({ state, body }) => {
    if (typeof body.profile === 'string') {
      const profile = lookUp(flagProfiles, body.profile);
      if (!profile) throw new ApiError('G20000', 'There is no such profile.');
      // A copy, because the single-key changes below write into state.flags and would otherwise
      // alter the profile for later use.
      state.flags = structuredClone(profile);
      return state.flags;
    }
    const key = text(body, 'key');
    if (typeof body.variant === 'string') {
      // Control is the absence of an answer.
      if (body.variant === '') delete state.flags.experiments[key];
      else state.flags.experiments[key] = body.variant;
    } else {
      state.flags.flags[key] = body.value ?? false;
    }
    return state.flags;
  },
  cards: ({ state, body }) => {
    state.cards = body;
  },
  'sticky-flags': ({ state, body }) => {
    state.stickyFlagKeys = Array.isArray(body.flagKeys) ? body.flagKeys.map(String) : [];
  },
};
