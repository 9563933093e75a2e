/*
 * Builds, takes apart and compares the contexts that flags are evaluated against. Input may be a
 * single context or a multi-kind one; replaceMembers turns either into the multi-kind form.
 * transformContext pulls the known members out, rewrites them and puts them back through
 * replaceMembers, so other kinds in the context survive. Comparison goes through hashKey, which
 * sorts object keys, so the order of attributes makes no difference.
 */
import { hashKey } from '@tanstack/react-query';

import type { AuthenticatedUser } from '@qvo/providers/authentication/AuthenticationContext';
import type { LaunchDarklyContext } from '@qvo/services/launchdarkly/contract';

export const LaunchDarklyContextKindDevice = 'device';
export const LaunchDarklyContextKindUser = 'user';

type ContextKind = typeof LaunchDarklyContextKindDevice | typeof LaunchDarklyContextKindUser;
export type ContextMember = LaunchDarklyContext & { readonly key: string };
type ContextMembers = { [Kind in ContextKind]?: ContextMember };

const isMember = (value: unknown): value is ContextMember =>
  typeof value === 'object' && value !== null && 'key' in value;

function extractContextKind(
  context: LaunchDarklyContext | undefined,
  kind: ContextKind,
): ContextMember | undefined {
  const member = context?.kind === 'multi' ? context[kind] : context;
  // A member taken from a multi-kind context is known by its property name; a single context must
  // state the right kind itself. So { kind: 'device', key: 'd' } is found as the device but not as
  // the user.
  return isMember(member) && (member !== context || context.kind === kind) ? member : undefined;
}

export const extractKnownContextKinds = (context: LaunchDarklyContext | undefined) => ({
  device: extractContextKind(context, LaunchDarklyContextKindDevice),
  user: extractContextKind(context, LaunchDarklyContextKindUser),
});

/** Members set to undefined are removed. */
export function replaceMembers(
  context: LaunchDarklyContext | undefined,
  members: ContextMembers,
): LaunchDarklyContext {
  const before = context && context.kind !== 'multi' ? { [context.kind]: context } : context;
  // An explicit undefined in members overrides the old entry in the spread and is dropped here,
  // which is how a sign-out removes the user.
  const after = Object.entries({ ...before, ...members }).filter(([, member]) => member);
  return { ...Object.fromEntries(after), kind: 'multi' };
}

/** The signed-in user plus the server's targeting attributes. */
export function toUserContext(
  { id, creationTime }: AuthenticatedUser,
  experimentContext?: Readonly<Record<string, unknown>> | null,
): ContextMember {
  // Kind and key come last so that a server attribute of the same name cannot change whose context
  // this is.
  return {
    ...experimentContext,
    ...(creationTime && { firebase_creation_time: creationTime }),
    kind: LaunchDarklyContextKindUser,
    key: id,
  };
}

function toIsoText(time: unknown): string | undefined {
  const date = time instanceof Date ? time : new Date(time as string | number);
  // toISOString throws a RangeError on an invalid date, so that case is answered first.
  return Number.isNaN(date.getTime()) ? undefined : date.toISOString();
}

/** New-user flags target the device, so the user's creation time moves there. */
export function transformContext(context: LaunchDarklyContext): LaunchDarklyContext {
  const { device, user } = extractKnownContextKinds(context);
  if (!device) return context;

  // The old time is dropped even when there is no user, or a signed-out device would keep the last
  // user's time.
  const { user_firebase_creation_time: _, ...deviceAlone } = device;
  const { firebase_creation_time: creationTime, ...userAlone }: Partial<ContextMember> = user ?? {};
  const isoText = creationTime ? toIsoText(creationTime) : undefined;
  return replaceMembers(context, {
    device: {
      ...deviceAlone,
      ...(isoText && { user_firebase_creation_time: isoText }),
      key: device.key,
      kind: LaunchDarklyContextKindDevice,
    },
    user: user && { ...userAlone, key: user.key, kind: LaunchDarklyContextKindUser },
  });
}

/** The client copies contexts as JSON, so that is how they are compared. */
export const isSameContext = (
  one: LaunchDarklyContext | undefined,
  other: LaunchDarklyContext | undefined,
) => hashKey([one]) === hashKey([other]);
