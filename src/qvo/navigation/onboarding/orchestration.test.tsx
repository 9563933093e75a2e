/*
 * Runs OrchestrationOnboardingNavigationProvider and StepAccessGuard together in a mounted
 * expo-router app with a mocked API client. `serve` sets the answer to all requests, `enter`
 * mounts the app on it, and a test then acts through `navigation`, the router or the retry button
 * and checks the path. Each step has its own route group and guard, so moving between steps passes
 * through the access check. Calling `serve` again after entering imitates a server whose state has
 * moved on.
 */
import { notifyManager, QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Stack } from 'expo-router';
import { renderRouter } from 'expo-router/testing-library';
import { useEffect } from 'react';

import { ModalProvider } from '@qvo/design-system/sheets/ModalProvider';
import '@qvo/locales/i18n';
import { orvaApiClient } from '@qvo/providers/api/client';
import { getGetAccountQueryKey } from '@qvo/providers/api/codegen/account/account';
import type { OnboardingFlowStatus } from '@qvo/providers/api/codegen/models';
import type { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';
import { HttpError, OrvaError } from '@qvo/providers/api/errors';
import {
  UserOnboardingFlow,
  UserOnboardingFlowProvider,
} from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { AuthenticationContext } from '@qvo/providers/authentication/AuthenticationContext';
import { useSessionUuidStore } from '@qvo/stores/useSessionUuidStore';

import { router } from '../router';
import { useOnboardingNavigation, type OnboardingNavigationValue } from './onboardingNavigation';
import { OrchestrationOnboardingNavigationProvider } from './OrchestrationOnboardingNavigationProvider';
import { StepAccessGuard } from './StepAccessGuard';

jest.mock('@qvo/providers/api/client', () => ({ orvaApiClient: jest.fn() }));
/**
 * Jest lifts the mock factories above the imports and lets them refer only to outer variables
 * whose names begin with "mock".
 */
const mockLogEvent = jest.fn();
jest.mock('@qvo/analytics/AnalyticsProvider', () => {
  // The wrapper looks up mockLogEvent only when an event is logged, since the factory may run
  // before that constant is set.
  const analytics = { logEvent: (...event: unknown[]) => mockLogEvent(...event) };
  return { useAnalytics: () => analytics };
});

const request = jest.mocked(orvaApiClient);

const stepScreenMap = {
  CREATE_ACCOUNT: '/tree/create-account',
  SELECT_PROPERTY: '/tree/select-property',
  CREDIT_CHECK: '/tree/credit-check',
};
type Step = keyof typeof stepScreenMap;
/**
 * The order of the keys above is the order of the steps in every answer.
 */
const ids = Object.keys(stepScreenMap) as Step[];

/**
 * For example, status(1) has CREATE_ACCOUNT complete and the other two not started. Fields in
 * `more` are added at the top level and replace those of the same name.
 */
const status = (done: number, more?: Partial<OnboardingFlowStatus>): OnboardingFlowStatus => ({
  steps: ids.map((step, index) => ({
    step,
    status: index < done ? 'COMPLETE' : 'NOT_STARTED',
    canGoBack: true,
  })),
  ...more,
});

let queryClient: QueryClient;
let navigation: OnboardingNavigationValue;

const Nothing = () => null;
function StepScreen() {
  const value = useOnboardingNavigation();
  useEffect(() => {
    navigation = value;
  });
  return null;
}
/**
 * Builds the layout of a route group, with the guard around all screens of that step.
 */
const guard = (step: OnboardingStepStep) =>
  function StepLayout() {
    return (
      <StepAccessGuard step={step}>
        <Stack />
      </StepAccessGuard>
    );
  };

const settle = () => act(() => jest.advanceTimersByTimeAsync(50));

function serve(answer: OnboardingFlowStatus | Error) {
  request.mockImplementation(async () => {
    if (answer instanceof Error) throw answer;
    // A fresh copy for each request, as from a real server, so no two answers share objects with
    // each other or with the test.
    return structuredClone(answer);
  });
}

/**
 * The default URL shows an empty index screen, so any other path at the end comes from the routing
 * under test.
 */
async function enter(answer: OnboardingFlowStatus | Error, initialUrl = '/tree') {
  serve(answer);
  const app = renderRouter(
    {
      _layout: () => (
        <QueryClientProvider client={queryClient}>
          <AuthenticationContext value={{ user: { id: '1', phone: null, isNewUser: false } }}>
            <UserOnboardingFlowProvider value={UserOnboardingFlow.ONBOARDING}>
              <ModalProvider>
                <Stack />
              </ModalProvider>
            </UserOnboardingFlowProvider>
          </AuthenticationContext>
        </QueryClientProvider>
      ),
      'tree/_layout': () => (
        <OrchestrationOnboardingNavigationProvider
          stepScreenMap={stepScreenMap}
          navigateToScreenMap={{ DENIED: '/tree/denied' }}
          resumeScreen="/tree/resume"
          errorFallbackScreen="/tree/tech-issue"
        >
          <Stack />
        </OrchestrationOnboardingNavigationProvider>
      ),
      'tree/index': Nothing,
      'tree/resume': StepScreen,
      'tree/denied': Nothing,
      'tree/tech-issue': Nothing,
      'tree/(a)/_layout': guard('CREATE_ACCOUNT'),
      'tree/(a)/create-account': StepScreen,
      'tree/(b)/_layout': guard('SELECT_PROPERTY'),
      'tree/(b)/select-property': StepScreen,
      'tree/(c)/_layout': guard('CREDIT_CHECK'),
      'tree/(c)/credit-check': StepScreen,
    },
    { initialUrl },
  );
  await settle();
  return { getPath: () => app.getPathname() };
}

notifyManager.setNotifyFunction((notify) => act(() => notify()));

beforeEach(() => {
  jest.useFakeTimers();
  // Calls logged by an earlier test would otherwise end up in the exact list that one test
  // compares.
  mockLogEvent.mockReset();
  // With retries on, a failed read would still be pending after the 50 ms that settle advances.
  queryClient = new QueryClient({ defaultOptions: { queries: { retry: false } } });
  useSessionUuidStore.setState({ isValidateSessionEnabled: false });
});
afterEach(() => {
  queryClient.clear();
  jest.useRealTimers();
});

// The columns are the end of the test name, the URL entered, the path expected and the server's
// answer. In the last row FROZEN_CREDIT has no entry in navigateToScreenMap, so the normal choice
// of screen applies.
it.each<[string, string, string, OnboardingFlowStatus]>([
  ['new users at the first step', '/tree', '/tree/create-account', status(0)],
  ['users who have begun on the resume screen', '/tree', '/tree/resume', status(1)],
  ['them there from any step', '/tree/select-property', '/tree/resume', status(1)],
  [
    'refused users on the screen that says so',
    '/tree',
    '/tree/denied',
    status(1, { navigateTo: 'DENIED' }),
  ],
  [
    'users whose exit has no screen at their step',
    '/tree',
    '/tree/create-account',
    status(0, { navigateTo: 'FROZEN_CREDIT' }),
  ],
])('lets in %s', async (_, from, to, answer) => {
  const { getPath } = await enter(answer, from);
  expect(getPath()).toBe(to);
});

it('offers to fetch lost steps again, and goes on once they are there', async () => {
  // A status 500 counts as a lost answer, so the path stays and the retry page shows instead of
  // the error screen.
  const { getPath } = await enter(new HttpError(500, ''));
  expect(getPath()).toBe('/tree');
  // Must precede the press, which sends the new request.
  serve(status(1));
  fireEvent.press(screen.getByTestId('not-loaded-retry'));
  await settle();
  expect(getPath()).toBe('/tree/resume');
});

it('leaves when the server refuses the steps', async () => {
  // An OrvaError counts as a refusal, so the provider reports isError and the user lands on
  // errorFallbackScreen.
  const { getPath } = await enter(new OrvaError({ code: 'A40012', message: '' }));
  expect(getPath()).toBe('/tree/tech-issue');
});

it('goes on to the next step although the server has not recorded the last one yet', async () => {
  // The answer stays the same throughout, so the read that precedes completion still lists
  // CREATE_ACCOUNT as not started.
  const { getPath } = await enter(status(0, { currentStep: 'CREATE_ACCOUNT' }));
  await act(() => navigation.completeStep('CREATE_ACCOUNT'));
  await settle();
  expect(getPath()).toBe('/tree/select-property');
  // One of three steps is done, yet progress is 2/3, as the step now open counts too.
  expect(navigation.progress).toBeCloseTo(2 / 3);
});

it('leaves users where they are who went back before the step was saved', async () => {
  const { getPath } = await enter(status(1));
  act(() => router.push('/tree/select-property'));
  await settle();
  // Taken while the step's screen is open, because its hasGoneBack belongs to that screen. After
  // going back, `navigation` may hold the functions of the resume screen.
  const { completeStep } = navigation;
  act(() => router.back());
  await settle();
  expect(getPath()).toBe('/tree/resume');

  await act(() => completeStep('SELECT_PROPERTY'));
  await settle();
  expect(getPath()).toBe('/tree/resume');
  // Staying put does not lose the completion: the step is marked in the cache all the same.
  expect(navigation.getOnboardingStepStatus('SELECT_PROPERTY')).toBe('COMPLETE');
});

it('reports the steps that the user passes over', async () => {
  const { getPath } = await enter(status(0));
  // By now the server has SELECT_PROPERTY complete too, which the app learns from the read that
  // completeStep starts with.
  serve({ steps: [...status(2).steps!] });
  await act(() => navigation.completeStep('CREATE_ACCOUNT'));
  await settle();
  expect(getPath()).toBe('/tree/credit-check');
  const event = 'user_flow_step_completed';
  // Only the step that the user never completed here carries `skipped`.
  expect(mockLogEvent.mock.calls).toEqual([
    [event, { step: 'CREATE_ACCOUNT', flow: 'onboarding' }],
    [event, { step: 'SELECT_PROPERTY', flow: 'onboarding', skipped: true }],
  ]);
});

it('sends users back from a step that they have not reached', async () => {
  const { getPath } = await enter(status(0));
  // CREDIT_CHECK has index 2 and the first unfinished step index 0, so the guard finds it ahead
  // and resumes.
  act(() => router.push('/tree/credit-check'));
  await settle();
  expect(getPath()).toBe('/tree/create-account');
});

it('asks for the account anew when no step is left', async () => {
  await enter(status(2));
  const queryKey = getGetAccountQueryKey({ categoryType: 'SPLIT_RENT' });
  // The entry has to exist first, since invalidation marks only what is cached.
  queryClient.setQueryData(queryKey, {});
  await act(() => navigation.completeStep('CREDIT_CHECK'));
  expect(queryClient.getQueryState(queryKey)?.isInvalidated).toBe(true);
});
