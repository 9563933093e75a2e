/*
 * Runs the app's real provider tree against a faked `fetch` and checks what a consumer reads
 * before and after the flags arrive. The same fake body answers every request, so one call to
 * `answer` sets up both flag services. The query client is shared between the tests, which is why
 * it is cleared after each one.
 */
import { notifyManager, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { analyticsDeviceId } from '@qvo/analytics/deviceId';
import AppExperimentationProvider, {
  EarlyPayVCSwitchExperiment,
  LaunchDarklyFeatureFlag,
  useExperimentation,
  useExperimentationServiceTeardown,
} from '@qvo/experimentation';
import { queryClient } from '@qvo/providers/api/queryClient';

jest.mock('@qvo/services/device/device', () => ({
  device: {
    manifest: { extra: { local: { sandbox: 'http://local' } } },
    getBuildNumber: () => '1',
  },
}));
jest.mock('@qvo/services/monitoringLog/monitoringLog', () => ({ logToDatadog: jest.fn() }));

const request = jest.spyOn(globalThis, 'fetch');
const answer = (flags: object, experiments: object = {}) =>
  request.mockImplementation(
    async () => ({ ok: true, json: async () => ({ flags, experiments }) }) as Response,
  );

function Layout({ children }: { children?: ReactNode }) {
  useExperimentationServiceTeardown();
  return <AppExperimentationProvider>{children}</AppExperimentationProvider>;
}
/**
 * The query client has to sit outside Layout, whose hooks run above the experimentation provider.
 */
const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>
    <Layout>{children}</Layout>
  </QueryClientProvider>
);
const read = ({
  isFeatureFlagEnabled,
  ...experimentation
}: ReturnType<typeof useExperimentation>) => ({
  isInitialized: experimentation.isInitialized,
  isOn: isFeatureFlagEnabled(LaunchDarklyFeatureFlag.CallUsEnabled),
  variant: experimentation.getExperimentAssignedVariant(EarlyPayVCSwitchExperiment),
});

// Query results arrive outside React's own calls, so each notification is wrapped in `act` to have
// its state updates applied before the next assertion.
notifyManager.setNotifyFunction((notify) => act(() => notify()));
beforeEach(() => analyticsDeviceId.set('device'));
// Otherwise cached flags from one test could answer the next.
afterEach(() => queryClient.clear());

it('answers from both flag services once they have been reached', async () => {
  answer(
    { 'launchdarkly-client-sdk-kill-switch': true, 'call-us-enabled': true },
    { 'early-pay-vc-switch': 'Treatment' },
  );

  const { result } = renderHook(() => read(useExperimentation()), { wrapper });

  // Nothing has been fetched on the first render, so the flag is off and the variant is the
  // experiment's control value.
  expect(result.current).toEqual({ isInitialized: false, isOn: false, variant: 'Control' });
  await waitFor(() =>
    expect(result.current).toEqual({ isInitialized: true, isOn: true, variant: 'Treatment' }),
  );
});

// In the first case the body lacks the switch flag, so `call-us-enabled` stays off although it is
// sent as true. In the second every request fails.
it.each([
  ['is switched off', () => answer({ 'call-us-enabled': true })],
  ['cannot be reached', () => request.mockRejectedValue(new Error('offline'))],
])('lets the app start when the second service %s', async (_, prepare) => {
  prepare();

  const { result } = renderHook(() => read(useExperimentation()), { wrapper });

  await waitFor(() => expect(result.current.isInitialized).toBe(true));
  expect(result.current).toMatchObject({ isOn: false, variant: 'Control' });
});
