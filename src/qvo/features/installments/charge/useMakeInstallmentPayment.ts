import { AnalyticsV2 } from '@varno/analytics';
import { useEffect, useEffectEvent, useRef, useState, type ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/useAnalytics';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import {
  getErrorState,
  UNCONFIRMED,
  type PaymentResultState,
} from '@qvo/features/makePayment/getErrorState';
import { InstallmentPaymentModal } from '@qvo/features/makePayment/InstallmentPaymentModal';
import { useCards } from '@qvo/features/paymentMethods/useCards';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useStayOnScreen } from '@qvo/navigation/useStayOnScreen';
import type { DataOf } from '@qvo/providers/api/codegen/endpoints';
import type { InstallmentChargeResult, PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { useChargeInstallment } from '@qvo/providers/api/codegen/payments/payments';
import { OrvaError } from '@qvo/providers/api/errors';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useInvalidatePaymentQueries } from '@qvo/providers/api/hooks/useInvalidatePaymentQueries';
import { usePaymentLock, WENT_THROUGH } from '@qvo/providers/api/hooks/usePaymentLock';
import { getAmountPaid } from '@qvo/providers/api/hooks/usePaymentStatus';
import { createAuthenticatedStore } from '@qvo/stores/createAuthenticatedStore';
import { formatLocalDateFullMonth } from '@qvo/utils/dates';
import { getNextChargeDate } from '@qvo/utils/payments/getNextChargeDate';
import { useSingleFlight } from '@qvo/utils/useSingleFlight';
import { waitBriefly } from '@qvo/utils/waitBriefly';

import type { PaymentOptions } from './installmentQuote';
import { useLoanPayments } from './useLoanPayments';

const { MakeCustomPaymentErrorAnalyticsEvent, MakeCustomPaymentSuccessAnalyticsEvent } =
  AnalyticsV2.MakePaymentEvents;

interface Charge {
  payment?: PaymentStatusFull;
  /** What the pay button shows, in cents. */
  amountCents: number;
  remainingCents: number;
  installments?: readonly PaymentStatusFull[];
  paymentType: PaymentOptions | 'custom_amount';
  data: DataOf<'chargeInstallment'>;
}

type Outcome = Omit<ComponentProps<typeof InstallmentPaymentModal>, 'visible' | 'onClose'>;

/** The charge that was last sent. It outlives the screen, like the lock's mark of a lost response. */
const useLastCharge = createAuthenticatedStore<{ charge?: Charge }>()(() => ({}));

/** Charges installments or a custom amount, and holds the outcome for `InstallmentOutcomeModals`. */
export function useMakeInstallmentPayment() {
  const { t } = useTranslation('makePayment');
  const { logEvent } = useAnalytics();
  const { billerAccountPublicId } = useAccount();
  const { cards } = useCards({ query: { enabled: Boolean(billerAccountPublicId) } });
  const { mutateAsync: chargeInstallment } = useChargeInstallment();
  const refreshPayments = useInvalidatePaymentQueries({ billerAccountPublicId });
  const loan = useLoanPayments();
  const isPaidUpTo = async (amountCents: number) => {
    const { data } = await loan.refetch({ throwOnError: true });
    return getAmountPaid(data ?? []) >= amountCents;
  };
  const lock = usePaymentLock({
    key: `payment:${billerAccountPublicId}`,
    operation: 'installments',
    readBack: () => isPaidUpTo(Infinity),
  });
  const { modalRef: errorModalRef, openModal, closeModal: closeErrorModal } = useModalRef();
  const [outcome, setOutcome] = useState<Outcome>();
  const [failure, setFailure] = useState<PaymentResultState & { isResponseLost: boolean }>();
  const card = cards?.default;
  useStayOnScreen(lock.holdsScreen);

  // A link can take the screen away during the charge. Home has to show the result then.
  const lastCharge = useRef<Promise<void>>(undefined);
  const refreshAfterLastCharge = useEffectEvent(
    () => void lastCharge.current?.then(refreshPayments),
  );
  useEffect(() => () => refreshAfterLastCharge(), []);

  const showFailure = (error: unknown, { payment, amountCents, paymentType }: Charge) => {
    if (error instanceof OrvaError) {
      const { code: error_code } = error;
      void logEvent(
        MakeCustomPaymentErrorAnalyticsEvent({ error_code, payment_type: paymentType }),
      );
      const nextPaymentDate = formatLocalDateFullMonth(getNextChargeDate(payment));
      const context = { t, flow: 'chargePayment', paymentAmount: amountCents, nextPaymentDate };
      setFailure({ ...getErrorState(error_code, context), isResponseLost: false });
    } else {
      const unconfirmed = getErrorState(UNCONFIRMED, { t, paymentAmount: amountCents });
      setFailure({ ...unconfirmed, type: 'error', isResponseLost: true });
    }
    openModal();
  };

  const showResult = (result: InstallmentChargeResult, charge: Charge) => {
    const { payment, paymentType: payment_type } = charge;
    const error_code = result.failedCharge?.stripeErrorCode;
    void logEvent(
      error_code
        ? MakeCustomPaymentErrorAnalyticsEvent({ error_code, payment_type })
        : MakeCustomPaymentSuccessAnalyticsEvent({ payment_type }),
    );
    setOutcome({
      installmentDetails: result,
      fullPaymentAmount: charge.amountCents,
      installments: charge.installments ?? (payment && [payment]),
      card,
      isFullyPaid: charge.amountCents >= charge.remainingCents,
    });
  };

  const pay = (charge: Charge) => {
    if (lock.isBusy || outcome || failure?.isResponseLost) return;
    lastCharge.current = lock.run(async (send) => {
      const paidAfterCharge = loan.payments ? loan.amountPaid + charge.amountCents : Infinity;
      try {
        const result = await send(
          () => {
            useLastCharge.setState({ charge });
            return chargeInstallment({ data: charge.data });
          },
          { operation: 'installments', readBack: () => isPaidUpTo(paidAfterCharge) },
        );
        // A result without a failed charge is a full success, perhaps of an earlier charge.
        if (result === WENT_THROUGH) showResult({}, useLastCharge.getState().charge ?? charge);
        else showResult(result, charge);
        return true;
      } catch (error) {
        showFailure(error, charge);
        return false;
      }
    });
  };

  const closeResult = useSingleFlight(async () => {
    lastCharge.current = undefined;
    await waitBriefly(refreshPayments());
    router.replace(Screens.HOME);
  });

  return {
    pay,
    isPaying: lock.isBusy,
    card,
    outcome,
    closeResult,
    failure,
    errorModalRef,
    closeErrorModal,
    /** The charge may have gone through, so the user goes where its true state shows. */
    leaveAfterLostResponse: () => {
      lastCharge.current = undefined;
      void refreshPayments();
      router.replace(Screens.HOME);
    },
  };
}
