import { useWatch } from 'react-hook-form';
import type { z } from 'zod';

import type { ButtonProps } from '@qvo/design-system/buttons/Button';
import { SubmitButton } from '@qvo/design-system/buttons/SubmitButton';

interface Props extends ButtonProps {
  schema: z.ZodType;
}

/** Enabled as soon as the values are valid. In `onBlur` mode, `isValid` only updates on blur. */
export function ValidSubmitButton({ schema, disabled = false, ...props }: Props) {
  const values = useWatch();
  return <SubmitButton {...props} disabled={disabled || !schema.safeParse(values).success} />;
}
