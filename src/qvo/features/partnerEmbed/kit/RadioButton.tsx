/*
 * Renders a selectable card with a radio icon, an optional badge and either a label or custom
 * content. It keeps no selection of its own: `selected` comes in, and a press only calls
 * `onPress`. `RadioGroup` supplies both when the card belongs to a form.
 */
import type { ReactNode } from 'react';
import { Pressable, type PressableProps } from 'react-native';

import { Stack } from '@qvo/design-system/layout/Stack';

import { BadgeLabel, type BadgeLabelProps } from './BadgeLabel';
import { palette } from './palette';
import { RadioIcon } from './RadioIcon';
import { Typography } from './Typography';

export interface RadioButtonProps extends Omit<
  PressableProps,
  'children' | 'disabled' | 'onPress' | 'style'
> {
  withBorder?: boolean;
  selected?: boolean;
  disabled?: boolean;
  /**
   * A plain string is the same as an object with only `primary`.
   */
  label?: string | { primary: string; secondary?: string };
  badge?: string | { text: string; variant?: BadgeLabelProps['variant'] };
  /** Shown instead of the label. */
  children?: ReactNode;
  onPress?: () => void;
}

/**
 * Both lines turn to the disabled color together, and an empty `secondary` adds no element.
 */
function Label({ label = '', disabled }: Pick<RadioButtonProps, 'label' | 'disabled'>) {
  const { primary, secondary } =
    typeof label === 'string' ? { primary: label, secondary: undefined } : label;
  return (
    <>
      <Typography color={disabled ? 'text.disabled' : 'text.default'} selectable={false}>
        {primary}
      </Typography>
      {secondary ? (
        <Typography type="body.sm" color={disabled ? 'text.disabled' : 'text.alternative'}>
          {secondary}
        </Typography>
      ) : null}
    </>
  );
}

/** A radio button that is not bound to a form. For a form field, use `RadioGroup.Choice`. */
export function RadioButton({
  withBorder = true,
  selected = false,
  disabled = false,
  label,
  badge,
  children,
  onPress,
  testID,
  ...props
}: RadioButtonProps) {
  // Brings the badge forms to one shape. "New" becomes text "New" with the `success` variant; no
  // badge gives an undefined text, and then no badge is drawn.
  const { text, variant = 'success' } = typeof badge === 'object' ? badge : { text: badge };
  // Used only while enabled; a disabled card looks the same at its border whether selected or not,
  // and the icon alone shows the difference.
  const enabledBorder = selected ? palette.border.pressed : palette.border.default;
  // The border width does not depend on `selected`, so selecting a card does not shift the layout.
  const look = {
    borderWidth: withBorder ? 2 : 0,
    borderColor: disabled ? palette.border.disabled : enabledBorder,
    backgroundColor: disabled ? palette.surface.subdued : palette.surface.default,
  };
  // The spread comes first so that callers can't replace the role, state or press handling. Inner
  // test IDs are built only when `testID` is set, which avoids names such as "undefined-badge".
  // `children` replaces the label unless it is null or undefined.
  return (
    <Pressable
      {...props}
      accessibilityRole="radio"
      accessibilityState={{ selected, disabled }}
      disabled={disabled}
      testID={testID}
      onPress={() => onPress?.()}
    >
      <Stack space={2} padding={4} radius="lg" style={look}>
        {text ? (
          <BadgeLabel variant={variant} testID={testID && `${testID}-badge`}>
            {text}
          </BadgeLabel>
        ) : null}
        <Stack horizontal space={3} align="center">
          <RadioIcon selected={selected} disabled={disabled} testID={testID && `${testID}-icon`} />
          <Stack space={1} sizing="fluid">
            {children ?? <Label label={label} disabled={disabled} />}
          </Stack>
        </Stack>
      </Stack>
    </Pressable>
  );
}
