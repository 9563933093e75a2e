/*
 * Mounts the experimentation hook twice in one process, for two users, and expects each mount to
 * see its own user's flag. The stubbed HTTP client names the flag after the user in the request
 * header. Anything still bound to the first user would therefore leave the second without a flag.
 */
import { Defaults } from '@amplitude/experiment-react-native-client';
import { renderHook } from '@testing-library/react-native';

import { analyticsDeviceId } from '@qvo/analytics/deviceId';
import { useAmplitudeExperimentationService } from '@qvo/experimentation/useAmplitudeExperimentationService';

jest.mock('expo-constants', () => ({
  __esModule: true,
  default: { expoConfig: { extra: { build: { AMPLITUDE_DEPLOYMENT_KEY: { native: 'key' } } } } },
}));

it('reads the flags of the user when the app mounts again in the same process', async () => {
  // The SDK leaves timers behind.
  jest.useFakeTimers();
  analyticsDeviceId.set('device');
  // For ann the body is {"for ann":{"value":"on"}}, so bob's flag is absent from it.
  jest.spyOn(Defaults.httpClient!, 'request').mockImplementation(async (_, __, headers) => {
    const { user_id } = JSON.parse(atob(headers['X-Amp-Exp-User']!));
    return { status: 200, body: JSON.stringify({ [`for ${user_id}`]: { value: 'on' } }) };
  });

  for (const id of ['ann', 'bob']) {
    const { result, unmount } = renderHook(useAmplitudeExperimentationService);
    await result.current.onUserChanged({ user: { id, phone: null, isNewUser: false } });
    expect(result.current.isFeatureFlagEnabled(`for ${id}`)).toBe(true);
    unmount();
  }
});
