/*
 * Checks the update service's use in two ways, with its three operations replaced by spies. The
 * first tests call handleUpdateCheck directly and look at its result, its calls and the pending
 * mark in storage. The last one mounts the hook under fake timers and plays the app's state
 * changes by hand, so that one downloaded update meets going to the background, a running payment
 * and a failing reload in turn.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import { createElement, type PropsWithChildren } from 'react';
import { AppState } from 'react-native';

import { usePaymentLock } from '@qvo/providers/api/hooks/usePaymentLock';
import { queryClient } from '@qvo/providers/api/queryClient';
import { backgroundTasks } from '@qvo/services/backgroundTasks/backgroundTasks';
import { updates } from '@qvo/services/updates/updates';
import { PersistKey } from '@qvo/utils/storage/persistKeys';

import { handleUpdateCheck, useUpdateCheck } from './useUpdateCheck';

jest.mock('@qvo/navigation/useBusyUntilAway', () => ({
  useBusyUntilAway: () => ({ isBusy: false, run: (work: () => Promise<boolean>) => work() }),
}));
jest.mock('@qvo/design-system/sheets/ModalProvider', () => ({
  useCommonModal: () => ({ openErrorModal: () => {} }),
}));
/**
 * Jest lifts the mock factories above the imports and lets them use outer variables only if their
 * names start with "mock". This one is read when the hook is called, after it has been set.
 */
const mockSetUserProperty = jest.fn();
jest.mock('@qvo/analytics/AnalyticsProvider', () => ({
  useAnalytics: () => ({ setUserProperty: mockSetUserProperty }),
}));

const SIX_HOURS = 21_600_000;
const available = { isAvailable: true, isRollBackToEmbedded: false, manifest: { id: 'u-1' } };
const rollback = { isAvailable: false, isRollBackToEmbedded: true };
const none = { isAvailable: false, isRollBackToEmbedded: false };
const getPending = () => AsyncStorage.getItem(PersistKey.PENDING_APP_RELOAD);

let service: Record<'check' | 'fetch' | 'reload', jest.SpyInstance>;
beforeEach(async () => {
  await AsyncStorage.clear();
  service = {
    check: jest.spyOn(updates, 'check').mockResolvedValue(available),
    fetch: jest.spyOn(updates, 'fetch').mockResolvedValue(),
    reload: jest.spyOn(updates, 'reload').mockResolvedValue(),
  };
});
afterEach(() => jest.restoreAllMocks());

describe('handleUpdateCheck', () => {
  it.each([
    { name: 'an update', check: available, fetched: 1 },
    { name: 'going back to the installed code', check: rollback, fetched: 1 },
    { name: 'nothing new', check: none, fetched: 0 },
  ])('handles $name', async ({ check, fetched }) => {
    service.check.mockResolvedValue(check);
    expect(await handleUpdateCheck()).toBe('success');
    expect(service.fetch).toHaveBeenCalledTimes(fetched);
    // The mark is left exactly when something was fetched, since a deferred update needs it to be
    // found at the next return.
    expect(Boolean(await getPending())).toBe(fetched === 1);
    expect(service.reload).not.toHaveBeenCalled();

    // With the reload asked for, the same check runs again and fetches again. The mark of the
    // first call is removed before the reload, so none is left in any row.
    expect(await handleUpdateCheck(true)).toBe('success');
    expect(service.reload).toHaveBeenCalledTimes(fetched);
    expect(await getPending()).toBeNull();
  });

  // Each step is made to fail alone. A failing reload counts too, because it is awaited inside the
  // same try block as the download.
  it.each(['check', 'fetch', 'reload'] as const)('reports that %s has failed', async (step) => {
    service[step].mockRejectedValue(new Error('offline'));
    expect(await handleUpdateCheck(true)).toBe('failure');
  });
});

it('checks every six hours and applies an update at the next return to the app', async () => {
  jest.useFakeTimers();
  let change = (_: 'active' | 'background') => {};
  const remove = jest.fn();
  // The hook's listener is kept in a variable, so the test can send state changes itself.
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    change = listener;
    return { remove };
  });
  // The hook must mount normally even when there is no background task to remove.
  jest.spyOn(backgroundTasks, 'unregister').mockRejectedValue(new Error('not registered'));
  const { unmount } = renderHook(() => useUpdateCheck());
  // One millisecond short of the interval nothing may have run: mounting alone does not start a
  // check.
  await act(() => jest.advanceTimersByTimeAsync(SIX_HOURS - 1));
  expect(service.check).not.toHaveBeenCalled();

  await act(() => jest.advanceTimersByTimeAsync(1));
  expect(service.fetch).toHaveBeenCalledTimes(1);
  change('background');
  // Advancing by zero moves no clock but lets the promises behind the state change settle.
  await act(() => jest.advanceTimersByTimeAsync(0));
  expect(service.reload).not.toHaveBeenCalled();

  let endPayment = (_: boolean) => {};
  const { result: lock } = renderHook(() => usePaymentLock({ key: 'rent', terms: [] }), {
    wrapper: ({ children }: PropsWithChildren) =>
      createElement(QueryClientProvider, { client: queryClient }, children),
  });
  // The work's promise stays open until endPayment is called, which keeps the payment running
  // across the next return to the app.
  act(() => void lock.current.run(() => new Promise((resolve) => (endPayment = resolve))));
  change('active');
  await act(() => jest.advanceTimersByTimeAsync(0));
  expect(service.reload).not.toHaveBeenCalled();

  await act(async () => endPayment(false));
  // The reload fails here, and the hook has to catch that, as nobody awaits its work.
  service.reload.mockRejectedValue(new Error('no reload'));
  change('active');
  await act(() => jest.advanceTimersByTimeAsync(0));
  // The single call comes from the last return. Neither the background change nor the return
  // during the payment added one.
  expect(service.reload).toHaveBeenCalledTimes(1);
  expect(mockSetUserProperty.mock.calls).toEqual([['eas_is_embedded_launch', true]]);

  unmount();
  // Another full interval passes after unmounting, and the count of checks stays at one because
  // the timer was cleared.
  await jest.advanceTimersByTimeAsync(SIX_HOURS);
  expect(service.check).toHaveBeenCalledTimes(1);
  expect(remove).toHaveBeenCalled();
});
