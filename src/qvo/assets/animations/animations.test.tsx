/*
 * Checks the props that reach the player, which is mocked, so nothing is drawn.
 */
import { render } from '@testing-library/react-native';

import { AnimationPlayer } from './AnimationPlayer';
import LoadingBarAnimation from './LoadingBarAnimation';
import { LottieView } from './LottieView';
import sandTimerAnimation from './sandTimerAnimation.json';

jest.mock('./AnimationPlayer', () => ({ AnimationPlayer: jest.fn(() => null) }));

/**
 * Reads the props of the latest render, so a test can render twice and check each in turn.
 */
const played = () => jest.mocked(AnimationPlayer).mock.lastCall?.[0];

it('starts at once and repeats unless told otherwise', () => {
  render(<LottieView source={sandTimerAnimation} />);
  expect(played()).toMatchObject({
    source: sandTimerAnimation,
    autoPlay: true,
    loop: true,
    webStyle: { width: 100, height: 100 },
  });

  render(<LottieView source={sandTimerAnimation} autoPlay={false} loop={false} />);
  expect(played()).toMatchObject({ autoPlay: false, loop: false });
});

it("lets the caller's style size the player but not its web rendition", () => {
  // On native the later width of 70 wins over 50; the web style keeps 50, and the height that was
  // not given stays at 100.
  render(<LottieView source={sandTimerAnimation} width={50} style={{ width: 70 }} />);
  expect(played()).toMatchObject({
    style: [{ width: 50, height: 100 }, { width: 70 }],
    webStyle: { width: 50, height: 100 },
  });
});

// The bar's own default of 9 must win over LottieView's default of 100.
it('keeps the height of the loading bar when only its width is given', () => {
  render(<LoadingBarAnimation width={200} />);
  expect(played()).toMatchObject({ webStyle: { width: 200, height: 9 } });
});
