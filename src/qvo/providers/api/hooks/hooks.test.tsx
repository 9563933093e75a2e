/*
 * Renders the data hooks with a real query cache and a mocked API client, and checks both what
 * they work out from the answers and which requests they send. A test first sets the shared
 * variables `categoryType`, `flow` and `answers`, then calls `show`, which renders the hook inside
 * `wrapper` and lets the requests finish. The wrapper reads those variables while rendering and
 * the mock reads `answers` at each request, so they have to be set beforehand. `beforeEach` puts
 * them back and makes a new cache, which keeps the tests apart.
 */
import { notifyManager, QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import '@qvo/locales/i18n';
import { AuthenticationContext } from '@qvo/providers/authentication/AuthenticationContext';
import {
  defaultProductProviderValue,
  ProductContext,
} from '@qvo/providers/product/ProductProvider';
import { useSessionUuidStore } from '@qvo/stores/useSessionUuidStore';

import { orvaApiClient } from '../client';
import type {
  AccountData,
  BillStatusData,
  PaymentStatusFull,
  ProductConnection,
} from '../codegen/models';
import type { ProductConnectionCategoryType } from '../codegen/schemas/productConnectionCategoryType';
import { OrvaError } from '../errors';
import { accountHasTag, useAccount } from './useAccount';
import { useBillStatus } from './useBillStatus';
import { useBillStatusStore } from './useBillStatusStore';
import { useFinancialPartners } from './useFinancialPartners';
import { useInvalidatePaymentQueries } from './useInvalidatePaymentQueries';
import { useIsPifUser } from './useIsPifUser';
import { useMultiBillAccount } from './useMultiBillAccount';
import { useMultiBillStatuses } from './useMultiBillStatuses';
import { useOnboardingStatus } from './useOnboardingStatus';
import { usePaymentStatus } from './usePaymentStatus';
import usePendingUpsoldProductConnection from './usePendingUpsoldProductConnection';
import usePreviousCompleteProductConnection from './usePreviousCompleteProductConnection';
import useProductConnection from './useProductConnection';
import { useUnconfirmedChanges } from './useUnconfirmedChanges';
import { UserOnboardingFlow, UserOnboardingFlowProvider } from './useUserOnboardingFlow';

// Jest moves this call above the imports, so the hooks below already get the mocked client when
// they are loaded.
jest.mock('../client', () => ({ orvaApiClient: jest.fn() }));

/**
 * The hooks hand the client a path with the placeholder still in it, so requests and cache keys
 * are compared with this literal text.
 */
const CUSTOMER = '/v3/orchestration/:customerPublicId';
const request = jest.mocked(orvaApiClient);

let categoryType: ProductConnectionCategoryType | undefined;
let flow: UserOnboardingFlow | undefined;
/** What the server answers, by the end of the path. */
let answers: Record<string, unknown>;
let queryClient: QueryClient;

const signedIn = { user: { id: '1', phone: null, isNewUser: false } };

function wrapper({ children }: { children: ReactNode }) {
  return (
    <QueryClientProvider client={queryClient}>
      <AuthenticationContext value={signedIn}>
        <ProductContext value={{ ...defaultProductProviderValue, categoryType }}>
          <UserOnboardingFlowProvider value={flow}>{children}</UserOnboardingFlowProvider>
        </ProductContext>
      </AuthenticationContext>
    </QueryClientProvider>
  );
}

/** Renders a hook and waits until it has all it asks the server for. */
async function show<Result>(useHook: () => Result) {
  // Returns the live `result` and not its current value, so a test can act on the hook and then
  // read what it has become.
  const { result } = renderHook(useHook, { wrapper });
  await settle();
  return result;
}

async function settle() {
  // The async form also runs promise callbacks between timers. That lets a chain of requests
  // finish, such as the account first and then the bill whose id it holds. `act` has React apply
  // the updates before the test goes on.
  await act(() => jest.advanceTimersByTimeAsync(10));
}

/**
 * Matches the whole path and keeps the order of the calls, so `[0]` is the first request to a path
 * and `at(-1)` the latest.
 */
const getRequests = (path: string) =>
  request.mock.calls.map(([call]) => call).filter(({ url }) => url === CUSTOMER + path);

/**
 * An active rent with defaults that a test can override. `billerConnection` is merged by itself,
 * so `rent({ billerConnection: { reason: 'COMPLETE' } })` still has the account "ba", which the
 * paths in `answers` rely on.
 */
const rent = (connection: ProductConnection = {}): ProductConnection => ({
  categoryType: 'SPLIT_RENT',
  status: 'ACTIVE',
  offerId: 'offer',
  ...connection,
  billerConnection: { billerAccountPublicId: 'ba', ...connection.billerConnection },
});
const account = (...productConnections: ProductConnection[]): AccountData => ({
  productConnections,
});

// The query cache tells its observers outside of React's own events. Wrapping each notice in `act`
// applies the update at once and avoids warnings.
notifyManager.setNotifyFunction((notify) => act(() => notify()));

beforeEach(() => {
  // Today is fixed at 10 March 2026, so a payment due on 1 March is late and one due on 1 April is
  // not.
  jest.useFakeTimers({ now: new Date('2026-03-10T12:00:00Z') });
  // Without retries an error shows after the first request. As data stays fresh for a minute,
  // hooks that need the same data share one answer, and the requests can be counted.
  queryClient = new QueryClient({
    defaultOptions: { queries: { retry: false, staleTime: 60_000 } },
  });
  categoryType = 'SPLIT_RENT';
  flow = undefined;
  answers = { '/account': account(rent()) };
  // The reset drops the calls and behavior of the test before. An `Error` in `answers` is thrown
  // as a failed request, and a path without an entry gets undefined.
  request.mockReset().mockImplementation(async ({ url }) => {
    const answer = answers[url.replace(CUSTOMER, '')];
    if (answer instanceof Error) throw answer;
    return answer;
  });
  useSessionUuidStore.setState({ isValidateSessionEnabled: false });
  // The store outlives the query client, so whatever one test leaves there would reach the next.
  useBillStatusStore.getState().clear();
});
afterEach(() => {
  // Cleared while the fake clock is still in place, since the timers of the cache were made with
  // it.
  queryClient.clear();
  jest.useRealTimers();
});

describe('the account', () => {
  // Each row gives the flow, the connections and the offer expected. Without a flow the first
  // connection of the current product counts. A flow looks for a pending one and does not fall
  // back: with only an active rent, the step-up row expects undefined.
  test.each<[string, UserOnboardingFlow | undefined, ProductConnection[], string | undefined]>([
    ['the first of the product', undefined, [rent({ offerId: 'a' }), rent({ offerId: 'b' })], 'a'],
    [
      'the pending one when the user applies again',
      UserOnboardingFlow.REAPPLY,
      [rent({ offerId: 'a' }), rent({ offerId: 'b', status: 'PENDING' })],
      'b',
    ],
    [
      'the one to be resumed among several pending ones',
      UserOnboardingFlow.RELINK,
      [
        rent({ offerId: 'a', status: 'PENDING' }),
        rent({ offerId: 'b', status: 'PENDING', billerConnection: { upsellResume: true } }),
      ],
      'b',
    ],
    ['none without a pending one', UserOnboardingFlow.STEP_UP, [rent()], undefined],
    ['none of another product', undefined, [rent({ categoryType: 'MOVE_IN' })], undefined],
  ])('works with %s', async (_, userFlow, connections, offerId) => {
    flow = userFlow;
    answers['/account'] = account(...connections);
    expect((await show(() => useAccount())).current.offerId).toBe(offerId);
  });

  test.each([
    { place: 'home', userFlow: undefined, isSigningUp: false, offerId: 'former' },
    { place: 'a sign-up', userFlow: undefined, isSigningUp: true, offerId: 'new' },
    { place: 'reapply', userFlow: UserOnboardingFlow.REAPPLY, isSigningUp: false, offerId: 'new' },
  ])('has the $offerId rent at $place', async ({ userFlow, isSigningUp, offerId }) => {
    flow = userFlow;
    // The pending rent comes first in the list, so "former" at home shows that the choice does not
    // simply follow the order.
    const rents = [
      rent({ status: 'PENDING', offerId: 'new' }),
      rent({ status: 'CANCELED', offerId: 'former' }),
    ];
    answers['/account'] = {
      ...account(...rents),
      enterOnboardingCategory: isSigningUp ? 'SPLIT_RENT' : undefined,
    };
    const { productConnection } = (await show(() => useProductConnection())).current;
    expect(productConnection?.offerId).toBe(offerId);
  });

  test('prefers a pending move-in', async () => {
    categoryType = 'MOVE_IN';
    const moveIn = rent({ categoryType, status: 'CANCELED', offerId: 'a' });
    // The canceled move-in comes first, so taking the first of the product would give "a". No flow
    // is set here, yet the pending one is expected.
    answers['/account'] = account(moveIn, { ...moveIn, status: 'PENDING', offerId: 'b' });
    expect((await show(() => useAccount())).current.offerId).toBe('b');
  });

  test('gives names and addresses to show', async () => {
    answers['/account'] = {
      ...account(rent({ billerConnection: { billerAddress: { addressLine1: '12 Main St' } } })),
      customer: {
        firstName: 'Ana',
        lastName: 'Ruiz',
        emailVerified: false,
        address: { addressLine1: '12 Main St', addressLine2: 'Apt 4' },
        financialPartner: 'LEAD_BANK',
      },
    };
    // Rendered directly, because `show` would wait and miss the loading state. Before the answer
    // arrives the address is already an empty text and not undefined.
    const { result } = renderHook(() => ({ ...useFinancialPartners(), account: useAccount() }), {
      wrapper,
    });
    expect(result.current.account).toMatchObject({
      isLoading: true,
      customerAddress: { streetAddress: '' },
    });
    await settle();

    // Both address lines are joined with a comma, and an address with only one line gets no comma.
    expect(result.current.account).toMatchObject({
      customerName: 'Ana Ruiz',
      customerAddress: { streetAddress: '12 Main St, Apt 4' },
      billerAddress: { streetAddress: '12 Main St' },
      hasUnverifiedEmail: true,
      isLoading: false,
    });
    expect(result.current.displayBankName).toBe('Vozu Zoda');
  });

  test('tells an unknown customer from any other failure', async () => {
    answers['/account'] = new OrvaError({ code: 'G20003', message: '' });
    expect((await show(() => useAccount())).current).toMatchObject({ isUserNotFoundError: true });

    // Removes the failed account, so the second hook asks again and meets the other error. Only
    // the code G20003 is to count as an unknown customer.
    queryClient.clear();
    answers['/account'] = new Error();
    expect((await show(() => useAccount())).current).toMatchObject({
      isUserNotFoundError: false,
      isError: true,
    });
  });

  test('has a tag or not', () => {
    expect(accountHasTag([{ name: 'a' }], 'a')).toBe(true);
    expect(accountHasTag(undefined, 'a')).toBe(false);
  });

  test('finds the products beside the current one', async () => {
    const finished = rent({
      categoryType: 'MOVE_IN',
      status: 'CANCELED',
      billerConnection: { reason: 'COMPLETE' },
    });
    const resumed = rent({ status: 'PENDING', billerConnection: { upsellResume: true } });
    answers['/account'] = account(finished, rent(), resumed);

    // The finished move-in is found from the rent, but not when MOVE_IN is itself the category
    // asked about, hence undefined in second place.
    const { current } = await show(() => [
      usePreviousCompleteProductConnection(),
      usePreviousCompleteProductConnection({ categoryType: 'MOVE_IN' }),
      usePendingUpsoldProductConnection(),
    ]);
    expect(current).toEqual([finished, undefined, resumed]);
  });

  test.each([
    [0, true],
    [50000, false],
    [undefined, false],
  ])('with a credit limit of %p pays in full: %p', async (creditLimitAmount, isPif) => {
    // The last part of the path is the offer id that `rent` sets. A limit of 0 means paying in
    // full, while an absent limit must not be taken for 0, although the hook is ready in both
    // cases.
    answers['/offer/offer'] = { creditLimitAmount };
    expect((await show(() => useIsPifUser())).current).toEqual({ isPif, isReady: true });
  });
});

describe('the household bills', () => {
  test('are found from any product', async () => {
    const telecom = rent({
      categoryType: 'TELECOM',
      productType: 'MULTI_BILL',
      status: 'PENDING',
      billerConnection: { billerType: 'ORVA_VOZEZARE' },
    });
    answers['/account'] = account(rent(), telecom);

    expect((await show(() => useMultiBillAccount())).current).toMatchObject({
      categoryType: 'TELECOM',
      hasMultiBillProductConnection: true,
      multiBillProductConnections: { TELECOM: telecom, UTILITIES: undefined },
      pendingMultiBillProductConnection: telecom,
      orvaVozezareMultiBillConnection: telecom,
    });
    expect(getRequests('/account')[0]?.params).toEqual({ categoryType, productType: 'MULTI_BILL' });

    // Forgets the calls but keeps the answers, so `[0]` below is the request made for the new
    // category.
    request.mockClear();
    categoryType = 'UTILITIES';
    await show(() => useMultiBillAccount());
    // For a rent the request names MULTI_BILL to include the household bills; with UTILITIES as
    // the current category only the category is sent.
    expect(getRequests('/account')[0]?.params).toEqual({ categoryType });
  });

  test('are asked for one by one or all together', async () => {
    answers['/bill'] = [{ billerAccountPublicId: 'ba' }];
    const { current } = await show(() => [
      useMultiBillStatuses(),
      useMultiBillStatuses({ params: { billerAccountPublicId: 'ba' } }),
      useMultiBillStatuses({ enabled: false, params: { billerAccountPublicId: 'other' } }),
    ]);
    expect(current.map(({ billStatuses }) => billStatuses.length)).toEqual([1, 1, 0]);
    // Exactly two requests: the disabled hook sends none and has an empty list. A single account
    // id is sent as a list under another name.
    expect(getRequests('/bill').map(({ params }) => params)).toEqual([
      { productType: 'MULTI_BILL' },
      { billerAccountPublicIds: ['ba'] },
    ]);
  });
});

describe('the rent bill', () => {
  // The biller type goes before autopay: the P2P and virtual card rows have autopay disabled too,
  // but only the row without a biller type becomes "episodic".
  test.each<[BillStatusData, string]>([
    [{ billerType: 'P2P', autopayStatus: { status: 'DISABLED' } }, 'p2p'],
    [{ billerType: 'ORVA_VOZEZARE', orvaVozezarePayType: 'EARLY_PAY_DDA' }, 'earlyPayDda'],
    [{ billerType: 'ORVA_VOZEZARE', orvaVozezarePayType: 'STANDARD_DDA' }, 'standardDda'],
    [{ billerType: 'ORVA_VOZEZARE', autopayStatus: { status: 'DISABLED' } }, 'virtualCard'],
    [{ autopayStatus: { status: 'DISABLED' } }, 'episodic'],
    [{ autopayStatus: { status: 'ENABLED' } }, 'classic'],
  ])('of %j is of the kind %s', async (bill, integrationType) => {
    answers['/bill/ba'] = bill;
    expect((await show(() => useBillStatus())).current.integrationType).toBe(integrationType);
  });

  test('follows the month that the user goes to and remembers the first', async () => {
    answers['/bill/ba'] = { billDueDate: '2026-03-01', actualBalance: 0, estimatedBalance: 120000 };
    const result = await show(() => useBillStatus());
    // An actual balance of 0 does not count as one, so the estimate of 120000 is shown. In April
    // the actual 110000 is there and is used.
    expect(result.current).toMatchObject({
      month: 'March',
      hasActualBalance: false,
      balanceAmount: 120000,
    });

    // The new answer has to be in place before the month changes, because the change sends the
    // request.
    answers['/bill/ba'] = { billDueDate: '2026-04-01', actualBalance: 110000 };
    act(() => result.current.handleMonthChange('2026-04-01'));
    await settle();
    expect(result.current).toMatchObject({
      month: 'April',
      currentBpDate: '2026-04-01',
      originalBpDate: '2026-03-01',
      balanceAmount: 110000,
    });
    expect(getRequests('/bill/ba').at(-1)?.params).toEqual({ billPayDate: '2026-04-01' });
  });
});

describe('the payments', () => {
  const PATH = '/payment/ba/status';
  // Takes the latest request, the one whose parameters hold once the account and the bill have
  // been read.
  const getParams = () => getRequests(PATH).at(-1)?.params;

  test('are counted and sorted without the membership fees', async () => {
    const rows: PaymentStatusFull[] = [
      { category: 'MMF', status: 'PENDING', dueDate: '2026-01-01', totalAmountCents: 999 },
      {
        category: 'DOWN_PAYMENT',
        status: 'COMPLETE',
        dueDate: '2026-03-01',
        totalAmountCents: 30000,
      },
      { category: 'REPAYMENT', status: 'COMPLETE', totalAmountCents: 10000 },
      {
        category: 'REPAYMENT',
        status: 'SCHEDULED',
        dueDate: '2026-04-01',
        paymentMethod: { paymentMethodType: 'DEBIT_CARD', paymentMethodId: 4242 },
      },
      {
        category: 'REFUND',
        status: 'PARTIAL_PAID',
        dueDate: '2026-03-01',
        totalAmountCents: 50000,
        totalAmountPaidCents: 20000,
      },
    ];
    answers[PATH] = rows;

    // The fee of 999 is left out everywhere but in its own list. The total is 30000 + 10000 +
    // 50000, and the scheduled row without an amount adds nothing. Paid are 30000 + 10000 + 20000:
    // complete rows count in full, the partial one with its paid part. Only that last row is past
    // due, since the other row of 1 March is complete. The repayment is the scheduled one, not the
    // one already made.
    expect(
      (await show(() => usePaymentStatus({ billerAccountPublicId: 'ba' }))).current,
    ).toMatchObject({
      payments: rows,
      nonMembershipPayments: rows.slice(1),
      membershipPayments: rows.slice(0, 1),
      downPayment: rows[1],
      repayment: rows[3],
      paymentNumber: 3,
      downPaymentMethod: 'your payment method',
      repaymentMethod: 'DEBIT_CARD 4242',
      totalAmount: 90000,
      amountPaid: 60000,
      pastDuePayments: [rows[4]],
    });
  });

  // Each row gives the category, the parameters passed and those sent. By default the month comes
  // from the due date of the bill, and a month passed in replaces it. TELECOM is sent as
  // MULTI_BILL, without a month. A generalized schedule drops the month even if one is passed.
  test.each<[ProductConnectionCategoryType | undefined, object | undefined, object]>([
    ['SPLIT_RENT', undefined, { product: 'SPLIT_RENT', overrideBpMonth: '2026-03-01' }],
    [
      'MOVE_IN',
      { overrideBpMonth: '2026-05-01' },
      { product: 'MOVE_IN', overrideBpMonth: '2026-05-01' },
    ],
    [
      'SPLIT_RENT',
      { product: 'TELECOM', isActivity: true },
      { product: 'MULTI_BILL', isActivity: true },
    ],
    [
      'SPLIT_RENT',
      { generalizedSchedule: true, overrideBpMonth: '2026-05-01' },
      { product: 'SPLIT_RENT', generalizedSchedule: true },
    ],
  ])('of %s with %j are asked for by %j', async (category, params, expected) => {
    categoryType = category;
    answers['/account'] = account(rent({ categoryType: category }));
    answers['/bill/ba'] = { billDueDate: '2026-03-01' };
    answers[PATH] = [];
    await show(() => usePaymentStatus({ billerAccountPublicId: 'ba' }, params));
    expect(getParams()).toEqual(expected);
  });

  test('are not asked for without a biller account', async () => {
    // `enabled: true` must not win over the empty id, as the path cannot be built without one.
    await show(() => usePaymentStatus({ billerAccountPublicId: '' }, {}, { enabled: true }));
    expect(request.mock.calls.some(([{ url }]) => url.includes('/payment/'))).toBe(false);
  });
});

describe('the onboarding status', () => {
  const STATUS = '/account/onboarding/status';
  const steps = [
    { step: 'ESTIMATE_RENT', status: 'COMPLETE' },
    { step: 'ACCEPT_OFFER', status: 'COMPLETE' },
  ];

  test('leads a move-in back to the offer until the first payment is made', async () => {
    categoryType = 'MOVE_IN';
    answers['/account'] = account(rent({ categoryType }));
    answers['/payment/ba/status'] = [{ category: 'DOWN_PAYMENT', status: 'PENDING' }];
    answers[STATUS] = { steps };

    // The server calls both steps complete, but the down payment is pending, so the hook shows the
    // offer as not started.
    expect((await show(() => useOnboardingStatus())).current).toMatchObject({
      userNeedsToOnboard: false,
      userNeedsToPayDownpayment: true,
      data: { steps: [steps[0], { step: 'ACCEPT_OFFER', status: 'NOT_STARTED' }] },
    });
    // The cache still holds the server's answer unchanged: the step is altered only in what the
    // hook returns, so other readers of the same key are not affected.
    expect(
      queryClient.getQueryData([CUSTOMER + STATUS, { categoryType, fastTrack: false }]),
    ).toEqual({ steps });
  });

  test('is not asked for once a move-in is paid', async () => {
    categoryType = 'MOVE_IN';
    answers['/account'] = account(rent({ categoryType }));
    answers['/payment/ba/status'] = [{ category: 'DOWN_PAYMENT', status: 'COMPLETE' }];
    answers[STATUS] = { steps };

    // Loading has to be false although this status is never requested; otherwise a screen would
    // wait for an answer that does not come.
    expect((await show(() => useOnboardingStatus())).current).toMatchObject({
      userNeedsToPayDownpayment: false,
      isLoading: false,
    });
    expect(getRequests(STATUS)).toEqual([]);
  });

  test('is read while the user applies, on the fast track after another product', async () => {
    const finished = rent({
      categoryType: 'MOVE_IN',
      status: 'CANCELED',
      billerConnection: { reason: 'COMPLETE' },
    });
    // `enterOnboardingCategory` marks the user as applying for a rent. The finished move-in is
    // what turns `fastTrack` on, as the last check shows.
    answers['/account'] = { ...account(finished), enterOnboardingCategory: 'SPLIT_RENT' };
    answers[STATUS] = { steps };

    expect((await show(() => useOnboardingStatus())).current).toMatchObject({
      userNeedsToOnboard: true,
      data: { steps },
    });
    expect(getRequests(STATUS)[0]?.params).toEqual({ categoryType: 'SPLIT_RENT', fastTrack: true });
  });
});

describe("a landlord's changes", () => {
  const PATH = '/account/ba/unconfirmed-changes';

  test('are read for landlords only', async () => {
    // The default rent has no P2P biller, so nothing is requested, and the hook must be ready
    // without an answer.
    expect((await show(() => useUnconfirmedChanges())).current.isReady).toBe(true);
    expect(getRequests(PATH)).toEqual([]);
  });

  test('renew what they touch once confirmed', async () => {
    answers['/account'] = account(rent({ billerConnection: { billerType: 'P2P' } }));
    answers[PATH] = { addressChange: { id: 'issue' } };
    const result = await show(() => useUnconfirmedChanges());
    expect(result.current).toMatchObject({ unconfirmedAddress: { id: 'issue' } });
    // A bill of another month, to show that the renewal goes by path and ignores the parameters.
    // No hook uses it, so it stays marked as invalidated; a query in use would be read again and
    // lose the mark.
    const billKey = [`${CUSTOMER}/bill/ba`, { billPayDate: '2026-01-01' }];
    queryClient.setQueryData(billKey, {});

    act(() =>
      result.current.confirmUnconfirmedChanges({
        pathParams: { billerAccountPublicId: 'ba' },
        data: { issueIds: ['issue'] },
      }),
    );
    await settle();

    // The last GET is the renewal of the changes after the POST has confirmed them.
    expect(getRequests(PATH).map(({ method }) => method)).toEqual(['GET', 'POST', 'GET']);
    expect(queryClient.getQueryState(billKey)?.isInvalidated).toBe(true);
  });
});

test('a payment renews what it changes, with any parameters, and nothing else', async () => {
  // The parameters differ from those the hook would use itself, so only a match by path can find
  // these keys. The status of "first-bill" belongs to another account but is renewed because its
  // product is MULTI_BILL.
  const renewed = [
    [`${CUSTOMER}/payment/ba/status`, { overrideBpMonth: '2026-01-01' }],
    [`${CUSTOMER}/account`, { categoryType: 'MOVE_IN' }],
    [`${CUSTOMER}/wallet/funds`],
    [`${CUSTOMER}/payment/first-bill/status`, { product: 'MULTI_BILL' }],
    [`${CUSTOMER}/bill/dda/details`, { billTransactionId: 'other' }],
  ];
  // Near misses: a status of another account with a different product, a path that merely begins
  // like the account's, the bill of another account, and a key with no path at all, which the
  // matching has to cope with.
  const kept = [
    [`${CUSTOMER}/payment/rent/status`, { product: 'SPLIT_RENT' }],
    [`${CUSTOMER}/account/onboarding/status`],
    [`${CUSTOMER}/bill/other`],
    [],
  ];
  [...renewed, ...kept].forEach((queryKey) => queryClient.setQueryData(queryKey, {}));

  const { current: invalidate } = await show(() =>
    useInvalidatePaymentQueries({ billerAccountPublicId: 'ba' }),
  );
  await act(() => invalidate());

  const isInvalidated = (queryKey: unknown[]) => queryClient.getQueryState(queryKey)?.isInvalidated;
  // Compares whole lists, so a failure shows by its position which key was missed.
  expect(renewed.map(isInvalidated)).toEqual(renewed.map(() => true));
  expect(kept.map(isInvalidated)).toEqual(kept.map(() => false));
});
