/*
 * Sends the removal request, opens the failure modal if it is rejected, and otherwise leaves
 * through useNavigateWhenFocused.
 */
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { useRemoveBillRequest } from '@qvo/features/biller/useRemoveBillRequest';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useNavigateWhenFocused } from '@qvo/navigation/useNavigateWhenFocused';
import { useSingleFlight } from '@qvo/utils/useSingleFlight';

/** Removes one household bill from the service and leaves for the bills tab. */
export function useRemoveBill(billerAccountPublicId: string | undefined) {
  const remove = useRemoveBillRequest(billerAccountPublicId);
  const leave = useNavigateWhenFocused();
  const { modalRef, openModal: openFailure, closeModal } = useModalRef();

  const handleRemoveAccount = useSingleFlight(async () => {
    // Rethrowing ends the handler here. Swallowing the error would let it go on to leave as if the
    // bill had been removed.
    await remove().catch((error) => {
      openFailure();
      throw error;
    });
    leave(() => {
      // Dismissing comes first, so that replace swaps the screen left beneath the dismissed ones.
      router.dismissAll();
      router.replace(Screens.BILLS);
    });
  });

  return { handleRemoveAccount, failureModal: { ref: modalRef, closeModal } };
}
