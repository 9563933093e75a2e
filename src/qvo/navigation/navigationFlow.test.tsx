/*
 * Runs the real redirect providers in an in-memory router and checks on which path the user ends
 * up. The API client is the mocked edge: each case lists answers by path, and `openApp` installs
 * them, mounts the provider tree at "/", lets the requests settle and returns the path.
 * Authentication, product and experiments are fed in through their contexts. The query client and
 * two stores are shared by the tests, so they are renewed before each one. State that a test puts
 * into them has to be set before `openApp`, as the first render already reads it.
 */
import { notifyManager, QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act } from '@testing-library/react-native';
import { Stack } from 'expo-router';
import { renderRouter } from 'expo-router/testing-library';

import {
  ExperimentationContext,
  type Experimentation,
} from '@qvo/experimentation/ExperimentationContext';
import { orvaApiClient } from '@qvo/providers/api/client';
import type { AccountData } from '@qvo/providers/api/codegen/models';
import { HttpError, OrvaError } from '@qvo/providers/api/errors';
import {
  AuthenticationContext,
  type Authentication,
} from '@qvo/providers/authentication/AuthenticationContext';
import { OAuthParamsProvider } from '@qvo/providers/authentication/oauth/OAuthParamsProvider';
import {
  defaultProductProviderValue,
  ProductContext,
  type Product,
} from '@qvo/providers/product/ProductProvider';
import { useSessionUuidStore } from '@qvo/stores/useSessionUuidStore';

import { ForcedNavigationFlowProvider } from './ForcedNavigationFlowProvider';
import { ForceRedirectContainer } from './ForceRedirectContainer';
import { ProductFlowProvider } from './ProductFlowProvider';
import { ProductFlow } from './types';
import { useHomeScreen } from './useHomeScreen';
import { useProductFlowStore } from './useProductFlowStore';

// Jest hoists this above the imports, so the providers get the mock as well.
jest.mock('@qvo/providers/api/client', () => ({ orvaApiClient: jest.fn() }));

/**
 * The placeholder stays literal in the urls that the mock sees. Cutting this prefix off turns
 * "/v3/orchestration/:customerPublicId/account" into "/account", the form in which the cases list
 * their answers.
 */
const CUSTOMER = '/v3/orchestration/:customerPublicId';
const request = jest.mocked(orvaApiClient);

const activeRenter: AccountData = {
  productConnections: [{ categoryType: 'SPLIT_RENT', status: 'ACTIVE' }],
};
const newRenter: AccountData = { enterOnboardingCategory: 'SPLIT_RENT', productConnections: [] };
const unknownUser = new OrvaError({ code: 'G20003', message: '' });
const noConnection = new HttpError(500, '');

/**
 * Whatever a case leaves out falls back to a signed-in user, the SPLIT_RENT category and no
 * answers.
 */
interface Situation {
  answers?: Record<string, unknown>;
  authentication?: Partial<Authentication>;
  product?: Partial<Product>;
}

const user = { id: '1', phone: '+15550101234', isNewUser: false };
/**
 * The cast hides that just these members exist. A component that reads another one gets undefined
 * here.
 */
const experimentation = {
  isInitialized: true,
  isFeatureFlagEnabled: (key: string) => key === 'onboarding-foundation' || key === 'move-in',
  getExperimentAssignedVariant: () => undefined,
} as unknown as Experimentation;

/**
 * The reset also forgets earlier calls, so a count of requests covers one opening of the app.
 */
const answer = (answers: Record<string, unknown>) =>
  request.mockReset().mockImplementation(async ({ url }) => {
    const found = answers[url.replace(CUSTOMER, '')];
    // A function is called anew for each request, so its answer can change while the app runs. An
    // Error, given directly or returned by the function, rejects the request; a path without an
    // entry resolves to undefined.
    const given = typeof found === 'function' ? found() : found;
    if (given instanceof Error) throw given;
    return given;
  });

function HomeLayout() {
  return (
    <ForceRedirectContainer ifUserShouldNotBeIn={useHomeScreen()}>
      <Stack />
    </ForceRedirectContainer>
  );
}

/**
 * The pages stay empty, as the tests look at the path alone.
 */
const Screen = () => null;
let queryClient: QueryClient;

/** Opens the app at home and tells where the user ends up. */
async function openApp({ answers = {}, authentication = { user }, product }: Situation) {
  answer(answers);
  const RootLayout = () => (
    <QueryClientProvider client={queryClient}>
      <ProductContext
        value={{ ...defaultProductProviderValue, categoryType: 'SPLIT_RENT', ...product }}
      >
        <ExperimentationContext value={experimentation}>
          <AuthenticationContext value={authentication}>
            <ProductFlowProvider>
              <OAuthParamsProvider>
                <ForcedNavigationFlowProvider>
                  <Stack />
                </ForcedNavigationFlowProvider>
              </OAuthParamsProvider>
            </ProductFlowProvider>
          </AuthenticationContext>
        </ExperimentationContext>
      </ProductContext>
    </QueryClientProvider>
  );
  // The keys are route files. A group in parentheses leaves no trace in the path, so
  // "(tabs)/index" is shown as "/".
  const app = renderRouter(
    {
      _layout: RootLayout,
      '(tabs)/_layout': HomeLayout,
      '(tabs)/index': Screen,
      welcome: Screen,
      error: Screen,
      'flows/split-rent/index': Screen,
      'bills-onboarding/resume-onboarding': Screen,
    },
    { initialUrl: '/' },
  );
  // Moves the fake clock on and lets promises settle in between, so that chains of requests and
  // redirects finish before the path is read.
  await act(() => jest.advanceTimersByTimeAsync(100));
  return app.getPathname();
}

