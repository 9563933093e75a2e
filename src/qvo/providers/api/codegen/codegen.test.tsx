/*
 * Checks the generated hooks, keys and options against the endpoint table, with orvaApiClient
 * replaced by a mock so that requests are observed just before they would leave. The wrapper
 * supplies a user and a fresh query client, while the session comes from the real store, and
 * together these decide which queries may run. Tests set that shared state before rendering, let
 * pending work finish inside act, and then read the recorded URLs or the hook's result.
 */
import { notifyManager, QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import {
  AuthenticationContext,
  type Authentication,
} from '@qvo/providers/authentication/AuthenticationContext';
import { useSessionUuidStore } from '@qvo/stores/useSessionUuidStore';

import * as codegen from '.';
import { orvaApiClient } from '../client';
import { endpoints } from './endpoints';
import { isPaymentFinished } from './payments/isPaymentFinished';
import { callEndpoint } from './request';

// Jest hoists this call above the imports, so the modules under test receive the mock too. A plain
// assignment here would come too late.
jest.mock('../client', () => ({ orvaApiClient: jest.fn() }));

/**
 * The very function that the request code calls, typed as a mock so that its calls and replies can
 * be used.
 */
const request = jest.mocked(orvaApiClient);
/**
 * Repeats the constant in define, which is not exported. A changed prefix there fails these tests
 * until this line follows.
 */
const ROOT = '/v3/orchestration';

/**
 * Read by the wrapper at render time, so a test has to assign it before renderHook.
 */
let authentication: Partial<Authentication>;
let queryClient: QueryClient;

function wrapper({ children }: { children: ReactNode }) {
  return (
    <AuthenticationContext value={authentication}>
      <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
    </AuthenticationContext>
  );
}

const signedIn = { user: { id: '1', phone: null, isNewUser: false }, isLoggingOut: false };
/**
 * The requested URLs in the order of the calls, which lets one comparison check order, number and
 * target.
 */
const getPaths = () => request.mock.calls.map(([{ url }]) => url);

// Query results notify their observers outside any React event. Wrapping the notification in act
// applies the resulting state updates before the test continues.
notifyManager.setNotifyFunction((notify) => act(() => notify()));

// Runs before each test because the mock, the user and the store outlive a single one. mockReset
// drops earlier replies as well as recorded calls, so the default reply has to be set after it.
// Retries are off so that a failure shows at once.
beforeEach(() => {
  request.mockReset().mockResolvedValue({ id: 1 });
  queryClient = new QueryClient({ defaultOptions: { queries: { retry: false } } });
  authentication = signedIn;
  useSessionUuidStore.setState({ isValidateSessionEnabled: false, sessionUuid: undefined });
});
// Empties the cache so that no entry, and no timer kept for one, survives into the next test.
afterEach(() => queryClient.clear());

// Walks the table instead of a fixed list, so a new row without its exports fails here. A row that
// is complete yields an empty list and vanishes in flatMap; an incomplete one yields its name.
test('every endpoint is offered under its own names', () => {
  const offered: Record<string, unknown> = { ...codegen };
  const missing = Object.entries(endpoints).flatMap(([operation, { kind, path }]) => {
    // Capitalises the first letter: getOffer becomes GetOffer, which leads to getGetOfferQueryKey
    // and useGetOffer.
    const Op = operation.charAt(0).toUpperCase() + operation.slice(1);
    if (kind === 'mutation') {
      const getOptions = offered[`get${Op}MutationOptions`] as () => { mutationKey: unknown };
      // An absent export gives undefined through the optional call and is reported as missing
      // instead of throwing. The key is a list of one name, so ['acceptOffer'] turned into text
      // equals acceptOffer.
      return getOptions?.().mutationKey?.toString() === operation && offered[`use${Op}`] ? [] : Op;
    }
    const getKey = offered[`get${Op}QueryKey`] as (inputs: object) => unknown[];
    const options = path.includes(':customerPublicId')
      ? `use${Op}QueryOptions`
      : `get${Op}QueryOptions`;
    // A key built from no values leaves the braced parts blank, so /offer/{offerId}/pricing is
    // compared as /offer//pricing.
    const emptyPath = path.replace(/{\w+}/g, '');
    return getKey?.({})[0] === emptyPath && offered[options] && offered[`use${Op}`] ? [] : Op;
  });

  expect(missing).toEqual([]);
  // A shorter list of the same name stands beside the customer types.
  expect(codegen.PaymentStatusFullCategory).toHaveProperty('FUNDS_ADDED');
});

describe('a value in a path', () => {
  // A value has to stay one path segment. Unencoded, 4/B would become two segments, and the last
  // row would reach another endpoint and add a query.
  test.each([
    ['42', '42'],
    ['4/B', '4%2FB'],
    ['#12', '%2312'],
    [':customerPublicId/account/delete?x=', '%3AcustomerPublicId%2Faccount%2Fdelete%3Fx%3D'],
  ])('%s leads nowhere else', async (offerId, segment) => {
    const path = `${ROOT}/:customerPublicId/offer/${segment}`;
    await callEndpoint('getOffer', { pathParams: { offerId } });

    // The request and the cache key must agree on the encoded path, or two different ids could
    // share an entry.
    expect(getPaths()).toEqual([path]);
    expect(codegen.getGetOfferQueryKey({ offerId })).toEqual([path]);
  });

  test.each([undefined, null, '', '.', '..', '\ud800'])('%j is not sent', async (offerId) => {
    await expect(callEndpoint('getOffer', { pathParams: { offerId } })).rejects.toThrow('offerId');
    expect(request).not.toHaveBeenCalled();
    // Building the key must not throw for the same values, since a hook computes it during render
    // while the id may still be missing.
    expect(codegen.getGetOfferQueryKey({ offerId })).toHaveLength(1);
  });
});

test('the key of a query tells whether parameters were given', () => {
  const path = `${ROOT}/:customerPublicId/account`;
  // No argument gives a list of one entry, while {} and an explicit undefined each add a second.
  // toEqual tells the first and last apart because the lengths differ.
  expect(codegen.getGetAccountQueryKey()).toEqual([path]);
  expect(codegen.getGetAccountQueryKey({})).toEqual([path, {}]);
  expect(codegen.getInitializeAccountQueryKey(undefined)).toEqual([
    `${path}/initialize`,
    undefined,
  ]);
});

describe('a query', () => {
  // Three queries with rising demands: the flags need nobody, the session needs a signed-in user,
  // and the funds also need the session to be settled.
  const useThree = () => {
    codegen.useGetStickyFlags();
    codegen.useGetSession();
    codegen.useGetFunds();
  };
  const [flags, session, funds] = [
    `${ROOT}/account/sticky-flags`,
    `${ROOT}/:customerPublicId/account/auth/session`,
    `${ROOT}/:customerPublicId/wallet/funds`,
  ];

  // The columns are the user, whether sessions are checked (null while unknown), the session id
  // and the expected paths. With a check of true and no id the funds stay back; with the id, or a
  // check of false, all three go out.
  test.each([
    ['nobody is signed in', {}, false, undefined, [flags]],
    ['the user is signing out', { ...signedIn, isLoggingOut: true }, false, undefined, [flags]],
    ['sessions are not known yet', signedIn, null, undefined, [flags, session]],
    ['the session is missing', signedIn, true, undefined, [flags, session]],
    ['the session is there', signedIn, true, 'id', [flags, session, funds]],
    ['no session is asked for', signedIn, false, undefined, [flags, session, funds]],
  ])('waits as it must when %s', async (_, user, isValidateSessionEnabled, sessionUuid, paths) => {
    authentication = user;
    useSessionUuidStore.setState({ isValidateSessionEnabled, sessionUuid, hasHydrated: true });
    renderHook(useThree, { wrapper });
    // Lets effects and resolved promises run, so a request that should have waited has had its
    // chance to appear.
    await act(async () => {});

    expect(getPaths()).toEqual(paths);
  });

  test('starts by itself once the session is there', async () => {
    useSessionUuidStore.setState({ isValidateSessionEnabled: true, hasHydrated: true });
    const { result } = renderHook(() => codegen.useGetFunds(), { wrapper });
    // Idle means that the query is held back, as opposed to being under way.
    expect(result.current.fetchStatus).toBe('idle');

    // Only the store changes and nothing is rendered by hand, so the hook itself must be
    // subscribed to the session.
    act(() => {
      useSessionUuidStore.getState().setSessionUuid('id');
    });
    await waitFor(() => expect(result.current.data).toEqual({ id: 1 }));
  });

  test("takes the caller's key and selection, but no other request for a customer's data", async () => {
    const queryFn = jest.fn();
    // The caller's queryFn returns nothing and must not be called, while its key and select do
    // take effect: the reply { id: 1 } becomes ['id'].
    const { result } = renderHook(
      () =>
        codegen.useGetBill(
          { billerAccountPublicId: 'ba' },
          { billPayDate: '2026-01-01' },
          { query: { queryKey: ['mine'], queryFn, select: (bill) => Object.keys(bill) } },
        ),
      { wrapper },
    );
    await waitFor(() => expect(result.current.data).toEqual(['id']));

    expect(result.current.queryKey).toEqual(['mine']);
    expect(queryFn).not.toHaveBeenCalled();
    // The two inputs are kept apart: ba fills the path and billPayDate stays in params. The signal
    // comes from the query, which makes the request abortable.
    expect(request).toHaveBeenCalledWith(
      expect.objectContaining({
        url: `${ROOT}/:customerPublicId/bill/ba`,
        params: { billPayDate: '2026-01-01' },
        signal: expect.any(AbortSignal),
      }),
    );
  });

  test('that is looked up by an id waits for the id', async () => {
    // The property is known from the start, so the missing unitId is all that holds the query
    // back.
    const { rerender } = renderHook(
      ({ unitId }: { unitId?: string }) => codegen.useFindUnit({ propertyId: 7, unitId }),
      { wrapper, initialProps: {} },
    );
    await act(async () => {});
    expect(request).not.toHaveBeenCalled();

    rerender({ unitId: '4/B' });
    await act(async () => {});
    expect(getPaths()).toEqual([`${ROOT}/biller/properties/7/units/4%2FB`]);
  });

  test('has an empty list or record when the server has nothing to say', async () => {
    request.mockResolvedValue(undefined);
    const { result } = renderHook(
      () => [codegen.useInitializeAccount({ phoneNumber: '+1' }), codegen.useGetBillStatuses()],
      { wrapper },
    );
    await waitFor(() => expect(result.current.map(({ data }) => data)).toEqual([{}, []]));
    // A query built with postQuery puts its input into the body, not into params.
    expect(request).toHaveBeenCalledWith(
      expect.objectContaining({ method: 'POST', data: { phoneNumber: '+1' } }),
    );
  });

  test('renders its caller again only for what the caller reads', async () => {
    const onRender = jest.fn();
    // The component reads data and queryKey alone. A refetch changes other fields, such as the
    // fetch status, but an equal reply keeps the same data reference, so no render is due.
    const { result } = renderHook(
      () => {
        const query = codegen.useGetFunds();
        onRender(query.data, query.queryKey);
        return query;
      },
      { wrapper },
    );
    await waitFor(() => expect(onRender).toHaveBeenLastCalledWith({ id: 1 }, expect.anything()));
    // Forgets the renders of the first load, leaving the refetch as the sole thing measured.
    onRender.mockClear();
    await act(() => result.current.refetch());

    expect(onRender).not.toHaveBeenCalled();
  });
});

test('a mutation sends its variables and keeps its name unless the caller gives another', async () => {
  // Body and parameters travel together in the one variables object that a mutation accepts.
  const { result } = renderHook(() => codegen.useReschedulePayment(), { wrapper });
  await act(() =>
    result.current.mutateAsync({
      data: { date: '2026-01-02' },
      params: { paymentType: 'REPAYMENT' },
    }),
  );

  expect(request).toHaveBeenCalledWith(
    expect.objectContaining({ data: { date: '2026-01-02' }, params: { paymentType: 'REPAYMENT' } }),
  );
  const { getAcceptOfferMutationOptions: getOptions } = codegen;
  // An empty key counts as none and falls back to the operation's name, while other options such
  // as retry pass through.
  expect(getOptions({ mutation: { mutationKey: [], retry: 3 } })).toMatchObject({
    mutationKey: ['acceptOffer'],
    retry: 3,
  });
  expect(getOptions({ mutation: { mutationKey: ['mine'] } }).mutationKey).toEqual(['mine']);
});

test("a payment is not finished while the card's bank wants a challenge, runnable or not", () => {
  // The answer rests on the stripe3dsRequired flag alone, with no challenge details supplied. A
  // null reply counts as finished.
  expect(isPaymentFinished({ stripe3dsRequired: true })).toBe(false);
  expect(isPaymentFinished({ stripe3dsRequired: false })).toBe(true);
  expect(isPaymentFinished(null)).toBe(true);
});

test('loading one group loads no other', () => {
  // Gives the callback its own module registry. Without it, the modules imported at the top would
  // already be loaded and prove nothing.
  jest.isolateModules(() => {
    const load = jest.fn(() => ({}));
    // doMock is not hoisted, unlike jest.mock, so load exists by the time it is registered. The
    // factory runs when something first requires the account group.
    jest.doMock('./account/account', load);
    expect(jest.requireActual('./offers/offers')).toHaveProperty('useGetOffer');
    expect(load).not.toHaveBeenCalled();

    // The guard itself: the barrel does load it.
    jest.requireActual('.');
    expect(load).toHaveBeenCalled();
  });
});
