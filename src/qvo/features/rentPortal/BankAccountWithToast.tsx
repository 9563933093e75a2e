/*
 * Wraps the bank details in a toast whose text follows the number copied last. The copy callback
 * stores the field here and then passes it on to the caller.
 */
import { useState, type ComponentProps } from 'react';

import { ContextualToast } from '@qvo/design-system/buttons/ContextualToast';

import { BankAccountDetails, type BankAccountField } from './BankAccountDetails';

interface Props extends ComponentProps<typeof BankAccountDetails> {
  toastTestID: string;
}

/** The bank account, and a word beside it when a number has been copied. */
export const BankAccountWithToast = ({ toastTestID, onCopy, ...details }: Props) => {
  // Undefined until the first press, when the toast's key is the account one; pressing 'routing'
  // switches it.
  const [lastCopied, setLastCopied] = useState<BankAccountField>();
  return (
    <ContextualToast
      testID={toastTestID}
      translationNamespace="oaCard"
      translationKey={
        lastCopied === 'routing' ? 'routingNumberCopiedToast' : 'accountNumberCopiedToast'
      }
    >
      <BankAccountDetails
        {...details}
        onCopy={(field) => {
          setLastCopied(field);
          onCopy?.(field);
        }}
      />
    </ContextualToast>
  );
};
