/*
 * Combines the state of the move-in connection from the account with a login flag kept on the
 * device.
 */
import { BillerConnectionReason } from '@qvo/providers/api/codegen/schemas/billerConnectionReason';
import type { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { PersistKey } from '@qvo/utils/storage/persistKeys';
import { usePersistentState } from '@qvo/utils/storage/usePersistentState';

interface Bill {
  billerAccountPublicId?: string;
  categoryType?: ProductConnectionCategoryType;
}

/** Whether the move-in loan is paid off. The loan's payments do not count yet, only its mark. */
export function useFullyPaidStatusForStepUp(_: Bill) {
  // Without a move-in connection, or one without a biller connection, the chain yields undefined
  // and the loan counts as not paid off.
  const { productConnections } = useAccount();
  // The flag is stored as text. It has to be compared with 'true', since the string 'false' is
  // truthy.
  const [hasLoggedIn, setUserHasLoggedInPreviously] = usePersistentState({
    key: PersistKey.USER_HAS_LOGGED_IN_PREVIOUSLY,
    defaultValue: 'false',
  });
  return {
    isFullyPaid:
      productConnections.MOVE_IN?.billerConnection?.reason === BillerConnectionReason.COMPLETE,
    userHasLoggedInPreviously: hasLoggedIn === 'true',
    setUserHasLoggedInPreviously,
  };
}
