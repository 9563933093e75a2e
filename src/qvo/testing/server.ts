import { endpoints } from '@qvo/providers/api/codegen/endpoints';
import { OrvaError } from '@qvo/providers/api/errors';

import { createSandbox } from '../../../sandbox/createSandbox';
import { unusedHandlers } from '../../../sandbox/endpoints/unused';
import { ROOT } from '../../../sandbox/wire';

export interface SentRequest {
  method: string;
  /** Without the API root and the customer id: `/wallet/cards`. */
  path: string;
  query: Record<string, string>;
  body: unknown;
}

/**
 * Replaces the sandbox's response. Data succeeds, an `OrvaError` becomes an error envelope and any
 * other error a network failure. A function may wait, and gets the sandbox's data from `real()`.
 */
export type Answer =
  object | null | ((request: SentRequest, real: <Data>() => Promise<Data>) => unknown);

/** By method and path. `*` stands for an id: `'GET /bill/*'`. */
export type Answers = Record<string, Answer>;

/** The sandbox's response, late. */
export const slowly =
  (ms: number): Answer =>
  async (_, real) => {
    await new Promise((resolve) => setTimeout(resolve, ms));
    return real();
  };

/** Stands between the app and the server. `name` is the method and path, as in `Answers`. */
export type Line = (name: string, send: () => Promise<Response>) => Promise<Response>;

const CUSTOMER_ROOT = new RegExp(`^${ROOT}(/user-\\d+)?`);

export const toPattern = (path: string) => new RegExp(`^${path.replaceAll('*', '[^/]+')}$`);

/** These succeed with nothing, so a screen that calls one would pass for the wrong reason. */
const unanswered = Object.keys(unusedHandlers).map((name) => {
  const { method, path } = endpoints[name as keyof typeof unusedHandlers];
  const relative = path.replace(ROOT, '').replace('/:customerPublicId', '');
  return toPattern(`${method} ${relative.replace(/{\w+}/g, '*')}`);
});

export const json = (body: object, status = 200) => new Response(JSON.stringify(body), { status });

/** The sandbox behind a `fetch`, with a record of what was sent. */
export function createServer(answers: Answers = {}) {
  const sandbox = createSandbox();
  const requests: SentRequest[] = [];
  const unknownRequests: string[] = [];
  let line: Line = (_, send) => send();
  let connection = 0;

  async function respond(url: string, { method = 'GET', headers, body }: RequestInit) {
    const { pathname, searchParams } = new URL(url, 'http://localhost');
    const askSandbox = async () => sandbox.app.request(url, { method, headers, body });
    // Documents, logos and the vendors' own requests.
    if (!pathname.startsWith(ROOT)) return askSandbox();

    const request: SentRequest = {
      method,
      path: pathname.replace(CUSTOMER_ROOT, ''),
      query: Object.fromEntries(searchParams),
      body: typeof body === 'string' ? JSON.parse(body) : undefined,
    };
    requests.push(request);
    const name = `${method} ${request.path}`;

    const key = Object.keys(answers).find((entry) => toPattern(entry).test(name));
    if (key === undefined) {
      const response = await askSandbox();
      const isUnknown =
        unanswered.some((pattern) => pattern.test(name)) ||
        /There is no such endpoint|The sandbox failed/.test(await response.clone().text());
      if (isUnknown) unknownRequests.push(name);
      return response;
    }

    const real = async () => {
      const { ok, data, error } = await (await askSandbox()).json();
      if (!ok) throw new OrvaError(error);
      return data;
    };
    try {
      const answer = answers[key];
      const data = typeof answer === 'function' ? await answer(request, real) : answer;
      if (data instanceof Error) throw data;
      return json({ ok: true, data });
    } catch (error) {
      if (!(error instanceof OrvaError)) throw error;
      const { code, message, data } = error;
      return json({ ok: false, error: { code, message, data } }, 400);
    }
  }

  const fetch = (url: string, init: RequestInit = {}) =>
    new Promise<Response>((resolve, reject) => {
      init.signal?.addEventListener('abort', () => reject(new Error('Aborted')));
      const { pathname } = new URL(url, 'http://localhost');
      const name = `${init.method ?? 'GET'} ${pathname.replace(CUSTOMER_ROOT, '')}`;
      const send = () => respond(url, init);
      const openedOn = connection;
      const response = pathname.startsWith(ROOT) ? line(name, send) : send();
      const settle = () => {
        if (openedOn === connection) response.then(resolve, reject);
      };
      void response.then(settle, settle);
    });

  const requestsTo = (name: string) =>
    requests.filter(({ method, path }) => toPattern(name).test(`${method} ${path}`));

  return {
    sandbox,
    answers,
    unknownRequests,
    fetch: fetch as typeof globalThis.fetch,
    setLine: (next: Line) => {
      line = next;
    },
    /** The requests in flight still reach the server, but never settle in the app. */
    dropConnections: () => {
      connection += 1;
    },
    /** The requests so far, named as in `answers`. */
    requestsTo,
    /** The bodies posted to a path. */
    sent: (path: string) => requestsTo(`POST ${path}`).map(({ body }) => body),
    /** Flips one of the switches of the developer page. */
    flip: async (name: string, body: object = {}) => {
      const init = { method: 'POST', body: JSON.stringify(body) };
      const response = await sandbox.app.request(`${ROOT}/admin/${name}`, init);
      if (!response.ok) throw new Error(await response.text());
    },
  };
}

export type Server = ReturnType<typeof createServer>;
