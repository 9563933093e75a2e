/*
 * Checks that the native device service takes its manifest from the native module's JSON text,
 * even while `expo-constants` reports a different environment.
 */
import { device } from './device.native';

jest.mock('expo-constants', () => ({
  __esModule: true,
  default: { expoConfig: { extra: { build: { ENVIRONMENT: 'local' } } } },
}));
jest.mock('expo', () => ({
  requireOptionalNativeModule: () => ({
    manifest: '{ "extra": { "build": { "ENVIRONMENT": "production" } } }',
  }),
}));

it('keeps the settings of the installed build when an over-the-air update brings others', () => {
  expect(device.manifest.extra).toEqual({ build: { ENVIRONMENT: 'production' } });
});
