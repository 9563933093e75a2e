/*
 * Checks which function gets an event as others come and go, and how often a missing one is
 * reported. Both tests share the delegate's module state, so the first one has to end with nothing
 * registered.
 */
import { logToDatadog } from '@qvo/services/monitoringLog/monitoringLog';

import { LDTrackDelegate } from './LDTrackDelegate';

jest.mock('@qvo/services/monitoringLog/monitoringLog', () => ({ logToDatadog: jest.fn() }));

it('gives the events back to the earlier service when a later one goes', () => {
  const earlier = jest.fn();
  const later = jest.fn();
  LDTrackDelegate.register(earlier);
  LDTrackDelegate.register(later);

  LDTrackDelegate.track('first');
  LDTrackDelegate.unregister(later);
  LDTrackDelegate.track('second');

  expect(later.mock.calls).toEqual([['first', undefined]]);
  expect(earlier.mock.calls).toEqual([['second', undefined]]);
  LDTrackDelegate.unregister(earlier);
  expect(LDTrackDelegate.isRegistered()).toBe(false);
});

it('warns once about a burst of events that nobody takes', () => {
  // The second register in the test above also logs a warning, which would otherwise be counted
  // here.
  jest.mocked(logToDatadog).mockClear();

  // The first event sets the flag that silences the next two: three events, one warning.
  ['a', 'b', 'c'].forEach((event) => LDTrackDelegate.track(event));

  expect(logToDatadog).toHaveBeenCalledTimes(1);
});
