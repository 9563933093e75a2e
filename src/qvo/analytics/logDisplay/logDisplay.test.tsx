/*
 * Drives the log display through its hook and a rendered host: off, switched on, pressed,
 * overfilled and switched off again. The steps share one switch and one queue, so their order
 * matters.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';

import { useAnalyticsLogDisplayAnalyticsService } from './useAnalyticsLogDisplayAnalyticsService';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const countShown = () => screen.queryAllByText(/^\[/).length;

it('shows the latest events while a developer has switched it on', async () => {
  const { result } = renderHook(() => useAnalyticsLogDisplayAnalyticsService());
  const { AllAnalyticsToastsView, logEvent, logScreenView, toggleAnalyticsLogDisplayEnabled } =
    result.current;
  render(<AllAnalyticsToastsView />);

  await act(() => logEvent('before'));
  act(toggleAnalyticsLogDisplayEnabled);
  expect(countShown()).toBe(0);

  await act(() => logScreenView('screen_home_viewed', { path: '/' }));
  expect(screen.getByText(/screen_home_viewed \{"path":"\/"\}$/)).toBeTruthy();
  fireEvent.press(screen.getByText('screen_home_viewed'));
  expect(countShown()).toBe(0);

  // The pressed toast still holds a place in the queue, so event_8 pushes that one out and event_9
  // pushes out event_1, which leaves events 2 to 9.
  for (let index = 1; index <= 9; index++) {
    await act(() => logEvent({ event: `event_${index}` }));
  }
  expect(screen.queryByText('event_1')).toBeNull();
  expect(countShown()).toBe(8);

  act(toggleAnalyticsLogDisplayEnabled);
  expect(countShown()).toBe(0);
});
