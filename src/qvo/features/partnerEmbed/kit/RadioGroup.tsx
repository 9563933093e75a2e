/*
 * Binds a set of radio cards to one form field. Each choice is cloned with its selection, disabled
 * state, test ID and press handler worked out from the field, so the form holds the only copy of
 * the value.
 */
import { Children, cloneElement, isValidElement, type ReactNode } from 'react';
import { useController } from 'react-hook-form';

import { Stack } from '@qvo/design-system/layout/Stack';

import { RadioButton, type RadioButtonProps } from './RadioButton';

interface ChoiceProps extends RadioButtonProps {
  /** What the field is set to when this choice is selected. */
  value: string;
}

/**
 * Takes `value` out so that it is not passed on to the `Pressable`.
 */
const RadioButtonInGroup = ({ value: _value, ...props }: ChoiceProps) => <RadioButton {...props} />;

interface Props {
  /** The form field. */
  name: string;
  disabled?: boolean;
  testID: string;
  children: ReactNode;
}

export function RadioGroup({ name, disabled = false, testID, children }: Props) {
  // No `control` is passed, so the group must be rendered inside a `FormProvider`.
  const { field } = useController({ name });
  return (
    <Stack space={3} accessibilityRole="radiogroup" testID={testID}>
      {Children.map(children, (child, index) => {
        // `Children.map` passes empty children as null, so a conditional choice that yields
        // `false` throws here, as does a fragment or wrapper.
        if (!isValidElement<ChoiceProps>(child) || child.type !== RadioButtonInGroup) {
          throw new Error(
            `RadioGroup children must be RadioGroup.Choice components; encountered invalid child at index ${index}`,
          );
        }
        const choice = child.props;
        return cloneElement(child, {
          selected: field.value === choice.value,
          disabled: disabled || field.disabled || choice.disabled,
          testID: `${testID}-radio-item-${index}`,
          // The field is updated before the choice's own handler runs.
          onPress: () => {
            field.onChange(choice.value);
            choice.onPress?.();
          },
        });
      })}
    </Stack>
  );
}

RadioGroup.Choice = RadioButtonInGroup;
