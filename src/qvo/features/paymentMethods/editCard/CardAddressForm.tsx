/*
 * Wraps its children in one form whose starting values come from the card's stored address and the
 * account's name, so that fields and buttons inside share its state and schema.
 */
import type { ReactNode } from 'react';

import { Form } from '@qvo/design-system/forms/Form';
import type { WalletCard } from '@qvo/providers/api/codegen/models';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';

import { toAddressFields, toStateCode } from '../billingDetails';
import { useEditCardSchema } from './useEditCardSchema';

/**
 * A stored '93650-1234' is cut to '93650'; a shorter zip stays as it is.
 */
const ZIP_LENGTH = 5;

/** The form state for a saved card's billing address. */
export function CardAddressForm({ card, children }: { card: WalletCard; children: ReactNode }) {
  const schema = useEditCardSchema();
  const { customerName = '' } = useAccount();
  const fields = toAddressFields(card.address);
  const defaultValues = {
    ...fields,
    state: toStateCode(fields.state),
    zip: fields.zip.slice(0, ZIP_LENGTH),
    nameOnCard: customerName,
  };
  return (
    <Form schema={schema} defaultValues={defaultValues}>
      {children}
    </Form>
  );
}
