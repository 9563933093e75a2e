/*
 * Draws a checkbox with an optional label on either side of it. The caller owns the state:
 * `selected` sets the look and what is announced, and a press calls `onPress` without arguments,
 * leaving it to the caller to pass a new `selected`. The box is built once as an element and then
 * placed before or after the label, so both layouts share the same markup.
 */
import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';
import type { PressableProps } from 'react-native';

import { CheckmarkIcon } from '@qvo/assets/icons';
import { useTouchTarget } from '@qvo/design-system/buttons/useTouchTarget';
import { HorizontalPosition, VerticalPosition } from '@qvo/design-system/forms/checkboxPositions';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { createStyleSheet } from '@qvo/design-system/theme/styleSheet';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

const { colors, spacing } = getTheme();

/**
 * Selecting fills the box and thins its border, while `disabled` and `required` change colors. The
 * variants are independent flags and several can apply at once. The box measures come from the
 * module's `spacing`, the colors and the radius from the callback's theme.
 */
const styles = createStyleSheet(({ colors: { tokens }, radius }) => ({
  box: {
    base: {
      width: spacing.spacing_150,
      height: spacing.spacing_150,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: tokens['surface.default'],
      borderColor: tokens['border.default'],
      borderWidth: 1,
      borderRadius: radius.sm,
    },
    variants: {
      selected: { true: { backgroundColor: tokens['action.primary.pressed'], borderWidth: 0.3 } },
      disabled: {
        true: {
          backgroundColor: tokens['surface.disabled'],
          borderColor: tokens['border.disabled'],
        },
      },
      required: { true: { borderColor: tokens['border.critical'] } },
    },
  },
}));

export interface StatelessCheckboxProps extends Omit<
  PressableProps,
  'children' | 'disabled' | 'onPress'
> {
  children?: ReactNode;
  selected?: boolean;
  onPress?: () => void;
  disabled?: boolean;
  /** Renders the box in the critical color. */
  required?: boolean;
  /**
   * Also ends the test id of the box's column, so moving the box to the other side changes that
   * id.
   */
  checkboxPosition?: HorizontalPosition;
  checkboxAlign?: VerticalPosition;
  /** Room between the box and its label, in units of 4 px. */
  overrideSpacing?: number;
}

/** A checkbox whose state the caller holds. */
export const StatelessCheckbox = ({
  children,
  selected = false,
  onPress,
  disabled = false,
  required = false,
  checkboxPosition = HorizontalPosition.LEFT,
  checkboxAlign = VerticalPosition.CENTER,
  overrideSpacing,
  testID,
  ...pressableProps
}: StatelessCheckboxProps) => {
  // Spread after `pressableProps` below, so the hook's result wins over the caller's props of the
  // same name.
  const touchTarget = useTouchTarget(pressableProps);
  // The checkmark is always mounted and merely turns transparent when not selected, so toggling
  // changes an opacity instead of adding and removing an icon.
  const box = (
    <Column
      sizing="content"
      alignY={checkboxAlign}
      testID={testID && `${testID}-checkbox-${checkboxPosition}`}
    >
      <View style={styles.resolve('box', { selected, disabled, required })}>
        <CheckmarkIcon
          width={spacing.spacing_125}
          height={spacing.spacing_125}
          fill={colors.tokens[disabled ? 'icon.brand.disabled' : 'icon.onDark']}
          opacity={selected ? 1 : 0}
        />
      </View>
    </Column>
  );

  // `pressableProps` can replace the props before it, such as the role. A string label is wrapped
  // in `Typography` because React Native renders text only inside a text component; other children
  // are rendered as given. An `overrideSpacing` of 0 counts as not given and yields the default
  // gap.
  return (
    <Pressable
      accessible
      accessibilityRole="checkbox"
      aria-checked={selected}
      testID={testID}
      disabled={disabled}
      onPress={() => onPress?.()}
      {...pressableProps}
      {...touchTarget}
    >
      <Columns space={overrideSpacing || spacing.stacks.spacing_100} alignY={checkboxAlign}>
        {checkboxPosition === HorizontalPosition.LEFT ? box : null}
        {children ? (
          <Column testID={testID && `${testID}-label`}>
            {typeof children === 'string' ? <Typography>{children}</Typography> : children}
          </Column>
        ) : null}
        {checkboxPosition === HorizontalPosition.RIGHT ? box : null}
      </Columns>
    </Pressable>
  );
};
