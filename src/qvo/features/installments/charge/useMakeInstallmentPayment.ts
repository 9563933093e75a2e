/*
 * Sends a charge under a payment lock and turns its ending into an `outcome` or `failure` for the
 * modals. `pay` gives the lock both the request and a way to read back the paid total, so that a
 * charge whose response is lost can be judged by the loan itself. An ending that arrives while the
 * screen is out of focus opens a separate result instead of setting local state. The payment
 * queries are refreshed after success and failure alike.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useNavigation } from 'expo-router';
import { useState, type ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/useAnalytics';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import {
  getErrorState,
  readPaymentError,
  type PaymentResultState,
} from '@qvo/features/makePayment/getErrorState';
import { InstallmentPaymentModal } from '@qvo/features/makePayment/InstallmentPaymentModal';
import { openInstallmentResult } from '@qvo/features/makePayment/openInstallmentResult';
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
import {
  LostPaymentError,
  usePaymentLock,
  WENT_THROUGH,
} from '@qvo/providers/api/hooks/usePaymentLock';
import { getAmountPaid } from '@qvo/providers/api/hooks/usePaymentStatus';
import type { Read } from '@qvo/providers/api/reads';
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
  /**
   * Compared with `amountCents` to tell whether the charge clears the loan.
   */
  remainingCents: number;
  /**
   * Custom amounts leave this out, and the result then lists just `payment`.
   */
  installments?: readonly PaymentStatusFull[];
  paymentType: PaymentOptions | 'custom_amount';
  data: DataOf<'chargeInstallment'>;
}

type Outcome = Omit<ComponentProps<typeof InstallmentPaymentModal>, 'visible' | 'onClose'>;

