import { Analytics } from '@varno/analytics';
import { useRef } from 'react';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { useHardwareBack } from '@qvo/navigation/useHardwareBack';
import {
  getGetBillDetailsQueryKey,
  getGetBillQueryKey,
  useCreateBillOverwrite,
} from '@qvo/providers/api/codegen/bills/bills';
import {
  getGetOutstandingBalanceQueryKey,
  getPaymentStatusQueryKey,
} from '@qvo/providers/api/codegen/payments/payments';
import { callEndpoint } from '@qvo/providers/api/codegen/request';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { useInvalidateQueryPrefixes } from '@qvo/providers/api/hooks/useInvalidateQueryPrefixes';
import { usePaymentLock } from '@qvo/providers/api/hooks/usePaymentLock';

const {
  OVERWRITE_CREATE_BILL_ERROR,
  OVERWRITE_CREATE_BILL_SUBMIT_CLICKED,
  OVERWRITE_CREATE_BILL_SUCCESS,
} = Analytics.Events;

interface BillOverwrite {
  /** The rent in cents. */
  amount: number;
  onSubmit?: () => void;
  /** Navigates on. The buttons stay locked until it has. */
  onSuccess: () => void | Promise<void>;
  /** By default the generic error sheet opens. */
  onError?: () => void;
}

/** Sets this month's rent. With autopay on that also charges the first payment, hence the lock. */
export function useHandleBillOverwrite() {
  const { logEvent } = useAnalytics();
  const { openErrorModal } = useCommonModal();
  const { billerAccountPublicId = '' } = useAccount();
  const { serviceIssueCode } = useBillStatus();
  const invalidateQueryPrefixes = useInvalidateQueryPrefixes();
  const { mutateAsync: overwriteBill } = useCreateBillOverwrite();
  const pathParams = { billerAccountPublicId };

  // The issue is that of the first attempt: a refetch may show it cleared by the time of a retry.
  const sent = useRef<{ amount: number; issueCode?: string }>(undefined);
  const lock = usePaymentLock({
    key: `payment:${billerAccountPublicId}`,
    readBack: async () => {
      const bill = await callEndpoint('getBill', { pathParams });
      const { amount, issueCode } = sent.current ?? {};
      return bill.actualBalance === amount && bill.serviceIssueCode !== issueCode;
    },
  });
  useHardwareBack(() => {}, lock.holdsScreen);

  const handleConfirmBillOverwrite = ({
    amount,
    onSubmit,
    onSuccess,
    onError = openErrorModal,
  }: BillOverwrite) =>
    lock.run(async (send) => {
      sent.current = { issueCode: serviceIssueCode, ...sent.current, amount };
      onSubmit?.();
      void logEvent(OVERWRITE_CREATE_BILL_SUBMIT_CLICKED, { amount });
      try {
        await send(() => overwriteBill({ pathParams, data: { revisedAmount: amount } }));
      } catch {
        void logEvent(OVERWRITE_CREATE_BILL_ERROR, { amount });
        onError();
        return false;
      }
      void invalidateQueryPrefixes([
        getGetBillQueryKey(pathParams),
        getGetBillDetailsQueryKey(pathParams),
        getPaymentStatusQueryKey(pathParams),
        getGetOutstandingBalanceQueryKey(),
      ]);
      void logEvent(OVERWRITE_CREATE_BILL_SUCCESS, { amount });
      await onSuccess();
      return true;
    });

  return { handleConfirmBillOverwrite, isLoading: lock.isBusy };
}
