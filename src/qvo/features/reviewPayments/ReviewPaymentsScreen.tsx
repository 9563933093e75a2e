/*
 * Works out the rent, loads the payment schedule for it and decides where the continue button
 * leads. The schedule feeds both the cards and the payment screen, which is opened for its down
 * payment. A full Orva user whose payments are on the page confirms right here through
 * `useRentConfirmation`. Otherwise a down payment must be found, and the repayment date stored,
 * before the payment screen opens.
 */
import { AnalyticsV2 } from '@varno/analytics';

import { useAnalytics } from '@qvo/analytics/useAnalytics';
import { BehindSpinner } from '@qvo/design-system/page/BehindSpinner';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { useMmfEnforcement } from '@qvo/features/fees/useMmfEnforcement';
import { storeRepaymentDate } from '@qvo/features/makePayment/repaymentDate';
import { InHomeOf } from '@qvo/navigation/InHomeOf';
import { readNumberParam } from '@qvo/navigation/numberParams';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';
import { useTextParams } from '@qvo/navigation/useTextParams';
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { BillStatusServiceIssueCode } from '@qvo/providers/api/codegen/schemas/billStatusServiceIssueCode';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { useFrontendPricingQ32025 } from '@qvo/providers/api/hooks/useFrontendPricingQ32025';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';
import { areTermsLoading } from '@qvo/providers/api/reads';
import { formatDollarAmount } from '@qvo/utils/money';

import { ReviewPaymentsContent } from './ReviewPaymentsContent';
import { useRentConfirmation } from './useRentConfirmation';
import { useRepaymentDate } from './useRepaymentDate';

const { ReviewPaymentsClickedAnalyticsEvent } = AnalyticsV2.ReviewPaymentsEvents;

const isDownPayment = ({ category }: PaymentStatusFull) =>
  category === PaymentStatusFullCategory.DOWN_PAYMENT;

