const ROOT = '/v3/orchestration';

/** What an endpoint takes and gives. A key that is there says that the endpoint has that input. */
interface Inputs {
  data?: unknown;
  params?: object;
  response: unknown;
  timeoutMs?: number;
  /** For a response that the app cannot start without. One that fails this is a failed request. */
  isUsable?: (response: Record<string, unknown>) => boolean;
}

/** Holds a type in the table; there is no value behind it. */
export const of = <T>() => undefined as T;

const endpoint =
  <Method extends 'GET' | 'POST', Kind extends 'query' | 'mutation'>(method: Method, kind: Kind) =>
  <const Path extends string, I extends Inputs>(path: Path, inputs: I) => ({
    method,
    kind,
    path: `${ROOT}${path}` as const,
    ...inputs,
  });

export const get = endpoint('GET', 'query');
export const post = endpoint('POST', 'mutation');
/** Sent and kept like a read, since the same body always leads to the same answer. */
export const postQuery = endpoint('POST', 'query');
