/*
 * Loads the plan options of the current biller account and adds plain fields and a way to switch
 * plans to the query result. Switching sends the mutation through confirmChange, which is also
 * given a way to ask the server for the current plan and a refresh of the queries that depend on
 * it.
 */
import { AmplitudeFeatureFlag, useExperimentation } from '@qvo/experimentation';
import {
  getGetPaymentPlanOptionsQueryKey,
  useGetPaymentPlanOptions,
  useSetPaymentPlan,
} from '@qvo/providers/api/codegen/account/account';
import { getGetBillQueryKey } from '@qvo/providers/api/codegen/bills/bills';
import { getPaymentStatusQueryKey } from '@qvo/providers/api/codegen/payments/payments';
import { callEndpoint } from '@qvo/providers/api/codegen/request';
import { PaymentPlanOptionsDataCurrentPlan } from '@qvo/providers/api/codegen/schemas/paymentPlanOptionsDataCurrentPlan';
import type { SetPaymentPlanRequestPaymentPlanType } from '@qvo/providers/api/codegen/schemas/setPaymentPlanRequestPaymentPlanType';
import { confirmChange } from '@qvo/providers/api/confirmChange';
import { extendResult } from '@qvo/providers/api/extendResult';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useInvalidateQueryPrefixes } from '@qvo/providers/api/hooks/useInvalidateQueryPrefixes';
import { useIsPifUser } from '@qvo/providers/api/hooks/useIsPifUser';

/** The user's plan, split or pay in full, with what each option would cost. */
export function usePaymentPlan() {
  const { billerAccountPublicId } = useAccount();
  const { isFeatureFlagEnabled } = useExperimentation();
  const pif = useIsPifUser();
  const invalidateQueryPrefixes = useInvalidateQueryPrefixes();
  // The general flag is enough by itself. Without it, the user must be known to be a pay-in-full
  // user, so the options are not fetched while that is still unready.
  const mayChoose =
    isFeatureFlagEnabled(AmplitudeFeatureFlag.PayInFullGA) || (pif.isReady && pif.isPif);

  const account = { billerAccountPublicId };
  const options = useGetPaymentPlanOptions(account, {
    query: { enabled: Boolean(billerAccountPublicId) && mayChoose, retryOnMount: true },
  });
  const { data } = options;
  const { mutateAsync, isPending } = useSetPaymentPlan();

  const setPaymentPlan = async (paymentPlanType: SetPaymentPlanRequestPaymentPlanType) => {
    // As the function is async, this reaches the caller as a rejected promise, before any request
    // is sent.
    if (!billerAccountPublicId) throw new Error('billerAccountPublicId is required');
    const pathParams = { billerAccountPublicId };
    // hasChange asks the endpoint directly and not the cached query, which could still hold the
    // old plan. The change counts as made if the plan it returns equals the requested one.
    await confirmChange(() => mutateAsync({ pathParams, data: { paymentPlanType } }), {
      hasChange: async () =>
        (await callEndpoint('getPaymentPlanOptions', { pathParams })).currentPlan ===
        paymentPlanType,
      // Not awaited: the plan has been switched, whatever a slow refetch does.
      refresh: async () =>
        void invalidateQueryPrefixes([
          getGetPaymentPlanOptionsQueryKey(account),
          getGetBillQueryKey(account),
          getPaymentStatusQueryKey(account),
        ]),
    });
  };

  // Without data the user counts as not eligible and not on split rent, and the amount is 0. That
  // 0 can mean "not known", so check currentPlan before relying on it.
  return extendResult(options, {
    isPifEligible: data?.isPifEligible ?? false,
    isOnSplitRent: data?.currentPlan === PaymentPlanOptionsDataCurrentPlan.SPLIT_RENT,
    payInFullAmountCents: data?.payInFullOption?.totalAmountCent ?? 0,
    currentPlan: data?.currentPlan,
    splitRentOption: data?.splitRentOption,
    payInFullOption: data?.payInFullOption,
    setPaymentPlan,
    isSaving: isPending,
  });
}
