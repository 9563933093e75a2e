/*
 * Sends requests to the API and turns each answer into its data or a thrown error. A request first
 * notes the current user, then gathers the address and headers, passes the read-only and customer
 * checks, and goes out with a time limit if it has one. A 401 leads to a single repeat with a
 * refreshed token before the body is unwrapped. The user id and the read-only flag are module
 * state shared by all requests, so the id must be set before a path with the customer placeholder
 * is requested.
 */
import { Alert } from 'react-native';

import { buildConfig } from '@qvo/config/buildConfig';
import { IS_PRODUCTION } from '@qvo/config/environment';
import { getCurrentIdToken } from '@qvo/providers/authentication/firebase';
import { setSessionRevoked } from '@qvo/providers/authentication/useSessionRevokedStore';
import { isRecord } from '@qvo/utils/isRecord';
import { getLogger } from '@qvo/utils/logger';
import { PersistKey } from '@qvo/utils/storage/persistKeys';
import { persistentStorage } from '@qvo/utils/storage/persistentStorage';

import { bindToCurrentUser, noteUserChange } from './bindToCurrentUser';
import { HttpError, OrvaError } from './errors';
import { getAppHeaders } from './requestHeaders';

export interface ApiRequest {
  /** The path; `:customerPublicId` is replaced with the signed-in customer's id. */
  url: string;
  method?: string;
  headers?: Record<string, string>;
  data?: unknown;
  params?: object;
  signal?: AbortSignal;
  /** By default a GET may take 30 seconds and every other request as long as it needs. */
  timeoutMs?: number;
}

/**
 * `body` is undefined when the text could not be parsed, which counts as a failure whatever the
 * status.
 */
interface ApiResponse {
  status: number;
  statusText: string;
  body?: {
    ok?: boolean;
    data?: unknown;
    error?: ConstructorParameters<typeof OrvaError>[0];
  };
}

const CUSTOMER_ID = ':customerPublicId';
const GET_TIMEOUT_MS = 30_000;
/**
 * Matched for two exemptions: from the same-user check and from marking the session as revoked.
 */
const SIGN_OUT_PATH = 'account/auth/signout';
/**
 * These fields stay as they came: null says something in the first four, and the customer's own
 * records are sent back whole.
 */
const KEPT_FIELDS: readonly string[] = [
  'creditLimitAmount',
  'creditUtilizationAmount',
  'creditUtilizationFeePercent',
  'step',
  'storedData',
  'stickyAssignments',
];
/** A 401 on these paths says nothing about the session. */
const PATHS_WITHOUT_REVOCATION = [
  SIGN_OUT_PATH,
  '/account/experiment-context',
  '/account/sticky-flags',
  '/account/register-flag-exposures',
];

const logger = getLogger('Orva API');

let userId: string | null = null;
let isReadonly = false;

export function getUserId(): string | null {
  return userId;
}

export function setUserId(id: string | null): void {
  // Compared before the id is overwritten. Setting the same id again starts no new session, so
  // requests under way go on.
  if (id !== userId) noteUserChange(id !== null);
  userId = id;
  logger.info(`userId has been set to ${id}`);
}

export function enableReadonlyMode(): void {
  isReadonly = true;
}

export function disableReadonlyMode(): void {
  isReadonly = false;
}

export async function getBaseApiUrl(): Promise<string> {
  const configured = buildConfig.ORVA_2_API ?? '';
  if (IS_PRODUCTION) return configured;
  try {
    // An empty stored value falls back to the configured address, just as a missing one does.
    return (await persistentStorage.getItem(PersistKey.BASE_API_URL)) || configured;
  } catch {
    logger.warn(
      `Could not get API base url from async storage, falling back to config: ${configured}`,
    );
    return configured;
  }
}

export async function overrideApiRootUrl(url: string): Promise<void> {
  if (IS_PRODUCTION) {
    logger.error('Attempted to override API root URL in production');
    return;
  }
  await persistentStorage.setItem(PersistKey.BASE_API_URL, url);
  logger.info(`API root URL changed to ${url}`);
}

/** Sends one request to the server and returns the data of its response. */
export async function orvaApiClient<T>(request: ApiRequest): Promise<T> {
  // Read before the first await, like the session check below, so a change of user during the
  // waits can't put another customer's id into the path.
  const requestUserId = getUserId();
  const { url, signal } = request;
  // A sign-out request may outlive the session it ends, so it skips the check that would make it
  // throw.
  const requireSameUser = url.includes(SIGN_OUT_PATH) ? () => {} : bindToCurrentUser();
  const method = (request.method ?? 'GET').toUpperCase();
  const root = await getBaseApiUrl();
  // The caller's headers come last and win over the app's. In `send` both are spread after
  // Authorization, so either could replace it too.
  const headers = { ...(await getAppHeaders()), ...request.headers };

  if (isReadonly && (method === 'POST' || method === 'PUT')) {
    throw refuseInReadonlyMode(method, url);
  }
  if (url.includes(CUSTOMER_ID) && !requestUserId) {
    logger.error(
      `${method} ${url} has a user ID in the route and but no user ID could be found. Aborting call.`,
    );
    throw new Error(
      `Request URL has user ID as a route param and no user ID was found. URL: ${url}`,
    );
  }
  // A function's result is inserted literally; in a plain replacement string, an id containing
  // `$&` would bring the placeholder back.
  const path = url.replace(CUSTOMER_ID, () => requestUserId ?? '');

  const send = async (token: string | null | undefined) => {
    // Checked on both sides of the call: the user may sign out while a token is fetched, and a
    // late answer must not reach the next user.
    requireSameUser();
    const response = await transport(
      root + path + toQueryString(request.params, path),
      {
        method,
        headers: { ...(token ? { Authorization: `Bearer ${token}` } : undefined), ...headers },
        body: request.data === undefined ? undefined : JSON.stringify(request.data),
      },
      { signal, timeoutMs: request.timeoutMs ?? (method === 'GET' ? GET_TIMEOUT_MS : undefined) },
    );
    requireSameUser();
    return response;
  };

  let response = await send(await getCurrentIdToken());
  if (response.status === 401) {
    response = await sendWithFreshToken(send, path, requestUserId);
  }
  return unwrap<T>(response, `${method} ${path}`);
}

