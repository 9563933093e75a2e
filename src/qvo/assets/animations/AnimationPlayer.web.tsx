import type { LottieViewProps } from 'lottie-react-native';
import { View, type ViewStyle } from 'react-native';

/** The browser only reserves the animation's space. */
export function AnimationPlayer({ webStyle, testID }: LottieViewProps & { testID?: string }) {
  return <View style={webStyle as ViewStyle} testID={testID} />;
}
