/*
 * Connects a labelled checkbox to a field of the surrounding form. The form holds the value, and
 * the component derives its checked and disabled states from it on each render.
 */
import type { ReactNode } from 'react';
import { useController } from 'react-hook-form';
import { Pressable, type PressableProps } from 'react-native';

import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';

import { CheckboxIcon } from './CheckboxIcon';
import { TextOrContent } from './TextOrContent';
import type { TypographyProps } from './Typography';

interface Props extends Omit<PressableProps, 'children' | 'disabled' | 'onPress'> {
  /** The form field. */
  name: string;
  children: ReactNode;
  disabled?: boolean;
  selectable?: boolean;
  labelProps?: TypographyProps;
  onPress?: (checked: boolean) => void;
}

export function Checkbox({
  name,
  children,
  disabled: isLocked = false,
  selectable = false,
  labelProps,
  onPress,
  testID,
  ...props
}: Props) {
  // Without a `control`, React Hook Form takes it from context, so this has to render inside a
  // form provider.
  const { field } = useController({ name });
  // A field that has no value yet shows as unchecked.
  const checked = Boolean(field.value);
  // Either the caller or the form can lock the box.
  const disabled = isLocked || Boolean(field.disabled);
  // The form is updated first, then `onPress` receives the new value, not the old one.
  const toggle = () => {
    field.onChange(!checked);
    onPress?.(!checked);
  };
  return (
    <Pressable
      {...props}
      accessibilityRole="checkbox"
      accessibilityState={{ checked, disabled }}
      disabled={disabled}
      testID={testID}
      onPress={toggle}
    >
      <Stack horizontal space={3} align="center">
        <CheckboxIcon checked={checked} disabled={disabled} testID={testID && `${testID}-icon`} />
        <Box sizing="fluid">
          <TextOrContent
            color={disabled ? 'text.disabled' : 'text.default'}
            selectable={selectable}
            {...labelProps}
          >
            {children}
          </TextOrContent>
        </Box>
      </Stack>
    </Pressable>
  );
}
