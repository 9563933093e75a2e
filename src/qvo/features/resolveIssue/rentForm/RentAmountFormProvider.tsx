import type { ReactNode } from 'react';
import { z } from 'zod';

import { Form } from '@qvo/design-system/forms/Form';
import { useRentAmountLimits } from '@qvo/providers/product/useRentAmountLimits';

export interface RentAmountValues {
  rentAmountInCents: number | '';
}

/** A form with one empty rent field, held to the product's limits. */
export function RentAmountFormProvider({ children }: { children: ReactNode }) {
  const { validator } = useRentAmountLimits();
  return (
    <Form
      schema={z.object({ rentAmountInCents: z.unknown().pipe(validator) })}
      defaultValues={{ rentAmountInCents: '' }}
    >
      {children}
    </Form>
  );
}
