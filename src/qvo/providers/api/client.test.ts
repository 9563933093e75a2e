/*
 * Tests the API client against a mocked fetch and token source, looking at the requests that reach
 * fetch and at what the caller gets back. The user id, the fetch answer and the tokens are set
 * afresh before every test. Read-only mode and the stored server address outlive a test, so the
 * tests that change them also put them back.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { Alert } from 'react-native';

import { buildConfig } from '@qvo/config/buildConfig';
import * as environment from '@qvo/config/environment';
import { getCurrentIdToken } from '@qvo/providers/authentication/firebase';
import { setSessionRevoked } from '@qvo/providers/authentication/useSessionRevokedStore';
import { useCategoryTypeStore } from '@qvo/stores/useCategoryTypeStore';
import { useSessionUuidStore } from '@qvo/stores/useSessionUuidStore';

import {
  disableReadonlyMode,
  enableReadonlyMode,
  getBaseApiUrl,
  orvaApiClient,
  overrideApiRootUrl,
  setUserId,
} from './client';
import { endpoints, type Operation } from './codegen/endpoints';
import { getPathParamNames, sendRequest } from './codegen/request';
import { HttpError, OrvaError } from './errors';

jest.mock('@qvo/config/buildConfig', () => ({
  buildConfig: { ORVA_2_API: 'https://api.example.com' },
}));
// A plain property, so the last test can switch it with replaceProperty while the client reads it
// anew on each call.
jest.mock('@qvo/config/environment', () => ({ __esModule: true, IS_PRODUCTION: false }));
jest.mock('@qvo/providers/authentication/firebase', () => ({ getCurrentIdToken: jest.fn() }));
jest.mock('@qvo/providers/authentication/useSessionRevokedStore', () => ({
  setSessionRevoked: jest.fn(),
}));

const ACCOUNT = '/v3/orchestration/:customerPublicId/account';

/** Aborting one of these would leave open whether the money has moved. */
const MOVES_MONEY =
  /^(accept|charge|pay|reschedule|cancel|switch|extend|unsuspend|add|withdraw|complete|createBill)/;

const fetchMock = jest.fn();
const token = jest.mocked(getCurrentIdToken);

/**
 * A string is served as it stands, which lets a test send text that is no JSON; anything else is
 * serialized first.
 */
function answer(status: number, body?: unknown, statusText = '') {
  const text = typeof body === 'string' ? body : JSON.stringify(body ?? '');
  return { status, statusText, text: async () => text };
}

/**
 * Gives the first request by default; after a 401, index 1 is the repeated one.
 */
function getRequest(call = 0): {
  url: string;
  method: string;
  headers: Record<string, string>;
  body?: string;
} {
  const [url, init] = fetchMock.mock.calls[call];
  return { url, ...init };
}

beforeEach(() => {
  jest.clearAllMocks();
  globalThis.fetch = fetchMock;
  // Clearing mocks keeps their implementations, so fetch and the token are also reset, or an
  // answer set by an earlier test would carry over.
  fetchMock.mockReset().mockResolvedValue(answer(200, { ok: true, data: 'data' }));
  // A forced refresh gives a different token, so the Authorization header shows which of the two a
  // request used.
  token.mockReset().mockImplementation(async (isForced) => (isForced ? 'fresh' : 'token'));
  // In a replacement string `$&` stands for the matched text, so this id would come out wrong if
  // the client passed it to replace directly.
  setUserId('user$&');
});

