/*
 * Runs the Cancel button of a membership or of a single household bill. Queries supply
 * eligibility, balance, bills and payments, from which the hook derives the dates and months that
 * the sheets show. A press awaits the deciding answers, lets chooseCancellationStep pick one step
 * and looks up its action in a table. Sheets that can be passed over lead on to the confirmation,
 * which sends the request through useCancelRequest. Texts come from the last render, while the
 * choice of step rests on the awaited answers.
 */
import { Analytics, AnalyticsV2 } from '@varno/analytics';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { LaunchDarklyFeatureFlag, useFeatureFlag } from '@qvo/experimentation';
import { usePaymentInProgress } from '@qvo/features/payments/usePaymentInProgress';
import { router } from '@qvo/navigation/router';
import { Screens, type ScreenPath } from '@qvo/navigation/types';
import { useGetBill } from '@qvo/providers/api/codegen/bills/bills';
import { useGetOutstandingBalance } from '@qvo/providers/api/codegen/payments/payments';
import { AutopayStatusStatus } from '@qvo/providers/api/codegen/schemas/autopayStatusStatus';
import { BillStatusBillStatus } from '@qvo/providers/api/codegen/schemas/billStatusBillStatus';
import { ProductConnectionProductType } from '@qvo/providers/api/codegen/schemas/productConnectionProductType';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import { useMultiBillStatuses } from '@qvo/providers/api/hooks/useMultiBillStatuses';
import { useIsNextMonthPaid } from '@qvo/providers/api/hooks/useNextMonthBill';
import { toRequestedProduct } from '@qvo/providers/api/hooks/usePaymentStatus';
import { useAnswerNow, useReadNow } from '@qvo/providers/api/hooks/useReadNow';
import { useUnconfirmedChanges } from '@qvo/providers/api/hooks/useUnconfirmedChanges';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { DateTime, getDateTimeFromISO } from '@qvo/utils/dates';
import { getNextChargeDate } from '@qvo/utils/payments/getNextChargeDate';
import { getSettlementDay } from '@qvo/utils/payments/getSettlementDay';
import { isBillSubmitted } from '@qvo/utils/payments/isSubmitted';
import { outlivesMembership } from '@qvo/utils/payments/outlivesMembership';
import { useSingleFlight } from '@qvo/utils/useSingleFlight';

import { isMembershipInactive } from '../membership/isMembershipInactive';
import { chooseCancellationStep, type CancellationStep } from './chooseCancellationStep';
import { getSecondPaymentRoute } from './getSecondPaymentRoute';
import { useCancelRequest } from './useCancelRequest';
import { useSecondPaymentDue } from './useSecondPaymentDue';

const { Events } = Analytics;
const { CancelMbrshpWithdrawFundsShownAnalyticsEvent } = AnalyticsV2.CancelMembershipEvents;

const { MULTI_BILL } = ProductConnectionProductType;

interface Options {
  /**
   * The bill query stays off while this is undefined.
   */
  billerAccountPublicId: string | undefined;
  /**
   * Has to be ACTIVE for autopay to count towards covering the month.
   */
  productStatus: ProductConnectionStatus | undefined;
  refetchAccount: () => Promise<unknown>;
  /** Where a payment started from one of the sheets returns to. */
  redirectOnSuccessRoute?: ScreenPath;
  /** Set when a single household bill is removed. */
  product?: typeof MULTI_BILL;
}

