import { DateTime } from './dates';

export function validateSSN(text: string): boolean {
  return /^(?!000|666|9)\d{3}(?!00)\d{2}(?!0000)\d{4}$/.test(text.replace(/[-\s]/g, ''));
}

/** Refuses a taxpayer identification number, which looks like a social security number. */
export function validateNotITIN(text: string): boolean {
  return !/^9\d{2}-(7\d|8[0-8]|9[0-2]|9[4-9])-\d{4}$/.test(text.replace(/\s/g, ''));
}

/** Takes a date of birth as "MM/dd/yyyy". */
export function validateIsAtLeast18(dateOfBirth: string): boolean {
  return DateTime.fromFormat(dateOfBirth, 'MM/dd/yyyy').plus({ years: 18 }) <= DateTime.now();
}

export function validateCurrencyField(text: string): boolean {
  return /^\d{0,4}\.?\d{0,2}$/.test(text);
}

export const isValidZipCode = (text: string): boolean => /^\d{5}(-\d{4})?$/.test(text);
