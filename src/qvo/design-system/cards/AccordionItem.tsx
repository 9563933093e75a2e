/*
 * Renders a pressable header and mounts the body only while it is open, fading it in and out. It
 * keeps no state: a press just calls the caller, who must pass a new `isOpen` for anything to
 * change.
 */
import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';

/**
 * Shared with the accordion, whose layout transition and scroll delay depend on it, so changing it
 * keeps the three in step.
 */
export const ANIMATION_DURATION = 300;

interface AccordionItemProps {
  /** The header. */
  title: ReactNode;
  isOpen: boolean;
  onPress?: () => void;
  disabled?: boolean;
  testID?: string;
  children?: ReactNode;
}

/** A header with a body below it while open; the caller holds the state. */
export const AccordionItem = ({
  title,
  isOpen,
  onPress,
  disabled = false,
  testID,
  children,
}: AccordionItemProps) => (
  <View>
    <Pressable
      accessibilityRole="button"
      aria-expanded={isOpen}
      disabled={disabled}
      onPress={() => onPress?.()}
      testID={testID}
    >
      {title}
    </Pressable>
    {isOpen ? (
      <Animated.View
        entering={FadeIn.duration(ANIMATION_DURATION)}
        exiting={FadeOut.duration(ANIMATION_DURATION)}
      >
        {children}
      </Animated.View>
    ) : null}
  </View>
);
