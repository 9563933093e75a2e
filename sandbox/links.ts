/*
 * Issues single-use tokens, kept in `state.links`, and puts messages with links that carry them
 * into `state.outbox`. `mailLink` gets its token from `makeToken`; `redeem` later looks the token
 * up, checks it and marks it as used. A `changePhoneCode` token can only come from a direct call
 * of `makeToken`, because that kind has no route or subject.
 */
import { randomUUID } from 'node:crypto';

import { ApiError } from './errors';
import { lookUp, type LinkKind, type LinkToken, type Person, type SandboxState } from './state';

const LIFETIME_MS = 15 * 60_000;

const routes: Record<Exclude<LinkKind, 'changePhoneCode'>, string> = {
  signIn: 'auth/validate-magic-link',
  stepUp: 'auth/validate-magic-link',
  oauthStepUp: 'verify-oauth',
  delegate: 'auth/delegate',
  verifyEmail: 'verify-email',
  changePhone: 'change-phone',
};

const subjects: Record<Exclude<LinkKind, 'changePhoneCode'>, string> = {
  signIn: 'Sign in to Orva',
  stepUp: 'Confirm your sign-in',
  oauthStepUp: 'Confirm your identity',
  delegate: 'Continue in the Orva app',
  verifyEmail: 'Verify your e-mail address',
  changePhone: 'Change your phone number',
};

export function makeToken(
  state: SandboxState,
  personId: string,
  kind: LinkKind,
  phoneChange?: LinkToken['phoneChange'],
): string {
  const token = randomUUID();
  state.links[token] = {
    personId,
    kind,
    expiresAt: Date.now() + LIFETIME_MS,
    used: false,
    phoneChange,
  };
  return token;
}

export function mailLink(
  state: SandboxState,
  person: Pick<Person, 'id'>,
  to: string,
  kind: Exclude<LinkKind, 'changePhoneCode'>,
): void {
  const params = new URLSearchParams({ cid: person.id, token: makeToken(state, person.id, kind) });
  if (kind === 'stepUp') params.set('authFlow', 'email2fa');
  if (kind === 'delegate') params.set('sms_opt_in', 'false');
  state.outbox.unshift({
    to,
    subject: subjects[kind],
    link: `${routes[kind]}?${params}`,
    sentAt: new Date().toISOString(),
  });
}

/** Uses up a link's token. It must be of the right kind and belong to the customer in the link. */
export function redeem(
  state: SandboxState,
  token: unknown,
  personId: string,
  kinds: LinkKind[],
): LinkToken {
  const link = typeof token === 'string' ? lookUp(state.links, token) : undefined;
  // An unknown, used or foreign token and one of the wrong kind all get the same error, so the
  // answer doesn't tell which check failed. Expiry comes after, and has its own code.
  if (!link || link.used || link.personId !== personId || !kinds.includes(link.kind)) {
    throw new ApiError('A40003', 'This link is not valid.');
  }
  if (link.expiresAt <= Date.now()) throw new ApiError('A40004', 'This link has expired.');
  // Set only once every check has passed, so an attempt with the wrong customer or kind leaves the
  // token usable.
  link.used = true;
  return link;
}
