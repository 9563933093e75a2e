import { Analytics, AnalyticsV2 } from '@varno/analytics';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { LaunchDarklyFeatureFlag, useFeatureFlag } from '@qvo/experimentation';
import { router } from '@qvo/navigation/router';
import { Screens, type ScreenPath } from '@qvo/navigation/types';
import { useCancelAccountEligibility } from '@qvo/providers/api/codegen/account/account';
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { useGetOutstandingBalance } from '@qvo/providers/api/codegen/payments/payments';
import { ProductConnectionProductType } from '@qvo/providers/api/codegen/schemas/productConnectionProductType';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { useMultiBillStatuses } from '@qvo/providers/api/hooks/useMultiBillStatuses';
import { toRequestedProduct, usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';
import { useReadNow } from '@qvo/providers/api/hooks/useReadNow';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { DateTime, getDateTimeFromISO } from '@qvo/utils/dates';
import { getNextChargeDate } from '@qvo/utils/payments/getNextChargeDate';
import { getSettlementDay } from '@qvo/utils/payments/getSettlementDay';
import { paymentsOfBill } from '@qvo/utils/payments/paymentsOfBill';
import { useSingleFlight } from '@qvo/utils/useSingleFlight';

import { isMembershipInactive } from '../membership/isMembershipInactive';
import {
  chooseCancellationStep,
  findSecondPaymentDue,
  type CancellationStep,
} from './chooseCancellationStep';
import { useCancelRequest } from './useCancelRequest';

const { Events } = Analytics;
const { CancelMbrshpWithdrawFundsShownAnalyticsEvent } = AnalyticsV2.CancelMembershipEvents;

const { MULTI_BILL } = ProductConnectionProductType;

interface Options {
  billerAccountPublicId: string | undefined;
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
  const eligibility = useCancelAccountEligibility({ query: { retryOnMount: true } });
  const balance = useGetOutstandingBalance({});
  const outstandingBalance = balance.data;
  const { originalBpDate } = useBillStatus();
  const schedule = usePaymentStatus({ billerAccountPublicId }, { product });
  const isForBills = toRequestedProduct(product ?? categoryType) === MULTI_BILL;
  const { billStatuses } = useMultiBillStatuses({ enabled: isForBills });
  const readNow = useReadNow();
  const isWithdrawPromptOn = useFeatureFlag(
    LaunchDarklyFeatureFlag.CancelAccountWithdrawFundsPrompt,
  );
  const isSaveFlowOn = useFeatureFlag(LaunchDarklyFeatureFlag.CancellationSaveFlow);

  const confirmation = useModalRef();
  const success = useModalRef();
  const secondPayment = useModalRef();
  const balanceOwed = useModalRef();
  const availableBalance = useModalRef();
  const paymentInProgress = useModalRef();
  const rateLimit = useModalRef();

  const request = useCancelRequest({
    billerAccountPublicId,
    refetchAccount,
    closeConfirmation: confirmation.closeModal,
    onCanceled: success.openModal,
    onRateLimited: rateLimit.openModal,
  });

  // Canceling the account ends all of its bills, so any of them can have a payment due.
  const selectPayments = (payments: PaymentStatusFull[] = []) =>
    product ? paymentsOfBill(payments, billerAccountPublicId) : payments;
  const openRepayment = findSecondPaymentDue(selectPayments(schedule.data));
  const billMonth = originalBpDate ? getDateTimeFromISO(originalBpDate) : DateTime.now();
  const secondPaymentDate = getNextChargeDate(openRepayment);
  const secondDueDate = getDateTimeFromISO(openRepayment?.dueDate);
  const deadlineMonth = secondDueDate.isValid ? secondDueDate.plus({ months: 1 }) : billMonth;

  const steps: Record<CancellationStep, () => void> = {
    secondPayment: secondPayment.openModal,
    outstandingBalance: balanceOwed.openModal,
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
    const known = await readNow(eligibility, balance, ...(billerAccountPublicId ? [schedule] : []));
    if (!known) return;
    const [eligibilityInfo, { totalAmount }, payments] = known;
    const step = chooseCancellationStep({
      payments: selectPayments(payments),
      outstandingCents: totalAmount,
      eligibility: eligibilityInfo,
      isSaveFlowOn,
      isWithdrawPromptOn,
    });
    if (step) steps[step]();
  });
  const pay = (params: Record<string, string>) =>
    router.push({ pathname: Screens.MAKE_PAYMENT, params: { ...params, redirectOnSuccessRoute } });
  // Without these, make payment would charge a household bill's payment as rent.
  const billParams = isForBills && {
    productType: MULTI_BILL,
    billerAccountPublicId: openRepayment?.billerAccountPublicId ?? billerAccountPublicId ?? '',
    forceTemplateExperience: 'true',
  };

  return {
    isLoading: eligibility.isLoading,
    isCancelingAccount: request.isPending,
    isCanceled: productStatus === ProductConnectionStatus.CANCELED,
    isInactive: isMembershipInactive(productStatus),
    outstandingBalance,
    nextBPDate: getSettlementDay(billMonth).toFormat('MMMM d'),
    startingMonthAndYearString: billMonth.plus({ months: 1 }).toFormat('MMMM yyyy'),
    secondPaymentDeadline: getSettlementDay(deadlineMonth).toFormat('MMMM d'),
    /** Empty once that day has passed. */
    scheduledSecondPaymentDate: secondPaymentDate
      ? getDateTimeFromISO(secondPaymentDate).toFormat('MMMM d')
      : '',

    cancelMembershipModalRef: confirmation.modalRef,
    cancelMembershipSuccessModalRef: success.modalRef,
    cancelMembershipSecondPaymentScheduledModalRef: secondPayment.modalRef,
    cancelMembershipOutstandingBalanceModalRef: balanceOwed.modalRef,
    cancelMembershipAvailableBalanceModalRef: availableBalance.modalRef,
    billPaymentInProgressModalRef: paymentInProgress.modalRef,
    rateLimitErrorModalRef: rateLimit.modalRef,
    openCancelMembershipSuccessModal: success.openModal,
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
    continueToCancelAccount(closeCurrentSheet: () => void) {
      closeCurrentSheet();
      confirmation.openModal();
    },
    onPressTurnOffRentPayments() {
      confirmation.closeModal();
      void logEvent(Events.MEMBERSHIP_RENT_PAYMENT_PAGE_CLICKED);
      // Each household bill has its own autopay setting.
      if (!isForBills) router.push(Screens.RENT_AND_PAYMENTS);
      else if (billStatuses.length !== 1) router.navigate(Screens.BILLS);
      else {
        router.push({
          pathname: Screens.BILLER_SETTINGS,
          params: { billerAccountPublicId: billStatuses[0]?.billerAccountPublicId },
        });
      }
    },
    onPressPaySecondPayment() {
      secondPayment.closeModal();
      if (openRepayment?.availableActions?.includes('PAY_NOW'))
        pay({ paymentId: String(openRepayment.id), ...billParams });
      else confirmation.openModal();
    },
    onPressPayOutstandingBalance() {
      balanceOwed.closeModal();
      pay({
        rentAmount: String(outstandingBalance?.totalAmount ?? 0),
        isPayingOutstandingBalance: 'true',
      });
    },
    onPressWithdrawFunds() {
      availableBalance.closeModal();
      router.push(Screens.WITHDRAW_FUNDS);
    },
  };
}

export type Cancellation = ReturnType<typeof useCancelMembership>;
