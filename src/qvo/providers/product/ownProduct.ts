/*
 * Finds the connection that a customer had before entering another product's sign-up. It goes by
 * status and list order alone, without the ranking or debts that the function of the same name in
 * `decideProduct` uses.
 */
import type { ProductConnection } from '@qvo/providers/api/codegen/models';
import type { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { ProductConnectionProductType } from '@qvo/providers/api/codegen/schemas/productConnectionProductType';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import { isMultiBillCategoryType } from '@qvo/utils/payments/bills';

const { ACTIVE } = ProductConnectionStatus;

/** What a customer who is in the sign-up for `visited` had before; undefined without anything else. */
export function findOwnProduct(
  connections: readonly ProductConnection[],
  visited: ProductConnectionCategoryType | undefined,
): ProductConnection | undefined {
  // Household bills count as one product, so with `UTILITIES` visited an active `TELECOM`
  // connection is a visited one and the result is undefined.
  const isVisited = ({ categoryType, productType }: ProductConnection) =>
    isMultiBillCategoryType(visited)
      ? productType === ProductConnectionProductType.MULTI_BILL
      : categoryType === visited;

  if (connections.some((each) => isVisited(each) && each.status === ACTIVE)) return undefined;
  const others = connections.filter((each) => !isVisited(each));
  // An active connection wins over an earlier one: a canceled rent before an active loan gives the
  // loan. If none is active, the first in the list is taken, whatever its status.
  return others.find(({ status }) => status === ACTIVE) ?? others[0];
}
