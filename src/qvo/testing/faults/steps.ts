import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ReactTestInstance } from 'react-test-renderer';

import { router } from '@qvo/navigation/router';

import type { App } from '../renderApp';

/** One thing that a user does. */
export interface Step {
  name: string;
  /** Returns the action once the screen offers it. `times` is 2 for a double tap. */
  find: (app: App) => ((times: number) => void) | undefined;
  /** This step commits the user, so the amount must be on the screen. */
  confirms?: boolean;
}

function isEnabled(element: ReactTestInstance | null): boolean {
  if (!element) return true;
  const { disabled, busy } = element.props.accessibilityState ?? {};
  return !disabled && !busy && isEnabled(element.parent);
}

export function toPress(elements: ReactTestInstance[]) {
  // The last match is the one on top: a sheet renders after the page it covers.
  const element = elements.at(-1);
  if (!element || !isEnabled(element)) return undefined;
  // Both presses land before the next render, which no `disabled` prop can stop.
  return (times: number) =>
    act(() => {
      for (let count = 0; count < times; count++) fireEvent.press(element);
    });
}

export const tapping = (text: string | RegExp): Step => ({
  name: `tap ${text}`,
  find: () => toPress(screen.queryAllByText(text)),
});

export const pressing = (testID: string | RegExp): Step => ({
  name: `press ${testID}`,
  find: () => toPress(screen.queryAllByTestId(testID)),
});

/** One press however many taps, and none once it is checked: another would clear the box. */
export const checking = (testID: string): Step => ({
  name: `check ${testID}`,
  find: () => {
    const boxes = screen.queryAllByTestId(testID);
    const press = toPress(boxes);
    return press && (() => press(boxes.at(-1)!.props.accessibilityState?.checked ? 0 : 1));
  },
});

export const confirming = (step: Step): Step => ({ ...step, confirms: true });

export const typing = (testID: string, text: string): Step => ({
  name: `type into ${testID}`,
  find: () => {
    const input = screen.queryAllByTestId(testID).at(-1);
    if (!input || input.props.editable === false) return undefined;
    return () => {
      fireEvent.changeText(input, text);
      fireEvent(input, 'change', { nativeEvent: { text } });
    };
  },
});

type Href = Parameters<typeof router.navigate>[0];

/** Follows a link. Use it as the first step only, since it is on offer once the app has started. */
export const opening = (getHref: (app: App) => Href): Step => ({
  name: 'open the link',
  find: (app) => {
    if (screen.queryAllByText(/\S/).length === 0) return undefined;
    return () => act(() => router.navigate(getHref(app)));
  },
});

export const approvingChallenge: Step = {
  name: 'approve the bank challenge',
  find: ({ sandbox }) => {
    const [page] = screen.root.findAll(({ props }) => /\/challenge\/\d+/.test(props.source?.uri));
    if (!page) return undefined;
    return (times) => {
      for (const challenge of Object.values(sandbox.state.challenges)) {
        challenge.outcome = 'approved';
      }
      act(() => {
        for (let count = 0; count < times; count++) page.props.onMessage();
      });
    };
  },
};
