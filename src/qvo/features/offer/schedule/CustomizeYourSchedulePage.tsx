import { z } from 'zod';

import { Form } from '@qvo/design-system/forms/Form';

import {
  CustomizeYourScheduleForm,
  type CustomizeYourScheduleProps,
} from './CustomizeYourScheduleForm';

const schema = z.object({ paymentDay: z.number() });

/** Lets the renter choose on which day of the month the second payment falls. */
export const CustomizeYourSchedulePage = (props: CustomizeYourScheduleProps) => (
  <Form schema={schema}>
    <CustomizeYourScheduleForm {...props} />
  </Form>
);
