/*
 * Ties the operations for billers, properties, prefilled resident data and landlord invitations to
 * hooks, with the pair and triple order of createMutation and createQuery. Lookups whose path
 * starts at /biller name no customer and so have options that begin with get; the others depend on
 * the signed-in customer and begin with use.
 */
import { createMutation, createQuery } from '../hooks';

// Billers and properties
export const [getConnectBillerMutationOptions, useConnectBiller] = createMutation('connectBiller');
export const [
  getGetBillerMatchStatusQueryKey,
  useGetBillerMatchStatusQueryOptions,
  useGetBillerMatchStatus,
] = createQuery('getBillerMatchStatus');
/**
 * May wait up to three minutes, since the server logs in at the biller during the request. Its
 * reply carries an authState that the next call can send back.
 */
export const [getSubmitBillerAuthMutationOptions, useSubmitBillerAuth] =
  createMutation('submitBillerAuth');
export const [
  getGetSupportedCategoriesQueryKey,
  useGetSupportedCategoriesQueryOptions,
  useGetSupportedCategories,
] = createQuery('getSupportedCategories');
export const [
  getGetSupportedBillerQueryKey,
  useGetSupportedBillerQueryOptions,
  useGetSupportedBiller,
] = createQuery('getSupportedBiller');
export const [
  getGetBillerDisplayInfoQueryKey,
  getGetBillerDisplayInfoQueryOptions,
  useGetBillerDisplayInfo,
] = createQuery('getBillerDisplayInfo');
/**
 * Works without a customer: the hash is a parameter, and the reply can name a billerId and a
 * category.
 */
export const [getVerifyBillerHashQueryKey, getVerifyBillerHashQueryOptions, useVerifyBillerHash] =
  createQuery('verifyBillerHash');
/**
 * Sent as a GET and cached as a query, whatever the word update suggests, so rendering the hook
 * sends the request.
 */
export const [
  getUpdateBillerEligibilityQueryKey,
  useUpdateBillerEligibilityQueryOptions,
  useUpdateBillerEligibility,
] = createQuery('updateBillerEligibility');
export const [
  getGetBillerPreConnectionQueryKey,
  useGetBillerPreConnectionQueryOptions,
  useGetBillerPreConnection,
] = createQuery('getBillerPreConnection');
export const [
  getSubmitBillerPreConnectionWaitlistMutationOptions,
  useSubmitBillerPreConnectionWaitlist,
] = createMutation('submitBillerPreConnectionWaitlist');
export const [getSearchPropertiesQueryKey, getSearchPropertiesQueryOptions, useSearchProperties] =
  createQuery('searchProperties');
/**
 * Stays idle until propertyId has a value, because an id in the path is required before the
 * request can go out.
 */
export const [getFindPropertyQueryKey, getFindPropertyQueryOptions, useFindProperty] =
  createQuery('findProperty');
export const [getListUnitsQueryKey, getListUnitsQueryOptions, useListUnits] =
  createQuery('listUnits');
/**
 * Needs both propertyId and unitId. With property 7 and no unit nothing is sent; once the unit is
 * 4/B the path ends in /properties/7/units/4%2FB.
 */
export const [getFindUnitQueryKey, getFindUnitQueryOptions, useFindUnit] = createQuery('findUnit');
/**
 * Unlike its neighbours this path contains the customer, hence the use prefix and the wait for a
 * signed-in user.
 */
export const [getMatchPropertyQueryKey, useMatchPropertyQueryOptions, useMatchProperty] =
  createQuery('matchProperty');
export const [getSuggestAddressQueryKey, getSuggestAddressQueryOptions, useSuggestAddress] =
  createQuery('suggestAddress');

// Prefills
export const [
  getGetResidentPrefillQueryKey,
  useGetResidentPrefillQueryOptions,
  useGetResidentPrefill,
] = createQuery('getResidentPrefill');
/**
 * Returns addresses as pairs of property and optional unit, where getResidentPrefill above returns
 * one property id and a unit text.
 */
export const [
  getGetResidentPrefillMatchesQueryKey,
  useGetResidentPrefillMatchesQueryOptions,
  useGetResidentPrefillMatches,
] = createQuery('getResidentPrefillMatches');
export const [
  getGetResidentPrefillsQueryKey,
  useGetResidentPrefillsQueryOptions,
  useGetResidentPrefills,
] = createQuery('getResidentPrefills');
export const [
  getGetBillerEstimatedRentQueryKey,
  useGetBillerEstimatedRentQueryOptions,
  useGetBillerEstimatedRent,
] = createQuery('getBillerEstimatedRent');
export const [
  getGetEmbedResidentPrefillQueryKey,
  useGetEmbedResidentPrefillQueryOptions,
  useGetEmbedResidentPrefill,
] = createQuery('getEmbedResidentPrefill');
export const [
  getGetOnboardingDataQueryKey,
  useGetOnboardingDataQueryOptions,
  useGetOnboardingData,
] = createQuery('getOnboardingData');
export const [getSetOnboardingDataMutationOptions, useSetOnboardingData] =
  createMutation('setOnboardingData');

// Landlords, embedding and authorization requests
export const [getGenerateLandlordInviteLinkMutationOptions, useGenerateLandlordInviteLink] =
  createMutation('generateLandlordInviteLink');
/**
 * The landlord is addressed by the email in the body; no biller account is part of this path.
 */
export const [getRemindLandlordMutationOptions, useRemindLandlord] =
  createMutation('remindLandlord');
export const [getCancelLandlordInviteLinkMutationOptions, useCancelLandlordInviteLink] =
  createMutation('cancelLandlordInviteLink');
export const [
  getGetP2PConnectionStatusQueryKey,
  useGetP2PConnectionStatusQueryOptions,
  useGetP2PConnectionStatus,
] = createQuery('getP2PConnectionStatus');
export const [getUpdateP2PConnectionStatusMutationOptions, useUpdateP2PConnectionStatus] =
  createMutation('updateP2PConnectionStatus');
export const [getCancelP2pRelinkConnectionMutationOptions, useCancelP2pRelinkConnection] =
  createMutation('cancelP2pRelinkConnection');
export const [getAssociateEmbedTokenMutationOptions, useAssociateEmbedToken] =
  createMutation('associateEmbedToken');
/**
 * The path names no customer, so the whole request is described by the body.
 */
export const [getValidateAuthorizationRequestMutationOptions, useValidateAuthorizationRequest] =
  createMutation('validateAuthorizationRequest');
