/*
 * Renders a pressable whose colours and content follow three states: disabled, loading and hovered
 * or pressed. Loading blocks presses just as `disabled` does but keeps the active colours, so a
 * busy button does not look unavailable.
 */
import { useState, type ReactNode } from 'react';
import { Pressable, type PressableProps } from 'react-native';

import { createStyleSheet } from '@qvo/design-system/theme/styleSheet';

import { palette } from './palette';
import { ThreeDotsLoader } from './ThreeDotsLoader';
import { Typography } from './Typography';

/**
 * The omitted props are narrowed below or, like `style`, set by the button itself.
 */
interface Props extends Omit<PressableProps, 'children' | 'disabled' | 'onPress' | 'style'> {
  children: ReactNode;
  isLoading?: boolean;
  disabled?: boolean;
  onPress?: () => void;
}

/** The partner's primary button. */
export function Button({
  children,
  isLoading = false,
  disabled = false,
  onPress,
  testID,
  ...props
}: Props) {
  // Kept in state because the style callback here takes only `pressed`.
  const [isHovered, setIsHovered] = useState(false);
  // Disabled comes first, so hovering cannot light up a button that does nothing.
  const getBackground = (isPressed: boolean) => {
    if (disabled) return palette.action.primaryDisabled;
    return isHovered || isPressed ? palette.action.hover : palette.action.primary;
  };

  // Props spread before the fixed ones can change the accessibility role, but not the hover
  // handlers or the blocking. `onPress` is called without the press event, as its type promises.
  return (
    <Pressable
      accessibilityRole="button"
      {...props}
      testID={testID}
      disabled={disabled || isLoading}
      onPress={() => onPress?.()}
      onHoverIn={() => setIsHovered(true)}
      onHoverOut={() => setIsHovered(false)}
      style={({ pressed }) => [styles.button, { backgroundColor: getBackground(pressed) }]}
    >
      {isLoading ? (
        <ThreeDotsLoader
          color={disabled ? palette.text.alternative : palette.text.onDark}
          testID={testID && `${testID}-loading-indicator`}
        />
      ) : (
        <Typography
          type="button"
          selectable={false}
          color={disabled ? 'text.disabled' : 'text.onDark'}
          testID={testID && `${testID}-text`}
        >
          {children}
        </Typography>
      )}
    </Pressable>
  );
}

const styles = createStyleSheet(({ radius, spacing }) => ({
  button: {
    height: spacing.spacing_250,
    paddingHorizontal: spacing.spacing_100,
    borderRadius: radius.md,
    alignItems: 'center',
    justifyContent: 'center',
  },
}));
