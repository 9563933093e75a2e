/*
 * Tables of accepted and refused inputs pin down the edges of each form field validator.
 */
import {
  validateCurrencyField,
  validateIsAtLeast18,
  validateNotITIN,
  validateSSN,
} from './validators';

it.each([
  ['123 - 45 - 6789', true],
  ['123456789', true],
  ['000-45-6789', false],
  ['666-45-6789', false],
  ['900-45-6789', false],
  ['123-00-6789', false],
  ['123-45-0000', false],
  ['123-45-678', false],
  ['123-45-67890', false],
])('social security number %s: %p', (text, isValid) => {
  expect(validateSSN(text)).toBe(isValid);
});

// Only whitespace is stripped, so the pattern still needs its hyphens: 912701234 passes where
// 912-70-1234 is refused.
it.each([
  ['912 - 70 - 1234', false],
  ['912-88-1234', false],
  ['912-99-1234', false],
  ['912-89-1234', true],
  ['912-93-1234', true],
  ['812-70-1234', true],
  ['912701234', true],
])('no taxpayer identification number %s: %p', (text, isValid) => {
  expect(validateNotITIN(text)).toBe(isValid);
});

// 2026 has no 29 February, so 02/29/2008 plus 18 years becomes 02/28/2026 and just counts. The
// last two don't parse, and an invalid date fails the comparison.
it.each([
  ['02/28/2008', true],
  ['02/29/2008', true],
  ['03/01/2008', false],
  ['01/01/2030', false],
  ['02/30/2000', false],
  ['3/5/2000', false],
])('born on %s, of age on 28 February 2026: %p', (text, isOfAge) => {
  jest.useFakeTimers({ now: new Date(2026, 1, 28) });
  expect(validateIsAtLeast18(text)).toBe(isOfAge);
});

// The point is optional, so 123456 passes as four digits plus two.
it('takes amounts of up to four digits and a fraction', () => {
  const texts = ['', '1234.56', '123456', '1234567', '12.345'];
  expect(texts.filter(validateCurrencyField)).toEqual(['', '1234.56', '123456']);
});
