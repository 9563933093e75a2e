/*
 * Runs sign-up screens and hooks in tests inside the app's providers, with the network, analytics
 * and experiments answered from the shared signUp object. A test first awaits beginSignUp, which
 * resets that object and the client mock, then changes answers, product or flags, and then mounts
 * through openScreen or runHook. Requests find their answer by method and path, while logged
 * events pile up in signUp.events. press and enter act on the mounted screen and let fake time
 * pass, after which getSent shows what was sent.
 */
import { notifyManager, QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, renderHook, screen } from '@testing-library/react-native';
import { renderRouter } from 'expo-router/testing-library';
import type { ComponentType, ReactNode } from 'react';

import '@qvo/locales/i18n';
import { AnalyticsContext } from '@qvo/analytics/AnalyticsContext';
import { ModalProvider } from '@qvo/design-system/sheets/ModalProvider';
import {
  ExperimentationContext,
  type Experimentation,
} from '@qvo/experimentation/ExperimentationContext';
import {
  defaultOnboardingNavigationValue,
  LegacyOnboardingNavigationContext,
  type OnboardingNavigationValue,
} from '@qvo/navigation/onboarding/onboardingNavigation';
import { orvaApiClient } from '@qvo/providers/api/client';
import {
  UserOnboardingFlow,
  UserOnboardingFlowProvider,
} from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { AuthenticationContext } from '@qvo/providers/authentication/AuthenticationContext';
import {
  defaultProductProviderValue,
  ProductContext,
  type Product,
} from '@qvo/providers/product/ProductProvider';
import { useSessionUuidStore } from '@qvo/stores/useSessionUuidStore';
import { PersistKey } from '@qvo/utils/storage/persistKeys';
import { persistentStorage } from '@qvo/utils/storage/persistentStorage';

const CUSTOMER = '/v3/orchestration/:customerPublicId';
const signedIn = { user: { id: '1', phone: null, isNewUser: false } };

type Request = Parameters<typeof orvaApiClient>[0];
type Answer = unknown | ((request: Request) => unknown);

/** The app around the code under test. A test changes what it is about before it begins. */
export const signUp = {
  /** Responses by method and path; any other request fails the test. An error is thrown, a function called. */
  answers: {} as Record<string, Answer>,
  product: {} as Partial<Product>,
  navigation: {} as Partial<OnboardingNavigationValue>,
  flags: [] as string[],
  /** By the experiment's key. */
  variants: {} as Record<string, string>,
  events: [] as [name: string, properties?: object][],
  /** Makes every event fail. */
  isAnalyticsDown: false,
  queryClient: new QueryClient(),
};

// Query results reach components outside any event, so each notification runs in act; otherwise
// React warns, and the update may not be rendered yet when a test looks.
notifyManager.setNotifyFunction((notify) => act(() => notify()));

// Checked afterwards: the code under test would take a thrown error for a failed request.
const unlistedRequests = new Set<string>();
// Registered on import, so it runs for the tests of any file that imports this module. The set is
// emptied before the throw, which keeps one test's requests from failing the next.
afterEach(() => {
  const unlisted = [...unlistedRequests];
  unlistedRequests.clear();
  if (unlisted.length) throw new Error(`Not in signUp.answers: ${unlisted.join(', ')}`);
});

/**
 * Takes a name with properties, or one object holding both. The event is recorded before the
 * failure, so a test finds it in signUp.events even when analytics is down.
 */
const log = async (event: string | { event: string; properties?: object }, more?: object) => {
  const [name, all] = typeof event === 'string' ? [event, more] : [event.event, event.properties];
  // Every event carries the product.
  const { product_category_type: _, ...properties } = { product_category_type: '', ...all };
  // An event left with no properties is stored as the name alone, so a test compares with ['name']
  // and not with ['name', {}].
  signUp.events.push(Object.keys(properties).length ? [name, properties] : [name]);
  if (signUp.isAnalyticsDown) throw new Error('analytics is down');
};
const analytics = { logEvent: log, logScreenView: log };

const experimentation = {
  isInitialized: true,
  // Read at call time, so flags set after beginSignUp count although this object is built once.
  isFeatureFlagEnabled: (key: string) => signUp.flags.includes(key),
  getExperimentAssignedVariant: ({ variantID }: { variantID: string }) =>
    signUp.variants[variantID],
} as unknown as Experimentation;

