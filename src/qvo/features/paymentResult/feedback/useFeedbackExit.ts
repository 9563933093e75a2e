/*
 * Turns a press of the main button or of hardware Back into the way off the result page. An error
 * routes away at once. A success opens a modal if one fits, and otherwise refreshes the payments,
 * runs the autopay opt-in and raises a counter whose effect does the routing. `finish` and
 * `closeSuccessModal` both go through `run` and resolve to true when the page is being left, false
 * when it stays for the modal.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useEffect, useEffectEvent, useState } from 'react';

import { CtaType } from '@qvo/analytics/eventValues';
import { useAnalytics } from '@qvo/analytics/useAnalytics';
import { useMmfEnforcement } from '@qvo/features/fees/useMmfEnforcement';
import { Screens } from '@qvo/navigation/types';
import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';
import { useHardwareBack } from '@qvo/navigation/useHardwareBack';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import type { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { useInvalidatePaymentQueries } from '@qvo/providers/api/hooks/useInvalidatePaymentQueries';
import { useIsFocused } from '@qvo/utils/useIsFocused';
import { waitBriefly } from '@qvo/utils/waitBriefly';

import { handleRouting, leaveSuccessModal } from './feedbackRouting';
import { oaSuccessLooks } from './oaSuccessLooks';
import type { PaymentFeedback } from './readPaymentFeedback';

const { CcMakeFirstPaymentSuccessClickedAnalyticsEvent } =
  AnalyticsV2.ControlCenterEmbedBillsOnboardingEvents;

/** What the result page's main button does, and Android's Back button with it. */
export function useFeedbackExit(
  params: PaymentFeedback,
  bill: ReturnType<typeof useBillStatus>,
  handleAutopayOptIn: () => Promise<void>,
) {
  const { errorCode, isDownPayment, rentAmount, overrideBpMonth } = params;
  const { logEvent } = useAnalytics();
  const { billerAccountPublicId } = useAccount();
  const { billTransactionId, isOrvaVozezare, payType } = bill;
  const { shouldHandleMmfEncouragement, mostRecentUnpaidMmf } = useMmfEnforcement();
  const refreshPayments = useInvalidatePaymentQueries({
    billerAccountPublicId,
    overrideBpMonth,
    billTransactionId,
  });
  const isFocused = useIsFocused();
  const { isBusy, run } = useBusyUntilAway();
  const [successModal, setSuccessModal] = useState<'bill' | 'rent'>();

  // Routing from an effect sees the fees as the refresh left them, not as they were at the press.
  const [refreshCount, setRefreshCount] = useState(0);
  // An unpaid fee of 0 cents or without an amount does not count as due. The warning is passed on
  // only after a down payment.
  const route = useEffectEvent(() => {
    const isFeeDue = shouldHandleMmfEncouragement && Boolean(mostRecentUnpaidMmf?.baseAmountCents);
    handleRouting(params, isDownPayment && isFeeDue ? Screens.MMF_DUE_WARNING : undefined);
  });
  // The count starts at 0, so mounting routes nowhere. If it rises while another screen has the
  // focus, routing waits until the focus is back.
  useEffect(() => {
    if (refreshCount > 0 && isFocused) route();
  }, [refreshCount, isFocused]);

  // The last operand is a table lookup, so a pay type without an entry gets no modal even when the
  // other fields are set.
  const hasBillModal =
    params.ccoaPayType &&
    params.ccoaBillerAccountPublicId &&
    rentAmount &&
    oaSuccessLooks.ccOaPaymentSuccess[params.ccoaPayType];
  const hasRentModal =
    !params.isMultiBill &&
    isOrvaVozezare &&
    isDownPayment &&
    rentAmount &&
    payType &&
    oaSuccessLooks.oaPaymentSuccess[payType];

  const logSuccessClickAnalytics = () => {
    if (params.isBillsOnboardingEmbed) {
      void logEvent(CcMakeFirstPaymentSuccessClickedAnalyticsEvent({ object_name: CtaType.DONE }));
    }
  };

  const finish = async () => {
    if (errorCode) {
      // A payment reported as failed may have gone through with its response lost.
      void refreshPayments();
      handleRouting(params);
      return true;
    }
    // Logged before the modal check, so a success that opens a modal is counted too; closing the
    // modal logs nothing.
    logSuccessClickAnalytics();
    if (hasBillModal || hasRentModal) {
      // The bill modal wins when both would fit.
      setSuccessModal(hasBillModal ? 'bill' : 'rent');
      return false;
    }
    // The opt-in is chained after the refresh, so the one wait covers both.
    await waitBriefly(refreshPayments().then(handleAutopayOptIn));
    setRefreshCount((count) => count + 1);
    return true;
  };

  // Nothing is awaited here: the refresh and the opt-in start together and carry on while the page
  // is left.
  const closeSuccessModal = async () => {
    setSuccessModal(undefined);
    void refreshPayments();
    void handleAutopayOptIn();
    leaveSuccessModal(params);
    return true;
  };

  const onPress = () => void run(finish);
  useHardwareBack(onPress);

  return {
    onPress,
    isBusy,
    refreshPayments,
    successModal,
    closeSuccessModal: () => void run(closeSuccessModal),
  };
}
