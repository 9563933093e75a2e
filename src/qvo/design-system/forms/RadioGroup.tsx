/*
 * Renders a single choice as radio rows or as selector cards and keeps the chosen value in a form
 * field. An option is selected when its value is strictly equal to the field's, and a press writes
 * that value into the field. The optional last row pairs a radio button with a text input; its
 * text lives in local state as well as in the field, and comparing the two tells whether that row
 * is the chosen one. A group without options renders nothing.
 */
import { useState } from 'react';
import type { ReactNode } from 'react';
import { useController } from 'react-hook-form';
import { TextInput, View } from 'react-native';

import { SelectorCard } from '@qvo/design-system/cards/SelectorCard';
import type { SelectorCardProps } from '@qvo/design-system/cards/SelectorCard';
import { FormLabel } from '@qvo/design-system/forms/FormLabel';
import { RadioButton } from '@qvo/design-system/forms/RadioButton';
import type { RadioButtonProps } from '@qvo/design-system/forms/RadioButton';
import { TextFieldStylesheet } from '@qvo/design-system/forms/textFieldStylesheet';
import { Stack } from '@qvo/design-system/layout/Stack';
import { getTheme } from '@qvo/design-system/theme/theme';

const { stacks } = getTheme().spacing;

interface Answer {
  value: unknown;
  disabled?: boolean;
}

/**
 * `children` is ruled out here and `label` in the card type, so an option can't be typed as both
 * kinds.
 */
interface RadioRowOption extends Answer, Omit<RadioButtonProps, 'children' | 'disabled'> {
  label: ReactNode;
  children?: undefined;
}

interface SelectorCardOption extends Answer, Omit<SelectorCardProps, 'disabled' | 'label'> {
  label?: undefined;
}

export type RadioGroupOption = RadioRowOption | SelectorCardOption;

interface RadioGroupProps {
  name: string;
  /** The first option decides the kind of all: with a `label` radio rows, without one cards. */
  options?: readonly RadioGroupOption[];
  /** Adds a last row for a typed answer; radio rows only. */
  allowOther?: boolean;
  otherLabel?: string;
  disabled?: boolean;
  testID?: string;
  label?: ReactNode;
  alignRadioIcon?: 'center' | 'top';
}

/** A single choice, bound to a field of the enclosing form. */
export const RadioGroup = ({ options = [], ...props }: RadioGroupProps) =>
  options.length > 0 ? <BoundRadioGroup options={options} {...props} /> : null;

/**
 * A component of its own because hooks can't be called conditionally: with no options it isn't
 * mounted, and `useController` doesn't run for the field.
 */
const BoundRadioGroup = ({
  name,
  options,
  allowOther = false,
  otherLabel,
  disabled = false,
  testID,
  label,
  alignRadioIcon = 'center',
}: RadioGroupProps & { options: readonly RadioGroupOption[] }) => {
  const { field } = useController({ name });
  const [otherText, setOtherText] = useState('');

  // Looks for the key in the first option alone; the others are drawn the same way whatever they
  // hold.
  const areRows = 'label' in (options[0] ?? {});
  const isGroupDisabled = disabled || Boolean(field.disabled);
  // Pressing the last row stores `otherText`, which is '' before any typing. The two are then
  // equal, so the row shows as selected and its input becomes editable.
  const isOtherSelected = field.value === otherText;
  const canType = isOtherSelected && !isGroupDisabled;

  return (
    <Stack space={stacks.spacing_100} accessibilityRole="radiogroup" testID={testID}>
      {label ? <FormLabel label={label} /> : null}
      {options.map(({ value, label: text, children, disabled: isOptionDisabled, ...option }) => {
        // A disabled group or form field overrides the option; an option can only add to it.
        const isDisabled = isGroupDisabled || Boolean(isOptionDisabled);
        const Option = areRows ? RadioButton : SelectorCard;
        // `option` is spread after `onPress` and `selected` and can replace them, but not the
        // props that follow it. The key is the value as a string, so values need distinct string
        // forms: 1 and '1' would clash. With the group's testID "plan", a disabled option of value
        // 3 gets "plan-3-disabled".
        return (
          <Option
            key={String(value)}
            onPress={() => field.onChange(value)}
            selected={field.value === value}
            {...option}
            disabled={isDisabled}
            testID={testID && `${testID}-${value}${isDisabled ? '-disabled' : ''}`}
            alignRadioIcon={alignRadioIcon}
          >
            {areRows ? text : children}
          </Option>
        );
      })}
      {allowOther && areRows ? (
        <View>
          <RadioButton
            onPress={() => field.onChange(otherText)}
            selected={isOtherSelected}
            disabled={isGroupDisabled}
            testID={testID && `${testID}-other`}
          >
            {otherLabel}
          </RadioButton>
          <TextInput
            value={otherText}
            onChangeText={(typed) => {
              // Both must change together. If the field kept the old text, it would no longer
              // equal `otherText`, and the row would lose its selection and lock the input in the
              // middle of typing.
              setOtherText(typed);
              field.onChange(typed);
            }}
            editable={canType}
            style={[
              TextFieldStylesheet.input(false, false, false, false, false),
              TextFieldStylesheet.resolve('inputVariant', { disabled: !canType }),
            ]}
            accessibilityLabel="Text input field"
            accessibilityHint="Text input field"
            testID="radio-group-other-input"
          />
        </View>
      ) : null}
    </Stack>
  );
};
