/*
 * Checks the arguments of the launch and both outcomes, replacing the entry in `NativeModules`
 * before each capture.
 */
import { NativeModules } from 'react-native';

import { captureIdentityDocument } from './identityDocuments.native';

jest.mock('@qvo/config/buildConfig', () => ({ buildConfig: { SOCURE_SDK_KEY: 'key-1' } }));

const handlers = { onSuccess: jest.fn(), onError: jest.fn() };
// The tests share these handlers, so calls counted in one would carry over to the next.
beforeEach(() => jest.clearAllMocks());

it('hands the token of the verification to the SDK', () => {
  // Reports success synchronously, which lets the test check the handlers right after the capture.
  const launchSocureDocV = jest.fn((_token, _key, _isGov, onSuccess: () => void) => onSuccess());
  NativeModules.SocureDocVReactNative = { launchSocureDocV };
  captureIdentityDocument('docv-1', handlers);
  expect(launchSocureDocV.mock.lastCall?.slice(0, 3)).toEqual(['docv-1', 'key-1', false]);
  expect(handlers.onSuccess).toHaveBeenCalledTimes(1);
  expect(handlers.onError).not.toHaveBeenCalled();
});

it('reports an error in a build without the SDK', () => {
  NativeModules.SocureDocVReactNative = undefined;
  captureIdentityDocument('docv-1', handlers);
  expect(handlers.onError).toHaveBeenCalledTimes(1);
});
