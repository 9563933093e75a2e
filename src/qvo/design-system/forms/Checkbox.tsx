import type { ReactNode } from 'react';
import { useController, useFormContext } from 'react-hook-form';

import { SelectorCard } from '@qvo/design-system/cards/SelectorCard';
import type { SelectorCardProps } from '@qvo/design-system/cards/SelectorCard';
import { FormLabel } from '@qvo/design-system/forms/FormLabel';
import { StatelessCheckbox } from '@qvo/design-system/forms/StatelessCheckbox';
import type { StatelessCheckboxProps } from '@qvo/design-system/forms/StatelessCheckbox';
import { Box } from '@qvo/design-system/layout/Box';

interface SelectorCardOptions extends Partial<SelectorCardProps> {
  /** Shows the card as selected while the box is checked. */
  useSelected?: boolean;
}

interface FieldProps extends Omit<StatelessCheckboxProps, 'onPress' | 'selected'> {
  name: string;
  onPress?: (value: boolean) => void;
  /** Wraps the checkbox in a card that toggles it as a whole. */
  useSelectorCard?: boolean;
  selectorCardOptions?: SelectorCardOptions;
}

/** `label` is a heading above the box, which a card has no room for. Its text is `children`. */
type CheckboxProps = FieldProps &
  ({ label?: undefined } | { label: ReactNode; useSelectorCard?: false });

/** A checkbox bound to a yes/no field of the enclosing form. */
export const Checkbox = ({
  name,
  label,
  required = false,
  disabled = false,
  onPress,
  useSelectorCard = false,
  selectorCardOptions: { useSelected = false, ...cardOptions } = {},
  testID,
  ...checkboxProps
}: CheckboxProps) => {
  const { getValues, setValue } = useFormContext();
  const { field } = useController({ name, rules: { required } });
  const isDisabled = disabled || Boolean(field.disabled);

  const toggle = () => {
    if (isDisabled) return;
    const value = !getValues(name);
    setValue(name, value);
    onPress?.(value);
  };

  const checkbox = (
    <StatelessCheckbox
      {...checkboxProps}
      testID={testID}
      disabled={isDisabled}
      required={required}
      selected={Boolean(field.value)}
      onPress={toggle}
    />
  );

  if (useSelectorCard) {
    return (
      <Box width="100%">
        <SelectorCard
          testID={testID && `${testID}-selector-card`}
          onPress={toggle}
          showRadioIcon={false}
          {...cardOptions}
          selected={useSelected ? Boolean(field.value) : undefined}
        >
          {checkbox}
        </SelectorCard>
      </Box>
    );
  }

  return (
    <Box width="100%">
      {label ? <FormLabel label={label} /> : null}
      {checkbox}
    </Box>
  );
};
