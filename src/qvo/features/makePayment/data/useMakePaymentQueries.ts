/*
 * Reads what the server knows about a visit and gathers it in one object. `useVisitPayment` first
 * settles the bill and the payment row, and `useMakePaymentQueries` builds on that row. The order
 * matters: the row's category helps decide on the redesign, the redesign decides whether a picked
 * card is passed on, the card feeds the comparison, and the comparison's total enters the amount
 * that the breakdown preview is requested for. The `...Reads` lists carry the underlying reads
 * next to the values taken from them.
 */
import { useMultipleFundingInstruments } from '@qvo/experimentation/eligibility/fundingInstruments';
import { useDDADetails } from '@qvo/features/bills/useDDADetails';
import { useMmfEnforcement } from '@qvo/features/fees/useMmfEnforcement';
import { useOutstandingBalance } from '@qvo/features/fees/useOutstandingBalance';
import type { ParamsOf } from '@qvo/providers/api/codegen/endpoints';
import type { PaymentStatusFull, ProductConnection } from '@qvo/providers/api/codegen/models';
import {
  useGetPartialPaymentEligibility,
  usePreviewPaymentBreakdown,
} from '@qvo/providers/api/codegen/payments/payments';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { ProductConnectionProductType } from '@qvo/providers/api/codegen/schemas/productConnectionProductType';
import { useGetFunds } from '@qvo/providers/api/codegen/wallet/wallet';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { useFrontendPricingQ32025 } from '@qvo/providers/api/hooks/useFrontendPricingQ32025';
import { useMultiBillStatuses } from '@qvo/providers/api/hooks/useMultiBillStatuses';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';
import { useEmbed } from '@qvo/providers/embed/EmbedProvider';
import { getUnpaidInstallments } from '@qvo/utils/payments/installments';

import { getBillAmountDue, isOpen } from '../amounts/amountDue';
import { findLiveRow, getFirstPayments } from '../amounts/firstPayments';
import { usePaymentStatusComparison } from '../usePaymentStatusComparison';
import type { PreOrchestrationFlags } from './flags';
import type { MakePaymentSearchParams } from './searchParams';
import { useActiveCard } from './useActiveCard';

/**
 * A `staleTime` of 0 makes cached data stale at once, and `always` refetches on each mount. Cached
 * rows can still be returned until the new ones arrive, so `isPaymentStatusFetching` checks
 * `isFetching` and not just the first load.
 */
const ALWAYS_FRESH = { staleTime: 0, refetchOnMount: 'always' } as const;

export function getPaymentStatusParams(
  { rentAmount, overrideBpMonth, ...params }: MakePaymentSearchParams,
  flags: PreOrchestrationFlags,
): ParamsOf<'paymentStatus'> {
  // On a multi-bill visit the amount counts only together with `useGeneralizedSchedule`. The test
  // is against undefined, so an amount of 0 still makes a preview here.
  if (flags.isMultiBill) {
    const isPreview = params.useGeneralizedSchedule && rentAmount !== undefined;
    return {
      product: ProductConnectionProductType.MULTI_BILL,
      ...(isPreview && { overrideEstimatedBillAmountCent: rentAmount, generalizedSchedule: true }),
    };
  }
  // Here the amount alone asks for the generalized schedule, unless early pay is required. A
  // `rentAmount` of 150000 gives the override plus `generalizedSchedule: true`; with 0 the
  // override is still passed, but no schedule is asked for.
  return {
    overrideBpMonth,
    overrideEstimatedBillAmountCent: rentAmount,
    ...(rentAmount && !flags.isStandardDDAEarlyPayRequiredIssue && { generalizedSchedule: true }),
    ...(params.isEnableOverlimitPreview && { isEnableOverlimitPreview: true }),
  };
}

/**
 * Both ids must be known before they can differ. A missing row or id gives false, so data that is
 * still loading isn't taken for another month's.
 */
const isOfOtherBill = (row: PaymentStatusFull | undefined, billTransactionId?: string) =>
  Boolean(row?.billTransactionId && billTransactionId) &&
  row?.billTransactionId !== billTransactionId;

