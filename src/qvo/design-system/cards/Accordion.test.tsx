import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Dimensions, ScrollView, View } from 'react-native';

import { Accordion } from '@qvo/design-system/cards/Accordion';

const WINDOW_HEIGHT = Dimensions.get('window').height;

/** A view as tall as its place in the window says. */
const viewAt = (top: number, height: number) =>
  ({
    // The arguments are x, y, width and height in window coordinates.
    measureInWindow: (callback: (...frame: number[]) => void) => callback(0, top, 0, height),
  }) as unknown as View;

beforeEach(() => jest.useFakeTimers());

it('opens and closes below its title, and tells which', () => {
  const onPress = jest.fn();
  render(
    <Accordion title="Fees" onPress={onPress}>
      None
    </Accordion>,
  );
  expect(screen.queryByText('None')).toBeNull();

  fireEvent.press(screen.getByText('Fees'));
  expect(screen.getByText('None')).toBeVisible();
  expect(onPress).toHaveBeenLastCalledWith(true);

  fireEvent.press(screen.getByText('Fees'));
  expect(screen.queryByText('None')).toBeNull();
  expect(onPress).toHaveBeenLastCalledWith(false);
});

// Both sections are 200 tall, so they end 200 and 50 above the window's bottom. The second is
// expected to move up by 50.
it.each([
  ['above the limit stays', WINDOW_HEIGHT - 400, undefined],
  ['below it comes into sight', WINDOW_HEIGHT - 250, 170 + 50],
])('an opened section that ends %s', async (_, top, scrolledTo) => {
  const scrollTo = jest.fn();
  const scrollViewRef = createRef<ScrollView>();
  scrollViewRef.current = {
    scrollTo,
    // The scroll view starts at 50 and its content at -120, so it is already scrolled by 170, the
    // first part of the expected 170 + 50.
    getNativeScrollRef: () => viewAt(50, 600),
    getInnerViewRef: () => viewAt(-120, 2000),
  } as unknown as ScrollView;
  // The section's ref is an actual `View`, so its frame has to be replaced on the prototype.
  jest
    .spyOn(View.prototype, 'measureInWindow')
    .mockImplementation(viewAt(top, 200).measureInWindow);

  render(
    <Accordion title="Fees" scrollViewRef={scrollViewRef}>
      None
    </Accordion>,
  );
  fireEvent.press(screen.getByText('Fees'));
  // Fires the settling timer, and the async `act` lets the promise-based measuring finish before
  // the check.
  await act(async () => jest.runAllTimers());

  if (scrolledTo === undefined) expect(scrollTo).not.toHaveBeenCalled();
  else expect(scrollTo).toHaveBeenCalledWith({ y: scrolledTo, animated: true });
});
