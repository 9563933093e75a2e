import { useQueryClient } from '@tanstack/react-query';
import { useFocusEffect } from 'expo-router';
import { useCallback } from 'react';

import {
  getGetRepaymentAutopayStatusQueryKey,
  useGetRepaymentAutopayStatus,
  useSetRepaymentAutopayStatus,
} from '@qvo/providers/api/codegen/account/account';
import { RepaymentAutopayStatusStatus } from '@qvo/providers/api/codegen/schemas/repaymentAutopayStatusStatus';
import { isResponseLost } from '@qvo/providers/api/hooks/usePaymentLock';

const { ENABLED, DISABLED } = RepaymentAutopayStatusStatus;

/** Autopay for the loan's installments. `isOn` is undefined while the status is unknown. */
export function useRepaymentAutopay() {
  const queryClient = useQueryClient();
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
    void refetch();
  };

  return {
    isOn: isKnown ? data?.status === ENABLED : undefined,
    read: query,
    setIsOn,
    isLoading,
    isChanging: isPending,
  };
}
