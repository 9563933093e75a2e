import {
  getGetUnconfirmedChangesQueryKey,
  useConfirmUnconfirmedChanges,
  useGetUnconfirmedChanges,
} from '../codegen/account/account';
import { getGetBillQueryKey } from '../codegen/bills/bills';
import { getGetOfferQueryKey } from '../codegen/offers/offers';
import { getPaymentStatusQueryKey } from '../codegen/payments/payments';
import { BillerConnectionBillerType } from '../codegen/schemas/billerConnectionBillerType';
import { useAccount } from './useAccount';
import { useInvalidateQueryPrefixes } from './useInvalidateQueryPrefixes';

/** The landlord's changes that the user still has to confirm. */
export function useUnconfirmedChanges() {
  const account = useAccount();
  const { billerAccountPublicId, offerId, billerType } = account;
  const invalidateQueryPrefixes = useInvalidateQueryPrefixes();

  const changes = useGetUnconfirmedChanges(
    { billerAccountPublicId },
    {
      query: {
        enabled: Boolean(billerAccountPublicId) && billerType === BillerConnectionBillerType.P2P,
      },
    },
  );
  const confirmation = useConfirmUnconfirmedChanges({
    mutation: {
      // Not awaited, so the caller continues right away.
      onSuccess: () => {
        void invalidateQueryPrefixes([
          getGetOfferQueryKey({ offerId }),
          getGetUnconfirmedChangesQueryKey({ billerAccountPublicId }),
          getGetBillQueryKey({ billerAccountPublicId }),
          getPaymentStatusQueryKey({ billerAccountPublicId }),
        ]);
      },
    },
  });

  const { data } = changes;
  return {
    data,
    isLoading: account.isLoading || (Boolean(billerAccountPublicId) && changes.isLoading),
    hasUnconfirmedChanges: Boolean(data?.addressChange || data?.rentAmountChange),
    unconfirmedChangesError: changes.error,
    refetch: changes.refetch,
    unconfirmedAddress: data?.addressChange,
    unconfirmedRentAmount: data?.rentAmountChange,
    kycFailure: data?.kycFailure,
    relinkIssueType: data?.relinkRequiredIssue?.relinkIssueType,
    confirmUnconfirmedChanges: confirmation.mutate,
    isConfirmingUnconfirmedChanges: confirmation.isPending,
  };
}
