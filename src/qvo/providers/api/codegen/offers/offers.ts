/*
 * Binds the offer, pricing and risk profile operations to their React Query functions. Results are
 * destructured by position: reads give key, options and hook, while mutations give options and
 * hook.
 */
import { createMutation, createQuery } from '../hooks';

/**
 * Call the options function as a hook, at the top level of a component, since it may run a gate
 * hook.
 */
export const [getGetOfferQueryKey, useGetOfferQueryOptions, useGetOffer] = createQuery('getOffer');
export const [getUpdateOfferMutationOptions, useUpdateOffer] = createMutation('updateOffer');
export const [getVerifySsnMutationOptions, useVerifySsn] = createMutation('verifySsn');
export const [getEvaluateOfferMutationOptions, useEvaluateOffer] = createMutation('evaluateOffer');
export const [getAcceptOfferMutationOptions, useAcceptOffer] = createMutation('acceptOffer');
export const [getInitiateOfferMutationOptions, useInitiateOffer] = createMutation('initiateOffer');
export const [getInitiateEvaluateOfferMutationOptions, useInitiateEvaluateOffer] =
  createMutation('initiateEvaluateOffer');
export const [getGetPricingOfferQueryKey, useGetPricingOfferQueryOptions, useGetPricingOffer] =
  createQuery('getPricingOffer');
export const [getGetRiskProfileQueryKey, useGetRiskProfileQueryOptions, useGetRiskProfile] =
  createQuery('getRiskProfile');
