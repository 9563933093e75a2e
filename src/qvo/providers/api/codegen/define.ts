const ROOT = '/v3/orchestration';

/** An endpoint's inputs and response. It takes an input only if that key is present. */
interface Inputs {
  data?: unknown;
  params?: object;
  response: unknown;
  timeoutMs?: number;
  /** For a response that the app cannot start without. One that fails this is a failed request. */
  isUsable?: (response: Record<string, unknown>) => boolean;
  /** Drops from a usable response what only newer versions of the app know. */
  toKnown?: (response: Record<string, unknown>) => Record<string, unknown>;
}

/** Carries a type in the table. Its value stands in for a response without data: a list needs one. */
export const of = <T>(...[empty]: T extends unknown[] ? [empty: []] : []) => (empty ?? {}) as T;

/** The app often covers the screen while a request runs, so none may hang. */
const POST_TIMEOUT_MS = 60_000;

const endpoint =
  <Method extends 'GET' | 'POST', Kind extends 'query' | 'mutation'>(
    method: Method,
    kind: Kind,
    timeoutMs?: number,
  ) =>
  <const Path extends string, I extends Inputs>(path: Path, inputs: I) => ({
    method,
    kind,
    path: `${ROOT}${path}` as const,
    timeoutMs,
    ...inputs,
  });

export const get = endpoint('GET', 'query');
export const post = endpoint('POST', 'mutation', POST_TIMEOUT_MS);
/** A POST that is cached like a query, since the same body always gets the same response. */
export const postQuery = endpoint('POST', 'query', POST_TIMEOUT_MS);
/** A POST that moves money. It is never aborted: see `usePaymentLock`. */
export const charge = endpoint('POST', 'mutation');
