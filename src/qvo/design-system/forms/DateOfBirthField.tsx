import { TextField } from '@qvo/design-system/forms/TextField';
import type { TextFieldProps } from '@qvo/design-system/forms/TextField';

/** Eight digits, stored as month / day / year with spaces around the slashes. */
export const DateOfBirthField = (props: TextFieldProps) => (
  <TextField {...props} keyboardType="number-only" mask="## / ## / ####" replace={/\D/g} />
);
