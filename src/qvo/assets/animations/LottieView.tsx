/*
 * Fills in defaults and hands the animation to the platform's player. The caller's style comes
 * last and can override the size on native, while the web style takes only width and height.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import type { AnimationObject } from 'lottie-react-native';

import { AnimationPlayer } from './AnimationPlayer';

interface LottieViewProps {
  source: AnimationObject;
  autoPlay?: boolean;
  loop?: boolean;
  width?: number;
  height?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export function LottieView({
  source,
  autoPlay = true,
  loop = true,
  width = 100,
  height = 100,
  style,
  testID,
}: LottieViewProps) {
  return (
    <AnimationPlayer
      source={source}
      autoPlay={autoPlay}
      loop={loop}
      style={[{ width, height }, style]}
      webStyle={{ width, height }}
      testID={testID}
    />
  );
}
