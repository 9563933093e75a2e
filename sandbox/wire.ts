/*
 * Ties the app's endpoint table to the handlers and turns each request into a `Call`. On customer
 * paths the token is checked first, then the person is created or brought up to date and the
 * category is resolved, which makes a `CustomerCall`. Results leave in an envelope with `ok:
 * true`; refusals are thrown as `ApiError`, for which `failure` builds the counterpart. All calls
 * work on the state of one shared `World`.
 */
import type { Context, Hono } from 'hono';

import { endpoints, type Operation, type ResponseOf } from '@qvo/providers/api/codegen/endpoints';

import { ApiError } from './errors';
import { type Identity, type IdTokenClaims, readIdToken } from './identity';
import { letTimePass } from './passingTime';
import { seedPerson } from './people';
import type { Person, SandboxState } from './state';
import { CATEGORY_TYPES, type CategoryType } from './types';

export const ROOT = '/v3/orchestration';

export const failure = (context: Context, error: ApiError) =>
  context.json(
    { ok: false, error: { code: error.code, message: error.message, data: error.data } },
    error.status,
  );

export interface World {
  state: SandboxState;
  identity: Identity;
  /** The sandbox's clock, which the developer page can move. */
  now(): Date;
}

export interface Call extends World {
  context: Context;
  param(name: string): string;
  query(name: string): string | undefined;
  list(name: string): string[];
  body: Record<string, unknown>;
  /** The address under which this sandbox was asked. */
  origin: string;
}

export interface CustomerCall extends Call {
  person: Person;
  category: CategoryType;
}

const readBody = async (context: Context): Promise<Record<string, unknown>> => {
  const text = await context.req.text();
  // Requests without a body, such as a GET, count as an empty object, so handlers can look up
  // fields regardless.
  if (text === '') return {};
  let body: unknown;
  try {
    body = JSON.parse(text);
  } catch {
    throw new ApiError('G20000', 'The body is not JSON.');
  }
  // `null` and `[1]` are valid JSON and have the type "object" too, so both need a test of their
  // own.
  if (typeof body !== 'object' || body === null || Array.isArray(body)) {
    throw new ApiError('G20000', 'The body is not an object.');
  }
  return body as Record<string, unknown>;
};

const makeCall = async (world: World, context: Context): Promise<Call> => ({
  ...world,
  context,
  param: (name) => context.req.param(name) ?? '',
  query: (name) => context.req.query(name),
  // "a,,b" gives "a" and "b". Without the filter a missing parameter would give one empty entry
  // instead of an empty list.
  list: (name) => (context.req.query(name) ?? '').split(',').filter(Boolean),
  body: await readBody(context),
  origin: new URL(context.req.url).origin,
});

/** The token's claims; 401 is kept for tokens alone, so that a fresh one always passes. */
export function signedIn(world: World, context: Context): IdTokenClaims {
  const { state } = world;
  const token = /^Bearer (.+)$/.exec(context.req.header('Authorization') ?? '')?.[1];
  const claims = token === undefined ? undefined : readIdToken(token);
  if (!claims) throw new ApiError('G20001', 'The token is missing or has expired.', 401);
  // A sign-in at the very moment of the revocation is refused too. The fallback of -1 lets even a
  // sign-in time of 0 pass when nothing was revoked.
  if (claims.signedInAt <= (state.revokedAt[claims.userId] ?? -1)) {
    throw new ApiError('G20001', 'The session was revoked.', 401);
  }
  if (state.expiredOnce.includes(claims.userId)) {
    // The id is removed before the error is thrown, so the refusal happens once and the next
    // request passes.
    state.expiredOnce = state.expiredOnce.filter((id) => id !== claims.userId);
    throw new ApiError('G20001', 'The token has expired.', 401);
  }
  return claims;
}

export function personFor(world: World, userId: string, phone: string): Person {
  const known = world.state.people[userId];
  // A person stored without a phone number is seeded anew as soon as a token brings one. If
  // neither has a number, the stored person stays.
  const isKnown = known && (known.phone !== '' || phone === '');
  const person = isKnown ? known : seedPerson(userId, phone, world.now());
  world.state.people[userId] = person;
  // Runs before the handler, which therefore sees the person as of the sandbox's present time.
  letTimePass(person, world.now(), Boolean(world.state.flags.flags['enable-mmf-enforcement-v-2']));
  return person;
}

