/*
 * Converts phone numbers between masked and stored form and validates them, all from one table of
 * countries. The schema measures and outputs the result of the same conversion, so the check and
 * the stored value agree.
 */
import { z } from 'zod';

import { applyMask } from '@qvo/utils/masks';

/**
 * The digit count must equal the number of # signs in the mask.
 */
export const SUPPORTED_COUNTRIES = {
  US: { mask: '(###) ###-####', prefix: '+1', digitCount: 10 },
} as const;

export type CountryCode = keyof typeof SUPPORTED_COUNTRIES;

/** "(212) 555-0100" gives "+12125550100", the stored form. */
export function getUnmaskedPhone(phone: string, country: CountryCode): string {
  const { prefix } = SUPPORTED_COUNTRIES[country];
  // Text that starts with the prefix is returned untouched, so a stored number does not get a
  // second one.
  return phone.startsWith(prefix) ? phone : prefix + phone.replace(/\D/g, '');
}

/** "+12125550100" gives "(212) 555-0100". */
export function getMaskedPhone(phone: string, country: CountryCode): string {
  const { mask, prefix } = SUPPORTED_COUNTRIES[country];
  return applyMask(phone.replace(prefix, ''), mask);
}

/** Validates a form's masked number and outputs its stored form. */
export function phoneSchema(
  country: CountryCode,
  message = `Please enter a valid ${country} phone number`,
) {
  const { prefix, digitCount } = SUPPORTED_COUNTRIES[country];
  // For the US the length must be 2 + 10 = 12.
  return z
    .string(message)
    .refine(
      (phone) => getUnmaskedPhone(phone, country).length === prefix.length + digitCount,
      message,
    )
    .transform((phone) => getUnmaskedPhone(phone, country));
}
