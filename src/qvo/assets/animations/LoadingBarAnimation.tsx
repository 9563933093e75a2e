/*
 * Plays the loading bar in a loop; width and height default separately, so giving one leaves the
 * other as it was.
 */
import { LottieView } from './LottieView';
import loadingBarAnimation from './loadingBarAnimation.json';

interface LoadingBarAnimationProps {
  width?: number;
  height?: number;
}

export default function LoadingBarAnimation({ width = 332, height = 9 }: LoadingBarAnimationProps) {
  return (
    <LottieView
      source={loadingBarAnimation}
      width={width}
      height={height}
      testID="loading-bar-animation"
    />
  );
}
