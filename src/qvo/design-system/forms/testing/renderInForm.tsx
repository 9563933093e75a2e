/*
 * Renders the given fields in a Form whose schema accepts any values, next to a small component
 * that hands the form's methods out to the test.
 */
import { render } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import type { UseFormReturn } from 'react-hook-form';
import { z } from 'zod';

import { Form, useFormContextWithSchema } from '@qvo/design-system/forms/Form';
import type { FormProps } from '@qvo/design-system/forms/Form';

type Values = Record<string, unknown>;

const anyValues = z.record(z.string(), z.unknown());

/** Renders fields inside a form and gives access to that form. */
export const renderInForm = (
  fields: ReactElement,
  options: Partial<FormProps<Values, Values>> = {},
) => {
  const access: { form?: UseFormReturn<Values, unknown, Values> } = {};
  // Has to be rendered inside the Form, because the hook reads the form from its context.
  const Access = () => {
    const form = useFormContextWithSchema(anyValues);
    Object.assign(access, { form });
    return null;
  };

  render(
    <Form schema={anyValues} {...options}>
      <Access />
      {fields}
    </Form>,
  );
  // Filled in by now, as Access has already run during the render.
  return access.form!;
};
