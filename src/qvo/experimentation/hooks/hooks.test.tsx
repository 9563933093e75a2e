/*
 * Checks experiment hooks and the page-change flush against a fake experimentation context. The
 * wrapper supplies that context and a signed-in user, and tests steer it by changing the mocks or
 * replacing the experimentation object. The wrapper reads that variable at render time, so a
 * rerender picks up a replacement.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import {
  FlushExperimentationOnNavigate,
  useBrightPurpleButtonsExperiment,
} from '@qvo/experimentation';
import { AuthenticationContext } from '@qvo/providers/authentication/AuthenticationContext';

import { type Experimentation, ExperimentationContext } from '../ExperimentationContext';
import {
  useMultiCardsModalVariantExperiment,
  useReferralSharesheetMessageExperiment,
} from './experiments';

/**
 * Jest lifts jest.mock above the imports and lets its factory use outer variables whose names
 * start with mock.
 */
let mockPath = '/';
jest.mock('expo-router', () => ({ usePathname: () => mockPath }));

const getExperimentAssignedVariant = jest.fn();
const refresh = jest.fn();
const flush = jest.fn();
let experimentation: object;
const authentication = { user: { id: 'ann', phone: null, isNewUser: false } };
const wrapper = ({ children }: { children?: ReactNode }) => (
  <AuthenticationContext value={authentication}>
    <ExperimentationContext value={experimentation as Experimentation}>
      {children}
    </ExperimentationContext>
  </AuthenticationContext>
);

beforeEach(() => {
  experimentation = { getExperimentAssignedVariant, refresh, flush };
  // mockReset drops the rejection that one test installs, so the next starts with a refresh that
  // succeeds.
  refresh.mockReset().mockResolvedValue(undefined);
});

it.each([
  ['treatment-3', 'treatment-3'],
  [undefined, 'control'],
  ['treatment-9', undefined],
])('picks the share message for the assignment %s', async (assigned, variant) => {
  getExperimentAssignedVariant.mockReturnValue(assigned);
  const { result } = renderHook(useReferralSharesheetMessageExperiment, { wrapper });
  expect(result.current.variant).toBe('control');

  // Lets the resolved refresh promise settle, and its state update render, before the second
  // check.
  await act(async () => {});

  expect(result.current.variant).toBe(variant);
});

it('ends the wait for the card sheet when the flags cannot be refreshed', async () => {
  refresh.mockRejectedValue(new Error('offline'));
  const { result } = renderHook(useMultiCardsModalVariantExperiment, { wrapper });
  expect(result.current).toEqual({ variant: 'control', isLoading: true });

  await waitFor(() => expect(result.current).toEqual({ variant: 'control', isLoading: false }));
});

it('lets buttons appear where there are no experiments', () => {
  // No wrapper here: the hook has to cope without either provider.
  const { result } = renderHook(useBrightPurpleButtonsExperiment);

  expect(result.current).toEqual({ isBrightPurpleEnabled: false, variant: undefined });
});

it('sends the queued flag events once for every page', () => {
  const { rerender } = renderHook(FlushExperimentationOnNavigate, { wrapper });
  // A new function identity on the same path must not flush again, so '/' and '/home' give two
  // calls.
  experimentation = { ...experimentation, flush: (...args: []) => flush(...args) };
  rerender({});
  mockPath = '/home';
  rerender({});

  expect(flush).toHaveBeenCalledTimes(2);
});
