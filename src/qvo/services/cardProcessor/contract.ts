import type { ComponentType, ReactNode } from 'react';

export interface CardBillingDetails {
  name: string;
  address: {
    line1: string;
    line2: string;
    city: string;
    state: string;
    postalCode: string;
    country: 'US';
  };
}

/** The processor's details about a card that it has accepted. */
export interface CardPaymentMethod {
  id: string;
  /** In lower case, for example "prepaid"; absent when unknown. */
  funding?: string;
  /** The country of the card's issuer. */
  country?: string;
}

export type SetupConfirmation =
  | { isConfirmed: true; paymentMethodId?: string }
  | { isConfirmed: false; declineCode?: string; message?: string };

export interface CardFieldProps {
  placeholders: { number: string; expiration: string; cvc: string };
  look: {
    height: number;
    fontFamily: string;
    fontSize: number;
    borderWidth: number;
    borderRadius: number;
    borderColor: string;
    backgroundColor: string;
    textColor: string;
    placeholderColor: string;
    textErrorColor: string;
  };
  disabled?: boolean;
  testID?: string;
  onCardChange: (card: { complete: boolean }) => void;
  onFocus: () => void;
  onBlur: () => void;
}

/**
 * Holds the card number, which the app never sees. The operations read the card field on screen, so
 * it has to stay mounted until they resolve. None of them rejects: without a response they resolve
 * to undefined.
 */
export interface CardProcessor {
  /** Must wrap every card field. */
  Provider: ComponentType<{ children?: ReactNode }>;
  /** Number, expiry date and security code in one line. */
  CardField: ComponentType<CardFieldProps>;
  createPaymentMethod(details: CardBillingDetails): Promise<CardPaymentMethod | undefined>;
  /** Returns the ID of a card token. */
  createToken(details: CardBillingDetails): Promise<string | undefined>;
  confirmSetup(
    clientSecret: string,
    paymentMethodId: string,
  ): Promise<SetupConfirmation | undefined>;
}
