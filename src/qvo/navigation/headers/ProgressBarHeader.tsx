import { Header } from 'expo-router/react-navigation';
import { useState } from 'react';
import Animated, { FadeInUp, FadeOutUp } from 'react-native-reanimated';

import { ProgressBar } from '@qvo/design-system/buttons/ProgressBar';
import { Box } from '@qvo/design-system/layout/Box';
import { FloatBox } from '@qvo/design-system/layout/FloatBox';

interface ProgressBarHeaderProps {
  isVisible: boolean;
  /** From 0 to 1. */
  progress: number;
}

/** A centered progress bar in its own header, which floats over the screen's header. */
export function ProgressBarHeader({ isVisible, progress }: ProgressBarHeaderProps) {
  // Kept while the bar is hidden, so the header's height does not change.
  const [size, setSize] = useState<{ width: number; height: number }>();

  return (
    <FloatBox fullWidth pointerEvents="none" style={{ zIndex: 1 }}>
      <Header
        title=""
        headerTransparent
        headerTitleAlign="center"
        headerTitle={() => (
          <Box style={size}>
            {isVisible && (
              <Animated.View
                entering={FadeInUp}
                exiting={FadeOutUp}
                onLayout={({ nativeEvent }) => {
                  const { width, height } = nativeEvent.layout;
                  setSize({ width, height });
                }}
              >
                <ProgressBar progress={progress} testID="" />
              </Animated.View>
            )}
          </Box>
        )}
      />
    </FloatBox>
  );
}
