/*
 * Sets up the app for tests of the property screens, with real routing and queries but a mocked
 * API client, analytics and funnel trackers. Importing it registers the mocks and the hooks that
 * reset them around each test. A test changes `answers` where needed, calls `openApp`, acts
 * through `press` and `type`, and then checks the URL, the requests or the events. `answers` must
 * be changed before the request in question is made, since the client looks it up at that moment.
 */
import { notifyManager, QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Stack } from 'expo-router';
import { renderRouter } from 'expo-router/testing-library';

import '@qvo/locales/i18n';
import { ModalProvider } from '@qvo/design-system/sheets/ModalProvider';
import {
  ExperimentationContext,
  type Experimentation,
} from '@qvo/experimentation/ExperimentationContext';
import {
  defaultOnboardingNavigationValue,
  LegacyOnboardingNavigationContext,
} from '@qvo/navigation/onboarding/onboardingNavigation';
import { orvaApiClient } from '@qvo/providers/api/client';
import type { Property, Unit } from '@qvo/providers/api/codegen/models';
import type { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import {
  UserOnboardingFlow,
  UserOnboardingFlowProvider,
} from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { AuthenticationContext } from '@qvo/providers/authentication/AuthenticationContext';
import {
  defaultProductProviderValue,
  ProductContext,
} from '@qvo/providers/product/ProductProvider';
import { useSessionUuidStore } from '@qvo/stores/useSessionUuidStore';

import { ChooseAddressPageContainer } from '../ChooseAddressPageContainer';
import * as containers from '../containers';
import { PreviousBillerCheckPage } from '../PreviousBillerCheckPage';

jest.mock('@qvo/providers/api/client', () => ({ orvaApiClient: jest.fn() }));

/**
 * Jest moves `jest.mock` calls above the imports and lets their factories refer to outer variables
 * only if the names start with `mock`. The array is touched when an event is logged, by which time
 * it exists.
 */
const mockEvents: { event: string; properties?: object }[] = [];
jest.mock('@qvo/analytics/AnalyticsProvider', () => {
  // Created once, so `useAnalytics` returns the same object on each render and doesn't set off
  // effects that depend on it.
  const analytics = { logEvent: async (event: { event: string }) => void mockEvents.push(event) };
  return { useAnalytics: () => analytics };
});

/**
 * Exported so that tests can check the calls. The prefix is needed here as well, because a mock
 * factory refers to it.
 */
export const mockTrackers = {
  isLoading: false,
  trackOrvaVozezareBillConnected: jest.fn(),
  trackDirectIntegrationBillConnected: jest.fn(),
};
jest.mock('@qvo/analytics/funnel/useOnboardingFunnelEvents', () => ({
  useOnboardingFunnelEvents: () => mockTrackers,
}));

/**
 * Shared by the account, the property and the units, so the prefilled address and the property's
 * address agree.
 */
export const homeAddress = {
  addressLine1: '120 Maple Street',
  addressLine2: '',
  city: 'Austin',
  state: 'TX',
  zipCode: '78701',
};
export const maple: Property = {
  propertyId: 101,
  identityBillerId: 9101,
  publicId: 'maple',
  name: 'Maple Court',
  integrationType: 'DIRECT_INTEGRATION',
  address: homeAddress,
};
/**
 * Three units that differ in label and second address line: `units[1]` is "1B" with the line "Unit
 * 1B". Filtering by "B" therefore leaves just one of them.
 */
export const units: Unit[] = ['1A', '1B', '2A'].map((unit) => ({
  unit,
  label: `Unit ${unit}`,
  address: { ...homeAddress, addressLine2: `Unit ${unit}` },
}));

type Answer = unknown;

/** What the server answers, by the end of the path. An error is thrown, a function is called. */
export let answers: Record<string, Answer>;

/**
 * Passed into the onboarding navigation by `openApp`. `clearAllMocks` forgets the calls between
 * tests but keeps this implementation.
 */
export const completeStep = jest.fn(async () => {});
export const resume = jest.fn(async () => {});

/**
 * Returns the live array and not a copy, so events logged later appear in it too.
 */
export const getEvents = () => mockEvents;
export const getEventNames = () => mockEvents.map(({ event }) => event);

/** The inputs of every request to a path, oldest first. */
export const getRequests = (path: string) =>
  jest
    .mocked(orvaApiClient)
    .mock.calls.map(([call]) => call)
    .filter(({ url }) => url.endsWith(path))
    .map(({ params, data }) => data ?? params);

// Query results reach React outside of the test's own calls. Wrapping each notification in `act`
// has the updates applied before the test goes on.
notifyManager.setNotifyFunction((notify) => act(() => notify()));

// Fake timers come first, so whatever a test starts afterwards is driven by `wait`. `answers` gets
// a new object each time, so entries that one test replaces don't reach the next.
beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  // Emptied in place because the mocked provider holds on to this very array; a new one would
  // never receive an event.
  mockEvents.length = 0;
  useSessionUuidStore.setState({ isValidateSessionEnabled: false });
  answers = {
    '/account': { customer: { firstName: 'Ann', address: homeAddress }, productConnections: [] },
    '/properties/101': maple,
    '/properties/101/units': units,
    '/properties/101/units/1B': units[1],
    '/biller/connect': { matchStatus: 'MATCHED' },
  };
  // Takes the first entry whose key ends the URL. "/properties/101/units/1B" matches its own key
  // only, as neither "/properties/101" nor "/properties/101/units" ends it. Avoid keys that end in
  // one another, as the earlier one would win. A URL without an entry resolves to undefined and
  // doesn't fail.
  jest.mocked(orvaApiClient).mockImplementation(async ({ url }) => {
    const path = Object.keys(answers).find((end) => url.endsWith(end));
    const answer = path && answers[path];
    if (answer instanceof Error) throw answer;
    // A function is called anew for each request, so it can give changing answers or return a
    // promise that settles later.
    return typeof answer === 'function' ? answer() : answer;
  });
});
afterEach(() => jest.useRealTimers());

