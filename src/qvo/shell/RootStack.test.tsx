/*
 * Checks which screen the user lands on after the root stack has gone away and come back. A small
 * store plays the part of the navigation flow and the signed-in user; changing it re-renders the
 * real RootStack and AppLoadingProvider, since the mocked hooks subscribe to it. The tests open
 * the app at home, push a screen, walk the store through a series of flows and then compare the
 * path.
 */
import { act } from '@testing-library/react-native';
import { Stack } from 'expo-router';
import { renderRouter } from 'expo-router/testing-library';
import { create } from 'zustand';

import { useForcedNavigationFlow } from '@qvo/navigation/ForcedNavigationFlowProvider';
import { router } from '@qvo/navigation/router';
import { NavigationFlow } from '@qvo/navigation/types';
import { useAuthentication } from '@qvo/providers/authentication/AuthenticationContext';

import AppLoadingProvider from './loading/AppLoadingProvider';
import { RootStack } from './RootStack';

jest.mock('@qvo/navigation/ForcedNavigationFlowProvider', () => ({
  useForcedNavigationFlow: jest.fn(),
}));
jest.mock('@qvo/providers/authentication/AuthenticationContext', () => ({
  useAuthentication: jest.fn(),
}));
jest.mock('@qvo/experimentation', () => ({ useExperimentation: () => ({ isInitialized: true }) }));
jest.mock('@qvo/providers/authentication/useSessionManagement', () => ({
  useSessionManagement: () => {},
}));
jest.mock('@qvo/shell/updates/useUpdateCheck', () => ({ useUpdateCheck: () => {} }));
jest.mock('./loading/useOrvaFonts', () => ({ useOrvaFonts: () => ({ isLoaded: true }) }));

const Screen = () => null;
/**
 * Each name is a root-level route with an empty screen, so the stack finds a match for the screens
 * it lists by name.
 */
const routes = [
  ...['auth', 'flows', 'onboarding', 'bills-onboarding', 'iv-suspension', 'dev', 'error'],
  ...['congrats', 'app-redirect', 'move-in', 'refer-a-friend', 'payments/make-payment'],
];

/** What the providers above the screens tell. */
const useNow = create(() => ({
  flow: NavigationFlow.HOME as NavigationFlow | null,
  user: { id: 'anna', phone: null, isNewUser: false },
}));
/**
 * Replaces flow and user together, so a call without an id means the same user, anna, is still
 * signed in.
 */
const become = (flow: NavigationFlow | null, id = 'anna') =>
  act(() => useNow.setState({ flow, user: { id, phone: null, isNewUser: false } }));

/** Opens the app at home. */
function openApp() {
  const app = renderRouter({
    _layout: () => (
      <AppLoadingProvider>
        <RootStack />
      </AppLoadingProvider>
    ),
    '(tabs)/_layout': () => <Stack />,
    '(tabs)/index': Screen,
    '(tabs)/settings/property': Screen,
    ...Object.fromEntries(routes.map((route) => [route, Screen])),
  });
  return {
    go: (navigate: () => void) => act(navigate),
    getPath: () => app.getPathnameWithParams(),
  };
}

beforeEach(() => {
  jest.useFakeTimers();
  // Both mocks read the store as hooks, so a later call of become re-renders the components that
  // use them. Fixed return values would leave those showing the first flow.
  jest.mocked(useForcedNavigationFlow).mockImplementation(() => useNow(({ flow }) => flow));
  jest.mocked(useAuthentication).mockImplementation(() => useNow());
  become(NavigationFlow.HOME);
});

// One path lies inside a tab and the other on the root stack, and both carry a query, so losing
// the parameters fails the test too.
it.each(['/settings/property?from=relink', '/payments/make-payment?id=3'])(
  'brings the user back to %s, above home',
  (path) => {
    const { go, getPath } = openApp();
    go(() => router.push(path));

    // ReturnToScreen reopens a place at most once per mount, so the flow must pass through null,
    // which takes the stack down, before HOME can bring the screen back.
    become(null);
    become(NavigationFlow.HOME);
    expect(getPath()).toBe(path);
    go(() => router.back());
    expect(getPath()).toBe('/');
  },
);

// In the first case the stored place belongs to anna while bert is signed in, so the ids differ
// and nothing is reopened. In the second the stack is mounted with the ERROR flow, which
// overwrites the stored place with undefined, so the later HOME has nothing to return to.
it.each<[string, Parameters<typeof become>[]]>([
  ['another user', [[null], [NavigationFlow.HOME, 'bert']]],
  ['a user who was led elsewhere', [[null], [NavigationFlow.ERROR], [null], [NavigationFlow.HOME]]],
])('starts at home for %s', (_, changes) => {
  const { go, getPath } = openApp();
  go(() => router.push('/payments/make-payment'));
  changes.forEach((now) => become(...now));
  expect(getPath()).toBe('/');
});

it('opens what was asked for in the meantime above the screen that was open', () => {
  const { go, getPath } = openApp();
  go(() => router.push('/payments/make-payment'));
  become(null);
  go(() => router.push('/settings/property'));
  become(NavigationFlow.HOME);
  expect(getPath()).toBe('/settings/property');
  go(() => router.back());
  expect(getPath()).toBe('/payments/make-payment');
});
