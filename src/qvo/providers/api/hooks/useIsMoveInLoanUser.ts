/*
 * Decides whether the account has a move-in loan in progress and whether it has one that was
 * repaid. For each question it picks at most one connection and runs the same test on it, which
 * loads the offer and the payments before `isLoanProduct` judges them. The results are merged into
 * one `Answer`, which is not ready while something needed is outstanding and then passes on just
 * the reads concerned.
 */
import type { ProductConnection } from '@qvo/providers/api/codegen/models';
import { useGetOffer } from '@qvo/providers/api/codegen/offers/offers';
import { usePaymentStatus } from '@qvo/providers/api/codegen/payments/payments';
import { BillerConnectionReason } from '@qvo/providers/api/codegen/schemas/billerConnectionReason';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { isLoanProduct } from '@qvo/utils/payments';

import { notReady, type Answer } from '../reads';

const { CANCELED, PENDING } = ProductConnectionStatus;

/** Whether the user repays move-in costs in installments, or has done so. */
export default function useIsMoveInLoanUser({
  enabled = true,
}: { enabled?: boolean } = {}): Answer<{
  isMoveInLoanUser: boolean;
  isFullyPaidMoveInLoanUser: boolean;
}> {
  const account = useAccount({ enabled });
  const moveIns = account.accountData?.productConnections?.filter(
    ({ categoryType }) => categoryType === ProductConnectionCategoryType.MOVE_IN,
  );
  // Both tests run on every render, even without a connection, because hooks can't be called
  // conditionally. A missing connection simply answers with `isLoan: false`.
  const open = useLoanTest(
    moveIns?.find(({ status }) => status !== PENDING && status !== CANCELED),
    enabled,
  );
  // A canceled connection counts here if it was closed as complete. One canceled for another
  // reason belongs to neither test.
  const paidOff = useLoanTest(
    moveIns?.find(
      ({ status, billerConnection }) =>
        status === CANCELED && billerConnection?.reason === BillerConnectionReason.COMPLETE,
    ),
    enabled,
  );

  // A user who isn't found has no account to wait for. The code goes on without connections, and
  // both answers are false.
  if (!account.accountData && !account.isUserNotFoundError) return notReady(account);
  if (!open.isReady || !paidOff.isReady) {
    return notReady(...(open.isReady ? [] : open.reads), ...(paidOff.isReady ? [] : paidOff.reads));
  }
  return {
    isReady: true,
    isMoveInLoanUser: open.isLoan,
    isFullyPaidMoveInLoanUser: paidOff.isLoan,
  };
}

function useLoanTest(
  connection: ProductConnection | undefined,
  enabled: boolean,
): Answer<{ isLoan: boolean }> {
  const offerId = connection?.offerId;
  const billerAccountPublicId = connection?.billerConnection?.billerAccountPublicId;
  const offer = useGetOffer({ offerId }, { query: { enabled: enabled && Boolean(offerId) } });
  const payments = usePaymentStatus(
    { billerAccountPublicId },
    { product: ProductConnectionCategoryType.MOVE_IN, generalizedSchedule: true },
    { query: { enabled: enabled && Boolean(billerAccountPublicId) } },
  );
  // This comes before the check for data: without its id a query is disabled and would never
  // deliver any, so the answer would stay not ready.
  if (!connection || !offerId || !billerAccountPublicId) return { isReady: true, isLoan: false };
  if (!offer.data || !payments.data) {
    return notReady(...[offer, payments].filter(({ data }) => !data));
  }
  return { isReady: true, isLoan: isLoanProduct(connection, offer.data, payments.data) };
}
