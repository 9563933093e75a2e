import { Children, cloneElement, isValidElement, useEffect, useRef, useState } from 'react';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { createStyleSheet } from '@qvo/design-system/theme/styleSheet';
import { Typography } from '@qvo/design-system/theme/Typography';
import { Trans } from '@qvo/locales/Trans';

const ENTRANCE_DURATION = 400;
const FADE_DURATION = 300;
const ENTRANCE_OFFSET = -20;

/** What each element inside a `ContextualToast` receives. */
export interface ToastTriggerProps {
  showToast?: () => void;
}

export interface ContextualToastProps {
  /** Every element among them receives `showToast`. */
  children: ReactNode;
  translationNamespace: string;
  translationKey: string;
  translationOptions?: Record<string, unknown>;
  /** ms from the start of the entrance; 0 keeps the bubble up. Default 3000. */
  duration?: number;
  /** ms before the entrance. */
  delay?: number;
  /** Default `light`. */
  variant?: 'light' | 'dark';
  /** Default `bottom`. */
  position?: 'top' | 'bottom';
  /** px to the right. */
  horizontalOffset?: number;
  testID?: string;
}

const styles = createStyleSheet(({ colors, radius, spacing }) => ({
  // Raised, or the next element on the page would cover the toast.
  target: { alignItems: 'center', zIndex: 1 },
  // Reaches beyond the trigger, so that a text beside a small icon stays on one line.
  holder: { position: 'absolute', left: -100, right: -100, alignItems: 'center', zIndex: 100 },
  bubble: {
    base: { minWidth: 100, borderRadius: radius.sm, padding: spacing.spacing_50 },
    variants: {
      variant: {
        light: { backgroundColor: colors.tokens['surface.brand'] },
        dark: { backgroundColor: colors.tokens['surface.brand.dark'] },
      },
    },
  },
  placement: (position: 'top' | 'bottom', targetHeight: number) => ({
    top: position === 'top' ? -spacing.spacing_200 : targetHeight + spacing.spacing_100,
  }),
}));

/** The bubble's fade in and out, which each `showToast` call restarts. */
const useToastCycle = (duration: number, delay: number) => {
  const [isVisible, setIsVisible] = useState(false);
  const opacity = useSharedValue(0);
  const offset = useSharedValue(ENTRANCE_OFFSET);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isMounted = useRef(true);

  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
      clearTimeout(timer.current);
    };
  }, []);

  const fadeOut = () => {
    opacity.set(withTiming(0, { duration: FADE_DURATION }));
    timer.current = setTimeout(() => setIsVisible(false), FADE_DURATION);
  };

  const enter = () => {
    opacity.set(withTiming(1, { duration: ENTRANCE_DURATION }));
    offset.set(withTiming(0, { duration: ENTRANCE_DURATION }));
    if (duration > 0) timer.current = setTimeout(fadeOut, duration);
  };

  const showToast = () => {
    // The trigger may have waited for something that outlived this component.
    if (!isMounted.current) return;
    clearTimeout(timer.current);
    opacity.set(0);
    offset.set(ENTRANCE_OFFSET);
    setIsVisible(true);
    timer.current = setTimeout(enter, delay);
  };

  return { isVisible, showToast, opacity, offset };
};

/** Floats a short confirmation next to the control that triggers it. */
export const ContextualToast = ({
  children,
  translationNamespace,
  translationKey,
  translationOptions,
  duration = 3000,
  delay = 0,
  variant = 'light',
  position = 'bottom',
  horizontalOffset = 0,
  testID,
}: ContextualToastProps) => {
  const { isVisible, showToast, opacity, offset } = useToastCycle(duration, delay);
  const [targetHeight, setTargetHeight] = useState(0);

  const movement = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [{ translateX: horizontalOffset }, { translateY: offset.get() }],
  }));

  return (
    <View
      testID={testID && `${testID}-target`}
      style={styles.target}
      onLayout={({ nativeEvent }) => setTargetHeight(nativeEvent.layout.height)}
    >
      {Children.map(children, (child) =>
        isValidElement<ToastTriggerProps>(child) ? cloneElement(child, { showToast }) : child,
      )}
      {isVisible && (
        <Animated.View
          pointerEvents="none"
          style={[styles.holder, styles.placement(position, targetHeight), movement]}
        >
          <View
            testID={testID && `${testID}-toast`}
            accessibilityLiveRegion="polite"
            style={styles.resolve('bubble', { variant })}
          >
            <Typography
              type="body.md"
              align="center"
              color={variant === 'light' ? 'tokens.text.action' : 'tokens.text.onDark'}
            >
              <Trans
                ns={translationNamespace}
                i18nKey={translationKey}
                values={translationOptions}
              />
            </Typography>
          </View>
        </Animated.View>
      )}
    </View>
  );
};
