/*
 * Describes the cards of the quick start page: which context a template fits, which texts it uses
 * and which rules its fields must pass. A CardContext is tested with matches, by field type and,
 * for addresses, by address type too. Rules known in advance sit in validationRules, while the
 * rent limits come with the context and go through getContextOptions. The name and email rules
 * also feed the form schema of QuickStartPage.
 */
import { z } from 'zod';

import { buildEmailSchema } from '@qvo/utils/emailSchema';
import type { Template } from '@qvo/utils/templates/matchTemplate';

import { buildNameSchema } from '../account/createAccountSchema';

export type FieldType = 'name' | 'email' | 'money' | 'address';
/** With a property name, without one, or no usable address. */
export type AddressType = 'inn' | 'oon' | 'search';

interface ValidationRule {
  field: string;
  required: boolean;
  validator: z.ZodType;
  /** A key in the "collapsibleCard" namespace. */
  errorKey: string;
}

export interface CardContext {
  fieldType: FieldType;
  hasData: boolean;
  isRequired: boolean;
  addressType?: AddressType;
  /**
   * The limits come in two forms: numbers in cents for the validator, and ready text in
   * rentAmountMin and rentAmountMax for the message.
   */
  rentAmountMinCents: number;
  rentAmountMaxCents: number;
  rentAmountMin: string;
  rentAmountMax: string;
}

interface ContextOptions {
  /** Fills the placeholders of the messages. */
  tOptions: Record<string, string>;
  /**
   * Rules that can be built only when the context is known.
   */
  validationRules: readonly ValidationRule[];
}

export type CardTextName =
  'propertyName' | 'updateAddressLink' | 'searchPropertyLink' | 'needsInfoPill';

interface CardTemplate extends Template<CardContext> {
  key: string;
  validationRules: readonly ValidationRule[];
  getContextOptions?: (context: CardContext) => ContextOptions;
  keys?: Partial<Record<CardTextName, string>>;
}

const isAddress =
  (addressType: AddressType) =>
  (context: CardContext): boolean =>
    context.fieldType === 'address' && context.addressType === addressType;

/**
 * With satisfies the shape is checked but the concrete validator types are kept. Keep firstName
 * before lastName, because the page reads these rules by index.
 */
export const nameTemplate = {
  key: 'name',
  matches: ({ fieldType }) => fieldType === 'name',
  validationRules: [
    {
      field: 'firstName',
      required: true,
      validator: buildNameSchema('firstNameRequired', 'firstNameInvalid'),
      errorKey: 'firstNameError',
    },
    {
      field: 'lastName',
      required: true,
      validator: buildNameSchema('lastNameRequired', 'lastNameInvalid'),
      errorKey: 'lastNameError',
    },
  ],
} satisfies CardTemplate;

/**
 * A factory, since the schema takes its messages from t, which components get from a hook.
 */
export const createEmailTemplate = (t: (key: string) => string) =>
  ({
    key: 'email',
    matches: ({ fieldType }) => fieldType === 'email',
    validationRules: [
      {
        field: 'email',
        required: true,
        validator: buildEmailSchema(t),
        errorKey: 'emailError',
      },
    ],
  }) satisfies CardTemplate;

/**
 * No translation function is at hand when the module loads, so this t hands back the key itself.
 */
const emailTemplate = createEmailTemplate((key) => key);

const rentTemplate: CardTemplate = {
  key: 'rent',
  matches: ({ fieldType }) => fieldType === 'money',
  validationRules: [],
  // Both limits are inclusive: with 30000 and 1000000 cents, 30000 passes and 29999 fails. The
  // validator takes numbers, so cents held as text must be converted before they are checked.
  getContextOptions: ({
    rentAmountMinCents,
    rentAmountMaxCents,
    rentAmountMin,
    rentAmountMax,
  }) => ({
    tOptions: { min: rentAmountMin, max: rentAmountMax },
    validationRules: [
      {
        field: 'rentAmountCent',
        required: true,
        validator: z.number().min(rentAmountMinCents).max(rentAmountMaxCents),
        errorKey: 'rentError',
      },
    ],
  }),
};

const addressOONTemplate: CardTemplate = {
  key: 'address-oon',
  matches: isAddress('oon'),
  validationRules: [],
  keys: { updateAddressLink: 'updateMyAddress' },
};

const addressTemplate = addressOONTemplate;

const addressINNTemplate: CardTemplate = {
  key: 'address-inn',
  matches: isAddress('inn'),
  validationRules: [],
  keys: { propertyName: 'propertyName', updateAddressLink: 'updateMyAddress' },
};

const addressSearchTemplate: CardTemplate = {
  key: 'address-search',
  matches: isAddress('search'),
  validationRules: [],
  keys: { searchPropertyLink: 'searchForYourProperty', needsInfoPill: 'needsInfo' },
};

/**
 * ADDRESS and ADDRESS_OON hold the same object, so it makes no difference which of the two is
 * matched first.
 */
export const collapsibleCardTemplates: Record<string, CardTemplate> = {
  NAME: nameTemplate,
  EMAIL: emailTemplate,
  RENT: rentTemplate,
  ADDRESS: addressTemplate,
  ADDRESS_INN: addressINNTemplate,
  ADDRESS_OON: addressOONTemplate,
  ADDRESS_SEARCH: addressSearchTemplate,
};
