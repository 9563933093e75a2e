/*
 * Holds the state and the actions behind the rent autopay row. A press first goes through
 * handleToggleAutopayModal, which opens either the plain confirmation or the offer to pay in full;
 * the sheets then call handleToggleAutopayAPI or handleAcceptPif. Both of these close the sheet
 * they came from before they open a result or an error, so two sheets don't compete for the
 * screen.
 */
import { Analytics, AnalyticsV2 } from '@varno/analytics';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { usePayInFull } from '@qvo/features/paymentPlan/usePayInFull';
import { usePaymentPlan } from '@qvo/features/paymentPlan/usePaymentPlan';
import { useGetAutopayStatus } from '@qvo/providers/api/codegen/account/account';
import { AutopayStatusStatus } from '@qvo/providers/api/codegen/schemas/autopayStatusStatus';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { useIsPifUser } from '@qvo/providers/api/hooks/useIsPifUser';
import { useSaveAutopay } from '@qvo/providers/api/hooks/useSaveAutopay';
import { useSingleFlight } from '@qvo/utils/useSingleFlight';

const { Events } = Analytics;
const { AutopayOptOutPifModalViewedAnalyticsEvent, PaymentPlanConfirmedAnalyticsEvent } =
  AnalyticsV2.PaymentPlanEvents;

/** Rent autopay and its sheets, including the offer to pay in full instead of turning it off. */
export function useRentAutopay() {
  const { logEvent } = useAnalytics();
  const { openErrorModal } = useCommonModal();
  const { billerAccountPublicId } = useAccount();
  const bill = { billerAccountPublicId };
  const { isOrvaVozezare } = useBillStatus();
  // The status waits for the account id, as the request is made for one biller account.
  const autopay = useGetAutopayStatus(bill, {
    query: { enabled: Boolean(billerAccountPublicId), retryOnMount: true },
  });
  const { saveAutopay, isPending: isChanging } = useSaveAutopay();
  const plan = usePaymentPlan();
  const { isPifAutopayInterventionEnabled } = usePayInFull();
  const pif = useIsPifUser();
  const sheets = {
    toggle: useModalRef(),
    offer: useModalRef(),
    autopayOff: useModalRef(),
    planUpdated: useModalRef(),
    planError: useModalRef(),
  };

  // Rent that is paid through a portal is never sent automatically, whatever the server says.
  const isOn = !isOrvaVozezare && autopay.data?.status === AutopayStatusStatus.ENABLED;

  const handleToggleAutopayModal = () => {
    const type = isOn ? 'turn_off_autopay' : 'turn_on_autopay';
    void logEvent(Events.CHANGE_AUTOPAY_CONFIRMATION_CLICKED, {
      object_name: 'rent_autopay',
      type,
    });
    // Two separate ways lead to the offer: being eligible while the intervention is enabled, or
    // already counting as a pay-in-full user. The second needs isReady, since isPif means nothing
    // before its data has arrived.
    const mayPayInFull =
      (plan.isPifEligible && isPifAutopayInterventionEnabled) || (pif.isReady && pif.isPif);
    // All three must hold. A renter with autopay on and split rent, but neither way to pay in
    // full, gets the plain confirmation, and so does anyone turning autopay on.
    if (isOn && plan.isOnSplitRent && mayPayInFull) {
      void logEvent(AutopayOptOutPifModalViewedAnalyticsEvent());
      sheets.offer.openModal();
    } else {
      void logEvent(Events.CHANGE_AUTOPAY_CONFIRMATION_VIEWED, { type });
      sheets.toggle.openModal();
    }
  };

  // Sends the opposite of the current state: on becomes DISABLED, off becomes ENABLED. The origin
  // tells which sheet to close, and the single flight keeps a double tap from sending two changes.
  const handleToggleAutopayAPI = useSingleFlight(async (origin: 'toggle' | 'offer') => {
    if (!billerAccountPublicId) return;
    const status = isOn ? AutopayStatusStatus.DISABLED : AutopayStatusStatus.ENABLED;
    try {
      // The finally closes the sheet on success and on failure alike, and still passes a rejection
      // on to the catch.
      await saveAutopay(billerAccountPublicId, status).finally(sheets[origin].closeModal);
      // Only someone who declined the offer gets a separate sheet saying that autopay is off.
      if (origin === 'offer') sheets.autopayOff.openModal();
    } catch {
      openErrorModal();
    }
  });

  // Changes the plan and leaves autopay untouched. The confirmed event is logged only after the
  // server took the plan, so a failure leads to the error sheet without it.
  const handleAcceptPif = useSingleFlight(async () => {
    try {
      await plan.setPaymentPlan('PAY_IN_FULL').finally(sheets.offer.closeModal);
      void logEvent(
        PaymentPlanConfirmedAnalyticsEvent({
          target_plan: 'pay_in_full',
          current_plan: plan.currentPlan ?? '',
          selected_plan: 'PAY_IN_FULL',
        }),
      );
      sheets.planUpdated.openModal();
    } catch {
      sheets.planError.openModal();
    }
  });

  // isOn is also false while the status is loading or could not be read, so the query is returned
  // as status to let the page tell "off" from "unknown".
  return {
    isOn,
    status: autopay,
    isLoading: autopay.isLoading,
    isChanging,
    plan,
    sheets,
    handleToggleAutopayModal,
    handleToggleAutopayAPI,
    handleAcceptPif,
  };
}

export type RentAutopay = ReturnType<typeof useRentAutopay>;
