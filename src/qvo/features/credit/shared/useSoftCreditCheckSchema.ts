/*
 * Builds the zod rules for a date of birth and a social security number and keeps the built schema
 * between renders. In strict mode the rules also rewrite what they accept, so the parsed values
 * can differ from the text in the fields. Otherwise the text passes through unchanged.
 */
import { useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { z } from 'zod';

import { formatFromMMDDYYYYDateToISO } from '@qvo/utils/dates';
import { validateIsAtLeast18, validateNotITIN, validateSSN } from '@qvo/utils/validators';

/** Bound to the "onboardingSoftCreditCheck" namespace. */
type Translate = (key: string) => string;
type TextSchema = z.ZodType<string, string>;

const removeBlanks = (text: string) => text.replace(/\s/g, '');
const present = (message: string) => z.string(message).min(1, message);

/** Each field reports its first failed rule. */
export function buildSoftCreditCheckSchema(t: Translate, strict = true) {
  // A function, so that a caller can give its own message for the age rule. Blanks go first: "01 /
  // 02 / 1990" becomes "01/02/1990", is checked for age and leaves as "1990-01-02".
  const dateOfBirthSchema = (ageMessage = t('dobDefaultError')): TextSchema => {
    const given = present(t('dobEmptyValidationText'));
    if (!strict) return given;
    return given
      .transform(removeBlanks)
      .refine(validateIsAtLeast18, ageMessage)
      .transform(formatFromMMDDYYYYDateToISO);
  };

  // In strict mode both checks see the text as entered; blanks are removed after they pass.
  const givenNumber = present(t('ssnDefaultError'));
  const socialSecurityNumberSchema: TextSchema = strict
    ? givenNumber
        .refine(validateNotITIN, t('itinNotSupportedText'))
        .refine(validateSSN, t('ssnDefaultError'))
        .transform(removeBlanks)
    : givenNumber;

  return {
    dateOfBirthSchema,
    socialSecurityNumberSchema,
    softCreditCheckSchema: z.object({
      dateOfBirth: dateOfBirthSchema(),
      socialSecurityNumber: socialSecurityNumberSchema,
    }),
  };
}

/** Date of birth and SSN rules. Without `strict`, the fields only have to be non-empty. */
export function useSoftCreditCheckSchema({ strict = true }: { strict?: boolean } = {}) {
  const { t } = useTranslation('onboardingSoftCreditCheck');
  // A new translator or mode builds a new schema; otherwise the form keeps the same object.
  return useMemo(() => buildSoftCreditCheckSchema(t, strict), [t, strict]);
}
