import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useNavigateWhenFocused } from '@qvo/navigation/useNavigateWhenFocused';
import { useCancelAccount } from '@qvo/providers/api/codegen/account/account';
import { useMultiBillAccount } from '@qvo/providers/api/hooks/useMultiBillAccount';
import { useMultiBillStatuses } from '@qvo/providers/api/hooks/useMultiBillStatuses';
import { isResponseLost } from '@qvo/providers/api/hooks/usePaymentLock';
import { useSingleFlight } from '@qvo/utils/useSingleFlight';

import { useReadIsCanceled } from '../cancel/useCancelRequest';

/** Removes one household bill from the service and leaves for the bills tab. */
export function useRemoveBill(billerAccountPublicId: string | undefined) {
  const { refetch: refetchAccount } = useMultiBillAccount();
  const { refetch: refetchStatuses } = useMultiBillStatuses();
  const { mutateAsync: cancelAccount } = useCancelAccount();
  const readIsCanceled = useReadIsCanceled(billerAccountPublicId);
  const leave = useNavigateWhenFocused();
  const { modalRef, openModal: openFailure, closeModal } = useModalRef();

  const remove = async () => {
    if (!billerAccountPublicId) throw new Error('There is no bill to remove.');
    try {
      await cancelAccount({ data: { billerAccountPublicIds: [billerAccountPublicId] } });
    } catch (error) {
      if (!isResponseLost(error) || !(await readIsCanceled())) throw error;
    }
  };

  const handleRemoveAccount = useSingleFlight(async () => {
    await remove().catch((error) => {
      openFailure();
      throw error;
    });
    await Promise.all([refetchStatuses(), refetchAccount()]);
    leave(() => {
      router.dismissAll();
      router.replace(Screens.BILLS);
    });
  });

  return { handleRemoveAccount, failureModal: { ref: modalRef, closeModal } };
}