/** Call it before each test. Needs a mocked `@qvo/providers/api/client`. */
export async function beginSignUp() {
  jest.useFakeTimers({ now: new Date('2026-03-10T12:00:00Z') });
  await Promise.all(Object.values(PersistKey).map((key) => persistentStorage.removeItem(key)));
  useSessionUuidStore.setState({ isValidateSessionEnabled: false });
  // Assigned into the same object because importers hold a reference to it. A new QueryClient
  // leaves no cached data behind, and without retries a failed query shows its error at once
  // instead of after the backoff.
  Object.assign(signUp, {
    answers: { 'GET /account': { customer: {}, enterOnboardingCategory: 'SPLIT_RENT' } },
    product: { categoryType: 'SPLIT_RENT' },
    navigation: {},
    flags: [],
    variants: {},
    events: [],
    isAnalyticsDown: false,
    queryClient: new QueryClient({
      defaultOptions: { queries: { retry: false, retryOnMount: false } },
    }),
  });
  jest
    .mocked(orvaApiClient)
    .mockReset()
    .mockImplementation(async (request) => {
      const name = `${request.method} ${request.url.replace(CUSTOMER, '')}`;
      // Tests for the key, not the value: an answer listed as undefined is allowed and gives {}.
      if (!(name in signUp.answers)) unlistedRequests.add(name);
      const answer = signUp.answers[name];
      // A function's result is awaited and treated like a plain answer, so it may also return an
      // Error to make the request fail.
      const value = typeof answer === 'function' ? await answer(request) : answer;
      if (value instanceof Error) throw value;
      return value ?? {};
    });
}

/** Lists requests that succeed without data. */
export function allowRequests(...names: string[]) {
  for (const name of names) signUp.answers[name] ??= {};
}

export function SignUp({ children }: { children: ReactNode }) {
  return (
    <QueryClientProvider client={signUp.queryClient}>
      <AuthenticationContext value={signedIn}>
        <ProductContext value={{ ...defaultProductProviderValue, ...signUp.product }}>
          <AnalyticsContext value={analytics}>
            <ExperimentationContext value={experimentation}>
              <UserOnboardingFlowProvider value={UserOnboardingFlow.ONBOARDING}>
                <LegacyOnboardingNavigationContext
                  value={{ ...defaultOnboardingNavigationValue, ...signUp.navigation }}
                >
                  <ModalProvider>{children}</ModalProvider>
                </LegacyOnboardingNavigationContext>
              </UserOnboardingFlowProvider>
            </ExperimentationContext>
          </AnalyticsContext>
        </ProductContext>
      </AuthenticationContext>
    </QueryClientProvider>
  );
}

/**
 * Needs the fake timers of beginSignUp. The async form lets promises settle between timers; code
 * that waits 300 ms needs at least wait(300).
 */
export const wait = (ms = 20) => act(() => jest.advanceTimersByTimeAsync(ms));

/** Opens a screen at its route, next to empty routes that it may navigate to. */
export async function openScreen(Screen: ComponentType, url: string, others: string[] = []) {
  const Route = () => (
    <SignUp>
      <Screen />
    </SignUp>
  );
  // The router's map is keyed by file path, so '/a/b?x=1' becomes 'a/b'; the query stays in
  // initialUrl for the screen to read.
  const toFile = (path: string) => path.replace(/^\//, '').replace(/\?.*/, '');
  const Nothing = () => null;
  // Keep the screen's own path out of others: the later entry would replace it with the empty
  // route.
  const app = renderRouter(
    {
      [toFile(url)]: Route,
      ...Object.fromEntries(others.map((other) => [toFile(other), Nothing])),
    },
    { initialUrl: url },
  );
  await wait();
  return app;
}

export async function runHook<Result>(useHook: () => Result) {
  const { result } = renderHook(useHook, { wrapper: SignUp });
  await wait();
  return result;
}

export async function press(testID: string) {
  fireEvent.press(screen.getByTestId(testID));
  await wait();
}

/** Types as a person does, which also counts as an edit. */
export async function enter(testID: string, text: string) {
  const input = screen.getByTestId(testID);
  fireEvent.changeText(input, text);
  // changeText reaches onChangeText; this second event reaches onChange handlers, which read
  // nativeEvent.text.
  fireEvent(input, 'change', { nativeEvent: { text } });
  await wait();
}

/** The requests that changed something, as "path" and what was sent. */
export const getSent = (path?: string) =>
  jest
    .mocked(orvaApiClient)
    .mock.calls.map(([request]) => request)
    .filter(({ method }) => method !== 'GET')
    .map(({ url, data, params }) => [url.replace(CUSTOMER, ''), data ?? params] as const)
    .filter(([sentPath]) => !path || sentPath === path);
