/*
 * Pins down the rules for choosing the final screen and for checking a bill estimate, using plain
 * values and no rendering. The tables matter mostly at their edges: which input wins when several
 * apply, and the first value on either side of a limit.
 */
import type { MultiBillStatus, PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { DateTime } from '@qvo/utils/dates';

import { getBillsFinalScreenVariant } from './endScreens/finalScreenVariant';
import {
  isAmountInBounds,
  isCalendarDay,
  isUserEstimation,
  listDueDates,
} from './estimate/estimateRules';

describe('the final screen', () => {
  const posted: MultiBillStatus = { billerAccountPublicId: 'ba', billStatusGeneral: 'AVAILABLE' };
  const onAutopay: MultiBillStatus = { ...posted, autopayStatus: { status: 'ENABLED' } };
  const open = { status: 'SCHEDULED' } as PaymentStatusFull;
  const paid = { status: 'COMPLETE' } as PaymentStatusFull;

  // The rows show precedence. The `isOa` flag wins over a bad route variant, a valid route variant
  // wins over the bill, and an unknown one gives undefined instead of falling back to the bill.
  // Without a route variant, autopay comes before a completed down payment.
  it.each([
    [{ isOa: true, routeVariant: 'nonsense' }, 'oa'],
    [{ routeVariant: 'autopayOffBillAvailable', bill: onAutopay }, 'autopayOffBillAvailable'],
    [{ routeVariant: 'nonsense', bill: onAutopay }, undefined],
    [{ bill: onAutopay, downPayment: paid }, 'autoPayOn'],
    [{ bill: posted, downPayment: paid }, 'episodicPayment'],
    [{ bill: posted, downPayment: open }, 'autopayOffBillAvailable'],
    [{ bill: posted }, 'autoPayOffBillUnavailable'],
  ])('for %j is %s', (outcome, variant) => {
    expect(getBillsFinalScreenVariant(outcome)).toBe(variant);
  });
});

describe('an estimate', () => {
  it('lies between $10 and $3,000, on a real day', () => {
    // Amounts are in cents: 1,000 and 300,000 are themselves allowed, and a fraction of a cent is
    // not.
    expect([999, 1_000, 300_000, 300_001, 1_000.5].map(isAmountInBounds)).toEqual([
      false,
      true,
      true,
      false,
      false,
    ]);
    // The second value has the right format but names a day that does not exist, so a check of the
    // pattern alone would fail here.
    expect(['2026-03-05', '2026-02-30', '3/5/2026', undefined].map(isCalendarDay)).toEqual([
      true,
      false,
      false,
      false,
    ]);
  });

  it('offers 45 calendar days, also across a change of the clocks', () => {
    // 23:30 in Chicago is already January 31 in UTC, so the first id proves that local days are
    // used. Two days in January, 28 in February and 15 in March make 45; the unique count would
    // expose a day repeated at the clock change on March 9.
    const ids = listDueDates(DateTime.fromISO('2025-01-30T23:30', { zone: 'America/Chicago' })).map(
      ({ id }) => id,
    );
    expect([ids[0], ids.at(-1), new Set(ids).size]).toEqual(['2025-01-30', '2025-03-15', 45]);
  });

  // A change in either the amount or the date is enough; only a full match with the suggestion is
  // not the user's own.
  it.each([
    [15_000, '2025-05-20', false],
    [15_100, '2025-05-20', true],
    [15_000, '2025-05-21', true],
  ])('of %i due %s is the user’s own: %s', (amountCents, dueDate, expected) => {
    expect(
      isUserEstimation({ amountCents, dueDate }, { amountCents: 15_000, dueDate: '2025-05-20' }),
    ).toBe(expected);
  });
});
