/*
 * Provides the form context that the schedule form reads, with a schema that rejects submitting
 * until paymentDay holds a number.
 */
import { z } from 'zod';

import { Form } from '@qvo/design-system/forms/Form';

import {
  CustomizeYourScheduleForm,
  type CustomizeYourScheduleProps,
} from './CustomizeYourScheduleForm';

const schema = z.object({ paymentDay: z.number() });

export const CustomizeYourSchedulePage = (props: CustomizeYourScheduleProps) => (
  <Form schema={schema}>
    <CustomizeYourScheduleForm {...props} />
  </Form>
);
