/*
 * Checks the parameter limit and the dropping of refused events against a mocked SDK.
 */
import { logEvent } from '@react-native-firebase/analytics';

import { firebaseAnalytics } from './firebaseAnalytics.native';

jest.mock('@react-native-firebase/analytics', () => ({
  getAnalytics: () => 'analytics',
  logEvent: jest.fn(),
}));

it('sends no more parameters than the service takes, and drops a name that it refuses', async () => {
  const parameters = Object.fromEntries(Array.from({ length: 30 }, (_, index) => [index, index]));
  await firebaseAnalytics.logEvent('home_clicked', parameters);
  // The SDK takes the parameters as its third argument, after the analytics instance and the name.
  expect(Object.keys(jest.mocked(logEvent).mock.calls[0]![2]!)).toHaveLength(25);

  // This throws synchronously instead of rejecting, and the service must still resolve.
  jest.mocked(logEvent).mockImplementation(() => {
    throw new Error('reserved prefix');
  });
  await expect(firebaseAnalytics.logEvent('google_search')).resolves.toBeUndefined();
});
