/*
 * Plays the sand timer at a fixed size, starting at once and looping by LottieView's defaults.
 */
import { LottieView } from './LottieView';
import sandTimerAnimation from './sandTimerAnimation.json';

export default function HourglassLoadingAnimation() {
  return (
    <LottieView
      source={sandTimerAnimation}
      width={104}
      height={90}
      testID="hourglass-loading-animation"
    />
  );
}
