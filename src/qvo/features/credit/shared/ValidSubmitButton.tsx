import { useFormState } from 'react-hook-form';

import type { ButtonProps } from '@qvo/design-system/buttons/Button';
import { SubmitButton } from '@qvo/design-system/buttons/SubmitButton';

/** Enabled as soon as the values are valid. */
export function ValidSubmitButton({ disabled = false, ...props }: ButtonProps) {
  const { isValid } = useFormState();
  return <SubmitButton {...props} disabled={disabled || !isValid} />;
}
