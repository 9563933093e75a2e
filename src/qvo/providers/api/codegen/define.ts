const ROOT = '/v3/orchestration';

/** An endpoint's inputs and response. It takes an input only if that key is present. */
interface Inputs {
  data?: unknown;
  params?: object;
  response: unknown;
  timeoutMs?: number;
  /** For a response that the app cannot start without. One that fails this is a failed request. */
  isUsable?: (response: Record<string, unknown>) => boolean;
}

/** Carries a type in the table; it has no runtime value. */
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
/** A POST that is cached like a query, since the same body always gets the same response. */
export const postQuery = endpoint('POST', 'query');
