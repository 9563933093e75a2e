/*
 * Feeds the readers of route params with usable and unusable texts, and checks that the unusable
 * ones count as absent or fall back to a default.
 */
import { readInstallmentCount, readNumberParam } from './numberParams';
import { readInAppRoute } from './readInAppRoute';

describe('readInAppRoute', () => {
  it.each(['/', '/bills', '/payments/review-payments?paymentId=1'])('keeps %j', (route) => {
    expect(readInAppRoute(route)).toBe(route);
  });

  it.each([
    undefined,
    '',
    'bills',
    'https://evil.example',
    '//evil.example',
    '/\\evil.example',
    '/\t/evil.example',
    ' /bills',
  ])('refuses %j', (text) => {
    expect(readInAppRoute(text)).toBeUndefined();
  });
});

// Leading digits are enough, so '2x' reads as 2. Zero, negative numbers and thirty nines give no
// number, and the installment count is then 1.
it.each([
  ['200000', 200000, 200000],
  ['2x', 2, 2],
  ['abc', undefined, 1],
  ['0', undefined, 1],
  ['-1', undefined, 1],
  ['9'.repeat(30), undefined, 1],
  [undefined, undefined, 1],
])('reads the number param %j', (text, number, installments) => {
  expect(readNumberParam(text)).toBe(number);
  expect(readInstallmentCount(text)).toBe(installments);
});
