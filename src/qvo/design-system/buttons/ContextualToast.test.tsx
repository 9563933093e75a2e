/*
 * Checks when the toast's bubble appears and disappears, using fake timers to stop 1 ms before and
 * exactly at each expected moment.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Pressable, Text } from 'react-native';

import { ContextualToast } from '@qvo/design-system/buttons/ContextualToast';
import type {
  ContextualToastProps,
  ToastTriggerProps,
} from '@qvo/design-system/buttons/ContextualToast';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const Trigger = ({ showToast }: ToastTriggerProps) => (
  <Pressable onPress={showToast}>
    <Text>Copy</Text>
  </Pressable>
);

/**
 * The bare text `beside` covers a child that is not an element and so can't receive `showToast`.
 */
const renderToast = (props: Partial<ContextualToastProps> = {}) =>
  render(
    <ContextualToast
      translationNamespace="common"
      translationKey="copiedToastLabel"
      testID="copy"
      {...props}
    >
      beside
      <Trigger />
    </ContextualToast>,
  );

const press = () => fireEvent.press(screen.getByText('Copy'));
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const bubble = () => screen.queryByTestId('copy-toast');

describe('ContextualToast', () => {
  // The bubble goes after the delay, the default duration and the fade: 0 + 3000 + 300 = 3300 ms,
  // or 3800 ms with a delay of 500.
  it.each([
    ['3300 ms after the call', {}, 3300],
    ['later with a delay', { delay: 500 }, 3800],
  ])('removes the bubble %s', (_, props, end) => {
    renderToast(props);
    expect(bubble()).toBeNull();
    press();
    wait(end - 1);
    expect(bubble()).toBeTruthy();
    wait(1);
    expect(bubble()).toBeNull();
  });

  it('starts a full cycle anew when it is called during the fade', () => {
    renderToast();
    press();
    // 3200 ms lies inside the fade, which runs from 3000 to 3300. The second press must cancel the
    // pending removal, or the bubble would vanish 100 ms later.
    wait(3200);
    press();
    wait(3299);
    expect(bubble()).toBeTruthy();
    wait(1);
    expect(bubble()).toBeNull();
  });

  it('keeps the bubble up with a duration of 0', () => {
    renderToast({ duration: 0 });
    press();
    wait(60_000);
    expect(bubble()).toBeTruthy();
  });

  it('starts no timer once it has left the screen', () => {
    let showLate: (() => void) | undefined;
    const LateTrigger = ({ showToast }: ToastTriggerProps) => {
      showLate = showToast;
      return null;
    };
    const { unmount } = renderToast({ children: <LateTrigger /> });
    unmount();
    // Counted after unmounting, so only a timer started by the late call could change the number.
    const timers = jest.getTimerCount();
    showLate?.();
    expect(jest.getTimerCount()).toBe(timers);
  });
});
