/*
 * Decides whether the takeover is due, from the product, the account, the bill, the wallet and a
 * stored period. The reads form a chain: the bill waits for the account, and the funds and payment
 * status wait for the bill, so a user who is no candidate sets off none of these. The caller
 * should wait until `isBillStatusStillLoading` is false, then show the takeover and mark it as
 * shown.
 */
import { useCallback } from 'react';

import { PaymentStatusFullAvailableActionsItem } from '@qvo/providers/api/codegen/schemas/paymentStatusFullAvailableActionsItem';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { useGetFunds } from '@qvo/providers/api/codegen/wallet/wallet';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { useIsPifUser } from '@qvo/providers/api/hooks/useIsPifUser';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { isOpenBP } from '@qvo/utils/dates';
import { PersistKey } from '@qvo/utils/storage/persistKeys';
import { usePersistentState } from '@qvo/utils/storage/usePersistentState';

/** Whether to remind a renter who pays by hand, once per bill-pay period, of their Orva Funds. */
export function useOrvaFundsTakeover({ enabled = true }: { enabled?: boolean } = {}) {
  const { categoryType, isCategoryTypeLoading } = useProduct();
  const isSplitRent = categoryType === ProductConnectionCategoryType.SPLIT_RENT;
  const isCandidate = enabled && isSplitRent;

  const { billerAccountPublicId, isLoading: isAccountLoading } = useAccount({
    enabled: isCandidate,
  });
  const pif = useIsPifUser({ enabled: isCandidate });
  // The id is checked as well as the loading flags, because an account read can end without one.
  const isGateOpen =
    isCandidate && !isCategoryTypeLoading && !isAccountLoading && Boolean(billerAccountPublicId);

  const bill = useBillStatus(isGateOpen);
  const hasBill = isGateOpen && bill.isFetched;
  const funds = useGetFunds({ query: { enabled: hasBill } });
  const payments = usePaymentStatus({ billerAccountPublicId }, {}, { enabled: hasBill });
  const [shownPeriod, setShownPeriod, , isShownPeriodLoading] = usePersistentState({
    key: PersistKey.ORVA_FUNDS_TAKEOVER_SHOWN_BP,
  });

  const { bpStartDate, bpEndDate } = bill.data ?? {};
  const orvaFundsAmount = funds.data?.available;
  // Without a down payment or a list of its actions, this counts as not payable.
  const canPayNow =
    payments.downPayment?.availableActions?.includes(
      PaymentStatusFullAvailableActionsItem.PAY_NOW,
    ) ?? false;
  // Before the bill arrives the start date is undefined, and so may be the stored period. Without
  // the first check, those two would match and count as shown.
  const wasShown = Boolean(bpStartDate) && bpStartDate === shownPeriod;

  const markOrvaFundsTakeoverShownForCurrentBp = useCallback(() => {
    // Nothing is stored for a period that is not open, so a stale bill cannot use up a reminder.
    if (bpStartDate && isOpenBP(bpStartDate, bpEndDate)) void setShownPeriod(bpStartDate);
  }, [bpStartDate, bpEndDate, setShownPeriod]);

  return {
    shouldShowOrvaFundsTakeover:
      isSplitRent &&
      pif.isReady &&
      !pif.isPif &&
      bill.isEpisodic &&
      canPayNow &&
      (orvaFundsAmount ?? 0) > 0 &&
      !wasShown,
    isBillStatusStillLoading:
      isCategoryTypeLoading ||
      isAccountLoading ||
      isShownPeriodLoading ||
      (isSplitRent && (!pif.isReady || bill.isLoading || payments.isLoading)) ||
      (hasBill && funds.isLoading),
    orvaFundsAmount,
    markOrvaFundsTakeoverShownForCurrentBp,
  };
}
