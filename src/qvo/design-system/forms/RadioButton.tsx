/*
 * Renders a pressable row with a radio indicator and, if there are children, a text beside it. It
 * holds no state: `selected` comes from the caller, and a press only reaches the caller's
 * `onPress`, so the indicator changes when the caller renders it again with a new `selected`.
 */
import type { ReactNode } from 'react';
import { Pressable } from 'react-native';
import type { PressableProps } from 'react-native';

import { useTouchTarget } from '@qvo/design-system/buttons/useTouchTarget';
import { RadioIcon } from '@qvo/design-system/cards/RadioIcon';
import { Box } from '@qvo/design-system/layout/Box';
import { Columns } from '@qvo/design-system/layout/Columns';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

const { stacks } = getTheme().spacing;

export interface RadioButtonProps extends Omit<PressableProps, 'children' | 'disabled'> {
  children?: ReactNode;
  selected?: boolean;
  disabled?: boolean;
  /** The indicator's place beside a text of several lines; default "center". */
  alignRadioIcon?: 'center' | 'top';
}

/** A radio indicator with its text. */
export const RadioButton = ({
  children,
  selected = false,
  disabled = false,
  alignRadioIcon = 'center',
  testID,
  ...pressableProps
}: RadioButtonProps) => {
  // Computed from the caller's props and spread after them below, so what the hook returns wins
  // over a prop of the same name. The role, label and `disabled` stand before both spreads.
  const touchTarget = useTouchTarget(pressableProps);
  return (
    <Pressable
      accessible
      accessibilityRole="radio"
      aria-checked={selected}
      accessibilityLabel={typeof children === 'string' ? children : undefined}
      testID={testID}
      disabled={disabled}
      {...pressableProps}
      {...touchTarget}
    >
      <Columns space={stacks.spacing_100} alignY={alignRadioIcon}>
        <RadioIcon
          selected={selected}
          disabled={disabled}
          testID={testID && `${testID}-radio-icon`}
        />
        {children ? (
          <Box sizing="fluid">
            <Typography type="body.md">{children}</Typography>
          </Box>
        ) : null}
      </Columns>
    </Pressable>
  );
};
