/*
 * Asks for the changes once the account is known to be a landlord connection, and turns the
 * response into an `Answer` with one field for each kind of change. The account, the query and the
 * mutation meet in the returned object: callers check `isReady`, read the fields, and confirm with
 * `confirmUnconfirmedChanges`, whose success invalidates the queries that showed the old terms.
 */
import {
  getGetUnconfirmedChangesQueryKey,
  useConfirmUnconfirmedChanges,
  useGetUnconfirmedChanges,
} from '../codegen/account/account';
import { getGetBillQueryKey } from '../codegen/bills/bills';
import type { ResponseOf } from '../codegen/endpoints';
import { getGetOfferQueryKey } from '../codegen/offers/offers';
import { getPaymentStatusQueryKey } from '../codegen/payments/payments';
import { BillerConnectionBillerType } from '../codegen/schemas/billerConnectionBillerType';
import { notReady, type Answer } from '../reads';
import { useAccount } from './useAccount';
import { useInvalidateQueryPrefixes } from './useInvalidateQueryPrefixes';

type Changes = ResponseOf<'getUnconfirmedChanges'>;

interface UnconfirmedChanges {
  data?: Changes;
  unconfirmedAddress?: Changes['addressChange'];
  unconfirmedRentAmount?: Changes['rentAmountChange'];
  kycFailure?: Changes['kycFailure'];
  relinkIssueType?: NonNullable<Changes['relinkRequiredIssue']>['relinkIssueType'];
}

/** The landlord's changes that the user still has to confirm. */
export function useUnconfirmedChanges() {
  const account = useAccount();
  const { billerAccountPublicId, offerId, billerType } = account;
  const invalidateQueryPrefixes = useInvalidateQueryPrefixes();

  // Only landlord connections have changes.
  const isAsked = Boolean(billerAccountPublicId) && billerType === BillerConnectionBillerType.P2P;
  const changes = useGetUnconfirmedChanges(
    { billerAccountPublicId },
    { query: { enabled: isAsked } },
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

  const answer = (): Answer<UnconfirmedChanges> => {
    // Without account data `isAsked` is false merely because the biller is unknown, so this check
    // has to come before the next one. Otherwise a loading account would pass for one without
    // changes. A user who was not found goes on, and ends as ready without fields.
    if (!account.accountData && !account.isUserNotFoundError) return notReady(account);
    // Ready with no fields means that there is nothing to confirm.
    if (!isAsked) return { isReady: true };
    if (!changes.data) return notReady(changes);
    const { data } = changes;
    const { addressChange, rentAmountChange, kycFailure, relinkRequiredIssue } = data;
    return {
      isReady: true,
      data,
      unconfirmedAddress: addressChange,
      unconfirmedRentAmount: rentAmountChange,
      kycFailure,
      relinkIssueType: relinkRequiredIssue?.relinkIssueType,
    };
  };
  return {
    ...answer(),
    refetch: changes.refetch,
    confirmUnconfirmedChanges: confirmation.mutate,
  };
}
