import { AmplitudeFeatureFlag, useExperimentation } from '@qvo/experimentation';
import {
  getGetPaymentPlanOptionsQueryKey,
  useGetPaymentPlanOptions,
  useSetPaymentPlan,
} from '@qvo/providers/api/codegen/account/account';
import { PaymentPlanOptionsDataCurrentPlan } from '@qvo/providers/api/codegen/schemas/paymentPlanOptionsDataCurrentPlan';
import type { SetPaymentPlanRequestPaymentPlanType } from '@qvo/providers/api/codegen/schemas/setPaymentPlanRequestPaymentPlanType';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useInvalidateQueryPrefixes } from '@qvo/providers/api/hooks/useInvalidateQueryPrefixes';
import { useIsPifUser } from '@qvo/providers/api/hooks/useIsPifUser';

/** The user's plan, split or pay in full, with what each option would cost. */
export function usePaymentPlan() {
  const { billerAccountPublicId } = useAccount();
  const { isFeatureFlagEnabled } = useExperimentation();
  const pif = useIsPifUser();
  const invalidateQueryPrefixes = useInvalidateQueryPrefixes();
  const mayChoose =
    isFeatureFlagEnabled(AmplitudeFeatureFlag.PayInFullGA) || (pif.isReady && pif.isPif);

  const account = { billerAccountPublicId };
  const { data, isLoading, error } = useGetPaymentPlanOptions(account, {
    query: { enabled: Boolean(billerAccountPublicId) && mayChoose, retryOnMount: true },
  });
  const { mutateAsync, isPending } = useSetPaymentPlan();

  const setPaymentPlan = async (paymentPlanType: SetPaymentPlanRequestPaymentPlanType) => {
    if (!billerAccountPublicId) throw new Error('billerAccountPublicId is required');
    const result = await mutateAsync({
      pathParams: { billerAccountPublicId },
      data: { paymentPlanType },
    });
    void invalidateQueryPrefixes([getGetPaymentPlanOptionsQueryKey(account)]);
    return result;
  };

  return {
    isPifEligible: data?.isPifEligible ?? false,
    isOnSplitRent: data?.currentPlan === PaymentPlanOptionsDataCurrentPlan.SPLIT_RENT,
    payInFullAmountCents: data?.payInFullOption?.totalAmountCent ?? 0,
    currentPlan: data?.currentPlan,
    splitRentOption: data?.splitRentOption,
    payInFullOption: data?.payInFullOption,
    setPaymentPlan,
    isLoading,
    isSaving: isPending,
    error,
  };
}
