import type { Context, Hono } from 'hono';
import { ApiError } from './errors';
import { type Identity, type IdTokenClaims, readIdToken } from './identity';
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
  if (text === '') return {};
  let body: unknown;
  try {
    body = JSON.parse(text);
  } catch {
    throw new ApiError('G20000', 'The body is not JSON.');
  }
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
  if (claims.signedInAt <= (state.revokedAt[claims.userId] ?? -1)) {
    throw new ApiError('G20001', 'The session was revoked.', 401);
  }
  if (state.expiredOnce.includes(claims.userId)) {
    state.expiredOnce = state.expiredOnce.filter((id) => id !== claims.userId);
    throw new ApiError('G20001', 'The token has expired.', 401);
  }
  return claims;
}

export function personFor(world: World, userId: string, phone: string): Person {
  const known = world.state.people[userId];
  if (known && (known.phone !== '' || phone === '')) return known;
  return (world.state.people[userId] = seedPerson(userId, phone, world.now()));
}

const categoryOf = (call: Call): CategoryType => {
  const category = call.query('categoryType') || call.body.categoryType || 'SPLIT_RENT';
  const known = CATEGORY_TYPES.find((entry) => entry === category);
  if (!known) throw new ApiError('G20000', 'There is no such category.');
  return known;
};

type Method = 'GET' | 'POST';

/** The endpoints, each registered once with its path below the API root. */
export class RouteTable {
  readonly paths: string[] = [];

  constructor(
    private readonly app: Hono,
    private readonly world: World,
  ) {}

  /** An endpoint that any identity may ask. */
  open(method: Method, path: string, answer: (call: Call) => unknown): void {
    this.add(method, path, async (context) => answer(await makeCall(this.world, context)));
  }

  /** An endpoint of the signed-in customer; `path` goes on after the customer's id. */
  customer(method: Method, path: string, answer: (call: CustomerCall) => unknown): void {
    this.add(method, `/:customerPublicId${path}`, async (context) => {
      const claims = signedIn(this.world, context);
      if (claims.userId !== context.req.param('customerPublicId')) {
        throw new ApiError('G20005', 'This account belongs to another user.', 403);
      }
      const person = personFor(this.world, claims.userId, claims.phone ?? '');
      const call = await makeCall(this.world, context);
      return answer({ ...call, person, category: categoryOf(call) });
    });
  }

  private add(method: Method, path: string, answer: (context: Context) => Promise<unknown>) {
    this.paths.push(`${method} ${path}`);
    this.app.on(method, ROOT + path, async (context) => {
      const data = await answer(context);
      return context.json({ ok: true, data: data ?? {} });
    });
  }
}

export const text = (body: Record<string, unknown>, field: string): string => {
  const value = body[field];
  if (typeof value !== 'string' || value.trim() === '') {
    throw new ApiError('G20000', `"${field}" is missing.`);
  }
  return value.trim();
};

export const cents = (body: Record<string, unknown>, field: string): number => {
  const value = body[field];
  if (typeof value !== 'number' || !Number.isSafeInteger(value) || value < 0) {
    throw new ApiError('G20000', `"${field}" must be whole cents.`);
  }
  return value;
};
