/*
 * Combines the account's connections with a payment schedule to decide whether a move-in loan is
 * repaid and whether rent splitting is offered. A connection closed as complete settles the first
 * question at once; otherwise the schedule's totals decide it. The result contains an `Answer`, so
 * check `isReady` before using `isFullyPaid`. The upsell fields come with it in either case.
 */
import { BillerConnectionReason } from '@qvo/providers/api/codegen/schemas/billerConnectionReason';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { ProductConnectionOfferState } from '@qvo/providers/api/codegen/schemas/productConnectionOfferState';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import { notReady, type Answer } from '@qvo/providers/api/reads';
import { PersistKey, usePersistentState } from '@qvo/utils/storage/usePersistentState';

import { useAccount } from './useAccount';
import { usePaymentStatus } from './usePaymentStatus';

const { MOVE_IN, SPLIT_RENT } = ProductConnectionCategoryType;
const { DENIED } = ProductConnectionOfferState;

/** With fewer payments the schedule may still be incomplete, so its totals prove nothing. */
const FEWEST_PAYMENTS_OF_A_LOAN = 3;

interface Options {
  billerAccountPublicId?: string;
  categoryType?: ProductConnectionCategoryType;
}

/** Whether the move-in loan is paid off, and whether to offer or resume splitting the rent. */
export function useFullyPaidStatusForStepUp({ billerAccountPublicId, categoryType }: Options = {}) {
  const { accountData, productConnections } = useAccount();
  const isMoveIn = categoryType === MOVE_IN;
  const schedule = usePaymentStatus(
    { billerAccountPublicId },
    { product: categoryType },
    { enabled: isMoveIn },
  );
  const [hasLoggedIn, setUserHasLoggedInPreviously] = usePersistentState({
    key: PersistKey.USER_HAS_LOGGED_IN_PREVIOUSLY,
    defaultValue: 'false',
  });

  // The upsell depends on this and not on the schedule: totals that are paid in full don't open it
  // until the account reports the connection as complete.
  const isClosed =
    productConnections.MOVE_IN?.billerConnection?.reason === BillerConnectionReason.COMPLETE;

  const answer = (): Answer<{ isFullyPaid: boolean }> => {
    // For another category the schedule is never requested, so waiting for it here would not end.
    if (isClosed || !isMoveIn) return { isReady: true, isFullyPaid: isClosed };
    if (!schedule.payments) return notReady(schedule);
    const { amountPaid, totalAmount, paymentNumber } = schedule;
    // With a `paymentNumber` of 3, 1,200 paid out of 1,200 is fully paid; the same amounts with a
    // `paymentNumber` of 2 are not.
    return {
      isReady: true,
      isFullyPaid: amountPaid >= totalAmount && paymentNumber >= FEWEST_PAYMENTS_OF_A_LOAN,
    };
  };

  return {
    ...answer(),
    userHasLoggedInPreviously: hasLoggedIn === 'true',
    setUserHasLoggedInPreviously,
    shouldShowUpsell: isClosed && productConnections.SPLIT_RENT?.offerState !== DENIED,
    canResumeUpsellOnboarding: accountData?.productConnections?.some(
      (connection) =>
        connection.categoryType === SPLIT_RENT &&
        connection.status === ProductConnectionStatus.PENDING &&
        connection.billerConnection?.upsellResume &&
        connection.offerState !== DENIED,
    ),
  };
}
