/*
 * Adds up the outstanding breakdown per biller account. Entries that name no account are first
 * assigned to the one chosen as the rent's, then summed with the rest.
 */
import type {
  OutstandingBalanceSummary,
  ProductConnection,
} from '@qvo/providers/api/codegen/models';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';

/** What is owed for each biller account, in cents. A debt without an account is the rent's. */
export function getOwedCents(
  balance: OutstandingBalanceSummary | undefined,
  connections: readonly ProductConnection[] = [],
): ReadonlyMap<string, number> {
  // Without a rent connection past pending, the first connection of any category stands in.
  const rent =
    connections.find(
      ({ categoryType, status }) =>
        categoryType === ProductConnectionCategoryType.SPLIT_RENT &&
        status !== ProductConnectionStatus.PENDING,
    ) ?? connections[0];
  const owed = new Map<string, number>();
  for (const entry of balance?.outstandingBreakdownList ?? []) {
    // `||` treats an empty id like a missing one.
    const id = entry.billerAccountPublicId || rent?.billerConnection?.billerAccountPublicId;
    if (!id) continue;
    const amounts = entry.amountBreakdownList ?? [];
    const cents = amounts.reduce((total, { amountCents = 0 }) => total + amountCents, 0);
    // Several entries can share an account, so each adds to the earlier sum.
    owed.set(id, (owed.get(id) ?? 0) + cents);
  }
  return owed;
}
