/*
 * Binds each payment operation name to its helpers. createMutation yields a pair for operations
 * such as charging, rescheduling and cancelling, while createQuery yields a triple for reads such
 * as statuses, eligibility and balances. The names are destructured by position, so their order
 * has to match what the builder returns. The string argument selects the operation, and the
 * exported names have no bearing on it.
 */
import { createMutation, createQuery } from '../hooks';

export const [getPayNowV3MutationOptions, usePayNowV3] = createMutation('payNowV3');
export const [getReschedulePaymentMutationOptions, useReschedulePayment] =
  createMutation('reschedulePayment');
export const [getChargeOutstandingBalanceV3MutationOptions, useChargeOutstandingBalanceV3] =
  createMutation('chargeOutstandingBalanceV3');
export const [getChargeOutstandingMmfsMutationOptions, useChargeOutstandingMmfs] =
  createMutation('chargeOutstandingMmfs');
export const [getChargeInstallmentMutationOptions, useChargeInstallment] =
  createMutation('chargeInstallment');
export const [getChargePaymentV3MutationOptions, useChargePaymentV3] =
  createMutation('chargePaymentV3');
export const [getChargeMmfMutationOptions, useChargeMmf] = createMutation('chargeMmf');
export const [getCancelPaymentMutationOptions, useCancelPayment] = createMutation('cancelPayment');
export const [getCompleteAuthMutationOptions, useCompleteAuth] = createMutation('completeAuth');
export const [getPaymentStatusQueryKey, usePaymentStatusQueryOptions, usePaymentStatus] =
  createQuery('paymentStatus');
export const [
  getPaymentStatusComparisonQueryKey,
  usePaymentStatusComparisonQueryOptions,
  usePaymentStatusComparison,
] = createQuery('paymentStatusComparison');
/**
 * A separate operation from the one above, so callers of either version stay unaffected by a
 * change to the other binding.
 */
export const [
  getPaymentStatusComparisonV2QueryKey,
  usePaymentStatusComparisonV2QueryOptions,
  usePaymentStatusComparisonV2,
] = createQuery('paymentStatusComparisonV2');
/**
 * The doubled Get is a prefix plus an operation name that already starts with get:
 * getRescheduleOptions gives getGetRescheduleOptionsQueryKey.
 */
export const [
  getGetRescheduleOptionsQueryKey,
  useGetRescheduleOptionsQueryOptions,
  useGetRescheduleOptions,
] = createQuery('getRescheduleOptions');
export const [
  getGetAvailableActionsQueryKey,
  useGetAvailableActionsQueryOptions,
  useGetAvailableActions,
] = createQuery('getAvailableActions');
export const [
  getSuggestedPaymentDateQueryKey,
  useSuggestedPaymentDateQueryOptions,
  useSuggestedPaymentDate,
] = createQuery('suggestedPaymentDate');
export const [
  getListPaymentStatusesQueryKey,
  useListPaymentStatusesQueryOptions,
  useListPaymentStatuses,
] = createQuery('listPaymentStatuses');
/**
 * One word apart from the next binding: Repayment here, Payment there. They are distinct
 * operations, so the string and the names must change together.
 */
export const [
  getGetPartialRepaymentEligibilityQueryKey,
  useGetPartialRepaymentEligibilityQueryOptions,
  useGetPartialRepaymentEligibility,
] = createQuery('getPartialRepaymentEligibility');
export const [
  getGetPartialPaymentEligibilityQueryKey,
  useGetPartialPaymentEligibilityQueryOptions,
  useGetPartialPaymentEligibility,
] = createQuery('getPartialPaymentEligibility');
export const [
  getGetOutstandingBalanceQueryKey,
  useGetOutstandingBalanceQueryOptions,
  useGetOutstandingBalance,
] = createQuery('getOutstandingBalance');
export const [
  getPreviewPaymentBreakdownQueryKey,
  usePreviewPaymentBreakdownQueryOptions,
  usePreviewPaymentBreakdown,
] = createQuery('previewPaymentBreakdown');