/** In steps, since screens draw themselves, and act on it, only at the end of each. */
export async function wait(ms = 100) {
  // By default that is five steps of 20 ms; `wait(800)` makes five of 160 ms.
  for (let step = 0; step < 5; step++) await act(() => jest.advanceTimersByTimeAsync(ms / 5));
}

/**
 * Waits after the press, so the requests and navigation it sets off can finish before the next
 * check.
 */
export async function press(testID: string) {
  fireEvent.press(screen.getByTestId(testID));
  await wait();
}

/**
 * Pass a longer `ms` where the screen reacts to text with a delay. Left out, it falls back to the
 * 100 ms of `wait`.
 */
export async function type(testID: string, text: string, ms?: number) {
  fireEvent.changeText(screen.getByTestId(testID), text);
  await wait(ms);
}

/**
 * Takes the place of screens that a test merely has to arrive at.
 */
const Nothing = () => null;

/**
 * Builds the same set of screens for one route prefix, so a flow can be tested under onboarding,
 * relinking or reapplying without listing it three times.
 */
const screensOf = (root: string) => ({
  [`${root}/property-search`]: containers.PropertySearchContainer,
  [`${root}/unit-selection`]: containers.UnitSelectionContainer,
  [`${root}/confirm-address`]: containers.ConfirmAddressContainer,
  [`${root}/confirm-address-map`]: containers.ConfirmAddressMapContainer,
  [`${root}/orva-anywhere-address-entry`]: containers.AddressEntryContainer,
  [`${root}/orva-anywhere-portal-question`]: containers.PortalQuestionContainer,
  [`${root}/orva-anywhere-portal-question-v2`]: containers.PortalQuestionV2Container,
  [`${root}/prefills-check`]: containers.PrefillsCheckContainer,
  [`${root}/prefills-check-embed`]: containers.PrefillsCheckEmbedContainer,
  [`${root}/choose-address`]: ChooseAddressPageContainer,
  [`${root}/previous-biller-check`]: PreviousBillerCheckPage,
  [`${root}/orva-anywhere-intro`]: Nothing,
  [`${root}/p2p-intro`]: Nothing,
  [`${root}/confirm-account`]: Nothing,
  [`${root}/resume-onboarding`]: Nothing,
});

/**
 * By default a test runs the onboarding flow for split rent, with no feature flag on and no
 * variant assigned.
 */
interface Options {
  flow?: UserOnboardingFlow;
  categoryType?: ProductConnectionCategoryType;
  flags?: string[];
  variants?: Record<string, string>;
}

/** Opens one of the screens on which a property is chosen, with all others to go on to. */
export async function openApp(
  initialUrl: string,
  {
    flow = UserOnboardingFlow.ONBOARDING,
    categoryType = 'SPLIT_RENT',
    flags = [],
    variants = {},
  }: Options = {},
) {
  // Only these two functions are supplied, and the cast hides that from the compiler. A screen
  // that uses another member of the context needs it added here.
  const experimentation = {
    isFeatureFlagEnabled: (key) => flags.includes(key),
    getExperimentAssignedVariant: ({ variantID }) => variants[variantID],
  } as Partial<Experimentation> as Experimentation;
  // A new client for each call keeps cached answers from leaking into the next test. Without
  // retries an `Error` in `answers` shows up at once, and a failed query isn't repeated when
  // another component that uses it mounts.
  const queryClient = new QueryClient({
    defaultOptions: { queries: { retry: false, retryOnMount: false } },
  });
  const navigation = { ...defaultOnboardingNavigationValue, completeStep, resume };

  const app = renderRouter(
    {
      _layout: () => (
        <QueryClientProvider client={queryClient}>
          <AuthenticationContext value={{ user: { id: 'ann', phone: null, isNewUser: false } }}>
            <ProductContext value={{ ...defaultProductProviderValue, categoryType }}>
              <ExperimentationContext value={experimentation}>
                <UserOnboardingFlowProvider value={flow}>
                  <LegacyOnboardingNavigationContext value={navigation}>
                    <ModalProvider>
                      <Stack />
                    </ModalProvider>
                  </LegacyOnboardingNavigationContext>
                </UserOnboardingFlowProvider>
              </ExperimentationContext>
            </ProductContext>
          </AuthenticationContext>
        </QueryClientProvider>
      ),
      index: Nothing,
      'move-in/waitlist': Nothing,
      'settings/account': Nothing,
      'settings/property': Nothing,
      ...screensOf('onboarding'),
      ...screensOf('relink'),
      ...screensOf('reapply/(reapply,step-up)'),
    },
    { initialUrl },
  );
  // Lets the first requests be answered and drawn, so tests start from a loaded screen.
  await wait();
  // In `getUrl` plus signs become spaces before decoding, so "Unit+1A" reads "Unit 1A". The other
  // way round, a real plus encoded as "%2B" would be turned into a space too.
  return {
    /** The path with its parameters. */
    getUrl: () => decodeURIComponent(app.getPathnameWithParams().replaceAll('+', ' ')),
    getPath: () => app.getPathname(),
  };
}
