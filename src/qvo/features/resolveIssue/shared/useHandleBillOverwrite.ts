import { Analytics } from '@varno/analytics';
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { getErrorState, UNCONFIRMED } from '@qvo/features/makePayment/getErrorState';
import { useHardwareBack } from '@qvo/navigation/useHardwareBack';
import {
  getGetBillDetailsQueryKey,
  getGetBillQueryKey,
  useCreateBillOverwrite,
} from '@qvo/providers/api/codegen/bills/bills';
import type { BillStatusData } from '@qvo/providers/api/codegen/models';
import {
  getGetOutstandingBalanceQueryKey,
  getPaymentStatusQueryKey,
} from '@qvo/providers/api/codegen/payments/payments';
import { callEndpoint } from '@qvo/providers/api/codegen/request';
import { BillStatusBillStatus } from '@qvo/providers/api/codegen/schemas/billStatusBillStatus';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { useInvalidateQueryPrefixes } from '@qvo/providers/api/hooks/useInvalidateQueryPrefixes';
import { isResponseLost, usePaymentLock } from '@qvo/providers/api/hooks/usePaymentLock';
import type { Read } from '@qvo/providers/api/reads';
import { isRentSubmitted } from '@qvo/utils/payments/isSubmitted';

const {
  OVERWRITE_CREATE_BILL_ERROR,
  OVERWRITE_CREATE_BILL_SUBMIT_CLICKED,
  OVERWRITE_CREATE_BILL_SUCCESS,
} = Analytics.Events;

const OVERWRITTEN_FIELDS = ['actualBalance', 'billStatus', 'serviceIssueCode'] as const;

interface BillOverwrite {
  /** The rent in cents. */
  amount: number | undefined;
  /** What goes out with it if autopay is on, in cents. */
  firstPayment: number | undefined;
  onSubmit?: () => void;
  /** Navigates on. The buttons stay locked until it has. */
  onSuccess: () => void | Promise<void>;
  onError?: () => void;
}

/** Sets this month's rent. With autopay on that also charges the first payment, hence the lock. */
export function useHandleBillOverwrite(terms: Read[]) {
  const { logEvent } = useAnalytics();
  const { t } = useTranslation('makePayment');
  const { openErrorModal, openOutcomeModal } = useCommonModal();
  const { billerAccountPublicId = '' } = useAccount();
  const { data: bill, isEpisodic } = useBillStatus();
  const invalidateQueryPrefixes = useInvalidateQueryPrefixes();
  const { mutateAsync: overwriteBill } = useCreateBillOverwrite();
  const pathParams = { billerAccountPublicId };

  // Keeps the bill as of the first attempt: a refetch may show it changed by the time of a retry.
  const first = useRef<{ bill?: BillStatusData }>(undefined);
  const lock = usePaymentLock({ key: `payment:${billerAccountPublicId}`, terms });
  useHardwareBack(() => {}, lock.holdsScreen);

  const hasRent = async (amount: number) => {
    const after = await callEndpoint('getBill', { pathParams });
    const before = first.current?.bill;
    if (after.actualBalance !== amount) return false;
    // The amount alone proves nothing: the user may be confirming the rent that was posted.
    return before
      ? OVERWRITTEN_FIELDS.some((field) => after[field] !== before[field])
      : after.billStatus !== BillStatusBillStatus.SERVICE_ISSUE;
  };

  const handleConfirmBillOverwrite = ({
    amount,
    firstPayment,
    onSubmit,
    onSuccess,
    onError,
  }: BillOverwrite) =>
    lock.run(async (send) => {
      if (!amount) {
        openErrorModal();
        return false;
      }
      first.current ??= { bill };
      onSubmit?.();
      void logEvent(OVERWRITE_CREATE_BILL_SUBMIT_CLICKED, { amount });
      const refresh = () =>
        void invalidateQueryPrefixes([
          getGetBillQueryKey(pathParams),
          getGetBillDetailsQueryKey(pathParams),
          getPaymentStatusQueryKey(pathParams),
          getGetOutstandingBalanceQueryKey(),
        ]);
      try {
        // A link can open the page again after this rent has gone out.
        const isDone = bill?.actualBalance === amount && isRentSubmitted(bill.billStatus);
        if (!isDone) {
          await send(() => overwriteBill({ pathParams, data: { revisedAmount: amount } }), {
            readBack: () => hasRent(amount),
          });
        }
      } catch (error) {
        void logEvent(OVERWRITE_CREATE_BILL_ERROR, { amount });
        onError?.();
        // The rent may have gone out after all, and home must not keep asking for it.
        if (isResponseLost(error)) refresh();
        if (isResponseLost(error) && firstPayment && !isEpisodic) {
          const context = { t, paymentAmount: firstPayment };
          const ctaText = t('common:errorModalButtonText');
          openOutcomeModal({ ...getErrorState(UNCONFIRMED, context), ctaText });
        } else {
          openErrorModal();
        }
        return false;
      }
      refresh();
      void logEvent(OVERWRITE_CREATE_BILL_SUCCESS, { amount });
      await onSuccess();
      return true;
    });

  return { handleConfirmBillOverwrite, isLoading: lock.isBusy };
}
