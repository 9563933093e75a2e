/*
 * Renders a bare icon as a button on top of `AnimatedPressable`. While loading, a spinner replaces
 * the icon and presses are blocked, just as when it is disabled.
 */
import { View } from 'react-native';

import type { Drawing } from '@qvo/assets/icons';
import { AnimatedPressable } from '@qvo/design-system/buttons/AnimatedPressable';
import type { AnimatedPressableProps } from '@qvo/design-system/buttons/AnimatedPressable';
import { LoadingSpinner } from '@qvo/design-system/buttons/LoadingSpinner';
import { createStyleSheet } from '@qvo/design-system/theme/styleSheet';

export interface IconButtonProps extends Omit<AnimatedPressableProps, 'children' | 'disabled'> {
  Icon: Drawing;
  loading?: boolean;
  disabled?: boolean;
  size?: 'sm';
}

const styles = createStyleSheet(({ radius }) => ({
  circle: { borderRadius: radius.full, alignItems: 'center', justifyContent: 'center' },
  centered: { alignItems: 'center' },
}));

/**
 * No accessibility label is set here, so the caller has to pass one for screen readers. `disabled`
 * comes after the spread props and includes `loading`, while a caller's `accessibilityState` can
 * override `busy`.
 */
export const IconButton = ({
  Icon,
  loading = false,
  disabled = false,
  size,
  accessibilityState,
  ...props
}: IconButtonProps) => {
  const side = size === 'sm' ? 16 : 24;
  return (
    <AnimatedPressable
      accessibilityRole="button"
      {...props}
      accessibilityState={{ busy: loading, ...accessibilityState }}
      disabled={loading || disabled}
    >
      <View style={size === 'sm' && styles.centered}>
        <View style={styles.circle}>
          {loading ? (
            <LoadingSpinner size="xs" color="dark" />
          ) : (
            <Icon width={side} height={side} />
          )}
        </View>
      </View>
    </AnimatedPressable>
  );
};
