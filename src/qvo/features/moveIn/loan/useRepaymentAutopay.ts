import { useQueryClient } from '@tanstack/react-query';
import { useFocusEffect } from 'expo-router';
import { useCallback } from 'react';

import {
  getGetRepaymentAutopayStatusQueryKey,
  useGetRepaymentAutopayStatus,
  useSetRepaymentAutopayStatus,
} from '@qvo/providers/api/codegen/account/account';
import { getPaymentStatusQueryKey } from '@qvo/providers/api/codegen/payments/payments';
import { RepaymentAutopayStatusStatus } from '@qvo/providers/api/codegen/schemas/repaymentAutopayStatusStatus';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useInvalidateQueryPrefixes } from '@qvo/providers/api/hooks/useInvalidateQueryPrefixes';
import { isResponseLost } from '@qvo/providers/api/hooks/usePaymentLock';

const { ENABLED, DISABLED } = RepaymentAutopayStatusStatus;

/** Autopay for the loan's installments. `isOn` is undefined while the status is unknown. */
export function useRepaymentAutopay() {
  const queryClient = useQueryClient();
  const invalidate = useInvalidateQueryPrefixes();
  // The customer's home may be another product.
  const { billerAccountPublicId } = useAccount().productConnections.MOVE_IN?.billerConnection ?? {};
  const query = useGetRepaymentAutopayStatus();
  const { data, isLoading, refetch } = query;
  const { mutateAsync, isPending } = useSetRepaymentAutopayStatus();

  const isKnown = Boolean(data?.status);
  useFocusEffect(
    useCallback(() => {
      if (!isKnown) void refetch({ cancelRefetch: false });
    }, [isKnown, refetch]),
  );

  /** Rejects when the change was not confirmed. */
  const setIsOn = async (isOn: boolean) => {
    const status = isOn ? ENABLED : DISABLED;
    try {
      await mutateAsync({ data: { status } });
    } catch (error) {
      // The server may have made the change, and the switch must not say the opposite.
      if (isResponseLost(error)) void refetch();
      throw error;
    }
    queryClient.setQueryData(getGetRepaymentAutopayStatusQueryKey(), { ...data, status });
    // The payments name the day of the next automatic charge.
    void invalidate([
      getGetRepaymentAutopayStatusQueryKey(),
      getPaymentStatusQueryKey({ billerAccountPublicId }),
    ]);
  };

  return {
    isOn: isKnown ? data?.status === ENABLED : undefined,
    read: query,
    setIsOn,
    isLoading,
    isChanging: isPending,
  };
}
