import * as sdk from '@socure-inc/docv-react-native';

import { captureIdentityDocument } from './identityDocuments.native';

jest.mock('@qvo/config/buildConfig', () => ({ buildConfig: { SOCURE_SDK_KEY: 'key-1' } }));
// Jest does not find the package, which only names its file for the phone.
jest.mock('@socure-inc/docv-react-native', () => ({ __esModule: true }), { virtual: true });

const handlers = { onSuccess: jest.fn(), onError: jest.fn() };
const use = (launch: unknown) => Object.assign(sdk, { launchSocureDocV: launch });
beforeEach(() => jest.clearAllMocks());

it('hands the token of the verification to the SDK', () => {
  const calls: unknown[][] = [];
  use((token: string, key: string, isGov: boolean, onSuccess: () => void, _: () => void) => {
    calls.push([token, key, isGov]);
    onSuccess();
  });
  captureIdentityDocument('docv-1', handlers);
  expect(calls).toEqual([['docv-1', 'key-1', false]]);
  expect(handlers.onSuccess).toHaveBeenCalledTimes(1);
  expect(handlers.onError).not.toHaveBeenCalled();
});

it('fails openly with an SDK that would take the token for something else', () => {
  const isLaunched = jest.fn();
  use((_key: string, _flow: string, _onSuccess: unknown, _onError: unknown) => isLaunched());
  captureIdentityDocument('docv-1', handlers);
  expect(isLaunched).not.toHaveBeenCalled();
  expect(handlers.onError).toHaveBeenCalledTimes(1);
});
