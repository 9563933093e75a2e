/*
 * Runs a real query under fake timers to check that the hook cancels it at the deadline, and that
 * a refetch which finishes in time clears the flag and delivers its data.
 */
import { QueryClient, QueryClientProvider, useQuery } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import useQueryTimeout from './useQueryTimeout';

it('cancels a query that outlives its deadline, until the next fetch', async () => {
  jest.useFakeTimers();
  const queryClient = new QueryClient();
  // Each fetch shifts off the next delay: the first would need 60 s against a 2 s deadline, the
  // refetch only 1 s.
  const delays = [60_000, 1000];
  const queryFn = () =>
    new Promise<string>((resolve) => setTimeout(() => resolve('rent'), delays.shift()));
  const { result } = renderHook(
    () => {
      const query = useQuery({ queryKey: ['prefill'], queryFn });
      return { query, ...useQueryTimeout({ ...query, queryKey: ['prefill'] }, { millis: 2000 }) };
    },
    {
      wrapper: ({ children }: PropsWithChildren) => (
        <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
      ),
    },
  );

  await act(() => jest.advanceTimersByTimeAsync(1999));
  expect(result.current.hasBeenCancelled).toBe(false);
  // 1999 + 1 lands exactly on the 2000 ms deadline.
  await act(() => jest.advanceTimersByTimeAsync(1));
  expect(result.current.hasBeenCancelled).toBe(true);
  expect(result.current.query).toMatchObject({ fetchStatus: 'idle', data: undefined, error: null });

  await act(async () => {
    // Not awaited, because the fetch can finish only once the fake clock moves below.
    void result.current.query.refetch();
    await jest.advanceTimersByTimeAsync(5000);
  });
  expect(result.current.hasBeenCancelled).toBe(false);
  expect(result.current.query.data).toBe('rent');
  queryClient.clear();
});
