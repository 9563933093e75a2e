/*
 * Takes the hook through press, return, press, finish, press and a last return, and expects the
 * action to have been called once.
 */
import { act, renderHook } from '@testing-library/react-native';

import { useBusyUntilAway } from './useBusyUntilAway';

/**
 * Holds the latest focus effect, so the test can play a return to the screen by calling it.
 */
let mockFocus = () => {};
jest.mock('expo-router', () => ({
  useFocusEffect: (effect: () => void) => (mockFocus = effect),
}));

it('stays locked for a user who returns while the action runs, and unlocks on a later return', async () => {
  jest.useFakeTimers();
  let finish = () => {};
  const action = jest.fn(() => new Promise<boolean>((done) => (finish = () => done(true))));
  const { result } = renderHook(useBusyUntilAway);
  const press = () => act(async () => void result.current.run(action));

  await press();
  act(() => void mockFocus());
  await press();
  await act(async () => finish());
  await press();
  expect([action.mock.calls.length, result.current.isBusy]).toEqual([1, true]);

  // The action has resolved to true by now, so this focus unlocks at once, without the timer.
  act(() => void mockFocus());
  expect(result.current.isBusy).toBe(false);
});
