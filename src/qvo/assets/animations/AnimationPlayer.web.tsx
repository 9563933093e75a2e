import type { LottieViewProps } from 'lottie-react-native';
import { View, type ViewStyle } from 'react-native';

/** The browser shows no animation: it keeps the place free. */
export function AnimationPlayer({ webStyle, testID }: LottieViewProps & { testID?: string }) {
  return <View style={webStyle as ViewStyle} testID={testID} />;
}
