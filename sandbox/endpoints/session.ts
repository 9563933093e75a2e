import { ApiError } from '../errors';
import type { Handlers } from '../wire';

const maskEmail = (email: string): string =>
  email.replace(/^(.)[^@]*/, (_, first: string) => `${first}•••`);

/** Session, sign-in follow-ups and the attributes that flags are targeted by. */
export const sessionHandlers = {
  // Granted to users without an account too: sign-in waits for it before anything else.
  getSession: ({ person }) => {
    if (person.emailStepUp) {
      throw new ApiError('A40041', 'Confirm this sign-in with the link in your e-mail.', 403, {
        maskedEmail: maskEmail(person.customer.email),
      });
    }
    return { sessionId: person.sessionId };
  },
  evaluateNewDeviceLogin: () => ({}),
  signout: () => ({}),
  postLogin: () => ({}),

  getStickyFlags: ({ state }) => ({ flagKeys: state.stickyFlagKeys }),
  getExperimentContext: ({ person }) => person.experimentContext,
  registerFlagExposures: ({ person, body }) => {
    const assignments = Array.isArray(body.assignments) ? body.assignments : [];
    const sticky = new Map(Object.entries(person.experimentContext.stickyAssignments));
    const before = sticky.size;
    for (const { flagKey, value } of assignments as { flagKey: string; value: unknown }[]) {
      // The first value stays: a repeat changes neither it nor the mark.
      if (!sticky.has(flagKey)) sticky.set(flagKey, { value });
    }
    if (sticky.size > before) {
      person.experimentContext.stickyAssignments = Object.fromEntries(sticky);
      person.experimentContextLastUpdatedAt += 1;
    }
    return {
      experimentContextLastUpdatedAt: person.experimentContextLastUpdatedAt,
      experimentContext: person.experimentContext,
    };
  },
} satisfies Partial<Handlers>;
