/*
 * Supplies the form state that ConfirmScheduleForm reads from context, starting with neither box
 * ticked.
 */
import { z } from 'zod';

import { Form } from '@qvo/design-system/forms/Form';

import { ConfirmScheduleForm, type ConfirmSchedulePageProps } from './ConfirmScheduleForm';

/**
 * Both fields accept false, so validation does not enforce the ticks; the submit button's disabled
 * state does.
 */
const schema = z.object({
  agreedToPaymentTerms: z.boolean(),
  agreedToMembershipFeeTerms: z.boolean(),
});
const nothingAgreed = { agreedToPaymentTerms: false, agreedToMembershipFeeTerms: false };

export function ConfirmSchedulePage(props: ConfirmSchedulePageProps) {
  const { paymentItems, membershipPaymentCard } = props;
  // Two payments and a fee of 1499 join as "first,second,1499". A missing fee leaves the last
  // place empty, so a fee that arrives later also changes the key and remounts the form.
  const amounts = [
    ...paymentItems.map(({ paymentAmount }) => paymentAmount),
    membershipPaymentCard.membershipPaymentAmountCents,
  ];
  return (
    // Another card can change the amounts, and then the user has to agree anew.
    <Form key={amounts.join()} schema={schema} mode="onChange" defaultValues={nothingAgreed}>
      <ConfirmScheduleForm {...props} />
    </Form>
  );
}
