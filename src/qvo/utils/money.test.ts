/*
 * Pins down how cents become text and how typed text becomes cents. The tables run the same
 * amounts through several formatters, so their differences show side by side, and the single cases
 * cover missing, malformed and partly typed input.
 */
import {
  formatDollarAmount,
  formatToCurrencyWithCents,
  formatToDollarAmount,
  formatWholeDollarAmount,
  isValidCurrencyFormat,
  normalizeCurrencyString,
  parseCurrencyToCents,
} from './money';

// Only amounts that are whole dollars lose their cents in the last column: 100000 does, 123456 and
// 5 don't.
it.each([
  [123456, '$1234.56', '$1,234.56', '$1,234.56'],
  [100000, '$1000.00', '$1,000.00', '$1,000'],
  [-2500, '-$25.00', '-$25.00', '-$25'],
  [5, '$0.05', '$0.05', '$0.05'],
  [0, '$0.00', '$0.00', '$0'],
])('writes %d cents', (cents, plain, grouped, withoutCents) => {
  expect(formatToDollarAmount(cents)).toBe(plain);
  expect(formatDollarAmount(cents)).toBe(grouped);
  expect(formatDollarAmount(cents, { showCents: false })).toBe(withoutCents);
});

it('writes amounts in their other forms', () => {
  expect(formatDollarAmount(null, { showCurrencySymbol: false })).toBe('0.00');
  expect(formatDollarAmount(NaN)).toBe('$0.00');
  // The fraction of a cent is cut off, not rounded, and 0 decimals falls back to 2.
  expect(formatToCurrencyWithCents('123456.9', 0)).toBe('1234.56');
  expect(formatWholeDollarAmount('12,34567')).toBe('1,234,567');
  expect(formatWholeDollarAmount('12.5')).toBe('12.5');
  expect(formatWholeDollarAmount(undefined)).toBe('');
});

// A minus sign is dropped and later dots are ignored. 0.285 * 100 is slightly below 28.5 in
// floating point, hence 28.
it.each([
  ['$1,234.56', 123456],
  ['12.3.4', 1234],
  ['-5', 500],
  ['5.', 500],
  ['.5', 50],
  ['0.285', 28],
  ['.', undefined],
  ['rent', undefined],
  ['', undefined],
  [null, undefined],
])('reads %p as %p cents', (typed, cents) => {
  expect(parseCurrencyToCents(typed)).toBe(cents);
});

it('tells a typed amount from other text', () => {
  const texts = ['12', '12.', '12.34', '.5', '.', '', '12.345', '1,234', '$5', '-5'];
  expect(texts.filter(isValidCurrencyFormat)).toEqual(['12', '12.', '12.34', '.5', '.', '']);
});

// One zero goes per call before a dot, so '000.5' still keeps two.
it.each([
  ['000', '0'],
  ['007', '7'],
  ['.5', '0.5'],
  ['00.5', '0.5'],
  ['000.5', '00.5'],
  ['05.5', '05.5'],
  ['', ''],
])('takes leading zeros from %p: %p', (typed, text) => {
  expect(normalizeCurrencyString(typed)).toBe(text);
});
