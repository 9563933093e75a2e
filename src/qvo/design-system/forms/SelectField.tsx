/*
 * Displays the value of a form field in a bordered, pressable row with a chevron, and the field's
 * error beneath it. Data flows one way here: the component reads the field but never writes to it.
 * A press goes to the `onPress` of the screen, which has to put the chosen value into the form
 * under the same `name` for the row to show it.
 */
import { useController } from 'react-hook-form';
import type { ComponentProps } from 'react';
import { View } from 'react-native';

import { ChevronUpDownIcon } from '@qvo/assets/icons';
import { AnimatedPressable } from '@qvo/design-system/buttons/AnimatedPressable';
import { FormLabel } from '@qvo/design-system/forms/FormLabel';
import type { FormLabelProps } from '@qvo/design-system/forms/FormLabel';
import { createStyleSheet } from '@qvo/design-system/theme/styleSheet';
import { Typography } from '@qvo/design-system/theme/Typography';

/**
 * The `hasError` variant changes the border color alone, so the row keeps its size when the field
 * turns invalid.
 */
const styles = createStyleSheet(({ colors: { tokens }, radius, spacing }) => ({
  row: {
    base: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      minHeight: 52,
      padding: spacing.spacing_75,
      borderWidth: 1,
      borderColor: tokens['border.default'],
      borderRadius: radius.lg,
      backgroundColor: tokens['surface.default'],
    },
    variants: { hasError: { true: { borderColor: tokens['border.critical'] } } },
  },
  error: { marginVertical: spacing.spacing_50 },
}));

interface SelectFieldProps extends Omit<ComponentProps<typeof AnimatedPressable>, 'children'> {
  name: string;
  label?: string;
  labelProps?: Omit<FormLabelProps, 'label'>;
  placeholder?: string;
}

/** Shows the chosen value of a field; pressing it is for the screen to open its picker. */
export const SelectField = ({
  name,
  label,
  labelProps,
  placeholder,
  testID,
  onPress,
  ...pressableProps
}: SelectFieldProps) => {
  const { field, fieldState } = useController({ name });
  // An unset or null field reads as ''. Other values are taken to be strings already; nothing
  // converts them.
  const value: string = field.value ?? '';
  // With `||` an empty string also gives way to the placeholder: '' with the placeholder "Choose"
  // shows "Choose", while "TX" shows "TX". The color below depends on `value`, not on `shown`, so
  // a placeholder stays subdued.
  const shown = value || placeholder || '';

  // The spoken label falls back from `label` to `placeholder` to `name`, so the button has a name
  // to announce even without visible text. `pressableProps` comes last and can replace these
  // accessibility props.
  return (
    <View>
      {label ? <FormLabel label={label} {...labelProps} /> : null}
      <AnimatedPressable
        accessible
        accessibilityRole="button"
        accessibilityLabel={label || placeholder || name}
        aria-valuetext={shown}
        accessibilityHint={`Tap to select ${label || name}`}
        testID={testID}
        onPress={onPress}
        {...pressableProps}
      >
        <View style={styles.resolve('row', { hasError: fieldState.invalid })}>
          <Typography
            type="body.md"
            color={value ? 'tokens.text.default' : 'tokens.text.subdued'}
            testID={testID && `${testID}-value`}
          >
            {shown}
          </Typography>
          <ChevronUpDownIcon width={16} height={16} />
        </View>
      </AnimatedPressable>
      {fieldState.invalid ? (
        <Typography
          type="body.sm"
          color="tokens.text.critical"
          accessibilityLiveRegion="polite"
          style={styles.error}
        >
          {fieldState.error?.message}
        </Typography>
      ) : null}
    </View>
  );
};
