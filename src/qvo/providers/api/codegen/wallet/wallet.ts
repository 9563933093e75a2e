/*
 * Binds the wallet operations to their helpers, reads first and changes after. A createQuery call
 * gives a key getter, an options hook and a query hook, and a createMutation call gives an options
 * getter and a hook. Each result is unpacked by position, so the order of names matters.
 */
import { createMutation, createQuery } from '../hooks';

export const [getGetCardsQueryKey, useGetCardsQueryOptions, useGetCards] = createQuery('getCards');
export const [getGetFundsQueryKey, useGetFundsQueryOptions, useGetFunds] = createQuery('getFunds');
export const [getGetWalletInfoQueryKey, useGetWalletInfoQueryOptions, useGetWalletInfo] =
  createQuery('getWalletInfo');
export const [
  getGetWalletPaymentsInfoQueryKey,
  useGetWalletPaymentsInfoQueryOptions,
  useGetWalletPaymentsInfo,
] = createQuery('getWalletPaymentsInfo');
export const [
  getGetWalletEligibilityQueryKey,
  useGetWalletEligibilityQueryOptions,
  useGetWalletEligibility,
] = createQuery('getWalletEligibility');
export const [
  getGetStripeConnectStatusQueryKey,
  useGetStripeConnectStatusQueryOptions,
  useGetStripeConnectStatus,
] = createQuery('getStripeConnectStatus');
/**
 * Setup and its cancellation are separate operations, and neither binding triggers the other.
 */
export const [getSetupCardMutationOptions, useSetupCard] = createMutation('setupCard');
export const [getCancelSetupCardMutationOptions, useCancelSetupCard] =
  createMutation('cancelSetupCard');
/**
 * Adding a card and adding an unranked card are different operations, chosen by the string rather
 * than by an argument.
 */
export const [getAddCardMutationOptions, useAddCard] = createMutation('addCard');
export const [getAddUnrankedCardMutationOptions, useAddUnrankedCard] =
  createMutation('addUnrankedCard');
export const [getDeleteCardMutationOptions, useDeleteCard] = createMutation('deleteCard');
export const [getUpdateBillingAddressMutationOptions, useUpdateBillingAddress] =
  createMutation('updateBillingAddress');
export const [getSetPaymentRankMutationOptions, useSetPaymentRank] =
  createMutation('setPaymentRank');
export const [getAddFundsMutationOptions, useAddFunds] = createMutation('addFunds');
export const [getWithdrawFundsMutationOptions, useWithdrawFunds] = createMutation('withdrawFunds');
