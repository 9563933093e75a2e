/*
 * Simulates the card processor with a text input and the table of test cards. CardField copies its
 * digits to the module variable entered, where createPaymentMethod and createToken read them.
 * confirmSetup does not need the field: it finds the card by the last four digits carried in the
 * payment method's ID.
 */
import { Fragment, useEffect, useState } from 'react';
import { TextInput } from 'react-native';

import { noOutline } from '@qvo/design-system/forms/noOutline';
import { applyMask } from '@qvo/utils/masks';

import type { CardFieldProps, CardProcessor } from './contract';
import { findTestCard, maskOf, readLocalId, toLocalId } from './testCards';

const ENTRY_MASK = '#### #### #### #### ##/## ###';
const NUMBER_LENGTH = 16;

/** The digits in the field on the screen: like the real service, this one reads them there. */
let entered: string | undefined;

/**
 * The full mask has 29 characters, 23 of them digits: 16 for the number, four for the expiry date
 * and three for the security code.
 */
const isComplete = (digits: string) => applyMask(digits, ENTRY_MASK).length === ENTRY_MASK.length;

const readCard = () => {
  if (!entered || !isComplete(entered)) return undefined;
  const mask = maskOf({ number: entered.slice(0, NUMBER_LENGTH) });
  // Only the last four digits are compared, so any number ending in 4242 acts as the credit card
  // 4242424242424242. Without a match it is a US debit card.
  return { mask, ...(findTestCard(mask) ?? { funding: 'debit', country: 'US' }) };
};

function CardField({
  placeholders,
  look: { placeholderColor, textColor, textErrorColor: _, ...look },
  disabled,
  onCardChange,
  ...props
}: CardFieldProps) {
  const [digits, setDigits] = useState('');

  useEffect(() => {
    entered = digits;
    // After unmounting, the operations find no card and return undefined. The cleanup also runs
    // before each change of digits, and the next effect then fills the variable again.
    return () => {
      entered = undefined;
    };
  }, [digits]);

  return (
    <TextInput
      {...props}
      value={applyMask(digits, ENTRY_MASK)}
      onChangeText={(typed) => {
        // The typed text includes the mask's spaces and slash, which must not reach the state.
        const next = typed.replace(/\D/g, '');
        setDigits(next);
        onCardChange({ complete: isComplete(next) });
      }}
      placeholder={Object.values(placeholders).join('  ')}
      placeholderTextColor={placeholderColor}
      maxLength={ENTRY_MASK.length}
      inputMode="numeric"
      editable={!disabled}
      style={{ ...look, ...noOutline, color: textColor, paddingHorizontal: 12 }}
    />
  );
}

const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

export const cardProcessor: CardProcessor = {
  Provider: Fragment,
  CardField,
  createPaymentMethod: async ({ address }) => {
    const card = readCard();
    return (
      card && { id: toLocalId(address, card.mask), funding: card.funding, country: card.country }
    );
  },
  createToken: async () => {
    const card = readCard();
    return card && `tok_${Date.now().toString(36)}_${card.mask}`;
  },
  confirmSetup: async (_clientSecret, paymentMethodId) => {
    // Mask 5555 waits 8000 ms and is confirmed; 0127 is declined with incorrect_cvc. An ID without
    // a readable mask matches no test card and is confirmed at once.
    const { declineCode, confirmationMs } =
      findTestCard(readLocalId(paymentMethodId).mask ?? '') ?? {};
    if (confirmationMs) await wait(confirmationMs);
    return declineCode
      ? { isConfirmed: false, declineCode, message: `Declined with ${declineCode}.` }
      : { isConfirmed: true, paymentMethodId };
  },
};
