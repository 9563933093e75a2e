/*
 * Registers the routes under /admin, which read the sandbox's state or change it directly. A
 * handler that concerns one person finds them through personNamed, which goes from the phone in
 * the body to a user id and from there to the person; the others work on the state as a whole.
 * Nearly all changes are plain writes to that state. The reset is handed in by the caller.
 */
import { ApiError } from '../errors';
import { flagProfiles } from '../flags';
import { mailLink } from '../links';
import { seeds } from '../people';
import type { Person } from '../state';
import { personFor, text, type Call, type RouteTable } from '../wire';
import { acceptAsLandlord } from './billers';

const personNamed = async (call: Call): Promise<Person> => {
  const phone = text(call.body, 'phone');
  return personFor(call, await call.identity.userIdFor(phone), phone);
};

const DAY_MS = 86_400_000;

/** The switches. The developer page and the end-to-end run use them; the app never does. */
export function adminRoutes(routes: RouteTable, reset: () => void): void {
  routes.open('GET', '/admin/health-check', () => ({ status: 'UP' }));
  routes.open('POST', '/admin/reset', reset);
  routes.open('GET', '/admin/action-log', ({ state }) => state.requests);
  routes.open('GET', '/admin/outbox', ({ state }) => state.outbox);
  routes.open('GET', '/admin/analytics', ({ state }) => state.analyticsEvents);

  routes.open('GET', '/admin/clock', ({ now }) => ({ now: now().toISOString() }));
  routes.open('POST', '/admin/clock', ({ state, body, now }) => {
    const days = Number(body.days);
    if (!Number.isFinite(days)) throw new ApiError('G20000', '"days" is missing.');
    // The offset replaces the earlier one and does not add to it: 3 days and then 1 day leave
    // 86,400,000 ms. Sending 0 returns to the real time, and 0.5 means twelve hours.
    state.clockOffsetMs = days * DAY_MS;
    return { now: now().toISOString() };
  });

  routes.open('POST', '/admin/expire-token', async (call) => {
    call.state.expiredOnce.push((await personNamed(call)).id);
  });
  routes.open('POST', '/admin/revoke', async (call) => {
    // Whole seconds from the real clock, so an offset set through /admin/clock does not move the
    // moment of revocation.
    call.state.revokedAt[(await personNamed(call)).id] = Math.floor(Date.now() / 1000);
  });
  routes.open('POST', '/admin/step-up', async (call) => {
    // Only an explicit false lifts the demand; a body without the field switches it on.
    (await personNamed(call)).emailStepUp = call.body.demanded !== false;
  });
  routes.open('POST', '/admin/accept-as-landlord', async (call) => {
    acceptAsLandlord(await personNamed(call));
  });
  routes.open('POST', '/admin/links', async (call) => {
    const person = await personNamed(call);
    const kind = text(call.body, 'kind');
    if (kind !== 'signIn' && kind !== 'delegate') {
      throw new ApiError('G20000', 'There is no such link.');
    }
    mailLink(call.state, person, person.customer.email || person.phone, kind);
  });
  routes.open('POST', '/admin/expire-links', ({ state }) => {
    Object.values(state.links).forEach((link) => (link.expiresAt = 0));
  });

  routes.open('POST', '/admin/delay', ({ state, body }) => {
    // Text that is no number becomes 0, -5 becomes 0 and 90,000 becomes 60,000.
    state.delayMs = Math.min(Math.max(Number(body.ms) || 0, 0), 60_000);
  });
  routes.open('POST', '/admin/failures', ({ state, body }) => {
    const times = Number(body.times);
    // A count that is missing, zero or negative is stored as undefined further down, not as 0.
    state.failures.push({
      path: text(body, 'path'),
      code: typeof body.code === 'string' && body.code !== '' ? body.code : 'G20000',
      notJson: body.notJson === true,
      times: times > 0 ? times : undefined,
    });
  });
  routes.open('POST', '/admin/failures/clear', ({ state }) => {
    state.failures = [];
  });

  routes.open('POST', '/admin/flags', ({ state, body }) => {
    if (typeof body.profile === 'string') {
      // Own keys only: a name such as "constructor" would otherwise find something inherited and
      // pass as a profile.
      const profile = Object.hasOwn(flagProfiles, body.profile) && flagProfiles[body.profile];
      if (!profile) throw new ApiError('G20000', 'There is no such profile.');
      // Single flags are written into state.flags below. Without the copy those writes would
      // change the profile itself, and the next choice of it would start from the altered values.
      state.flags = structuredClone(profile);
      return state.flags;
    }
    const key = text(body, 'key');
    if (typeof body.variant === 'string') {
      // Control is the absence of an answer.
      if (body.variant === '') delete state.flags.experiments[key];
      else state.flags.experiments[key] = body.variant;
    } else {
      // A missing or null value switches the flag off, while 0 is kept as it is.
      state.flags.flags[key] = body.value ?? false;
    }
    return state.flags;
  });
  routes.open('POST', '/admin/sticky-flags', ({ state, body }) => {
    state.stickyFlagKeys = Array.isArray(body.flagKeys) ? body.flagKeys.map(String) : [];
  });
  routes.open('GET', '/admin/people', () =>
    seeds.map(({ phone, name, shows }) => ({ phone, name, shows })),
  );

  for (const path of ['/admin/mock', '/admin/mock/scenarios', '/admin/mock/preview']) {
    routes.open('GET', path, () => ({}));
  }
  routes.open('POST', '/admin/mock', () => ({}));
  routes.open('POST', '/admin/cache/clear', () => ({}));
}
