/*
 * Builds the zod schema for the account form, which both validates and converts: names come out
 * trimmed and the date of birth in ISO form. Messages are translated when the schema is built, so
 * a change of language needs a new schema.
 */
import { z } from 'zod';

import { formatFromMMDDYYYYDateToISO } from '@qvo/utils/dates';
import { buildEmailSchema } from '@qvo/utils/emailSchema';
import { validateIsAtLeast18 } from '@qvo/utils/validators';

const NAME = /^[\p{L}\p{M} '-]+$/u;
const NOT_ONLY_BLANKS = /[^ ]/;

/** Takes a key in the "createAccount" namespace. */
type Translate = (key: string) => string;

const trim = (text: string) => text.trim();

/**
 * The blank check comes first because NAME alone would accept '   '. Trimming comes last, so ' Ann
 * ' passes and comes out as 'Ann'.
 */
export const buildNameSchema = (required: string, invalid: string) =>
  z.string().regex(NOT_ONLY_BLANKS, required).regex(NAME, invalid).transform(trim);

/**
 * Blanks go before the age check: '03 / 10 / 2008' becomes '03/10/2008' and finally '2008-03-10'.
 */
const buildDateOfBirthSchema = (t: Translate) =>
  z
    .string(t('dateOfBirthRequired'))
    .min(1, t('dateOfBirthRequired'))
    .transform((text) => text.replace(/\s/g, ''))
    .refine(validateIsAtLeast18, t('dateOfBirthAgeError'))
    .transform(formatFromMMDDYYYYDateToISO);

/** Each field reports its first failing rule. */
export function buildCreateAccountSchema(t: Translate, promptDateOfBirth: boolean) {
  // Without the prompt the field may be absent, and a text passes unchecked.
  const dateOfBirth: z.ZodType<string | undefined, string | undefined> = promptDateOfBirth
    ? buildDateOfBirthSchema(t)
    : z.string().optional();
  return z.object({
    firstName: buildNameSchema(t('firstNameRequired'), t('firstNameInvalid')),
    lastName: buildNameSchema(t('lastNameRequired'), t('lastNameInvalid')),
    email: buildEmailSchema(t),
    dateOfBirth,
  });
}

export type CreateAccountSchema = ReturnType<typeof buildCreateAccountSchema>;
export type CreateAccountValues = z.output<CreateAccountSchema>;
