/*
 * Loads the account for the current category and picks one of its product connections. The
 * rendered value and `refetch` go through the same `selectProductConnection`, so both follow the
 * same order of preference.
 */
import { useCallback, useMemo } from 'react';

import { useProduct } from '@qvo/providers/product/ProductProvider';

import { useGetAccount } from '../codegen/account/account';
import type { AccountData, ProductConnection } from '../codegen/models';
import { ProductConnectionCategoryType } from '../codegen/schemas/productConnectionCategoryType';
import { ProductConnectionStatus } from '../codegen/schemas/productConnectionStatus';
import { useUserOnboardingFlow } from './useUserOnboardingFlow';

/** The current product's connection, in any status by default. */
export default function useProductConnection(status?: ProductConnectionStatus) {
  const { categoryType } = useProduct();
  const { isReapply } = useUserOnboardingFlow();
  const { data, isLoading, refetch: refetchAccount } = useGetAccount({ categoryType });

  const productConnection = useMemo(
    () => selectProductConnection(data, categoryType, status, isReapply),
    [data, categoryType, status, isReapply],
  );
  // Resolves to the connection picked from the fresh account, since the caller's
  // `productConnection` still holds the old one until the next render.
  const refetch = useCallback(async () => {
    const { data: account } = await refetchAccount();
    return selectProductConnection(account, categoryType, status, isReapply);
  }, [refetchAccount, categoryType, status, isReapply]);

  return { productConnection, isLoading, refetch };
}

function selectProductConnection(
  account: AccountData | undefined,
  categoryType: ProductConnectionCategoryType | undefined,
  status: ProductConnectionStatus | undefined,
  isReapply: boolean,
): ProductConnection | undefined {
  // Without a category nothing can be matched, even if the account has connections.
  if (!categoryType) return undefined;
  const ofCategory = (account?.productConnections ?? []).filter(
    (connection) => connection.categoryType === categoryType,
  );
  const withStatus = (wanted: ProductConnectionStatus) =>
    ofCategory.filter((connection) => connection.status === wanted);

  // With a status asked for, a connection marked `upsellResume` comes before an earlier one in the
  // list.
  if (status) {
    const candidates = withStatus(status);
    return (
      candidates.find(({ billerConnection }) => billerConnection?.upsellResume) ?? candidates[0]
    );
  }
  // A pending move-in goes ahead of other move-in connections, whatever their order.
  const pendingMoveIn =
    categoryType === ProductConnectionCategoryType.MOVE_IN
      ? withStatus(ProductConnectionStatus.PENDING)[0]
      : undefined;
  if (pendingMoveIn) return pendingMoveIn;
  // On a reapplication the first connection is taken as it is, even a pending one.
  return isReapply ? ofCategory[0] : findFirstOfCategory(account, categoryType);
}

/** Once it is left, a new application does not take the place of the rent before it. */
export function findFirstOfCategory(
  account: AccountData | undefined,
  category: ProductConnectionCategoryType,
): ProductConnection | undefined {
  const isOfCategory = ({ categoryType }: ProductConnection) => categoryType === category;
  const connections = account?.productConnections?.filter(isOfCategory) ?? [];
  // Applies to split rent only, and only while the account names no category to onboard into.
  const isPassedOver = ({ status }: ProductConnection) =>
    category === ProductConnectionCategoryType.SPLIT_RENT &&
    !account?.enterOnboardingCategory &&
    status === ProductConnectionStatus.PENDING;
  // From a pending and then a canceled rent, the canceled one is returned; a pending one that
  // stands alone is still returned.
  return connections.find((connection) => !isPassedOver(connection)) ?? connections[0];
}
