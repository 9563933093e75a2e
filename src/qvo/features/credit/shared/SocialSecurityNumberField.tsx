import { useFocusEffect } from 'expo-router';
import { useCallback } from 'react';
import { useFormContext } from 'react-hook-form';

import { TextField, type TextFieldProps } from '@qvo/design-system/forms/TextField';

const NAME = 'socialSecurityNumber';

/** The digits start hidden, and only the eye button changes that. */
export const HIDDEN_DIGITS = { initial: true, toggle: true, toggleOnBlur: false };

/** Clears itself when the screen loses focus, so the SSN doesn't stay in memory. */
export function SocialSecurityNumberField(props: Omit<TextFieldProps, 'name'>) {
  const { resetField } = useFormContext();
  useFocusEffect(useCallback(() => () => resetField(NAME), [resetField]));

  return (
    <TextField
      {...props}
      name={NAME}
      keyboardType="number-only"
      mask="### - ## - ####"
      replace={/\D/g}
      nextField={false}
      autoComplete="off"
    />
  );
}
