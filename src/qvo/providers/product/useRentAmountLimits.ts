/*
 * Gives the rent amount limits for the current product, as numbers, as texts and as a validator
 * built from the same two bounds.
 */
import { useMemo } from 'react';
import { z } from 'zod';

import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { formatDollarAmount } from '@qvo/utils/money';

/**
 * Amounts are in cents, with the last two digits set apart: `300_00` is 30,000 cents, or $300.
 */
const MIN_CENTS = 300_00;
const MOVE_IN_MIN_CENTS = 100_00;
const MAX_CENTS = 10_000_00;

/**
 * The validator takes cents, not dollars, and accepts both bounds themselves.
 */
export function createRentLimitPayload(minCents: number, maxCents: number) {
  const toText = (cents: number) => formatDollarAmount(cents, { showCents: false });
  return {
    minCents,
    maxCents,
    interpolate: { min: toText(minCents), max: toText(maxCents) },
    validator: z.number().min(minCents).max(maxCents),
  };
}

export type RentAmountLimits = ReturnType<typeof createRentLimitPayload>;

export function useRentAmountLimits(): RentAmountLimits {
  const isMoveIn = useProduct().categoryType === ProductConnectionCategoryType.MOVE_IN;
  // Only a switch to or from a move-in builds a new validator. An undefined category gets the
  // higher minimum.
  return useMemo(
    () => createRentLimitPayload(isMoveIn ? MOVE_IN_MIN_CENTS : MIN_CENTS, MAX_CENTS),
    [isMoveIn],
  );
}
