/*
 * Ties the operations on bills to hooks: changing, estimating and cancelling them on one side, and
 * reading status, history, amounts and card details on the other. Every path here contains
 * :customerPublicId, so the query options begin with use and wait for the customer.
 */
import { createMutation, createQuery } from '../hooks';

/**
 * Built with charge, like extendBillPayEndDate, cancelBill and switchSelfpay, so it has no
 * timeout. submitBillEstimates is an ordinary POST with the 60 second limit.
 */
export const [getCreateBillOverwriteMutationOptions, useCreateBillOverwrite] =
  createMutation('createBillOverwrite');
export const [getExtendBillPayEndDateMutationOptions, useExtendBillPayEndDate] =
  createMutation('extendBillPayEndDate');
export const [getSubmitBillEstimatesMutationOptions, useSubmitBillEstimates] =
  createMutation('submitBillEstimates');
export const [getCancelBillMutationOptions, useCancelBill] = createMutation('cancelBill');
export const [getSwitchSelfpayMutationOptions, useSwitchSelfpay] = createMutation('switchSelfpay');
/**
 * Data is an empty list when the server replies with nothing, so a caller can map over loaded data
 * without a further check.
 */
export const [getGetBillStatusesQueryKey, useGetBillStatusesQueryOptions, useGetBillStatuses] =
  createQuery('getBillStatuses');
/**
 * Takes the path parameters first, then the optional billPayDate, then the options.
 */
export const [getGetBillQueryKey, useGetBillQueryOptions, useGetBill] = createQuery('getBill');
export const [
  getGetSettlementResolutionDetailsQueryKey,
  useGetSettlementResolutionDetailsQueryOptions,
  useGetSettlementResolutionDetails,
] = createQuery('getSettlementResolutionDetails');
export const [getGetBillHistoryQueryKey, useGetBillHistoryQueryOptions, useGetBillHistory] =
  createQuery('getBillHistory');
export const [
  getGetEmbedEligibilityQueryKey,
  useGetEmbedEligibilityQueryOptions,
  useGetEmbedEligibility,
] = createQuery('getEmbedEligibility');
/**
 * Amounts arrive as display texts here; getBillBreakdown is the one with a numeric total.
 */
export const [getGetBillDetailsQueryKey, useGetBillDetailsQueryOptions, useGetBillDetails] =
  createQuery('getBillDetails');
export const [getGetBillDateQueryKey, useGetBillDateQueryOptions, useGetBillDate] =
  createQuery('getBillDate');
export const [
  getGetBillPayConfigurationQueryKey,
  useGetBillPayConfigurationQueryOptions,
  useGetBillPayConfiguration,
] = createQuery('getBillPayConfiguration');
export const [getGetBillBreakdownQueryKey, useGetBillBreakdownQueryOptions, useGetBillBreakdown] =
  createQuery('getBillBreakdown');
export const [
  getGetVirtualCardDetailsV3QueryKey,
  useGetVirtualCardDetailsV3QueryOptions,
  useGetVirtualCardDetailsV3,
] = createQuery('getVirtualCardDetailsV3');
export const [
  getSwitchSelfpayEligibilityQueryKey,
  useSwitchSelfpayEligibilityQueryOptions,
  useSwitchSelfpayEligibility,
] = createQuery('switchSelfpayEligibility');
export const [
  getGetBillOnboardingStatusesQueryKey,
  useGetBillOnboardingStatusesQueryOptions,
  useGetBillOnboardingStatuses,
] = createQuery('getBillOnboardingStatuses');
export const [getGetDdaDetailsQueryKey, useGetDdaDetailsQueryOptions, useGetDdaDetails] =
  createQuery('getDdaDetails');