const categoryOf = (call: Call): CategoryType => {
  // `||` lets an empty query value fall through to the body and then to the default, which `??`
  // would not.
  const category = call.query('categoryType') || call.body.categoryType || 'SPLIT_RENT';
  const known = CATEGORY_TYPES.find((entry) => entry === category);
  if (!known) throw new ApiError('G20000', 'There is no such category.');
  return known;
};

type IsCustomers<Op extends Operation> =
  (typeof endpoints)[Op]['path'] extends `${string}/:customerPublicId${string}` ? true : false;
/**
 * `unknown extends T` holds for `unknown` and `any`, so endpoints without a typed response accept
 * whatever the handler returns.
 */
type Answer<T> = unknown extends T ? unknown : T | Promise<T>;

/** What answers each endpoint of the app's own table, with the app's own types. */
export type Handlers = {
  /**
   * The mapped type demands a handler for each operation, so a new endpoint in the table fails to
   * compile until it has one.
   */
  [Op in Operation]: (
    call: IsCustomers<Op> extends true ? CustomerCall : Call,
  ) => Answer<ResponseOf<Op>>;
};

/**
 * Takes plain values and promises alike. Null and undefined become an empty object, while 0 and
 * false are sent as they are.
 */
const respond = async (context: Context, answer: unknown) =>
  context.json({ ok: true, data: (await answer) ?? {} });

const answerCustomer = async (
  world: World,
  context: Context,
  handler: (call: CustomerCall) => unknown,
): Promise<unknown> => {
  const claims = signedIn(world, context);
  // Compared before `personFor` runs, so that a request for another account neither creates a
  // person nor lets time pass.
  if (claims.userId !== context.req.param('customerPublicId')) {
    throw new ApiError('G20005', 'This account belongs to another user.', 403);
  }
  const person = personFor(world, claims.userId, claims.phone ?? '');
  const call = await makeCall(world, context);
  return handler({ ...call, person, category: categoryOf(call) });
};

export function serveEndpoints(app: Hono, world: World, handlers: Handlers): void {
  // In this order a fixed name comes before the placeholder that would match it too.
  const operations = Object.entries(endpoints).sort(([, a], [, b]) => (a.path < b.path ? -1 : 1));
  for (const [operation, { method, path }] of operations) {
    // The cast gives all handlers one type. Those outside the customer paths get a plain `Call` at
    // run time, and `Handlers` keeps them from reading `person` or `category`.
    const handler = handlers[operation as Operation] as (call: CustomerCall) => unknown;
    const isCustomers = path.startsWith(`${ROOT}/:customerPublicId`);
    // "{id}" becomes ":id", the form that Hono matches. This must follow the sorting, because "{"
    // sorts after letters but ":" before them.
    app.on(method, path.replace(/{(\w+)}/g, ':$1'), async (context) =>
      respond(
        context,
        isCustomers
          ? answerCustomer(world, context, handler)
          : handler((await makeCall(world, context)) as CustomerCall),
      ),
    );
  }
}

/** A switch of the sandbox itself, which is no endpoint of the service. */
export const serveSwitch = (
  app: Hono,
  world: World,
  name: string,
  handler: (call: Call) => unknown,
): void => {
  app.post(`${ROOT}/admin/${name}`, async (context) =>
    respond(context, handler(await makeCall(world, context))),
  );
};

export const text = (body: Record<string, unknown>, field: string): string => {
  const value = body[field];
  // Text of nothing but spaces counts as missing; " Ann " is returned as "Ann".
  if (typeof value !== 'string' || value.trim() === '') {
    throw new ApiError('G20000', `"${field}" is missing.`);
  }
  return value.trim();
};

export const cents = (body: Record<string, unknown>, field: string): number => {
  const value = body[field];
  // 0 passes; 12.5, -1, the string "100" and numbers too large to be exact are refused.
  if (typeof value !== 'number' || !Number.isSafeInteger(value) || value < 0) {
    throw new ApiError('G20000', `"${field}" must be whole cents.`);
  }
  return value;
};
