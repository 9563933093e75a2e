/*
 * Tests how a user's CFU experiment arm is chosen, stored and reused, and who is eligible for it.
 * The hooks run against mocked onboarding data, product connection and experimentation client.
 * Tests change the shared mock objects before rendering, and a setup step restores the onboarding
 * data and the mock functions each time.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { AuthenticationContext } from '@qvo/providers/authentication/AuthenticationContext';

import { type Experimentation, ExperimentationContext } from '../ExperimentationContext';
import { useOnboardingOrvaVozezareCFUExperiment } from './useOnboardingOrvaVozezareCFUExperiment';
import { isEligibleForCfu, useOrvaVozezareCfuEligibility } from './useOrvaVozezareCfuEligibility';

/**
 * Jest hoists jest.mock calls above other code and lets their factories use outer variables only
 * when the names start with "mock". The fields are read on each hook call, so a test can change
 * them between renders.
 */
const mockOnboarding = { isFetching: false, data: undefined as object | undefined };
const mockMerge = jest.fn();
jest.mock('@qvo/providers/api/hooks/useAccountOnboardingData', () => ({
  useAccountOnboardingData: () => ({
    isFetchingOnboardingData: mockOnboarding.isFetching,
    currentAccountOnboardingData: mockOnboarding.data,
    mergeOnboardingData: mockMerge,
  }),
}));
/**
 * These values put the user inside the experiment by default; a test changes billerName to take
 * the user out.
 */
const mockConnection = { billerType: 'ORVA_VOZEZARE', billerName: 'Out of Network' };
jest.mock('@qvo/providers/api/hooks/useProductConnection', () => ({
  __esModule: true,
  default: () => ({ productConnection: { billerConnection: mockConnection } }),
}));
jest.mock('@qvo/providers/product/ProductProvider', () => ({
  useProduct: () => ({ categoryType: 'SPLIT_RENT' }),
}));

const getVariant = jest.fn();
const refresh = jest.fn();
const experimentation = { getExperimentAssignedVariant: getVariant, refresh } as unknown;
const authentication = { user: { id: 'ann', phone: null, isNewUser: true } };
const wrapper = ({ children }: { children: ReactNode }) => (
  <AuthenticationContext value={authentication}>
    <ExperimentationContext value={experimentation as Experimentation}>
      {children}
    </ExperimentationContext>
  </AuthenticationContext>
);

/**
 * Renders the hook afresh on each call. renderHook flushes effects before returning, so a store
 * request made on mount can be checked straight away.
 */
const readArm = (options?: Parameters<typeof useOnboardingOrvaVozezareCFUExperiment>[0]) =>
  renderHook(
    () => useOnboardingOrvaVozezareCFUExperiment({ userOnboardingFlow: 'onboarding', ...options }),
    { wrapper },
  ).result.current;

// Empty data means the read succeeded but nothing is stored, which differs from undefined.
// mockReset also drops implementations, so the return values must be set again.
beforeEach(() => {
  mockOnboarding.isFetching = false;
  mockOnboarding.data = {};
  mockMerge.mockReset().mockResolvedValue(undefined);
  getVariant.mockReset().mockReturnValue('choice-of-cfu');
  refresh.mockReset().mockResolvedValue(undefined);
});

// A stored arm wins over assignment. It is matched without regard to case, and a stored null is a
// settled answer: control, not enabled, with no new lookup.
it.each([
  ['PUSH-TO-CFU', { variant: 'push-to-cfu', shouldPushToCFU: true, routeToCFUIntro: true }],
  ['no-path-to-cfu', { variant: 'no-path-to-cfu', enabled: true, routeToCFUIntro: false }],
  [null, { variant: 'control', enabled: false, isLoading: false }],
])('keeps the user in the arm that is stored (%s)', (variant, answer) => {
  mockOnboarding.data = { storedData: { oaCfuExperimentState: { variant } } };

  expect(readArm()).toMatchObject(answer);
  expect(getVariant).not.toHaveBeenCalled();
  expect(mockMerge).not.toHaveBeenCalled();
});

// A missing assignment is stored as null, so the user stays in control on later visits. The number
// 7 is not a usable state and is treated as nothing stored.
it.each([
  ['nothing is stored', {}, 'choice-of-cfu'],
  ['nothing is assigned either', {}, undefined],
  ['something else is stored', { storedData: { oaCfuExperimentState: 7 } }, 'choice-of-cfu'],
])('stores the arm that is assigned when %s', (_, data, assigned) => {
  mockOnboarding.data = data;
  getVariant.mockReturnValue(assigned);

  expect(readArm()).toMatchObject({ variant: assigned ?? 'control', enabled: Boolean(assigned) });
  expect(mockMerge.mock.calls).toEqual([[{ oaCfuExperimentState: { variant: assigned ?? null } }]]);
});

// Undefined data after fetching means the read failed: the assigned arm is used but not saved,
// since saving could overwrite an unseen stored arm. While fetching, the answer is control and
// loading.
it('stores nothing when what is stored could not be read', () => {
  mockOnboarding.data = undefined;

  expect(readArm()).toMatchObject({ variant: 'choice-of-cfu' });
  expect(mockMerge).not.toHaveBeenCalled();

  mockOnboarding.isFetching = true;
  expect(readArm()).toMatchObject({ variant: 'control', isLoading: true });
});

// The wrong flow or biller must stop the hook before it asks for a variant. skipOrvaVozezareCheck
// lifts the biller condition only.
it('exposes nobody outside the experiment', () => {
  expect(readArm({ userOnboardingFlow: 'reapply' }).enabled).toBe(false);
  mockConnection.billerName = 'Portal';
  expect(readArm().enabled).toBe(false);
  expect(getVariant).not.toHaveBeenCalled();

  expect(readArm({ skipOrvaVozezareCheck: true }).enabled).toBe(true);
});

// Email with a real source is the only rejected case here; a source of 'none' or missing values
// leave the user eligible.
it.each([
  ['paid-social', 'newsletter', true],
  ['email', 'newsletter', false],
  ['email', 'none', true],
  [undefined, undefined, true],
])('judges a user who came by %s from %s', (medium, source, isEligible) => {
  expect(isEligibleForCfu(medium, source)).toBe(isEligible);
});

// A failed refresh must not block onboarding, so isReady still becomes true.
it('lets a new user go on once, even when the flags cannot be refreshed', async () => {
  refresh.mockRejectedValue(new Error('offline'));
  const { result, rerender } = renderHook(useOrvaVozezareCfuEligibility, {
    wrapper,
    initialProps: { isNewUser: false },
  });
  expect(refresh).not.toHaveBeenCalled();

  rerender({ isNewUser: true });
  await waitFor(() => expect(result.current.isReady).toBe(true));
  // Rendering again inside act flushes effects, so a repeated refresh would show up in the call
  // list below.
  await act(async () => rerender({ isNewUser: true }));

  expect(refresh.mock.calls).toEqual([['ann', { oa_cfu_enabled: 'enabled' }]]);
});