function refuseInReadonlyMode(method: string, url: string): Error {
  const blocked = `${method} ${url.split(CUSTOMER_ID).at(-1)}`;
  Alert.alert(
    'Read-only mode is enabled',
    `POST and PUT calls are disabled and will throw.\n\nBlocked request:\n${blocked}`,
  );
  logger.error(`${blocked} blocked in read-only mode`);
  return new Error('POST/PUT used in read-only mode');
}

async function sendWithFreshToken(
  send: (token: string) => Promise<ApiResponse>,
  path: string,
  requestUserId: string | null,
): Promise<ApiResponse> {
  const revokeSession = () => {
    const isExempt = PATHS_WITHOUT_REVOCATION.some((exempt) => path.includes(exempt));
    // A user who has signed out or in since has a different session.
    if (!isExempt && getUserId() === requestUserId) setSessionRevoked(true);
  };

  logger.warn(`Received 401 response for route: ${path}, refreshing ID token`);
  let token;
  try {
    // `true` asks for a new token instead of the one that was just refused.
    token = await getCurrentIdToken(true);
    if (!token) logger.warn('No refreshed ID token available, signing out');
  } catch (error) {
    // Without a network nothing is known about the session.
    if (error instanceof Error && 'code' in error && error.code === 'auth/network-request-failed') {
      throw error;
    }
  }
  // Also reached when the refresh threw anything but the network error, since `token` is then
  // still undefined.
  if (!token) {
    logger.warn(`ID token refresh failed for route: ${path}, signing out`);
    revokeSession();
    throw new HttpError(401, 'Token refresh failed');
  }

  // Repeats the same address, method and body, and checks the user again.
  const response = await send(token);
  if (response.status === 401) {
    logger.warn(`Retry after token refresh still returned 401 for route: ${path}, signing out`);
    revokeSession();
    throw new HttpError(401, 'Token revoked');
  }
  return response;
}

function unwrap<T>({ status, statusText, body }: ApiResponse, request: string): T {
  // The status plays no part: a 500 with `ok: true` succeeds, and a 200 without it fails.
  if (body?.ok === true) {
    logger.debug(`${request} succeeded with ${status}`);
    return body.data as T;
  }
  logger.error(`${request} failed with ${status}: ${body?.error?.message ?? statusText}`);
  throw body?.error ? new OrvaError(body.error) : new HttpError(status, statusText);
}

function toQueryString(params: object | undefined, path: string): string {
  // Only undefined and null are dropped, so false, 0 and an empty string are sent. A list becomes
  // one value: ['A', 'B'] gives `A%2CB`.
  const pairs = Object.entries(params ?? {})
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(String(value))}`);
  if (!pairs.length) return '';
  return (path.includes('?') ? '&' : '?') + pairs.join('&');
}

async function transport(
  url: string,
  init: RequestInit,
  { signal, timeoutMs }: Pick<ApiRequest, 'signal' | 'timeoutMs'>,
): Promise<ApiResponse> {
  const controller = new AbortController();
  const abort = () => controller.abort();
  // A signal that has already been aborted fires no further event, so the listener alone would
  // miss it.
  if (signal?.aborted) abort();
  signal?.addEventListener('abort', abort);
  let hasTimedOut = false;
  const timer =
    timeoutMs &&
    setTimeout(() => {
      // Set before the abort, so the catch below can tell a timeout from a caller who gave up.
      hasTimedOut = true;
      abort();
    }, timeoutMs);

  try {
    const response = await fetch(url, { ...init, signal: controller.signal });
    const { status, statusText } = response;
    // The text is read inside the try, so the time limit covers a slow body as well as the wait
    // for the status.
    return { status, statusText, body: parseJson(await response.text()) };
  } catch (error) {
    throw hasTimedOut ? new TypeError('Network request timed out') : error;
  } finally {
    clearTimeout(timer);
    // A caller may reuse its signal, which would otherwise gather a listener with each request.
    signal?.removeEventListener('abort', abort);
  }
}

function parseJson(text: string): ApiResponse['body'] {
  try {
    return dropNullFields(JSON.parse(text)) as ApiResponse['body'];
  } catch {
    return undefined;
  }
}

/** The server may write null for a field that is not there, and the app reads only the latter. */
function dropNullFields(value: unknown): unknown {
  // Entries are cleaned but not removed, so a list keeps its length and order.
  if (Array.isArray(value)) return value.map(dropNullFields);
  if (!isRecord(value)) return value;
  const fields = Object.entries(value).flatMap(([name, field]) => {
    // Matched by name at any depth and copied without a look inside, so nulls within such a field
    // survive.
    if (KEPT_FIELDS.includes(name)) return [[name, field]];
    return field === null ? [] : [[name, dropNullFields(field)]];
  });
  return Object.fromEntries(fields);
}
