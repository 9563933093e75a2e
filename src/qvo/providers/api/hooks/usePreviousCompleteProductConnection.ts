/*
 * Searches the account's product connections for one outside the wanted category that ended
 * because it was complete. The category is the caller's or else the provider's.
 */
import { useMemo } from 'react';

import { useProduct } from '@qvo/providers/product/ProductProvider';

import type { ProductConnection } from '../codegen/models';
import { BillerConnectionReason } from '../codegen/schemas/billerConnectionReason';
import type { ProductConnectionCategoryType } from '../codegen/schemas/productConnectionCategoryType';
import { ProductConnectionStatus } from '../codegen/schemas/productConnectionStatus';
import { useAccount } from './useAccount';

/** A product that the customer has finished, which makes applying for another one shorter. */
export default function usePreviousCompleteProductConnection(
  options: { categoryType?: ProductConnectionCategoryType } = {},
): ProductConnection | undefined {
  const product = useProduct();
  const categoryType = options.categoryType ?? product.categoryType;
  const { accountData } = useAccount();

  // A finished product has the status CANCELED, so the reason is what tells it from one that was
  // called off. The first match wins, and undefined also covers an account not loaded yet.
  return useMemo(
    () =>
      accountData?.productConnections?.find(
        (connection) =>
          connection.categoryType !== categoryType &&
          connection.status === ProductConnectionStatus.CANCELED &&
          connection.billerConnection?.reason === BillerConnectionReason.COMPLETE,
      ),
    [accountData, categoryType],
  );
}
