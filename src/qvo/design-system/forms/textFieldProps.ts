/*
 * Supplies text inputs with props for two concerns: a table that maps a kind of personal data to
 * its keyboard and autofill settings, and a function that sets up the return key. The two are
 * independent, so an input can spread the results of both.
 */
import type { TextInputProps } from 'react-native';

const ADDRESS: TextInputProps = {
  keyboardType: 'default',
  autoCapitalize: 'words',
  clearButtonMode: 'always',
};

/**
 * Autocorrect is off, as it would change names that are not in the dictionary.
 */
const NAME: TextInputProps = {
  keyboardType: 'default',
  autoCapitalize: 'words',
  autoCorrect: false,
  clearButtonMode: 'while-editing',
};

/** Keyboard and autofill settings for each kind of personal data. */
export const ContentTypeToTextFieldProps = {
  addressLine1: {
    ...ADDRESS,
    autoComplete: 'address-line1',
    textContentType: 'streetAddressLine1',
  },
  addressLine2: {
    ...ADDRESS,
    autoComplete: 'address-line2',
    textContentType: 'streetAddressLine2',
  },
  city: {
    ...ADDRESS,
    autoComplete: 'postal-address-locality',
    textContentType: 'addressCity',
  },
  zip: {
    keyboardType: 'number-pad',
    autoComplete: 'postal-code',
    textContentType: 'postalCode',
    clearButtonMode: 'always',
  },
  phoneNumber: {
    keyboardType: 'phone-pad',
    autoComplete: 'tel',
    textContentType: 'telephoneNumber',
    clearButtonMode: 'always',
  },
  firstName: { ...NAME, autoComplete: 'name-given', textContentType: 'givenName' },
  lastName: { ...NAME, autoComplete: 'name-family', textContentType: 'familyName' },
  emailAddress: {
    keyboardType: 'email-address',
    autoCapitalize: 'none',
    autoCorrect: false,
    autoComplete: 'email',
    textContentType: 'emailAddress',
    clearButtonMode: 'while-editing',
  },
} as const satisfies Record<string, TextInputProps>;

/**
 * Follows the table's keys, so a new entry there extends this type by itself.
 */
export type TextFieldContentType = keyof typeof ContentTypeToTextFieldProps;

interface NextFieldOptions extends Pick<TextInputProps, 'onSubmitEditing'> {
  /** The name of the next field, or true when the screen focuses the next one itself. */
  nextField: string | boolean;
  /**
   * Called only when nextField is a name.
   */
  setFocus: (name: string) => void;
  submitBehavior?: 'submit' | 'blurAndSubmit';
}

/** What the return key says and does. */
export function NextFieldToTextFieldProps({
  nextField,
  setFocus,
  onSubmitEditing,
  submitBehavior,
}: NextFieldOptions): Pick<TextInputProps, 'returnKeyType' | 'submitBehavior' | 'onSubmitEditing'> {
  // Only false marks the last field. The return key then reads "done" and, unless the caller chose
  // otherwise, closes the keyboard by blurring the input.
  if (nextField === false) {
    return {
      returnKeyType: 'done',
      submitBehavior: submitBehavior ?? 'blurAndSubmit',
      onSubmitEditing,
    };
  }
  // Submitting without a blur keeps the keyboard open while the focus moves on.
  return {
    returnKeyType: 'next',
    submitBehavior: submitBehavior ?? 'submit',
    // The caller's handler runs before the focus moves. When nextField is true, nothing is focused
    // here and the screen does it.
    onSubmitEditing: (event) => {
      onSubmitEditing?.(event);
      if (typeof nextField === 'string') setFocus(nextField);
    },
  };
}
