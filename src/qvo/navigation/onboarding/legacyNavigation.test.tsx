/*
 * Drives OnboardingNavigationProvider inside a mounted expo-router app and checks which path each
 * completed step leads to. `enter` mounts the providers and one flow under its root path,
 * StepScreen hands the current navigation value to the tests, and `complete` calls it and lets the
 * timers run. Several tests change billerType after entering, so that a later account read names
 * another biller than the one at the start.
 */
import { notifyManager, QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act } from '@testing-library/react-native';
import { Stack } from 'expo-router';
import { renderRouter } from 'expo-router/testing-library';
import { useEffect } from 'react';

import {
  ExperimentationContext,
  type Experimentation,
} from '@qvo/experimentation/ExperimentationContext';
import { ModalProvider } from '@qvo/design-system/sheets/ModalProvider';
import '@qvo/locales/i18n';
import { orvaApiClient } from '@qvo/providers/api/client';
import type { OnboardingStep } from '@qvo/providers/api/codegen/models';
import type { BillerConnectionBillerType } from '@qvo/providers/api/codegen/schemas/billerConnectionBillerType';
import type { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';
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

import { useOnboardingNavigation, type OnboardingNavigationValue } from './onboardingNavigation';
import { OnboardingNavigationProvider } from './OnboardingNavigationProvider';

jest.mock('@qvo/providers/api/client', () => ({ orvaApiClient: jest.fn() }));
// One shared object keeps the result of useAnalytics identical between renders, so hooks that
// depend on it do not run again.
jest.mock('@qvo/analytics/AnalyticsProvider', () => {
  const analytics = { logEvent: async () => {} };
  return { useAnalytics: () => analytics };
});

/**
 * Every flag is off and no variant is assigned. The cast is needed because only these two
 * functions are given.
 */
const experimentation = {
  isFeatureFlagEnabled: () => false,
  getExperimentAssignedVariant: () => undefined,
} as unknown as Experimentation;

const notStarted = (...steps: OnboardingStepStep[]): OnboardingStep[] =>
  steps.map((step) => ({ step, status: 'NOT_STARTED' }));

let queryClient: QueryClient;
let navigation: OnboardingNavigationValue;
/**
 * The mocked account request reads this when it is called, so a change in mid-test shows in the
 * next answer.
 */
let billerType: BillerConnectionBillerType;

const Nothing = () => null;
function StepScreen() {
  const value = useOnboardingNavigation();
  // Without a dependency list this runs after every render, so `navigation` does not keep outdated
  // functions.
  useEffect(() => {
    navigation = value;
  });
  return null;
}

/**
 * Advances the fake clock inside act and lets pending promises run in between, so that requests,
 * cache notifications and navigation can finish.
 */
const settle = () => act(() => jest.advanceTimersByTimeAsync(50));

async function enter(flow: UserOnboardingFlow, root: string, initialSteps: OnboardingStep[]) {
  // All of these show the same StepScreen, so only the path tells the tests where the user is.
  const routes = ['property-search', 'rent-amount', 'soft-credit-check', 'confirm-schedule'];
  const app = renderRouter(
    {
      _layout: () => (
        <QueryClientProvider client={queryClient}>
          <AuthenticationContext value={{ user: { id: '1', phone: null, isNewUser: false } }}>
            <ProductContext value={{ ...defaultProductProviderValue, categoryType: 'SPLIT_RENT' }}>
              <ExperimentationContext value={experimentation}>
                <ModalProvider>
                  <Stack />
                </ModalProvider>
              </ExperimentationContext>
            </ProductContext>
          </AuthenticationContext>
        </QueryClientProvider>
      ),
      index: Nothing,
      'settings/property': Nothing,
      // The flow has its own layout below the root one, so `/` and `/settings/property` lie
      // outside its provider and can serve as exits.
      [`${root}/_layout`]: () => (
        <UserOnboardingFlowProvider value={flow}>
          <OnboardingNavigationProvider steps={initialSteps}>
            <Stack />
          </OnboardingNavigationProvider>
        </UserOnboardingFlowProvider>
      ),
      ...Object.fromEntries(routes.map((route) => [`${root}/${route}`, StepScreen])),
      [`${root}/(p2p-invite-property)/p2p-property-confirmation`]: StepScreen,
    },
    { initialUrl: `/${root}/property-search` },
  );
  await settle();
  // The path leaves out route groups: `reapply/(reapply)/rent-amount` reads
  // `/reapply/rent-amount`.
  return { getPath: () => app.getPathname() };
}

const complete = async (...steps: OnboardingStepStep[]) => {
  // The promise is dropped on purpose: awaiting it here could hang on fake timers, which move only
  // in settle.
  await act(async () => void navigation.completeSteps(steps));
  await settle();
};

// Query results update React state, which has to happen inside act in tests.
notifyManager.setNotifyFunction((notify) => act(() => notify()));

beforeEach(() => {
  jest.useFakeTimers();
  queryClient = new QueryClient({ defaultOptions: { queries: { retry: false } } });
  useSessionUuidStore.setState({ isValidateSessionEnabled: false });
  // Only the account request gets data, a pending connection with the present billerType; any
  // other URL answers null.
  jest.mocked(orvaApiClient).mockImplementation(async ({ url }) =>
    url.endsWith('/account')
      ? {
          productConnections: [
            { categoryType: 'SPLIT_RENT', status: 'PENDING', billerConnection: { billerType } },
          ],
        }
      : null,
  );
});
afterEach(() => {
  // Comes before the real timers return, so that the cache's cleanup timers are cancelled on the
  // clock that set them.
  queryClient.clear();
  jest.useRealTimers();
});

const { REAPPLY, RELINK, STEP_UP } = UserOnboardingFlow;
const LANDLORD = 'p2p-property-confirmation';

// The third column holds the last path segment expected after each completed step, in order.
it.each<[UserOnboardingFlow, string, string[]]>([
  [RELINK, 'relink', ['rent-amount', LANDLORD]],
  [REAPPLY, 'reapply/(reapply)', ['rent-amount', 'soft-credit-check', LANDLORD]],
  // The server has no step list here, so step-up falls back on the same rule.
  [STEP_UP, 'reapply/(step-up)', ['rent-amount', 'soft-credit-check', LANDLORD]],
])('asks a landlord who is paid directly at the right point of the flow %s', async (...row) => {
  const [flow, root, expected] = row;
  billerType = 'ORVA_VOZEZARE';
  const steps = notStarted('SELECT_PROPERTY', 'ESTIMATE_RENT', 'CREDIT_CHECK', 'ACCEPT_OFFER');
  const { getPath } = await enter(
    flow,
    root,
    flow === RELINK ? steps.filter(({ step }) => step !== 'CREDIT_CHECK') : steps,
  );
  // Changed only after entry, so the landlord step cannot come from the initial step list, which
  // lacks it.
  billerType = 'P2P';
  const trail: (string | undefined)[] = [];
  // The expected trail sets how many steps are completed: two for relink, SELECT_PROPERTY and
  // ESTIMATE_RENT, and three for the others, which have CREDIT_CHECK as well.
  for (const { step } of steps.slice(0, expected.length)) {
    await complete(step);
    trail.push(getPath().split('/').at(-1));
  }
  expect(trail).toEqual(expected);
});

it('no longer asks the landlord once the rent goes through the portal', async () => {
  billerType = 'P2P';
  const { getPath } = await enter(REAPPLY, 'reapply/(reapply)', [
    ...notStarted('SELECT_PROPERTY'),
    { step: 'ESTIMATE_RENT', status: 'COMPLETE' },
    { step: 'CREDIT_CHECK', status: 'COMPLETE' },
    ...notStarted('P2P_PROPERTY_CONFIRMATION'),
  ]);
  billerType = 'ORVA_VOZEZARE';
  await complete('SELECT_PROPERTY');
  // ESTIMATE_RENT was complete on entry, yet its screen comes up again after the change of biller.
  expect(getPath()).toBe('/reapply/rent-amount');
  await complete('ESTIMATE_RENT', 'CREDIT_CHECK');
  // The landlord step was open on entry, but the flow ends here without it.
  expect(getPath()).toBe('/');
});

it('reopens no step for which a relink has no screen', async () => {
  billerType = 'P2P';
  const { getPath } = await enter(RELINK, 'relink', [
    ...notStarted('SELECT_PROPERTY'),
    { step: 'ESTIMATE_RENT', status: 'COMPLETE' },
    { step: 'CREDIT_CHECK', status: 'COMPLETE' },
    ...notStarted('P2P_PROPERTY_CONFIRMATION'),
    { step: 'SCHEDULE_REPAYMENT', status: 'COMPLETE' },
    ...notStarted('ACCEPT_OFFER'),
  ]);
  billerType = 'ORVA_VOZEZARE';
  await complete('SELECT_PROPERTY');
  expect(getPath()).toBe('/relink/rent-amount');
  await complete('ESTIMATE_RENT');
  // CREDIT_CHECK, which was complete on entry, is passed over here, unlike ESTIMATE_RENT before
  // it.
  expect(getPath()).toBe('/relink/confirm-schedule');
});

it.each([
  [RELINK, 'relink', '/settings/property', true],
  [STEP_UP, 'reapply/(step-up)', '/', false],
])('leaves the flow %s when it is done', async (flow, root, path, isReset) => {
  billerType = 'ORVA_VOZEZARE';
  const { getPath } = await enter(flow, root, notStarted('ACCEPT_OFFER'));
  // A marker that shows whether leaving the flow emptied the query cache: it is gone after the
  // relink but survives the step-up.
  queryClient.setQueryData(['shown before'], 1);
  await complete('ACCEPT_OFFER');
  expect(getPath()).toBe(path);
  expect(queryClient.getQueryData(['shown before'])).toBe(isReset ? undefined : 1);
});
