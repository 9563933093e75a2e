/*
 * Puts the rent form inside a form context whose schema enforces the limits from
 * `useRentAmountLimits`.
 */
import { z } from 'zod';

import { Form } from '@qvo/design-system/forms/Form';
import {
  useRentAmountLimits,
  type RentAmountLimits,
} from '@qvo/providers/product/useRentAmountLimits';

import { RentAmountForm, type RentAmountFormProps } from './RentAmountForm';

/**
 * The validator comes from a hook, so the schema is built by the component and not once for the
 * module.
 */
export const getRentAmountSchema = (validator: RentAmountLimits['validator']) =>
  z.object({ rentAmountInCents: validator });

export interface RentAmountPageProps extends RentAmountFormProps {
  initialFormValues?: { rentAmountInCents?: number };
}

/**
 * `initialFormValues` only seeds the field. The prefill that overrides are measured against
 * travels separately in `props`.
 */
export function RentAmountPage({ initialFormValues, ...props }: RentAmountPageProps) {
  const { validator } = useRentAmountLimits();
  return (
    <Form
      schema={getRentAmountSchema(validator)}
      defaultValues={{ rentAmountInCents: initialFormValues?.rentAmountInCents }}
    >
      <RentAmountForm {...props} />
    </Form>
  );
}
