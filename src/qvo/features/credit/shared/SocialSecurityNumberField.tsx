import { useFocusEffect } from 'expo-router';
import { useCallback } from 'react';
import { useFormContext } from 'react-hook-form';

import { TextField, type TextFieldProps } from '@qvo/design-system/forms/TextField';

const NAME = 'socialSecurityNumber';

/** Digits hide behind dots that only the user takes away. */
export const HIDDEN_DIGITS = { initial: true, toggle: true, toggleOnBlur: false };

/** Nine digits. The form forgets them when another screen takes over. */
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
