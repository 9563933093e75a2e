/*
 * Binds the full-payment confirmation to the rent. It collects the account, the bill status and
 * the eligibility for the plan, and derives from them whether the payment has started already. The
 * result merges the eligibility data with what `useFullOrvaConfirmation` returns.
 */
import { useFullOrvaZeroDownpayment } from '@qvo/experimentation/eligibility/useFullOrvaZeroDownpayment';
import { Screens } from '@qvo/navigation/types';
import { callEndpoint } from '@qvo/providers/api/codegen/request';
import { AvailableActionAvailableActionsItem } from '@qvo/providers/api/codegen/schemas/availableActionAvailableActionsItem';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { useInvalidatePaymentQueries } from '@qvo/providers/api/hooks/useInvalidatePaymentQueries';
import { useInvalidateQueryPrefixes } from '@qvo/providers/api/hooks/useInvalidateQueryPrefixes';
import type { Read } from '@qvo/providers/api/reads';
import { isRentSubmitted } from '@qvo/utils/payments/isSubmitted';

import { useFullOrvaConfirmation } from './useFullOrvaConfirmation';

/**
 * Asks the server directly instead of using the hook's data, since the answer is needed right
 * after a lost response. A response without `availableActions` counts as not offered.
 */
async function isStartOffered(billerAccountPublicId: string | undefined) {
  const { availableActions = [] } = await callEndpoint('getAvailableActions', {
    pathParams: { billerAccountPublicId },
  });
  return availableActions.includes(AvailableActionAvailableActionsItem.START_FULFILLMENT_NO_DP);
}

export function useRentConfirmation(terms: Read[]) {
  const { billerAccountPublicId } = useAccount();
  const { month, billStatus, billTransactionId, payType } = useBillStatus();
  const { queryKey, canShowPayRentWithOrvaButton, ...plan } = useFullOrvaZeroDownpayment(true);
  const invalidateQueryPrefixes = useInvalidateQueryPrefixes();
  const refreshPayments = useInvalidatePaymentQueries({ billerAccountPublicId, billTransactionId });

  // `readIsStarted` compares two moments. If the button was on offer at render and the fresh list
  // lacks the start action, the payment has started. If the button was not on offer to begin with,
  // a missing action proves nothing, so the result is false and no request is made.
  const confirmation = useFullOrvaConfirmation({
    terms,
    billerAccountPublicId,
    payType,
    month,
    texts: 'reviewPayments',
    isStarted: !canShowPayRentWithOrvaButton && isRentSubmitted(billStatus),
    // Nothing is charged on this plan; the only sign is that the offer to start is gone.
    readIsStarted: async () =>
      canShowPayRentWithOrvaButton && !(await isStartOffered(billerAccountPublicId)),
    refresh: () => Promise.all([invalidateQueryPrefixes([queryKey]), refreshPayments()]),
    exit: Screens.HOME,
  });
  // The confirmation is spread last, so its fields win over plan fields of the same name.
  return { ...plan, ...confirmation };
}
