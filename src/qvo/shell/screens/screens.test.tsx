/*
 * Runs the shell's screens in an in-memory expo-router with their real layouts, replacing
 * analytics, the link opener, the help menu parts and the flow decision. Tests steer the app
 * through two shared variables, the current flow and a queue of account fetches, and read logged
 * events from a third. beforeEach resets all of these, so a test sets its own values before it
 * calls open.
 */
import { QueryClient, QueryClientProvider, useQuery } from '@tanstack/react-query';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Redirect, Stack } from 'expo-router';
import { renderRouter } from 'expo-router/testing-library';
import { Text } from 'react-native';

import '@qvo/locales/i18n';
import { openLink } from '@qvo/services/linkOpener/linkOpener';

import { AppRedirectLayout, AppRedirectScreen } from './AppRedirect';
import { ErrorLayout } from './BlockingFlowLayout';
import { ErrorScreen } from './ErrorScreen';
import { ForceUpgradePage } from './ForceUpgradePage';
import { HealthcheckScreen } from './HealthcheckScreen';
import { NotFoundPage } from './NotFoundPage';

/**
 * The mock prefix is required: jest lifts jest.mock calls above the imports and rejects factories
 * that use outer variables without it.
 */
const mockLogged: unknown[] = [];
jest.mock('@qvo/analytics/AnalyticsProvider', () => ({
  useAnalytics: () => ({
    logEvent: async (event: unknown) => mockLogged.push(event),
    logScreenView: async (...view: unknown[]) => mockLogged.push(view),
  }),
}));
jest.mock('@qvo/features/help/MenuModal', () => ({ MenuModal: () => null }));
jest.mock('@qvo/features/help/HelpCenterOption', () => ({}));
jest.mock('@qvo/features/help/LogoutOption', () => ({}));
jest.mock('@qvo/services/linkOpener/linkOpener', () => ({ openLink: jest.fn(async () => false) }));

let mockFlow = 'error';
// Stands in for the real flow decision: children render when the container's flow equals mockFlow,
// and anyone else is sent to the index route.
jest.mock('@qvo/navigation/ForceRedirectContainer', () => ({
  ForceRedirectContainer: ({
    ifUserShouldNotBeIn,
    children,
  }: {
    ifUserShouldNotBeIn: string;
    children: object;
  }) => (ifUserShouldNotBeIn === mockFlow ? children : <MockRedirect href="/" />),
}));
const MockRedirect = Redirect;

let fetches: (() => Promise<string>)[] = [];
/**
 * Retries are off so that one failed fetch uses up one entry of the queue; the default retries
 * would consume the following ones.
 */
const queryClient = new QueryClient({ defaultOptions: { queries: { retry: false } } });

function Layout() {
  return (
    <QueryClientProvider client={queryClient}>
      <Account />
      <Stack screenOptions={{ headerShown: false }} />
    </QueryClientProvider>
  );
}

function Account() {
  // Gives the cache one active query, without which resetting on the error page would have nothing
  // to fetch. Each run takes the next function off the queue, so a test must queue as many as it
  // expects.
  useQuery({ queryKey: ['account'], queryFn: () => fetches.shift()!() });
  return null;
}

const open = (initialUrl: string) =>
  renderRouter(
    {
      _layout: Layout,
      index: () => <Text>home</Text>,
      '+not-found': NotFoundPage,
      'error/_layout': ErrorLayout,
      'error/index': ErrorScreen,
      'force-upgrade/index': ForceUpgradePage,
      healthcheck: HealthcheckScreen,
      'app-redirect/_layout': AppRedirectLayout,
      'app-redirect/index': AppRedirectScreen,
      'app-redirect/[...path]': AppRedirectScreen,
    },
    { initialUrl },
  );

beforeEach(() => {
  // Emptied in place because the analytics mock holds on to this same array.
  mockLogged.length = 0;
  mockFlow = 'error';
  queryClient.clear();
  fetches = [async () => 'account'];
});

// The empty log proves that the redirect happens without the not-found page ever mounting and
// reporting a view.
it('opens the screen that a marketing link stands for', () => {
  mockFlow = 'home';
  open('/home?utm_source=mail');
  expect(screen.getByText('home')).toBeTruthy();
  expect(mockLogged).toEqual([]);
});

it('leads home from an unknown address, and logs it without its query', () => {
  open('/no/such/page?token=secret');
  expect(screen.getByText('404\nPage not found')).toBeTruthy();
  fireEvent.press(screen.getByTestId('header-back-button'));
  expect(screen.getByText('home')).toBeTruthy();
  // The address was the first entry in the history, so can_go_back is false and the button falls
  // back to home. The path is logged without the token.
  expect(mockLogged).toEqual([
    ['screen_not_found', { path: '/no/such/page' }],
    { event: 'not_found_back_button_clicked', properties: { can_go_back: false } },
  ]);
});

it('fetches everything again from the error page, as often as the user asks', async () => {
  let answer = (_: string) => {};
  const fail = async () => {
    throw new Error('offline');
  };
  // The first failure belongs to opening the page and the second to the first retry. The second
  // retry gets a promise that stays pending until answer is called, which makes the loading state
  // observable.
  fetches = [fail, fail, () => new Promise((resolve) => (answer = resolve))];
  open('/error');
  const retry = () => act(async () => fireEvent.press(screen.getByTestId('try-again-button')));
  await retry();
  expect(screen.getByText('Try again')).toBeTruthy();

  await retry();
  // The label is gone while the button is loading, and returns once the reset has settled.
  expect(screen.queryByText('Try again')).toBeNull();
  await act(async () => answer('account'));
  expect(queryClient.getQueryData(['account'])).toBe('account');
  expect(screen.getByText('Try again')).toBeTruthy();
});

it.each(['/error', '/app-redirect', '/app-redirect/pay', '/force-upgrade'])(
  'leads from %s whoever belongs elsewhere',
  (url) => {
    // Matches no container's flow, so the error and upgrade pages redirect. The app-redirect
    // layout leads home whatever the flow is.
    mockFlow = 'home';
    open(url);
    expect(screen.getByText('home')).toBeTruthy();
  },
);

it('asks for the update in the store', () => {
  mockFlow = 'force-upgrade';
  open('/force-upgrade');
  fireEvent.press(screen.getByText('Update app'));
  expect(mockLogged).toEqual(['update_required_update_app_clicked']);
  expect(openLink).toHaveBeenCalledWith(expect.stringContaining('com.orva.app'));
});

it('tells of a build that names nothing', () => {
  open('/healthcheck');
  // The test build sets none of the three values, so the screen shows two dashes and one Unknown.
  expect(screen.getAllByText(/^(-|Unknown)$/)).toHaveLength(3);
});
