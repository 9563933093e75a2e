/*
 * Holds the rules for submitting an address and a lenient reader for a stored one, both with the
 * same fields, so that a draft can be incomplete while a submission cannot.
 */
import type { TFunction } from 'i18next';
import { z } from 'zod';

import { isValidZipCode } from '@qvo/utils/validators';

export const buildAddressSchema = (t: TFunction<'onboardingOrvaVozezareAddressEntry'>) => {
  const required = z.string().min(1, t('requiredFieldError'));
  return z.object({
    addressLine1: required,
    addressLine2: z.string(),
    city: required,
    state: required,
    zipCode: z.string().refine(isValidZipCode, t('zipInvalidError')),
    propertyName: z.string(),
  });
};

export type AddressValues = z.infer<ReturnType<typeof buildAddressSchema>>;

/**
 * The fallback works per field: `{ addressLine1: 9, city: 'Reno' }` keeps the city and turns the
 * rest into empty strings.
 */
const text = z.string().catch('');

/** Tolerates missing or malformed fields. */
export const readStoredAddress = (stored: unknown): AddressValues =>
  z
    .object({
      addressLine1: text,
      addressLine2: text,
      city: text,
      state: text,
      zipCode: text,
      propertyName: text,
    })
    .parse(stored ?? {});
