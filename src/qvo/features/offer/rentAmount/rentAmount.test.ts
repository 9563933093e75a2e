/*
 * Checks two pure pieces of the rent step, table by table: the choice of the fallback event and
 * the limits on the amount.
 */
import { OrvaError } from '@qvo/providers/api/errors';
import { createRentLimitPayload } from '@qvo/providers/product/useRentAmountLimits';

import { getPrefillOutcomeEvent } from './prefillOutcome';

/**
 * A settled query without data; each row overrides only the part it is about.
 */
const estimate = { status: 'success', isFetching: false, error: null } as const;
it.each([
  ['a timeout', { ...estimate, status: 'pending' }, true, 'timeout'],
  [
    'no data at the service',
    { ...estimate, status: 'error', error: orvaError() },
    false,
    'no_data',
  ],
  ['a lost line', { ...estimate, status: 'error', error: new Error('x') }, false, 'api_error'],
  ['zero', { ...estimate, data: { estimatedRentAmountCent: 0 } }, false, 'zero_amount'],
  ['less than nothing', { ...estimate, data: { estimatedRentAmountCent: -1 } }, false, 'no_data'],
] as const)('reports %s', (_, query, hasTimedOut, fallback_reason) => {
  expect(getPrefillOutcomeEvent(query, hasTimedOut)).toMatchObject({
    event: 'prefills_est_rent_inn_fallback',
    properties: { fallback_reason },
  });
});

/**
 * Function declarations are hoisted, so the table above can call this while it is being built.
 */
function orvaError() {
  return new OrvaError({ code: 'G20000', message: '' });
}

// Amounts are in cents, with the separator at the decimal point: 300_00 is $300.00. Both limits
// are inclusive, so 299_99 and 10_000_01 are each refused by one cent.
it.each([
  [300_00, true],
  [299_99, false],
  [10_000_00, true],
  [10_000_01, false],
  ['', false],
])('takes an amount of %s: %s', (amount, isTaken) => {
  const { validator } = createRentLimitPayload(300_00, 10_000_00);
  expect(validator.safeParse(amount).success).toBe(isTaken);
});
