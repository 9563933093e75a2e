import { Analytics } from '@varno/analytics';
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { getErrorState, UNCONFIRMED } from '@qvo/features/makePayment/getErrorState';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useHardwareBack } from '@qvo/navigation/useHardwareBack';
import { useNavigateWhenFocused } from '@qvo/navigation/useNavigateWhenFocused';
import { useCreateBillOverwrite } from '@qvo/providers/api/codegen/bills/bills';
import type { BillStatusData } from '@qvo/providers/api/codegen/models';
import { callEndpoint } from '@qvo/providers/api/codegen/request';
import { BillStatusBillStatus } from '@qvo/providers/api/codegen/schemas/billStatusBillStatus';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { useInvalidatePaymentQueries } from '@qvo/providers/api/hooks/useInvalidatePaymentQueries';
import { isResponseLost, usePaymentLock } from '@qvo/providers/api/hooks/usePaymentLock';
import type { Read } from '@qvo/providers/api/reads';
import { isRentSubmitted } from '@qvo/utils/payments/isSubmitted';
import { waitBriefly } from '@qvo/utils/waitBriefly';

const {
  OVERWRITE_CREATE_BILL_ERROR,
  OVERWRITE_CREATE_BILL_SUBMIT_CLICKED,
  OVERWRITE_CREATE_BILL_SUCCESS,
} = Analytics.Events;

const OVERWRITTEN_FIELDS = ['actualBalance', 'billStatus', 'serviceIssueCode'] as const;

interface BillOverwrite {
  /** The rent in cents. */
  amount: number | undefined;
  /** What is charged with it, if anything is, in cents. */
  firstPayment: number | undefined;
  onSubmit?: () => void;
  /** Navigates on. The buttons stay locked until it has. */
  onSuccess: () => void | Promise<void>;
  onError?: () => void;
}

/** Sets this month's rent. With autopay that also charges the first payment, hence the lock. */
export function useHandleBillOverwrite(terms: Read[]) {
  const { logEvent } = useAnalytics();
  const { t } = useTranslation('makePayment');
  const { openErrorModal, openOutcomeModal } = useCommonModal();
  const { billerAccountPublicId = '' } = useAccount();
  const { data: bill, isEpisodic, isOrvaVozezare } = useBillStatus();
  // For a portal, the first payment is always made by hand.
  const chargesFirstPayment = !isEpisodic && !isOrvaVozezare;
  const refresh = useInvalidatePaymentQueries({ billerAccountPublicId });
  const navigateWhenFocused = useNavigateWhenFocused();
  const { mutateAsync: overwriteBill } = useCreateBillOverwrite();
  const pathParams = { billerAccountPublicId };

  // Keeps the bill as of the first attempt: a refetch may show it changed by the time of a retry.
  const first = useRef<{ bill?: BillStatusData }>(undefined);
  const lock = usePaymentLock({ key: `payment:${billerAccountPublicId}`, terms });
  useHardwareBack(() => {}, lock.holdsScreen);

  const hasRent = (after: BillStatusData, amount: number) => {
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
      let after: BillStatusData | undefined;
      const readBill = async () => (after = await callEndpoint('getBill', { pathParams }));
      try {
        // A link can open the page again after this rent has gone out.
        const isDone = bill?.actualBalance === amount && isRentSubmitted(bill.billStatus);
        if (!isDone) {
          const overwrite = async () => {
            await overwriteBill({ pathParams, data: { revisedAmount: amount } });
            if (!chargesFirstPayment) return;
            // It succeeds even if the card has failed, which only the bill tells.
            await readBill().catch((cause: unknown) => {
              throw new Error('The outcome was not read', { cause });
            });
          };
          await send(overwrite, { readBack: async () => hasRent(await readBill(), amount) });
        }
      } catch (error) {
        void logEvent(OVERWRITE_CREATE_BILL_ERROR, { amount });
        onError?.();
        // The rent may have gone out after all, and home must not keep asking for it.
        if (isResponseLost(error)) void refresh();
        if (isResponseLost(error) && firstPayment && chargesFirstPayment) {
          const context = { t, paymentAmount: firstPayment };
          const ctaText = t('common:errorModalButtonText');
          openOutcomeModal({ ...getErrorState(UNCONFIRMED, context), ctaText });
        } else {
          openErrorModal();
        }
        return false;
      }
      const isRefreshed = refresh();
      void logEvent(OVERWRITE_CREATE_BILL_SUCCESS, { amount });
      if (chargesFirstPayment && after?.billStatus === BillStatusBillStatus.SERVICE_ISSUE) {
        // Home names what is still to be paid, and offers to pay it.
        await waitBriefly(isRefreshed);
        navigateWhenFocused(() => router.dismissTo(Screens.HOME));
      } else {
        await onSuccess();
      }
      return true;
    });

  return { handleConfirmBillOverwrite, chargesFirstPayment, isLoading: lock.isBusy };
}
