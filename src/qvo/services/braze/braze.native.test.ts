/*
 * Loads the native messaging services with SDK modules that throw on import, and checks which of
 * their calls let that failure out.
 */
import { iterable } from '../iterable/iterable.native';
import { braze } from './braze.native';

jest.mock('@qvo/config/buildConfig', () => ({
  buildConfig: { BRAZE: { androidApiKey: 'key' }, ITERABLE: { nativeApiKey: 'key' } },
}));
jest.mock('@braze/react-native-sdk', () => {
  throw new Error('The native module is missing');
});
jest.mock('@iterable/react-native-sdk', () => {
  throw new Error('The native module is missing');
});

it('reports a broken messaging SDK from initialize only, so sign-out and the app go on', async () => {
  expect(() => braze.initialize('key', 'endpoint')).toThrow();
  expect(() => {
    braze.disableSDK();
    braze.addListener('pushNotificationEvent', () => {}).remove();
    iterable.setEmail(null);
  }).not.toThrow();
  await expect(iterable.initialize('key', {} as never)).rejects.toThrow();
});