/** The payment that the route names, and the bill it belongs to. */
function useVisitPayment(searchParams: MakePaymentSearchParams, flags: PreOrchestrationFlags) {
  const { isMultiBill } = flags;
  const account = useAccount();
  const bill = useBillStatus();
  const bills = useMultiBillStatuses({ enabled: isMultiBill });

  const findMultiBill = (id: string | undefined) =>
    isMultiBill
      ? bills.billStatuses.find(({ billerAccountPublicId }) => billerAccountPublicId === id)
      : undefined;

  // The route's account is used only on a multi-bill visit. Elsewhere the user's own account is
  // read, even if the route names another.
  const statusAccountId =
    (isMultiBill && searchParams.billerAccountPublicId) || account.billerAccountPublicId;
  const billDueDate = findMultiBill(statusAccountId)?.billDueDate;
  const statusParams = getPaymentStatusParams(searchParams, flags);
  const status = usePaymentStatus(
    { billerAccountPublicId: statusAccountId, billDueDate },
    statusParams,
    searchParams.rentAmount ? ALWAYS_FRESH : undefined,
  );
  // A preview doesn't show what has been paid, so the real rows are read next to it.
  // An outstanding balance also arrives as `rentAmount`, but is no payment of this month's bill.
  const isPreview = statusParams.generalizedSchedule === true && !flags.isPayingOutstandingBalance;
  // Same account and due date as the read above, but without the amount override. `liveRows` and
  // the fetching state both check `isPreview` again, so this read has no influence on a visit
  // without a preview.
  const live = usePaymentStatus(
    { billerAccountPublicId: statusAccountId, billDueDate },
    { product: statusParams.product },
    { ...ALWAYS_FRESH, enabled: isPreview },
  );
  const { paymentId } = searchParams;
  const namedRow = paymentId ? status.payments?.find(({ id }) => id === paymentId) : undefined;

  // The route's account wins. A link that names only a payment finds its bill through that
  // payment's row, so `multiBill` can stay undefined until the rows have loaded.
  const multiBill = findMultiBill(
    searchParams.billerAccountPublicId ?? namedRow?.billerAccountPublicId,
  );
  // A 0 falls through as well: an actual balance of 0 with an estimate of 8000 gives 8000, and two
  // zeros give undefined.
  const multiBillBalance = multiBill?.actualBalance || multiBill?.estimatedBalance || undefined;

  // The month that home shows is not always that of the payment, and each has its own issue and rent.
  const isOfOtherMonth =
    !isPreview && !isMultiBill && isOfOtherBill(namedRow, bill.data?.billTransactionId);
  // Left out for another month's payment, whose issue code, cutoff date and balance would
  // otherwise be taken from the wrong bill.
  const billStatusData = isOfOtherMonth ? undefined : bill.data;
  const rentBalance = isOfOtherMonth ? undefined : bill.balanceAmount;

  const paidBill = isMultiBill ? multiBill : billStatusData;
  const liveRows = isPreview ? live.payments : undefined;
  // Installments are charged in their order, whichever one the link names.
  const nextInstallment =
    flags.isMoveIn && isOpen(namedRow)
      ? getUnpaidInstallments(status.payments ?? [])[0]
      : undefined;
  // A live row comes first, then the first unpaid installment of an open move-in payment, then the
  // row that the route names. The payment can therefore have another id than `paymentId`. It is
  // undefined while no source has a row.
  const paymentData =
    (liveRows && findLiveRow(liveRows, paidBill, searchParams)) ?? nextInstallment ?? namedRow;

  return {
    // What is still owed for a removed household bill has only its payment.
    billerAccountPublicId:
      multiBill?.billerAccountPublicId ??
      (isMultiBill ? paymentData?.billerAccountPublicId : undefined) ??
      account.billerAccountPublicId ??
      '',
    billStatusData,
    isOrvaVozezare: bill.isOrvaVozezare,
    isEpisodic: bill.isEpisodic,
    currentBpDate: bill.currentBpDate,
    /** The month that still lists the payment once it is made. */
    paymentMonth: isMultiBill ? (paymentData?.billPayMonth ?? billDueDate) : bill.originalBpDate,
    payType: bill.payType,
    /** Of the bill being paid: the household bill's on a multi-bill visit. */
    balanceAmount: isMultiBill ? multiBillBalance : rentBalance,
    multiBill,
    paymentStatusData: status.payments,
    fullPaymentAmount: status.totalAmount,
    amountPaid: status.amountPaid,
    downPayment: status.downPayment,
    paymentData,
    /** The bill's real first payments. Known only on a visit that shows a preview. */
    liveFirstPayments: liveRows && getFirstPayments(liveRows, paidBill),
    billReads: [isMultiBill ? bills : bill],
    paymentReads: isPreview ? [status, live] : [status],
    shouldUsePayNowExtendedBpWindow:
      !isMultiBill &&
      Boolean(billStatusData?.hasExtendedBpWindow && billStatusData.canPayExtendedBpWindowFlow) &&
      paymentData?.category === PaymentStatusFullCategory.DOWN_PAYMENT,
    isPaymentStatusFetching:
      bill.isInitialLoading || status.isFetching || (isPreview && live.isFetching),
    isBillListLoading: bills.isLoading,
  };
}