describe('a request', () => {
  test('carries the customer, the query, the body and what the server knows the app by', async () => {
    useSessionUuidStore.getState().setSessionUuid('session');
    useCategoryTypeStore.getState().setCategoryType('MOVE_IN');

    await orvaApiClient({
      url: `${ACCOUNT}?x=1`,
      method: 'post',
      data: { amount: 1, note: undefined },
      params: { filter: ['A', 'B'], fastTrack: false, empty: '', absent: undefined, none: null },
    });

    // The path already has a query, so the parameters go on with "&". The list is joined as "A,B"
    // and then encoded, false and the empty string are sent, and undefined and null are left out.
    // The undefined note also drops out of the JSON body.
    expect(getRequest()).toMatchObject({
      url: 'https://api.example.com/v3/orchestration/user$&/account?x=1&filter=A%2CB&fastTrack=false&empty=',
      method: 'POST',
      body: '{"amount":1}',
      headers: {
        Authorization: 'Bearer token',
        'Content-Type': 'application/json',
        'X-Orva-App-Platform': 'android',
        'X-Orva-App-Source': 'orva',
        'X-Orva-App-Session-Id': 'session',
        'X-Orva-App-Installation-Id': expect.stringMatching(/^[\da-f-]{36}$/),
        'X-Orva-App-Onboarding-Product': 'MOVE_IN',
      },
    });
  });

  test('leaves out the headers that have no value', async () => {
    useSessionUuidStore.getState().clear();
    useCategoryTypeStore.getState().clear();
    token.mockResolvedValue(undefined);

    await orvaApiClient({ url: '/v3/orchestration/biller/properties/1' });

    const names = Object.keys(getRequest().headers);
    expect(names).not.toContain('Authorization');
    expect(names).not.toContain('X-Orva-App-Session-Id');
    expect(names).not.toContain('X-Orva-App-Onboarding-Product');
    expect(names).not.toContain('X-Orva-App-Embed-Source');
  });

  test('is refused for a customer while nobody is signed in, and sent for anybody else', async () => {
    setUserId(null);

    await expect(orvaApiClient({ url: ACCOUNT })).rejects.toThrow('no user ID was found');
    expect(fetchMock).not.toHaveBeenCalled();
    // Without the customer placeholder in the path, no user id is needed.
    await expect(orvaApiClient({ url: '/v3/orchestration/x' })).resolves.toBe('data');
  });

  test('changes nothing in read-only mode', async () => {
    const alert = jest.spyOn(Alert, 'alert').mockImplementation();
    enableReadonlyMode();

    // The method is in lower case on purpose here: the client raises it to upper case before it
    // compares.
    await expect(orvaApiClient({ url: ACCOUNT, method: 'post' })).rejects.toThrow('read-only mode');
    expect(fetchMock).not.toHaveBeenCalled();
    // The alert names the part of the path after the customer placeholder.
    expect(alert).toHaveBeenCalledWith(
      expect.any(String),
      expect.stringContaining('\nPOST /account'),
    );
    await expect(orvaApiClient({ url: ACCOUNT })).resolves.toBe('data');

    // The flag lives in the client module, so leaving it on would make the later POST tests throw.
    disableReadonlyMode();
    await expect(orvaApiClient({ url: ACCOUNT, method: 'post' })).resolves.toBe('data');
  });
});

test('an answer gives its data whatever the status', async () => {
  // The body's `ok` decides, so even a 500 resolves when it is true.
  fetchMock.mockResolvedValue(answer(500, { ok: true, data: 1 }));
  await expect(orvaApiClient({ url: ACCOUNT })).resolves.toBe(1);
});

test('an answer has no null fields, except where null says something or a record is kept', async () => {
  // Nulls are nested here as well, to show that a kept record is not searched at any depth.
  const storedData = { choice: null, plan: { variant: null } };
  const payments = [{ id: 1, fee: null }, { id: 2 }];
  const data = {
    payments,
    bills: null,
    creditLimitAmount: null,
    landlord: { step: null },
    storedData,
  };
  fetchMock.mockResolvedValue(answer(200, { ok: true, data }));

  // A strict comparison tells a missing field from an undefined one, so `bills` and `fee` must
  // really be gone.
  expect(await orvaApiClient({ url: ACCOUNT })).toStrictEqual({
    payments: [{ id: 1 }, { id: 2 }],
    creditLimitAmount: null,
    landlord: { step: null },
    storedData,
  });
});

// Each row has a title, the answer, the error class and its expected fields. The last row has
// status 200 and still fails, because a body that can't be parsed has no `ok`.
test.each([
  [
    'what the server explains',
    answer(500, { ok: false, error: { code: 'G20000', message: 'No', data: { a: 1 } } }),
    OrvaError,
    { code: 'G20000', message: 'No', data: { a: 1 } },
  ],
  ['the bare status', answer(503, {}, 'Down'), HttpError, { status: 503, statusText: 'Down' }],
  ['a body that is no JSON', answer(200, '<html>'), HttpError, { status: 200 }],
])('a failure tells %s', async (_, response, type, fields) => {
  fetchMock.mockResolvedValue(response);
  // Turns the rejection into a value, so both its class and its fields can be checked.
  const error = await orvaApiClient({ url: ACCOUNT }).catch((reason) => reason);
  expect(error).toBeInstanceOf(type);
  expect(error).toMatchObject(fields);
});

