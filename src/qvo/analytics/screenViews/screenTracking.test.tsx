/*
 * Checks screen tracking end to end by running a small in-memory expo-router app with the real
 * trackers and path map, and only the analytics hook replaced. Each navigation case opens the app
 * at a URL, moves through routes inside act, and compares the recorded views with the expected
 * events. The mocks are shared by the whole module and cleared before each test. The last table
 * skips rendering and checks the path-to-name lookup directly.
 */
import { act } from '@testing-library/react-native';
import { router, Slot } from 'expo-router';
import { renderRouter } from 'expo-router/testing-library';

import { RouterScreenTracking } from './RouterScreenTracking';
import { getAnalyticsScreenViewEventNameForPath } from './screenViewEventName';
import { SplitRentAnalyticsScreenTracking } from './SplitRentAnalyticsScreenTracking';

/**
 * Both mocks return the same { event, properties } shape: logScreenView wraps its two arguments,
 * and logEvent passes through an event that already has it. That lets the tests compare views
 * without caring which method logged them.
 */
const mockAnalytics = {
  logScreenView: jest.fn((event: string, properties: object) => ({ event, properties })),
  logEvent: jest.fn((event: object) => event),
};
// Jest hoists this call above the imports and lets the factory refer to an outer variable only
// because its name starts with "mock". The object is read when the hook is called, by which time
// it has been initialised.
jest.mock('../useAnalytics', () => ({ useAnalytics: () => mockAnalytics }));

/**
 * Joins the results of the two mocks, with all logScreenView results ahead of all logEvent
 * results. The order is chronological within one mock but not across both, so a test that mixes
 * them has to expect this grouping.
 */
const views = () =>
  [...mockAnalytics.logScreenView.mock.results, ...mockAnalytics.logEvent.mock.results].map(
    ({ value }) => value,
  );

const Screen = () => null;

/**
 * Mounts the app at the given URL. The keys are route file paths, so a group such as (step-up)
 * takes part in routing but not in the URL: "/reapply/rent-amount" opens
 * 'reapply/(step-up)/rent-amount'.
 */
function openApp(initialUrl: string) {
  renderRouter(
    {
      // This layout wraps the split-rent layout too, so below flows/split-rent both trackers are
      // mounted at once. A view logged by both would show up twice in views().
      _layout: () => (
        <>
          <RouterScreenTracking />
          <Slot />
        </>
      ),
      index: Screen,
      welcome: Screen,
      settings: Screen,
      'payments/add-funds': Screen,
      'reapply/(step-up)/rent-amount': Screen,
      'flows/split-rent/_layout': () => (
        <>
          <SplitRentAnalyticsScreenTracking />
          <Slot />
        </>
      ),
      'flows/split-rent/rent-amount': Screen,
    },
    { initialUrl },
  );
}

// Clears the recorded calls and results but keeps the implementations given to jest.fn, which
// views() depends on for its values.
beforeEach(() => jest.clearAllMocks());

it('logs each arrival once, some with the screen before', () => {
  openApp('/');
  act(() => router.push('/payments/add-funds'));
  // Changes only the query parameters and leaves the path as it is, so this must not count as a
  // new arrival. The expected list therefore has three views for four navigation steps, counting
  // the opening one.
  act(() => router.setParams({ amount: '5' }));
  act(() => router.push('/settings'));

  // Home has no previous screen because the app has just opened, add-funds names home, and
  // settings is not among the screens that report one.
  expect(views()).toEqual([
    { event: 'screen_home_viewed', properties: { path: '/' } },
    {
      event: 'screen_add_funds_viewed',
      properties: { path: '/payments/add-funds', previous_screen: 'screen_home_viewed' },
    },
    { event: 'screen_settings', properties: { path: '/settings' } },
  ]);
});

it('takes a screen that reports itself for the last one', () => {
  openApp('/');
  act(() => router.push('/welcome'));
  act(() => router.push('/'));

  // The second home view has no previous_screen, although home is a screen that reports one.
  // Welcome maps to null and so has no name to pass on, and it still replaces the first home as
  // the last screen. Had it been skipped, the second view would name "screen_home_viewed".
  const home = { event: 'screen_home_viewed', properties: { path: '/' } };
  expect(views()).toEqual([home, home]);
});

// In the first row the URL alone does not settle the flow; the (step-up) group of the matched
// route does. In the second row the name comes from the onboarding entry that was copied under the
// split-rent root.
it.each([
  ['/reapply/rent-amount', 'screen_step_up_rent_amount'],
  ['/flows/split-rent/rent-amount', 'screen_rent_amount'],
])('tells the flow of a screen that several flows share: %s', (path, event) => {
  openApp(path);

  // Exactly one event is expected, so on the split-rent path the root tracker has to stay silent
  // while the nested one logs. The path property is the plain URL path, without the route group
  // that chose the event.
  expect(views()).toEqual([{ event, properties: { path } }]);
});

// The lookup gets the path as a bare string, so without its group "/reapply/rent-amount" matches
// nothing, unlike in the rendered case above. The last two rows reach undefined in different ways:
// "/welcome" is listed as null, and "/dev" is not listed.
it.each([
  ['/auth/phone', 'screen_signin_phone_number'],
  ['/payments/card-info', 'card_info_screen_viewed'],
  ['/reapply/(reapply)/rent-amount', 'screen_reapply_rent_amount'],
  ['/reapply/rent-amount', undefined],
  ['/welcome', undefined],
  ['/dev', undefined],
])('names the screen view of %s', (path, event) => {
  expect(getAnalyticsScreenViewEventNameForPath(path)).toBe(event);
});
