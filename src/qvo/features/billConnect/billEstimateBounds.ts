// Both bounds are inclusive.
export const MIN_BILLS_ESTIMATE_AMOUNT_CENTS = 1_000;
export const MAX_BILLS_ESTIMATE_AMOUNT_CENTS = 300_000;
