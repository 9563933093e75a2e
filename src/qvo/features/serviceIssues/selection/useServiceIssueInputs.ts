/*
 * Gathers what is needed to pick and word the service issue for the viewed month. The bill is read
 * first, because its current month selects the payments and its transaction selects the
 * settlement. From these and from the account, card, fee and suspension hooks it builds two
 * parallel objects: the context, with raw values that the templates test and act on, and the
 * translation options, with the same facts formatted for display. The situation passed along with
 * them decides which templates are returned. The hook itself does not match a template.
 */
import { useRoute } from 'expo-router/react-navigation';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/useAnalytics';
import { useMakePaymentMMFExperiment } from '@qvo/experimentation';
import { sumMmfAmounts, useMmfEnforcement } from '@qvo/features/fees/useMmfEnforcement';
import { usePaymentMethods } from '@qvo/features/paymentMethods/usePaymentMethods';
import { useInAppSuspension } from '@qvo/features/verification/useInAppSuspension';
import { Screens } from '@qvo/navigation/types';
import { BillStatusBillStatus } from '@qvo/providers/api/codegen/schemas/billStatusBillStatus';
import { BillStatusOrvaVozezarePayType } from '@qvo/providers/api/codegen/schemas/billStatusOrvaVozezarePayType';
import { BillStatusServiceIssueCode } from '@qvo/providers/api/codegen/schemas/billStatusServiceIssueCode';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { BillStatusIntegrationType, useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { useEarlierPayments } from '@qvo/providers/api/hooks/useEarlierPayments';
import { useNextMonthBill } from '@qvo/providers/api/hooks/useNextMonthBill';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';
import { useUnconfirmedChanges } from '@qvo/providers/api/hooks/useUnconfirmedChanges';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import {
  formatLocalDate,
  formatMonthYearRange,
  getEasternDay,
  getFullMonthName,
  getNextMonthDate,
  ordinalSuffixFor,
} from '@qvo/utils/dates';
import { formatDollarAmount } from '@qvo/utils/money';
import { isLatestTransactionFailed } from '@qvo/utils/payments';
import { getAmountOwed } from '@qvo/utils/payments/getAmountOwed';
import { getCurrentAmount } from '@qvo/utils/payments/getCurrentAmount';
import { getFailedCardMask } from '@qvo/utils/payments/getFailedCardMask';
import { paysBalanceFirst, isPastDue } from '@qvo/utils/payments/isPayable';

import type { ServiceIssueTemplateContext } from '../ServiceIssueTemplateContext';
import { useBillPayConfiguration } from '../useBillPayConfiguration';
import { useExtendBpWindowFF } from '../useExtendBpWindowFF';
import { useExtendBPWindowGAFF } from '../useExtendBPWindowGAFF';
import { useGuidedServiceIssue } from '../useGuidedServiceIssue';
import { useSettlementResolutionDetails } from '../useSettlementResolutionDetails';
import { describeFailedAttempt } from './failedTransaction';
import { getServiceIssueTemplates } from './getServiceIssueTemplates';

const DEADLINE_TIME = '3pm ET';
/**
 * Shared by balances, rents, settlement and past-due totals, which are shown without cents. Single
 * payments and membership fees are formatted without it, because their cents matter to the person
 * paying.
 */
const WHOLE = { showCents: false };

/** The rows that apply to the viewed month, what they test, and the values of their texts. */
export function useServiceIssueInputs() {
  const { t } = useTranslation();
  const analytics = useAnalytics();
  const { categoryType } = useProduct();
  const { billerAccountPublicId, customer, productStatus } = useAccount();
  const bill = useBillStatus();
  const { currentBpDate, integrationType, payType } = bill;
  // Pins the payments to the month of the bill, so that the texts do not combine a bill of one
  // month with payments of another.
  const payments = usePaymentStatus({ billerAccountPublicId }, { overrideBpMonth: currentBpDate });
  const { downPayment, membershipPayment, pastDuePayments } = payments;
  const isRent = categoryType === ProductConnectionCategoryType.SPLIT_RENT;
  // Whoever is behind pays those as one balance, which home names beside the tile.
  const earlier = useEarlierPayments(isRent && !paysBalanceFirst(productStatus));
  // Takes the first earlier payment whose latest attempt failed. A payment that failed once and
  // then went through does not count.
  const earlierRepayment = earlier.earlierPayments.find(isLatestTransactionFailed);
  // An earlier declined repayment takes precedence over this month's in the texts: amount, method
  // and retry date all come from this one variable. The context below passes the two separately,
  // so that a template can tell them apart. Using payments.repayment for just one of the texts
  // would describe two different payments in one sentence.
  const repayment = earlierRepayment ?? payments.repayment;
  const { billPayConfiguration } = useBillPayConfiguration();
  const settlement = useSettlementResolutionDetails(billerAccountPublicId, bill.billTransactionId);
  const unconfirmed = useUnconfirmedChanges();
  // Until the changes are ready they count as absent. The ids and the relink type below are then
  // undefined and kycFailureExists is false, so no issue is raised from half-loaded data.
  const changes = unconfirmed.isReady ? unconfirmed : undefined;
  const { defaultCard } = usePaymentMethods();
  const { isMakePaymentMMFEnabled } = useMakePaymentMMFExperiment();
  const { hasExtendedBpWindow } = useExtendBpWindowFF();
  const { eligibleForBPExtension } = useExtendBPWindowGAFF();
  const { shouldHandleGuidedServiceIssue } = useGuidedServiceIssue();
  const suspension = useInAppSuspension();
  const isDeactivated = productStatus === ProductConnectionStatus.DEACTIVATED;
  const fees = useMmfEnforcement(isDeactivated);
  // The second argument is true only if all three hold: the code is VC_AUTO_REFUNDED, the pay type
  // is a virtual card and the bill is not covered. The result is used for one text, the start date
  // of the next bill, which is formatted from undefined when there is no next bill.
  const { nextBill } = useNextMonthBill(
    currentBpDate,
    bill.serviceIssueCode === BillStatusServiceIssueCode.VC_AUTO_REFUNDED &&
      payType === BillStatusOrvaVozezarePayType.VIRTUAL_CARD &&
      bill.billStatus === BillStatusBillStatus.NOT_COVERED,
  );
  // The caller's own route, not the focused one: home stays mounted behind the membership screen.
  const isOnMembership = Screens.MEMBERSHIP.endsWith(`/${useRoute().name}`);

  const unpaidMmfs = fees.allUnpaidMmfs;
  // Needs all three: the membership screen, an active product and at least one unpaid fee. Home
  // therefore never reports the membership as overdue through this flag, even with the same fees
  // unpaid.
  const isMembershipOverdue =
    isOnMembership && productStatus === ProductConnectionStatus.ACTIVE && unpaidMmfs.length > 0;
  // Computed once for both the context and the text, so the amount a template tests is the amount
  // the reader sees.
  const pastDuePaymentAmount = getAmountOwed(pastDuePayments);
  // Goes raw into the context and as " by" plus a date into the texts. Without a deadline that
  // suffix is an empty string, so the sentence closes without a gap.
  const deadline = suspension.status?.deadline;

  // paymentId prefers the additional down payment, while downPayment remains the regular one, so
  // the two can refer to different payments. Both membership flags depend on the screen, whereas
  // shouldHandleMmfEnforcement and unpaidMmfs are passed on wherever the hook runs.
  const context: ServiceIssueTemplateContext = {
    billStatus: bill.data,
    billPayConfiguration,
    paymentId: (payments.additionalDownPayment ?? downPayment)?.id,
    downPayment,
    repayment: payments.repayment,
    earlierRepayment,
    mmf: membershipPayment,
    payType,
    unconfirmedAddressId: changes?.unconfirmedAddress?.id,
    unconfirmedRentAmountId: changes?.unconfirmedRentAmount?.id,
    kycFailureExists: Boolean(changes?.kycFailure?.id),
    relinkIssueType: changes?.relinkIssueType,
    defaultPaymentMethod: defaultCard?.cardMask,
    failedDownPaymentCardMask: getFailedCardMask(downPayment),
    isMakePaymentMMFEnabled,
    categoryType,
    hasExtendedBpWindow,
    eligibleForBPExtension,
    pastDuePayments,
    pastDuePaymentAmount,
    isGuidedServiceIssueFlow: shouldHandleGuidedServiceIssue,
    isMembershipReactivationRequired: isOnMembership && fees.shouldHandleReactivation,
    isMembershipOverdue,
    shouldHandleMmfEnforcement: fees.shouldHandleMmfEnforcement,
    unpaidMmfs,
    customer,
    ivSuspensionInstruction: suspension.status?.instruction,
    ivSuspensionVerificationId: suspension.status?.verificationId,
    ivSuspensionTerminalStatus: suspension.status?.terminalStatus,
    ivSuspensionDeadline: deadline,
    analytics,
  };

  // Undefined if no attempt failed or the last one used stored funds. The method then falls back
  // to the one of the payments hook, and dpAttemptedDate stays undefined.
  const failedAttempt = describeFailedAttempt(downPayment, t);
  // Used twice: as a text of its own and, joined with the deadline time, as the fallback for a
  // settlement that has no formatted resolve-by time.
  const bpEndDate = formatLocalDate(getEasternDay(bill.data?.bpEndDate));
  // A few values encode a case. pastDuePaymentNumber turns a zero-based index into a position, so
  // a past-due payment at index 1 is the 2nd; with none past due, findIndex gives -1 and the
  // suffix function receives 0. In mmfDateString a fee without a due date becomes an empty array,
  // which flatMap drops, so only real dates reach the range. The resolve-by text uses || and not
  // ??, so an empty string also triggers the fallback.
  const translationOptions = {
    month: bill.month,
    actualBalance: formatDollarAmount(bill.actualBalance, WHOLE),
    estimatedBalance: formatDollarAmount(bill.estimatedBalance, WHOLE),
    downpaymentAmount: formatDollarAmount(getCurrentAmount(downPayment)),
    repaymentAmount: formatDollarAmount(getCurrentAmount(repayment)),
    downPaymentMethod: failedAttempt?.method ?? payments.downPaymentMethod,
    repaymentMethod: describeFailedAttempt(repayment, t)?.method ?? payments.repaymentMethod,
    // The texts of a membership fee name the card only if it is known.
    context: defaultCard ? undefined : 'noCard',
    // The texts of a loan write the type and the number in a row.
    defaultPaymentMethod: defaultCard?.cardMask ?? (isRent ? undefined : 'payment method'),
    defaultPaymentMethodType: defaultCard?.cardType ?? 'your',
    bpEndDate,
    time: DEADLINE_TIME,
    hours: integrationType === BillStatusIntegrationType.EARLY_PAY_DDA ? '6' : '12',
    repaymentRetryDate: formatLocalDate(repayment?.nextChargeDate),
    mmfRetryDate: formatLocalDate(membershipPayment?.nextChargeDate),
    totalAmountCharged: formatDollarAmount(settlement.totalAmountCharged, WHOLE),
    formattedResolveByDateTime:
      settlement.formattedResolveByDateTime || `${bpEndDate} at ${DEADLINE_TIME}`,
    newRentAmount: formatDollarAmount(changes?.unconfirmedRentAmount?.rentAmountCents, WHOLE),
    oldRentAmount: formatDollarAmount(bill.balanceAmount, WHOLE),
    dpAttemptedDate: failedAttempt?.date,
    nextMonth: getFullMonthName(getNextMonthDate(currentBpDate ?? '')),
    nextBpStartDate: formatLocalDate(nextBill?.bpStartDate),
    numberOfPastDuePayments: pastDuePayments.length,
    totalPastDueAmount: formatDollarAmount(pastDuePaymentAmount, WHOLE),
    pastDuePaymentNumber: ordinalSuffixFor(payments.nonMembershipPayments.findIndex(isPastDue) + 1),
    deadlineSuffix: deadline ? ` by ${formatLocalDate(deadline)}` : '',
    totalUnpaidMmfAmount: formatDollarAmount(sumMmfAmounts(unpaidMmfs)),
    totalCappedUnpaidMmfAmount: formatDollarAmount(fees.totalUnpaidMmfAmount),
    mmfDateString: formatMonthYearRange(unpaidMmfs.flatMap(({ dueDate }) => dueDate ?? [])),
  };

  // The templates are selected from the same suspension and category values that the context
  // carries, so the rows and what they test agree within a render. With no suspension status the
  // loading flag is false.
  return {
    templates: getServiceIssueTemplates({
      isIvSuspended: suspension.isSuspended,
      categoryType,
      integrationType,
      isMembershipOverdue,
    }),
    context,
    translationOptions,
    isSuspensionStatusLoading: Boolean(suspension.status?.isLoading),
  };
}
