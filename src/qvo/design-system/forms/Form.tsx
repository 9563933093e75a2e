import { zodResolver } from '@hookform/resolvers/zod';
import type { ReactNode } from 'react';
import { FormProvider, useForm, useFormContext } from 'react-hook-form';
import type { FieldValues, UseFormProps, UseFormReturn } from 'react-hook-form';
import type { z } from 'zod';

export type FormProps<Input extends FieldValues, Output> = Omit<
  UseFormProps<NoInfer<Input>, unknown, NoInfer<Output>>,
  'resolver'
> & {
  schema: z.ZodType<Output, Input>;
  children?: ReactNode;
};

/** Holds a form's state and provides it to the fields below. */
export const Form = <Input extends FieldValues, Output>({
  schema,
  children,
  ...options
}: FormProps<Input, Output>) => {
  const form = useForm<Input, unknown, Output>({ ...options, resolver: zodResolver(schema) });

  return <FormProvider {...form}>{children}</FormProvider>;
};

/** The enclosing form; the schema only names the shape of its values. */
export const useFormContextWithSchema = <Input extends FieldValues, Output>(
  _schema: z.ZodType<Output, Input>,
): UseFormReturn<Input, unknown, Output> => useFormContext<Input, unknown, Output>();
