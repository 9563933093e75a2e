/*
 * Tests the path from the flag services through the combined service and the provider to the hooks
 * that screens use. Two fake services answer with their own names, so a result shows which of them
 * was asked. The tests cover routing, a failed start, retries, developer overrides and a change of
 * user. The wrapper reads shared variables that are reset before each test, and a test may replace
 * them before it renders.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import {
  AuthenticationContext,
  type Authentication,
} from '@qvo/providers/authentication/AuthenticationContext';
import { loadLocalFlags } from '@qvo/services/amplitudeExperiment/localFlags';

import { useFeatureFlag, useLatestExperimentVariant } from './consumerHooks';
import { OrvaVozezareDDAPortalAmplitudeExperiment } from './definitions/launchdarkly/OrvaVozezareDDAPortalExperiment';
import { EarlyPayVCSwitchExperiment } from './definitions/EarlyPayVCSwitchExperiment';
import { SelfHelpExperiment } from './definitions/SelfHelpExperiment';
import { useExperimentation } from './ExperimentationContext';
import { ExperimentationProvider } from './ExperimentationProvider';
import type { ExperimentationService } from './ExperimentationService';
import { AmplitudeFeatureFlag, LaunchDarklyFeatureFlag } from './featureFlags';
import { newProviderAgnosticExperimentationService } from './providerAgnosticService';
import { useAmplitudeExperimentationService } from './useAmplitudeExperimentationService';

jest.mock('@qvo/services/amplitudeExperiment/localFlags', () => ({ loadLocalFlags: jest.fn() }));

/**
 * The flag answer also tells the fakes apart: amplitude says on and launchdarkly says off.
 */
const newProvider = (name: string) =>
  ({
    onUserChanged: jest.fn(async () => {}),
    refresh: jest.fn(async () => {}),
    isFeatureFlagEnabled: jest.fn(() => name === 'amplitude'),
    getFeatureFlagPayload: () => name,
    getExperimentAssignedVariant: jest.fn(() => name),
    supportsOverrides: () => false,
    flush: async () => {},
  }) satisfies ExperimentationService;

let amplitude: ReturnType<typeof newProvider>;
let launchDarkly: ReturnType<typeof newProvider>;
let service: ExperimentationService;
let authentication: Partial<Authentication>;

/**
 * Reads `authentication` and `service` at render time, so a test can assign a new value and
 * rerender to simulate a sign-in or sign-out.
 */
const wrapper = ({ children }: { children: ReactNode }) => (
  <AuthenticationContext value={authentication}>
    <ExperimentationProvider service={service}>{children}</ExperimentationProvider>
  </AuthenticationContext>
);

// The fakes must exist before the combined service, which is built around them.
beforeEach(() => {
  amplitude = newProvider('amplitude');
  launchDarkly = newProvider('launchdarkly');
  service = newProviderAgnosticExperimentationService({ providers: { amplitude, launchDarkly } });
  authentication = {};
});

it('asks the service that a key or a definition belongs to', () => {
  expect(service.isFeatureFlagEnabled(AmplitudeFeatureFlag.MoveIn)).toBe(true);
  expect(service.isFeatureFlagEnabled(LaunchDarklyFeatureFlag.CallUsEnabled)).toBe(false);
  // The bare key differs from the enum member's value and belongs to no service. It reads as off,
  // although the amplitude fake would have said on.
  expect(service.isFeatureFlagEnabled('Move-In')).toBe(false);
  // The launchdarkly fake would return its name here, so undefined shows that its payload is not
  // passed on.
  expect(service.getFeatureFlagPayload?.(LaunchDarklyFeatureFlag.CallUsEnabled)).toBeUndefined();
  // A definition without a `provider` goes to Amplitude. Passing the method straight to `map` also
  // requires it to work without its service as `this`.
  expect(
    [SelfHelpExperiment, OrvaVozezareDDAPortalAmplitudeExperiment, EarlyPayVCSwitchExperiment].map(
      service.getExperimentAssignedVariant,
    ),
  ).toEqual(['amplitude', 'amplitude', 'launchdarkly']);
});

