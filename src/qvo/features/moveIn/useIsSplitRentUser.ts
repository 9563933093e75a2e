/*
 * Finds out from the account's product connections whether the user has a split-rent connection
 * that is past PENDING.
 */
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';

export default function useIsSplitRentUser() {
  const { accountData, isLoading } = useAccount();
  // Undefined, not false, while the account or its connections are missing, so check `isLoading`
  // before relying on the negation.
  const isSplitRentUser = accountData?.productConnections?.some(
    ({ categoryType, status }) =>
      categoryType === ProductConnectionCategoryType.SPLIT_RENT &&
      status !== ProductConnectionStatus.PENDING,
  );
  return { isSplitRentUser, isLoading };
}
