/*
 * Checks that the URL which Datadog's tracking passes to its native module has lost its query
 * string. A recorder takes the place of the native call and a stub that of fetch. The provider
 * then mounts, and one request shows what was recorded.
 */
import { render, waitFor } from '@testing-library/react-native';
import { NativeModules } from 'react-native';

import { datadog } from '@qvo/services/datadog/datadog';

jest.mock('expo-constants', () => ({
  __esModule: true,
  default: { expoConfig: { extra: { build: { DATADOG_CLIENT_TOKEN: 'token' } } } },
}));

it('records a request without the address that it asks about', async () => {
  const recordedUrls: string[] = [];
  NativeModules.DdRum.startResource = async (_key: string, _method: string, url: string) =>
    recordedUrls.push(url);
  globalThis.fetch = async () => new Response();
  const handleInitialized = jest.fn();
  render(<datadog.Provider sessionSampleRate={100} onInitialized={handleInitialized} />);
  // A request made before initialisation ends could pass unrecorded.
  await waitFor(() => expect(handleInitialized).toHaveBeenCalled());

  await fetch('https://api.orva.example/biller/suggest-address?street=120+Maple+Street');

  await waitFor(() =>
    expect(recordedUrls).toEqual(['https://api.orva.example/biller/suggest-address']),
  );
});
