/*
 * Picks one canceled multi-bill connection by category priority, and only if none of the
 * multi-bill connections is still in another status.
 */
import type { ProductConnection } from '@qvo/providers/api/codegen/models';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { ProductConnectionProductType } from '@qvo/providers/api/codegen/schemas/productConnectionProductType';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';

const { UTILITIES, TELECOM, INSURANCE } = ProductConnectionCategoryType;

/** The connection that the "bill removed" page names. There is none while any other bill is left. */
export function findRemovedConnection(connections: ProductConnection[] = []) {
  const bills = connections.filter(
    ({ productType }) => productType === ProductConnectionProductType.MULTI_BILL,
  );
  if (bills.some(({ status }) => status !== ProductConnectionStatus.CANCELED)) return undefined;
  // With canceled INSURANCE and TELECOM connections the result is TELECOM, whatever their order in
  // the input. Within a category the first in the list wins, and other categories yield undefined.
  return [UTILITIES, TELECOM, INSURANCE].flatMap((category) =>
    bills.filter(({ categoryType }) => categoryType === category),
  )[0];
}
