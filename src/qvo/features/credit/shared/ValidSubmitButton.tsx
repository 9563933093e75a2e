import { useWatch } from 'react-hook-form';
import type { z } from 'zod';

import type { ButtonProps } from '@qvo/design-system/buttons/Button';
import { SubmitButton } from '@qvo/design-system/buttons/SubmitButton';

interface Props extends ButtonProps {
  schema: z.ZodType;
}

/**
 * A submit button that works as soon as what has been typed would pass. A form that checks its fields
 * when they are left notices that too late.
 */
export function ValidSubmitButton({ schema, disabled = false, ...props }: Props) {
  const values = useWatch();
  return <SubmitButton {...props} disabled={disabled || !schema.safeParse(values).success} />;
}
