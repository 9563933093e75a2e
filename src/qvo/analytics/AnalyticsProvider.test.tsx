/*
 * Renders the provider with a mocked product and a mock addon service, then compares the calls
 * recorded for each sink. The recorded calls and the functions registered with LDTrackDelegate are
 * module state: beforeEach clears the former, while the tests that register a function remove it
 * themselves. Timers are fake throughout, so a test can look at the state before the device id is
 * known.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import AnalyticsProvider, { useAnalytics, useAnalyticsDeviceId } from './AnalyticsProvider';
import { LDTrackDelegate } from './LDTrackDelegate';
import { clearRecordedCalls, recordedCalls } from './recorder';
import type { AnalyticsService } from './types';

/**
 * The mock prefix lets the hoisted jest.mock factory refer to this object. It is changed in place,
 * because the mocked hook returns this same object.
 */
const mockProduct: { categoryType?: string } = {};
jest.mock('@qvo/providers/product/ProductProvider', () => ({ useProduct: () => mockProduct }));

const { HomeEvents, MartechOnboardingFunnelEvents } = AnalyticsV2;
const user = { id: 'user-1' };

const addon = { logEvent: jest.fn(), logScreenView: jest.fn() };

/**
 * Flattens each record to the call's name followed by its arguments, so that a whole history
 * compares with plain arrays.
 */
const callsOf = (service: string) =>
  recordedCalls(service).map(({ call, args }) => [call, ...args]);

function renderAnalytics(addonService: AnalyticsService = addon) {
  const wrapper = ({ children }: { children: ReactNode }) => (
    <AnalyticsProvider addonService={addonService}>{children}</AnalyticsProvider>
  );
  const { result } = renderHook(() => ({ analytics: useAnalytics(), ...useAnalyticsDeviceId() }), {
    wrapper,
  });
  // Returns the live result and not its current value, so that a test can read a device id that
  // arrives in a later render.
  return result;
}

beforeEach(() => {
  jest.useFakeTimers();
  clearRecordedCalls();
  addon.logEvent.mockReset();
  addon.logScreenView.mockReset();
  delete mockProduct.categoryType;
});

afterEach(() => jest.useRealTimers());

it('tells every service about an event, each in its own way', async () => {
  const track = jest.fn();
  LDTrackDelegate.register(track);
  const { analytics } = renderAnalytics().current;
  const properties = { customerId: 'c', email: 'a@b.c', phone: 'Phone: 5551234567' };
  // The email is gone and the phone is cut to its last four digits: 5551234567 becomes 4567.
  const sent = { customerId: 'c', phone: 'Phone: 4567' };

  await analytics.logEvent(MartechOnboardingFunnelEvents.PhoneVerifiedAnalyticsEvent(properties));
  await analytics.logScreenView('screen_home_viewed', { path: '/' });
  // Removed before the assertions, so that a failing one does not leave the function registered
  // for later tests.
  LDTrackDelegate.unregister(track);

  const home = ['screen_home_viewed', { path: '/' }];
  expect(callsOf('amplitude')).toEqual([
    ['track', 'phone_verified', sent],
    ['track', ...home],
  ]);
  // A screen view reaches Firebase twice, as a plain event and as its own screen view call.
  expect(callsOf('firebaseAnalytics')).toEqual([
    ['logEvent', 'phone_verified', sent],
    ['logEvent', ...home],
    [
      'logScreenView',
      { screen_name: 'screen_home_viewed', screen_class: 'screen_home_viewed', path: '/' },
    ],
  ]);
  // Singular gets the event but not the screen view.
  expect(callsOf('singular')).toEqual([['eventWithArgs', 'phone_verified', sent]]);
  expect(track.mock.calls).toEqual([['phone_verified', sent], home]);
  // The mock changes nothing itself, so the properties were already reduced when they reached it.
  // The undefined is the second argument, which the combined service passes on even when the
  // caller gave none.
  expect(addon.logEvent).toHaveBeenCalledWith(
    { event: 'phone_verified', properties: sent },
    undefined,
  );
});

it('keeps names that a service cannot take or must not see away from it', async () => {
  const track = jest.fn();
  LDTrackDelegate.register(track);
  const { analytics } = renderAnalytics().current;

  await analytics.logEvent('launchdarkly_flag_exposure');
  // Firebase takes event names of up to 40 characters, so 41 is the shortest that is too long.
  await analytics.logEvent('x'.repeat(41));
  LDTrackDelegate.unregister(track);

  // The flag exposure must not go back to LaunchDarkly, while the long name is no problem there.
  expect(track.mock.calls.map(([name]) => name)).toEqual(['x'.repeat(41)]);
  expect(callsOf('firebaseAnalytics').map(([, name]) => name)).toEqual([
    'launchdarkly_flag_exposure',
  ]);
  expect(callsOf('amplitude')).toHaveLength(2);
});

it('follows the signed-in user and keeps the first value of a timestamp', async () => {
  const { analytics } = renderAnalytics().current;

  await analytics.onUserChanged?.({ user });
  await analytics.setUserProperty?.('onboarding_started_timestamp', 'then');
  await analytics.setUserProperty?.('git_sha', 'abc');
  await analytics.onUserChanged?.({ user: null });

  // The timestamp goes through the call that sets a value once, the other property through the one
  // that overwrites.
  expect(callsOf('amplitude')).toEqual([
    ['setUserId', 'user-1'],
    ['setUserPropertyOnce', 'onboarding_started_timestamp', 'then'],
    ['setUserProperty', 'git_sha', 'abc'],
    ['setUserId', undefined],
  ]);
  // Signing out is null here but undefined for Amplitude, and neither user property is passed to
  // Firebase.
  expect(callsOf('firebaseAnalytics')).toEqual([
    ['setUserId', 'user-1'],
    ['setUserId', null],
  ]);
  expect(callsOf('singular')).toEqual([['setCustomUserId', 'user-1'], ['unsetCustomUserId']]);
});

it('lets a service that throws spoil neither the others nor a caller that does not wait', async () => {
  const failure = new Error('broken');
  const broken = {
    ...addon,
    logEvent: jest.fn(() => {
      // Thrown synchronously, before there is a promise. The async wrapper in the combined service
      // turns it into a rejection, so the other sinks are still called.
      throw failure;
    }),
  };
  const { analytics } = renderAnalytics(broken).current;

  await expect(analytics.logEvent('home_clicked')).rejects.toBe(failure);
  void analytics.logEvent(HomeEvents.HomeClickedAnalyticsEvent({}));
  // Lets the call that nobody awaits settle before the count.
  await act(async () => {});

  expect(callsOf('amplitude')).toHaveLength(2);
});

it('refuses to log outside of a provider', async () => {
  const { result } = renderHook(() => useAnalytics());

  await expect(result.current.logEvent('home_clicked')).rejects.toThrow('AnalyticsProvider');
  // Without a provider the optional method is missing, which is what FireApplicationOpenEvt tests
  // for.
  expect(result.current.setUserProperty).toBeUndefined();
});

it('publishes the device id once the client has found it', async () => {
  const result = renderAnalytics();
  // The id is held in a module variable that beforeEach does not reset, so earlier tests must
  // leave it unset.
  expect(result.current.deviceId).toBeUndefined();

  await act(() => jest.advanceTimersByTimeAsync(100));

  expect(result.current.deviceId).toBe('local-device');
});