// Query results arrive outside React's own events. Wrapped in `act`, the renders they cause are
// flushed at once and raise no warnings.
notifyManager.setNotifyFunction((notify) => act(() => notify()));

beforeEach(() => {
  jest.useFakeTimers();
  // By default React Query would try a failed request again after about 1000 ms. The 100 ms that
  // `openApp` waits would end before the failure showed.
  queryClient = new QueryClient({ defaultOptions: { queries: { retry: false } } });
  // These stores live at module level and would carry their state into the next test.
  useSessionUuidStore.setState({ isValidateSessionEnabled: false, sessionUuid: undefined });
  useProductFlowStore.getState().clear();
});
afterEach(() => {
  // Runs while the fake clock is still in place, so timers that the cache set on it are cancelled
  // on it.
  queryClient.clear();
  jest.useRealTimers();
});

// Each row holds the end of the test's name, the expected path and the situation.
it.each<[string, string, Situation]>([
  ['an active renter at home', '/', { answers: { '/account': activeRenter } }],
  ['nobody signed in at the welcome page', '/welcome', { authentication: { user: null } }],
  ['a new renter in the sign-up', '/flows/split-rent', { answers: { '/account': newRenter } }],
  ['a failed account on the error page', '/error', { answers: { '/account': noConnection } }],
  [
    'an account that cannot be made on the error page',
    '/error',
    { answers: { '/account': unknownUser, '/account/initialize': noConnection } },
  ],
  [
    'an unknown user without a phone number on the error page',
    '/error',
    { answers: { '/account': unknownUser }, authentication: { user: { ...user, phone: null } } },
  ],
  [
    'a begun sign-up for bills where it was left',
    '/bills-onboarding/resume-onboarding',
    {
      answers: {
        '/account': { enterOnboardingCategory: 'UTILITIES' },
        '/account/onboarding/status': { steps: [{ step: 'CREATE_ACCOUNT', status: 'COMPLETE' }] },
        '/account/product-eligibility': { eligible: true },
      },
      product: { categoryType: 'UTILITIES', productType: 'MULTI_BILL' },
    },
  ],
])('shows %s', async (_, path, situation) => {
  // The case's own answers are spread last. The begun sign-up for bills thus keeps its completed
  // step, while the other cases get an empty list.
  const shown = await openApp({
    ...situation,
    answers: { '/account/onboarding/status': { steps: [] }, ...situation.answers },
  });
  expect(shown).toBe(path);
});

it('makes the account of a new user and goes on with it', async () => {
  // The first read of the account fails as unknown, the initialization flips this flag, and a
  // later read finds the new renter.
  let isMade = false;
  const shown = await openApp({
    answers: {
      '/account': () => (isMade ? newRenter : unknownUser),
      '/account/initialize': () => {
        isMade = true;
      },
      '/account/onboarding/status': { steps: [] },
    },
  });
  expect(shown).toBe('/flows/split-rent');
  const isInitialization = ({ url }: { url: string }) => url.endsWith('/initialize');
  // A second initialization would mean that the redirect logic asked again while the account was
  // being made.
  expect(request.mock.calls.filter(([call]) => isInitialization(call))).toHaveLength(1);
});

it('does not send a renter to a remembered product flow that has no screens', async () => {
  useProductFlowStore.getState().setProductFlow(ProductFlow.CONTROL_CENTER);
  const shown = await openApp({
    answers: { '/account': newRenter, '/account/onboarding/status': { steps: [] } },
  });
  expect(shown).toBe('/flows/split-rent');
});

describe('after the request for a session was given up', () => {
  const stepUp = new OrvaError({ code: 'A40041', message: '', data: { maskedEmail: 'a***' } });

  it.each([
    ['shows the error page', '/error', noConnection, {}],
    ['shows it for a step-up that cannot be passed', '/error', stepUp, {}],
    ['leaves a session that came later alone', '/', noConnection, { sessionUuid: 's' }],
  ])('%s', async (_, path, failure, session) => {
    useSessionUuidStore.setState({ isValidateSessionEnabled: true, ...session });
    // `prefetchQuery` swallows the rejection but leaves the failed query in the cache. The app
    // therefore starts with the session request already given up, provided this key equals the one
    // its own query uses.
    await queryClient.prefetchQuery({
      queryKey: [`${CUSTOMER}/account/auth/session`],
      queryFn: () => Promise.reject(failure),
    });
    const shown = await openApp({ answers: { '/account': activeRenter } });
    expect(shown).toBe(path);
  });
});
