import { TextField, type TextFieldProps } from '@qvo/design-system/forms/TextField';

import { SUPPORTED_COUNTRIES, type CountryCode } from './phone';

interface PhoneInputFieldProps extends TextFieldProps {
  country: CountryCode;
}

/** Keeps a national number in its masked form, also when it is pasted with its "+1". */
export function PhoneInputField({ country, ...props }: PhoneInputFieldProps) {
  const { mask, prefix } = SUPPORTED_COUNTRIES[country];
  return (
    <TextField
      {...props}
      clearButtonMode="while-editing"
      autoComplete="tel"
      textContentType="telephoneNumber"
      keyboardType="phone-pad"
      mask={mask}
      replace={new RegExp(`^[\\D0${prefix.charAt(1)}]+|\\D`, 'g')}
    />
  );
}