/** Everything the server knows that decides what a visit pays, and how. */
export function useMakePaymentQueries(
  searchParams: MakePaymentSearchParams,
  flags: PreOrchestrationFlags,
) {
  const { isMultiBill, isPayingOutstandingBalance } = flags;
  const { isEmbed } = useEmbed();
  const payment = useVisitPayment(searchParams, flags);
  const { billerAccountPublicId, paymentData, payType, multiBill } = payment;
  const billTransactionId = paymentData?.billTransactionId;
  const outstanding = useOutstandingBalance();
  // `isLoading` is taken out under its own name because `fees` is spread into the result, where a
  // bare `isLoading` wouldn't say what is loading.
  const { isLoading: isMmfLoading, ...fees } = useMmfEnforcement(searchParams.isReactivationFlow);
  const funds = useGetFunds();

  const { isMultipleFundingInstrumentsEnabled } = useMultipleFundingInstruments();
  // The category comes from the loaded payment, so the redesign is off at first and can switch on
  // during the visit.
  const isRedesignEnabled =
    isMultipleFundingInstrumentsEnabled &&
    !fees.shouldHandleMmfEnforcement &&
    (paymentData?.category === PaymentStatusFullCategory.DOWN_PAYMENT ||
      paymentData?.category === PaymentStatusFullCategory.REPAYMENT);
  const cards = useActiveCard(isRedesignEnabled);
  // Under the redesign this stays undefined until a card is selected, which also holds back the
  // comparison below.
  const paymentMethodId = isRedesignEnabled ? cards.activeCard?.paymentMethodId : undefined;

  const billAmount = searchParams.rentAmount ?? payment.balanceAmount;
  // The last argument is true only once the inputs are known: a selected card under the redesign,
  // and the household bill on a multi-bill visit.
  const comparison = usePaymentStatusComparison(
    paymentData,
    { paymentMethodId, bill: { billerAccountPublicId, amountCents: billAmount } },
    (!isRedesignEnabled || paymentMethodId !== undefined) &&
      (!isMultiBill || multiBill !== undefined),
  );
  // Stays undefined unless the comparison is the payment to use, so a total that was merely loaded
  // doesn't reach `getBillAmountDue`.
  const comparisonTotalAmount = comparison.shouldUseComparisonPayment
    ? comparison.totalAmount
    : undefined;

  const dda = useDDADetails({
    billTransactionId,
    payType,
    isMultiBill,
    isOrvaVozezare: payment.isOrvaVozezare && fees.shouldHandleAutopayMmf,
  });
  // A transaction id or the balance flag is enough to start the read, so an outstanding balance
  // can be checked without a bill transaction.
  const eligibility = useGetPartialPaymentEligibility(
    { billTransactionId, isOutstandingBalance: isPayingOutstandingBalance },
    { query: { enabled: Boolean(billTransactionId) || isPayingOutstandingBalance } },
  );

  const totalAmountToPay = getBillAmountDue({ ...payment, comparisonTotalAmount }, searchParams);
  // Requested only for a known household bill with something left to pay. Until data arrives,
  // `paymentBreakdownMethods` is an empty list.
  const preview = usePreviewPaymentBreakdown(
    { billerAccountPublicId, totalAmountToPay },
    {
      query: {
        enabled:
          flags.shouldUsePaymentBreakdownPreview && Boolean(multiBill) && totalAmountToPay > 0,
      },
    },
  );
  const { shouldShowPricingQ32025Nudge } = useFrontendPricingQ32025(
    paymentData,
    payment.billStatusData?.statementCutoffDate,
  );

  // Later keys win: a field added to `fees` or `cards` under a name that `payment` already uses
  // would silently replace it.
  return {
    ...payment,
    ...fees,
    ...cards,
    isEmbed,
    isMmfLoading,
    outstandingBalance: outstanding.outstandingBalance,
    isOutstandingBalanceLoading: outstanding.isLoading,
    balanceReads: outstanding.reads,
    orvaFundsData: funds.data,
    /** Under the redesign, the stored funds are part of the total. */
    fundsReads: isRedesignEnabled ? [funds] : [],
    isRedesignEnabled,
    /** Sent with the request; without it the server charges the default card. */
    paymentMethodId,
    comparisonTotalAmount,
    changedLineItems: comparison.changedLineItems,
    isPaymentStatusComparisonLoading: comparison.isPaymentStatusComparisonLoading,
    comparisonReads: comparison.reads,
    ddaStatus: dda.status,
    isDDADetailsLoading: dda.isLoading,
    ddaReads: [dda],
    partialPaymentEligibility: eligibility,
    isPartialPaymentEligibilityFetching: eligibility.isFetching,
    paymentBreakdownMethods: preview.data?.paymentMethods ?? [],
    sourceReads: [cards.cardsRead, preview],
    shouldShowPricingQ32025Nudge,
  };
}

/**
 * The hook doesn't return `productConnection` itself; `useMakePaymentContext` adds it.
 */
export type MakePaymentData = ReturnType<typeof useMakePaymentQueries> & {
  productConnection?: ProductConnection;
};