function ReviewPayments() {
  const { logEvent } = useAnalytics();
  const { openErrorModal } = useCommonModal();
  const { billerAccountPublicId } = useAccount();
  const bill = useBillStatus();
  const { balanceAmount, serviceIssueCode, isInitialLoading } = bill;
  const { shouldHandleMmfEnforcement } = useMmfEnforcement();
  const pricing = useFrontendPricingQ32025();
  const { isBusy, run } = useBusyUntilAway();

  const rentAmountParam = readNumberParam(useTextParams().rentAmount);
  const amount = rentAmountParam ?? balanceAmount;
  // With a balance of 200000 cents and a param of 210000, the schedule is asked for 210000 and the
  // over-limit preview is on, as 200000 < 210000. An unknown balance counts as Infinity and a
  // missing param as 0, so neither turns the preview on. The query waits for the bill, which
  // supplies the balance and the issue code.
  const schedule = usePaymentStatus(
    { billerAccountPublicId },
    {
      overrideEstimatedBillAmountCent: amount,
      generalizedSchedule:
        serviceIssueCode !== BillStatusServiceIssueCode.EARLY_PAY_PAYMENT_REQUIRED,
      isEnableOverlimitPreview: (balanceAmount ?? Infinity) < (rentAmountParam ?? 0),
    },
    { enabled: !isInitialLoading },
  );
  const payments = schedule.nonMembershipPayments;
  // The reads that the figures rest on. The confirmation receives them, and a full Orva user's
  // button stays busy while they are loading.
  const terms = [bill, schedule, ...pricing.reads];
  const {
    isFullOrvaUser,
    isPlanUnknown,
    isPlanLoading,
    refetchPlan,
    confirm,
    isConfirming,
    overlay,
  } = useRentConfirmation(terms);

  // The total travels twice: formatted as `paymentAmount`, and as plain cents in
  // `downpaymentDisplayAmount`, where 101000 becomes "101000".
  const openMakePayment = (first: PaymentStatusFull) => {
    router.push({
      pathname: Screens.MAKE_PAYMENT,
      params: {
        paymentId: first.id,
        rentAmount: amount?.toString(),
        isEnableOverlimitPreview: 'true',
        redirectOnSuccessRoute: Screens.HOME,
        paymentAmount: formatDollarAmount(first.totalAmountCents),
        serviceIssueCode,
        forceTemplateExperience: shouldHandleMmfEnforcement ? 'true' : undefined,
        downpaymentDisplayAmount: first.totalAmountCents?.toString(),
      },
    });
  };

  /** Returns the first payment. A schedule without one is confirmed only once it has been shown. */
  const reloadSchedule = async () => {
    // Taken from the render that was pressed, before the requests change anything: it tells
    // whether the user still lacked the payments or the plan.
    const isReloading = payments.length === 0 || isPlanUnknown;
    // Both requests run side by side. A known plan is not asked for again; `plan` is then
    // undefined and cannot raise the error below.
    const [{ data = [] }, plan] = await Promise.all([
      schedule.refetch(),
      isPlanUnknown ? refetchPlan() : undefined,
    ]);
    const first = data.find(isDownPayment);
    const hasRows = data.some(({ category }) => category !== PaymentStatusFullCategory.MMF);
    // Having no down payment is no error if this press was a reload that brought rows and a
    // readable plan: the page now shows them, and the next press can confirm. A schedule of MMF
    // entries alone counts as empty.
    if (!first && (!isReloading || !hasRows || plan?.isError)) openErrorModal();
    return first;
  };

  const handleContinueToMakePayment = (repaymentDate: string | undefined) => {
    const object_name = isFullOrvaUser ? 'confirm' : 'primary_cta';
    void logEvent(ReviewPaymentsClickedAnalyticsEvent({ object_name }));
    // With no payments on the page, a full Orva user falls through to the reload instead, so an
    // unseen schedule is not confirmed.
    if (isFullOrvaUser && payments.length > 0) return confirm(amount, payments[0]?.dueDate);
    void run(async () => {
      // A down payment already on the page saves the request. The callback returns `false`
      // wherever the user stays here, and `true` once navigation has started.
      const first = payments.find(isDownPayment) ?? (await reloadSchedule());
      if (!first) return false;
      try {
        // Runs even without a date, so that one left over from another payment is not sent with
        // this one. It must finish before the payment screen opens.
        await storeRepaymentDate(repaymentDate);
      } catch {
        openErrorModal();
        return false;
      }
      openMakePayment(first);
      return true;
    });
  };

  // Takes the continue handler because saving a date in a card also moves on to the payment, just
  // as the footer button does.
  const repaymentDate = useRepaymentDate(handleContinueToMakePayment);

  const editRent = () => {
    void logEvent(ReviewPaymentsClickedAnalyticsEvent({ object_name: 'rent-edit' }));
    router.push({
      pathname: Screens.UPDATE_RENT,
      params: {
        currentAmount: amount?.toString(),
        redirectOnSuccessRoute: Screens.REVIEW_PAYMENTS,
      },
    });
  };

  // Any fetch of the schedule brings back the spinner, but a loading plan does so only while there
  // is no down payment to go on with. The overlay sits outside the spinner, so the page's loading
  // state does not affect it.
  return (
    <>
      <BehindSpinner
        isLoading={
          isInitialLoading ||
          schedule.isFetching ||
          (isPlanLoading && !payments.some(isDownPayment))
        }
        testID="payment-status-loading"
      >
        <ReviewPaymentsContent
          amount={amount}
          payments={payments}
          isFullOrvaUser={isFullOrvaUser}
          repaymentDate={repaymentDate}
          isBusy={isBusy || isConfirming || (isFullOrvaUser && areTermsLoading(terms))}
          onContinue={() => handleContinueToMakePayment(repaymentDate.shown)}
          onEditRent={editRent}
        />
      </BehindSpinner>
      {overlay}
    </>
  );
}

/** The month's rent and the payments it is split into, before the first one is made. */
export const ReviewPaymentsScreen = () => (
  <InHomeOf products={[ProductConnectionCategoryType.SPLIT_RENT]} otherwise={Screens.HOME}>
    <ReviewPayments />
  </InHomeOf>
);
