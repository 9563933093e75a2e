/*
 * Drives the loading gate through mocked fonts, flow and experimentation on a fake clock. A test
 * sets the inputs, rerenders so that the component reads them, and moves the time on. It then
 * looks at three things: whether the children are mounted, whether the modal is up and whether the
 * splash screen was told to hide.
 */
import { act, render, screen } from '@testing-library/react-native';
import { useFonts } from 'expo-font';
import { Text } from 'react-native';

import { useExperimentation } from '@qvo/experimentation';
import { useForcedNavigationFlow } from '@qvo/navigation/ForcedNavigationFlowProvider';
import { router } from '@qvo/navigation/router';
import { splash } from '@qvo/services/splash/splash';

import AppLoadingProvider from './AppLoadingProvider';

const mockPush = jest.fn();
jest.mock('expo-router', () => ({
  // The arrow function around mockPush delays reading it until a push happens, as Jest lifts this
  // mock above the variable's own initialization.
  usePathname: () => '/',
  router: { push: (path: string) => mockPush(path) },
}));
jest.mock('expo-font', () => ({ useFonts: jest.fn() }));
jest.mock('@qvo/assets/fonts', () => ({ orvaFonts: {} }));
jest.mock('@qvo/experimentation', () => ({ useExperimentation: jest.fn() }));
jest.mock('@qvo/navigation/ForcedNavigationFlowProvider', () => ({
  useForcedNavigationFlow: jest.fn(),
}));
jest.mock('@qvo/providers/authentication/useSessionManagement', () => ({
  useSessionManagement: () => {},
}));
jest.mock('@qvo/shell/updates/useUpdateCheck', () => ({ useUpdateCheck: () => {} }));

interface Inputs {
  fonts?: [boolean, Error | null];
  flow?: 'home' | null;
  isInitialized?: boolean;
}

/**
 * An input left out counts as ready, so an empty object opens the gate and { flow: null } shuts it
 * through the flow alone. Null is kept, because defaults replace only undefined.
 */
function set({ fonts = [true, null], flow = 'home', isInitialized = true }: Inputs) {
  jest.mocked(useFonts).mockReturnValue(fonts);
  jest.mocked(useForcedNavigationFlow).mockReturnValue(flow);
  jest
    .mocked(useExperimentation)
    .mockReturnValue({ isInitialized } as ReturnType<typeof useExperimentation>);
}

const gate = () => (
  <AppLoadingProvider>
    <Text>screens</Text>
  </AppLoadingProvider>
);
const isOpen = () => screen.queryByText('screens') !== null;
const isCovered = () => screen.queryByTestId('app-loading-modal') !== null;
const pass = (millis: number) => act(() => jest.advanceTimersByTime(millis));

let hide: jest.SpyInstance;
beforeEach(() => {
  jest.useFakeTimers();
  hide = jest.spyOn(splash, 'hide');
  mockPush.mockClear();
});
afterEach(() => jest.restoreAllMocks());

it.each<Inputs>([{ fonts: [false, null] }, { flow: null }, { isInitialized: false }])(
  'stays shut behind the splash screen with %p',
  (missing) => {
    set(missing);
    render(gate());
    // A whole minute passes to show that no timeout opens the gate by itself.
    pass(60_000);
    expect([isOpen(), isCovered(), hide.mock.calls.length]).toEqual([false, false, 0]);

    set({});
    screen.rerender(gate());
    // Together with the single millisecond below, this pins the delay to exactly 700 ms.
    pass(699);
    expect([isOpen(), isCovered(), hide.mock.calls.length]).toEqual([true, false, 0]);
    pass(1);
    expect(hide).toHaveBeenCalledTimes(1);
  },
);

it('opens with the system face when a font fails to load', () => {
  set({ fonts: [false, new Error('bad font')] });
  render(gate());
  expect(isOpen()).toBe(true);
});

it('covers the app while the flow is unknown again, without flickering', () => {
  set({});
  render(gate());
  pass(700);

  set({ flow: null });
  screen.rerender(gate());
  expect([isOpen(), isCovered()]).toEqual([false, true]);
  set({});
  screen.rerender(gate());
  // The uncover timer has 100 ms left when the flow is lost again, which must cancel it. Were it
  // still running, the cover would be gone after the second 600 ms.
  pass(600);
  set({ flow: null });
  screen.rerender(gate());
  pass(600);
  expect([isOpen(), isCovered()]).toEqual([false, true]);

  set({});
  screen.rerender(gate());
  expect(isOpen()).toBe(true);
  pass(700);
  expect(isCovered()).toBe(false);
});

it('follows a link that came while there were no screens', () => {
  set({ flow: null });
  render(gate());
  // This is the app's own router, which is not mocked here. It keeps the path until the gate
  // opens, and only then calls the push of expo-router.
  router.push('/payments');
  expect(mockPush).not.toHaveBeenCalled();
  set({});
  screen.rerender(gate());
  expect(mockPush).toHaveBeenCalledWith('/payments');
});