describe('after a 401', () => {
  const unauthorized = answer(401);
  // The client recognizes a lost network by this `code`, not by the message.
  const offline = Object.assign(new Error('offline'), { code: 'auth/network-request-failed' });

  test('the request is repeated once with a fresh token', async () => {
    // Only the first call gets the 401; the repeat falls back to the success set before every
    // test.
    fetchMock.mockResolvedValueOnce(unauthorized);

    await expect(orvaApiClient({ url: ACCOUNT, method: 'POST', data: 1 })).resolves.toBe('data');
    expect(getRequest(1)).toMatchObject({ body: '1', headers: { Authorization: 'Bearer fresh' } });
    expect(setSessionRevoked).not.toHaveBeenCalled();
  });

  // Each row has a title, the path, what the forced refresh does, the expected status text, and
  // whether the session must be marked as revoked.
  test.each([
    ['a second 401', ACCOUNT, async () => 'fresh', 'Token revoked', true],
    ['no fresh token', ACCOUNT, async () => undefined, 'Token refresh failed', true],
    ['a failed refresh', ACCOUNT, () => Promise.reject(new Error()), 'Token refresh failed', true],
    [
      'a 401 on signing out',
      `${ACCOUNT}/auth/signout`,
      async () => 'fresh',
      'Token revoked',
      false,
    ],
    [
      'a user who has signed out meanwhile',
      ACCOUNT,
      async () => {
        // The user changes while the refresh runs, so the id no longer matches the one the request
        // began with and the session is left alone.
        setUserId(null);
        return undefined;
      },
      'Token refresh failed',
      false,
    ],
  ])('%s ends the request', async (_, url, refresh, statusText, isRevoked) => {
    fetchMock.mockResolvedValue(unauthorized);
    token.mockImplementation((isForced) => (isForced ? refresh() : Promise.resolve('token')));

    await expect(orvaApiClient({ url })).rejects.toMatchObject({ status: 401, statusText });
    // Compares the whole call list, so a second revocation would fail the test too.
    expect(jest.mocked(setSessionRevoked).mock.calls).toEqual(isRevoked ? [[true]] : []);
  });

  test('a lost network says nothing about the session', async () => {
    fetchMock.mockResolvedValue(unauthorized);
    token.mockImplementation((isForced) =>
      isForced ? Promise.reject(offline) : Promise.resolve('token'),
    );

    // The very same error object must come through, not an HttpError that wraps it.
    await expect(orvaApiClient({ url: ACCOUNT })).rejects.toBe(offline);
    expect(setSessionRevoked).not.toHaveBeenCalled();
  });
});

describe('a server that does not answer', () => {
  beforeEach(() => {
    jest.useFakeTimers();
    // This fetch settles only by an abort, so a request without a time limit stays pending.
    fetchMock.mockImplementation(
      (_, { signal }) =>
        new Promise((_resolve, reject) => {
          signal.addEventListener('abort', () => reject(new Error('aborted')));
        }),
    );
  });
  afterEach(() => jest.useRealTimers());

  test('fails a read after 30 seconds, and never a charge', async () => {
    // The handler is attached before the clock moves; otherwise the rejection would arrive with
    // nobody to catch it.
    const read = orvaApiClient({ url: ACCOUNT }).catch((error) => error);
    const onEnd = jest.fn();
    void orvaApiClient({ url: ACCOUNT, method: 'POST' }).then(onEnd, onEnd);
    // An hour is far beyond the 30 seconds of a GET, while the POST has no limit and must still be
    // pending.
    await jest.advanceTimersByTimeAsync(3_600_000);

    expect(await read).toEqual(new TypeError('Network request timed out'));
    expect(onEnd).not.toHaveBeenCalled();
  });

  test('ends by itself whatever is asked, unless it moves money', async () => {
    const operations = Object.keys(endpoints) as Operation[];
    // Starts with all operations and loses each one that settles, whether it resolves or rejects,
    // so what remains is what hangs.
    const endless = new Set<string>(operations);
    for (const operation of operations) {
      const names = getPathParamNames(endpoints[operation].path);
      // Every path parameter gets a dummy value, so the path can be filled in.
      const pathParams = Object.fromEntries(names.map((name) => [name, 'x']));
      const end = () => void endless.delete(operation);
      void sendRequest(operation, { pathParams }).then(end, end);
    }
    await jest.advanceTimersByTimeAsync(5 * 60_000);

    // An operation that outlasts the five minutes is accepted only if its name begins with one of
    // the listed verbs.
    expect([...endless].filter((name) => !MOVES_MONEY.test(name))).toEqual([]);
  });

  test('can be given up by the caller', async () => {
    const controller = new AbortController();
    const read = orvaApiClient({ url: ACCOUNT, signal: controller.signal }).catch((error) => error);
    // Lets the steps before fetch run, so the abort meets a request that is under way.
    await jest.advanceTimersByTimeAsync(10);
    controller.abort();

    // The mock's own error comes through, since the timeout message is kept for the client's
    // timer.
    expect(await read).toEqual(new Error('aborted'));
  });
});

test('another server can be chosen, except in production', async () => {
  await overrideApiRootUrl('https://qa.example.com');
  expect(await getBaseApiUrl()).toBe('https://qa.example.com');

  const production = jest.replaceProperty(environment, 'IS_PRODUCTION', true as boolean);
  expect(await getBaseApiUrl()).toBe(buildConfig.ORVA_2_API);
  // This call must store nothing: once production mode is lifted, the earlier address is still
  // there.
  await overrideApiRootUrl('https://evil.example.com');

  production.restore();
  expect(await getBaseApiUrl()).toBe('https://qa.example.com');
  // With nothing stored, the configured address applies again.
  await AsyncStorage.clear();
  expect(await getBaseApiUrl()).toBe(buildConfig.ORVA_2_API);
});
