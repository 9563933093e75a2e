/*
 * Tests the header buttons in a small router with mocked hooks. `open` builds a stack with the
 * header under test and visits the given paths; the tests then press a button and check the path
 * reached and the event logged. The last test renders the account header alone and checks what
 * signing out records. Mocked modules share their state through the `mock` variables below.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Stack } from 'expo-router';
import { renderRouter } from 'expo-router/testing-library';
import type { ReactNode } from 'react';

import '@qvo/locales/i18n';
import { router } from '@qvo/navigation/router';
import { logout } from '@qvo/providers/authentication/utils';

import { AccountHeader } from './AccountHeader';
import { renderCloseHeader } from './renderCloseHeader';
import { renderDefaultBackHeader } from './renderDefaultBackHeader';

/**
 * Jest lifts `jest.mock` calls above the imports and lets their factories refer to outer variables
 * only if the names begin with `mock`. These are read when the hook runs, by which time they are
 * assigned.
 */
const mockLogEvent = jest.fn();
jest.mock('@qvo/analytics/AnalyticsProvider', () => ({
  useAnalytics: () => ({ logEvent: mockLogEvent }),
}));

const mockSetHasLoggedIn = jest.fn();
/**
 * Must be set before rendering, as the mocked hook spreads it into its result.
 */
let mockLoan: { isFullyPaid: boolean; userHasLoggedInPreviously: boolean };
jest.mock('@qvo/providers/api/hooks/useFullyPaidStatusForStepUp', () => ({
  useFullyPaidStatusForStepUp: () => ({
    isReady: true,
    ...mockLoan,
    setUserHasLoggedInPreviously: mockSetHasLoggedIn,
  }),
}));
jest.mock('@qvo/experimentation', () => ({
  useBrightPurpleButtonsExperiment: () => ({ isBrightPurpleEnabled: false }),
}));
jest.mock('@qvo/providers/api/hooks/useAccount', () => ({ useAccount: () => ({}) }));
jest.mock('@qvo/providers/authentication/utils', () => ({ logout: jest.fn() }));

// Forgets recorded calls, so the counts in one test do not include those of another.
beforeEach(() => jest.clearAllMocks());

type HeaderLeft = (props: { canGoBack?: boolean }) => ReactNode;

/** Opens the pages one after the other, all of them in one stack under a header. */
function open(headerLeft: HeaderLeft, ...[first, ...further]: string[]) {
  const Page = () => null;
  const app = renderRouter(
    {
      // Hides the outer stack's header, leaving the one of the settings stack to be tested.
      _layout: () => <Stack screenOptions={{ headerShown: false }} />,
      index: Page,
      'settings/_layout': () => <Stack screenOptions={{ headerLeft }} />,
      'settings/index': Page,
      'settings/privacy': Page,
      'settings/notifications': Page,
    },
    { initialUrl: first },
  );
  // Pushed one at a time, so that they build up a history; the first path is the initial URL and
  // has none before it.
  further.forEach((path) => act(() => router.push(path)));
  return app;
}

const back = { event: 'header_back_button_clicked', properties: {} };
/**
 * Earlier screens of a stack stay mounted with their buttons, so the last match is the one on top.
 */
const press = (testID: string) => fireEvent.press(screen.getAllByTestId(testID).at(-1)!);

// The third case shows that `onClose` alone does not bring up a button: there must be a way out
// first.
it.each<[string, HeaderLeft]>([
  ['nothing to go back to', renderDefaultBackHeader],
  ['a layout that forbids it', () => renderDefaultBackHeader({ canGoBack: false })],
  ['nothing to close', () => renderCloseHeader({ onClose: jest.fn() })],
])('shows no button with %s', (_, headerLeft) => {
  open(headerLeft, '/settings');
  expect(screen.queryByRole('button')).toBeNull();
});

// History inside the settings stack wins over `dismissToScreen`, as the second case shows. In the
// third, privacy is the first screen of that stack, so Back leads to `/settings` and not to `/`.
it.each([
  [['/settings', '/settings/privacy'], '/settings'],
  [['/settings/notifications', '/settings/privacy'], '/settings/notifications'],
  [['/', '/settings/privacy'], '/settings'],
  [['/settings/privacy'], '/settings'],
])('leads back from the last of %j to %s', (paths, expected) => {
  const app = open(
    () => renderDefaultBackHeader({ canGoBack: true, dismissToScreen: '/settings' }),
    ...paths,
  );
  press('header-back-button');
  expect(app.getPathname()).toBe(expected);
  expect(mockLogEvent).toHaveBeenCalledWith(back);
});

it('closes by going back, or in the way of its layout', () => {
  const app = open(renderCloseHeader, '/settings', '/settings/privacy');
  press('header-close-button');
  expect(app.getPathname()).toBe('/settings');
  expect(mockLogEvent).toHaveBeenCalledWith({ ...back, event: 'header_close_button_clicked' });

  const onClose = jest.fn();
  const dismissEvent = { event: 'agreement_dismissed' };
  open(() => renderCloseHeader({ canGoBack: true, onClose, dismissEvent }), '/settings');
  press('header-close-button');
  expect(onClose).toHaveBeenCalledTimes(1);
  // Checks the last call, because the first half of this test has already logged an event to the
  // same mock.
  expect(mockLogEvent).toHaveBeenLastCalledWith(dismissEvent);
});

// The second value lists the expected calls by their arguments: `[['true']]` is one call with
// `'true'`, `[]` is none.
it.each([
  [{ isFullyPaid: true, userHasLoggedInPreviously: false }, [['true']]],
  [{ isFullyPaid: true, userHasLoggedInPreviously: true }, []],
  [{ isFullyPaid: false, userHasLoggedInPreviously: false }, []],
])('signs out from the account settings with the loan at %j', (loan, marks) => {
  mockLoan = loan;
  renderRouter({
    _layout: () => <Stack screenOptions={{ header: () => <AccountHeader /> }} />,
    index: () => null,
  });
  // This is the test ID that the logout button carries.
  press('settings-chat');
  expect(mockSetHasLoggedIn.mock.calls).toEqual(marks);
  expect(logout).toHaveBeenCalledTimes(1);
});
