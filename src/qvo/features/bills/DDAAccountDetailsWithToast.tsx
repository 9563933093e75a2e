/*
 * Wraps the bank details in a toast whose text follows the field copied last. A copy in the inner
 * component is recorded here first and then passed on to the caller's handler.
 */
import { useState, type ComponentProps } from 'react';

import {
  ContextualToast,
  type ContextualToastProps,
} from '@qvo/design-system/buttons/ContextualToast';

import { BankAccountDetails, type BankAccountField } from './BankAccountDetails';

interface Props extends ComponentProps<typeof BankAccountDetails> {
  toastTestID?: string;
  toastVariant?: ContextualToastProps['variant'];
}

/** The bank account details, with a toast that names the number that was copied. */
export const DDAAccountDetailsWithToast = ({
  toastTestID,
  toastVariant,
  onCopy,
  ...details
}: Props) => {
  // Undefined before the first copy, which selects the account number text, as does every field
  // other than 'routing'.
  const [lastCopied, setLastCopied] = useState<BankAccountField>();
  return (
    <ContextualToast
      testID={toastTestID}
      variant={toastVariant}
      translationNamespace="oaCard"
      translationKey={
        lastCopied === 'routing' ? 'routingNumberCopiedToast' : 'accountNumberCopiedToast'
      }
    >
      <BankAccountDetails
        {...details}
        onCopy={(field) => {
          // Set before the caller is told, so the text is chosen whatever the caller's handler
          // does.
          setLastCopied(field);
          onCopy?.(field);
        }}
      />
    </ContextualToast>
  );
};
