/*
 * Checks that a sign-out empties the query cache and ends read-only mode, with a query still
 * mounted and its refetch never settling.
 */
import { useQuery } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { ApiProvider, useApi } from './ApiProvider';
import { disableReadonlyMode } from './client';
import { queryClient } from './queryClient';

jest.mock('./client', () => ({ disableReadonlyMode: jest.fn() }));

test('signing out leaves nothing behind, even when the network stalls', async () => {
  // The first fetch answers; the refetch that the reset starts stays pending for good.
  const queryFn = jest
    .fn()
    .mockResolvedValueOnce('of the user')
    .mockReturnValue(new Promise(() => {}));
  const { result } = renderHook(() => useQuery({ queryKey: ['in use'], queryFn }), {
    wrapper: ApiProvider,
  });
  await waitFor(() => expect(result.current.data).toBe('of the user'));

  const { onUserChanged } = renderHook(useApi).result.current;
  // A truthy user returns early, so the cache stays.
  await onUserChanged({ user: { id: '1' } });
  expect(queryClient.getQueryData(['in use'])).toBe('of the user');

  jest.useFakeTimers();
  const onEnd = jest.fn();
  await act(async () => {
    void onUserChanged({ user: null }).then(onEnd);
    // One millisecond short of the 5,000 limit: the data is already gone, but the sign-out still
    // waits for the refetch.
    await jest.advanceTimersByTimeAsync(4_999);
  });
  expect(result.current.data).toBeUndefined();
  expect(onEnd).not.toHaveBeenCalled();

  await act(() => jest.advanceTimersByTimeAsync(1));
  jest.useRealTimers();
  expect(onEnd).toHaveBeenCalled();
  expect(queryClient.getQueryCache().getAll()).toEqual([]);
  expect(disableReadonlyMode).toHaveBeenCalledTimes(1);
});
