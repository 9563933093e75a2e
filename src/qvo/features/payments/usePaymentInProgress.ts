import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { useCancelAccountEligibility } from '@qvo/providers/api/codegen/account/account';
import { EligibilityInfoReasonsItem } from '@qvo/providers/api/codegen/schemas/eligibilityInfoReasonsItem';
import { useReadNow } from '@qvo/providers/api/hooks/useReadNow';

/**
 * Whoever cancels with a payment in progress can lose what it paid for, such as a virtual card that
 * is not used yet. Render `BillPaymentInProgressModal` with the `modalRef`.
 */
export function usePaymentInProgress() {
  const eligibility = useCancelAccountEligibility({ query: { retryOnMount: true } });
  const { modalRef, openModal } = useModalRef();
  const readNow = useReadNow();

  return {
    eligibility,
    modalRef,
    openModal,
    /** Does the next step of a cancellation, or opens the sheet. */
    unlessInProgress: async (proceed: () => void) => {
      const [known] = (await readNow(eligibility)) ?? [];
      if (!known) return;
      const isInProgress = known.reasons?.includes(
        EligibilityInfoReasonsItem.CANCEL_BILL_NOT_ELIGIBLE,
      );
      (isInProgress ? openModal : proceed)();
    },
  };
}
