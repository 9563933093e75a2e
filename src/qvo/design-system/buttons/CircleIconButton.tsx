/*
 * Makes a `CircleIcon` pressable: the press and accessibility props go to the `AnimatedPressable`,
 * and what is left goes to the circle.
 */
import { AnimatedPressable } from '@qvo/design-system/buttons/AnimatedPressable';
import type { AnimatedPressableProps } from '@qvo/design-system/buttons/AnimatedPressable';
import { CircleIcon } from '@qvo/design-system/buttons/CircleIcon';
import type { CircleIconProps } from '@qvo/design-system/buttons/CircleIcon';
import { getTheme } from '@qvo/design-system/theme/theme';

/**
 * `opacity` is left out because it follows from `disabled`: 0.5 when disabled, otherwise 1.
 * `buttonSize` is offered as `size` instead.
 */
export interface CircleIconButtonProps
  extends
    Omit<CircleIconProps, 'buttonSize' | 'opacity'>,
    Pick<
      AnimatedPressableProps,
      'onPress' | 'hitSlop' | 'accessibilityLabel' | 'accessibilityHint'
    > {
  /** Diameter in px, by default 40. */
  size?: number;
  disabled?: boolean;
}

/**
 * `testID` is taken out of the rest, so it lands on the pressable and not on the circle. An
 * undefined `size` leaves the default to `CircleIcon`.
 */
export const CircleIconButton = ({
  onPress,
  testID,
  size,
  hitSlop = getTheme().spacing.spacing_12_5,
  disabled = false,
  accessibilityLabel,
  accessibilityHint,
  ...circleProps
}: CircleIconButtonProps) => (
  <AnimatedPressable
    testID={testID}
    onPress={onPress}
    disabled={disabled}
    hitSlop={hitSlop}
    accessibilityRole="button"
    accessibilityState={{ disabled }}
    accessibilityLabel={accessibilityLabel}
    accessibilityHint={accessibilityHint}
  >
    <CircleIcon {...circleProps} buttonSize={size} opacity={disabled ? 0.5 : 1} />
  </AnimatedPressable>
);
