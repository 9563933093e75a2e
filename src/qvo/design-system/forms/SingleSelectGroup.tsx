/*
 * Lays out short answers as buttons in a grid and stores the value of the pressed one in a form
 * field. The button whose value equals the field's gets the filled look and the selected
 * accessibility state. When the field is invalid, a message follows the buttons inside the same
 * grid. Without options nothing is rendered.
 */
import type { ComponentProps } from 'react';
import { useController } from 'react-hook-form';

import { Button } from '@qvo/design-system/buttons/Button';
import { FormLabel } from '@qvo/design-system/forms/FormLabel';
import { Tiles } from '@qvo/design-system/layout/Tiles';
import { getTheme } from '@qvo/design-system/theme/theme';

const { stacks } = getTheme().spacing;

interface SingleSelectOption {
  label: string;
  value: string;
  /**
   * Used as it stands; otherwise the id is built from the group's, so "size" and the value "m"
   * give "size-m".
   */
  testID?: string;
}

export interface SingleSelectGroupProps {
  name: string;
  options?: readonly SingleSelectOption[];
  disabled?: boolean;
  columns?: number;
  /** Room between the cells, in units of 4 px. */
  spacing?: number;
  /** Given to every option after the group's own props. */
  buttonProps?: Partial<ComponentProps<typeof Button>>;
  onOptionSelect?: (value: string) => void;
  testID?: string;
}

/** One of a few short answers, picked by pressing its button. */
export const SingleSelectGroup = ({ options = [], ...props }: SingleSelectGroupProps) =>
  options.length > 0 ? <BoundSingleSelectGroup options={options} {...props} /> : null;

/**
 * Separate from the exported component so that `useController` runs only when there are options,
 * without a conditional hook call.
 */
const BoundSingleSelectGroup = ({
  name,
  options,
  disabled = false,
  columns = 1,
  spacing = stacks.spacing_100,
  buttonProps,
  onOptionSelect,
  testID,
}: SingleSelectGroupProps & { options: readonly SingleSelectOption[] }) => {
  const { field, fieldState } = useController({ name });

  // `buttonProps` is spread last and therefore wins over everything set here, `onPress` and
  // `disabled` included.
  return (
    <Tiles columns={columns} space={spacing} testID={testID}>
      {options.map((option) => (
        <Button
          key={option.value}
          label={option.label}
          {...(field.value === option.value
            ? { color: 'jewelPurple', type: 'default' }
            : { color: 'secondary', type: 'bordered' })}
          size="md"
          accessibilityState={{ selected: field.value === option.value }}
          disabled={disabled || Boolean(field.disabled)}
          onPress={() => {
            // The form is told before the callback. Pressing the chosen button again repeats both
            // calls with the same value; it doesn't clear the choice.
            field.onChange(option.value);
            onOptionSelect?.(option.value);
          }}
          testID={option.testID ?? (testID && `${testID}-${option.value}`)}
          {...buttonProps}
        />
      ))}
      {fieldState.invalid ? (
        <FormLabel
          label={fieldState.error?.message || 'Selection required'}
          accessibilityLiveRegion="polite"
        />
      ) : null}
    </Tiles>
  );
};