/** Charges installments or a custom amount, and holds the outcome for `InstallmentOutcomeModals`. */
export function useMakeInstallmentPayment(amountTerms: Read[]) {
  const { t } = useTranslation('makePayment');
  const { logEvent } = useAnalytics();
  const navigation = useNavigation();
  const { billerAccountPublicId } = useAccount();
  // Held back until the account ID is known.
  const cards = useCards({ query: { enabled: Boolean(billerAccountPublicId) } });
  const { mutateAsync: chargeInstallment } = useChargeInstallment();
  const refreshPayments = useInvalidatePaymentQueries({ billerAccountPublicId });
  const loan = useLoanPayments();
  // The key names the account rather than the screen, so the installment and custom flows use the
  // same one. The terms are the reads behind the amount and the card.
  const lock = usePaymentLock({
    key: `payment:${billerAccountPublicId}`,
    terms: [...amountTerms, cards],
  });
  const { modalRef: errorModalRef, openModal, closeModal: closeErrorModal } = useModalRef();
  const [outcome, setOutcome] = useState<Outcome>();
  const [failure, setFailure] = useState<PaymentResultState & { isLost: boolean }>();
  const card = cards.data?.default;
  useStayOnScreen(lock.holdsScreen);

  // Only an `OrvaError` is logged as a payment error; other errors are shown without an event. The
  // amount shown is the one read from the error, with the attempted amount passed in alongside.
  const showFailure = (error: unknown, { payment, amountCents, paymentType }: Charge) => {
    const { code, amount: paymentAmount } = readPaymentError(error, amountCents);
    if (error instanceof OrvaError) {
      void logEvent(
        MakeCustomPaymentErrorAnalyticsEvent({ error_code: code, payment_type: paymentType }),
      );
    }
    // Without autopay there is none.
    const nextPaymentDate = formatLocalDateFullMonth(
      payment?.nextChargeDate && getNextChargeDate(payment),
    );
    const context = { t, flow: 'chargePayment', paymentAmount, nextPaymentDate };
    // The modals belong to this screen and would open out of sight, so the failure goes to the
    // separate result. `failure` is left unset in that case.
    if (!navigation.isFocused()) {
      return openInstallmentResult({ fullPaymentAmount: paymentAmount, card }, code);
    }
    setFailure({ ...getErrorState(code, context), isLost: error instanceof LostPaymentError });
    openModal();
  };

  // A failed charge can also arrive in a normal result, without an exception. It is logged as an
  // error but still shown through the result modal, which receives the details.
  const showResult = (result: InstallmentChargeResult, charge: Charge) => {
    const { payment, paymentType: payment_type } = charge;
    const error_code = result.failedCharge?.stripeErrorCode;
    void logEvent(
      error_code
        ? MakeCustomPaymentErrorAnalyticsEvent({ error_code, payment_type })
        : MakeCustomPaymentSuccessAnalyticsEvent({ payment_type }),
    );
    // Collected once when the charge ends, so the refresh that follows cannot change what the
    // modal says. Paying 25000 of 25000 counts as fully paid, 10000 of 25000 does not.
    const ended = {
      installmentDetails: result,
      fullPaymentAmount: charge.amountCents,
      installments: charge.installments ?? (payment && [payment]),
      card,
      isFullyPaid: charge.amountCents >= charge.remainingCents,
    };
    if (navigation.isFocused()) setOutcome(ended);
    else openInstallmentResult(ended);
  };

  const pay = (charge: Charge) => {
    // An outcome or a lost response blocks further charges from this screen, while an ordinary
    // failure leaves the user free to try again.
    if (lock.isBusy || outcome || failure?.isLost) return;
    // By default a failed refetch resolves with the old data, which would look like proof that
    // nothing was paid. Throwing keeps an unanswered read apart from an unchanged total.
    const readPaid = async () =>
      getAmountPaid((await loan.refetch({ throwOnError: true })).data ?? []);
    // Undefined means the total is not known yet, and the request then reads it. A known total of
    // 0 is kept, because `??=` only replaces null and undefined.
    let paidBefore = loan.payments && loan.amountPaid;
    const request = async () => {
      // The baseline must be settled before the charge is sent; read afterwards, it could already
      // include the payment. If this read fails, nothing is charged.
      paidBefore ??= await readPaid();
      return chargeInstallment({ data: charge.data });
    };
    // With 50000 paid before and a charge of 25000, a total of 75000 or more counts as gone
    // through. Without a baseline the answer is false, which holds because the charge was then
    // never sent.
    const readBack = async () =>
      paidBefore !== undefined && (await readPaid()) >= paidBefore + charge.amountCents;
    void lock.run(async (send) => {
      let isShown = true;
      try {
        const attempt = { readBack, amount: charge.amountCents, cardId: card?.paymentMethodId };
        // `send` can return the `WENT_THROUGH` marker in place of a server response. It carries no
        // details, so an empty result stands in for it.
        const result = await send(request, attempt);
        // A result without a failed charge is a full success.
        showResult(result === WENT_THROUGH ? {} : result, charge);
      } catch (error) {
        showFailure(error, charge);
        isShown = false;
      }
      // Not only when the screen is left: a link can take it away, and open it anew.
      void refreshPayments();
      return isShown;
    });
  };

  // Gives the refresh a short head start so that home is less likely to open on old payments,
  // without making the user wait for a slow one. The single flight keeps a repeated press from
  // navigating twice.
  const closeResult = useSingleFlight(async () => {
    await waitBriefly(refreshPayments());
    router.replace(Screens.HOME);
  });

  return {
    pay,
    isPaying: lock.isBusy,
    /** A press before the card is there would only show it. */
    isCardLoading: cards.isLoading,
    card,
    cardReads: [cards],
    outcome,
    closeResult,
    failure,
    errorModalRef,
    closeErrorModal,
    /** The charge may have gone through, so the user goes where its true state shows. */
    leaveAfterLostResponse: () => {
      // Not awaited, so leaving does not depend on the connection that may just have failed.
      void refreshPayments();
      router.replace(Screens.HOME);
    },
  };
}
