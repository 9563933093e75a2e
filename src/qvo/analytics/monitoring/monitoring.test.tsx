/*
 * Renders the provider tree with mocked flags and routes and compares the Datadog calls that were
 * recorded. The first test follows one app through unknown flags, known flags and flags that
 * disappear again. Recorded calls pile up in a shared list, so it is emptied where earlier calls
 * would spoil an exact comparison.
 */
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { getLogger } from '@qvo/utils/logger';

import { clearRecordedCalls, recordedCalls } from '../recorder';
import { getDatadogRumSampleRate } from './datadogFeatureFlags';
import { DatadogMonitoring } from './DatadogMonitoring';
import { OrvaDatadogProvider } from './OrvaDatadogProvider';
import { SessionReplayMaskAll } from './SessionReplayMaskAll';

const RUM = 'datadog-rum';
const REPLAY = 'datadog-session-replay';

/**
 * The mocked hook reads these on each call, so changing them and rendering again is enough to
 * imitate new flags.
 */
let mockFlags: Record<string, object> = {};
let mockIsInitialized = false;
jest.mock('@qvo/experimentation', () => ({
  AmplitudeFeatureFlag: { DatadogRum: RUM, DatadogSessionReplay: REPLAY },
  useExperimentation: () => ({
    isInitialized: mockIsInitialized,
    // A flag is on when its key exists, and the value under that key serves as its payload.
    isFeatureFlagEnabled: (flag: string) => flag in mockFlags,
    getFeatureFlagPayload: (flag: string) => mockFlags[flag],
  }),
}));
jest.mock('expo-router', () => ({
  usePathname: () => '/flows/split-rent/create-account',
  useSegments: () => ['flows', 'split-rent', '(create-account)', 'create-account'],
}));

const calls = () => recordedCalls('datadog').map(({ call, args }) => [call, ...args]);

const App = () => (
  <OrvaDatadogProvider>
    <SessionReplayMaskAll testID="mask">
      <Text>1234</Text>
    </SessionReplayMaskAll>
  </OrvaDatadogProvider>
);

it('starts once the flags are known, and masks as long as a replay may run', () => {
  // Logged before monitoring runs; the line is expected further down, right after 'start'.
  getLogger('early').warn('before monitoring runs');
  const { rerender } = render(<App />);
  expect(calls()).toEqual([
    [
      'startView',
      'flows/split-rent/(create-account)/create-account',
      '/flows/split-rent/create-account',
    ],
  ]);
  expect(screen.queryByTestId('mask')).toBeNull();

  clearRecordedCalls();
  mockIsInitialized = true;
  mockFlags = { [RUM]: { sampleRate: 25 }, [REPLAY]: {} };
  rerender(<App />);
  // With the flags gone, the held sample rate prevents a second start, and the mask must stay
  // because the replay has already begun.
  mockFlags = {};
  rerender(<App />);

  expect(calls()).toEqual([
    ['start', 25],
    ['log', 'warn', '[early] before monitoring runs', {}],
    ['enableSessionReplay', 100],
  ]);
  expect(screen.getByTestId('mask')).toHaveTextContent('1234');
});

// Both ends of the range are valid, so 0 stays 0 instead of falling back to 1.
it.each([
  [25, 25],
  [0, 0],
  [100, 100],
  [100.5, 1],
  [-1, 1],
  [NaN, 1],
  ['25', 1],
  [undefined, 1],
])('takes the sample rate %p for %p', (value, rate) => {
  expect(getDatadogRumSampleRate(value)).toBe(rate);
});

it('sends the beginning of an error with its line', () => {
  clearRecordedCalls();
  const error = new TypeError('broken');
  // Longer than the limit of 500, so the expected stack shows where it is cut.
  error.stack = 'x'.repeat(2000);

  DatadogMonitoring.error('failed', { errorName: 'other', step: 1 }, error);

  expect(calls()).toEqual([
    [
      'log',
      'error',
      'failed',
      { step: 1, errorMessage: 'broken', errorStack: 'x'.repeat(500), errorName: 'TypeError' },
    ],
  ]);
});
