/*
 * Drives the two welcome screens through their rendered output and checks the logged events, the
 * path reached and the flags kept in storage. Analytics, experiments and the window size are
 * mocked, while the router and the persistent storage are imported as they are. openApp mounts the
 * carousel page at /welcome beside an empty auth/phone route and lets pending work finish before a
 * test acts. The call log and the bills flag are reset before each test, because both would
 * otherwise carry over.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Stack } from 'expo-router';
import { renderRouter } from 'expo-router/testing-library';

import '@qvo/locales/i18n';
import { router } from '@qvo/navigation/router';
import { BillsListingUserProvider } from '@qvo/stores/BillsListingUserProvider';
import { PersistKey } from '@qvo/utils/storage/persistKeys';
import { persistentStorage } from '@qvo/utils/storage/persistentStorage';

import { WelcomeScreen } from './WelcomeScreen';
import { WelcomeSingleScreen } from './WelcomeSingleScreen';

/**
 * Jest lifts the mock factories above this line and lets them use only outer variables whose names
 * start with mock. The arrow function reads it when the hook is called, by which time it is set.
 */
const mockLogEvent = jest.fn();
jest.mock('@qvo/analytics/AnalyticsProvider', () => ({
  useAnalytics: () => ({ logEvent: mockLogEvent }),
}));
jest.mock('@qvo/experimentation', () => ({
  useBrightPurpleButtonsExperiment: () => ({ isBrightPurpleEnabled: false }),
  useExperiment: () => undefined,
}));

/**
 * Has to equal the width in the mock below, which cannot refer to this name.
 */
const WIDTH = 400;
jest.mock('react-native/Libraries/Utilities/useWindowDimensions', () => ({
  default: () => ({ width: 400, height: 800, fontScale: 1, scale: 2 }),
}));

/**
 * An empty async act lets pending promises and the state updates they cause finish.
 */
const settle = () => act(async () => {});

async function openApp() {
  const app = renderRouter(
    {
      _layout: () => (
        <BillsListingUserProvider>
          <Stack />
        </BillsListingUserProvider>
      ),
      welcome: WelcomeScreen,
      'auth/phone': () => null,
    },
    { initialUrl: '/welcome' },
  );
  await settle();
  return app;
}

beforeEach(async () => {
  mockLogEvent.mockClear();
  await persistentStorage.removeItem(PersistKey.BILLS_LISTING_USER);
});

it('says with each press which slide had come to rest', async () => {
  const app = await openApp();
  const pager = screen.getByTestId('carousel');
  const scrollTo = (x: number) =>
    fireEvent.scroll(pager, { nativeEvent: { contentOffset: { x, y: 0 } } });
  // Offset 800 is slide 2 counted from 0. Offset 560 then lies between slides 1 and 2, nearer to
  // 1, yet the event must still name slide 2.
  scrollTo(2 * WIDTH);
  scrollTo(1.4 * WIDTH);

  fireEvent.press(screen.getByTestId('welcome-create-account'));
  expect(mockLogEvent).toHaveBeenLastCalledWith({
    event: 'welcome_create_account_clicked',
    properties: { screen_context: 'carousel_slide_2' },
  });
  expect(app.getPathname()).toBe('/auth/phone');
});

it('logs a view each time the page is seen', async () => {
  await openApp();
  const view = { event: 'screen_welcome_carousel', properties: { path: '/welcome' } };
  expect(mockLogEvent.mock.calls).toEqual([[view]]);
  fireEvent.press(screen.getByTestId('welcome-log-in'));
  act(() => router.back());
  // Skips the first view and the event of the press, leaving what was logged on the way back.
  expect(mockLogEvent.mock.calls.slice(2)).toEqual([[view]]);
});

it('sends those who come for household bills straight to the sign-in', async () => {
  // Stored before the app is rendered, since beforeEach has just removed it.
  await persistentStorage.setItem(PersistKey.BILLS_LISTING_USER, 'true');
  const app = await openApp();
  expect(app.getPathname()).toBe('/auth/phone');
});

// Amounts are in cents: 5000 shows as $50 without decimals, 2550 as $25.50, and null selects a
// wording without an amount.
it.each([
  [5000, /Get \$50 in rent credit/],
  [2550, /Get \$25\.50 in rent credit/],
  [null, /your friend has recommended Orva/],
])('greets a friend with a credit of %s cents', async (referralAmount, text) => {
  render(<WelcomeSingleScreen referralInformation={{ referralAmount }} screenContext="referee" />);
  await settle();
  expect(screen.getByText(text)).toBeTruthy();
});

it('remembers that a friend has accepted the terms of the referral', async () => {
  const app = renderRouter({
    index: () => <WelcomeSingleScreen screenContext="referee" />,
    'auth/phone': () => null,
  });
  fireEvent.press(screen.getByTestId('welcome-single-create-account'));
  // Lets the press handler finish its asynchronous work before storage is read.
  await settle();
  expect(await persistentStorage.getItem(PersistKey.IS_REFERRAL_ACCEPTED)).toBe('true');
  expect(app.getPathname()).toBe('/auth/phone');
});
