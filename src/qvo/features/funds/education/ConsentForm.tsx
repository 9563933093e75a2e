/*
 * Provides a one-field form for the consent checkbox, unticked at first, and a hook that reads it.
 */
import type { ReactNode } from 'react';
import { useWatch } from 'react-hook-form';
import { z } from 'zod';

import { Form } from '@qvo/design-system/forms/Form';

const schema = z.object({ checkbox: z.boolean() });

/** Holds the state of the agreements checkbox. */
export const ConsentForm = ({ children }: { children: ReactNode }) => (
  <Form schema={schema} defaultValues={{ checkbox: false }}>
    {children}
  </Form>
);

/**
 * Must be called beneath ConsentForm, and rerenders its caller on each change.
 */
export const useIsConsentChecked = () =>
  useWatch<z.infer<typeof schema>, 'checkbox'>({ name: 'checkbox' });
