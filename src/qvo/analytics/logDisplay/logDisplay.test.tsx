import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { useAnalyticsLogDisplayAnalyticsService } from './useAnalyticsLogDisplayAnalyticsService';

let service: ReturnType<typeof useAnalyticsLogDisplayAnalyticsService>;

function App() {
  service = useAnalyticsLogDisplayAnalyticsService();
  return <service.AllAnalyticsToastsView />;
}

beforeEach(() => jest.useFakeTimers({ now: new Date(2025, 0, 1, 15, 4, 5) }));
afterEach(() => jest.useRealTimers());

const shownTexts = () => screen.queryAllByText(/^\[/).map((node) => node.props.children.flat());

it('shows the latest events while a developer has switched it on', async () => {
  render(<App />);
  await act(() => service.logEvent('before'));
  act(() => service.toggleAnalyticsLogDisplayEnabled());
  expect(shownTexts()).toEqual([]);

  await act(() => service.logScreenView('screen_home_viewed', { path: '/' }));
  expect(screen.getByText(/screen_home_viewed \{"path":"\/"\}$/)).toBeTruthy();
  fireEvent.press(screen.getByText('screen_home_viewed'));
  expect(shownTexts()).toEqual([]);

  for (let index = 1; index <= 9; index++) {
    await act(() => service.logEvent({ event: `event_${index}` }));
  }
  expect(screen.queryByText('event_1')).toBeNull();
  expect(shownTexts()).toHaveLength(8);

  act(() => service.toggleAnalyticsLogDisplayEnabled());
  expect(shownTexts()).toEqual([]);
});
