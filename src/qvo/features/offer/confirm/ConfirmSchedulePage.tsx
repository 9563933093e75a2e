import { z } from 'zod';

import { Form } from '@qvo/design-system/forms/Form';

import { ConfirmScheduleForm, type ConfirmSchedulePageProps } from './ConfirmScheduleForm';

const schema = z.object({
  agreedToPaymentTerms: z.boolean(),
  agreedToMembershipFeeTerms: z.boolean(),
});
const nothingAgreed = { agreedToPaymentTerms: false, agreedToMembershipFeeTerms: false };

export const ConfirmSchedulePage = (props: ConfirmSchedulePageProps) => (
  <Form schema={schema} mode="onChange" defaultValues={nothingAgreed}>
    <ConfirmScheduleForm {...props} />
  </Form>
);