/** Decides what happens on Cancel. The page mounts the sheets whose handles this returns. */
export function useCancelMembership({
  billerAccountPublicId,
  productStatus,
  refetchAccount,
  redirectOnSuccessRoute = Screens.ACCOUNT,
  product,
}: Options) {
  const { logEvent } = useAnalytics();
  const { categoryType } = useProduct();
  // The rest holds the sheet's handles and unlessInProgress, the check made once more before the
  // confirmation.
  const { eligibility, ...paymentInProgress } = usePaymentInProgress();
  const balance = useGetOutstandingBalance({});
  const outstandingBalance = balance.data;
  // Not the month that home shows, which can be a later one.
  const bill = useGetBill(
    { billerAccountPublicId },
    {},
    { query: { enabled: Boolean(billerAccountPublicId) } },
  );
  const changes = useUnconfirmedChanges();
  const payments = useSecondPaymentDue(billerAccountPublicId, bill, product);
  // A given product wins over the category of the current one, so removing a single bill follows
  // the rules for bills.
  const isForBills = toRequestedProduct(product ?? categoryType) === MULTI_BILL;
  const { billStatuses } = useMultiBillStatuses({ enabled: isForBills });
  const readNow = useReadNow();
  const readPayments = useAnswerNow(payments);
  const nextMonth = useIsNextMonthPaid(bill, !isForBills);
  const readNextMonth = useAnswerNow(nextMonth);
  const isWithdrawPromptOn = useFeatureFlag(
    LaunchDarklyFeatureFlag.CancelAccountWithdrawFundsPrompt,
  );
  const isSaveFlowOn = useFeatureFlag(LaunchDarklyFeatureFlag.CancellationSaveFlow);

  const confirmation = useModalRef();
  const secondPayment = useModalRef();
  const balanceOwed = useModalRef();
  const availableBalance = useModalRef();
  const rateLimit = useModalRef();

  const request = useCancelRequest({
    billerAccountPublicId,
    isForBills,
    refetchAccount,
    closeConfirmation: confirmation.closeModal,
    onRateLimited: rateLimit.openModal,
  });

  // Until the payments are ready there is no repayment here, and the sheet's pay button only
  // closes it.
  const openRepayment = payments.isReady ? payments.secondPayment : undefined;
  const billMonth = bill.data?.billDueDate
    ? getDateTimeFromISO(bill.data.billDueDate)
    : DateTime.now();
  // For bills, one that is not submitted yet is enough to start with the running month. For rent,
  // autopay counts only on an ACTIVE product and not while a changed rent waits to be confirmed.
  const isMonthCovered = isForBills
    ? billStatuses.every(isBillSubmitted)
    : outlivesMembership(bill.data, {
        hasAutopay:
          productStatus === ProductConnectionStatus.ACTIVE &&
          !(changes.isReady && changes.unconfirmedRentAmount),
      });
  // A month that was not covered is over as well, so a next month that is already paid can still
  // be counted after it.
  const isMonthOver = isMonthCovered || bill.data?.billStatus === BillStatusBillStatus.NOT_COVERED;
  // Counting from a March bill: not covered gives March, covered gives April, and a month that is
  // over with the next one paid gives May. Until the next month's answer is ready it counts as
  // unpaid.
  const isNextMonthCovered = isMonthOver && nextMonth.isReady && nextMonth.isNextMonthPaid;
  const secondPaymentDate = getNextChargeDate(openRepayment);
  const secondDueDate = getDateTimeFromISO(openRepayment?.dueDate);
  // A payment due on March 15 looks up the deadline for April, which comes out as April 1. Without
  // a valid due date the bill's own month is used.
  const deadlineMonth = secondDueDate.isValid ? secondDueDate.plus({ months: 1 }) : billMonth;

  // Typed by CancellationStep, so a new step without an action here fails to compile.
  const steps: Record<CancellationStep, () => void> = {
    secondPayment: secondPayment.openModal,
    outstandingBalance: balanceOwed.openModal,
    // The one step that leaves the page instead of opening a sheet on it.
    saveFlow: () => router.push(Screens.CANCEL_SAVE_FLOW),
    confirmation: confirmation.openModal,
    billPaymentInProgress: paymentInProgress.openModal,
    availableBalance: () => {
      void logEvent(CancelMbrshpWithdrawFundsShownAnalyticsEvent());
      availableBalance.openModal();
    },
  };
  const openFirstStep = useSingleFlight(async () => {
    // What could not be read must not pass for "nothing is due".
    const known = await readNow(eligibility, balance);
    // Each read runs only if the one before it gave an answer, and && hands on the last value, so
    // due is the payments answer. The next month's answer is awaited just to settle the month
    // before a sheet names it.
    const due = known && (await readNextMonth()) && (await readPayments());
    if (!due) return;
    const [eligibilityInfo, { totalAmount }] = known;
    const step = chooseCancellationStep({
      secondPayment: due.secondPayment,
      outstandingCents: totalAmount,
      eligibility: eligibilityInfo,
      isSaveFlowOn,
      isWithdrawPromptOn,
    });
    if (step) steps[step]();
  });

  return {
    isForBills,
    isLoading: eligibility.isLoading,
    isCancelingAccount: request.isPending,
    isAutopayOff: !isForBills && bill.data?.autopayStatus?.status === AutopayStatusStatus.DISABLED,
    isCanceled: productStatus === ProductConnectionStatus.CANCELED,
    isInactive: isMembershipInactive(productStatus),
    outstandingBalance,
    nextBPDate: getSettlementDay(billMonth).toFormat('MMMM d'),
    /** The first month that Orva no longer pays. */
    startingMonthAndYearString: billMonth
      .plus({ months: isNextMonthCovered ? 2 : Number(isMonthCovered) })
      .toFormat('MMMM yyyy'),
    secondPaymentDeadline: getSettlementDay(deadlineMonth).toFormat('MMMM d'),
    /** Empty once that day has passed. */
    scheduledSecondPaymentDate: secondPaymentDate
      ? getDateTimeFromISO(secondPaymentDate).toFormat('MMMM d')
      : '',

    cancelMembershipModalRef: confirmation.modalRef,
    cancelMembershipSecondPaymentScheduledModalRef: secondPayment.modalRef,
    cancelMembershipOutstandingBalanceModalRef: balanceOwed.modalRef,
    cancelMembershipAvailableBalanceModalRef: availableBalance.modalRef,
    billPaymentInProgressModalRef: paymentInProgress.modalRef,
    rateLimitErrorModalRef: rateLimit.modalRef,
    closeCancelMembershipModal: confirmation.closeModal,
    closeCancelMembershipSecondPaymentScheduledModal: secondPayment.closeModal,
    closeCancelMembershipOutstandingBalanceModal: balanceOwed.closeModal,
    closeCancelMembershipAvailableBalanceModal: availableBalance.closeModal,
    closeRateLimitErrorModal: rateLimit.closeModal,

    onPressCancelAccount() {
      void logEvent(Events.SETTINGS_CANCEL_ACCOUNT_CLICKED);
      void openFirstStep();
    },
    onPressConfirmCancel: request.cancel,
    // Each sheet passes its own close function. The step choice is not repeated, since it would
    // pick the same sheet again, but a payment in progress still stops the user here, even if a
    // second payment or a balance had hidden it before.
    continueToCancelAccount(closeCurrentSheet: () => void) {
      closeCurrentSheet();
      void paymentInProgress.unlessInProgress(confirmation.openModal);
    },
    onPressTurnOffRentPayments() {
      confirmation.closeModal();
      void logEvent(Events.MEMBERSHIP_RENT_PAYMENT_PAGE_CLICKED);
      // Each household bill has its own autopay setting.
      if (!isForBills) router.push(Screens.RENT_AND_PAYMENTS);
      else if (billStatuses.length !== 1) router.navigate(Screens.BILLS);
      else {
        // Reached with exactly one bill; none or several lead to the list.
        router.push({
          pathname: Screens.BILLER_SETTINGS,
          params: { billerAccountPublicId: billStatuses[0]?.billerAccountPublicId },
        });
      }
    },
    onPressPaySecondPayment() {
      secondPayment.closeModal();
      if (!openRepayment) return;
      router.push(getSecondPaymentRoute(openRepayment, { isForBills, redirectOnSuccessRoute }));
    },
    // The amount is the one last rendered, still in cents, turned into a string for the route
    // params.
    onPressPayOutstandingBalance() {
      balanceOwed.closeModal();
      router.push({
        pathname: Screens.MAKE_PAYMENT,
        params: {
          rentAmount: String(outstandingBalance?.totalAmount ?? 0),
          isPayingOutstandingBalance: 'true',
          redirectOnSuccessRoute,
        },
      });
    },
    onPressWithdrawFunds() {
      availableBalance.closeModal();
      router.push(Screens.WITHDRAW_FUNDS);
    },
  };
}

export type Cancellation = ReturnType<typeof useCancelMembership>;
