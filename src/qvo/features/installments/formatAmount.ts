import { formatDollarAmount } from '@qvo/utils/money';

/** Whole dollars lose their ".00". */
export const formatAmount = (cents: number | undefined) =>
  formatDollarAmount(cents, { showCents: false });