it('lets the app start when the flags cannot be loaded', async () => {
  amplitude.refresh.mockRejectedValue(new Error('offline'));

  const { result } = renderHook(useExperimentation, { wrapper });

  expect(result.current.isInitialized).toBe(false);
  await waitFor(() => expect(result.current.isInitialized).toBe(true));
  // Starting the app refreshes through Amplitude alone.
  expect(launchDarkly.refresh).not.toHaveBeenCalled();
});

it('asks again for flags that could not be read, and then reevaluates them', async () => {
  jest.useFakeTimers();
  // Two loads fail before a third succeeds, so recovery takes more than one retry.
  jest
    .mocked(loadLocalFlags)
    .mockRejectedValueOnce(new Error('offline'))
    .mockRejectedValueOnce(new Error('offline'))
    .mockResolvedValue({ flags: { 'Move-In': true }, experiments: {} });
  const { result } = renderHook(useAmplitudeExperimentationService);
  const atStart = result.current;
  // The caller still sees the failure; the retries go on in the background.
  await expect(atStart.refresh()).rejects.toThrow('offline');

  await act(() => jest.advanceTimersByTimeAsync(5_000));
  // After 5 seconds no load has succeeded, so the service keeps its identity and memoized readers
  // do not read again.
  expect(result.current).toBe(atStart);
  await act(() => jest.advanceTimersByTimeAsync(1_000));
  // By 6 seconds the flags are there, and the new object is what tells memoized readers to
  // reevaluate.
  expect(result.current).not.toBe(atStart);
  expect(result.current.isFeatureFlagEnabled('Move-In')).toBe(true);
  jest.useRealTimers();
});

it('shows every screen what a developer forces, without asking the flag services', async () => {
  const { result } = renderHook(
    () => ({
      experimentation: useExperimentation(),
      isOn: useFeatureFlag(LaunchDarklyFeatureFlag.CallUsEnabled),
    }),
    { wrapper },
  );
  await waitFor(() => expect(result.current.experimentation.isInitialized).toBe(true));
  const getVariant = () =>
    result.current.experimentation.getExperimentAssignedVariant(SelfHelpExperiment);

  await act(async () => {
    const { setFeatureFlagOverride, setExperimentOverride } = result.current.experimentation;
    await setFeatureFlagOverride?.(LaunchDarklyFeatureFlag.CallUsEnabled, true);
    // An empty value forces no variant, which differs from having no override: the variant reads
    // as undefined while the experiment counts as overridden.
    await setExperimentOverride?.(SelfHelpExperiment, '');
  });

  expect(result.current.isOn).toBe(true);
  expect(getVariant()).toBeUndefined();
  expect(result.current.experimentation.isExperimentOverridden?.(SelfHelpExperiment)).toBe(true);
  // The first read of this variant came after the override, so the service behind it was not
  // asked.
  expect(amplitude.getExperimentAssignedVariant).not.toHaveBeenCalled();

  await act(async () => result.current.experimentation.resetAllOverrides?.());

  expect(result.current.isOn).toBe(false);
  expect(getVariant()).toBe('amplitude');
  // Overrides change the offered value but not the service that the refresh effect depends on, so
  // setting and resetting them fetches nothing.
  expect(amplitude.refresh).toHaveBeenCalledTimes(1);
});

it('gives the latest variant to the user who is signed in, and only to them', async () => {
  authentication = { user: { id: 'ann', phone: null, isNewUser: false } };
  const { result, rerender } = renderHook(() => useLatestExperimentVariant(SelfHelpExperiment), {
    wrapper,
  });
  // The control value stands in until the refetch for this user has settled.
  expect(result.current).toBe('control');
  await waitFor(() => expect(result.current).toBe('amplitude'));
  expect(amplitude.refresh).toHaveBeenCalledWith('ann', undefined);

  authentication = {};
  rerender({});

  // The answer for `ann` is still in the hook's state, but its user id no longer matches, so
  // control is returned on this very render.
  expect(result.current).toBe('control');
});
