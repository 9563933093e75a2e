/*
 * Searches the account's product connections for a pending one in the wanted category whose biller
 * connection is marked `upsellResume`. The category is the caller's or else the provider's.
 */
import { useMemo } from 'react';

import { useProduct } from '@qvo/providers/product/ProductProvider';

import type { ProductConnection } from '../codegen/models';
import type { ProductConnectionCategoryType } from '../codegen/schemas/productConnectionCategoryType';
import { ProductConnectionStatus } from '../codegen/schemas/productConnectionStatus';
import { useAccount } from './useAccount';

/** An application upsold from another product that is waiting to be resumed. */
export default function usePendingUpsoldProductConnection(
  options: { categoryType?: ProductConnectionCategoryType } = {},
): ProductConnection | undefined {
  const product = useProduct();
  const categoryType = options.categoryType ?? product.categoryType;
  const { accountData } = useAccount();

  // The first match in account order wins. While the account is loading, the result is undefined,
  // the same as for no match.
  return useMemo(
    () =>
      accountData?.productConnections?.find(
        (connection) =>
          connection.categoryType === categoryType &&
          connection.status === ProductConnectionStatus.PENDING &&
          connection.billerConnection?.upsellResume,
      ),
    [accountData, categoryType],
  );
}
